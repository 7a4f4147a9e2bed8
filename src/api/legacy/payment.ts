import { pages } from '@/container/pages'
import { HandledReply } from '@/request/failures'
import type { LegacyReply, LegacyResponse } from '@/request/legacy'
import { making } from '../making'
import {
  anyCode,
  checked,
  get,
  orReject,
  orSilence,
  orToast,
  post,
  record,
  type Value,
  whole,
} from './wrapper'

/** What the older cashier shows. Flags are 1 or 0. */
export interface PayHandleData extends LegacyReply {
  /** Yen. */
  PayMoney: number
  PayMoneySignShow: string
  /** Yen. */
  MyBalance: number
  MyBalanceShow: string
  /** Gold coins. */
  OrderInte: number
  CanWeixinPay: number
  CanAlipayPay: number
  CanUnionPay: number
  CanCardPay: number
  CanBalancePay: number
  CanPayPal: number
  IsUseBalance: number
  /** Card payment asks for the type of card first. */
  IsStripeType: number
  PayPriceTips: string
  PayChargeTips: string
  Taxation: string
}

export interface PayCouponEntry {
  ID: number | string
  Name: string
  OffsetCash: number
  StartTime: string
  EndTime: string
  /** The group that the coupon belongs to. */
  ToUse: number | string
}

/** The signed fields that a phone's WeChat app needs. */
export interface MinWxPayData {
  id: number | string
  timeStamp: string
  nonceStr: string
  package: string
  signType: string
  paySign: string
}

const order = (id: Value) => ({ id })

export const wxPay = get('Purchasing/WxPay', order, checked(orToast<LegacyReply<{ sdk_params: string }>>))
export const alipay = get('Purchasing/AliPay', order, checked(orToast<LegacyReply<string>>))
export const H5Pay = post('?t=H5Pay', order, checked(orToast<LegacyReply>))
export const MinWxPay = post('?t=MinWxPay1', order, checked(orToast<LegacyReply<MinWxPayData>>))
/** Its answer isn't used. */
export const CheckBalancePay = post('?t=CheckBalancePay', order, anyCode<LegacyReply>)
/** Code 10: the balance has paid what it could, and another way pays the rest. */
export const BalancePay = making('orders', post('?t=BalancePay', order, checked(anyCode<LegacyReply>)))
/** Any code but 1 is a wrong password. */
export const checkPaymentPassword = post(
  '?t=CheckPaymentPassword',
  (PaymentPassword: string) => ({ PaymentPassword }),
  anyCode<LegacyReply>,
)
/** Whether the order can be paid now. */
export const checkInte = post('?t=CheckInte', order, checked(anyCode<LegacyReply>))
/** The types of card among which the member chooses first. */
export const getStripePay = get('?t=GetStripePay', order, checked(anyCode<LegacyReply>))
/** "充值订单" is a top-up. */
export const getOrderType = get('?t=GetOrderType', order, anyCode<{ OrderType?: string }>)

const byOrder = (orderid: Value) => ({ orderid })
export const getPayHandleFirst = get('Purchasing/GetPayHandleFirst', byOrder, checked(anyCode<PayHandleData>))
export const getPayHandleLast = get('Purchasing/GetPayHandleLast', byOrder, checked(anyCode<PayHandleData>))
export const getPayHandleMoreOrders = post(
  '?t=GetPayHandleMoreOrders',
  order,
  checked(anyCode<PayHandleData>),
)

/** Reports what the phone's WeChat app answered. */
export const updateWxResponse = post(
  '?t=UpdateWxResponse',
  (id: Value, BGinitalResponse: unknown) => ({ id, BGinitalResponse }),
  checked(orSilence<LegacyReply>),
)

export const getPayHandleLastMore = get(
  'Purchasing/GetPayHandleLastMore',
  (ids: Value) => ({ ids }),
  orToast<LegacyReply>,
)
export const GetPayHandleContinueApi = get(
  'Purchasing/GetPayHandleContinue',
  record({ orderid: '' }),
  checked(whole(orToast<PayHandleData>)),
)

/** The payment order of a delivery order. One that is already paid for opens the success page. */
export const getPayHandleLastMore2 = get(
  'Purchasing/GetPayHandleLastMore2',
  order,
  (response: LegacyResponse) => {
    if (response.data.code !== 2) return orToast<LegacyReply & { ID: number | string }>(response)
    const id = String(response.data.key ?? '').split('=')[1]
    if (id) pages.relaunch('/member/pay/success', { id })
    throw new HandledReply()
  },
)

const couponFields = record({ oids: '', expressid: '', count: 1, carttype: 1 })

/** The coupons for a payment; with a `count` of 1 the server wants neither orders nor a delivery line. */
export const getPurchasePayCoupon = get(
  'Purchasing/GetPurchasePayCoupon',
  (payment: Parameters<typeof couponFields>[0]) => {
    const fields = couponFields(payment)
    return fields.count === 1 ? { ...fields, oids: 0, expressid: 0 } : fields
  },
  checked(orReject<LegacyReply & { Datas: PayCouponEntry[] }>),
)
