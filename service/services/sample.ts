/*
 * Fills a member's sample data with two photo orders, using the same request path as the app, so
 * the usual checks apply. Orders must already be in the state, among them one with photos and one
 * that is paid.
 */
import { OrderStatus, ServiceOrderStatus, ServiceSourceKind } from '../../src/api/codes'
import type { Order } from '../orders/rules'
import { live, settled } from '../progress/sample'
import type { State } from '../state'
import { requestServices } from './requests'

/**
 * Id of the 500 yen service in the catalogue.
 */
const PHOTOS_UNPACKED = 2

/** Photos that were taken, and some that will be taken when the goods arrive. */
export function addServiceOrders(state: State, owner: number) {
  const own = state.orders.filter(order => order.owner === owner)
  const photograph = (order: Order, daysAgo: number, ...way: ServiceOrderStatus[]) => {
    const sources = [{ sourceId: order.goodId, sourceSn: '' }]
    const entry = { serviceFeeId: PHOTOS_UNPACKED, source: ServiceSourceKind.order, sources }
    // The result is undefined if the service is already part of an unpaid goods order, which must
    // not be the case here.
    const service = requestServices(state, owner, [entry])!
    settled(state, service.payment, daysAgo)
    live(service, daysAgo, ...way)
  }
  const { open, done } = ServiceOrderStatus
  photograph(
    own.find(({ photos }) => photos.length)!,
    7,
    open,
    done,
  )
  // Left at open, so this service still counts as pending once paid.
  photograph(
    own.find(({ status }) => status === OrderStatus.paid)!,
    0.5,
    open,
  )
}
