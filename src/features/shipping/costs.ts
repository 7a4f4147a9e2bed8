/*
 * Turns the payment data of a delivery into labelled rows. `consolidationRows` passes measures and
 * fees on as they come, while `mailingRows` first takes the coupons off the shipping fee and the
 * service fees. The line's own service fee has no discount.
 */
import type { DeliveryPayInfo, DiscountedDelivery } from '@/api/delivery'
import { i18n, text } from '@/common/i18n'
import { calculator } from '@/common/math'
import { listOf } from '@/common/reading'
import { amountRow, type DetailRow } from '@/shared/orders/detailRows'
import { serviceRows } from '@/shared/shipping/serviceRows'

/** The contents of the parcel, and the fees of its packages. */
export function consolidationRows(info: Partial<DeliveryPayInfo>): DetailRow[] {
  const { v2 } = i18n
  const { mailMethod49: piece, mailMethod50: day } = v2
  return [
    amountRow(v2.orderDetails36, info.mergeWeight, 'kg'),
    amountRow(v2.mailMethod41, info.mergeSizeWeight, 'kg'),
    amountRow(v2.mailMethod42, info.packageNum, piece),
    amountRow(v2.mailMethod43, info.productNum, piece),
    amountRow(v2.mailMethod44, info.productCount, piece),
    amountRow(v2.mailMethod7, info.productAmounts),
    amountRow(v2.orderDetails5, info.storageDay, day),
    amountRow(v2.orderDetails6, info.storageFee),
    amountRow(v2.mailMethod35, info.packageInAdditionalFee),
    amountRow(v2.customsFee, info.tariff),
    amountRow(v2.orderDetails21, info.consolidationFee),
  ]
}

/**
 * A missing amount counts as 0, and a missing discount takes nothing off. The calculator keeps
 * fractions exact, so 2400.3 less 0.1 is 2400.2.
 */
const less = (yen: number | undefined | null, discount: number | undefined | null) =>
  calculator(yen || 0)
    .subtract(discount || 0)
    .toNumber()

/** The shipping cost, less the coupons. */
export function mailingRows(
  info: Partial<DeliveryPayInfo>,
  { shippingCouponDiscount, serviceFeeDiscountDetails }: Partial<DiscountedDelivery> = {},
): DetailRow[] {
  const { v2 } = i18n
  // The defaults replace only undefined, but a null weight fails the `> 0` tests below as well, so
  // its remark is left out. `num1` and `num2` are also the names that the text is filled in by.
  const { weight = 0, mergeEraseWeightDiff: num1 = 0, mergeEraseShippingFeeDiff: num2 } = info
  // The last discount for a type wins, so a later entry replaces an earlier one instead of adding
  // to it.
  const discountOf = (type?: number) =>
    listOf(serviceFeeDiscountDetails).findLast(({ serviceFeeType }) => serviceFeeType === type)
      ?.discountAmount
  return [
    {
      label: v2.mailMethod46,
      value: info.logisticsName ?? '',
      below: num1 > 0 ? `* ${text('v2.orderDetails58', { num1, num2: num2 || 0 })}` : undefined,
    },
    {
      ...amountRow(v2.orderDetails20, less(info.shippingFee, shippingCouponDiscount)),
      note: weight > 0 ? text('v2.mailMethod51', { num: weight }) : undefined,
    },
    amountRow(v2.dcart18, info.logisticsServiceFee),
    ...serviceRows(info.serviceFees, ({ totalAmount, serviceFeeVo }) =>
      less(totalAmount, discountOf(serviceFeeVo?.type)),
    ),
  ]
}
