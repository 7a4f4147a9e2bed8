/*
 * Holds one text in four languages, shown when an order of 0 needs balance payment.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  needsBalance: {
    en: 'Nothing is left to pay. Please enable balance payment to complete the order',
    zh_CN: '0元支付，请开通余额支付',
    zh_TW: '0元付款，請開通餘額付款',
    ja_JP: 'お支払い額は0円です。残高払いを有効にして注文を完了してください',
  },
})
