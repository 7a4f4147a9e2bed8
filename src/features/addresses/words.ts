/*
 * Holds two messages that useAddressForm shows instead of saving, each in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  uploadCard: {
    en: 'Please upload the photos of your ID',
    zh_CN: '请上传身份证',
    zh_TW: '請上傳身分證',
    ja_JP: '身分証の写真をアップロードしてください',
  },
  selectDistrict: {
    en: 'Please select the district',
    zh_CN: '请选择区县',
    zh_TW: '請選擇區縣',
    ja_JP: '区・県を選択してください',
  },
})
