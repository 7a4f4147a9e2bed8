/*
 * Holds the texts for buying from a link, in four languages; `buyThis` is the question about a
 * copied link.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  details: { en: 'Details', zh_CN: '看详情', zh_TW: '看詳情', ja_JP: '詳しく見る' },
  buyThis: {
    en: 'Shall we buy the product behind this link for you?',
    zh_CN: '是否要代购如下链接的商品？',
    zh_TW: '是否要代購以下連結的商品？',
    ja_JP: 'このリンクの商品を代理購入しますか？',
  },
  fast: { en: 'Handled fast', zh_CN: '极速处理', zh_TW: '快速處理', ja_JP: 'すぐに手配' },
})
