import * as server from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { commonDialogs } from '@/common/commonDialogs'
import { pages } from '@/container/pages'
import { words } from '../words'
import { AlipayUniapp, H5Pay, MinWxPay, WeixinPay } from './nativePayment'

/** One way each to pay an order of the older interface. What follows the member sees himself. */
export const payMethods = {
  cardPay: (id: Id, type = 1) => pages.push('/member/pay/cardpay', { id, type }),
  paypal: (id: Id) => pages.push('/member/pay/h5paypal', { id }),
  UnionPay: () => commonDialogs.tips(words.closedWay),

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
