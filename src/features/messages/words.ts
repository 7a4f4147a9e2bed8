import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  announcements: [
    '用于展示活动预告、发货日历、节假日通知等',
    '用於展示活動預告、出貨日曆、假日通知等',
    'Events to come, the shipping calendar, holidays and more',
    'イベントの予告、発送カレンダー、休業日などのお知らせ',
  ],
  chat: [
    '您的小客服给您发来消息了',
    '您的專屬客服傳來訊息了',
    'Your customer service has written to you',
    'サポートからメッセージが届いています',
  ],
  orders: ['议价成功', '議價成功', 'The seller agreed to your price', '値下げ交渉が成立しました'],
  parcels: [
    '关于发货、合单、拣货异常等物流相关信息',
    '關於出貨、合單、揀貨異常等物流相關資訊',
    'Shipping, consolidation and anything unusual in the warehouse',
    '発送、同梱、入庫時の問題など物流に関するお知らせ',
  ],
  subscriptions: [
    '您的关键词订阅、商品上新更新了~',
    '您的關鍵字訂閱、商品上新更新了~',
    'There is news on your keywords and new goods',
    'ご登録のキーワードと新着商品に更新があります',
  ],
  auctions: [
    '竞拍状态更新、退款信息等雅虎拍卖相关消息',
    '競標狀態更新、退款資訊等雅虎拍賣相關訊息',
    'Your bids, refunds and other news of the auctions',
    '入札状況や返金など、オークションに関するお知らせ',
  ],
  content: ['消息内容', '訊息內容', 'Message', 'メッセージ'],
})
