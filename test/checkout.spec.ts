/*
 * Leads orders and bids through confirmation and payment: by balance, card, payment app or without
 * a password. Helpers carry the common steps: `submit` agrees and orders, `pay` or
 * `payFromBalance` settles, and `lastPayment` with `ordersOf` finds the result in the service's
 * state. What the page claims is mostly compared with that state. Some tests change the state
 * halfway, as if another phone had acted, so they must first wait until the page has got that far.
 */
import type { Page } from '@playwright/test'
import type { BidRequest } from '../src/api/dp'
import { BidStatus, OrderStatus } from '../src/api/codes'
import { balanceOf } from '../service/payments/balance'
import type { Payment } from '../service/payments/rules'
import type { State } from '../service/state'
import { expect, settled, test, top } from './app'
import { payOnCardPage } from './paying'

const MEI = 0
const CART = '/dedidi/pages/pay/dcart'
const CONFIRMATION = '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=0'
const CASHIER = '/dedidi/member/pay/handle/handle'

const button = (page: Page, name: string | RegExp) => top(page).getByRole('button', { name })
const goods = (page: Page, name: string) => top(page).locator('.checkout-goods').filter({ hasText: name })
const title = (page: Page, name: string) => top(page).getByRole('heading', { name })

/**
 * Takes the newest payment by its place in the list, so it must be called after the order was
 * submitted and before another one is.
 */
const lastPayment = ({ payments }: State): Payment => payments.at(-1)!
/**
 * One payment can cover several orders, such as the two from the cart; they are tied to it by its
 * `sn`.
 */
const ordersOf = ({ orders }: State, { sn }: Payment) => orders.filter(({ payment }) => payment === sn)
/**
 * Assumes that MEI starts with 50,000 yen: with 31,140 left, 18,860 were spent. It doesn't fit a
 * test that adds money to the wallet.
 */
const spent = (state: State) => 50_000 - balanceOf(state, state.accounts[MEI]!.member.id).available

/** The price of the teapot has changed since it was put into the cart. A dialog says so once. */
const acceptPrices = (page: Page) => button(page, 'Continue with Order').tap()

/**
 * For one use per confirmation page, since a second call would tap the agreement again. The
 * button's name differs when no password is needed.
 */
async function submit(page: Page, name = 'Submit order') {
  await top(page).getByText('I have read and agree').tap()
  await button(page, name).tap()
}

/**
 * Looks in the bar alone, because a name given as text also matches longer ones such as "Payment
 * confirmed".
 */
const pay = (page: Page) => top(page).locator('.sv-bar').getByRole('button', { name: 'Payment' }).tap()

/**
 * Enters the passwords in turn into the same prompt. It doesn't wait for an outcome, so the caller
 * checks what the last one led to.
 */
async function payFromBalance(page: Page, ...passwords: string[]) {
  // The pattern leaves out "Balance and card", which begins with the same word.
  await top(page)
    .getByRole('radio', { name: /^Balance(?! and)/ })
    .tap()
  await pay(page)
  for (const password of passwords) {
    await top(page).getByPlaceholder('Enter payment password').fill(password)
    await button(page, 'Payment confirmed').tap()
  }
}

test('from the cart, with photos, a remark and two coupons, to the paid order', async ({ app, page }) => {
  const { state } = app
  await app.openAs(MEI, CART)
  await button(page, 'Submit order').tap()
  await acceptPrices(page)
  const teapot = goods(page, 'Tokoname')
  await teapot.getByPlaceholder('You can enter product notes').fill('Please wrap it well')
  await teapot.getByText('Added Services').tap()
  await top(page).locator('.service-switch').tap()
  await button(page, 'Photos of the unpacked item').tap()
  await top(page).locator('.served-goods').getByText('Tokoname').tap()
  await button(page, 'Confirmed').tap()
  await button(page, 'Total: 500 Yen').tap()
  await expect(teapot).toContainText('Selected 1 item JPY 500')
  // The remark was typed before the services were chosen, so this shows that the choice does not
  // wipe it.
  await expect(teapot.getByPlaceholder('You can enter product notes')).toHaveValue('Please wrap it well')

  await top(page).getByText('Select Coupon').tap()
  // More than one coupon can carry this name; the first will do.
  await top(page).getByRole('checkbox', { name: '500 yen off' }).first().tap()
  // The whole coupon can be tapped, also its words.
  await top(page).getByRole('heading', { name: 'Free handling' }).tap({ force: true })
  await top(page).locator('.coupon-sheet').getByRole('button', { name: 'Confirm' }).tap()
  await expect(top(page).getByText('Total discount: JPY 800')).toBeVisible()
  // The goods come to 19,160, the photos add 500 and the coupons take off 800 (500 and 300 for
  // handling), which leaves 18,860.
  await expect(top(page).locator('.checkout-bar-sum')).toContainText('JPY 18,860')

  await submit(page)
  await expect(title(page, 'Order payment')).toBeVisible()
  await payFromBalance(page, '000000')
  await expect(page.getByText('Wrong payment password')).toBeVisible()
  // The prompt stays open after a wrong password, so the right one goes straight in. Calling
  // `payFromBalance` again would start from the choice of the way to pay.
  await top(page).getByPlaceholder('Enter payment password').fill('246810')
  await button(page, 'Payment confirmed').tap()
  await expect(title(page, 'Payment successful')).toBeVisible()

  const payment = lastPayment(state)
  expect(payment).toMatchObject({ status: 'paid', paid: { way: 'balance', yen: 18_860 } })
  expect(spent(state)).toBe(18_860)
  // The cart became two orders under one payment, and the remark belongs to the teapot's order
  // alone.
  expect(ordersOf(state, payment).map(({ remark, status }) => [remark, status])).toEqual([
    ['', OrderStatus.paid],
    ['Please wrap it well', OrderStatus.paid],
  ])
  await button(page, 'View Order').tap()
  await expect(page).toHaveURL(/orderList\?id=0$/)
  // Going back from the list must lead to the member's page and not into the finished payment.
  await page.goBack()
  await expect(page).toHaveURL(/wode1$/)
})

test('a coupon that was used on another phone is let go, with its discount', async ({ app, page }) => {
  const { state } = app
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await top(page).getByText('Select Coupon').tap()
  await top(page).getByRole('checkbox', { name: '500 yen off' }).first().tap()
  await top(page).locator('.coupon-sheet').getByRole('button', { name: 'Confirm' }).tap()
  const discount = top(page).getByText('Total discount: JPY')
  await expect(discount).toContainText('500')
  // A coupon counts as used once it is tied to a payment, so all of them are tied to one that was
  // paid earlier. The page has already offered them and learns of it on submitting.
  const paid = state.payments.find(({ status }) => status === 'paid')!
  for (const coupon of state.coupons) coupon.payment = paid.sn
  await submit(page)
  await expect(page.getByText('These coupons can’t be used here')).toBeVisible()
  await expect(discount).not.toContainText('500')
  // The agreement is still ticked from the first attempt, so only the button is tapped.
  await button(page, 'Submit order').tap()
  await expect(title(page, 'Order payment')).toBeVisible()
})

test('by card, where the service’s own page tells the outcome', async ({ app, page }) => {
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await submit(page)
  await top(page).getByRole('radio', { name: 'Credit card' }).tap()
  await pay(page)
  await payOnCardPage(page)
  expect(lastPayment(app.state)).toMatchObject({ status: 'paid', paid: { way: 'credit_card' } })
  // The card pays everything, so the balance is untouched.
  expect(spent(app.state)).toBe(0)

  // The service knows, so nobody is asked.
  await button(page, 'Back').tap()
  await expect(page).toHaveURL(/orderList/)
})

test('who pays what was paid on another phone is led to the order', async ({ app, page }) => {
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await submit(page)
  // The payment exists once this title shows; before that, `lastPayment` would find an older one.
  await expect(title(page, 'Order payment')).toBeVisible()
  const payment = lastPayment(app.state)
  payment.status = 'paid'
  // The payment and its orders are marked by hand, without taking money, so anything spent later
  // would come from paying twice.
  for (const order of ordersOf(app.state, payment)) order.status = OrderStatus.paid
  await payFromBalance(page, '246810')
  await expect(page.getByText('This is paid already')).toBeVisible()
  await expect(page).toHaveURL(/orderList/)
  expect(spent(app.state)).toBe(0)
})

test('a card page that leads back says “paid” only when the service does', async ({ app, page }) => {
  // The route below reads this at each visit, so changing it later turns the same card page
  // honest.
  let isHonest = false
  await page.route(/\/pay\/[\w-]{36}$/, async route => {
    // The POST is what tells the service that the card was charged. Without it the page still
    // leads to the success address, but the service knows of no payment.
    if (isHonest) await route.fetch({ method: 'POST' })
    // The app stands under both addresses.
    const home = isHonest ? '/h5/newApp/' : '/'
    const body = `<script>location = '${home}#/dedidi/member/pay/success?payType=0'</script>`
    await route.fulfill({ contentType: 'text/html', body })
  })
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await submit(page)
  await top(page).getByRole('radio', { name: 'Credit card' }).tap()
  await pay(page)
  // The success address alone convinces nobody: the app asks, and "Not yet" leads back to the
  // payment, which can then be tried again.
  await page.getByRole('button', { name: 'Not yet' }).tap()
  await expect(title(page, 'Order payment')).toBeVisible()

  isHonest = true
  await pay(page)
  await expect(title(page, 'Payment successful')).toBeVisible()
  expect(lastPayment(app.state)).toMatchObject({ status: 'paid' })
})

test('without a password, up to the member’s own limit', async ({ app, page }) => {
  // One yen above the 19,160 the goods cost, so this order just fits under the limit and is paid
  // without the payment page.
  app.state.accounts[MEI]!.smallPay = { enabled: true, singleLimit: 19_161 }
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await submit(page, 'Password-free payment')
  await expect(title(page, 'Payment successful')).toBeVisible()
  expect(lastPayment(app.state)).toMatchObject({ status: 'paid', paid: { way: 'small_amount_no_pwd' } })
})

test('balance and card share what the balance can’t pay', async ({ app, page }) => {
  const { state } = app
  // The price alone is above the 50,000 in the balance, so the balance can't cover it even before
  // the fees.
  const dear = state.orders.find(({ price }) => price > 50_000)!
  const sum = dear.price + dear.fees.handling + dear.fees.shipping + dear.fees.writing
  // The payment page is opened directly here, so the test hands over what it needs about the
  // order, with the sum including all fees.
  const buyFirstOrderInfo = { sn: dear.payment, price: sum, priceShow: `JPY ${sum}` }
  await app.openAs(MEI, CASHIER, { ...settled, state: { buyFirstOrderInfo } })
  await top(page).getByRole('radio', { name: 'Balance and card' }).tap()
  await pay(page)
  await top(page).locator('.second-way').getByRole('radio', { name: 'Credit card' }).tap()
  await button(page, 'Confirmed').tap()
  await top(page).getByPlaceholder('Enter payment password').fill('246810')
  await button(page, 'Payment confirmed').tap()
  await expect(page.frameLocator('.web-view iframe').getByRole('button', { name: 'Pay' })).toBeVisible()
  // The password alone must not take the balance's share. It is taken when the card has paid too,
  // and then the whole 50,000 goes.
  expect(spent(state), 'going back pays nothing from the balance').toBe(0)
  await payOnCardPage(page)
  expect(spent(state)).toBe(50_000)
  expect(dear.status).toBe(OrderStatus.paid)
})

for (const isPaid of [true, false])
  test(`a payment app that is ${isPaid ? 'used' : 'turned back from'}`, async ({ app, page }) => {
    app.state.payWays.push('aliPay')
    // Puts a payment app in place before the page's own scripts run. It reports success only if it
    // is used and the service accepts the payment. `isPaid` is passed as an argument because the
    // function runs in the browser and can't see the test's variables.
    await page.addInitScript(pays => {
      window.requestPayment = async (_, order) =>
        pays && (await fetch(`/pay/${order}`, { method: 'POST' })).ok
    }, isPaid)
    await app.openAs(MEI, CONFIRMATION)
    await acceptPrices(page)
    await submit(page)
    await top(page).getByRole('radio', { name: 'Alipay' }).tap()
    await pay(page)
    await expect(title(page, isPaid ? 'Payment successful' : 'Payment failed').last()).toBeVisible()
    expect(lastPayment(app.state).status).toBe(isPaid ? 'paid' : 'open')
  })

test('a browser says that it has no payment app, and asks for nothing', async ({ app, page }) => {
  app.state.payWays.push('weChat')
  await app.openAs(MEI, CONFIRMATION)
  await acceptPrices(page)
  await submit(page)
  await top(page).getByRole('radio', { name: 'WeChat Pay' }).tap()
  await pay(page)
  await expect(page.getByText('This device has no app for it')).toBeVisible()
  // No checkout was started with the service, so no payment is left hanging.
  expect(app.state.checkouts).toEqual({})
})

test('a product bought at once, with photos', async ({ app, page }) => {
  // Counted beforehand, because buying at once must neither add to the cart nor take from it.
  const lines = app.state.accounts[MEI]!.cart.length
  const product = 'id=50102&siteId=102&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F50102'
  await app.openAs(MEI, `/dedidi/pages/goods-detail/index?${product}`)
  await button(page, 'Buy Now').tap()
  await top(page).getByText('Added Services').tap()
  await top(page).locator('.service-switch').tap()
  await button(page, 'Photos of the packed item').tap()
  await top(page).locator('.served-goods .van-checkbox').tap()
  await button(page, 'Confirmed').tap()
  await button(page, 'Total: 300 Yen').tap()
  await expect(top(page).locator('.checkout-goods')).toContainText('Selected 1 item JPY 300')
  await submit(page)
  await payFromBalance(page, '246810')
  await expect(title(page, 'Payment successful')).toBeVisible()
  const orders = ordersOf(app.state, lastPayment(app.state))
  // The 300 for the photo has to arrive in the order's fees, not just in the text on the page.
  expect(orders).toMatchObject([{ status: OrderStatus.paid, fees: { services: 300 } }])
  expect(app.state.accounts[MEI]!.cart).toHaveLength(lines)
})

test('help-buy goods wait for the staff, not for money', async ({ app, page }) => {
  // Ticked in the state before the page opens, since the confirmation is opened directly and the
  // cart is not visited.
  app.state.accounts[MEI]!.cart.find(({ isBuyForMe }) => isBuyForMe)!.isCheck = true
  await app.openAs(MEI, '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=1')
  await submit(page)
  await expect(page).toHaveURL(/orderList\?id=0$/)
  // Submitting leads straight to the order list, with no payment page between.
  expect(app.state.orders.at(-1)).toMatchObject({ status: OrderStatus.inReview })
})

test('a bid is placed and paid as a bid', async ({ app, page }) => {
  const { url: link, yen } = app.state.goods.find(({ site, isGone }) => site === 125 && !isGone)!
  // Stands in for what the product page would have left behind. The bid is 500 yen above the
  // current price.
  const biddingProInfo: Partial<BidRequest> = {
    siteId: 125,
    priceType: 2,
    beforeEndMinute: 0,
    count: 1,
    link,
    myPrice: yen + 500,
    price: yen,
  }
  // A large sum in the wallet, so that the balance covers the bid whatever the chosen good costs.
  app.state.walletRecords.push({ id: 1, owner: app.state.accounts[MEI]!.member.id, type: 1, yen: 1e6, at: 0 })
  await app.openAs(MEI, '/dedidi/member/pay/ddown?isBidding=1', { ...settled, state: { biddingProInfo } })
  await submit(page)
  await payFromBalance(page, '246810')
  await expect(title(page, 'Payment successful')).toBeVisible()
  expect(app.state.bids.at(-1)).toMatchObject({ status: BidStatus.bidding, myPrice: yen + 500 })
  await button(page, 'View Order').tap()
  await expect(page).toHaveURL(/myBidding/)
})

test('goods that are gone lead back to the cart, where they are gone too', async ({ app, page }) => {
  const { cart } = app.state.accounts[MEI]!
  // The line is still for sale when the cart opens and turns out to be gone on the way to the
  // confirmation.
  cart.find(({ sellsOut }) => sellsOut)!.isCheck = true
  await app.openAs(MEI, CART)
  await button(page, 'Submit order').tap()
  await expect(page.getByText('Product is no longer valid')).toBeVisible()
  await button(page, 'Confirm').tap()
  await expect(title(page, 'Order Confirmation')).toHaveCount(0)
  // The cart has to show the loss by itself on return, without a reload by the test.
  await expect(top(page).locator('.cart-line-gone')).toHaveCount(2)
})
