import type { Localised } from '@/request/languages'
import type { MemberCoupon, UsedCoupon } from './coupon'
import type { StatusLog } from './order'
import type { ListPage, PageQuery } from './paged'
import type { PayWay } from './pay'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** Names one package in the warehouse. */
export interface PackageRef {
  detailNo: string
  type: 'PACKAGE_SN' | 'OLD_PACKAGE_SN'
}

interface PackageChoice {
  saleOrderSns: PackageRef[]
}

/** One way to ship a parcel. Prices are yen. */
export interface ShippingLine {
  id: number
  name: string
  expressTip: string
  articleId?: Id
  price: number
  discountPrice: number
  /** Contained in the prices. */
  serviceCharge: number
  /** 1: the member may declare the goods themselves. */
  selfDeclaration: number
}

/** One kind of goods for the customs, as the member describes it. */
export interface DeclarationItem {
  conts: string
  hscode: string
  id: Id
  jpname: string
  name: string
  number: string
  opid: string
  /** Yen for one piece. */
  price: string
  ukconts: string
  ukname: string
}

/** A service for a parcel; prices are yen. */
export interface ConsolidationService extends Localised<'name' | 'description'> {
  id: number
  price: number
  discountPrice: number
}

export interface ConsolidationServiceOptions {
  /** Makes the whole parcel stronger. */
  serviceFeeFirm: ConsolidationService[]
  /** Makes single packages stronger. */
  serviceFeeFirmSimilar: ConsolidationService[]
  serviceFeeFirmSimilarKeepOutPackage: ConsolidationService[]
  serviceFeeFirmSimilarRequestBox: ConsolidationService[]
}

export interface DeliveryRequest extends PackageChoice {
  logisticsId: number
  memberAddressId: Id
  /** 1: the member declares the goods themselves. */
  selfDeclaration: 0 | 1
  declarationInfo: DeclarationItem[]
  serviceFeeInfos: { serviceFeeId: number; detailIds: PackageRef[] }[]
}

export interface ChargedService {
  serviceFeeVo: Localised<'name'> & { type: number }
  /** Yen. */
  totalAmount: number
}

/** What a new delivery costs, and why. Amounts are yen, weights kilograms. */
export interface DeliveryPayInfo {
  deliverySn: string
  deliverySumPrice: number
  /** The sum in the member's currency. */
  deliverySumPriceShow: string
  rate: number
  availableShippingCoupons: MemberCoupon[]
  mergeWeight: number
  mergeSizeWeight: number
  packageNum: number
  productNum: number
  productCount: number
  productAmounts: number
  storageDay: number
  storageFee: number
  packageInAdditionalFee: number
  tariff: number
  consolidationFee: number
  logisticsName: string
  shippingFee: number
  logisticsServiceFee: number
  weight: number
  /** How much rounding reduced the weight, and the price. */
  mergeEraseWeightDiff?: number
  mergeEraseShippingFeeDiff?: number
  serviceFees: ChargedService[]
}

/** Packages on their way to the member, in a list. Amounts are yen. */
export interface DeliveryOrder {
  id: Id
  sn: string
  /** 1 unpaid, 2 and 9 closed, 3 to 5 before shipping, 6 shipped, 7 completed. */
  status: number
  /** 0: more has to be paid. */
  reviewPayStatus?: number | null
  /** 0 or 3: the member may show it to others. */
  isShowOrder: number
  createTime: string
  /** Beijing time. */
  paymentExpireTime?: string
  productInfo: { cover?: string }[]
  /** 1: the member declared the goods themselves. */
  selfDeclaration: number
  fixedServiceName?: string
  fixedServiceNameEn?: string
  fixedServiceNameJp?: string
  boxServiceName?: string
  boxServiceNameEn?: string
  boxServiceNameJp?: string
  payableAmount: number
  logisticsName?: string
  shippingNo?: string
  expressCompany?: string
  expressNo?: string
  adminRemark?: string
}

export interface DeliveredProduct {
  pic: string
  name: string
  amount: number
  link: string
}

/** Everything about a delivery. Amounts are yen, weights kilograms, lengths centimetres. */
export interface DeliveryDetail {
  sn: string
  status: number
  contactName: string
  contactPhone: string
  addrFullCountry?: string
  addrState?: string
  addrCity?: string
  addrDistrict?: string
  addrDetail?: string
  productDetailVOs: DeliveredProduct[]
  oldProductDetailVOs?: DeliveredProduct[]
  totalCustomsValue: number
  totalCustomsCurrency: string
  declarationInfo?: Pick<DeclarationItem, 'name' | 'number' | 'price'>[]
  shippingFee?: number
  weight?: number
  packageInAdditionalFee?: number
  storageFee?: number
  tariff?: number
  thirdPaidRate?: number
  mergeEraseWeightDiff?: number
  mergeEraseShippingFeeDiff?: number
  paymentDeliveryDetail: { logisticsServiceFee?: number; serviceFees: ChargedService[] }
  payableAmount: number
  /** What was paid from outside, in its currency. */
  thirdPaidCurrency?: string
  thirdPaidAmount?: number
  /** What the warehouse found when it weighed the parcel again. */
  weightReview?: number
  sizeWeight?: number
  length?: number
  width?: number
  height?: number
  shippingFeeReview?: number
  reviewBoxSn?: string
  reviewBoxPrice?: number
  returnAmount?: number
  supplementAmount?: number
  reviewEraseWeightDiff?: number
  reviewEraseShippingFeeDiff?: number
  expressNo?: string
  expressCompany?: string
  logisticsUrl?: string
  paidWay?: PayWay
  secondPaidWay?: PayWay
  combinationBalance?: number
  combinationThirdPaidAmountJPY?: number
  settlementAmount?: string
  paymentSerialNumber?: string
  paidTime?: string
  deliveryLogs: StatusLog[]
}

export interface DeliveryListQuery extends PageQuery {
  deliverySn: string
  status: string[] | ''
  startTime: string
  endTime: string
  /** Only those for which more has to be paid. */
  isReplenished: boolean
}

export interface DeliveryPayment {
  paymentDeliveryDetail: Pick<DeliveryPayInfo, 'deliverySn' | 'deliverySumPrice' | 'deliverySumPriceShow'>
}

/** The supplement of a delivery. */
export interface Repayment {
  sn: string
  /** Yen. */
  payableAmount: number
  thirdPaidCurrency: string
}

/** Without a choice, nothing is recorded. */
export interface CouponChoice {
  deliverySn?: string
  usedCouponIds?: number[]
}

export interface DiscountedDelivery {
  payableAmount: number
  payableAmountShow: string
  usedCoupons: UsedCoupon[]
  shippingCouponDiscount: number
  serviceFeeDiscountDetails: { serviceFeeType: number; discountAmount: number }[]
}

export const mergeOldPackageListApi = post('/app/delivery/mergeOldPackageList')
/** Fails when the packages can't leave together. */
export const mergeDeliveryVerificationApi = post<unknown, PackageChoice>(
  '/app/delivery/mergeDeliveryVerification',
)
/** Answers the shipping lines, or a text that says why there are none. */
export const mergeDeliveryOptionLogisticsApi = post<
  { data?: ShippingLine[]; tip?: string },
  PackageChoice & { memberAddressId: Id }
>('/app/delivery/mergeDeliveryOptionLogistics')
export const mergeDeliveryOptionServiceFeetApi = post<ConsolidationServiceOptions>(
  '/app/delivery/mergeDeliveryOptionServiceFee',
)
export const generatorDeliveryApi = making(
  'deliveries',
  post<DeliveryPayInfo, DeliveryRequest>('/app/delivery/generatorDelivery'),
)

export const deliveryOrderListApi = post<ListPage<DeliveryOrder> & { pageNum: number }, DeliveryListQuery>(
  '/app/delivery/list/status',
)
export const deliveryOrderDetailApi = get<DeliveryDetail, { id: Id }>('/app/delivery/detail/{id}')
export const cancelDeliveryApi = making(
  'deliveries',
  post<unknown, { id: Id }>('/app/delivery/cancelDelivery/{id}'),
)
/** Takes a delivery off the list. */
export const deleteDeliveryApi = making('deliveries', post<unknown, { id: Id }>('/app/delivery/hidden/{id}'))
/** Confirms that deliveries have arrived. */
export const finishDeliveryApi = making(
  'deliveries',
  post<unknown, { ids: Id[] }>('/app/delivery/modify/status/finish'),
)

export const getDeliveryPayInfoApi = get<DeliveryPayment, { id: Id }>('/app/delivery/payInfo/{id}')
export const getDeliverRepaymentOrderApi = get<Repayment, { deliverySn: string }>(
  '/app/delivery/getDeliverRepaymentOrder',
)
export const calculateCouponDiscountApi = post<DiscountedDelivery, Required<CouponChoice>>(
  '/app/delivery/calculateCouponDiscount',
)
export const recordCouponUsageApi = post<unknown, CouponChoice>('/app/delivery/recordCouponUsage')
