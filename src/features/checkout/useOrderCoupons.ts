import { computed, reactive, ref, shallowRef } from 'vue'
import {
  calculateSelectedCouponsAmountApi,
  canUseCouponListApi,
  type CouponOrder,
  type CouponPricing,
  type MemberCoupon,
} from '@/api/coupon'
import type { OrderPricing } from '@/api/order'
import { isKnown } from '@/common/reading'
import { newest } from '@/common/waiting'
import { UntoldFailure } from '@/request/failures'
import { readCoupons } from '@/shared/coupons/coupons'
import { words } from '@/shared/payment/words'

interface Choice {
  list: MemberCoupon[]
  useMemberCouponIds: number[]
  /** The price of the order with these coupons. Missing before one was chosen. */
  useMemberCoupon?: CouponPricing
}

const usableFor = async (order: CouponOrder) => readCoupons((await canUseCouponListApi(order)).data)

async function priceWith(usedCouponIds: number[], order: CouponOrder): Promise<CouponPricing> {
  const { data } = await calculateSelectedCouponsAmountApi({ ...order, usedCouponIds })
  if (!isKnown(data?.totalPrice)) throw new UntoldFailure(words.failed)
  return data
}

/** The coupons of an order. The member's choice is kept when the price of the order is loaded again. */
export function useOrderCoupons(isBuyForMe: boolean) {
  const choice = shallowRef<Choice>({ list: [], useMemberCouponIds: [] })
  const running = ref(0)
  let couponParams: CouponOrder

  const settle = newest(
    async (list: Promise<MemberCoupon[]>, ids: number[], isAsked: boolean): Promise<Choice> => {
      const usable = await list
      const useMemberCouponIds = ids.filter(id => usable.some(coupon => coupon.id === id))
      const isPriced = isAsked || useMemberCouponIds.length > 0
      const useMemberCoupon = isPriced ? await priceWith(useMemberCouponIds, couponParams) : undefined
      return { list: usable, useMemberCouponIds, useMemberCoupon }
    },
    result => (choice.value = result),
  )

  async function run(...values: Parameters<typeof settle>) {
    running.value++
    try {
      await settle(...values)
    } finally {
      running.value--
    }
  }

  return reactive({
    choice,
    /** While this runs, the total isn't known, and nothing may be ordered. */
    isPricing: computed(() => running.value > 0),

    async handleGetCanUseCouponList({ rate, totalPrice, serviceFeesSum, orderProducts }: OrderPricing) {
      const { list, useMemberCouponIds } = choice.value
      couponParams = {
        cartProductId: orderProducts.map(({ cartProductId }) => cartProductId),
        isBuyForMe,
        createOrderVO: { rate, totalPrice, serviceFeesSum, orderProducts },
      }
      // The discount was for the last version of the order.
      choice.value = { list, useMemberCouponIds: [] }
      await run(usableFor(couponParams), useMemberCouponIds, false)
    },

    /** Choosing no coupon is a choice too: then the price is loaded without any. */
    handleSaveChooseCoupon: (coupons: MemberCoupon[]) =>
      run(
        Promise.resolve(choice.value.list),
        coupons.map(({ id }) => id),
        true,
      ),
  })
}
