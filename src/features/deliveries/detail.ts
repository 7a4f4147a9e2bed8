/*
 * Turns a delivery record into rows of label, value and optional extras for three sections: fees,
 * the warehouse's review and the carrier. The three builders are independent and keep no state;
 * fees and review share the helper that words a rounding note. Missing fields don't stop a
 * builder: they become zeros, a dash or empty text. Texts are taken from `i18n` during the call,
 * so rows built earlier keep the language of that moment.
 */
import type { DeliveryDetail } from '@/api/delivery'
import { copyText } from '@/common/copyText'
import { i18n, text } from '@/common/i18n'
import { amountRow, type DetailRow, orZero } from '@/shared/orders/detailRows'
import { serviceRows } from '@/shared/shipping/serviceRows'

/** The server's record of a delivery. Any field may be missing. */
export type DeliveryRecord = Partial<DeliveryDetail>

/** Parcels that are a little too heavy for a cheaper step are sometimes rounded down. */
const rounding = (key: 'v2.orderDetails58' | 'v2.orderDetails59', kilograms?: number, saved?: number) =>
  kilograms && kilograms > 0 ? `* ${text(key, { num1: kilograms, num2: saved || 0 })}` : undefined

/**
 * With `mergeEraseWeightDiff` 0.1 and no `mergeEraseShippingFeeDiff`, the first row gets a note
 * that starts with "* " and is filled with 0.1 and 0; a difference of 0 gives no note. The
 * exchange rate appears only when there is a payment serial number.
 */
export function feeRows(record: DeliveryRecord): DetailRow[] {
  const { v2 } = i18n
  const { logisticsServiceFee, serviceFees } = record.paymentDeliveryDetail ?? {}
  return [
    {
      ...amountRow(i18n.logisticsFee, record.shippingFee),
      below: rounding('v2.orderDetails58', record.mergeEraseWeightDiff, record.mergeEraseShippingFeeDiff),
    },
    amountRow(v2.orderDetails36, record.weight, 'kg'),
    amountRow(v2.mailMethod17, record.packageInAdditionalFee),
    amountRow(v2.orderDetails6, record.storageFee),
    amountRow(v2.customsFee, record.tariff),
    amountRow(v2.dcart18, logisticsServiceFee),
    ...(record.paymentSerialNumber
      ? [{ label: i18n.exchangeRate, value: orZero(record.thirdPaidRate) }]
      : []),
    ...serviceRows(serviceFees),
  ]
}

/** What the warehouse found when it weighed the packed parcel. */
export function reviewRows(record: DeliveryRecord): DetailRow[] {
  const { v2 } = i18n
  // Length 40 and width 30 without a height give "40*30*0".
  const size = [record.length, record.width, record.height].map(orZero).join('*')
  return [
    amountRow(v2.orderDetails38, record.weightReview, 'kg'),
    amountRow(v2.orderDetails44, record.sizeWeight, 'kg'),
    { label: v2.orderDetails62, value: size, unit: 'cm' },
    {
      ...amountRow(v2.orderDetails39, record.shippingFeeReview),
      below: rounding('v2.orderDetails59', record.reviewEraseWeightDiff, record.reviewEraseShippingFeeDiff),
    },
    { label: v2.orderDetails55, value: record.reviewBoxSn || '-' },
    amountRow(v2.orderDetails56, record.reviewBoxPrice),
    { ...amountRow(v2.orderDetails40, record.returnAmount), note: v2.orderDetails42 },
    { ...amountRow(v2.orderDetails41, record.supplementAmount), note: v2.orderDetails43 },
  ]
}

/** The carrier of a parcel. `follow` opens the carrier's page about it. */
export function logisticsRows(record: DeliveryRecord, follow: (address: string) => unknown): DetailRow[] {
  // Without a number or a site the rows stay in place and just lose their `copy` handler. In the
  // last row that handler calls `follow` instead of copying.
  const { expressNo, expressCompany, logisticsUrl } = record
  const { v2, wlNumber, wlCompany } = i18n
  return [
    { label: wlNumber, value: expressNo ?? '', copy: expressNo ? () => copyText(expressNo) : undefined },
    { label: wlCompany, value: expressCompany ?? '' },
    {
      label: v2.orderDetails52,
      value: logisticsUrl ? v2.orderDetails30 : '',
      copy: logisticsUrl ? () => follow(logisticsUrl) : undefined,
    },
  ]
}
