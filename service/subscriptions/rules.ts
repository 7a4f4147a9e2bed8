import type { SubscriptionStatus } from '../../src/api/codes'
import type { SubscriptionForm, SubscriptionPlan } from '../../src/api/subscription'
import type { Moving } from '../progress/thing'
import type { State } from '../state'

type Search = Pick<
  SubscriptionForm,
  | 'subscribeType'
  | 'siteId'
  | 'keywords'
  | 'sellerName'
  | 'sellerId'
  | 'proUrl'
  | 'blockedWords'
  | 'minPrice'
  | 'maxPrice'
>

/** A search that the service runs for a member every day. */
export interface Subscription extends Moving<'subscription', SubscriptionStatus> {
  id: number
  search: Search
  remark: string
  /** The code of the plan that was paid last. */
  plan: string
  from?: number
  until?: number
  found: { goodId: number; at: number }[]
  /** What is being paid for now. A subscription that is renewed stays active meanwhile. */
  order?: { payment: string; plan: string }
}

/** What is watched for, as `subscribeType` numbers it. */
export const [byKeyword, bySeller, byLink] = [1, 2, 3]

/** A free subscription of a member. It counts even after it has been deleted. */
export interface FreeUse {
  owner: number
  subscribeType: number
}

/** How many free subscriptions a member may have for words, and how many for sellers. */
const freeNumber = 3

export const freeUsesLeft = (state: State, member: number, subscribeType: number) =>
  Math.max(
    0,
    freeNumber -
      state.freeSubscriptions.filter(use => use.owner === member && use.subscribeType === subscribeType)
        .length,
  )

export const plans: SubscriptionPlan[] = [
  { comboCode: 'FREE7', comboType: 1, comboDay: 7, comboPrice: 0 },
  { comboCode: 'DAYS30', comboType: 2, comboDay: 30, comboPrice: 300 },
  { comboCode: 'DAYS90', comboType: 2, comboDay: 90, comboPrice: 800 },
]

export const planOf = (code: string | number) => plans.find(({ comboCode }) => comboCode === String(code))

export const subscriptionPaidWith = (state: State, payment: string) =>
  state.subscriptions.find(({ order }) => order?.payment === payment)
