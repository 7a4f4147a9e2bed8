import type { CouponConfig, MemberCoupon } from '@/api/coupon'
import { calculator } from '@/common/math'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

/** A discount as each language writes it: 85 means 15 % off, or 8.5 折. */
export function discountFigure({ discount }: Pick<CouponConfig, 'discount'>): string {
  const remains = Number(discount) || 0
  const isTakenOff = appConfig.CU_LANG === 'en' || appConfig.CU_LANG === 'ja_JP'
  return (isTakenOff ? calculator(100).subtract(remains) : calculator(remains).divide(10)).toFixed()
}

/** The coupons of a reply, by their names in the member's language. A coupon without a value is left out. */
export const readCoupons = (coupons: MemberCoupon[] | null): MemberCoupon[] =>
  listOf(coupons)
    .filter(({ couponConfigJson }) => couponConfigJson)
    .map(({ couponConfigJson: config, ...coupon }) => ({
      ...coupon,
      couponConfigJson: { ...config, name: appConfig.showResult(config, 'name') },
    }))

const SERVICES = 3

/** Of each group only one coupon counts. Services have a group for each service. */
const groupOf = ({ couponConfigJson: { couponType, applicableServices } }: MemberCoupon) =>
  couponType === SERVICES ? `${couponType} ${applicableServices?.[0]}` : String(couponType)

/** The ids of the ticked coupons after a tap on one. */
export function afterTap(coupons: MemberCoupon[], ticked: number[], tapped: MemberCoupon): number[] {
  const rivals = coupons.filter(coupon => groupOf(coupon) === groupOf(tapped)).map(({ id }) => id)
  const others = ticked.filter(id => !rivals.includes(id))
  return ticked.includes(tapped.id) ? others : [...others, tapped.id]
}
