import { orderGroups, OrderStatus, OrderType, RefundStatus, UserOperation } from '../../src/api/codes'
import { Refusal } from '../frame'
import { newId, newNumber, sum } from '../numbers'
import { closePayment, giveBack, isPaid, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import { begin, type Moving } from '../progress/thing'
import { dropServicesFor, isAboutToGo } from '../services/rules'
import type { State } from '../state'
import type { Words } from '../texts'

/** One product that a member buys. */
export interface Order extends Moving<'order', OrderStatus> {
  /** Number of the payment, which several orders may share. */
  payment: string
  type: OrderType
  /** Names these goods in this order. By the product's own id, photos of a later order would appear here too. */
  goodId: number
  /** The line of the cart that it was. */
  cartProductId: number
  product: {
    id: number | string
    siteId: number
    isEsProduct: boolean
    sellersId: string | null
    name: string
    cover: string
    link: string
    /** JSON text of the chosen options; empty without options. */
    attribute: string
  }
  /** Yen for one piece. */
  price: number
  count: number
  /** Yen, less the coupons. */
  fees: { handling: number; shipping: number; writing: number; services: number }
  /** Yen that coupons took off goods and fees. */
  discount: number
  /** The member's. */
  remark: string
  /** The staff's. It makes the app show the order instructions before paying. */
  adminRemark?: Words
  refundStatus: RefundStatus
  /** Yen that came back. */
  refunded: number
  asked: UserOperation
  /** If this can't be bought, the member doesn't want the other orders of the payment either. */
  isAllOrNothing: boolean
  isReAddCart: boolean
  isHidden: boolean
  photos: string[]
  /** Number of the package in which it lies. */
  package?: string
}

type NewOrder = Pick<Order, 'owner' | 'payment' | 'type' | 'product' | 'price' | 'count' | 'fees'>

/** An order that waits for its payment; help-buy orders wait for the staff first. */
export function newOrder(state: State, order: NewOrder & Partial<Order>): Order {
  const status = order.type === OrderType.helpBuy ? OrderStatus.inReview : OrderStatus.unpaid
  const placed: Order = {
    ...begin('order', newNumber(state), order.owner, status),
    goodId: newId(state),
    cartProductId: 0,
    discount: 0,
    remark: '',
    refundStatus: RefundStatus.none,
    refunded: 0,
    asked: UserOperation.none,
    isAllOrNothing: false,
    isReAddCart: false,
    isHidden: false,
    photos: [],
    ...order,
  }
  state.orders.push(placed)
  return placed
}

/** What the goods are worth. The customs ask for it, wherever the member bought them. */
export const worthOf = ({ price, count }: Order) => price * count

export const goodsPriceOf = (order: Order) => (order.type === OrderType.forwarded ? 0 : worthOf(order))

/** The order's share of its payment. */
export const payableOf = (order: Order) =>
  goodsPriceOf(order) + sum(Object.values(order.fees)) - order.discount

export const ordersOfPayment = (state: State, payment: string) =>
  state.orders.filter(order => order.payment === payment)

export const ordersInPackage = (state: State, number: string) =>
  state.orders.filter(order => order.package === number)

/** The number of a package, and those of its orders. A service may be for the package or for an order. */
export const numbersIn = (state: State, packSn: string) => [
  packSn,
  ...ordersInPackage(state, packSn).map(({ sn }) => sn),
]

const underWay: OrderStatus[] = [
  OrderStatus.paid,
  OrderStatus.buying,
  OrderStatus.bought,
  OrderStatus.onItsWay,
  OrderStatus.arrived,
]

/** Paid, and not in the warehouse yet: the member may ask to hurry, or ask for the money back. */
export const isUnderWay = ({ status }: Order) => underWay.includes(status)

/** Whether the warehouse still does something for its goods. */
export const canBeServed = (state: State, order: Order) =>
  (isUnderWay(order) || order.status === OrderStatus.warehoused) &&
  !(order.package && isAboutToGo(state, order.package))

/** Not paid yet. */
export const isWaiting = ({ status }: Order) =>
  status === OrderStatus.unpaid || status === OrderStatus.inReview

/** Nothing more will happen to it. */
export const isClosed = ({ status, refundStatus }: Order) =>
  refundStatus === RefundStatus.refunded ||
  [...orderGroups.closed, ...orderGroups.refunded].some(closed => closed === status)

/** An order whose goods couldn't be bought. The member may ask for them again, once. */
export function refusedOrder(state: State, member: number, number: string | undefined): Order {
  const order = state.orders.find(({ sn, owner }) => sn === number && owner === member)
  if (order?.status !== OrderStatus.unavailable || order.isReAddCart)
    throw new Refusal([
      'These goods were asked for again already',
      '该商品已重新加入购物袋',
      'この商品は既に再購入の手続きをしています',
    ])
  return order
}

/** Ends an order that can't be carried out: the money goes back, and it leaves its package. */
export function letGo(state: State, order: Order) {
  dropServicesFor(state, order.sn)
  if (isPaid(state, order.payment)) {
    const yen = payableOf(order) - order.refunded
    giveBack(state, paymentOf(state, order.payment), yen)
    order.refunded += yen
    order.refundStatus = RefundStatus.refunded
  }
  leavePackage(state, order)
}

/** Takes an order out of its package. An empty package is removed. */
export function leavePackage(state: State, order: Order) {
  const left = order.package
  delete order.package
  if (left && !ordersInPackage(state, left).length) removePackage(state, left)
}

export function removePackage(state: State, number: string) {
  dropServicesFor(state, number)
  state.packages = state.packages.filter(({ sn }) => sn !== number)
}

/** Cancels the orders of an unpaid payment. */
export function cancelOrders(state: State, sn: string) {
  const payment = paymentOf(state, sn)
  if (payment.status !== 'open')
    throw new Refusal([
      'This order can no longer be cancelled',
      '该订单已无法取消',
      'この注文は取り消せません',
    ])
  closePayment(state, payment)
  for (const order of ordersOfPayment(state, sn).filter(isWaiting)) move(state, order, OrderStatus.cancelled)
}

/** Takes orders that have ended off the member's lists. */
export function hideOrders(orders: Order[]) {
  if (!orders.every(isClosed))
    throw new Refusal([
      'This order is still under way',
      '订单进行中，无法删除',
      '進行中の注文は削除できません',
    ])
  for (const order of orders) order.isHidden = true
}
