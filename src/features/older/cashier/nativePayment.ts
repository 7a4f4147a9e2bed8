import { type MinWxPayData, updateWxResponse } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { paymentApps, type PaymentProvider } from '@/container/payment'
import { words } from '@/shared/payment/words'
import { lookAtOrder } from './placeOrder'

/** Hands an order to a payment app; the page that follows says what became of it. */
async function pay(provider: PaymentProvider, orderText: string, id: Id): Promise<boolean | undefined> {
  if (!paymentApps.areThere) return void $toastUtils.tips(words.noPaymentApp)
  const page = pages.top
  const isPaid = await paymentApps.pay(provider, orderText)
  // Whoever has gone on meanwhile has seen the order.
  if (pages.top !== page) return isPaid
  if (isPaid === undefined) lookAtOrder(id)
  else pages.relaunch(isPaid ? '/member/pay/success' : '/member/pay/failed', { id })
  return isPaid
}

/** The server learns, once, that WeChat has taken the money; nobody waits for its answer. */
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
