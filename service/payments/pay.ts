/*
 * Turns a member's request to pay into money taken, or into a checkout that waits for it. Payments
 * by the balance alone go straight to settle, while cards and payment apps get a key in
 * state.checkouts and are charged later. The yen in a request are only what the member agreed to:
 * refuseClosed compares them with what payables says is due, once at the request and again in
 * settle, since either can change in between. Once the money is recorded, settle hands over to the
 * onPaid of the payment's type.
 */
import { randomUUID } from 'node:crypto'
import { PayType, WalletRecordType } from '../../src/api/codes'
import type { PaymentRequest, PaymentStarted, PayWay } from '../../src/api/pay'
import type { Id } from '../../src/api/wrapper'
import { type Family, Refusal } from '../frame'
import type { Account } from '../members/accounts'
import { newNumber } from '../numbers'
import { cancelService, isPending } from '../services/rules'
import type { State } from '../state'
import type { Words } from '../texts'
import { balanceOf, writeRecord } from './balance'
import { dueOf, payables } from './payables'
import { openPayment, type Payment } from './rules'

/** A payment that waits on a card page or in a payment app. Nothing is charged before the member pays there. */
export interface Checkout {
  /**
   * The number of the payment, not the payment itself, so its status has to be looked up when the
   * checkout is used.
   */
  payment: string
  yen: number
  way: PayWay
  /**
   * Set for a combination only: the outside way that pays what the balance leaves.
   */
  secondWay?: PayWay
}

const unavailableWay: Words = [
  'This way to pay is not available',
  '暂不支持该支付方式',
  'このお支払い方法は利用できません',
]
/**
 * These go through checkOut and never draw on the balance. A combination isn't among them; its
 * second way must be.
 */
const outside: PayWay[] = ['credit_card', 'aliPay', 'weChat', 'union_pay']

const lowBalance: Words = ['Your balance is too low', '余额不足', '残高が不足しています']

/** The part that the balance pays. */
export const fromBalance = (state: State, { owner }: Payment, { way, yen }: Pick<Checkout, 'way' | 'yen'>) =>
  way === 'combination'
    ? Math.min(balanceOf(state, owner).available, yen)
    : way === 'balance' || way === 'small_amount_no_pwd'
      ? yen
      : 0

/**
 * The status is checked first: once an order is paid, it has no unpaid orders left, and isReady
 * would give the wrong reason for the refusal.
 */
export function refuseClosed(state: State, payment: Payment, yen: number) {
  if (payment.status === 'paid')
    throw new Refusal(['This is paid already', '该订单已支付', 'お支払い済みです'])
  if (payment.status === 'void')
    throw new Refusal(['This can no longer be paid', '该支付单已关闭', 'お支払いの受付は終了しました'])
  const { isReady } = payables[payment.type]
  if (isReady && !isReady(state, payment))
    throw new Refusal([
      'This can’t be paid yet. We are still looking at it',
      '订单审核中，暂时无法支付',
      '確認中のため、まだお支払いいただけません',
    ])
  // Too much is refused as well as too little, and so is an amount that isn't a number, since NaN
  // equals nothing.
  if (dueOf(state, payment) !== yen)
    throw new Refusal([
      'The amount has changed. Please open the order again',
      '支付金额有误，请重新进入订单',
      '金額が変わりました。注文を開き直してください',
    ])
}

/** Checks everything once more, takes the money, and starts what was paid for. */
export function settle(state: State, payment: Payment, { yen, way, secondWay }: Omit<Checkout, 'payment'>) {
  refuseClosed(state, payment, yen)
  // For a combination of 60,000 yen with 50,000 available this is 50,000. For the balance alone it
  // is the whole amount, which is why the next line must check it.
  const own = fromBalance(state, payment, { way, yen })
  if (own > balanceOf(state, payment.owner).available) throw new Refusal(lowBalance)
  if (own) writeRecord(state, payment.owner, WalletRecordType.spent, -own)
  // Read only after refuseClosed, because dueOf subtracts it. If 50,000 of 60,000 yen were taken
  // ahead and weChat pays the other 10,000, the payment is recorded as a combination of 60,000
  // with 50,000 from the balance.
  const { ahead = 0 } = payment
  delete payment.ahead
  const isShared = ahead > 0 && outside.includes(way)
  payment.status = 'paid'
  payment.paid = {
    ...(isShared ? { way: 'combination', secondWay: way } : { way, secondWay }),
    yen: yen + ahead,
    fromBalance: own + ahead,
    serialNumber: `T${newNumber(state)}`,
    at: Date.now(),
  }
  // Comes last, so that the follow-up finds the payment marked as paid. Some types have none.
  payables[payment.type].onPaid?.(state, payment)
}

export function refuseWrongPassword({ paymentPassword }: Account, typed: string | undefined) {
  // Without the first test, an account with no password would accept a request that sends none.
  if (!paymentPassword || typed !== paymentPassword)
    throw new Refusal(['Wrong payment password', '支付密码错误', '支払いパスワードが正しくありません'])
}

/** Opens a page for cards. A payment app gets only the key, and pays by the same address. */
export function checkOut(state: State, origin: string, checkout: Checkout): PaymentStarted {
  const key = randomUUID()
  state.checkouts[key] = checkout
  // A combination counts as a card payment too when its second way is the card.
  const isCard = [checkout.way, checkout.secondWay].includes('credit_card')
  return { message: isCard ? `${origin}/pay/${key}` : key }
}

export const pay = (state: State): Family => ({
  /** A balance can't be topped up from itself. */
  'GET /app/pay/method': ({ isBalance }: { isBalance?: string }) =>
    isBalance === 'true' ? state.payWays.filter(way => outside.includes(way)) : state.payWays,

  'POST /app/pay/combinedPayment'(request: PaymentRequest, { account, origin }): PaymentStarted {
    const { paymentSn, payType, payWay: way, twoPayWay: secondWay } = request
    // The owner is part of the search, so another member's payment is answered like one that
    // doesn't exist.
    const payment = state.payments.find(
      ({ sn, type, owner }) => sn === paymentSn && type === Number(payType) && owner === account.member.id,
    )
    if (!payment) throw new Refusal(['Unknown payment', '支付单不存在', 'お支払いが見つかりません'])
    const yen = Number(request.payAmount)
    refuseClosed(state, payment, yen)
    if (!state.payWays.includes(way)) throw new Refusal(unavailableWay)

    const checkout = { payment: paymentSn, yen, way, secondWay }
    // Asked for now, because the checkout doesn't carry the password along.
    if (way === 'balance' || way === 'combination') refuseWrongPassword(account, request.payPassword)
    if (way === 'combination') {
      if (!secondWay || !outside.includes(secondWay) || !state.payWays.includes(secondWay))
        throw new Refusal(unavailableWay)
      return checkOut(state, origin, checkout)
    }
    // A second way sent by mistake is dropped; otherwise checkOut could open a card page for a
    // payment app.
    if (outside.includes(way)) return checkOut(state, origin, { ...checkout, secondWay: undefined })
    if (
      way === 'small_amount_no_pwd' &&
      !(account.smallPay.enabled && yen <= Number(account.smallPay.singleLimit))
    )
      throw new Refusal([
        'This amount needs your payment password',
        '该金额需要输入支付密码',
        'この金額には支払いパスワードが必要です',
      ])
    settle(state, payment, { yen, way })
    return { message: '' }
  },

  'POST /app/pay/recharge'({ amount, payWay }: { amount: Id; payWay: PayWay }, { account, origin }) {
    const yen = Number(amount)
    // An empty amount becomes 0 and is refused here, like fractions and text.
    if (!Number.isInteger(yen) || yen <= 0)
      throw new Refusal(['Please enter a whole amount', '请输入正确的金额', '金額を正しく入力してください'])
    if (!outside.includes(payWay) || !state.payWays.includes(payWay)) throw new Refusal(unavailableWay)
    const { sn } = openPayment(state, { type: PayType.recharge, owner: account.member.id, topUp: yen })
    return checkOut(state, origin, { payment: sn, yen, way: payWay })
  },

  'POST /app/pay/cancelServiceTicket'({ serviceTicketOrderId }: { serviceTicketOrderId: Id[] }, { account }) {
    const ids = serviceTicketOrderId.map(Number)
    const services = state.serviceOrders.filter(
      ({ id, owner }) => ids.includes(id) && owner === account.member.id,
    )
    // The length is tested as well, because every() is true for an empty list. One service that is
    // no longer pending stops the whole request before any is cancelled.
    if (!services.length || !services.every(service => isPending(state, service)))
      throw new Refusal([
        'This service can no longer be cancelled',
        '该服务已无法取消',
        'このサービスは取り消せません',
      ])
    for (const service of services) cancelService(state, service)
  },
})
