import type { AddCartRecord, ChosenService } from './memberCart'
import type { ContentPage, RecordPage } from './paged'
import type { NewPayment, PayWay } from './pay'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** One product of an order before it is placed. */
export interface OrderProduct {
  cartProductId: number
  id?: number
  /** Address of the site's logo. */
  siteUrl: string
  image: string
  name: string
  title?: string
  quantity: number
  labels: string
  attributeArr: string[]
  /** Yen. */
  price: number
  serviceFee: number
  productServiceFeeVOS: ChosenService[]
  /** A JSON text for each chosen service, with its `serviceFeeId` and `serviceFeeName`. */
  preProductServiceName?: string[]
  /** The member's remark. */
  remake?: string
}

/** A product that can't be bought any more, or costs something else than when it was put into the cart. */
export interface ChangedProduct {
  siteIcon: string
  image: string
  name: string
  price: number
  cartPrice?: number
  num: number
}

/** What an order costs. Sums are yen. */
export interface PricedOrder {
  productSumPrice: number
  handlingFeesSum: number
  serviceFeesSum: number
  logisticFeesSum: number
  communicationFeesSum: number
  orderFeeSum: number
  /** What one yen is in the member's currency. */
  rate: number
  priceCurrencyShow: string
  totalPrice: number
  /** The total in the member's currency. */
  totalPriceShow: string
}

export interface OrderPricing extends PricedOrder {
  isInvalidProduct: boolean
  isPriceUpdateProduct: boolean
  /** What can't be bought, or has a new price. */
  preInvalidProducts: ChangedProduct[]
  orderProducts: OrderProduct[]
  /** 1: what is in stock is bought also when the rest isn't. */
  continueWhenOutOfStock: 0 | 1
}

/** Without a product, the ticked lines of the cart are priced. */
export interface PricingRequest {
  isBuyNow: boolean
  isBuyForMe: boolean
  addCartDTO?: AddCartRecord
  /** The product bought at once, after it was given services. */
  cartProductId4Fee?: number
}

export interface OrderRequest {
  cartProductId: number[]
  isBuyForMe: boolean
  useMemberCouponIds: number[]
  productRemarks: { cartProductId: number; remark: string }[]
  continueWhenOutOfStock: 0 | 1 | ''
}

/** Orders that are paid together. */
export interface PayOrder extends NewPayment {
  saleOrderDetailVOS: {
    orderSn: string
    /** Yen. */
    payableAmount: number
    productDetailVOs: { pic: string; name: string }[]
  }[]
}

/** The same, as the answer to a new order has them. */
export interface PlacedOrder extends NewPayment {
  saleOrderDetailVOS: { orderSn: string; cartProductId: number; saleOrderProductId: number }[]
}

/** One bought product or, with orders inside, a package in the warehouse. Amounts are yen, times Beijing time. */
export interface SaleOrder {
  sn: string
  /** 8 unpaid, 10 and 13 to 16 paid, 17 in the warehouse, 1, 2 and 4 closed, 12 refunded. */
  orderStatus: number
  orderStatusShow: string
  /** 0: not paid. */
  payStatus: number
  paymentExpireTime?: string
  paySn: string
  /** 1 none, 2 under way, 3 a part, 4 everything, 5 failed. */
  refundStatus: number
  refundAmount: Id
  /** 0 bought, 1 help-buy, 2 an additional payment, 3 a bid. */
  orderType?: number
  isReAddCart: boolean
  takePhotoShow: boolean
  takePhoto: boolean
  seeThePhoto: boolean
  /** Set when services can be cancelled. */
  serviceSn?: string
  /** 1: the member may ask to hurry, or ask for the money back. */
  isUserOperation: number
  /** What the member asked for: 0 nothing, 1 to hurry, 2 a refund. */
  thirdOperationStatus: number
  adminRemark?: string
  createTime: string
  payableAmount: number
  productId: Id
  cover: string
  name: string
  serviceName?: string
  price: number
  count: number
  /** The orders of a package. */
  saleOrderList?: SaleOrder[]
  /** Of packages only; weights are kilograms. */
  type?: number
  weight?: number
  sizeWeight?: number
}

/** An order in the warehouse, with what is known of its package. Numbers may come as texts. */
export interface PackedOrder extends Omit<SaleOrder, 'weight' | 'sizeWeight'> {
  packSn: string
  packDate: string
  /** 1: holds goods that not every way of shipping takes. */
  specialProduct: Id
  weight?: Id
  sizeWeight?: Id
  storageDay?: Id
  /** Yen. */
  storageFee?: Id
  additionalFee?: Id
  amount: Id
}

export interface OrderListQuery {
  pageNum: number
  pageSize: number
  /** Codes; empty for all. */
  orderStatus?: string[] | ''
  refundStatus?: string[]
  orderNo?: string
  payOrderSn?: string
  startTime?: string
  endTime?: string
}

export interface OrderedProduct {
  link: string
  pic: string
  name: string
  serviceName?: string
  /** Yen. */
  amount: number
  count: number
  /** Addresses of the pictures that the warehouse took, joined by commas. */
  pictures?: string
  discountCharge: number
  discountSumProduct: number
  isUserOperation: number
  thirdOperationStatus: number
}

export interface StatusLog {
  createTime: string
  content: string
}

/** Everything about one ordered product. Amounts are yen. */
export interface OrderDetail {
  orderSn: string
  status: number
  remark?: string
  payableAmount: number
  productAmount: number
  chargeAmount: number
  serviceAmount: number
  logisticFees: number
  communicationFees: number
  thirdPaidRate?: number
  paymentMethod?: PayWay
  secondPaidWay?: PayWay
  combinationBalance?: number
  combinationThirdPaidAmountJPY?: number
  paymentSerialNumber?: string
  paidTime?: string
  /** What was paid from outside, in its currency. */
  thirdPaidCurrency?: string
  thirdPaidAmount?: number
  settlementAmount?: string
  saleOrderLogs: StatusLog[]
  productDetailVOs: OrderedProduct[]
  saleOrderProductList?: []
}

/** Everything about a package in the warehouse. Weights are kilograms, lengths centimetres, amounts yen. */
export interface PackageDetail {
  sn: string
  orderSn: string
  /** 13: goods that are being bought. */
  orderStatus: number
  orderStatusShow: string
  weight?: number
  length?: number
  width?: number
  height?: number
  sizeWeight?: number
  freeStorageDays?: number
  storageDay?: number
  storageFee?: number
  additionalFee?: number
  /** Addresses of pictures of the whole package, joined by commas. */
  picturesOnline?: string
  /** The same of single goods. */
  picturesList?: { pictures?: string }[]
  /** Only orders have it. */
  productDetailVOs?: undefined
  saleOrderProductList: {
    sn: string
    paidTime: string
    pic: string
    name: string
    serviceName?: string
    price: number
    count: number
  }[]
}

/** Services that can still be cancelled. */
export interface CancellableService {
  id: number
  sn: string
  serviceTicketList: { name: string; price: number }[]
  totalPrice: number
}

/** Whether the member may send parcels to the warehouse, and where to. */
export interface ForwardingCondition {
  isPlaceOrder: boolean
  isRealName: boolean
  message: string
  /** A record or its JSON text. */
  address?: string | WarehouseAddress
}

export interface WarehouseAddress {
  name: string
  phone: string
  address: string
  zipCode?: string
  postcode?: string
}

export interface TransshipmentGoods {
  imageUrl: string
  productName: string
  /** Yen. */
  price: number
  count: number
  linkUrl: string
  attributeValue: string
  remark: string
  categoryId: Id
}

/** A forwarding: goods that the member sends to the warehouse. */
export interface TransshipmentRequest {
  companyName: string
  companyNum: string
  estimatedTime: string | null
  orderInfoDTOS: TransshipmentGoods[]
  serviceItemDTOS: { transshipmentServiceFeeId: number; serviceFee: number }[]
}

export interface TransshipmentOrder {
  payId: Id
  paySn: string
  createTime: string
  orderProductVOS: { imageUrl: string; name: string; attribute?: string; price: number }[]
  companyName: string
  companyNum: string
  estimatedTime?: string | null
  /** Yen. */
  transshipmentOrderFee: number
  payWay?: PayWay
  paymentSerialNumber?: string
  paidTime?: string
}

export const preCreateApi = post<OrderPricing, PricingRequest>('/app/order/preCreate')
export const createOrderApi = making('orders', post<PlacedOrder, OrderRequest>('/app/order/create'))
export const orderListApi = post<RecordPage<SaleOrder>, OrderListQuery>('/app/order/list')
export const orderListOldApi = post<Pick<RecordPage<PackedOrder>, 'records'>, OrderListQuery>(
  '/app/order/list/old',
)
export const payOrderListApi = post<PayOrder, OrderListQuery>('/app/order/payOrderList')
export const appendPictureOrderApi = get('/app/order/appendPicture')
export const orderDetailApi = get<OrderDetail | PackageDetail, { orderSn: string; status?: Id }>(
  '/app/order/detail',
)
export const cancelOrderApi = making('orders', post<unknown, { sn: string }>('/app/order/cancelOrder/{sn}'))
/** Takes orders off the list. */
export const hiddenProOrderApi = making('orders', post<unknown, { orderSns: string[] }>('/app/order/hidden'))
/** 1 asks to hurry, 2 asks for the money back. */
export const userOperationApi = get<unknown, { orderSn: string; userOperation: 1 | 2 }>(
  '/app/order/userOperation',
)
/** Lists what can be cancelled: 1 of an order, 2 of goods being bought, 3 of a package. */
export const serviceCancelListApi = post<CancellableService[], { orderType: 1 | 2 | 3; orderSn: string[] }>(
  '/app/order/applyRefund',
)

export const getConsoConditionApi = get<ForwardingCondition>('/app/order/getConsoCondition')
export const createTransshipmentOrderApi = making(
  'orders',
  post<NewPayment, TransshipmentRequest>('/app/order/createTransshipmentOrder'),
)
export const getTransshipmentOrderListApi = post<
  ContentPage<TransshipmentOrder>,
  { pageNum: number; pageSize: number; payOrderSn: string }
>('/app/order/getTransshipmentOrderList')
export const getTransshipmentOrderDetailApi = get<TransshipmentOrder, { payId: Id }>(
  '/app/order/getTransshipmentOrder',
)
