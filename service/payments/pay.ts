import type { PayType } from '../../src/api/codes'
import { type Family, Refusal } from '../frame'
import type { Account, State } from '../state'

/** Something that a member can pay for, whatever it is. */
export interface Payment {
  sn: string
  payType: PayType
  yen: number
  payer: Account
  isPaid: boolean
  onPaid: () => void
}

export function requestPayment(state: State, payment: Omit<Payment, 'sn' | 'isPaid'>): Payment {
  const sn = `P${String(state.payments.length + 1).padStart(10, '0')}`
  const open = { ...payment, sn, isPaid: false }
  state.payments.push(open)
  return open
}

interface Order {
  paymentSn: string
  payAmount: number | string
  payWay: string
  payPassword?: string
}

export const pay = (state: State): Family => ({
  /** A balance can't be topped up from itself. */
  'GET /app/pay/method': ({ isBalance }: { isBalance?: string }) => (isBalance === 'true' ? [] : ['balance']),

  'POST /app/pay/combinedPayment'({ paymentSn, payAmount, payWay, payPassword }: Order, { account }) {
    const payment = state.payments.find(({ sn, payer }) => sn === paymentSn && payer === account)
    if (!payment) throw new Refusal(['Unknown payment', '支付单不存在', 'お支払いが見つかりません'])
    if (payment.isPaid) throw new Refusal(['This is paid already', '该订单已支付', 'お支払い済みです'])
    if (Number(payAmount) !== payment.yen)
      throw new Refusal([
        'The amount has changed. Please open the order again',
        '支付金额有误，请重新进入订单',
        '金額が変わりました。注文を開き直してください',
      ])
    if (payWay !== 'balance')
      throw new Refusal([
        'This way to pay is not available',
        '暂不支持该支付方式',
        'このお支払い方法は利用できません',
      ])
    if (!account.paymentPassword || payPassword !== account.paymentPassword)
      throw new Refusal(['Wrong payment password', '支付密码错误', '支払いパスワードが正しくありません'])
    if (account.member.availableBalance < payment.yen)
      throw new Refusal(['Your balance is too low', '余额不足', '残高が不足しています'])

    account.member.balance -= payment.yen
    account.member.availableBalance -= payment.yen
    payment.isPaid = true
    payment.onPaid()
    return { message: '' }
  },
})
