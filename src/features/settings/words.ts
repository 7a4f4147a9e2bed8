import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  testServer: ['-测试', '-測試', '-test', '-テスト'],
  mayBeDeleted: [
    '没有收到结果，您的账号可能已经注销。如果还能登录，请再次注销',
    '沒有收到結果，您的帳號可能已經註銷。如果還能登入，請再次註銷',
    'No answer came. Your account may be deleted. If you can still sign in, please delete it again',
    '結果を受信できませんでした。アカウントは削除されている可能性があります。まだログインできる場合は、もう一度削除してください',
  ],
})
