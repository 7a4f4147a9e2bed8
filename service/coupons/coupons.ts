import type { State } from '../state'

/** A coupon that a member has. Its worth stands in the table of definitions. */
export interface Coupon {
  id: number
  owner: number
  definition: number
  /** Both are missing when it is good for ever. */
  from?: number
  until?: number
  isRead: boolean
  /** Number of the payment that it is for; one that isn't paid gives it free again. */
  payment?: string
}

export const isUsed = (state: State, { payment }: Coupon) =>
  state.payments.some(({ sn, status }) => sn === payment && status === 'paid')

export const isExpired = ({ until = Infinity }: Coupon) => until < Date.now()

/** Free, or bound to this payment alone. */
export const isFree = (state: State, coupon: Coupon, payment?: string) =>
  !isExpired(coupon) &&
  (coupon.payment === payment ||
    !state.payments.some(({ sn, status }) => sn === coupon.payment && status !== 'void'))

/** The coupons that are bound to a payment. */
export const couponsFor = (state: State, sn: string) => state.coupons.filter(({ payment }) => payment === sn)
