import { PayType, ServiceFeeType, ServiceOrderStatus, type ServiceSourceKind } from '../../src/api/codes'
import type { LanguageCode } from '../../src/request/languages'
import { newId, newNumber, sum } from '../numbers'
import { closePayment, giveBack, isPaid, paymentOf } from '../payments/rules'
import { begin, type Moving } from '../progress/thing'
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
  /** Ids of the goods that were in the package when the service was ordered. They may be elsewhere later. */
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

/** Whether a package is about to be split or thrown away: nothing else is done for it then. */
export const isAboutToGo = (state: State, packSn: string) =>
  state.serviceOrders.some(
    service => service.type !== ServiceFeeType.photos && isFor(packSn)(service) && isPending(state, service),
  )

/**
 * Pays back a service, or the part of it that can't be done. If it was paid with an order, that counts as a refund of
 * the order.
 */
export function cancelService(state: State, service: ServiceOrder, gone = service.sources) {
  const yen = sum(gone.map(source => source.yen))
  if (gone.length === service.sources.length) service.isCancelled = true
  else service.sources = service.sources.filter(source => !gone.includes(source))
  giveBack(state, paymentOf(state, service.payment), yen)
  const order = state.orders.find(({ sn, payment }) => payment === service.payment && isFor(sn)(service))
  if (order) order.refunded += yen
}

/** Closes service orders that weren't paid. Those that came with an order are paid with it. */
export function closeUnpaidServices(state: State, isMeant: (service: ServiceOrder) => boolean) {
  for (const service of state.serviceOrders.filter(isMeant)) {
    const payment = paymentOf(state, service.payment)
    if (payment.type === PayType.service && payment.status === 'open') closePayment(state, payment)
  }
}

/** Ends all services for an order or package that was cancelled or sent. */
export function dropServicesFor(state: State, sn: string) {
  for (const service of state.serviceOrders.filter(isFor(sn)))
    if (isPending(state, service))
      cancelService(
        state,
        service,
        service.sources.filter(source => source.sn === sn),
      )
  closeUnpaidServices(state, isFor(sn))
}

/** Each service with its name and price. */
export const servicesWithNames = ({ sources }: ServiceOrder, language: LanguageCode) =>
  sources.map(({ serviceFeeId, yen }) => ({ name: nameOfService(serviceFeeId, language), price: yen }))

/** The names of the paid services for an order or a package, as one text. */
export const namesOfServices = (state: State, sn: string, language: LanguageCode) =>
  state.serviceOrders
    .filter(({ isCancelled, payment }) => !isCancelled && isPaid(state, payment))
    .flatMap(({ sources }) => sources.filter(source => source.sn === sn))
    .map(({ serviceFeeId }) => nameOfService(serviceFeeId, language))
    .join(' · ')
