/*
 * Turns the flags of a delivery preview into rows for the list of ways to pay. A fixed table pairs
 * a flag with a key, a text and an image, and the rows whose flag is 1 stay, in table order. Only
 * the balance row gets more: a remark with the available amount, and a disabled state that the
 * caller decides.
 */
import type { ExpressPreview } from '@/api/legacy/delivery'
import { i18n } from '@/common/i18n'
import { amountOf } from '@/common/price'
import type { PayWayRow } from '@/shared/payment/PayWayList.vue'
import { payMethods } from '../cashier/payMethods'
import { words } from '../words'

export const BALANCE = 'balance'
/** By the name of the way to pay. */
export type MailingWay = keyof typeof payMethods | typeof BALANCE

const icons = '/member/static/images/pay'

/** The ways that a preview allows, in their order. The balance isn't offered when all of it has been used. */
export function mailingWays(info: Partial<ExpressPreview>, isShort = false): PayWayRow<MailingWay>[] {
  // The order has an effect beyond the screen: useMailingPayment takes the first enabled row until
  // the member taps one.
  const rows: [flag: unknown, keyValue: MailingWay, value: string, image: string][] = [
    [info.CanAlipayPay, 'alipay', i18n.zhiFuBaoZhiFu, '/static/images/dedidi/pay_1.png'],
    [info.CanWeixinPay, 'wxPay', words.weChat, '/static/images/dedidi/pay_2.png'],
    [info.CanPayPal, 'paypal', i18n.paypalPayment, `${icons}/b_pay.png`],
    [info.CanCardPay, 'cardPay', i18n.creditCard, `${icons}/pico_card.png`],
    [info.CanH5Pay, 'h5Pay', words.h5Pay, '/static/images/dedidi/pay_3.png'],
    [info.CanMinWxPay, 'minWxPay', words.miniProgramPay, '/static/images/dedidi/pay_3.png'],
    [info.CanUnionPay, 'UnionPay', words.unionPay, `${icons}/yinlian.png`],
    [info.CanBalancePay, BALANCE, i18n.balancePay, `${icons}/pico_ye.png`],
  ]
  // 1 and '1' both pass. A 0, a 2 or a missing flag, which becomes NaN, drops the row.
  return rows
    .filter(([flag]) => Number(flag) === 1)
    .map(([, keyValue, value, image]) => ({
      keyValue,
      value,
      image,
      ...(keyValue === BALANCE && {
        remark: `${i18n.availableBalance} ${amountOf(info.MyBalanceShow)}`,
        isDisabled: isShort,
      }),
    }))
}
