import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  needsBalance: [
    '0元支付，请开通余额支付',
    '0元付款，請開通餘額付款',
    'Nothing is left to pay. Please enable balance payment to complete the order',
    'お支払い額は0円です。残高払いを有効にして注文を完了してください',
  ],
})
