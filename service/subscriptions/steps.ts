/*
 * Moves subscriptions along: an active one finds goods, a payment starts or lengthens its term,
 * and `endOnTime` ends it when the term is over. `pay` relies on the `order` that was set when the
 * plan was asked for, and sets `until` before the status turns active, which `endOnTime` counts
 * on.
 */
import { SubscriptionStatus } from '../../src/api/codes'
import { goodBehind } from '../goods/index'
import { found } from '../goods/search'
import { write } from '../messages/rules'
import { move } from '../progress/move'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import { days } from '../time'
import { byKeyword, byLink, planOf, type Subscription } from './rules'

const { active, ended } = SubscriptionStatus

/** Another good that suits the search. */
function find(state: State, subscription: Subscription) {
  const { search, owner } = subscription
  // Goods found before are skipped, so a good is reported to a subscription once at most.
  const known = subscription.found.map(({ goodId }) => goodId)
  const { siteId, sellerId, minPrice, maxPrice, proUrl } = search
  const type = Number(search.subscribeType)
  const keywords = type === byKeyword ? search.keywords : ''
  // A link leads to one good or to none; with none the list is empty and nothing is found.
  const goods =
    type === byLink ? [goodBehind(state.goods, proUrl)].filter(good => good !== undefined) : state.goods
  const suitable = found(goods, { keywords, siteId, sellerId, minPrice, maxPrice, status: 1 })
  const good = suitable.find(({ id }) => !known.includes(id))
  if (!good) return
  subscription.found.push({ goodId: good.id, at: Date.now() })
  write(state, {
    owner,
    messageType: 'SUBSCRIPTION_REMINDER',
    title: ['New goods for your subscription', '您的订阅有新商品上架', 'ご登録の条件で新着商品があります'],
    text: good.title,
  })
}

export const subscriptionSteps: Step<Subscription>[] = [
  { name: 'find', from: [active], also: find },
  { name: 'expire', from: [active], to: ended },
]

/** A new subscription begins, one that goes on gets its days on top, and one that had ended starts anew. */
export function pay(state: State, subscription: Subscription) {
  const { comboCode, comboDay, comboPrice } = planOf(subscription.order!.plan)!
  const { owner, search } = subscription
  // A free use is counted when the order is paid, so asking without paying uses none up.
  if (!comboPrice) state.freeSubscriptions.push({ owner, subscribeType: Number(search.subscribeType) })
  const now = Date.now()
  // Read before `move` changes the status, as the term and the move both depend on it.
  const isGoingOn = subscription.status === active
  subscription.plan = comboCode
  subscription.from = isGoingOn ? subscription.from : now
  // With 10 days left, DAYS90 ends 100 days from now; after an end it is 90 days from now.
  subscription.until = (isGoingOn ? subscription.until! : now) + comboDay * days
  // From here on `subscriptionPaidWith` no longer finds the subscription by this payment.
  delete subscription.order
  if (!isGoingOn) move(state, subscription, active)
}

export function endOnTime(state: State, now: number) {
  // A term that ends exactly at `now` is over.
  for (const subscription of state.subscriptions)
    if (subscription.status === active && subscription.until! <= now) move(state, subscription, ended)
}
