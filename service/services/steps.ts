import { OrderStatus, ServiceFeeType, ServiceOrderStatus } from '../../src/api/codes'
import { leavePackage, ordersInPackage, removePackage } from '../orders/rules'
import { weigh } from '../orders/packages'
import { newPackage } from '../orders/steps'
import { photosTaken } from '../pictures'
import { move } from '../progress/move'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import { dropServicesFor, isPending, type ServedSource, type ServiceOrder } from './rules'

const goodsOf = (state: State, ids: number[]) => state.orders.filter(({ goodId }) => ids.includes(goodId))

/** A whole package is photographed once, single goods one by one. */
function photograph(state: State, { sn, goods }: ServedSource) {
  for (const order of goodsOf(state, goods)) order.photos.push(...photosTaken(order.product.cover))
  const pack = state.packages.find(pack => pack.sn === sn)
  if (pack && !goods.length)
    pack.photos.push(...ordersInPackage(state, sn).flatMap(({ product }) => photosTaken(product.cover)[0]))
}

/** The new packages take the place of the old one. What its carrier was paid at the door is still owed, once. */
function split(state: State, { sn, split = [] }: ServedSource) {
  const owed = state.packages.find(pack => pack.sn === sn)?.additionalFee ?? 0
  const parts = split.map(ids => goodsOf(state, ids)).filter(orders => orders.length)
  for (const [index, orders] of parts.entries()) {
    const pack = newPackage(state, orders, OrderStatus.warehoused)
    pack.size = weigh(orders)
    if (!index) pack.additionalFee = owed
  }
  const rest = ordersInPackage(state, sn)
  if (rest.length) newPackage(state, rest, OrderStatus.warehoused).size = weigh(rest)
  removePackage(state, sn)
}

/** Goods that a member no longer wants are thrown away; their price doesn't come back. */
function discard(state: State, { sn, goods }: ServedSource) {
  const orders = goods.length ? goodsOf(state, goods) : ordersInPackage(state, sn)
  for (const order of orders) {
    move(state, order, OrderStatus.cancelled)
    dropServicesFor(state, order.sn)
    leavePackage(state, order)
  }
}

const work = {
  [ServiceFeeType.photos]: photograph,
  [ServiceFeeType.split]: split,
  [ServiceFeeType.discard]: discard,
}

export const serviceSteps: Step<ServiceOrder>[] = [
  {
    name: 'serve',
    from: [ServiceOrderStatus.open],
    to: ServiceOrderStatus.done,
    seconds: 60,
    // Photos of goods are taken in the warehouse.
    isOpen: (state, service) =>
      isPending(state, service) &&
      service.sources.every(({ sn, goods }) => {
        const orders = goods.length
          ? goodsOf(state, goods)
          : state.orders.filter(order => [order.sn, order.package].includes(sn))
        return (
          orders.length > 0 &&
          orders.every(({ status }) => status === OrderStatus.arrived || status === OrderStatus.warehoused)
        )
      }),
    also: (state, service) => service.sources.forEach(source => work[service.type](state, source)),
  },
]
