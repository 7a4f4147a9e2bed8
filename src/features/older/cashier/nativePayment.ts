import { type MinWxPayData, updateWxResponse } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { paymentApps, type PaymentProvider } from '@/container/payment'
import { words } from '@/shared/payment/words'
import { lookAtOrder } from './placeOrder'

/** Sends an order to a payment app. The next page shows the result. */
async function pay(provider: PaymentProvider, orderText: string, id: Id): Promise<boolean | undefined> {
  if (!paymentApps.areThere) return void $toastUtils.tips(words.noPaymentApp)
  const page = pages.top
  const isPaid = await paymentApps.pay(provider, orderText)
  // If the member has opened another page meanwhile, that stays open.
  if (pages.top !== page) return isPaid
  if (isPaid === undefined) lookAtOrder(id)
  else pages.relaunch(isPaid ? '/member/pay/success' : '/member/pay/failed', { id })
  return isPaid
}

/** Tells the server once that WeChat has taken the money, without waiting for the answer. */
export async function WeixinPay(orderText: string, id: Id) {
  if (await pay('wxpay', orderText, id)) await updateWxResponse(id, 'wxpay').catch(() => {})
}

export const AlipayUniapp = (orderText: string, id: Id) => pay('alipay', orderText, id)

export const H5Pay = (order: unknown, id: Id) =>
  pay('wxpay', typeof order === 'string' ? order : JSON.stringify(order), id)

export const MinWxPay = ({ id, ...signed }: Partial<MinWxPayData>) => {
  const { timeStamp = '', nonceStr = '', package: packed = '', signType = '', paySign = '' } = signed
  const order = { timeStamp, nonceStr, package: packed, signType, paySign }
  return pay('wxpay', JSON.stringify(order), id ?? '')
}
