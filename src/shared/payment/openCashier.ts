import type { PayType } from '@/api/codes'
import type { NewPayment, PendingPayment } from '@/api/pay'
import { isSum } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { $store } from '@/store'
import { words } from './words'

export interface CashierOptions {
  /** Whether the balance may pay a part. */
  canCombine?: boolean
  /** Whether the cashier replaces the current page. */
  replaces?: boolean
}

/** The payment of something that was just ordered, at the price that the member saw then. */
export const pendingPayment = (
  order: NewPayment,
  payType?: PayType,
  shownPrice: number = order.orderSumPrice,
): PendingPayment => ({
  sn: order.payOrderSn,
  price: order.orderSumPrice,
  priceShow: order.orderSumPriceShow,
  ...(payType !== undefined && { payType }),
  ...(Number(shownPrice) !== Number(order.orderSumPrice) && { shownPrice }),
})

/**
 * Opens the cashier for a payment. Without a number or a sum nothing can be paid: the member is told, and the page
 * stays open.
 */
export function openCashier(payment: PendingPayment, options: CashierOptions = {}): boolean {
  const { canCombine = true, replaces = false } = options
  if (!payment.sn || !isSum(payment.price)) {
    $toastUtils.tips(words.noPayment)
    return false
  }
  $store.commit('emptyMemberBuyProInfo')
  $store.commit('setBuyFirstOrderInfo', payment)
  return pages[replaces ? 'replace' : 'push'](
    '/dedidi/member/pay/handle/handle',
    canCombine ? {} : { combination: 1 },
  )
}
