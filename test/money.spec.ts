/*
 * Checks that an order is placed once and paid once, even if calls fail on the way or the member
 * taps twice. `deeds` holds what a member would do on each page, and the last tests repeat these
 * deeds until the order is paid. Each round sets one fault, fills the cart and then compares
 * orders and balance in the server's state with what they were before.
 */
import type { Page } from '@playwright/test'
import { entryFor } from '../service/cart/sample'
import { balanceOf } from '../service/payments/balance'
import type { Fault } from '../service/progress/operator'
import type { State } from '../service/state'
import { expect, test } from './app'

const MEI = 0
const CHECKOUT = '/dedidi/member/pay/ddown'
const CASHIER = '/dedidi/member/pay/handle/handle'
const ORDERS = '/dedidi/pages/order/orderList'
const LOGIN = '/member/user/login'

/** The calls between the cart and the paid order that change something on the server. */
const writing = ['/app/order/create', '/app/service/fee/append/add', '/app/pay/combinedPayment']
/**
 * These calls change nothing on the server. They are only broken with garbled replies, while the
 * writing ones meet every kind of fault.
 */
const reading = [
  '/app/order/preCreate',
  '/app/member/canUseCouponList',
  '/app/pay/method',
  '/app/dictBiz/byName?name=pay_method',
  '/app/member/getMemberDetail',
]

/**
 * Changes the hash only, so the app moves to the route without a reload and keeps what it has in
 * memory. `void` keeps the new value from being sent back to the test.
 */
const go = (page: Page, route: string) => page.evaluate(to => void (location.hash = to), route)

/** What a member does on each page that may come next, also after a failure. */
function deeds(page: Page): Record<string, () => Promise<unknown>> {
  // Pages that lie beneath another are inert, so this is the one the member can use.
  const top = page.locator('.page:not([inert])')
  // The short limit makes a tap fail soon when its target isn't there, so that the surrounding
  // loop can look at the page again.
  const tap = (selector: string, hasText?: string | RegExp) =>
    top.locator(selector).filter({ hasText }).first().tap({ timeout: 1000 })
  const retry = top.getByRole('button', { name: 'Refresh' })
  const password = top.getByPlaceholder('Enter payment password')

  return {
    async [CHECKOUT]() {
      if (await retry.isVisible()) return retry.tap()
      // Ticked only while it is unticked, since a second visit would otherwise take the consent
      // away.
      if (await top.locator('.agreed-article [aria-checked=false]').isVisible())
        await tap('.agreed-article .van-checkbox')
      await tap('.checkout-bar .van-button:enabled', 'Submit order')
    },
    async [CASHIER]() {
      if (await retry.isVisible()) return retry.tap()
      // An earlier try may have left the password box open. The way to pay is only chosen when it
      // isn't.
      if (!(await password.isVisible())) {
        await tap('.pay-way-list .van-radio', /^Balance(?! and)/)
        await tap('.sv-bar .van-button', 'Payment')
      }
      await password.fill('246810', { timeout: 1000 })
      await tap('.password-box button', 'Payment confirmed')
    },
    async [ORDERS]() {
      if (!(await top.locator('.pay-order').isVisible()))
        await tap('.order-card .van-button--primary', 'Order payment')
      await tap('.pay-order .van-button')
    },
    /** They sign in again, and look whether their order is there. */
    async [LOGIN]() {
      // Stands for a new sign-in of the first account. It goes to the orders and not to the
      // checkout, as the order may have been placed before the session ended.
      await page.evaluate(() => localStorage.setItem('membertoken', '"token-of-0"'))
      await go(page, ORDERS)
    },
  }
}

test('a payment without a password that is refused leads to the cashier, a lost one to the order', async ({
  app,
  page,
}) => {
  const account = app.state.accounts[MEI]!
  // The limit lies well above the price of these goods, so the payment without a password is
  // offered.
  account.smallPay = { enabled: true, singleLimit: 20_000 }
  // With `code` the server refuses, so the order stays at 8 and the cashier comes next. With
  // `unheard` it is paid, at 10, and only the answer is lost, so the member is shown the orders
  // and not asked to pay again.
  for (const [as, route, status] of [
    ['code', CASHIER, 8],
    ['unheard', ORDERS, 10],
  ] as const) {
    account.cart = [entryFor(app.state, 50203, {}, { isCheck: true })]
    app.fail({ path: '/app/pay/combinedPayment', as })
    await app.openAs(MEI, `${CHECKOUT}?isBuyNow=0&as=${as}`)
    await page.getByText('I have read and agree').tap()
    await page.getByRole('button', { name: 'Password-free payment' }).tap()
    await expect(page).toHaveURL(new RegExp(route))
    expect(app.state.orders.at(-1)!.status).toBe(status)
  }
})

test('two quick taps and the back key place one order, and lead to its payment', async ({ app, page }) => {
  const { state } = app
  state.accounts[MEI]!.cart = [entryFor(state, 50203, {}, { isCheck: true })]
  const { length: ordered } = state.orders
  await app.openAs(MEI, '/dedidi/pages/pay/dcart')
  await page.getByRole('button', { name: 'Submit order' }).tap()
  await page.getByText('I have read and agree').tap()
  // The slow answer leaves a second in which the second tap and the back key fall while the order
  // is being placed.
  app.fail({ path: '/app/order/create', as: 'slow', seconds: 1 })
  // The spot is measured once and tapped by its coordinates, because a tap on the locator would
  // wait for the button to be ready again.
  const { x, y } = (await page.locator('.checkout-bar .van-button').boundingBox())!
  await page.touchscreen.tap(x + 9, y + 9)
  await page.touchscreen.tap(x + 9, y + 9)
  await page.goBack()
  await expect(page).toHaveURL(new RegExp(CASHIER))
  expect(state.orders).toHaveLength(ordered + 1)
})

test('photos whose answer got lost are in the price that the member sees', async ({ app, page }) => {
  app.state.accounts[MEI]!.cart = [entryFor(app.state, 50203, {}, { isCheck: true })]
  await app.openAs(MEI, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)
  await page.getByText('Added Services').tap()
  await page.getByRole('switch').tap()
  await page.getByRole('button', { name: 'Photos of the packed item' }).tap()
  await page.locator('.served-goods .van-checkbox').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  // The photos are stored though the page hears nothing of it. The price has to include their 300
  // yen, and the member is told that something went wrong.
  app.fail({ path: '/app/memberCart/updateProductServiceFee', as: 'unheard' })
  await page.getByRole('button', { name: 'Total: 300 Yen' }).tap()
  await expect(page.locator('.checkout-bar-sum')).toContainText('JPY 2,660')
  await expect(page.getByText('That did not work')).toBeVisible()
})

/**
 * Only differences between two calls are used, so the 50,000 cancels out and need not be the true
 * starting balance.
 */
const spent = (state: State, owner: number) => 50_000 - balanceOf(state, owner).available

for (const as of ['code', 'expired', 'lost', 'garbage', 'slow', 'unheard'] satisfies Fault['as'][])
  test(`one order, paid once, whatever call goes wrong: ${as}`, async ({ app, page }) => {
    // Each path is a whole purchase, and one test goes through three of them, or eight with
    // garbled replies.
    test.setTimeout(120_000)
    const { state } = app
    const account = state.accounts[MEI]!
    const { id } = account.member
    await app.openAs(MEI, '/dedidi/pages/pay/dcart')
    const doing = deeds(page)

    for (const path of as === 'garbage' ? [...reading, ...writing] : writing) {
      const { length: ordered } = state.orders
      // Taken anew in each round, as the balance goes down with every order that is paid.
      const before = spent(state, id)
      account.cart = [
        entryFor(state, 50203, {}, { isCheck: true, productServiceFeeVOS: [{ serviceFeeId: 1 }] }),
      ]
      app.fail({ path, as, seconds: 1, message: `No ${as}` })
      await go(page, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)

      const made = () => state.orders.slice(ordered)
      // Each pass does one deed for the page that is on top and then checks the orders. A deed
      // that throws, or an order that isn't paid yet, leads to another pass after 250 ms. From the
      // list of orders it returns to the checkout only when this round has made no order.
      await expect(async () => {
        const route = new URL(page.url()).hash.slice(1).split('?')[0]!
        if (route === ORDERS && !made().length) await go(page, `${CHECKOUT}?isBuyNow=0&isBuyForMe=0`)
        else await doing[route]?.()
        expect(made().map(({ status }) => status)).toEqual([10])
      }, path).toPass({ intervals: [250], timeout: 20_000 })

      // Leaves time for a late second order or payment to arrive before they are counted.
      await page.waitForTimeout(300)
      expect(made(), path).toHaveLength(1)
      // The parts add up to 2660, the sum that the checkout shows with photos in the test above.
      expect(spent(state, id) - before, path).toBe(2160 + 200 + 300)
      // A fault counts down as it strikes. If it were not at 0, the path was not called and the
      // round would have proven nothing.
      expect(state.faults.at(-1)!.times, `${path} was called`).toBe(0)
    }
  })
