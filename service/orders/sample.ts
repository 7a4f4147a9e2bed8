/*
 * Fills a state with one member's sample orders and packages, from unpaid ones to those that were
 * refunded. The data is made with the same functions that serve real requests, such as
 * placeOrders, newPackage and letGo, and live then gets each thing's age and the statuses it went
 * through. The helpers build on each other: ordered places orders, purchased also settles their
 * payment, and stored also packs them. addOrders calls these and then sets by hand what a case
 * needs beyond its status.
 */
import { OrderStatus, OrderType, RefundStatus, UserOperation } from '../../src/api/codes'
import { entryFor } from '../cart/sample'
import { photosTaken } from '../pictures'
import { paymentOf } from '../payments/rules'
import { live, settled } from '../progress/sample'
import { since } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import { letGo, type Order } from './rules'
import { type Package, sizeWeightOf } from './packages'
import { placeOrders } from './place'
import { newPackage } from './steps'

const { inReview, unpaid, paid, buying, bought, onItsWay, arrived, warehoused } = OrderStatus
const { cancelled, paymentExpired, unavailable, refunded } = OrderStatus

/**
 * Statuses in the order in which they were reached, so the last one is where the order stands.
 */
type Way = Order['status'][]

/** Orders for these goods, ordered so many days ago, which have come this way since. */
function ordered(state: State, owner: number, daysAgo: number, goods: number[], ...way: Way): Order[] {
  const lines = goods.map(id => entryFor(state, id))
  return placeOrders(state, owner, lines).map(order => live(order, daysAgo, unpaid, ...way))
}

/**
 * Orders that were paid. They are placed without a way first, because the payment must exist
 * before it can be settled, and only then get their full way. At least one good is needed, since
 * the payment is taken from the first order. An odd number of days means paid from the balance, an
 * even one by card: 9 days ago is balance, 12 is card.
 */
function purchased(state: State, owner: number, daysAgo: number, goods: number[], ...way: Way): Order[] {
  const orders = ordered(state, owner, daysAgo, goods)
  settled(state, orders[0].payment, daysAgo, daysAgo % 2 ? 'balance' : 'credit_card')
  return orders.map(order => live(order, daysAgo, unpaid, paid, ...way))
}

/** Kilograms and centimetres. */
const size = (weight: number, length: number, width: number, height: number) => ({
  weight,
  sizeWeight: sizeWeightOf(length, width, height),
  length,
  width,
  height,
})

/** A package that has come into the warehouse. */
export function stored(
  state: State,
  owner: number,
  daysAgo: number,
  goods: number[],
  changes: Partial<Package> = {},
): Package {
  // The package is a day younger than its orders: goods bought 9 days ago lie in a package begun 8
  // days ago.
  const orders = purchased(state, owner, daysAgo, goods, buying, arrived, warehoused)
  const pack = live(newPackage(state, orders, warehoused), daysAgo - 1, buying, warehoused)
  // The weigh step doesn't run here, so the size is set by hand. The changes come last and may
  // replace it; the fee stays 0 unless they name one.
  return Object.assign(pack, { size: size(0.8, 24, 18, 9) }, changes)
}

/** Orders of a member at every stage, and packages of every kind. */
export function addOrders(state: State, owner: number) {
  const order = (daysAgo: number, goods: number[], ...way: Way) =>
    ordered(state, owner, daysAgo, goods, ...way)
  const buy = (daysAgo: number, goods: number[], ...way: Way) =>
    purchased(state, owner, daysAgo, goods, ...way)
  const store = (daysAgo: number, goods: number[], changes: Partial<Package>) =>
    stored(state, owner, daysAgo, goods, changes)

  // Ages are in days, so 0.04 is about 58 minutes and 0.06 about 86.
  order(0.04, [50103, 20201])
  // It costs more than the balance, which can pay a part of it.
  order(0.06, [60102])
  const helpBuy = { isBuyForMe: true, siteId: 98, sellersId: null, sellersName: null }
  const [kimono] = placeOrders(state, owner, [entryFor(state, 30101, {}, helpBuy)])
  kimono.adminRemark = [
    'The shop asks 300 yen more for shipping to the warehouse.',
    '店铺另收 300 日元的日本国内运费。',
    '倉庫までの送料として、店舗から300円が別途請求されます。',
  ]
  live(kimono, 0.3, inReview, unpaid)
  // One day to pay, as approveRest gives, but counted from since(kimono), and therefore set after
  // live has been given the order's age.
  paymentOf(state, kimono.payment).expires = since(kimono) + days
  live(placeOrders(state, owner, [entryFor(state, 40301, {}, helpBuy)])[0], 0.1, inReview)

  const [, urged] = buy(1, [30201, 50402])
  urged.asked = UserOperation.urge
  const [wanted] = buy(2, [70103])
  // Both fields are set: refundStatus is what the steps check, and while it is under way they
  // offer only the refund or its refusal.
  Object.assign(wanted, { asked: UserOperation.refund, refundStatus: RefundStatus.underWay })

  live(newPackage(state, buy(3, [10301, 10106], buying), buying), 2, buying)
  // Each row is a good followed by its order's way. The package itself stays at buying while its
  // order moves on, since a package changes status only when it is weighed.
  for (const [good, ...way] of [
    [50109, buying, bought],
    [30104, buying, bought, onItsWay],
    [10103, buying, bought, onItsWay, arrived],
  ] as const)
    live(newPackage(state, buy(5, [good], ...way), buying), 4, buying)

  const three = store(9, [40307, 40109, 50307], { size: size(1.4, 30, 24, 10), additionalFee: 500 })
  // Only the first order of this package gets photos, so the others show how an order looks
  // without them.
  const [letters] = state.orders.filter(one => one.package === three.sn)
  letters.photos = photosTaken(letters.product.cover)
  store(12, [80101], { size: size(0.7, 20, 12, 10), isSpecial: true })
  store(45, [50202], { size: size(7.2, 40, 32, 20) })
  store(6, [10203], { size: size(0.9, 50, 40, 25) })

  order(20, [60204], cancelled)
  order(22, [20301], paymentExpired)
  for (const [good, status] of [
    [20104, unavailable],
    [50304, refunded],
  ] as const) {
    const [gone] = buy(26, [good])
    // The order had to be bought first, because letGo gives money back only for a paid payment. It
    // leaves the order's status alone, so live sets that afterwards.
    letGo(state, gone)
    // Takes the newest wallet record to be the refund from letGo, so nothing may write another in
    // between. It moves to 23 days ago, 3 days after the order.
    state.walletRecords.at(-1)!.at -= 23 * days
    live(gone, 26, unpaid, paid, status)
  }
  const [supplement] = buy(8, [30302])
  // Changed only after the purchase, which runs as for an ordinary order. The type keeps the buy
  // step closed and photos from being offered.
  supplement.type = OrderType.supplement
}
