import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  allMessages: ['全部留言', '全部留言', 'All comments', 'すべてのコメント'],
})
