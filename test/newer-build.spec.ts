/*
 * Checks that a payment can be finished, and its success shown, when the files of the running
 * build vanish from the server midway. Each case has a route, a `begin` that leads up to the
 * payment and a `pay` that completes it. The files are cut off between the two, so whatever `pay`
 * needs must have been loaded by then.
 */
import type { Page } from '@playwright/test'
import { OrderStatus } from '../src/api/codes'
import { entryFor } from '../service/cart/sample'
import type { State } from '../service/state'
import { button, expect, test, top } from './app'
import { payBy, payFromBalance, typePaymentPassword } from './paying'

const MEI = 0
const CHECKOUT = '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=0'
const agree = (page: Page) => top(page).getByText('I have read and agree').tap()

type Deed = (page: Page, state: State) => Promise<void>

for (const [what, route, begin, pay] of [
  ['an order, without a password', CHECKOUT, agree, page => button(page, 'Password-free payment').tap()],
  [
    'an order, at the cashier',
    CHECKOUT,
    agree,
    async page => {
      await button(page, 'Submit order').tap()
      await payFromBalance(page)
    },
  ],
  [
    'a delivery',
    '/dedidi/pages/order/consolidation/index',
    async (page, { packages }) => {
      // The package is taken from the server's state, since its number is the name of its
      // checkbox.
      const { sn } = packages.find(({ status }) => status === OrderStatus.warehoused)!
      await top(page).getByRole('checkbox', { name: sn, exact: true }).tap()
      await top(page).getByText('I Understand').tap()
      await button(page, 'Chose Delivery').tap()
      // `begin` may only end when the next page is there, because its files could not be fetched
      // any more.
      await expect(top(page).getByRole('checkbox', { name: 'EMS', exact: true })).toBeVisible()
    },
    async page => {
      // Two steps follow each other, the way of sending and then the packing, each with its own
      // Next.
      for (const choice of ['EMS', 'No reinforcement']) {
        await top(page).getByRole('checkbox', { name: choice, exact: true }).tap()
        await button(page, 'Next').tap()
      }
      await payFromBalance(page)
    },
  ],
  [
    'an older order',
    '/dedidi/member/order/dlist?state=12',
    page => button(page, 'Order payment').first().tap(),
    async page => {
      await payBy(page, 'Payment from balance')
      await typePaymentPassword(page)
    },
  ],
] satisfies [string, string, Deed, Deed][])
  test(`who pays is told so, though a newer build has taken the place of this one: ${what}`, async ({
    app,
    page,
  }) => {
    const mei = app.state.accounts[MEI]!
    mei.cart = [entryFor(app.state, 50203, {}, { isCheck: true })]
    // The title of the case decides this: only the first one contains “without”, so the others
    // have to type the password.
    mei.smallPay = { enabled: what.includes('without'), singleLimit: 20_000 }
    // Counted before anything is paid, as the sample state may hold paid payments already. Just
    // one may be added.
    const paid = app.state.payments.filter(payment => payment.paid).length
    await app.openAs(MEI, route)
    await begin(page, app.state)
    // From here on each request for an asset gets a 404, as it would after a newer build has
    // replaced the files.
    await page.route('**/assets/**', file => file.fulfill({ status: 404 }))
    await pay(page)
    await expect(top(page).getByText('Payment successful')).toBeVisible()
    await expect(page.getByText('That did not work')).toBeHidden()
    expect(app.state.payments.filter(payment => payment.paid)).toHaveLength(paid + 1)
  })
