/*
 * Holds texts for messages in four languages. Most are the first tips in channelsAtStart, where
 * they stand until withStatus puts the server's latest title in their place. The chat keeps its
 * tip, since withStatus passes over its empty type.
 */
import { ownWords } from '@/common/ownWords'

/**
 * The tests of the channels compare some of the English tips word for word, so change both
 * together.
 */
export const words = ownWords({
  announcements: {
    en: 'Events to come, the shipping calendar, holidays and more',
    zh_CN: '用于展示活动预告、发货日历、节假日通知等',
    zh_TW: '用於展示活動預告、出貨日曆、假日通知等',
    ja_JP: 'イベントの予告、発送カレンダー、休業日などのお知らせ',
  },
  chat: {
    en: 'Your customer service has written to you',
    zh_CN: '您的小客服给您发来消息了',
    zh_TW: '您的專屬客服傳來訊息了',
    ja_JP: 'サポートからメッセージが届いています',
  },
  orders: {
    en: 'The seller agreed to your price',
    zh_CN: '议价成功',
    zh_TW: '議價成功',
    ja_JP: '値下げ交渉が成立しました',
  },
  parcels: {
    en: 'Shipping, consolidation and anything unusual in the warehouse',
    zh_CN: '关于发货、合单、拣货异常等物流相关信息',
    zh_TW: '關於出貨、合單、揀貨異常等物流相關資訊',
    ja_JP: '発送、同梱、入庫時の問題など物流に関するお知らせ',
  },
  subscriptions: {
    en: 'There is news on your keywords and new goods',
    zh_CN: '您的关键词订阅、商品上新更新了~',
    zh_TW: '您的關鍵字訂閱、商品上新更新了~',
    ja_JP: 'ご登録のキーワードと新着商品に更新があります',
  },
  auctions: {
    en: 'Your bids, refunds and other news of the auctions',
    zh_CN: '竞拍状态更新、退款信息等雅虎拍卖相关消息',
    zh_TW: '競標狀態更新、退款資訊等雅虎拍賣相關訊息',
    ja_JP: '入札状況や返金など、オークションに関するお知らせ',
  },
  content: { en: 'Message', zh_CN: '消息内容', zh_TW: '訊息內容', ja_JP: 'メッセージ' },
})
