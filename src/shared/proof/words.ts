/*
 * Texts in four languages for the slide puzzle and for a password change that got no answer;
 * `useSlideCaptcha` reads them by key as plain strings.
 */
import { ownWords } from '@/common/ownWords'

/**
 * `puzzleMissed` shows only if the failed check brings no message of its own.
 */
export const words = ownWords({
  mayHold: {
    en: 'No answer came. Your new password may hold already: please try it first',
    zh_CN: '没有收到结果，新密码可能已经生效。请先用新密码试一试',
    zh_TW: '沒有收到結果，新密碼可能已經生效。請先用新密碼試試看',
    ja_JP:
      '結果を受信できませんでした。新しいパスワードに変わっている可能性があります。先に新しいパスワードをお試しください',
  },
  puzzleLoading: {
    en: 'Loading the puzzle...',
    zh_CN: '加载验证码中...',
    zh_TW: '正在載入驗證碼...',
    ja_JP: 'パズルを読み込み中…',
  },
  puzzleLost: {
    en: 'The puzzle could not be loaded. Please try again',
    zh_CN: '加载验证码失败，请重试',
    zh_TW: '驗證碼載入失敗，請再試一次',
    ja_JP: 'パズルを読み込めませんでした。もう一度お試しください',
  },
  puzzleMissed: {
    en: 'Verification failed. Please try again',
    zh_CN: '验证失败，请重试',
    zh_TW: '驗證失敗，請再試一次',
    ja_JP: '認証できませんでした。もう一度お試しください',
  },
})
