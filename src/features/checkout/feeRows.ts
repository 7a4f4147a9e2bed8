import type { PricedOrder } from '@/api/order'
import { i18n } from '@/common/i18n'
import { rateOf } from '@/common/price'
import { amountRow, type DetailRow } from '@/shared/orders/detailRows'

/** What the price of an order is made of. */
export const feeRows = (order: PricedOrder): DetailRow[] => [
  amountRow(i18n.goodTotal, order.productSumPrice),
  amountRow(i18n.v2.goodsDetails33, order.handlingFeesSum),
  amountRow(i18n.v2.other9, order.serviceFeesSum),
  amountRow(i18n.v2.dcart9, order.logisticFeesSum),
  amountRow(i18n.v2.dcart29, order.communicationFeesSum),
  { label: i18n.rateNow, value: rateOf(order.rate, order.priceCurrencyShow) },
  amountRow(i18n.handlingFee, order.orderFeeSum),
]
