import type { Localised } from '@/request/languages'
import type { OrderProduct } from './order'
import type { ListPage, PageQuery } from './paged'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** 1 pays for goods, 2 for handling, 3 for services. */
export type CouponType = 1 | 2 | 3

/** Where a coupon counts: 0 on all sites, 1 on those listed. */
export interface CouponRange {
  type: number
  rangeIds?: { id: Id }[]
}

/** What a coupon is worth, and where. */
export interface CouponConfig extends Localised<'name'> {
  couponType: CouponType
  /** 0 yen, 1 a share of the price, 2 weight. */
  type: 0 | 1 | 2
  fixedDiscount?: number
  /** The share that remains to be paid: 85 is 15 % off. */
  discount?: number
  /** Grams. */
  weightReduction?: number
  /** The least sum in yen for which it can be used. */
  thresholdAmount: number
  useRange?: CouponRange
  /** The services that a coupon of type 3 can pay for. */
  applicableServices?: Id[]
}

/** A coupon that members may take. */
export interface OfferedCoupon extends CouponConfig {
  id: number
  /** 0 never expires, 1 between two dates, 2 some days from now. */
  expirationInfo?: {
    type: number
    expireStart?: string
    expireEnd?: string
    todoDays?: number
    expireDay?: number
  }
  /** Missing when there is no limit. */
  quantity: number | null
  receiveQuantity: number
}

/** A coupon that the member has. */
export interface MemberCoupon {
  id: number
  couponConfigJson: CouponConfig
  /** Both are missing when it never expires. */
  expirationDateStart?: string | null
  expirationDateEnd?: string | null
  /** The coupon that takes most off this order. */
  currentMaximumDiscount?: boolean
  isRead?: boolean
}

/** A coupon that the server took into account. */
export interface UsedCoupon {
  couponName: string
  /** Yen. */
  discountAmount: number
  couponType: CouponType
}

export interface CouponListQuery extends PageQuery {
  expire: 0 | 1 | null
  use: 0 | 1 | null
  type: 0 | 1 | null
}

/** The order for which coupons are wanted. */
export interface CouponOrder {
  cartProductId: number[]
  isBuyForMe: boolean
  createOrderVO: { rate: number; totalPrice: number; serviceFeesSum: number; orderProducts: OrderProduct[] }
}

export interface CouponPricing {
  /** Yen. */
  totalPrice: number
  totalPriceShow: string
  totalDiscountAmount: number
  usedCoupons: UsedCoupon[]
}

export const couponListByUserApi = get<ListPage<MemberCoupon>, CouponListQuery>(
  '/app/member/couponListByUser',
)
export const canReceiveCouponListApi = post<ListPage<OfferedCoupon>, PageQuery>(
  '/app/member/canReceiveCouponList',
)
/** Answers 0 or nothing when the member has got the coupon, otherwise the reason. */
export const receiveCouponApi = making(
  'coupons',
  post<number | null, { couponConfigId: number }>('/app/member/receiveCoupon/{couponConfigId}'),
)
export const canUseCouponListApi = post<MemberCoupon[], CouponOrder>('/app/member/canUseCouponList')
export const calculateSelectedCouponsAmountApi = post<
  CouponPricing,
  CouponOrder & { usedCouponIds: number[] }
>('/app/member/calculateSelectedCouponsAmount')
