import { ownWords } from '@/common/ownWords'

export const words = ownWords({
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
