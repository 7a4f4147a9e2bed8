import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  new: ['新', '新', 'new', '新着'],
})
