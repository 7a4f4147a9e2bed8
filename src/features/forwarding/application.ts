import type {
  ForwardingCondition,
  TransshipmentOrder,
  TransshipmentRequest,
  WarehouseAddress,
} from '@/api/order'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { type ProductForm, recordOf } from './goods'

/** The warehouse's address for forwarded parcels. */
export interface WarehouseInfo {
  receiverName: string
  receiverPhone: string
  zipCode: string
  receiverAddress: string
}

function addressRecord(address: ForwardingCondition['address']): Partial<WarehouseAddress> {
  if (typeof address !== 'string') return address ?? {}
  try {
    return (JSON.parse(address) as WarehouseAddress | null) ?? {}
  } catch {
    return {}
  }
}

export function warehouseOf(address: ForwardingCondition['address']): WarehouseInfo {
  const { name, phone, zipCode, postcode, address: street } = addressRecord(address)
  const [receiverName, receiverPhone, zip, receiverAddress] = [name, phone, zipCode || postcode, street].map(
    part => String(part ?? ''),
  ) as [string, string, string, string]
  return { receiverName, receiverPhone, zipCode: zip, receiverAddress }
}

/** The address as text, to be copied into the form of a shop. Nothing when the street is missing. */
export const addressLine = ({ receiverName, receiverPhone, zipCode, receiverAddress }: WarehouseInfo) =>
  receiverAddress && [receiverName, receiverPhone, zipCode, receiverAddress].join(' ').trim()

/** The parcel on its way to the warehouse. */
export interface ParcelForm {
  companyName: string
  companyNum: string
  /** A day such as "2026-12-31", or nothing. */
  estimatedTime: string
}

export interface TransshipmentFee {
  id: number
  feeAmount: number
}

export interface Application {
  warehouse?: WarehouseInfo
  goods: ProductForm[]
  parcel: ParcelForm
}

/** What is missing before the member can go to the next step. */
export function missingAt(step: number, { warehouse, goods, parcel }: Application) {
  const { v2 } = i18n
  if (step === 0) {
    if (!warehouse) return v2.consolidatedApplyWarehouseToast
    if (!goods.length) return v2.consolidatedApplyToastAddProduct
  }
  if (step === 1) {
    if (!parcel.companyName) return v2.consolidatedApplyLogisticsCompanyPlaceholder
    if (!parcel.companyNum) return v2.consolidatedApplyToastNeedTracking
  }
}

const sortedPrices = (goods: { price: number | string }[]) =>
  goods
    .map(({ price }) => Number(price))
    .sort()
    .join()

/**
 * Whether an application is among the member's forwardings. The server may have translated the names of the goods, and
 * left out the parcel's number.
 */
export const isAmong = (orders: TransshipmentOrder[], { goods, parcel }: Application) =>
  orders.some(
    ({ companyNum, orderProductVOS }) =>
      (!companyNum || String(companyNum).trim() === parcel.companyNum.trim()) &&
      sortedPrices(listOf(orderProductVOS)) === sortedPrices(goods),
  )

export const requestOf = (
  { goods, parcel }: Application,
  { id, feeAmount }: TransshipmentFee,
): TransshipmentRequest => ({
  ...parcel,
  estimatedTime: parcel.estimatedTime ? `${parcel.estimatedTime} 00:00:00` : null,
  orderInfoDTOS: goods.map(recordOf),
  serviceItemDTOS: [{ transshipmentServiceFeeId: id, serviceFee: feeAmount }],
})
