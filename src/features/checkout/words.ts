import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  failed: [
    '操作失败，请稍后再试',
    '操作失敗，請稍後再試',
    'That did not work. Please try again later',
    '操作に失敗しました。しばらくしてからもう一度お試しください',
  ],
  needsBalance: [
    '0元支付，请开通余额支付',
    '0元付款，請開通餘額付款',
    'Nothing is left to pay. Please enable balance payment to complete the order',
    'お支払い額は0円です。残高払いを有効にして注文を完了してください',
  ],
  unknownOrder: [
    '未收到下单结果，请在此查看订单',
    '未收到下單結果，請在此查看訂單',
    'No answer came. Please see here whether your order was placed',
    '結果を受信できませんでした。ご注文が完了しているか、こちらでご確認ください',
  ],
})
