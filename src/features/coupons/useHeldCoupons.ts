/*
 * Pages through the member's coupons, 20 at a time, for the filter that the current tab index
 * selects.
 */
import { ref } from 'vue'
import { couponListByUserApi, type CouponListQuery } from '@/api/coupon'
import { batchOf } from '@/api/paged'
import { usePaging } from '@/components/usePaging'
import { readCoupons } from '@/shared/coupons/coupons'

export type CouponFilter = Omit<CouponListQuery, 'pageNum' | 'size'>

/** The coupons that the member has or had, one kind at a time. */
export function useHeldCoupons(filters: CouponFilter[]) {
  const tab = ref(0)
  const coupons = usePaging(async page => {
    const { data } = await couponListByUserApi({ pageNum: page, size: 20, ...filters[tab.value]! })
    const { items, hasMore } = batchOf(data, page, 20)
    return { items: readCoupons(items), hasMore }
  })

  function changeTab(index: number) {
    // Choosing the open tab again keeps the loaded list.
    if (index === tab.value) return
    // The page loader reads tab when it runs, so the tab has to change before the restart.
    tab.value = index
    return coupons.restart()
  }

  return { tab, coupons, changeTab }
}
