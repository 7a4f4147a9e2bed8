/*
 * Lists the coupons on offer in pages of 20 and claims one when asked to. The answer to a claim
 * decides whether its id joins refused, whether tellClaimed is called here, and which text is
 * shown.
 */
import { ref } from 'vue'
import { canReceiveCouponListApi, type OfferedCoupon, receiveCouponApi } from '@/api/coupon'
import { batchOf } from '@/api/paged'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { appConfig } from '@/request/config'
import { readClaim } from './claims'

/** The coupons that members can take, and taking one. */
export function useOffers(tellClaimed: () => void) {
  /** Ids of the coupons that the member can't get. */
  const refused = ref<number[]>([])

  const offers = usePaging(async page => {
    const { items, hasMore } = batchOf(
      (await canReceiveCouponListApi({ pageNum: page, size: 20 })).data,
      page,
      20,
    )
    return {
      items: listOf(items).map(offer => ({ ...offer, name: appConfig.showResult(offer, 'name') })),
      hasMore,
    }
  })

  const claim = waiting(async ({ id }: OfferedCoupon) => {
    const { data } = await orLookAgain(receiveCouponApi({ couponConfigId: id }), tellClaimed)
    const { isClaimed, isOver, text } = readClaim(data)
    // Codes 2, 6, 7, 8 and 9 lead here; another error code doesn't mark the coupon.
    if (isOver) refused.value.push(id)
    if (isClaimed) tellClaimed()
    $toastUtils.tips(text)
  })

  return { offers, refused, claim }
}
