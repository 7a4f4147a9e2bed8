// @vitest-environment node
import { expect, test } from 'vitest'
import { OrderStatus, WalletRecordType } from '../../src/api/codes'
import type { LegacyOrder, LegacyOrderInfo } from '../../src/api/legacy/orders'
import type { ExpressPreview } from '../../src/api/legacy/delivery'
import type { PayHandleData } from '../../src/api/legacy/payment'
import { startService } from '../client'
import { coinsOf, giveCoins } from '../members/coins'
import { balanceOf, writeRecord } from './balance'

/** The sample member with so many yen, and the id of a presale that they have ordered. */
async function withBalance(yen: number) {
  const { state, member, command, service } = startService()
  const balance = () => balanceOf(state, member).available
  // Writes the difference, so the balance ends at exactly the wanted sum whatever the sample data
  // holds: from 5000, a wish for 300 writes -4700.
  writeRecord(state, member, WalletRecordType.spent, yen - balance())
  const { key: id } = await command<{ key: number }>('DepositDown', { id: 10205, attid: 1020500, num: 1 })
  // The answer to the password check is ignored here. A wrong password shows in the code that
  // BalancePay returns, which is what the tests compare.
  const pay = async (PaymentPassword = '246810') => {
    await command('CheckPaymentPassword', { PaymentPassword })
    return (await command<{ code: number }>('BalancePay', { id })).code
  }
  const due = async () =>
    (await command<PayHandleData>('Purchasing/GetPayHandleFirst', { orderid: id })).PayMoney
  // New orders are added at the end of the list, so the last one is the presale just ordered, as
  // long as a test places no other.
  const status = () => state.orders.at(-1)!.status
  return { state, command, service, balance, id, pay, due, status }
}

test('a presale is paid from the balance once, with the right password alone', async () => {
  const { balance, pay, due, status, command, id } = await withBalance(2000)
  expect(await due()).toBe(700)
  // A wrong password must give code 0 and leave the 2000 yen untouched. The right one then pays
  // 700, and a second try gives 0 again, so 1300 remain and not 600.
  expect(await pay('000000')).toBe(0)
  expect(balance()).toBe(2000)
  expect(await pay()).toBe(1)
  expect(await pay()).toBe(0)
  expect(balance()).toBe(1300)
  expect(status()).toBe(OrderStatus.paid)
  const info = await command<LegacyOrderInfo>('Purchasing/OrderInfo2', { id })
  expect(info).toMatchObject({
    OrderNumber: String(id + 10_000_000),
    PayMoneyShow: 'JPY 700',
    CanFirstPay: 0,
  })
})

test('a balance that is too small pays what it can, and a card the rest', async () => {
  const { balance, pay, due, status, service, id, state } = await withBalance(300)
  expect(await pay()).toBe(10)
  // The 300 yen leave the balance at once and lower what is due from 700 to 400, yet the order
  // stays unpaid until the card has paid the rest.
  expect([balance(), await due(), status()]).toEqual([0, 400, OrderStatus.unpaid])
  const page = await service.request(`/PurchasingPayment/StripeCardPay?id=${id}&StripeType=0`)
  // The first request only answers with a redirect. Its location holds the key of the checkout,
  // and posting there is the same as pressing the button.
  await service.request(page.headers.get('location')!, { method: 'POST' })
  expect(status()).toBe(OrderStatus.paid)
  // The record covers the whole payment and not just the card's 400 yen, so the share from the
  // balance can still be told apart.
  expect(state.payments.at(-1)!.paid).toMatchObject({ yen: 700, fromBalance: 300, secondWay: 'credit_card' })
})

test('an order given up gives back what the balance had paid ahead', async () => {
  const { balance, pay, command, id, status } = await withBalance(300)
  await pay()
  await command('Purchasing/CancelOrder', { id })
  // The balance was 0 after the first payment, so 300 proves that the part came back. It also
  // shows that a payment made in part can still be cancelled.
  expect([balance(), status()]).toEqual([300, OrderStatus.cancelled])
})

test('packages go home by the older commands: what the preview says is due, and coins are spent once', async () => {
  const { state, member, command } = startService()
  giveCoins(state, member, 500, ['Gift', '礼物', 'ギフト'])
  const coins = coinsOf(state, member)
  // A package that is in the warehouse already and isn't special, so that it can be sent in the
  // ordinary way.
  const pack = state.packages.find(
    ({ status, isSpecial }) => status === OrderStatus.warehoused && !isSpecial,
  )!
  const choice = {
    ids: pack.sn,
    expressid: 2,
    optional: '3',
    opids: pack.sn,
    useinte: 200,
    couponstr: '[]',
  }
  // The preview gets the very same choice as the order after it, so both have to arrive at the
  // same sum, with the 200 coins taken into account.
  const { PayMoney } = await command<ExpressPreview>('Purchasing/ChooeseExpressMoreInit3', choice)
  const { key: id } = await command<{ key: number }>('Purchasing/ChooeseExpressMore3', choice)
  const handle = () => command<PayHandleData>('Purchasing/GetPayHandleLast', { orderid: id })
  expect((await handle()).PayMoney).toBe(PayMoney)
  expect(coinsOf(state, member)).toBe(coins - 200)
  // A second order for the same package takes the place of the first.
  await command('Purchasing/ChooeseExpressMore3', choice)
  // The first order's 200 coins come back before the second spends its own; otherwise 400 would be
  // missing.
  expect(coinsOf(state, member)).toBe(coins - 200)
  // The handle still asks for the first order's id, which was replaced and now answers with code
  // 5.
  expect(await handle()).toMatchObject({ code: 5 })
})

// Each row is a state of the older list and a test that its orders must pass. The title shows the
// state's number.
test.each([
  [12, ({ CanFirstPay }: LegacyOrder) => CanFirstPay === 1],
  [10, ({ CanShowTrack }: LegacyOrder) => CanShowTrack === 1],
  [13, ({ CanFirstPay, CanDeleteOrder }: LegacyOrder) => !CanFirstPay && !CanDeleteOrder],
])('the older list shows the orders of state %i', async (typeid, fits) => {
  const { command } = startService()
  const { OrderInfoList } = await command<{ OrderInfoList: LegacyOrder[] }>('Purchasing/OrderList', {
    typeid,
  })
  // An empty list would pass the next check without proving anything, so there must be at least
  // one order.
  expect(OrderInfoList.length).toBeGreaterThan(0)
  // Comparing the misfits with an empty list makes a failure print the orders concerned.
  expect(OrderInfoList.filter(order => !fits(order))).toEqual([])
})
