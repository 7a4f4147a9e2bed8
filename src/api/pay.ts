import type { PayType } from './codes'
import { making } from './making'
import { fillPath, get, type Id, post } from './wrapper'

export type PayWay =
  | 'balance'
  | 'aliPay'
  | 'weChat'
  | 'union_pay'
  | 'credit_card'
  /** From the balance without its password, up to a limit. */
  | 'small_amount_no_pwd'
  /** The balance, and another way for the rest. */
  | 'combination'

/** The payment that an order hands to the cashier. */
export interface PendingPayment {
  sn: string
  /** Yen. */
  price: number
  /** The price in the member's currency. */
  priceShow: string
  /** Missing for a purchase. */
  payType?: PayType
  /** Yen: the price that the member saw when they ordered, if it was a different one. */
  shownPrice?: number
  /** Whether these are goods of an auction that were bought at once, without a bid. */
  isBoughtNow?: boolean
}

/** What is to be paid for something that was just ordered. */
export interface NewPayment {
  payOrderSn: string
  /** Yen. */
  orderSumPrice: number
  /** The sum in the member's currency. */
  orderSumPriceShow: string
}

export interface PaymentRequest {
  paymentSn: string
  payAmount: number
  payWay: PayWay
  payType: PayType
  /** The password of the balance. */
  payPassword?: string
  /** Pays what the balance doesn't cover. */
  twoPayWay?: PayWay
}

/** The order text for a payment app, or the address of the page for cards. */
export interface PaymentStarted {
  message: string
}

/** Answers the ways that are open now. */
export const getPayMethodApi = get<PayWay[], { isBalance: boolean }>('/app/pay/method', { isBalance: false })
export const combinedPaymentApi = making(
  'wallet',
  post<PaymentStarted, PaymentRequest>('/app/pay/combinedPayment'),
)
/** Pays into the balance. */
export const rechargeApi = making('wallet', (recharge: { amount: Id; payWay: PayWay }) =>
  post<PaymentStarted>(fillPath('/app/pay/recharge?amount={amount}&payWay={payWay}', recharge))(),
)
export const cancelServiceTicketApi = making(
  'orders',
  post<unknown, { serviceTicketOrderId: number[] }>('/app/pay/cancelServiceTicket'),
)
