/*
 * Works out what coupons take off a delivery without saving anything. A service coupon is measured
 * against the matching services of the parcel, the others against the shipping fee. The latter
 * draw on one shared remainder, so their order in the list decides which is cut short.
 */
import type { Delivery } from '../deliveries/rules'
import { areaOf, shippingFeeOf } from '../deliveries/lines'
import { packingService } from '../deliveries/services'
import { sum } from '../numbers'
import type { Coupon } from './rules'
import { definitionOf } from './definitions'
import { discountOf } from './prices'

type Charged = Pick<Delivery, 'lineId' | 'weight' | 'fees' | 'address' | 'services'>

/** Yen that a coupon takes off shipping, or off a service for the parcel. */
interface ShippingCut {
  coupon: Coupon
  yen: number
  serviceType?: number
}

/** What each coupon takes off, together never more than there is to pay. */
export function shippingCuts(coupons: Coupon[], delivery: Charged): ShippingCut[] {
  const { lineId, weight, fees, services } = delivery
  let left = fees.shipping
  return coupons.map(coupon => {
    const { type, weightReduction = 0, couponType, applicableServices } = definitionOf(coupon.definition)
    if (couponType === 3) {
      const serviceType = Number(applicableServices?.[0])
      // Without a matching service the sum is 0, and so is the discount.
      const served = services.filter(({ serviceFeeId }) => packingService(serviceFeeId)?.type === serviceType)
      return { coupon, yen: discountOf(coupon, sum(served.map(({ yen }) => yen))), serviceType }
    }
    // The weight is in kilograms and the reduction in grams: 2.3 with 500 off becomes 1.8. A
    // parcel lighter than the reduction stops at 0.
    const lighter = Math.max(0, weight - weightReduction / 1000)
    // A weight coupon is worth the fee charged minus the fee of the same line and area for the
    // lighter parcel.
    const worth =
      type === 2
        ? fees.shipping - shippingFeeOf(lineId, lighter, areaOf(delivery))
        : discountOf(coupon, fees.shipping)
    // With a fee of 1,000 of which 900 is already taken off, a coupon for 300 gives only 100.
    const yen = Math.min(worth, left)
    left -= yen
    return { coupon, yen }
  })
}
