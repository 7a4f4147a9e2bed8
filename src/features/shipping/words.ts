/*
 * Gives the hints for a shipping request that isn't complete yet, keyed by what the member still
 * has to do, in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  choosePackage: {
    en: 'Please choose the packages to send',
    zh_CN: '请选择要寄出的包裹',
    zh_TW: '請選擇要寄出的包裹',
    ja_JP: '発送する荷物を選択してください',
  },
  chooseAddress: {
    en: 'Please choose an address',
    zh_CN: '请选择收货地址',
    zh_TW: '請選擇收件地址',
    ja_JP: 'お届け先を選択してください',
  },
  agree: {
    en: 'Please read the notice and agree to it',
    zh_CN: '请阅读并同意注意事项',
    zh_TW: '請閱讀並同意注意事項',
    ja_JP: '注意事項をお読みのうえ、同意してください',
  },
})
