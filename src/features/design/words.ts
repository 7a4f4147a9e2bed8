import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  startsIn: ['距开始', '距開始', 'Starts in', '開始まで'],
  endsIn: ['距结束', '距結束', 'Ends in', '終了まで'],
})
