/*
 * Holds the tip that asks for a coupon, in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseFirst: {
    en: 'Please choose a coupon first',
    zh_CN: '请先选择优惠券',
    zh_TW: '請先選擇優惠券',
    ja_JP: '先にクーポンを選んでください',
  },
})
