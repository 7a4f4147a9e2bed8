import { type ServiceFeeType, ServiceOrderStatus, type ServiceSourceKind } from '../../src/api/codes'
import type { LanguageCode } from '../../src/request/languages'
import { newId, newNumber, sum } from '../numbers'
import { giveBack, isPaid, paymentOf } from '../payments/payments'
import { begin, type Moving } from '../progress/thing'
import type { Order } from '../orders/orders'
import { nameOfService } from './catalogue'
import type { State } from '../state'

/** Services that a member has ordered at once. */
export interface ServiceOrder extends Moving<'service', ServiceOrderStatus> {
  id: number
  /** Its own number, or the payment of the order with which it came. */
  payment: string
  type: ServiceFeeType
  sources: ServedSource[]
  isCancelled: boolean
}

/** One service, and what it is for. */
export interface ServedSource {
  kind: ServiceSourceKind
  /** Number of the order or package. */
  sn: string
  serviceFeeId: number
  /** Yen that were charged. */
  yen: number
  /** Ids of the ordered goods; a service for a whole package has none. */
  goods: number[]
  /** Ids of what lay in a whole package when it was asked for: later they may lie elsewhere. */
  contents?: number[]
  /** Ids of the goods of each new package. */
  split?: number[][]
}

export function addServices(
  state: State,
  order: Pick<ServiceOrder, 'owner' | 'type' | 'sources'> & Partial<ServiceOrder>,
): ServiceOrder {
  const sn = newNumber(state)
  const placed: ServiceOrder = {
    ...begin('service', sn, order.owner, ServiceOrderStatus.open),
    id: newId(state),
    payment: sn,
    isCancelled: false,
    ...order,
  }
  state.serviceOrders.push(placed)
  return placed
}

export const priceOfServices = ({ sources }: ServiceOrder) => sum(sources.map(({ yen }) => yen))

/** Paid, and nothing has been done yet. */
export const isPending = (state: State, service: ServiceOrder) =>
  !service.isCancelled && service.status === ServiceOrderStatus.open && isPaid(state, service.payment)

export const isFor =
  (sn: string) =>
  ({ sources }: ServiceOrder) =>
    sources.some(source => source.sn === sn)

/** The money goes back; what was paid with an order counts as returned for that order. */
export function cancelService(state: State, service: ServiceOrder) {
  const yen = priceOfServices(service)
  service.isCancelled = true
  giveBack(state, paymentOf(state, service.payment), yen)
  const order = state.orders.find(({ sn, payment }) => payment === service.payment && isFor(sn)(service))
  if (order) order.refunded += yen
}

/** Nothing is done any more for an order that comes to nothing. */
export function dropServicesOf(state: State, order: Order) {
  for (const service of state.serviceOrders.filter(isFor(order.sn)))
    if (isPending(state, service)) cancelService(state, service)
}

/** Each service with its name and price. */
export const servicesWithNames = ({ sources }: ServiceOrder, language: LanguageCode) =>
  sources.map(({ serviceFeeId, yen }) => ({ name: nameOfService(serviceFeeId, language), price: yen }))

/** What has been paid for an order or a package, as one text. */
export const namesOfServices = (state: State, sn: string, language: LanguageCode) =>
  state.serviceOrders
    .filter(service => isFor(sn)(service) && !service.isCancelled && isPaid(state, service.payment))
    .flatMap(service => servicesWithNames(service, language).map(({ name }) => name))
    .join(' · ')
