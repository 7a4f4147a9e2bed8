import type { MinWxPayData, PayHandleData } from '../../src/api/legacy/payment'
import { DeliveryStatus, PayType, WalletRecordType } from '../../src/api/codes'
import type { PayWay } from '../../src/api/pay'
import { deliveryWith } from '../deliveries/rules'
import { type Caller, Refusal } from '../frame'
import { moneyOf } from '../money'
import { ordersOfPayment } from '../orders/rules'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { minutes } from '../time'
import { balanceOf, writeRecord } from './balance'
import { checkOut, refuseClosed, refuseWrongPassword, settle } from './pay'
import { dueOf } from './payables'
import type { Payment } from './rules'

/**
 * The legacy interface knows an order by the number of its payment, less this: its pages add it again where they show the
 * number.
 */
const OLDER_NUMBERS = 10_000_000

export const olderId = (payment: string) => Number(payment) - OLDER_NUMBERS

const numberOf = (id: unknown) => String(Number(id) + OLDER_NUMBERS)

/** After the goods, their delivery is paid under the same id, once it is ordered. */
function lastOf(state: State, payment: Payment): Payment {
  if (payment.type !== PayType.order || payment.status !== 'paid') return payment
  const deliveries = ordersOfPayment(state, payment.sn).flatMap(({ package: packSn }) =>
    packSn ? (deliveryWith(state, packSn, DeliveryStatus.unpaid) ?? []) : [],
  )
  return state.payments.find(({ sn }) => sn === deliveries[0]?.sn) ?? payment
}

const unknownOrder = new Refusal(['We can’t find this order', '未找到该订单', '注文が見つかりません'])

function find(state: State, id: unknown): Payment {
  const payment = state.payments.find(({ sn }) => sn === numberOf(id))
  if (!payment) throw unknownOrder
  return payment
}

/** The order with this id; only its owner may ask for it. */
export function ownPayment(state: State, id: unknown, { account }: Caller): Payment {
  const payment = find(state, id)
  if (payment.owner !== account.member.id) throw unknownOrder
  return payment
}

/** What is to be paid now under this id. */
export const paymentWith = (state: State, id: unknown) => lastOf(state, find(state, id))

/** The older cashier: it shows what is due, checks, and pays by one command for each way. */
export function olderCashier(state: State) {
  const flag = (way: PayWay) => (state.payWays.includes(way) ? 1 : 0)

  function open(id: unknown, caller: Caller) {
    const payment = lastOf(state, ownPayment(state, id, caller))
    const yen = payment.status === 'open' ? dueOf(state, payment) : 0
    refuseClosed(state, payment, yen)
    return { payment, yen }
  }

  /** Any code but 1 and 2 leads from the cashier to the order itself. */
  function payHandle(id: unknown, caller: Caller): Partial<PayHandleData> {
    const { account, area, language } = caller
    let found
    try {
      found = open(id, caller)
    } catch (error) {
      if (error instanceof Refusal && error.code !== 401)
        return { code: 5, msg: wordsIn(language, error.words) }
      throw error
    }
    const { available } = balanceOf(state, account.member.id)
    return {
      PayMoney: found.yen,
      PayMoneySignShow: moneyOf(area).show(found.yen),
      MyBalance: available,
      MyBalanceShow: `JPY ${available}`,
      OrderInte: 0,
      CanWeixinPay: flag('weChat'),
      CanAlipayPay: flag('aliPay'),
      CanUnionPay: 0,
      CanCardPay: flag('credit_card'),
      CanBalancePay: flag('balance') && account.paymentPassword ? 1 : 0,
      CanPayPal: 0,
      IsUseBalance: 1,
      IsStripeType: 0,
      PayPriceTips: wordsIn(language, [
        'You are charged in Japanese yen. Other currencies are shown as a guide.',
        '以日元结算，其他货币金额仅供参考。',
        'お支払いは日本円です。他の通貨は目安です。',
      ]),
      PayChargeTips: '',
      Taxation: '',
    }
  }
  const byOrder = ({ orderid }: { orderid: string }, caller: Caller) => payHandle(orderid, caller)

  /** Takes the order to the payment app of a way. */
  function orderText(id: string, way: PayWay, caller: Caller) {
    const { payment, yen } = open(id, caller)
    return checkOut(state, caller.origin, { payment: payment.sn, yen, way }).message
  }

  return {
    'Purchasing/GetPayHandleFirst': byOrder,
    'Purchasing/GetPayHandleLast': byOrder,
    'Purchasing/GetPayHandleContinue': byOrder,
    GetPayHandleMoreOrders: ({ id }: { id: string }, caller: Caller) => payHandle(id, caller),

    /** Whatever is paid, this comes first. */
    CheckInte({ id }: { id: string }, caller: Caller) {
      open(id, caller)
    },
    CheckBalancePay() {},

    'Purchasing/WxPay': ({ id }: { id: string }, caller: Caller) => ({
      key: { sdk_params: orderText(id, 'weChat', caller) },
    }),
    'Purchasing/AliPay': ({ id }: { id: string }, caller: Caller) => ({
      key: orderText(id, 'aliPay', caller),
    }),
    H5Pay: ({ id }: { id: string }, caller: Caller) => ({ key: orderText(id, 'weChat', caller) }),
    MinWxPay1: ({ id }: { id: string }, caller: Caller): { key: MinWxPayData } => ({
      key: {
        id,
        timeStamp: String(Math.floor(Date.now() / 1000)),
        nonceStr: id,
        package: orderText(id, 'weChat', caller),
        signType: 'MD5',
        paySign: '',
      },
    }),
    UpdateWxResponse() {},

    GetStripePay: () => ({
      cards: ['Visa', 'Mastercard', 'JCB'].map((name, index) => ({ value: index + 1, name })),
    }),

    /** The payment is a call of its own without the password, so it must follow soon. */
    CheckPaymentPassword({ PaymentPassword }: { PaymentPassword: string }, { account }: Caller) {
      refuseWrongPassword(account, PaymentPassword)
      account.provenUntil = Date.now() + 5 * minutes
    },

    /** Code 10: the balance has paid what it could, and another way pays the rest. */
    BalancePay({ id }: { id: string }, caller: Caller) {
      const { account } = caller
      const { payment, yen } = open(id, caller)
      if ((account.provenUntil ?? 0) < Date.now())
        throw new Refusal([
          'Please enter your payment password again',
          '请重新输入支付密码',
          '支払いパスワードをもう一度入力してください',
        ])
      delete account.provenUntil
      const { available } = balanceOf(state, payment.owner)
      if (available >= yen) return settle(state, payment, { yen, way: 'balance' })
      if (available > 0) {
        writeRecord(state, payment.owner, WalletRecordType.spent, -available)
        payment.ahead = (payment.ahead ?? 0) + available
      }
      return { code: 10 }
    },

    /** Result pages ask what was paid. Only a top-up is answered differently. */
    GetOrderType: ({ id }: { id: string }, caller: Caller) => ({
      OrderType: ownPayment(state, id, caller).type === PayType.recharge ? '充值订单' : '代购订单',
    }),
  }
}
