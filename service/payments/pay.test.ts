// @vitest-environment node
import { beforeEach, describe, expect, test } from 'vitest'
import { OrderStatus, OrderType, PayType, WalletRecordType } from '../../src/api/codes'
import type { PaymentStarted, PayWay } from '../../src/api/pay'
import { startService } from '../client'
import { newOrder, type Order } from '../orders/rules'
import { letTimePass } from '../progress/time'
import { days } from '../time'
import { balanceOf, writeRecord } from './balance'
import { openPayment } from './rules'

/**
 * The void keeps the hook from returning anything, because Vitest takes a function returned here
 * for a cleanup.
 */
let app: ReturnType<typeof startService>
beforeEach(() => void (app = startService()))

/** An order that costs so much, of the signed-in member or another. */
function orderFor(yen: number, owner = app.member): Order {
  // The payment is opened first, since the order has to carry its number.
  const { sn } = openPayment(app.state, { type: PayType.order, owner })
  const product = {
    id: 1,
    siteId: 1,
    isEsProduct: true,
    sellersId: null,
    name: '',
    cover: '',
    link: '',
    attribute: '',
  }
  // With no fees and a count of one, the amount due equals the price, so a test can pass the same
  // number as payAmount.
  const fees = { handling: 0, shipping: 0, writing: 0, services: 0 }
  return newOrder(app.state, {
    owner,
    payment: sn,
    type: OrderType.normal,
    product,
    price: yen,
    count: 1,
    fees,
  })
}

/**
 * The others are spread last, so a test can replace the way, the type or the password of an
 * otherwise valid payment by the balance.
 */
const pay = ({ payment }: Order, payAmount: number, others: object = {}) =>
  app.call<PaymentStarted>('pay/combinedPayment', {
    paymentSn: payment,
    payAmount,
    payWay: 'balance',
    payType: PayType.order,
    payPassword: '246810',
    ...others,
  })

const available = () => balanceOf(app.state, app.member).available
const press = (address: string) => app.service.request(address, { method: 'POST' })

test('takes the money once', async () => {
  // The member starts with 50,000 yen, so one payment of 12,000 leaves 38,000. The second call
  // already fails on the status of the payment, before any amount is compared.
  const order = orderFor(12_000)
  await pay(order, 12_000)
  await expect(pay(order, 12_000)).rejects.toThrow('paid already')
  expect(order.status).toBe(OrderStatus.paid)
  expect(available()).toBe(38_000)
})

// Each row wraps its call in a function, because the table is built before beforeEach has set app.
// 50,001 is one yen more than the balance holds.
test.each<[string, () => Promise<unknown>]>([
  ['amount has changed', () => pay(orderFor(12_000), 1)],
  ['Unknown payment', () => pay(orderFor(12_000), 12_000, { payType: PayType.delivery })],
  ['Unknown payment', () => pay(orderFor(12_000, 1), 12_000)],
  ['Wrong payment password', () => pay(orderFor(12_000), 12_000, { payPassword: '000000' })],
  ['balance is too low', () => pay(orderFor(50_001), 50_001)],
  ['not available', () => pay(orderFor(12_000), 12_000, { payWay: 'aliPay' })],
  ['needs your payment password', () => pay(orderFor(3001), 3001, { payWay: 'small_amount_no_pwd' })],
])('refuses with “%s” and takes nothing', async (words, refused) => {
  // Switched on for each row, so that the payment of 3001 yen fails on its limit and not because
  // small payments are off.
  app.state.accounts[0].smallPay.enabled = true
  await expect(refused()).rejects.toThrow(words)
  expect(available()).toBe(50_000)
  expect(app.state.orders.at(-1)?.status).toBe(OrderStatus.unpaid)
})

describe('the card page', () => {
  const byCard = async (order: Order, yen: number, payWay: PayWay = 'credit_card') =>
    (await pay(order, yen, { payWay, twoPayWay: 'credit_card' })).message

  test('charges nothing before its button is pressed, and then both parts at once', async () => {
    // The balance covers 50,000 of the 60,000 yen, so the card page asks for the remaining 10,000.
    const order = orderFor(60_000)
    const address = await byCard(order, 60_000, 'combination')
    expect(await (await app.service.request(address)).text()).toContain('JPY 10,000')
    expect(available()).toBe(50_000)

    expect((await press(address)).status).toBe(200)
    expect(available()).toBe(0)
    expect(order.status).toBe(OrderStatus.paid)
    expect((await press(address)).status).toBe(409)
  })

  test('refuses what was paid or has expired meanwhile', async () => {
    const paid = orderFor(1000)
    const late = orderFor(1000)
    // Both pages are opened while their payments can still be paid. Then the balance pays the
    // first, and two days outlast the one day that openPayment gives the second.
    const addresses = [await byCard(paid, 1000), await byCard(late, 1000)]
    await pay(paid, 1000)
    letTimePass(app.state, Date.now() + 2 * days)
    expect(late.status).toBe(OrderStatus.paymentExpired)
    for (const address of addresses) expect((await press(address)).status).toBe(409)
  })

  test('fills the balance, which can’t fill itself', async () => {
    // 5000 yen is in the range with a bonus of 0, so the balance grows by exactly that amount.
    const recharge = (way: string) => app.call<PaymentStarted>(`pay/recharge?amount=5000&payWay=${way}`, {})
    await expect(recharge('balance')).rejects.toThrow('not available')
    await press((await recharge('credit_card')).message)
    expect(available()).toBe(55_000)
  })
})

test('frozen money is the member’s, but can’t be spent', () => {
  // Frozen records are negative and released ones positive: 20,000 less 5000 leaves 15,000 frozen,
  // and 50,000 less 15,000 can be spent.
  writeRecord(app.state, app.member, WalletRecordType.frozen, -20_000)
  writeRecord(app.state, app.member, WalletRecordType.released, 5000)
  expect(balanceOf(app.state, app.member)).toEqual({ balance: 50_000, frozen: 15_000, available: 35_000 })
})
