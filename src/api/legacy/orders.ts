import type { LegacyReply } from '@/request/legacy'
import {
  allFields,
  anyCode,
  checked,
  get,
  nothing,
  orCodeless,
  orSilence,
  orToast,
  post,
  record,
  type Value,
  whole,
  withMessage,
} from './wrapper'

export interface PackedProduct {
  ID: number | string
  /** Its page at the marketplace. */
  Link: string
  Picture: string
  Name: string
  Number?: number
  /** "0" means that nothing is wrong. */
  ExceptionType: string
  ExceptionTypeStr: string
  ExceptionPicArray: string[]
}

export interface PackedProducts {
  /** Empty until the goods are packed. */
  PackageNo: string
  PackageNumber: string
  /** 1 marks an irregular shape. */
  IsExceptions: number
  QCMark?: string
  PhotoPictureArray: string[]
  /** A package with 4 or 5 can be tracked. */
  ExpressStatus: number
  OrderProducts: PackedProduct[]
}

/** What the server allows to be done with an order now. */
interface OrderFlags {
  CanDeleteOrder: boolean | number
  CanCancel: boolean | number
  CanShowTrack?: boolean | number
  CanFirstPay: boolean | number
  CanCompleteOrder: boolean | number
}

/** An order as the list has it. */
export interface LegacyOrder extends OrderFlags {
  ID: number | string
  OrderNumber: number | string
  ProcessingState: string
  AddTime: string
  OrderProducts: {
    Picture: string
    Name: string
    /** The chosen variant. */
    Attribute: string
    /** Services. */
    SureName: string
    /** Yen. */
    Price: number
    Number: number
  }[]
  ItemMoneyShow: string
}

/** An amount is a number or its text; a fee that is zero isn't shown. */
type Fee = number | string

export interface LegacyOrderInfo extends LegacyReply, OrderFlags {
  ID: number | string
  OrderNumber: number | string
  Consignee: string
  MobilePhone: string
  Address: string
  OrderPackageProducts: PackedProducts[]
  PhotoPicture: string[] | null
  PhoteTips: string
  Weight: Fee
  CustodyDay: number | string
  TotalProductMoneyShow: string
  PayTime: string
  RateTips: string
  TotalHandingMoney: Fee
  TotalHandingMoneyShow: string
  LevelMoneys: Fee
  LevelMoneysShow: string
  TotalSureMoney: Fee
  TotalSureMoneyShow: string
  JapanFreight: Fee
  JapanFreightShow: string
  TotalPhotoMoney: Fee
  TotalPhotoMoneyShow: string
  Freight: Fee
  FreightShow: string
  TariffsMoney: Fee
  TariffsMoneyShow: string
  OrderTracks: { AddTime: string; Name: string }[]
  /** 10 means that the goods weren't bought. */
  Processing: number
  ProcessingState: string
  /** HTML. */
  NoPurchasingReason: string
  PayMoneyShow: string
  PaySignMoney: string
}

/** What the ticked goods of the cart cost. */
export interface OrderSummary extends LegacyReply {
  /** Prices in yen. */
  ProductItems?: { img: string; name: string; price: number; num: number }[] | null
  AddressModels?: {
    TableRow?: { ID: number | string; MobilePhone: string; AreaName: string; Address: string }[] | null
  } | null
  HuiLvTips: string
  ProductMoneyShow: string
  JapanFreightMoneyShow: string
  SureMoneyShow: string
  HandingMoneyShow: string
}

export const getOrderSummary = get(
  'Purchasing/GetDownMsgMoreOrders',
  record({ adsid: 0, UseInteg: 0 }),
  checked(orCodeless(orToast<OrderSummary>)),
)

type OrderList = LegacyReply & { OrderInfoList?: LegacyOrder[] | null }

/**
 * If there is a list, it is used whatever the code says. Without a list, the call fails: it must not look like a
 * member without orders.
 */
export const getOrderList = get(
  'Purchasing/OrderList',
  record({ curr: 1, limit: 10, typeid: 0 }),
  checked((response): OrderList =>
    (response.data as OrderList).OrderInfoList ? anyCode(response) : orToast(response),
  ),
)

const order = (id: Value) => ({ id })
/** Each of these shows its message, whatever the code. */
export const cancelOrder = get('Purchasing/CancelOrder', order, checked(anyCode<LegacyReply>))
export const deleteCancelOrder = get('Purchasing/DeleteCancelOrder', order, checked(anyCode<LegacyReply>))
export const receiveOrder = post('?t=OrderReceipt', order, checked(anyCode<LegacyReply>))

export const getOrderDetail = get(
  'Purchasing/OrderInfo2',
  record({}, 'id'),
  checked(orCodeless(orToast<LegacyOrderInfo>)),
)
export const getOrderInfoApi = get('Purchasing/OrderInfo', allFields, checked(orSilence<LegacyReply>))
export const getOrderInfo3Api = get(
  'Purchasing/OrderInfo3',
  allFields,
  checked(orCodeless(orSilence<LegacyOrderInfo>)),
)
export const getOrderList2Api = get('Purchasing/OrderList2', allFields, checked(orSilence<LegacyReply>))
export const getOrderList3Api = get('Purchasing/OrderList3', allFields, checked(orSilence<LegacyReply>))

export const DealProductStatusApi = get(
  'Purchasing/DealProductStatus',
  record({ opid: '', status: '' }),
  checked(whole(orToast<LegacyReply>)),
)
export const OrderDownMoreOrdersContinueApi = get(
  'Purchasing/OrderDownMoreOrdersContinue',
  record({ opid: '' }),
  checked(orToast<LegacyReply>),
)
export const getOutStockHandling = get(
  'Purchasing/GetOutStockHandling',
  nothing,
  checked(orToast<LegacyReply>),
)

export const getQueryPhotoProductListApi = get(
  'Purchasing/QueryPhotoProductList',
  record({ oid: '' }),
  orToast<LegacyReply>,
)
export const ExecPhotoProductApi = get(
  'Purchasing/ExecPhotoProduct',
  record({ opids: '' }),
  checked(withMessage(whole(orToast<LegacyReply>))),
)
