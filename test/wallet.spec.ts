/*
 * Follows members through the wallet and the cashier: opening the wallet, topping it up, paying
 * from it, changing its password and allowing small payments without one. The tests act on the
 * page as a member would, and compare the result with the service's state, which they also prepare
 * directly before a page reads it. Most steps build on the balance, password or history left by
 * those before, so their order within a test matters.
 */
import type { Page } from '@playwright/test'
import { OrderStatus } from '../src/api/codes'
import { entryFor } from '../service/cart/sample'
import { balanceOf } from '../service/payments/balance'
import { dueOf } from '../service/payments/payables'
import { paymentOf } from '../service/payments/rules'
import { button, expect, settled, test, top } from './app'
import { leaveCardPage, payOnCardPage } from './paying'

/**
 * MEI and NOA are positions in state.accounts, and openAs takes the same numbers.
 */
const MEI = 0
const NOA = 1
const WALLET = '/dedidi/member/wallet/index'
const CASHIER = '/dedidi/member/pay/handle/handle'

/**
 * Without exact, a hint would also match longer hints that contain it, in any case of letters.
 */
const field = (page: Page, hint: string) => top(page).getByPlaceholder(hint, { exact: true })
/**
 * Only the fragment changes, so the document isn't loaded again and the app keeps what it has in
 * memory.
 */
const go = (page: Page, route: string) => page.evaluate(to => void (location.hash = to), route)

/**
 * A different third argument makes the two entries disagree, which tests the refusal; left out,
 * both are the same.
 */
async function choosePassword(page: Page, password: string, again = password) {
  await field(page, 'Enter payment password').fill(password)
  await field(page, 'Enter your payment password again').fill(again)
  await top(page).locator('.password-popup').getByRole('button', { name: 'Confirmed' }).tap()
}

/** Pays at the cashier, and goes back to the wallet. */
async function payInByCard(page: Page) {
  await top(page).getByRole('radio', { name: 'Credit card' }).tap()
  await button(page, 'Payment').tap()
  await payOnCardPage(page)
  await leaveCardPage(page)
}

test('a new member opens the wallet, pays in, pays from it, and finds every step in its records', async ({
  app,
  page,
}) => {
  // Two card payments and an order take longer than Playwright's usual 30 seconds allow for.
  test.setTimeout(60_000)
  const { state } = app
  const noa = state.accounts[NOA]!
  // A function, because the balance changes during the test and has to be read anew each time.
  const balance = () => balanceOf(state, noa.member.id).available
  // Without an address of her own, she has to enter one before she can ask for the code.
  noa.member.email = ''
  noa.cart = [entryFor(state, 50203, {}, { isCheck: true })]

  await app.openAs(NOA, WALLET)
  await field(page, 'Please enter your email address').fill('noa@home.example')
  await button(page, 'Acquire verification code').tap()
  await field(page, 'Enter code').fill('123456')
  await choosePassword(page, 'momiji', 'other')
  await expect(page.getByText('Wrong password')).toBeVisible()
  await choosePassword(page, 'momiji')
  await expect(page.getByText('Wallet successfully opened')).toBeVisible()
  expect(noa.member).toMatchObject({ email: 'noa@home.example', balancePayEnabled: 1 })

  await top(page).getByRole('radio', { name: '10,000 JPY' }).tap()
  await button(page, 'Recharge now').tap()
  await payInByCard(page)
  // The 10,000 paid in and 100 more, which the records list below as "System recharge".
  await expect(top(page).locator('.balance-card-sum')).toHaveText('10,100 JPY')

  await button(page, 'Custom').tap()
  const amount = field(page, 'Enter how much you wish to recharge')
  // One below the minimum of 50, so the refusal is tested right at its edge.
  await amount.fill('49')
  await button(page, 'Confirmed').tap()
  await expect(page.getByText('Minimum recharge amount 50 JPY')).toBeVisible()
  // Three digits after the point are taken as thousands, so 100.000 becomes 100000 when the field
  // is left.
  await amount.fill('100.000')
  await amount.blur()
  await expect(amount).toHaveValue('100000')
  await amount.fill('')
  // Typed key by key, because the field may react to each one. Two digits after the point are
  // decimals: the record below says +50, not +5,000.
  await amount.pressSequentially('50.00')
  await button(page, 'Confirmed').tap()
  await payInByCard(page)
  // The later payment comes first. \s also matches a no-break space between number and currency.
  await expect(top(page).locator('.record-row')).toContainText([/\+50\sJPY/, /\+10,000\sJPY/])

  await go(page, '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=0')
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await top(page)
    .getByRole('radio', { name: /^Balance JPY/ })
    .tap()
  await button(page, 'Payment').tap()
  await field(page, 'Enter payment password').fill('momiji')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/pay\/success/)

  await go(page, '/dedidi/member/wallet/record')
  const records = top(page).locator('.record-row')
  // The list is built after the order is paid, so balance() already lacks its price. Before it she
  // had 100 + 10,000 + 50 = 10,150, and the difference is the order's amount with a minus: a price
  // of 2,000 would leave 8,150 and give "-2,000 JPY".
  for (const [kind, text] of [
    ['Order history', `${(balance() - 10_150).toLocaleString('en')} JPY`],
    ['System recharge', '+100 JPY'],
    ['Charge history', '+50 JPY'],
  ] as const) {
    await top(page).getByRole('tab', { name: kind }).tap()
    await expect(records.first()).toContainText(text)
  }
})

test('a page for cards that shows nothing in the app is opened in the browser, and the way back asks', async ({
  app,
  page,
}) => {
  // Applies to this page only, so the window opened later gets the card page without the added
  // header.
  await page.route(/\/pay\/[\w-]{36}$/, async route => {
    const response = await route.fetch()
    // The answer stays as it was except for this header, which makes the browser refuse to show
    // the page in a frame.
    await route.fulfill({ response, headers: { ...response.headers(), 'x-frame-options': 'DENY' } })
  })
  await app.openAs(MEI, WALLET)
  await top(page).getByRole('radio', { name: '10,000 JPY' }).tap()
  await button(page, 'Recharge now').tap()
  await top(page).getByRole('radio', { name: 'Credit card' }).tap()
  await button(page, 'Payment').tap()
  const opened = page.waitForEvent('popup')
  await button(page, /Open it in your browser/).tap()
  const browser = await opened
  await browser.getByRole('button', { name: 'Pay' }).click()
  await expect(browser.getByText('Thank you')).toBeVisible()
  await browser.close()
  // Closing the other window isn't relied on to tell the app that the member is back, so the event
  // is sent by hand.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByRole('dialog')).toContainText('JPY 10,000')
  await page.getByRole('button', { name: 'Yes, show me' }).tap()
  await expect(top(page).locator('.balance-card-sum')).toHaveText('60,100 JPY')
})

test('a forgotten payment password is replaced by a code, a known one by itself', async ({ app, page }) => {
  const mei = app.state.accounts[MEI]!
  await app.openAs(MEI, WALLET)
  await button(page, 'Settings').tap()
  await button(page, 'Forgot your password?').tap()
  await button(page, 'Acquire verification code').tap()
  await field(page, 'Enter code').fill('123456')
  await choosePassword(page, 'sakura')
  await expect(page).toHaveURL(new RegExp(`${WALLET}$`))
  expect(mei.paymentPassword).toBe('sakura')

  await button(page, 'Settings').tap()
  await field(page, 'Enter your old password').fill('sakura')
  // Five characters, one too few; nothing else is filled in yet.
  await field(page, 'You must enter at least 6 characters').fill('short')
  await button(page, 'Confirmed').tap()
  await expect(top(page).getByText('Enter a password of 6 to 20 characters').first()).toBeVisible()
  await field(page, 'You must enter at least 6 characters').fill('momiji77')
  await field(page, 'Enter your password again').fill('momiji77')
  // The picture has to be there first: its letters are read from the state in the next step, where
  // the last entry is taken as the newest.
  await expect(top(page).locator('.picture-captcha img')).toBeVisible()
  await field(page, 'Enter the image verification code').fill(Object.values(app.state.letters).at(-1)!.text)
  const sent: string[] = []
  // push returns the new length, but only its effect counts here: each matching request is noted
  // once.
  page.on('request', request => request.url().includes('updatePaymentPassword') && sent.push(request.url()))
  await page.keyboard.press('Enter')
  await expect(page.getByText('Successfully modified')).toBeVisible()
  // A second Enter while the notice is still shown must not send the change again.
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(new RegExp(`${WALLET}$`))
  expect(sent, 'what was changed is not sent again').toHaveLength(1)
  expect(mei.paymentPassword).toBe('momiji77')
})

test('small payments go without a password once the server has stored it, and the cashier offers that', async ({
  app,
  page,
}) => {
  const mei = app.state.accounts[MEI]!
  // The cashier gets its payment from the history entry's state, not from the address. 9,000 lies
  // below the limit of 10,000 chosen later, so the payment qualifies.
  const buyFirstOrderInfo = { sn: '1', price: 9000, priceShow: 'JPY 9000' }
  await app.openAs(MEI, CASHIER, { ...settled, state: { buyFirstOrderInfo } })
  await top(page).getByText('Not switched on yet').tap()
  const allowed = top(page).getByRole('switch')
  app.fail({ path: '/app/member/smallPayConfig/set' })
  await allowed.tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  // The switch follows what the server has stored, not the tap: after the failure it is still off,
  // and the next tap tries again.
  await expect(allowed).not.toBeChecked()
  await allowed.tap()
  await top(page).getByRole('radio', { name: '10,000 JPY' }).tap()
  await expect(top(page)).toContainText('less than 10,000 JPY')
  expect(mei.smallPay).toEqual({ enabled: true, singleLimit: 10_000 })

  await button(page, 'Back').tap()
  await expect(top(page).getByRole('radio', { name: /^Password-free/ })).toBeVisible()
})

test('a member who tops up on the way finds the payment again, and pays it', async ({ app, page }) => {
  const { state } = app
  const mei = state.accounts[MEI]!
  // With payment from the balance switched off, choosing it at the cashier leads to opening the
  // wallet first.
  mei.member.balancePayEnabled = 0
  state.payWays.push('aliPay')
  // Runs before the app's own scripts on every load, so the function is there again after the
  // reload below. It settles the payment with a POST and reports whether the server accepted it.
  await page.addInitScript(() => {
    window.requestPayment = async (_, order) => (await fetch(`/pay/${order}`, { method: 'POST' })).ok
  })
  const order = state.orders.find(({ status, price }) => status === OrderStatus.unpaid && price < 10_000)!
  // The sum comes from the service's own rules, so the cashier is given what the server will ask
  // for.
  const price = dueOf(state, paymentOf(state, order.payment))
  const buyFirstOrderInfo = { sn: order.payment, price, priceShow: `JPY ${price}` }
  await app.openAs(MEI, CASHIER, { ...settled, state: { buyFirstOrderInfo } })
  const payFromBalance = async () => {
    await top(page)
      .getByRole('radio', { name: /^Balance JPY/ })
      .tap()
    await button(page, 'Payment').tap()
  }

  await payFromBalance()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await choosePassword(page, 'momiji')
  await button(page, 'Recharge now').tap()
  await top(page).getByRole('radio', { name: 'Alipay' }).tap()
  await button(page, 'Payment').tap()
  // This success belongs to the top-up; the order is still unpaid.
  await expect(page).toHaveURL(/pay\/success/)
  await page.reload()
  await expect(top(page)).toBeVisible()

  // One step back reaches the wallet and a second the first cashier, so the top-up's own cashier
  // is not met again on the way.
  await page.goBack()
  await expect(page).toHaveURL(new RegExp(WALLET))
  await page.goBack()
  await expect(top(page).locator('.cashier-sum')).toContainText(`JPY ${price.toLocaleString('en')}`)
  await payFromBalance()
  await field(page, 'Enter payment password').fill('momiji')
  await button(page, 'Payment confirmed').tap()
  await expect(page).toHaveURL(/pay\/success/)
  expect(order.status).toBe(OrderStatus.paid)
})
