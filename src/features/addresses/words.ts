import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  uploadCard: [
    '请上传身份证',
    '請上傳身分證',
    'Please upload the photos of your ID',
    '身分証の写真をアップロードしてください',
  ],
  selectDistrict: ['请选择区县', '請選擇區縣', 'Please select the district', '区・県を選択してください'],
})
