import { newId } from '../numbers'
import type { State } from '../state'
import { days } from '../time'

/** A coupon that a member has. What it is worth is in the table of definitions. */
export interface Coupon {
  id: number
  owner: number
  definition: number
  /** Both are missing when it never expires. */
  from?: number
  until?: number
  isRead: boolean
  /** Number of the payment that uses it. If that is never paid, the coupon is free again. */
  payment?: string
  /** Given once to each member, on this occasion. */
  occasion?: string
}

export const isUsed = (state: State, { payment }: Coupon) =>
  state.payments.some(({ sn, status }) => sn === payment && status === 'paid')

export const isExpired = ({ until = Infinity }: Coupon) => until < Date.now()

/** Free, or bound to this payment alone. */
export const isFree = (state: State, coupon: Coupon, payment?: string) =>
  !isExpired(coupon) &&
  (coupon.payment === payment ||
    !state.payments.some(({ sn, status }) => sn === coupon.payment && status !== 'void'))

/** Gives a member a new coupon that lasts for some days. */
export function giveCoupon(
  state: State,
  owner: number,
  definition: number,
  lasts: number,
  occasion?: string,
) {
  const from = Date.now()
  const until = from + lasts * days
  state.coupons.push({ id: newId(state), owner, definition, from, until, isRead: false, occasion })
}

/** The coupons that are bound to a payment. */
export const couponsFor = (state: State, sn: string) => state.coupons.filter(({ payment }) => payment === sn)
