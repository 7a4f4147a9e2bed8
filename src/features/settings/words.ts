/*
 * Holds the settings texts in four languages; `deleteAccount` passes `mayBeDeleted` to `orGoOn`
 * for the case that the outcome is unknown.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  testServer: { en: '-test', zh_CN: '-测试', zh_TW: '-測試', ja_JP: '-テスト' },
  mayBeDeleted: {
    en: 'No answer came. Your account may be deleted. If you can still sign in, please delete it again',
    zh_CN: '没有收到结果，您的账号可能已经注销。如果还能登录，请再次注销',
    zh_TW: '沒有收到結果，您的帳號可能已經註銷。如果還能登入，請再次註銷',
    ja_JP:
      '結果を受信できませんでした。アカウントは削除されている可能性があります。まだログインできる場合は、もう一度削除してください',
  },
})
