import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  about: ['说明', '說明', 'About', '説明'],
})
