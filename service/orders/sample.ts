import { OrderStatus, OrderType, RefundStatus, UserOperation } from '../../src/api/codes'
import { entryFor } from '../cart/sample'
import { photosTaken } from '../pictures'
import { live, settled } from '../progress/sample'
import type { State } from '../state'
import { days } from '../time'
import { letGo, type Order } from './orders'
import type { Package } from './packages'
import { placeOrders } from './place'
import { newPackage } from './steps'

const { inReview, unpaid, paid, buying, bought, onItsWay, arrived, warehoused } = OrderStatus
const { cancelled, paymentExpired, unavailable, refunded } = OrderStatus

/** Orders of a member at every stage, and packages of every kind. */
export function addOrders(state: State, owner: number) {
  const order = (...goods: number[]) =>
    placeOrders(
      state,
      owner,
      goods.map(id => entryFor(state, id)),
    )
  /** The same, paid so many days ago. */
  const buy = (daysAgo: number, goods: number[], way?: 'balance' | 'credit_card') => {
    const orders = order(...goods)
    settled(state, orders[0].payment, daysAgo, way)
    return orders
  }
  const liveAll = (daysAgo: number, orders: Order[], ...way: Order['status'][]) =>
    orders.map(one => live(one, daysAgo, ...way))

  liveAll(0.04, order(50103, 20201), unpaid)
  // It costs more than the balance, which can pay a part of it.
  liveAll(0.06, order(60102), unpaid)
  const helpBuy = { isBuyForMe: true, siteId: 98, sellersId: null, sellersName: null }
  const [kimono] = placeOrders(state, owner, [entryFor(state, 30101, {}, helpBuy)])
  kimono.adminRemark = 'The shop asks 300 yen more for shipping to the warehouse.'
  liveAll(0.3, [kimono], inReview, unpaid)
  liveAll(0.1, placeOrders(state, owner, [entryFor(state, 40301, {}, helpBuy)]), inReview)

  const [, urged] = liveAll(1, buy(1, [30201, 50402]), unpaid, paid)
  urged.asked = UserOperation.urge
  const [wanted] = liveAll(2, buy(2, [70103], 'credit_card'), unpaid, paid)
  Object.assign(wanted, { asked: UserOperation.refund, refundStatus: RefundStatus.underWay })

  const together = liveAll(3, buy(3, [10301, 10106]), unpaid, paid, buying)
  live(newPackage(state, together, buying), 2, buying)
  for (const [good, ...way] of [
    [50109, paid, buying, bought],
    [30104, paid, buying, bought, onItsWay],
    [10103, paid, buying, bought, onItsWay, arrived],
  ] as const)
    live(newPackage(state, liveAll(5, buy(5, [good]), unpaid, ...way), buying), 4, buying)

  const store = (daysAgo: number, goods: number[], changes: Partial<Package>) => {
    const orders = liveAll(
      daysAgo,
      buy(daysAgo, goods, 'credit_card'),
      unpaid,
      paid,
      buying,
      arrived,
      warehoused,
    )
    const parcel = live(newPackage(state, orders, warehoused), daysAgo - 1, buying, warehoused)
    return Object.assign(parcel, changes)
  }
  const size = (weight: number, length: number, width: number, height: number) => ({
    weight,
    sizeWeight: Math.round((length * width * height) / 60) / 100,
    length,
    width,
    height,
  })
  const three = store(9, [40307, 40109, 50307], { size: size(1.4, 30, 24, 10), additionalFee: 500 })
  const [letters] = state.orders.filter(one => one.package === three.sn)
  letters.photos = photosTaken(letters.product.cover)
  store(12, [80101], { size: size(0.7, 20, 12, 10), isSpecial: true })
  store(45, [50202], { size: size(7.2, 40, 32, 20) })
  store(6, [10203], { size: size(0.9, 50, 40, 25) })

  liveAll(20, order(60204), unpaid, cancelled)
  liveAll(22, order(20301), unpaid, paymentExpired)
  for (const [good, status] of [
    [20104, unavailable],
    [50304, refunded],
  ] as const) {
    const [gone] = buy(25, [good], 'credit_card')
    letGo(state, gone)
    state.walletRecords.at(-1)!.at -= 23 * days
    live(gone, 25, unpaid, paid, status)
  }
  const [supplement] = buy(8, [30302])
  live(Object.assign(supplement, { type: OrderType.supplement }), 8, unpaid, paid)
}
