import type { PayHandleData } from '@/api/legacy/payment'
import { i18n } from '@/common/i18n'
import { amountOf } from '@/common/price'
import type { PayWayRow } from '@/shared/payment/PayWayList.vue'

/** The ways of the older cashier, by the codes that it has for them. */
export const Way = {
  weChat: 1,
  alipay: 3,
  payPal: 7,
  card: 8,
  unionPay: 10,
  balance: 11,
  newCard: 22,
} as const
export type Way = (typeof Way)[keyof typeof Way]

export const isCard = (way: Way | '') => way === Way.card || way === Way.newCard

const icons = '/member/static/images/pay'
const isOn = (flag?: number | string) => Number(flag) === 1

interface Offer {
  /** The balance and PayPal are open. */
  hasBalance: boolean
  /** The first payment of a new card. */
  isFirst: boolean
  /** There are payment apps on this phone. */
  hasApps: boolean
}

/** The ways that the server allows for an order, sorted. */
export function offeredWays(
  data: Partial<PayHandleData>,
  { hasBalance, isFirst, hasApps }: Offer,
): PayWayRow<Way>[] {
  const rows: [isOpen: boolean, way: Way, value: string, remark: string, image: string][] = [
    [
      hasApps && isOn(data.CanWeixinPay),
      Way.weChat,
      i18n.wechatPay,
      i18n.weixinPay,
      '/static/images/dedidi/pay_2.png',
    ],
    [
      isOn(data.CanAlipayPay),
      Way.alipay,
      i18n.zhiFuBaoZhiFu,
      i18n.zhiChiZhiFuBao,
      '/static/images/dedidi/pay_1.png',
    ],
    [isOn(data.CanUnionPay), Way.unionPay, i18n.unionPayPay, i18n.zhiChiYinLian, `${icons}/yinlian.png`],
    [
      isOn(data.CanCardPay),
      isFirst ? Way.newCard : Way.card,
      i18n.creditCardsAccepted,
      i18n.zhiChiXinYongKa,
      `${icons}/pico_card.png`,
    ],
    [
      hasBalance && isOn(data.CanBalancePay) && isOn(data.IsUseBalance),
      Way.balance,
      i18n.balancePay,
      `${i18n.availableBalance} ${amountOf(data.MyBalanceShow)}`,
      `${icons}/pico_ye.png`,
    ],
    [hasBalance && isOn(data.CanPayPal), Way.payPal, i18n.paypalPay, i18n.jysyxyk, `${icons}/b_pay.png`],
  ]
  return rows
    .filter(([isOpen]) => isOpen)
    .map(([, keyValue, value, remark, image]) => ({ keyValue, value, remark, image }))
}
