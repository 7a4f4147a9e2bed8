/*
 * Takes a member through the older order, parcel and cashier pages, mostly with a balance payment
 * at the end. Tests pick an order, package or delivery out of `app.state`, or read it off the
 * page, act on it in the browser and then check the stored object, which the service changes in
 * place. Older routes want ids of their own, which `olderId` derives from the stored numbers.
 * Several tests interrupt a payment on purpose and check that the money is taken once and for the
 * right sum.
 */
import { DeliveryStatus, OrderStatus, WalletRecordType } from '../src/api/codes'
import { balanceOf, writeRecord } from '../service/payments/balance'
import { olderId } from '../service/payments/older'
import { expect, settled, test, top } from './app'
import { leaveCardPage, payFromBalance, payOnCardPage } from './paying'

const password = '246810'

test('from a block of a designed page goods are bought whatever else the cart holds, and a presale is paid once and then read', async ({
  app,
  page,
}) => {
  // Triples the time limit of this test.
  test.slow() // the block is the fiftieth of its page
  await app.openAs(0, '/dedidi/pages/secondary/index?id=900')
  const block = page.locator('[data-name=zuoyouhd]')
  // Scrolls again and again until the block has its goods. The inner limit of 200 ms keeps a
  // failed try short, since the default would wait for seconds before the next turn of the wheel.
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(block.getByRole('article')).not.toHaveCount(0, { timeout: 200 })
  }).toPass()
  const { cart } = app.state.accounts[0]!
  // The state is live, so a copy is needed to compare with. "Buy now" puts the umbrella at the
  // front of the cart, and everything from index 1 on must equal the copy.
  const before = structuredClone(cart)
  await block.getByRole('article').filter({ hasText: 'Umbrella' }).getByLabel('Add to cart').click()
  await page.locator('.buy-dialog').getByRole('button', { name: 'Buy now' }).click()
  await expect(top(page).locator('.checkout-goods')).toHaveText(/Umbrella/)
  await page.goBack()
  expect(app.state.accounts[0]!.cart.slice(1)).toEqual(before)

  await block.getByRole('article').filter({ hasText: 'seal body pillow' }).getByLabel('Add to cart').click()
  await page.getByRole('button', { name: 'Pay deposit now JPY 700' }).click()

  await page.getByRole('radio', { name: 'Payment from balance' }).click()
  await page.getByRole('button', { name: 'Payment', exact: true }).click()
  await page.getByRole('textbox', { name: 'Enter payment password' }).fill(password)
  await page.getByRole('button', { name: 'Payment confirmed' }).click()
  await expect(page.getByText('Payment successful')).toBeVisible()

  // The order made last is the presale. Its payment number has to turn up both on the page that
  // reports success and in the details.
  const { payment } = app.state.orders.at(-1)!
  await expect(page.getByText(`Order number ${payment}`)).toBeVisible()
  await page.getByRole('button', { name: 'Order details' }).click()
  await expect(page.getByRole('button', { name: payment })).toBeVisible()
  await expect(page.getByText('Total：JPY 700')).toBeVisible()
  // Spending is recorded as a negative sum, so the deposit of 700 is stored as -700.
  expect(app.state.walletRecords.at(-1)).toMatchObject({ yen: -700 })
})

test('older orders are cancelled, tracked and received', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/member/order/dlist?state=12')
  const first = page.getByRole('article').first()
  // Read before cancelling: `first` is looked up anew at each use and would point to the next
  // order once this one is gone.
  const number = (await first.locator('header button').last().textContent())!.trim()
  await first.getByRole('button', { name: 'Cancel order' }).click()
  await expect(page.getByText(number)).toBeHidden()

  // A delivery without any review passes as well, because the optional chain then gives undefined.
  const shipped = app.state.deliveries.find(({ status, review }) => {
    return status === DeliveryStatus.shipped && !review?.supplement
  })!
  await app.openAs(0, `/dedidi/pages/orderinfo?id=${olderId(shipped.sn)}`)
  await page.getByRole('button', { name: 'View logistical information' }).last().click()
  await expect(page.getByText(shipped.carrier!.number, { exact: true })).toBeVisible()
  await page.goBack()
  await page.getByRole('button', { name: 'Confirmation package has been received' }).click()
  await page.getByRole('dialog').getByRole('button').last().click()
  // `shipped` is the stored object itself, so polling its status shows when the service has
  // handled the confirmation.
  await expect.poll(() => shipped.status).toBe(DeliveryStatus.received)
})

test('packages that were chosen earlier become one parcel, paid once there is enough money', async ({
  app,
  page,
}) => {
  const { id: mei } = app.state.accounts[0]!.member
  // Sets the available balance to exactly `yen` by recording the difference. From 50,000,
  // `has(700)` writes -49,300, and `has(20_000)` later writes +19,300 if nothing was spent in
  // between.
  const has = (yen: number) =>
    writeRecord(app.state, mei, WalletRecordType.paidIn, yen - balanceOf(app.state, mei).available)
  has(700)
  const pack = app.state.packages.find(
    ({ status, isSpecial }) => status === OrderStatus.warehoused && !isSpecial,
  )!
  // Hands the page a choice made before it was opened. Only the package number comes from the
  // state; the weights are placeholders and the list of products is empty.
  const mineWrapPro = [{ PackageNo: pack.sn, Weight: 1, VolumeWeight: 1, OrderProducts: [] }]
  await app.openAs(0, '/dedidi/pages/order/mine-wrap', { ...settled, mineWrapPro })
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Chose Delivery' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('radio', { name: 'EMS' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('dialog', { name: 'Disclaimer' }).getByRole('button', { name: 'Confirm' }).click()

  // The bar and the password box both have a button called "Payment confirmed", so each is looked
  // up within its own container.
  const box = page.getByRole('dialog', { name: 'Enter payment password' })
  const pay = page.locator('.sv-bar').getByRole('button', { name: 'Payment confirmed' })
  // Who turns back from the page for cards, or tops up, finds what is due and what they have now.
  await pay.click()
  const orders = app.state.deliveries.length
  await leaveCardPage(page, false)
  await page.getByRole('radio', { name: 'Payment from balance' }).click()
  await pay.click()
  // With 700 available the cashier offers to charge the balance instead of asking for the
  // password.
  await page.getByRole('button', { name: 'Charge balance' }).click()
  await expect(top(page).getByText('My Wallet')).toBeVisible()
  // The money arrives while the wallet is open, so the cashier has to show the new balance on
  // return and not the one it had before.
  has(20_000)
  await page.goBack()
  await expect(page.getByText(/Balance available JPY.20,000/)).toBeVisible()
  await pay.click()
  await expect(box).toBeVisible()
  // A member who closes the box and taps again pays the same order.
  await page.mouse.click(10, 100)
  await expect(box).toBeHidden()
  await pay.click()
  await box.getByRole('textbox').fill(password)
  await box.getByRole('button', { name: 'Payment confirmed' }).click()
  await expect(page.getByText('Payment successful')).toBeVisible()
  // `pay` was tapped four times in all. The number of deliveries must still be the one read after
  // the first tap.
  expect(app.state.deliveries).toHaveLength(orders)
  expect(app.state.deliveries.at(-1)).toMatchObject({
    packages: [pack.sn],
    status: DeliveryStatus.toBePacked,
  })
})

test('back from the page for cards the older cashier asks, or knows that it is paid', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/member/order/dlist?state=12')
  await page.getByRole('article').first().getByRole('button', { name: 'Order payment' }).tap()
  await page.getByRole('radio', { name: 'Pay by credit card' }).tap()
  const pay = top(page).getByRole('button', { name: 'Payment', exact: true })
  await pay.tap()
  // The first visit to the page for cards ends without payment, so the cashier must still accept a
  // second attempt.
  await leaveCardPage(page, false)
  await pay.tap()
  await payOnCardPage(page)
  // The reload starts the shown page afresh before history is walked back. The cashier must then
  // report the payment and not take money again.
  await page.reload()
  await page.goBack()
  await expect(page.getByText('This is paid already')).toBeVisible()
  await page.getByRole('dialog').getByRole('button').tap()
  await expect(page.getByText('Order status')).toBeVisible()
  await expect(top(page).getByRole('button', { name: 'Order payment' })).toBeHidden()
})

test('the older cashier takes only the sum that it showed', async ({ app, page }) => {
  const { state } = app
  // The price is raised twice by 1000 below, so it stays under 12,000 and well within the balance
  // of 50,000.
  const order = state.orders.find(({ status, price }) => status === OrderStatus.unpaid && price < 10_000)!
  const sum = page.locator('.older-cashier-sum strong')
  const pay = top(page).getByRole('button', { name: 'Payment', exact: true })
  const box = page.getByRole('dialog', { name: 'Enter payment password' })
  const told = page.getByText('The price has changed')
  // Returns the sum as the member sees it, read before the stored price goes up. The notice has to
  // name this older sum.
  const raise = async () => {
    const before = await sum.innerText()
    order.price += 1000
    return before
  }

  await app.openAs(0, `/member/pay/handle?id=${olderId(order.payment)}`)
  await page.getByRole('radio', { name: 'Payment from balance' }).tap()
  await expect(sum).toBeVisible()
  // In the first round the price rises before "Payment" is tapped, so no password may be asked
  // for. In the second it rises while the box is open, so the difference has to be noticed when
  // the password is sent, and the box must close.
  for (const moment of ['before', 'while'] as const) {
    if (moment === 'while') {
      await pay.tap()
      await expect(box).toBeVisible()
    }
    const before = await raise()
    if (moment === 'before') await pay.tap()
    else {
      await box.getByRole('textbox').fill(password)
      await box.getByRole('button', { name: 'Payment confirmed' }).tap()
    }
    await expect(told, `raised ${moment} the password is asked for`).toContainText(before)
    await expect(box).toBeHidden()
    await page.getByRole('button', { name: 'Confirmed', exact: true }).tap()
  }
  // Neither refused attempt has taken any money. The payment that follows goes through because
  // both new prices were confirmed.
  expect(balanceOf(state, state.accounts[0]!.member.id).available).toBe(50_000)
  await pay.tap()
  await box.getByRole('textbox').fill(password)
  await box.getByRole('button', { name: 'Payment confirmed' }).tap()
  await expect(page.getByText('Payment successful')).toBeVisible()
})

test('an order that was chosen in the newer list can be paid at the older cashier, once', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/order/orderList?id=8')
  await top(page).getByRole('button', { name: 'Order payment' }).first().tap()
  await top(page).locator('.pay-order').getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page).toHaveURL(/handle\/handle/)
  // The route names no order, so the older cashier has to pick up the one chosen in the newer
  // list. `void` keeps the assigned value from being returned to the test.
  const openOlder = () => page.evaluate(() => void (location.hash = '/member/pay/handle2'))
  await openOlder()
  await payFromBalance(page)
  await expect(page.getByText('Payment successful')).toBeVisible()
  await openOlder()
  await expect(top(page).getByText('There is nothing to pay')).toBeVisible()
  // Only records of the last minute count, which leaves out older ones in the wallet. A second
  // payment would make it two.
  expect(app.state.walletRecords.filter(({ at }) => at > Date.now() - 60_000)).toHaveLength(1)
})
