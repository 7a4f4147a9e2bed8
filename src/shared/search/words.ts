import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  clear: ['清空', '清空', 'Clear', '消去'],
  translate: ['翻译成日语后搜索', '翻譯成日文後搜尋', 'Search in Japanese', '日本語に翻訳して検索'],
})
