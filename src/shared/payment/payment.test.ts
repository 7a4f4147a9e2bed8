/*
 * Plays a payment from the request to the page that the member ends on, with a stubbed fetch and a
 * stubbed payment app. Each test starts with the cashier above the wallet, sends a payment through
 * requestPayment and, if a message came, followPayment, then compares the whole stack of pages. So
 * it also shows what going back would lead to.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { PayType } from '@/api/codes'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { $store } from '@/store'
import { followPayment, type Payment, requestPayment } from './payment'

const CASHIER = '/dedidi/member/pay/handle/handle'
const CARD = '/dedidi/member/pay/handle/cardpay'
const SUCCESS = '/dedidi/member/pay/success'
const FAILED = '/dedidi/member/pay/failed'
const ORDERS = '/dedidi/pages/order/orderList'
const WALLET = '/dedidi/member/wallet/index'

// The wallet lies below so that a top-up without an answer has a page to go back to.
beforeEach(() => {
  pages.register(routes)
  pages.relaunch(WALLET)
  pages.push(CASHIER)
})

/**
 * An Error makes the call itself fail, as without a network. A Response body can be read only
 * once, so every case brings its own.
 */
const answer = (reply: Response | Error) =>
  vi.stubGlobal('fetch', async () => {
    if (reply instanceof Error) throw reply
    return reply
  })

/**
 * Follows the order that usePayMethods keeps: an empty message still goes on to followPayment, but
 * undefined means that requestPayment has already dealt with the lost answer.
 */
async function pay(payment: Partial<Payment>) {
  const whole: Payment = { sn: '7', price: 1000, payType: PayType.order, payWay: 'balance', ...payment }
  // Taken before the request, because the code later compares it with the top page to see whether
  // the member has left.
  const page = pages.top!
  const message = await requestPayment(whole, page)
  if (message !== undefined) await followPayment(whole, message, page)
}

/**
 * One string per page, bottom first: the path, then the query values without their names. The
 * order list with id=0 and isAwaited=1 ends in "0 1".
 */
const open = () => pages.all.map(({ route, query }) => [route.path, ...Object.values(query)].join(' '))

// The columns are the payment, the server's message, the app's answer and the pages left. The
// number after the success page is the kind of payment, but for a top-up it is isRecharge, 1. A
// failed app payment clears the stack, while the card page is laid over the cashier.
test.each<[string, Partial<Payment>, string, boolean | undefined, string[]]>([
  ['the balance', {}, '', undefined, [WALLET, `${SUCCESS} 0`]],
  ['a paid app', { payWay: 'aliPay' }, 'order', true, [WALLET, `${SUCCESS} 0`]],
  ['an app turned back from', { payWay: 'weChat', payType: 1 }, 'order', false, [`${FAILED} 1`]],
  ['balance and app', { payWay: 'combination', twoPayWay: 'weChat' }, '', true, [WALLET, `${SUCCESS} 0`]],
  [
    'a card',
    { payWay: 'credit_card' },
    'https://pay.example',
    undefined,
    [WALLET, CASHIER, `${CARD} https://pay.example`],
  ],
  [
    'an address that runs code',
    { payWay: 'credit_card' },
    'javascript:alert(1)',
    undefined,
    [WALLET, `${ORDERS} 0 1`],
  ],
  ['UnionPay without a page', { payWay: 'union_pay' }, '', undefined, [WALLET, `${ORDERS} 0 1`]],
  ['a top-up by app', { payWay: 'aliPay', payType: 2 }, 'order', true, [WALLET, `${SUCCESS} 1`]],
])('%s', async (_, payment, message, isPaid, left) => {
  window.requestPayment = isPaid === undefined ? undefined : async () => isPaid
  answer(Response.json({ code: 200, data: { message } }))
  await pay(payment)
  expect(open()).toEqual(left)
})

// The HTML page has status 200 but isn't JSON, so it counts as no answer: the payment may have
// worked. For a top-up, going back to the wallet is enough, so nothing replaces it.
test.each<[string, Partial<Payment>, Response | Error, string[]]>([
  ['nothing', {}, new TypeError('Failed to fetch'), [WALLET, `${ORDERS} 0 1`]],
  ['an error page', {}, new Response('<h1>Bad gateway</h1>'), [WALLET, `${ORDERS} 0 1`]],
  ['nothing for a top-up', { payType: 2 }, new TypeError('Failed to fetch'), [WALLET]],
])('after %s came back the member sees where to look, and no second try', async (_, payment, reply, left) => {
  answer(reply)
  await pay(payment)
  expect(open()).toEqual(left)
})

test.each([
  ['a bid among the running ones', false, '0'],
  ['goods bought at once among the won ones too', true, '1,2,3,5,6'],
])('when no answer came, the member sees %s', async (_, isBoughtNow, statuses) => {
  const order = { sn: '7', price: 1000, priceShow: '', payType: PayType.bid, isBoughtNow }
  // The payment itself doesn't say whether goods were bought at once; showPlace reads that from
  // the store.
  $store.commit('setBuyFirstOrderInfo', order)
  answer(new TypeError('Failed to fetch'))
  await pay({ payType: PayType.bid })
  expect(open()).toEqual([WALLET, `/dedidi/pages/myBidding/myBidding ${statuses} 1`])
})

// The code in the body refuses, not the HTTP status, which is 200 here. requestPayment throws such
// an error on, so no page changes and the member can try again.
test.each([500, 401])('after a refusal with %i the member stays at the cashier', async code => {
  answer(Response.json({ code, message: 'No' }))
  await expect(pay({})).rejects.toThrow('No')
  expect(open()).toEqual([WALLET, CASHIER])
})

// Each row would otherwise move the pages in its own way: to the success page, to the failed page,
// or back to the wallet.
test.each<[string, Partial<Payment>, Response | Error]>([
  ['has worked', {}, Response.json({ code: 200, data: {} })],
  ['was refused by its app', { payWay: 'aliPay' }, Response.json({ code: 200, data: { message: 'order' } })],
  ['got no answer', { payType: 2 }, new TypeError('Failed to fetch')],
])('who is elsewhere when a payment %s stays there', async (_, payment, reply) => {
  window.requestPayment = async () => false
  answer(reply)
  // Not awaited yet: pay runs up to its first await and so has noted the cashier as its page
  // before the stack changes.
  const paying = pay(payment)
  pages.stack([WALLET, ORDERS]) // by a notification, say, or since the login has expired
  await paying
  expect(open()).toEqual([WALLET, ORDERS])
})
