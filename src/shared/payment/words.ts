/*
 * Holds the messages for ordering and paying in four languages, and lets ownWords turn them into
 * texts that are read by key. In usePlacing, unknownOrder is both the toast on the page that shows
 * the order and the message of the failure when a reply has no order in it, while failed is the
 * tip when a call that completes an order gets no answer.
 */
import { ownWords } from '@/common/ownWords'

/**
 * Each entry needs all of en, zh_CN, zh_TW and ja_JP. Names in braces, such as {before} and {now}
 * in changedPrice, are places for values, so they must be spelled alike in every language, though
 * their order in the sentence may differ.
 */
export const words = ownWords({
  notEnabled: {
    en: 'Not switched on yet. Tap to switch it on',
    zh_CN: '您还未开通，请去开通',
    zh_TW: '您尚未開通，請前往開通',
    ja_JP: 'まだ有効になっていません。タップして設定する',
  },
  noPaymentApp: {
    en: 'This device has no app for it. Please choose another way to pay',
    zh_CN: '此设备上没有该支付应用，请选择其他支付方式',
    zh_TW: '此裝置上沒有該支付應用程式，請選擇其他付款方式',
    ja_JP: 'この端末には対応する決済アプリがありません。別のお支払い方法を選んでください',
  },
  unknownOutcome: {
    en: 'No answer came. Please see here whether it is paid',
    zh_CN: '未收到支付结果，请在此查看是否已支付',
    zh_TW: '未收到付款結果，請在此查看是否已付款',
    ja_JP: '結果を受信できませんでした。お支払い済みかどうか、こちらでご確認ください',
  },
  hasPaid: {
    en: 'Have you paid by card?',
    zh_CN: '您已经用银行卡支付了吗？',
    zh_TW: '您已經用信用卡付款了嗎？',
    ja_JP: 'カードでのお支払いは完了しましたか？',
  },
  paid: { en: 'Yes, show me', zh_CN: '已支付，去查看', zh_TW: '已付款，前往查看', ja_JP: 'はい、確認する' },
  notYet: { en: 'Not yet', zh_CN: '还没有', zh_TW: '還沒有', ja_JP: 'まだです' },
  emptyPage: {
    en: 'Nothing to see here?',
    zh_CN: '页面没有显示？',
    zh_TW: '頁面沒有顯示？',
    ja_JP: 'ページが表示されませんか？',
  },
  openOutside: {
    en: 'Open it in your browser',
    zh_CN: '在浏览器中打开',
    zh_TW: '在瀏覽器中開啟',
    ja_JP: 'ブラウザで開く',
  },
  nothingToPay: {
    en: 'There is nothing to pay here. Your orders show what is still unpaid',
    zh_CN: '此处没有待支付的内容，未支付的订单请在订单列表中查看',
    zh_TW: '此處沒有待付款的內容，未付款的訂單請在訂單列表中查看',
    ja_JP: 'こちらにお支払い待ちのものはありません。未払いのご注文は注文一覧でご確認ください',
  },
  noPayment: {
    en: 'This can’t be paid right now. Please try again from your orders',
    zh_CN: '暂时无法支付，请在订单中重试',
    zh_TW: '暫時無法付款，請在訂單中重試',
    ja_JP: '現在お支払いできません。ご注文からもう一度お試しください',
  },
  changedPrice: {
    en: 'The price has changed while you ordered: it was {before}, and is {now} now',
    zh_CN: '下单时价格有变动：之前为 {before}，现在为 {now}',
    zh_TW: '下單時價格有變動：先前為 {before}，現在為 {now}',
    ja_JP: 'ご注文の間に金額が変わりました。変更前 {before}、変更後 {now}',
  },
  failed: {
    en: 'That did not work. Please try again later',
    zh_CN: '操作失败，请稍后再试',
    zh_TW: '操作失敗，請稍後再試',
    ja_JP: '操作に失敗しました。しばらくしてからもう一度お試しください',
  },
  unknownOrder: {
    en: 'No answer came. Please see here whether your order was placed. It may take a moment',
    zh_CN: '未收到下单结果，请稍等片刻，在此查看订单',
    zh_TW: '未收到下單結果，請稍候片刻，在此查看訂單',
    ja_JP: '結果を受信できませんでした。ご注文が完了しているか、少し待ってからこちらでご確認ください',
  },
})
