import { PayType } from '@/api/codes'
import { combinedPaymentApi, type PayWay, rechargeApi } from '@/api/pay'
import type { Id } from '@/api/wrapper'
import { $toastUtils } from '@/common/toastUtils'
import { addressOf, type Page, pages } from '@/container/pages'
import { paymentApps, type PaymentProvider } from '@/container/payment'
import { isWebAddress } from '@/container/system'
import { isUnanswered } from '@/request/failures'
import { $store } from '@/store'
import { rememberCardPayment } from './cardQuestion'
import { replace, showPlace } from './places'
import { words } from './words'

/** What is paid, and how. */
export interface Payment {
  /** Empty for a top-up. */
  sn: string
  /** Yen. */
  price: Id
  payType: PayType
  payWay: PayWay
  /** Pays what the balance doesn't cover, when both pay. */
  twoPayWay?: PayWay
  /** The password of the balance. */
  payPassword?: string
}

/** The way for the rest, after the balance has paid its part. */
const lastWay = ({ payWay, twoPayWay }: Payment) => (payWay === 'combination' ? twoPayWay : payWay)

/** The payment apps, by the ways to pay that need them. */
export const providers: Partial<Record<PayWay, PaymentProvider>> = { aliPay: 'alipay', weChat: 'wxpay' }
const providerOf = (payment: Payment) => providers[lastWay(payment) ?? 'balance']

/** Whether this payment works on this device. If not, the member is told before anything is sent. */
export function canBePaidHere(payment: Payment): boolean {
  const isPossible = !providerOf(payment) || paymentApps.areThere
  if (!isPossible) $toastUtils.tips(words.noPaymentApp)
  return isPossible
}

const request = ({ sn, price, ...how }: Payment) =>
  how.payType === PayType.recharge
    ? rechargeApi({ amount: price, payWay: how.payWay })
    : combinedPaymentApi({ paymentSn: sn, payAmount: Number(price), ...how })

/**
 * Asks the server for a payment and answers its message. A refusal rejects, and the member can try again. Without an
 * answer it may be paid: then this opens the page that shows it, and answers nothing.
 */
export async function requestPayment(payment: Payment, page: Page): Promise<string | undefined> {
  try {
    const { data } = await request(payment)
    return data?.message ?? ''
  } catch (error) {
    if (!isUnanswered(error)) throw error
    lookAtPlace(payment, page)
  }
}

/** It may be paid or not. Opens the page that shows it, unless the member is elsewhere by now. */
export function lookAtPlace({ payType }: Payment, page: Page) {
  if (pages.top !== page) return
  $toastUtils.tips(words.unknownOutcome)
  showPlace(payType, page)
}

/** What the page with the result has to know, also after a reload. */
export const resultOf = (payType: PayType) =>
  payType === PayType.recharge
    ? { isRecharge: 1 }
    : { payType, isBoughtNow: $store.state.buyFirstOrderInfo?.isBoughtNow ? 1 : undefined }

/** Goes on after the server has taken the request: to the result, to a payment app, or to the page for cards. */
export async function followPayment(payment: Payment, message: string, page: Page): Promise<void> {
  const { payType } = payment
  const result = resultOf(payType)
  const succeed = () => replace(page, '/dedidi/member/pay/success', result)
  const way = lastWay(payment)
  const provider = providerOf(payment)

  if (provider) {
    const isPaid = await paymentApps.pay(provider, message)
    if (pages.top !== page) return
    if (isPaid) succeed()
    else if (isPaid === undefined) lookAtPlace(payment, page)
    else pages.relaunch('/dedidi/member/pay/failed', result)
  } else if (way === 'balance' || way === 'small_amount_no_pwd') {
    succeed()
  } else if (isWebAddress(message)) {
    rememberCardPayment({ sn: payment.sn, payType, price: payment.price, page: addressOf(page) })
    pages.push('/dedidi/member/pay/handle/cardpay', { link: message })
  } else {
    lookAtPlace(payment, page)
  }
}
