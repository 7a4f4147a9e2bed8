/*
 * Turns an older order into the label and value rows of its detail page. The number, storage days,
 * amount, payment time and rate always stand, even when empty; the weight and the fees appear only
 * when they aren't 0. The order of the rows here is the order on the page.
 */
import type { LegacyOrderInfo } from '@/api/legacy/orders'
import { copyText } from '@/common/copyText'
import { i18n } from '@/common/i18n'
import { amountOf } from '@/common/price'
import { isKnown } from '@/common/reading'
import { serverMoment } from '@/common/time'
import type { DetailRow } from '@/shared/orders/detailRows'

/**
 * A text such as '0' counts as 0 too, while a negative amount such as -20 is kept.
 */
const isCharged = (fee: number | string | null | undefined) => isKnown(fee) && Number(fee) !== 0

/** The rows of an older order. Fees of 0 are left out. */
export function orderRows(order: Partial<LegacyOrderInfo>): DetailRow[] {
  const { OrderNumber = '' } = order
  const row = (label: string, value?: number | string | null): DetailRow => ({
    label,
    value: String(value ?? ''),
  })
  // The first entry only decides whether the row appears; the text comes from the last one.
  const fees: [fee: number | string | undefined, label: string, show: string | undefined][] = [
    [order.TotalHandingMoney, i18n.handlingFee, order.TotalHandingMoneyShow],
    [order.LevelMoneys, i18n.memDiscount, order.LevelMoneysShow],
    [order.TotalSureMoney, i18n.serviceCharge, order.TotalSureMoneyShow],
    [order.JapanFreight, i18n.JapanShipping, order.JapanFreightShow],
    [order.TotalPhotoMoney, i18n.photoMoney, order.TotalPhotoMoneyShow],
    [order.Freight, i18n.internationalShipFee, order.FreightShow],
    [order.TariffsMoney, i18n.v2.customsFee, order.TariffsMoneyShow],
  ]
  // A weight of 1.5 reads "1.5 kg", and a text that is no number is shown without the unit.
  return [
    {
      ...row(i18n.oderHao, OrderNumber),
      copy: isKnown(OrderNumber) ? () => copyText(OrderNumber) : undefined,
    },
    ...(isCharged(order.Weight)
      ? [row(i18n.iweight, Number(order.Weight) ? `${order.Weight} kg` : order.Weight)]
      : []),
    row(i18n.storeDays, order.CustodyDay),
    row(i18n.comAmount, amountOf(order.TotalProductMoneyShow)),
    row(i18n.payTime, serverMoment(order.PayTime)),
    row(i18n.exchangeRate, order.RateTips),
    ...fees.filter(([fee]) => isCharged(fee)).map(([, label, show]) => row(label, amountOf(show))),
  ]
}
