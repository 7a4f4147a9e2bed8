import type { Id } from '../../src/api/wrapper'
import { type CartEntry, feesOf } from '../cart/rules'
import { Refusal } from '../frame'
import { sum } from '../numbers'
import { priceOfService } from '../services/catalogue'
import type { State } from '../state'
import { type Coupon, isFree } from './rules'
import { definitionOf } from './definitions'

/** Yen that a coupon takes off one line of an order, or off one of its services. */
export interface Cut {
  cartProductId: number
  serviceFeeId?: number
  yen: number
}

/** Each part of the order that a coupon can pay for, with what it costs. */
function partsFor(coupon: Coupon, entries: CartEntry[]): Cut[] {
  const { couponType, useRange, applicableServices = [] } = definitionOf(coupon.definition)
  const sites = useRange?.type === 1 ? useRange.rangeIds?.map(({ id }) => id) : undefined
  const fees = feesOf(entries)
  return entries.flatMap((entry, index): Cut[] => {
    if (sites && !sites.includes(entry.siteId)) return []
    const cartProductId = entry.id
    if (couponType === 1) return [{ cartProductId, yen: entry.price * entry.quantity }]
    if (couponType === 2) return [{ cartProductId, yen: fees[index].handling }]
    return entry.productServiceFeeVOS
      .filter(({ serviceFeeId }) => applicableServices.map(Number).includes(serviceFeeId))
      .map(({ serviceFeeId }) => ({ cartProductId, serviceFeeId, yen: priceOfService(serviceFeeId) }))
  })
}

export function discountOf({ definition }: Coupon, yen: number): number {
  const { type, fixedDiscount = 0, discount = 100, thresholdAmount } = definitionOf(definition)
  if (yen < thresholdAmount) return 0
  return type === 0 ? Math.min(fixedDiscount, yen) : Math.floor((yen * (100 - discount)) / 100)
}

/** What each coupon takes off, spread over the parts by their price: a refund returns what was paid for its order. */
export function couponCuts(coupons: Coupon[], entries: CartEntry[]) {
  return coupons.map(coupon => {
    const parts = partsFor(coupon, entries)
    const whole = sum(parts.map(({ yen }) => yen))
    const discount = discountOf(coupon, whole)
    let left = discount
    const cuts = parts.map((part, index) => {
      const yen = index === parts.length - 1 ? left : Math.floor((discount * part.yen) / whole)
      left -= yen
      return { ...part, yen }
    })
    return { coupon, discount, cuts }
  })
}

/** The member's free coupons with these ids, at most one of a kind. */
export function ownCoupons(state: State, member: number, ids: Id[], payment?: string): Coupon[] {
  const coupons = ids.map(id =>
    state.coupons.find(
      coupon => coupon.id === Number(id) && coupon.owner === member && isFree(state, coupon, payment),
    ),
  )
  const groups = coupons.map(coupon => {
    const { couponType, applicableServices = [] } = definitionOf(coupon?.definition ?? 1)
    return `${couponType} ${couponType === 3 ? applicableServices[0] : ''}`
  })
  if (coupons.includes(undefined) || new Set(groups).size < groups.length)
    throw new Refusal([
      'These coupons can’t be used here',
      '所选优惠券不可用',
      '選択したクーポンは利用できません',
    ])
  return coupons.map(coupon => coupon!)
}
