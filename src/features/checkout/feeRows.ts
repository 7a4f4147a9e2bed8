import type { PricedOrder } from '@/api/order'
import { i18n } from '@/common/i18n'
import type { DetailRow } from '@/shared/orders/detailRows'

/** What the price of an order is made of. */
export const feeRows = (order: PricedOrder): DetailRow[] => [
  { label: i18n.goodTotal, value: order.productSumPrice },
  { label: i18n.v2.goodsDetails33, value: order.handlingFeesSum },
  { label: i18n.v2.other9, value: order.serviceFeesSum },
  { label: i18n.v2.dcart9, value: order.logisticFeesSum },
  { label: i18n.v2.dcart29, value: order.communicationFeesSum },
  { label: i18n.rateNow, value: `1JPY = ${order.rate}${order.priceCurrencyShow}` },
  { label: i18n.handlingFee, value: order.orderFeeSum ?? 0, unit: 'JPY' },
]
