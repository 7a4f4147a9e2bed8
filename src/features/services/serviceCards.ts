import { ServiceList } from '@/api/codes'
import type { ServiceOrder, ServiceOrderProduct, ServiceOrderRow, ServicePackage } from '@/api/serviceFee'
import { isKnown, listOf } from '@/common/reading'
import { pictureList } from '@/components/pictureList'
import { appConfig } from '@/request/config'
import { kindOfType } from './kinds'
import { words } from './words'

export interface ServiceGoods {
  id: string | number
  title: string
  /** Yen; missing where none is known. */
  price?: number
  count: number
  img: string
}

/** A card of the list. The pages for ordering a service get the same record. */
export interface ServiceCard {
  id: string | number
  orderSn: string
  weight: number
  sizeWeight: number
  goods: ServiceGoods[]
  createTime?: string
  /** The name of the service. */
  serviceType?: string
  serviceTypeValue?: number
  /** Missing where the server doesn't say. */
  isDone?: boolean
}

const goodsOf = (products: ServiceOrderProduct[] | null | undefined): ServiceGoods[] =>
  listOf(products).map(({ id, name, price, count, pic, pictures }) => ({
    id: id ?? '',
    title: name ?? '',
    price: price || undefined,
    count: count || 1,
    img: pic || (pictureList(pictures)[0] ?? ''),
  }))

/** Ordered services have their own names. For others only the kind is known. */
export function serviceName({ serviceFeeOrdeSourceInfoList, serviceFeeType }: ServiceOrder): string {
  const [source] = listOf(serviceFeeOrdeSourceInfoList)
  if (!source) return words.unknown
  const booked = source.saleOrderProductList?.[0]?.saleOrderProductServiceFees?.[0]
  if (booked) return appConfig.showResult(booked, 'serviceName') || words.unknown
  return words[kindOfType(serviceFeeType) ?? 'unknown']
}

export const isDone = ({ serviceFeeOrderStatus }: Partial<ServiceOrder>) =>
  [1, 2].includes(Number(serviceFeeOrderStatus))

const packageCard = (pack: ServicePackage): ServiceCard => ({
  id: pack.packageId ?? '',
  orderSn: pack.packageSn ?? '',
  weight: pack.weight || 0,
  sizeWeight: pack.sizeWeight || 0,
  goods: goodsOf(pack.saleOrderProductList),
})

const orderCard = (order: ServiceOrder): ServiceCard => ({
  id: order.serviceOrderId ?? '',
  orderSn: order.serviceOrderSn ?? '',
  weight: order.weight || 0,
  sizeWeight: order.sizeWeight || 0,
  goods: goodsOf(order.serviceFeeOrdeSourceInfoList?.[0]?.saleOrderProductList),
  createTime: order.serviceOrderCreateTime,
  serviceType: serviceName(order),
  serviceTypeValue: order.serviceFeeType || 0,
  isDone: isKnown(order.serviceFeeOrderStatus) ? isDone(order) : undefined,
})

/** Rows without the right record for this list are left out. */
export const cardsOf = (rows: ServiceOrderRow[], list: ServiceList): ServiceCard[] =>
  rows.flatMap(({ canApplyPackageIns, appliedPackageIns }) => {
    if (list === ServiceList.available) return canApplyPackageIns ? [packageCard(canApplyPackageIns)] : []
    return appliedPackageIns ? [orderCard(appliedPackageIns)] : []
  })
