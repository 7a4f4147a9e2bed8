import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  details: ['看详情', '看詳情', 'Details', '詳しく見る'],
  buyThis: [
    '是否要代购如下链接的商品？',
    '是否要代購以下連結的商品？',
    'Shall we buy the product behind this link for you?',
    'このリンクの商品を代理購入しますか？',
  ],
  fast: ['极速处理', '快速處理', 'Handled fast', 'すぐに手配'],
})
