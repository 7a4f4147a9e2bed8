import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  choosePackage: [
    '请选择要寄出的包裹',
    '請選擇要寄出的包裹',
    'Please choose the packages to send',
    '発送する荷物を選択してください',
  ],
  chooseAddress: [
    '请选择收货地址',
    '請選擇收件地址',
    'Please choose an address',
    'お届け先を選択してください',
  ],
  agree: [
    '请阅读并同意注意事项',
    '請閱讀並同意注意事項',
    'Please read the notice and agree to it',
    '注意事項をお読みのうえ、同意してください',
  ],
})
