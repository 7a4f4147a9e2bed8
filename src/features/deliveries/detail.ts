import type { DeliveryDetail } from '@/api/delivery'
import { copyText } from '@/common/copyText'
import { i18n, text } from '@/common/i18n'
import { appConfig } from '@/request/config'
import type { DetailRow } from '@/shared/orders/detailRows'

/** What the server tells of a delivery; any of it may be missing. */
export type DeliveryRecord = Partial<DeliveryDetail>

const orZero = (value: number | string | undefined | null) => value || '0'
const yen = (label: string, value?: number | null): DetailRow => ({
  label,
  value: orZero(value),
  unit: 'JPY',
})

/** Parcels that are a little too heavy for a cheaper step are sometimes rounded down. */
const rounding = (key: 'v2.orderDetails58' | 'v2.orderDetails59', kilograms?: number, saved?: number) =>
  kilograms && kilograms > 0 ? `* ${text(key, { num1: kilograms, num2: saved || 0 })}` : undefined

export function feeRows(record: DeliveryRecord): DetailRow[] {
  const { v2 } = i18n
  const { logisticsServiceFee, serviceFees } = record.paymentDeliveryDetail ?? {}
  return [
    {
      ...yen(i18n.logisticsFee, record.shippingFee),
      below: rounding('v2.orderDetails58', record.mergeEraseWeightDiff, record.mergeEraseShippingFeeDiff),
    },
    { label: v2.orderDetails36, value: orZero(record.weight), unit: 'kg' },
    yen(v2.mailMethod17, record.packageInAdditionalFee),
    yen(v2.orderDetails6, record.storageFee),
    yen(v2.customsFee, record.tariff),
    yen(v2.dcart18, logisticsServiceFee),
    ...(record.paymentSerialNumber
      ? [{ label: i18n.exchangeRate, value: orZero(record.thirdPaidRate) }]
      : []),
    ...(serviceFees ?? []).map(({ serviceFeeVo, totalAmount }) =>
      yen(appConfig.showResult(serviceFeeVo, 'name'), totalAmount),
    ),
  ]
}

/** What the warehouse found when it weighed the packed parcel. */
export function reviewRows(record: DeliveryRecord): DetailRow[] {
  const { v2 } = i18n
  const size = [record.length, record.width, record.height].map(orZero).join('*')
  return [
    { label: v2.orderDetails38, value: orZero(record.weightReview), unit: 'kg' },
    { label: v2.orderDetails44, value: orZero(record.sizeWeight), unit: 'kg' },
    { label: v2.orderDetails62, value: size, unit: 'cm' },
    {
      ...yen(v2.orderDetails39, record.shippingFeeReview),
      below: rounding('v2.orderDetails59', record.reviewEraseWeightDiff, record.reviewEraseShippingFeeDiff),
    },
    { label: v2.orderDetails55, value: orZero(record.reviewBoxSn) },
    yen(v2.orderDetails56, record.reviewBoxPrice),
    { ...yen(v2.orderDetails40, record.returnAmount), note: v2.orderDetails42 },
    { ...yen(v2.orderDetails41, record.supplementAmount), note: v2.orderDetails43 },
  ]
}

/** By whom the parcel travels; `follow` leads to where the carrier tells of it. */
export function logisticsRows(record: DeliveryRecord, follow: (address: string) => unknown): DetailRow[] {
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
