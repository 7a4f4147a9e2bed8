import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  mayHold: [
    '没有收到结果，新密码可能已经生效。请先用新密码试一试',
    '沒有收到結果，新密碼可能已經生效。請先用新密碼試試看',
    'No answer came. Your new password may hold already: please try it first',
    '結果を受信できませんでした。新しいパスワードに変わっている可能性があります。先に新しいパスワードをお試しください',
  ],
  puzzleLoading: ['加载验证码中...', '正在載入驗證碼...', 'Loading the puzzle...', 'パズルを読み込み中…'],
  puzzleLost: [
    '加载验证码失败，请重试',
    '驗證碼載入失敗，請再試一次',
    'The puzzle could not be loaded. Please try again',
    'パズルを読み込めませんでした。もう一度お試しください',
  ],
  puzzleMissed: [
    '验证失败，请重试',
    '驗證失敗，請再試一次',
    'Verification failed. Please try again',
    '認証できませんでした。もう一度お試しください',
  ],
})
