/*
 * Holds the search texts, each in English, two Chinese scripts and Japanese.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  clear: { en: 'Clear', zh_CN: '清空', zh_TW: '清空', ja_JP: '消去' },
  translate: {
    en: 'Search in Japanese',
    zh_CN: '翻译成日语后搜索',
    zh_TW: '翻譯成日文後搜尋',
    ja_JP: '日本語に翻訳して検索',
  },
})
