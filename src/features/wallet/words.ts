/*
 * Holds the prompts of the payment password form and the label of frozen money, each in English,
 * simplified and traditional Chinese and Japanese, wrapped by `ownWords` when the module loads.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  oldPassword: {
    en: 'Enter your old password',
    zh_CN: '请输原密码',
    zh_TW: '請輸入原密碼',
    ja_JP: '現在のパスワードを入力してください',
  },
  newPassword: {
    en: 'Enter a password of 6 to 20 characters',
    zh_CN: '请输入6 - 20位密码',
    zh_TW: '請輸入6 - 20位密碼',
    ja_JP: '6〜20文字のパスワードを入力してください',
  },
  letters: {
    en: 'Enter the letters of the picture',
    zh_CN: '请输入验证码',
    zh_TW: '請輸入驗證碼',
    ja_JP: '画像の文字を入力してください',
  },
  frozen: { en: 'Frozen', zh_CN: '冻结金额', zh_TW: '凍結金額', ja_JP: '凍結中' },
})
