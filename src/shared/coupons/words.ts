import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseFirst: [
    '请先选择优惠券',
    '請先選擇優惠券',
    'Please choose a coupon first',
    '先にクーポンを選んでください',
  ],
})
