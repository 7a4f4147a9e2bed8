import { orderGroups, RefundStatus } from '@/api/codes'
import type { OrderListQuery } from '@/api/order'
import { i18n } from '@/common/i18n'
import type { OrderFilter, OrderTab } from '@/shared/orders/useOrderList'

const codes = (group: readonly number[]) => group.map(String)

export const orderTabs = (): OrderTab[] => [
  { name: i18n.iall, statuses: [] },
  { name: i18n.iunpaid, statuses: codes(orderGroups.unpaid) },
  { name: i18n.payed, statuses: codes(orderGroups.paid) },
  { name: i18n.v2.mine7, statuses: codes(orderGroups.warehoused) },
  { name: i18n.v2.mine8, statuses: codes(orderGroups.closed) },
  { name: i18n.dOrderState16, statuses: codes(orderGroups.refunded) },
]

/** Refunded orders keep their last status, so the list asks for them by their refund. */
function statusQuery(statuses: OrderFilter['statuses']) {
  const isRefunded = statuses[0] === codes(orderGroups.refunded)[0]
  return isRefunded
    ? { orderStatus: [], refundStatus: [String(RefundStatus.refunded)] }
    : { orderStatus: statuses }
}

/** The query for the server. An empty status is sent, other empty fields are left out. */
export function listQuery(
  { search, statuses, startTime, endTime }: OrderFilter,
  pageNum: number,
): OrderListQuery {
  return {
    ...(search && { orderNo: search }),
    ...statusQuery(statuses),
    pageNum,
    pageSize: 10,
    ...(startTime && { startTime, endTime }),
  }
}
