import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  oldPassword: [
    '请输原密码',
    '請輸入原密碼',
    'Enter your old password',
    '現在のパスワードを入力してください',
  ],
  newPassword: [
    '请输入6 - 20位密码',
    '請輸入6 - 20位密碼',
    'Enter a password of 6 to 20 characters',
    '6〜20文字のパスワードを入力してください',
  ],
  letters: [
    '请输入验证码',
    '請輸入驗證碼',
    'Enter the letters of the picture',
    '画像の文字を入力してください',
  ],
  frozen: ['冻结金额', '凍結金額', 'Frozen', '凍結中'],
})
