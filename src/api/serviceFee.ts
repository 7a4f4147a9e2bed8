import type { Localised } from '@/request/languages'
import type { ContentPage } from './paged'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** A service for goods or packages. */
export interface ServiceFee extends Localised<'name' | 'description'> {
  id: number
  /** 1 photos, 9 splitting, 10 disposal. */
  type: number
  /** 1 for single goods, 2 for a whole package. */
  mode: number
  /** Of photos of single goods: 1 of packed ones, 2 of unpacked ones. */
  wmsType?: number
  /** 1: is offered. */
  enabled: number
  /** Yen. */
  price: number
  /** Yen that are charged. */
  discountPrice?: number
}

/** One service that a member orders, and for what. */
export interface ServiceRequestEntry {
  serviceFeeId: number
  /** 1 single goods or one order, 2 goods that are being bought, 3 a package. */
  source: 1 | 2 | 3
  sources: ServiceSource[]
  /** The goods of each new package, when one is split. */
  splitServiceFeeSources?: { splitPackage: ServiceSource[] }[]
}

/** Goods are named by their id, orders and packages by their number. The other field is empty. */
export interface ServiceSource {
  sourceId: Id
  sourceSn: string
}

export interface ServicePayment {
  sn: string
  /** Yen. */
  totalPrice: number
  priceCurrencyShow: string
  totalPriceShow: string
}

export interface ServiceOrderProduct {
  id: Id
  name: string
  /** Yen. */
  price?: number
  count?: number
  pic?: string
  /** Addresses of pictures, joined by commas. */
  pictures?: string
  saleOrderSn: string
  /** Grams. */
  weight?: number
  sizeWeight?: number
  saleOrderProductServiceFees: {
    serviceType: number
    wmsType: number
    serviceName: string
    serviceNameEn: string
    serviceNameJp: string
    servicePrice: number
  }[]
}

/** A package for which services can be ordered. */
export interface ServicePackage {
  packageId: Id
  packageSn: string
  /** Kilograms. */
  weight: number
  sizeWeight: number
  saleOrderProductList: ServiceOrderProduct[]
}

export interface ServiceOrderSource {
  source: number
  sourceSn: string
  /** Yen. */
  price: number
  serviceFeeName: string
  saleOrderProductList: ServiceOrderProduct[]
}

export interface ServiceOrder {
  serviceOrderId: Id
  serviceOrderSn: string
  serviceOrderCreateTime: string
  /** As the type of a fee. */
  serviceFeeType: number
  /** Kilograms. */
  weight: number
  sizeWeight: number
  /** 1 or 2: done. */
  serviceFeeOrderStatus?: number
  serviceFeeOrdeSourceInfoList: ServiceOrderSource[]
}

export interface ServiceOrderDetail extends ServiceOrder {
  /** 1: paid. */
  payStatus?: number
  /** 1 WeChat Pay, 2 Alipay, 3 the balance, 4 another. */
  payWay?: number
  paymentSerialNumber?: string
  payTime?: string
  /** Currency codes. */
  thirdPaidCurrency?: string
  balancePaidCurrency?: string
  totalPrice?: number
}

export interface ServiceOrderQuery {
  /** 1 packages that can be served, 2 what is under way, 3 everything ordered. */
  orderType: 1 | 2 | 3
  pageNum: number
  pageSize: number
  /** "photo", "split" and "discard", joined by commas. */
  ticketType?: string
  keyword?: string
}

/** A row has one of these two. */
export interface ServiceOrderRow {
  canApplyPackageIns?: ServicePackage
  appliedPackageIns?: ServiceOrder
}

export const serviceFeeListApi = post<ServiceFee[], { attribute: 1; type: number }>('/app/service/fee/list')
export const serviceFeeAppendApi = making(
  'orders',
  post<ServicePayment, { detailReqList: ServiceRequestEntry[] }>('/app/service/fee/append/add'),
)
export const serviceFeeServiceTicketDetailApi = get<ServiceOrderDetail, { serviceOrderId: Id }>(
  '/app/service/fee/serviceTicketDetail',
)
export const serviceFeeOrderListApi = post<
  Pick<ContentPage<ServiceOrderRow>, 'content' | 'totalPages'>,
  ServiceOrderQuery
>('/app/service/fee/orderList')
