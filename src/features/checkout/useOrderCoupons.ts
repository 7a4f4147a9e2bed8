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
  /** What the order costs with them; missing while none was chosen. */
  useMemberCoupon?: CouponPricing
}

const usableFor = async (order: CouponOrder) => readCoupons((await canUseCouponListApi(order)).data)

async function priceWith(usedCouponIds: number[], order: CouponOrder): Promise<CouponPricing> {
  const { data } = await calculateSelectedCouponsAmountApi({ ...order, usedCouponIds })
  if (!isKnown(data?.totalPrice)) throw new UntoldFailure(words.failed)
  return data
}

/** The coupons of an order. Those that the member chose stay chosen when the order is priced anew. */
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
    /** Until it ends the total isn't known, and nothing may be ordered. */
    isPricing: computed(() => running.value > 0),

    async handleGetCanUseCouponList({ rate, totalPrice, serviceFeesSum, orderProducts }: OrderPricing) {
      const { list, useMemberCouponIds } = choice.value
      couponParams = {
        cartProductId: orderProducts.map(({ cartProductId }) => cartProductId),
        isBuyForMe,
        createOrderVO: { rate, totalPrice, serviceFeesSum, orderProducts },
      }
      // What they took off the order before says nothing about this one.
      choice.value = { list, useMemberCouponIds: [] }
      await run(usableFor(couponParams), useMemberCouponIds, false)
    },

    /** No coupon is a choice as well, and asks for the price without any. */
    handleSaveChooseCoupon: (coupons: MemberCoupon[]) =>
      run(
        Promise.resolve(choice.value.list),
        coupons.map(({ id }) => id),
        true,
      ),
  })
}
