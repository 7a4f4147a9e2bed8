/*
 * Holds a few texts, each in four languages, in the order simplified Chinese, traditional Chinese,
 * English, Japanese.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  /** Month, day, hours and minutes. */
  moment: ['m月d日h:i', 'm月d日h:i', 'm/d h:i', 'm月d日h:i'],
  bestSellers: ['今日热销', '今日熱銷', 'Today’s best sellers', '本日の売れ筋'],
  ofTheDay: [
    '24小时内超人气热卖产品',
    '24小時內超人氣熱賣產品',
    'Loved in the last 24 hours',
    '24時間以内の人気商品',
  ],
  gone: ['该页面已下线', '該頁面已下線', 'This page is no longer there', 'このページは終了しました'],
})
