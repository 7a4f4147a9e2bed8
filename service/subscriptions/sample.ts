/*
 * Puts three ready-made subscriptions into the state for one owner. Each is built as unpaid, with
 * its term and its finds, and `live` then gets it with the statuses it has to pass through.
 */
import { SubscriptionStatus } from '../../src/api/codes'
import { newId, newNumber } from '../numbers'
import { live } from '../progress/sample'
import { begin } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import { bySeller, type Subscription } from './rules'

const { unpaid, active, ended } = SubscriptionStatus

/** One search by words, one by seller, and one that has ended. */
export function addSubscriptions(state: State, owner: number) {
  const add = (
    daysAgo: number,
    plan: string,
    until: number,
    search: Partial<Subscription['search']>,
    found: number[],
  ) => {
    // Days from now; a negative number lies in the past. Begun 60 days ago with -30 here makes the
    // 30 days of DAYS30, just as 9 and 21 do.
    const end = Date.now() + until * days
    // Finds are dated backwards, 0.3, 1.3 and 2.3 days before now or before the end, so none is
    // later than the end.
    const subscription: Subscription = {
      ...begin('subscription', newNumber(state), owner, unpaid),
      id: newId(state),
      search: {
        subscribeType: 1,
        siteId: 3,
        keywords: '',
        sellerName: '',
        sellerId: '',
        proUrl: '',
        blockedWords: '',
        minPrice: '',
        maxPrice: '',
        ...search,
      },
      remark: '',
      plan,
      from: Date.now() - daysAgo * days,
      until: end,
      found: found.map((goodId, index) => ({ goodId, at: Math.min(Date.now(), end) - (index + 0.3) * days })),
    }
    const way = until > 0 ? [unpaid, active] : [unpaid, active, ended]
    state.subscriptions.push(live(subscription, daysAgo, ...way))
  }
  add(9, 'DAYS30', 21, { keywords: 'camera', maxPrice: '40000' }, [20102, 20104, 20101])
  add(4, 'FREE7', 3, { subscribeType: 2, sellerName: '昭和の道具箱', sellerId: 'showa-dogubako' }, [50402])
  // The FREE7 sample has used one of the three free ones for sellers; `freeUsesLeft` counts these
  // records, not the subscriptions.
  state.freeSubscriptions.push({ owner, subscribeType: bySeller })
  add(60, 'DAYS30', -30, { keywords: 'teapot', siteId: 2 }, [50101])
}
