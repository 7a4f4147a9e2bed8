import { PayType } from '@/api/codes'
import * as server from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { $toastUtils } from '@/common/toastUtils'
import { addressOf, type PageAddress, pages } from '@/container/pages'
import type { QueryValues } from '@/container/route'
import { rememberCardPayment } from '@/shared/payment/cardQuestion'
import { words } from '../words'
import { AlipayUniapp, H5Pay, MinWxPay, WeixinPay } from './nativePayment'

/** Older pages recognise a payment by the address of the page. */
export const olderBill = { payType: PayType.order }

/** These pages don't tell the app how the payment ended. So the member is asked after coming back. */
function openHosted(path: PageAddress, query: QueryValues) {
  if (pages.top) rememberCardPayment({ ...olderBill, sn: '', page: addressOf(pages.top) })
  pages.push(path, query)
}

/** The ways to pay an order of the legacy interface. The next page opens by itself. */
export const payMethods = {
  cardPay: (id: Id, type = 1, page: PageAddress = '/member/pay/cardpay') => openHosted(page, { id, type }),
  paypal: (id: Id) => openHosted('/member/pay/h5paypal', { id }),
  UnionPay: () => $toastUtils.tips(words.closedWay),

  async wxPay(id: Id) {
    const { key } = await server.wxPay(id)
    await WeixinPay(key.sdk_params, id)
  },
  async alipay(id: Id) {
    const { key } = await server.alipay(id)
    await AlipayUniapp(key, id)
  },
  async h5Pay(id: Id) {
    const { key } = await server.H5Pay(id)
    await H5Pay(key, id)
  },
  async minWxPay(id: Id) {
    const { key } = await server.MinWxPay(id)
    await MinWxPay(key)
  },
}
