import { letOthersBid } from '../bids/auctions'
import { payables } from '../payments/payables'
import { closePayment } from '../payments/rules'
import { giveMonthlyCoupons } from '../rewards/levels'
import type { State } from '../state'
import { endOnTime } from '../subscriptions/steps'
import { letStaffWork } from './steps'

/** Does what was due since the last call: steps of the staff, and payments that weren't made in time. */
export function letTimePass(state: State, now = Date.now()) {
  letOthersBid(state, now)
  letStaffWork(state, now)
  endOnTime(state, now)
  giveMonthlyCoupons(state, now)
  for (const payment of state.payments)
    if (payment.status === 'open' && payment.expires <= now) {
      closePayment(state, payment)
      payables[payment.type].onExpired?.(state, payment)
    }
}
