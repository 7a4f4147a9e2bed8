import { proxyRefs, shallowRef } from 'vue'
import type { MemberCoupon } from '@/api/coupon'
import {
  calculateCouponDiscountApi,
  type CouponChoice,
  type DeliveryPayInfo,
  type DiscountedDelivery,
} from '@/api/delivery'
import { isSum } from '@/common/reading'
import { waiting } from '@/common/waiting'

/** What a new delivery costs with the coupons that the member picks. */
export function usePricing({ deliverySn, deliverySumPrice, deliverySumPriceShow }: DeliveryPayInfo) {
  /** The coupons, and how much they take off. Both are always changed together. */
  const choice = shallowRef<CouponChoice>({})
  const discounted = shallowRef<DiscountedDelivery>()

  return proxyRefs({
    choice,
    discounted,
    get totalPrice() {
      return discounted.value?.payableAmount ?? deliverySumPrice
    },
    get totalPriceShow() {
      return discounted.value?.payableAmountShow ?? deliverySumPriceShow
    },

    onPopupChange: waiting(async (coupons: MemberCoupon[]) => {
      const chosen = { deliverySn, usedCouponIds: coupons.map(({ id }) => id) }
      const { data } = await calculateCouponDiscountApi(chosen)
      if (!data || !isSum(data.payableAmount)) return
      discounted.value = data
      choice.value = chosen
    }),
  })
}
