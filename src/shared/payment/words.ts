import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  notEnabled: [
    '您还未开通，请去开通',
    '您尚未開通，請前往開通',
    'Not switched on yet. Tap to switch it on',
    'まだ有効になっていません。タップして設定する',
  ],
  noPaymentApp: [
    '此设备上没有该支付应用，请选择其他支付方式',
    '此裝置上沒有該支付應用程式，請選擇其他付款方式',
    'This device has no app for it. Please choose another way to pay',
    'この端末には対応する決済アプリがありません。別のお支払い方法を選んでください',
  ],
  unknownOutcome: [
    '未收到支付结果，请在此查看是否已支付',
    '未收到付款結果，請在此查看是否已付款',
    'No answer came. Please see here whether it is paid',
    '結果を受信できませんでした。お支払い済みかどうか、こちらでご確認ください',
  ],
  hasPaid: [
    '您已经用银行卡支付了吗？',
    '您已經用信用卡付款了嗎？',
    'Have you paid by card?',
    'カードでのお支払いは完了しましたか？',
  ],
  paid: ['已支付，去查看', '已付款，前往查看', 'Yes, show me', 'はい、確認する'],
  notYet: ['还没有', '還沒有', 'Not yet', 'まだです'],
  nothingToPay: [
    '没有待支付的订单',
    '沒有待付款的訂單',
    'There is nothing to pay',
    'お支払いが必要な注文はありません',
  ],
  noPayment: [
    '暂时无法支付，请在订单中重试',
    '暫時無法付款，請在訂單中重試',
    'This can’t be paid right now. Please try again from your orders',
    '現在お支払いできません。ご注文からもう一度お試しください',
  ],
  changedPrice: [
    '下单时价格有变动：之前为 {before}，现在为 {now}',
    '下單時價格有變動：先前為 {before}，現在為 {now}',
    'The price has changed while you ordered: it was {before}, and is {now} now',
    'ご注文の間に金額が変わりました。変更前 {before}、変更後 {now}',
  ],
  failed: [
    '操作失败，请稍后再试',
    '操作失敗，請稍後再試',
    'That did not work. Please try again later',
    '操作に失敗しました。しばらくしてからもう一度お試しください',
  ],
  unknownOrder: [
    '未收到下单结果，请在此查看订单',
    '未收到下單結果，請在此查看訂單',
    'No answer came. Please see here whether your order was placed',
    '結果を受信できませんでした。ご注文が完了しているか、こちらでご確認ください',
  ],
})
