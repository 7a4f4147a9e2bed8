/*
 * Turns an order, or a parcel form that is not sent yet, into labelled rows for the screen. Each
 * function picks its fields and passes them to one of two builders: a plain row, or a row that can
 * also be copied. Both show a dash for an empty value, so callers need not check for missing data.
 */
import type { TransshipmentOrder } from '@/api/order'
import { copyText } from '@/common/copyText'
import { i18n } from '@/common/i18n'
import { isKnown } from '@/common/reading'
import { serverMoment } from '@/common/time'
import type { DetailRow } from '@/shared/orders/detailRows'
import type { Names } from '@/shared/orders/useNames'
import type { ParcelForm } from './application'

const row = (label: string, value: string | null | undefined): DetailRow => ({ label, value: value || '-' })

/** A tap copies the value. */
const copyRow = (label: string, value: string | null | undefined): DetailRow =>
  isKnown(value)
    ? { label, value, copy: () => copyText(value, i18n.v2.consolidatedDetailCopySuccess) }
    : row(label, value)

/** A date without its time, 00:00:00. */
const dayOf = (time: string | null | undefined) => String(time ?? '').replace(/ 00:00:00$/, '')

/** The parcel on its way to the warehouse. */
export function parcelRows(
  { companyName, companyNum, estimatedTime }: Partial<ParcelForm> | Partial<TransshipmentOrder>,
  noDay = i18n.v2.consolidatedApplyEtaUnset,
): DetailRow[] {
  // "2026-12-31 00:00:00" is shown as "2026-12-31". Without a day the row shows noDay, and the
  // dash only if that is empty too.
  const { v2 } = i18n
  return [
    row(v2.consolidatedDetailLogisticsCompany, companyName),
    copyRow(v2.consolidatedDetailLogisticsNo, companyNum),
    row(v2.consolidatedDetailEta, dayOf(estimatedTime) || noDay),
  ]
}

/** How the fee was paid. A way that has no name shows its code. */
export function paidRows(order: Partial<TransshipmentOrder>, { list }: Pick<Names, 'list'>): DetailRow[] {
  const { v2 } = i18n
  // As trimmed text, a code of spaces counts as no way of payment and ends as a dash.
  const way = String(order.payWay ?? '').trim()
  const known = list.find(({ code }) => String(code) === way)
  // A listed way with an empty name also gives a dash; only an unlisted one falls back to its
  // code.
  return [
    row(v2.consolidatedDetailPayMethod, known ? known.name : way),
    copyRow(v2.consolidatedDetailPaySn, order.paymentSerialNumber),
    row(v2.consolidatedDetailPayTime, serverMoment(order.paidTime)),
  ]
}

export const orderRows = ({ paySn, createTime }: Partial<TransshipmentOrder>): DetailRow[] => [
  copyRow(i18n.v2.consolidatedDetailOrderNo, paySn),
  row(i18n.v2.consolidatedDetailApplyTime, serverMoment(createTime)),
]
