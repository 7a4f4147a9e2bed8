/*
 * Lists the steps that orders and packages can take, each with the statuses it starts from, the
 * one it leads to, its condition and its further effects. Effects reach beyond the order at hand:
 * approving, buying and selling out also act on other orders of the same payment. Buying puts
 * orders into a package, and weighing that package later brings all of them into the warehouse
 * together. An open wish for a refund holds up everything but the refund and its refusal.
 */
import { OrderStatus, OrderType, RefundStatus } from '../../src/api/codes'
import { goodById } from '../goods/index'
import { isPrivate, isSentCollect } from '../goods/listing'
import { tell } from '../messages/rules'
import { newId, newNumber } from '../numbers'
import { closePayment, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import type { Step } from '../progress/steps'
import { begin } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import { isUnderWay, isWaiting, letGo, type Order, ordersInPackage, ordersOfPayment } from './rules'
import { type Package, weigh } from './packages'

/** Yen that a carrier within Japan asks at the warehouse's door. */
const COLLECT = 800

const { inReview, unpaid, paid, buying, bought, onItsWay, arrived, warehoused, unavailable, refunded } =
  OrderStatus

/**
 * The same five statuses that isUnderWay accepts in the rules; the two lists have to change
 * together.
 */
const underWay = [paid, buying, bought, onItsWay, arrived] as const
const wantsRefund = (_: State, { refundStatus }: Order) => refundStatus === RefundStatus.underWay
/** While the member asks for the money back, nothing else is done for an order. */
const goesOn = (state: State, order: Order) => !wantsRefund(state, order)

const isForwarded = ({ type }: Order) => type === OrderType.forwarded

/**
 * Needs at least one order, since the owner is taken from the first, and all should belong to that
 * member. Each order is pointed at the new package, which replaces any earlier link. The size
 * stays unset until the package is weighed.
 */
export function newPackage(state: State, orders: Order[], status: Package['status']): Package {
  const pack: Package = {
    ...begin('package', newNumber(state), orders[0].owner, status),
    id: newId(state),
    isSpecial: false,
    additionalFee: 0,
    photos: [],
  }
  for (const order of orders) order.package = pack.sn
  state.packages.push(pack)
  return pack
}

/** From now on the orders of this payment can be paid. The remark makes the app show the order instructions first. */
function approveRest(state: State, order: Order) {
  // The order itself is added separately below. This relies on it having left inReview by now;
  // otherwise it would be among the rest too.
  const rest = ordersOfPayment(state, order.payment).filter(({ status }) => status === inReview)
  for (const other of rest) move(state, other, unpaid)
  // A remark that staff wrote before, such as one about extra shipping, is kept; only a missing
  // one gets the standard text.
  for (const approved of [order, ...rest])
    approved.adminRemark ??= [
      'We can buy this for you. Please read the instructions before you pay.',
      '该商品可以代购，请阅读下单须知后支付。',
      'この商品は購入できます。注意事項をお読みのうえ、お支払いください。',
    ]
  // The payment is shared, so one new deadline of a day from now holds for all its orders.
  paymentOf(state, order.payment).expires = Date.now() + days
  tell(state, order, [
    'We can buy this for you. Pay for it in your product orders',
    '该商品可以代购，请在商品订单中支付',
    'ご購入いただけます。「商品注文」からお支払いください',
  ])
}

/** If every order was refused, the payment is closed. */
function closeEmpty(state: State, { payment }: Order) {
  // An order already approved counts as waiting too, so refusing one of two orders leaves the
  // payment open for the other.
  if (!ordersOfPayment(state, payment).some(isWaiting)) closePayment(state, paymentOf(state, payment))
}

/**
 * An order whose product isn't among the state's goods is skipped, so the result can be shorter
 * than the list of orders.
 */
const goodsOf = (state: State, orders: Order[]) =>
  orders.flatMap(({ product }) => goodById(state.goods, product.id) ?? [])

/** What is paid together at one seller is bought together. */
function buyRest(state: State, order: Order) {
  // Two missing sellers are equal here, so goods of one site without a seller count as the same
  // shop.
  const isSameShop = ({ product }: Order) =>
    product.siteId === order.product.siteId && product.sellersId === order.product.sellersId
  // If A and B come from one shop and C from another, buying A takes B along into one package, and
  // C waits for its own step. Orders with an open refund wish stay out.
  const rest = ordersOfPayment(state, order.payment).filter(
    other => other.status === paid && isSameShop(other) && goesOn(state, other),
  )
  for (const other of rest) move(state, other, buying)
  const orders = [order, ...rest]
  for (const good of goodsOf(state, orders)) if (isPrivate(good)) good.isGone = true
  newPackage(state, orders, buying)
}

/** If the member wanted all or nothing, the other orders end too. */
function sellOut(state: State, order: Order) {
  letGo(state, order)
  if (!order.isAllOrNothing) return
  // These orders go through no step of their own, so they are moved by hand before their money is
  // returned. Orders already in the warehouse are not under way and are left as they are.
  for (const other of ordersOfPayment(state, order.payment).filter(isUnderWay)) {
    move(state, other, unavailable)
    letGo(state, other)
  }
}

/**
 * The names refuse and receive stand here twice, but their starting statuses don't overlap.
 * Refusing in review ends the order, while refusing under way turns down a refund. Receiving from
 * paid is for forwarded goods alone.
 */
export const orderSteps: Step<Order>[] = [
  { name: 'approve', from: [inReview], to: unpaid, seconds: 60, also: approveRest },
  { name: 'refuse', from: [inReview], to: unavailable, also: closeEmpty },
  { name: 'refund', from: underWay, to: refunded, seconds: 60, isOpen: wantsRefund, also: letGo },
  {
    name: 'refuse',
    from: underWay,
    isOpen: wantsRefund,
    // Without a target the order keeps its status. Since the wish is no longer under way, goesOn
    // holds again and the other steps reopen.
    also: (_, order) => void (order.refundStatus = RefundStatus.failed),
  },
  {
    name: 'buy',
    from: [paid],
    to: buying,
    seconds: 60,
    isOpen: (state, order) =>
      goesOn(state, order) && order.type !== OrderType.supplement && !isForwarded(order),
    also: buyRest,
  },
  {
    name: 'receive',
    from: [buying, bought, onItsWay],
    to: arrived,
    seconds: 60,
    isOpen: goesOn,
  },
  {
    name: 'receive',
    from: [paid],
    to: arrived,
    seconds: 60,
    isOpen: (state, order) => goesOn(state, order) && isForwarded(order),
    // Forwarded goods skip the buy step, which would have made their package. It starts at buying
    // although the goods have arrived, because weigh starts from there.
    also: (state, order) => void newPackage(state, [order], buying),
  },
  { name: 'sellOut', from: [paid, buying], to: unavailable, isOpen: goesOn, also: sellOut },
]

export const packageSteps: Step<Package>[] = [
  {
    name: 'weigh',
    from: [buying],
    to: warehoused,
    seconds: 60,
    // One order that hasn't arrived, or whose refund is being asked for, holds up the whole
    // package. If that refund is made, letGo takes the order out and the others can go on.
    isOpen: (state, { sn }) =>
      ordersInPackage(state, sn).every(order => order.status === arrived && goesOn(state, order)),
    also(state, pack) {
      const orders = ordersInPackage(state, pack.sn)
      for (const order of orders) move(state, order, warehoused)
      pack.size = weigh(orders)
      // Charged once for each such order, whatever its count of pieces: two orders make 2 * 800 =
      // 1600 yen. Any earlier fee is replaced.
      pack.additionalFee = goodsOf(state, orders).filter(isSentCollect).length * COLLECT
    },
  },
]
