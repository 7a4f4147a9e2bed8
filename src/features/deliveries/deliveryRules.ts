import { deliveryGroups, DeliveryStatus, PostStatus, ReviewPayStatus } from '@/api/codes'
import type { DeliveryOrder } from '@/api/delivery'
import { i18n } from '@/common/i18n'
import { withCodes } from '@/common/reading'
import type { OrderTab } from '@/shared/orders/useOrderList'

export function deliveryTabs(): OrderTab[] {
  const { v2 } = i18n
  const tab = (name: string, group: keyof typeof deliveryGroups): OrderTab => ({
    name,
    statuses: deliveryGroups[group].map(String),
  })
  return [
    { name: i18n.iall, statuses: [] },
    { ...tab(v2.mine24, 'shipped'), isReplenished: true },
    tab(i18n.iunpaid, 'unpaid'),
    tab(i18n.toBeShipped, 'toBeShipped'),
    tab(i18n.dOrderState10, 'shipped'),
    tab(v2.mine13, 'completed'),
    tab(v2.mine8, 'closed'),
  ]
}

/** A delivery as the server lists it. */
export const readDelivery = (delivery: DeliveryOrder) =>
  withCodes(delivery, 'status', 'reviewPayStatus', 'isShowOrder')

export type DeliveryAction = 'paySupplement' | 'cancel' | 'pay' | 'confirmReceipt' | 'delete' | 'show'

/** Only the number itself means that something is due, not a missing value. */
const isOwing = ({ reviewPayStatus }: DeliveryOrder) => reviewPayStatus === ReviewPayStatus.due

const { unpaid, shipped, received, cancelled, paymentExpired } = DeliveryStatus
const isClosed = ({ status }: DeliveryOrder) => status === cancelled || status === paymentExpired

const conditions: Record<DeliveryAction, (delivery: DeliveryOrder) => boolean> = {
  paySupplement: isOwing,
  cancel: ({ status }) => status === unpaid,
  pay: ({ status }) => status === unpaid,
  confirmReceipt: delivery => delivery.status === shipped && !isOwing(delivery),
  delete: isClosed,
  show: ({ status, isShowOrder }) =>
    status === shipped && (isShowOrder === PostStatus.none || isShowOrder === PostStatus.rejected),
}

/** What a member can do with a delivery, in the order of its buttons. */
export const actionsOf = (delivery: DeliveryOrder) =>
  (Object.keys(conditions) as DeliveryAction[]).filter(action => conditions[action](delivery))

export const actionName = (action: DeliveryAction): string =>
  ({
    paySupplement: i18n.v2.orderList36,
    cancel: i18n.v2.orderList26,
    pay: i18n.orderPayment,
    confirmReceipt: i18n.v2.orderList27,
    delete: i18n.deleteOrder,
    show: i18n.v2.orderList50,
  })[action]

/** From this status on it can be tracked. */
export const hasLeft = ({ status }: { status?: number }) => status === shipped || status === received

/** Who has to act next: the member pays, we pack and ship, then the member receives it. */
export function turnOf(delivery: DeliveryOrder) {
  if (delivery.status === unpaid || isOwing(delivery)) return 'yours'
  if (delivery.status === received) return 'done'
  return isClosed(delivery) ? 'over' : undefined
}
