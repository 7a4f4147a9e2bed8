import type { DeliveryPayInfo, DiscountedDelivery } from '@/api/delivery'
import { i18n, text } from '@/common/i18n'
import { calculator } from '@/common/math'
import { appConfig } from '@/request/config'
import type { DetailRow } from '@/shared/orders/detailRows'

const row = (label: string, value: number | undefined | null, unit: string): DetailRow => ({
  label,
  value: value || 0,
  unit,
})

/** What the parcel holds, and what it cost to bring it together. */
export function consolidationRows(info: Partial<DeliveryPayInfo>): DetailRow[] {
  const { v2 } = i18n
  const { mailMethod49: piece, mailMethod50: day } = v2
  return [
    row(v2.orderDetails36, info.mergeWeight, 'kg'),
    row(v2.mailMethod41, info.mergeSizeWeight, 'kg'),
    row(v2.mailMethod42, info.packageNum, piece),
    row(v2.mailMethod43, info.productNum, piece),
    row(v2.mailMethod44, info.productCount, piece),
    row(v2.mailMethod7, info.productAmounts, 'JPY'),
    row(v2.orderDetails5, info.storageDay, day),
    row(v2.orderDetails6, info.storageFee, 'JPY'),
    row(v2.mailMethod35, info.packageInAdditionalFee, 'JPY'),
    row(v2.customsFee, info.tariff, 'JPY'),
    row(v2.orderDetails21, info.consolidationFee, 'JPY'),
  ]
}

const less = (yen: number | undefined | null, discount: number | undefined | null) =>
  calculator(yen || 0)
    .subtract(discount || 0)
    .toNumber()

/** What the way home costs, less what coupons take off. */
export function mailingRows(
  info: Partial<DeliveryPayInfo>,
  { shippingCouponDiscount, serviceFeeDiscountDetails }: Partial<DiscountedDelivery> = {},
): DetailRow[] {
  const { v2 } = i18n
  const { weight = 0, mergeEraseWeightDiff: num1 = 0, mergeEraseShippingFeeDiff: num2 } = info
  const discountOf = (type: number) =>
    serviceFeeDiscountDetails?.findLast(({ serviceFeeType }) => serviceFeeType === type)?.discountAmount
  return [
    {
      label: v2.mailMethod46,
      value: info.logisticsName ?? '',
      below: num1 > 0 ? `* ${text('v2.orderDetails58', { num1, num2: num2 || 0 })}` : undefined,
    },
    {
      ...row(v2.orderDetails20, less(info.shippingFee, shippingCouponDiscount), 'JPY'),
      note: weight > 0 ? text('v2.mailMethod51', { num: weight }) : undefined,
    },
    row(v2.dcart18, info.logisticsServiceFee, 'JPY'),
    ...(info.serviceFees ?? []).map(({ serviceFeeVo, totalAmount }) =>
      row(
        appConfig.showResult(serviceFeeVo, 'name'),
        less(totalAmount, discountOf(serviceFeeVo.type)),
        'JPY',
      ),
    ),
  ]
}
