import { orderGroups, OrderStatus, RefundStatus, ServiceSourceKind, UserOperation } from '@/api/codes'
import type { SaleOrder } from '@/api/order'
import { i18n } from '@/common/i18n'
import { listOf, withCodes } from '@/common/reading'

export type OrderAction =
  'delete' | 'requestPhotos' | 'viewPhotos' | 'merge' | 'cancel' | 'pay' | 'buyAgain' | 'cancelServices'

/** An order as the server lists it. */
export function readOrder(order: SaleOrder): SaleOrder {
  const { saleOrderList } = order
  return {
    ...withCodes(
      order,
      'orderStatus',
      'payStatus',
      'refundStatus',
      'orderType',
      'type',
      'isUserOperation',
      'thirdOperationStatus',
    ),
    ...(saleOrderList && { saleOrderList: listOf(saleOrderList).map(readOrder) }),
  }
}

const closed: readonly number[] = [...orderGroups.closed, ...orderGroups.refunded]
const isClosed = ({ orderStatus }: SaleOrder) => closed.includes(orderStatus)

const canPay = ({ orderStatus, payStatus }: SaleOrder) =>
  orderStatus === OrderStatus.unpaid && payStatus === 0

/** If none of this is true, a card has no buttons at all. */
const hasActions = (order: SaleOrder) =>
  canPay(order) ||
  isClosed(order) ||
  order.orderStatus === OrderStatus.warehoused ||
  order.takePhoto ||
  order.takePhotoShow ||
  order.seeThePhoto ||
  Boolean(order.serviceSn) ||
  (order.isUserOperation === 1 && order.thirdOperationStatus < UserOperation.refund)

const conditions: Record<OrderAction, (order: SaleOrder) => boolean> = {
  delete: order => isClosed(order) || order.refundStatus === RefundStatus.refunded,
  requestPhotos: order => order.takePhotoShow,
  viewPhotos: order => order.seeThePhoto,
  merge: order => order.orderStatus === OrderStatus.warehoused,
  cancel: canPay,
  pay: canPay,
  buyAgain: order => order.orderStatus === OrderStatus.unavailable && !order.isReAddCart,
  cancelServices: order => Boolean(order.serviceSn),
}

/** What a member can do with an order, in the order of its buttons. */
export const actionsOf = (order: SaleOrder): OrderAction[] =>
  hasActions(order)
    ? (Object.keys(conditions) as OrderAction[]).filter(action => conditions[action](order))
    : []

export const actionName = (action: OrderAction): string =>
  ({
    delete: i18n.idelete,
    requestPhotos: i18n.v2.orderList22,
    viewPhotos: i18n.v2.orderList37,
    merge: i18n.v2.orderList23,
    cancel: i18n.cleanOrder,
    pay: i18n.orderPayment,
    buyAgain: i18n.reBuy,
    cancelServices: i18n.v2.orderList46,
  })[action]

/** The orders of a package; none of a single order. */
export const partsOf = ({ saleOrderList }: SaleOrder): SaleOrder[] => listOf(saleOrderList)

export const isPackage = (order: SaleOrder) => partsOf(order).length > 0

/** What a service is ordered or cancelled for. */
export function sourceOf(order: SaleOrder): ServiceSourceKind {
  if (!isPackage(order)) return ServiceSourceKind.order
  return order.orderStatus === OrderStatus.buying
    ? ServiceSourceKind.purchaseOrder
    : ServiceSourceKind.package
}

/** The status of a refund; nothing without one. */
export function refundText({ refundStatus, refundAmount }: SaleOrder): string {
  const { v2 } = i18n
  const texts: Record<number, string> = {
    [RefundStatus.underWay]: `${v2.orderList51} ${v2.orderList54}`,
    [RefundStatus.partial]: `${v2.orderList52} ${refundAmount ?? ''}`,
    [RefundStatus.refunded]: `${v2.orderList53} ${refundAmount ?? ''}`,
    [RefundStatus.failed]: v2.orderList55,
  }
  return texts[refundStatus] ?? ''
}

/** Who has to act next: the member pays, we buy and pack, then the goods are ready. */
export function turnOf(order: SaleOrder) {
  if (order.orderStatus === OrderStatus.unpaid) return 'yours'
  if (order.orderStatus === OrderStatus.warehoused) return 'done'
  return isClosed(order) ? 'over' : undefined
}
