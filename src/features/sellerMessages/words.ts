/*
 * Holds one heading for comments in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  allMessages: { en: 'All comments', zh_CN: '全部留言', zh_TW: '全部留言', ja_JP: 'すべてのコメント' },
})
