import type { Page } from '@playwright/test'
import { DeliveryStatus, OrderStatus } from '../src/api/codes'
import { entryFor } from '../service/cart/sample'
import { balanceOf } from '../service/payments/balance'
import { moveOn } from '../service/progress/steps'
import { button, expect, openOver, test, top } from './app'
import { payBy, payOnCardPage, typePaymentPassword } from './paying'

const MEI = 0
const MINE = '/dedidi/pages/wode1'
const CHECKOUT = '/dedidi/member/pay/ddown'
const ORDERS = '/dedidi/pages/order/orderList'

/** Phones end apps in the background. When the member comes back, the app starts anew. */
async function restart(page: Page) {
  await page.reload()
  await expect(top(page)).toBeVisible()
}

const yenIn = async (page: Page, selector: string) =>
  Number((await top(page).locator(selector).first().innerText()).replace(/\D/g, ''))

async function submit(page: Page) {
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
}

test('restarts at every step and lost answers, from the cart to the paid delivery', async ({ app, page }) => {
  test.setTimeout(120_000)
  const { state } = app
  const mei = state.accounts[MEI]!
  const spent = () => 50_000 - balanceOf(state, mei.member.id).available
  const { length: orders } = state.orders
  const { length: deliveries } = state.deliveries
  mei.cart = []

  // Into the cart, once.
  app.fail({ path: '/app/memberCart/addCart', as: 'unheard' })
  await app.openAs(
    MEI,
    '/dedidi/pages/goods-detail/index?id=50203&siteId=3&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F50203',
  )
  await button(page, 'Add to cart').tap()
  await expect(page.getByText('please look in “Shopping Cart” first')).toBeVisible()
  await restart(page)
  await top(page).locator('.product-bar-way').filter({ hasText: 'Cart' }).tap()
  await restart(page)
  expect(mei.cart).toMatchObject([{ quantity: 1 }])

  // The app ends while the order is on its way.
  await button(page, /^Submit order/).tap()
  await expect(top(page).getByText('I have read and agree')).toBeVisible()
  await restart(page)
  const priceOfOrder = await yenIn(page, '.checkout-bar-sum .sv-price')
  app.fail({ path: '/app/order/create', as: 'slow', seconds: 1 })
  const sent = page.waitForRequest(/order\/create/)
  await submit(page)
  await sent
  await page.waitForTimeout(100)
  await restart(page)
  await expect(page).toHaveURL(new RegExp(ORDERS))
  await expect(page.getByText('see here whether your order was placed')).toBeVisible()
  await expect(() => expect(state.orders).toHaveLength(orders + 1)).toPass()
  await restart(page)

  // It ends again on the page for cards, while the member confirms in the bank's app.
  const order = state.orders.at(-1)!
  const unpaid = top(page).locator('.order-card').filter({ hasText: order.sn })
  await unpaid.getByRole('button', { name: 'Order payment' }).tap()
  await button(page, 'Confirmed').tap()
  await restart(page)
  await payBy(page, 'Credit card')
  await payOnCardPage(page)
  await restart(page)
  await button(page, 'Back').tap()
  await expect(unpaid).toContainText('Paid')

  // Then a delivery, paid from the balance. That answer gets lost as well.
  for (const step of ['buy', 'receive', 'weigh']) moveOn(state, { sn: order.payment, step })
  await top(page).getByRole('tab', { name: 'Warehoused' }).tap()
  await unpaid.getByRole('button', { name: 'Order Merge Request' }).tap()
  await restart(page)
  await top(page).getByRole('checkbox', { name: order.package!, exact: true }).tap()
  await top(page).getByText('I Understand').tap()
  await button(page, 'Chose Delivery').tap()
  for (const isLost of [true, false]) {
    await top(page).getByRole('checkbox', { name: 'EMS', exact: true }).tap()
    await button(page, 'Next').tap()
    await top(page).getByRole('checkbox', { name: 'No reinforcement', exact: true }).tap()
    if (isLost) app.fail({ path: '/app/delivery/generatorDelivery', as: 'unheard' })
    await button(page, 'Next').tap()
    if (!isLost) break
    await expect(page.getByText('please look in')).toBeVisible()
    await restart(page)
  }
  const priceOfDelivery = await yenIn(page, '.payment-step-bar .sv-price')
  await payBy(page, /^Balance(?! and)/)
  app.fail({ path: '/app/pay/combinedPayment', as: 'unheard' })
  await typePaymentPassword(page)
  await expect(page.getByText('see here whether it is paid')).toBeVisible()
  await restart(page)

  expect(state.orders.slice(orders)).toMatchObject([{ status: OrderStatus.sent }])
  expect(state.payments.find(({ sn }) => sn === order.payment)).toMatchObject({
    paid: { way: 'credit_card', yen: priceOfOrder },
  })
  expect(state.deliveries.slice(deliveries)).toMatchObject([{ status: DeliveryStatus.toBePacked }])
  expect(spent()).toBe(priceOfDelivery)
})

for (const [what, id, buy] of [
  ['goods from the cart', 50203, 'cart'],
  ['goods bought at once', 50102, 'Buy Now'],
  ['a bid', 503169, 'Bid Auction'],
] as const)
  test(`a restart while the app says that it has ordered leads to the order: ${what}`, async ({
    app,
    page,
  }) => {
    const { state } = app
    state.accounts[MEI]!.cart = [entryFor(state, 50203, {}, { isCheck: true })]
    const { length } = [...state.orders, ...state.bids]
    const shop = `id=${id}&isEsProduct=true&url=${encodeURIComponent(`https://shop.example/${id}`)}`
    if (buy === 'cart') {
      await app.openAs(MEI, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)
    } else if (buy === 'Buy Now') {
      await app.openAs(MEI, `/dedidi/pages/goods-detail/index?siteId=102&${shop}`)
      await button(page, /^buy now/i).tap()
    } else {
      await app.openAs(MEI, `/dedidi/pages/goods-detail/bidding?siteId=125&${shop}`)
      await button(page, buy).tap()
      const sheet = top(page).locator('.bid-sheet')
      await sheet.getByLabel('My Bid').fill('1500')
      await sheet.getByRole('button', { name: buy }).tap()
    }
    await submit(page)
    await expect(page.getByText('Order Successful')).toBeVisible()
    await restart(page)
    await expect(page).toHaveURL(/orderList|myBidding/)
    expect([...state.orders, ...state.bids]).toHaveLength(length + 1)
  })

/** The connection breaks during a call. It reaches the server only when the answer of this function is called. */
async function breakOff(page: Page, path: string) {
  let arrive = () => {}
  await page.route(path, async route => {
    const request = route.request()
    const sent = { method: 'POST', headers: request.headers(), body: request.postData() }
    arrive = () => void fetch(request.url(), sent)
    await route.abort()
  })
  return () => arrive()
}

test('an order that comes after the connection has broken shows by itself', async ({ app, page }) => {
  const { state } = app
  state.accounts[MEI]!.cart = [entryFor(state, 50203, {}, { isCheck: true })]
  const { length } = state.orders
  await app.openAs(MEI, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)
  const arrive = await breakOff(page, '**/app/order/create')
  await submit(page)
  await expect(page.getByText('It may take a moment')).toBeVisible()
  const cards = top(page).locator('.order-card')
  await expect(cards.first()).toBeVisible()
  arrive()
  await expect.poll(() => state.orders.length).toBe(length + 1)
  await expect(cards.filter({ hasText: state.orders.at(-1)!.sn })).toBeVisible()
})

const SUBSCRIPTIONS = '/dedidi/pages/goods-subscribe/subscribe-setting'

async function fillSubscription(page: Page) {
  await button(page, 'Create Subscription').tap()
  await top(page).getByRole('radio', { name: 'Mercari', exact: true }).tap()
  await top(page).getByPlaceholder('Keyword', { exact: true }).fill('急須')
  await top(page).getByRole('radio', { name: /^30/ }).tap()
}

test('after a subscription that was paid by card, a new form asks nothing about it', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, SUBSCRIPTIONS)
  await fillSubscription(page)
  await top(page).getByRole('radio', { name: 'Credit card' }).tap()
  await button(page, 'Subscribe Now').tap()
  await payOnCardPage(page)
  await app.open(SUBSCRIPTIONS)
  await fillSubscription(page)
})

test('a subscription whose payment arrives late shows by itself', async ({ app, page }) => {
  await app.openAs(MEI, SUBSCRIPTIONS)
  await fillSubscription(page)
  const arrive = await breakOff(page, '**/app/pay/combinedPayment')
  await top(page)
    .getByRole('radio', { name: /^Balance(?! and)/ })
    .tap()
  await button(page, 'Subscribe Now').tap()
  await typePaymentPassword(page)
  await expect(page.getByText('see here whether it is paid')).toBeVisible()
  await expect(page.locator('.page')).toHaveCount(1)
  await expect(top(page).locator('.subscription-card').first()).toBeVisible()
  arrive()
  await expect(top(page).getByText('急須')).toBeVisible()
})

test('without a password only the sum on the button is taken', async ({ app, page }) => {
  const { state } = app
  const mei = state.accounts[MEI]!
  mei.smallPay = { enabled: true, singleLimit: 20_000 }
  mei.cart = [entryFor(state, 50203, {}, { isCheck: true })]
  await app.openAs(MEI, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)
  await top(page).getByText('I have read and agree').tap()
  mei.cart[0]!.quantity = 3 // on another phone
  await button(page, 'Password-free payment').tap()
  await expect(top(page).getByText('The price has changed while you ordered')).toContainText(/2,?360/)
  expect(balanceOf(state, mei.member.id).available).toBe(50_000)
})

test('without a password a subscription takes no other sum than its form shows', async ({ app, page }) => {
  const { state } = app
  const mei = state.accounts[MEI]!
  mei.smallPay = { enabled: true, singleLimit: 20_000 }
  await page.route('**/subscribe/getComboInfo', async route => {
    const response = await route.fetch()
    const text = (await response.text()).replace('"comboPrice":300', '"comboPrice":100') // of yesterday
    await route.fulfill({ response, body: text })
  })
  await app.openAs(MEI, '/dedidi/pages/goods-subscribe/create-subscribe?status=0')
  await top(page).getByRole('radio', { name: 'Mercari', exact: true }).tap()
  await top(page).getByPlaceholder('Keyword', { exact: true }).fill('急須')
  await top(page)
    .getByRole('radio', { name: /100.*JPY/ })
    .tap()
  await top(page).getByRole('radio', { name: 'Password-free' }).tap()
  await button(page, 'Subscribe Now').tap()
  await expect(top(page).getByText('The price has changed while you ordered')).toContainText(/100.*300/)
  expect(balanceOf(state, mei.member.id).available).toBe(50_000)
  await payBy(page, 'Password-free')
  await expect(page).toHaveURL(/pay\/success/)
  expect(balanceOf(state, mei.member.id).available).toBe(49_700)
})

test('who comes back from the page for cards after a restart is asked, before paying in twice', async ({
  app,
  page,
}) => {
  const balance = () => balanceOf(app.state, app.state.accounts[MEI]!.member.id).available
  await app.openAs(MEI, MINE)
  const cashier = '/dedidi/member/pay/handle/handle2?money=1500'
  await openOver(page, [MINE, '/dedidi/member/wallet/index', cashier])
  await payBy(page, 'Credit card')
  await payOnCardPage(page)
  await restart(page)
  await button(page, 'Back').tap()
  const answer = page.getByRole('button', { name: 'Yes, show me' })
  await expect(answer).toBeVisible()
  await restart(page) // That is no answer.
  await answer.tap()
  await expect(top(page).getByRole('heading', { name: 'My Wallet' })).toBeVisible()
  expect(balance()).toBe(51_500)
})
