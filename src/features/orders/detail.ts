import { RefundStatus, UserOperation } from '@/api/codes'
import type { OrderDetail, PackageDetail } from '@/api/order'
import { i18n } from '@/common/i18n'
import { sumOf } from '@/common/math'
import { listOf, withCodes } from '@/common/reading'
import { pictureList } from '@/components/pictureList'
import { amountRow, type DetailRow, orZero } from '@/shared/orders/detailRows'

export type OrderRecord = Partial<OrderDetail>
type Discount = 'discountCharge' | 'discountSumProduct'

/** The same call answers for packages too, with other fields. */
export const isPackageDetail = (record: OrderRecord | PackageDetail): record is PackageDetail =>
  Boolean(record.saleOrderProductList?.length)

export function inboundRows(goods: PackageDetail): DetailRow[] {
  const { v2 } = i18n
  const volume = [goods.length, goods.width, goods.height].map(orZero).join('*')
  return [
    amountRow(v2.orderDetails2, goods.weight, 'Kg'),
    { label: v2.orderDetails3, value: volume, unit: 'cm³' },
    amountRow(v2.orderDetails4, goods.sizeWeight, 'Kg'),
    { label: v2.orderDetails57, value: orZero(goods.freeStorageDays) },
    { label: v2.orderDetails5, value: orZero(goods.storageDay) },
    amountRow(v2.orderDetails6, goods.storageFee),
    amountRow(v2.orderDetails50, goods.additionalFee),
  ]
}

/** Discounts are given product by product. */
const discountOf = ({ productDetailVOs }: OrderRecord, kind: Discount) =>
  sumOf(listOf(productDetailVOs).map(product => product[kind]))

/** What an order costs. Before the payment, two of the fees have other names. */
export function costRows(
  order: OrderRecord,
  { charge = i18n.v2.goodsDetails33, communication = i18n.v2.dcart29 } = {},
): DetailRow[] {
  const { v2 } = i18n
  return [
    amountRow(v2.orderDetails8, order.productAmount),
    amountRow(charge, order.chargeAmount),
    amountRow(v2.orderDetails10, discountOf(order, 'discountCharge')),
    amountRow(v2.orderDetails11, discountOf(order, 'discountSumProduct')),
    amountRow(i18n.serviceCharge, order.serviceAmount),
    amountRow(v2.dcart9, order.logisticFees),
    amountRow(communication, order.communicationFees),
    ...(order.paymentSerialNumber ? [{ label: i18n.exchangeRate, value: orZero(order.thirdPaidRate) }] : []),
  ]
}

/** Pictures that the warehouse took of a package. */
export const packagePictures = ({ picturesOnline, picturesList }: PackageDetail) => ({
  whole: pictureList(picturesOnline),
  single: listOf(picturesList)
    .map(({ pictures }) => pictureList(pictures))
    .filter(list => list.length),
})

export type Operation = 1 | 2

/**
 * What a member may ask for an order now: to hurry (1), or for the money back (2). `asked` is what they have asked
 * since the order was loaded. The refund status comes from the list that opened the page.
 */
export function operationsOf(
  { productDetailVOs }: OrderRecord,
  refundStatus: string | undefined,
  asked?: Operation,
): Operation[] {
  const [product] = listOf(productDetailVOs)
  const first = product && withCodes(product, 'isUserOperation', 'thirdOperationStatus')
  if (first?.isUserOperation !== 1 || Number(refundStatus) === RefundStatus.refunded) return []
  const last = asked ?? first.thirdOperationStatus
  if (last === UserOperation.none) return [UserOperation.urge, UserOperation.refund]
  return last === UserOperation.urge ? [UserOperation.refund] : []
}
