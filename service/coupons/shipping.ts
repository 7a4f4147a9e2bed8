import type { Delivery } from '../deliveries/deliveries'
import { shippingFeeOf } from '../deliveries/lines'
import type { Coupon } from './coupons'
import { definitionOf } from './definitions'
import { discountOf } from './prices'

/** What each coupon takes off the way home, together never more than it costs. */
export function shippingCuts(
  coupons: Coupon[],
  { lineId, weight, fees }: Pick<Delivery, 'lineId' | 'weight' | 'fees'>,
) {
  let left = fees.shipping
  return coupons.map(coupon => {
    const { type, weightReduction = 0 } = definitionOf(coupon.definition)
    const worth =
      type === 2
        ? fees.shipping - shippingFeeOf(lineId, Math.max(0, weight - weightReduction / 1000))
        : discountOf(coupon, fees.shipping)
    const yen = Math.min(worth, left)
    left -= yen
    return { coupon, yen }
  })
}
