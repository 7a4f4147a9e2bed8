/*
 * Drives the wizard that merges warehoused packages into one delivery, from the choice of packages
 * to the receipt at the door, and holds the screen against the service's state. The tests usually
 * take package numbers from app.state, walk the steps with choosePackages and chooseLine, and then
 * pay with the helpers from paying. Both step helpers expect the page to stand at their own step,
 * so their order matters. Several tests change app.state or make a path fail between two steps, to
 * see what the pages make of it.
 */
import type { Page } from '@playwright/test'
import { DeliveryStatus, OrderStatus } from '../src/api/codes'
import { moveOn } from '../service/progress/steps'
import type { State } from '../service/state'
import { button, expect, test, top } from './app'
import { payBy, payFromBalance, payOnCardPage } from './paying'
import { choosePicture, describePost } from './posting'

/**
 * Index into app.state.accounts; openAs takes the same number to say who is signed in.
 */
const MEI = 0
const CONSOLIDATION = '/dedidi/pages/order/consolidation/index'

/**
 * Packages, shipping lines and services are all drawn as checkboxes, so one locator serves every
 * step. It is looked up anew at each use, which lets a test ask again after the page has changed.
 */
const option = (page: Page, name: string) => top(page).getByRole('checkbox', { name, exact: true })

/** Numbers of packages that wait in the warehouse: one with three orders, one larger than heavy, one above 6 kg. */
const stored = ({ packages }: State) => {
  // The choice goes by position among the warehoused packages: first, third and fourth, with the
  // second skipped. Reordering them in the service's state changes what the tests get, and with
  // fewer than four the reads of sn throw.
  const [three, , heavy, large] = packages.filter(({ status }) => status === OrderStatus.warehoused)
  return { three: three!.sn, heavy: heavy!.sn, large: large!.sn }
}

/**
 * Returns right after the last tap without waiting for the wizard. When the packages are heavy a
 * notice comes up first, and the caller has to tap "Understood" before going on to chooseLine.
 */
async function choosePackages(page: Page, ...numbers: string[]) {
  for (const number of numbers) await option(page, number).tap()
  await top(page).getByText('I Understand').tap()
  await button(page, 'Chose Delivery').tap()
}

/** Goes on to the payment without choosing any service. */
async function chooseLine(page: Page, name: string) {
  // Fits only lines that lead straight to the reinforcement step, such as EMS. Selvane-Air Express
  // asks for a declaration in between, so the long test below taps its way through by hand.
  await option(page, name).tap()
  await button(page, 'Next').tap()
  await option(page, 'No reinforcement').tap()
  await button(page, 'Next').tap()
}

test('behind the page with another address, what has left meanwhile is offered no more', async ({
  app,
  page,
}) => {
  const { three, large } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await expect(option(page, three)).toBeVisible()
  await top(page).getByText('Mei Tanaka').tap()
  await top(page).getByText('Jonas Weber').tap()
  await button(page, 'Confirmed').tap()
  await expect(page).toHaveURL(/aId=7102$/)
  await expect(option(page, three)).toBeVisible()

  // The package leaves while the page with aId lies on top, so the page beneath still knows it
  // from its earlier load and has to ask again on the way back. The check for large, which is
  // still warehoused, shows that the list has come and is not just empty.
  app.state.packages.find(({ sn }) => sn === three)!.status = OrderStatus.sent
  await button(page, 'Back').tap()
  await expect(page).not.toHaveURL(/aId/)
  await expect(option(page, three)).toHaveCount(0)
  await expect(option(page, large)).toBeVisible()
})

test('a parcel goes to the address that the page shows, never to one that was deleted', async ({
  app,
  page,
}) => {
  const { three } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await top(page).getByText('Mei Tanaka').tap()
  const addresses = top(page).locator('.address-card')
  await addresses.filter({ hasText: 'Mei Tanaka' }).getByText('Delete').tap()
  await page.locator('.van-dialog__confirm').tap()
  // Waits until the deleted card is gone before going back; otherwise the page beneath could load
  // while the old address still exists.
  await expect(addresses).toHaveCount(1)
  await button(page, 'Back').tap()
  await expect(top(page).locator('.address-band')).toContainText('Jonas Weber')
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  await expect(button(page, 'Payment confirmed')).toBeVisible()
  // The delivery is made on the way to the payment step, before anything is paid. That is why the
  // button is awaited first: read earlier, at(-1) could return an older delivery.
  expect(app.state.deliveries.at(-1)!.address.contactName).toBe('Jonas Weber')

  app.state.accounts[MEI]!.addresses = []
  await app.open(CONSOLIDATION)
  await option(page, three).tap()
  // The click is aimed at a point of the bar, 300 px from its left edge and 24 px from its top, so
  // a change to the bar's size or layout can make it miss.
  await top(page)
    .locator('.consolidation-submit')
    .click({ position: { x: 300, y: 24 } })
  await expect(page.getByText('Please choose an address')).toBeVisible()
})

test('nothing is paid at a price that did not come', async ({ app, page }) => {
  const { three } = stored(app.state)
  // Lets the request through to the service and renames the field in the text of the reply:
  // "payableAmount":5 would arrive as "left out":5. The JSON stays valid and only the amount is
  // absent. Being a replacement in the text, it reaches the field at any depth.
  const without = (path: string, field: string) =>
    page.route(`**/app/delivery/${path}**`, async route => {
      const text = await (await route.fetch()).text()
      await route.fulfill({
        body: text.replaceAll(`"${field}"`, '"left out"'),
        contentType: 'application/json',
      })
    })
  const refusal = page.getByText('This can’t be paid right now')
  // The price of a delivery comes from a different reply in each case: paying an existing one,
  // paying an additional amount, and making a new one. The routes must be in place before the
  // pages ask.
  await without('payInfo', 'deliverySumPrice')
  await without('getDeliverRepaymentOrder', 'payableAmount')
  await without('generatorDelivery', 'deliverySumPrice')
  await app.openAs(MEI, '/dedidi/pages/order/orderList2?id=0')
  for (const name of ['Order payment', 'Additional Payment']) {
    await top(page).getByRole('button', { name }).first().tap()
    await expect(refusal).toBeVisible()
    // The message has to be gone before the next turn, or the second button would pass on the
    // message of the first.
    await expect(refusal).toBeHidden()
  }
  await app.open(CONSOLIDATION)
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  await expect(refusal).toBeVisible()
  // An absent button is also what a page shows before the reply has come, so this check means
  // something only after the refusal was seen.
  await expect(button(page, 'Payment confirmed')).toHaveCount(0)
})

test('from the warehouse to the door', async ({ app, page }) => {
  test.setTimeout(90_000)
  const { three, large } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three, large)
  await button(page, 'Understood').tap() // together they weigh more than 6 kg

  await option(page, 'Selvane-Air Express').tap()
  await button(page, 'Next').tap()
  await top(page).getByText('Self-Filled Declaration').tap()
  await button(page, 'Next').tap()
  // Going on with an empty declaration has to be refused; the same holds below for the
  // reinforcement step when nothing is chosen.
  await expect(page.getByText('Please Declare Product Information')).toBeVisible()
  await button(page, 'Add Product Details').tap()
  await top(page).getByText('Select a category').tap()
  await top(page).locator('.van-picker__confirm').tap()
  await top(page).getByPlaceholder('Enter quantity').fill('3')
  // The dot counts as a thousands separator: "2.000" becomes 2,000 JPY on the screen and the text
  // "2000" in the delivery, not 2.
  await top(page).getByPlaceholder('Enter unit price in JPY').fill('2.000')
  await top(page).locator('.van-popup .shipping-buttons').getByText('Confirm').tap()
  await expect(top(page).locator('.declaration-box-item')).toContainText('3 Piece · 2,000 JPY/Piece')
  await button(page, 'Next').tap()
  await expect(page.getByText('Please Choose Reinforcement Service')).toBeVisible()
  await option(page, 'Reinforce the whole parcel').tap()
  await option(page, 'Use a new box').tap()
  await button(page, 'Next').tap()

  await top(page).getByText('Select Coupon').first().tap()
  await top(page).getByRole('checkbox', { name: '300 yen off shipping' }).tap()
  await top(page).locator('.coupon-sheet').getByText('Confirm').tap()
  await payFromBalance(page)

  const delivery = app.state.deliveries.at(-1)!
  // Fields that are not listed are ignored, but arrays must agree in length. Two services were
  // tapped and three are expected, so one entry gets there without a tap.
  expect(delivery).toMatchObject({
    status: DeliveryStatus.toBePacked,
    packages: [three, large],
    lineId: 1,
    declaration: [{ number: '3', price: '2000' }],
    services: [{ serviceFeeId: 31 }, { serviceFeeId: 34 }, { serviceFeeId: 37 }],
  })

  // The card is found by the delivery's number whenever it is used, so the same locator follows
  // the parcel from tab to tab as its status changes.
  const card = top(page).locator('.order-card').filter({ hasText: delivery.sn })
  const openTab = (name: string) => top(page).getByRole('tab', { name, exact: true }).tap()
  const act = (name: string) => card.getByRole('button', { name, exact: true }).tap()
  await button(page, 'View Order').tap()
  await openTab('Waiting to be shipped')
  await expect(card).toContainText('To be packed')

  // Plays the warehouse's part directly on the state, in this order. Expecting one result for each
  // step makes a step that moved nothing fail here and not later in the browser. Afterwards the
  // parcel waits for an additional payment of JPY 1,120.
  for (const step of ['pack', 'heavier', 'ship'])
    expect(moveOn(app.state, { sn: delivery.sn, step })).toHaveLength(1)
  await openTab('Pending payment')
  await act('Additional Payment')
  await expect(top(page).getByText('JPY 1,120')).toBeVisible()
  await payFromBalance(page)
  await button(page, 'View Order').tap()
  await openTab('shipped')
  await card.getByText(delivery.sn).tap()
  await expect(top(page).getByText('Air courier')).toBeVisible()
  await button(page, 'View Declaration').tap()
  await expect(top(page).locator('.declaration-sheet')).toContainText('2,000 JPY/Piece')
  await top(page).locator('.declaration-sheet .sheet-cross').tap()
  await button(page, 'Back').tap()

  await act('Go to the list')
  await describePost(page)
  const send = top(page).getByRole('button', { name: 'Submit Application' })
  await expect(send).toBeDisabled()
  await top(page).getByText('I have agreed').tap()
  await send.tap()
  await expect(page.getByText('Please fill in carefully')).toBeVisible() // without a picture
  // Has to be set before the picture is chosen, because the upload starts at once: "Reupload"
  // shows up before send is tapped. Only one request fails, so the second try gets through.
  app.fail({ path: '/app/resource/azure' })
  await choosePicture(page)
  const again = top(page).getByRole('button', { name: 'Reupload' })
  await expect(again).toBeVisible()
  await send.tap()
  await expect(page.getByText('The upload failed')).toBeVisible()
  await again.tap()
  await expect(again).toBeHidden()
  // The page gets no usable answer and can't tell whether the post was saved. It has to say so and
  // leave the form open for another try.
  app.fail({ path: '/app/member/showOrderSave', as: 'lost' })
  await send.tap()
  await expect(page.getByText('It may have worked')).toBeVisible()
  await send.tap() // The form is still filled.
  await expect(page.getByText('Submitted successfully')).toBeVisible()
  // The array must hold exactly one picture, so the upload that failed may not leave an entry
  // behind.
  expect(app.state.posts.at(-1)).toMatchObject({
    delivery: delivery.sn,
    form: { imgUrls: [expect.stringMatching(/^\/uploads\//)] },
  })

  await expect(card.getByRole('button')).toHaveCount(2)
  await act('Confirm receipt')
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await openTab('Completed')
  await expect(card).toBeVisible()
})

test('only what is on the screen is sent, however often members change their mind', async ({ app, page }) => {
  const { three } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  const total = top(page).locator('.payment-step-bar .sv-price')
  await expect(total).toBeVisible()

  await button(page, 'Cancel Payment').tap()
  // After a cancelled payment the reinforcement step has nothing chosen, so Next is refused. The
  // shipping line one step further back is still ticked.
  await button(page, 'Next').tap()
  await expect(page.getByText('Please Choose Reinforcement Service')).toBeVisible()
  await button(page, 'Previous Step').tap()
  await expect(option(page, 'EMS')).toBeChecked()
  await option(page, 'Sea mail').tap()
  await button(page, 'Next').tap()
  await option(page, 'Reinforce the whole parcel').tap()
  // Reinforcing the whole parcel and reinforcing single packages exclude each other, so opening
  // the second choice has to untick the first.
  await button(page, 'Please select package: Reinforce single packages').tap()
  await expect(option(page, 'Reinforce the whole parcel')).not.toBeChecked()
  await option(page, three).tap()
  await top(page).locator('.package-picker').getByText('Confirm').tap()
  await button(page, 'Next').tap()

  // Remembered before the coupon is tried: when the discount can't be calculated, the total must
  // stay as it was and the coupon must not be used.
  const price = await total.textContent()
  app.fail({ path: '/app/delivery/calculateCouponDiscount' })
  await top(page).getByText('Select Coupon').first().tap()
  await top(page).getByRole('checkbox', { name: '300 yen off shipping' }).tap()
  await top(page).locator('.coupon-sheet').getByText('Confirm').tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  await expect(total).toHaveText(price!)
  await payFromBalance(page)

  // Takes every delivery with this package, whatever its status, so one left over from the
  // cancelled payment would show up as a second entry. The line and the first service must be
  // those chosen last; the two empty objects accept any content and only fix the number of
  // services.
  const made = app.state.deliveries.filter(({ packages }) => packages.includes(three))
  expect(made).toMatchObject([{ lineId: 3, services: [{ serviceFeeId: 33, packages: [three] }, {}, {}] }])
  // A coupon that was used carries the number of the delivery in payment, so an empty list means
  // that the failed coupon was not spent.
  expect(app.state.coupons.filter(({ payment }) => payment === made[0]!.sn)).toEqual([])
})

test('a kind of service that the server leaves out stops nobody', async ({ app, page }) => {
  const { three } = stored(app.state)
  await page.route('**/app/delivery/mergeDeliveryOptionServiceFee', async route => {
    const reply = await (await route.fetch()).json()
    // Keeps the outer fields of the reply but cuts data down to serviceFeeFirm. The wizard must
    // still offer "No reinforcement" and reach the payment.
    await route.fulfill({ json: { ...reply, data: { serviceFeeFirm: reply.data.serviceFeeFirm } } })
  })
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  await expect(button(page, 'Payment confirmed')).toBeVisible()
})

test('a login that ends while paying leads to the sign-in, and nothing is paid', async ({ app, page }) => {
  const { three } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  // This path is asked during payment even though no coupon was chosen, so the login ends after
  // the delivery was made but before it is paid.
  app.fail({ path: '/app/delivery/recordCouponUsage', as: 'expired' })
  await top(page).getByRole('radio', { name: 'Balance JPY' }).tap()
  await button(page, 'Payment confirmed').tap()
  await expect(page).toHaveURL(/member\/user\/login/)
  expect(app.state.deliveries.at(-1)!.status).toBe(DeliveryStatus.unpaid)
})

test('where no line goes the server says why, and without packages there is no wizard', async ({
  app,
  page,
}) => {
  const { three } = stored(app.state)
  // Changed before the page is opened, so that the address is already loaded with the new country.
  app.state.accounts[MEI]!.addresses[0]!.country = 'Cyprus'
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three)
  await expect(top(page).getByText('No way of shipping takes this parcel')).toBeVisible()
  await button(page, 'Return').tap()
  await expect(option(page, three)).toBeChecked()

  // Removes what the wizard knows its packages by and then goes forward to it again. The page has
  // to lead back to the choice of packages instead of showing a wizard with nothing in it. This
  // relies on "Return" having been a step back in the history.
  await page.evaluate(() => sessionStorage.removeItem('mineWrapPro'))
  await page.goForward()
  await expect(page).toHaveURL(/consolidation\/index/)
  await expect(option(page, three)).toBeChecked()
})

test('two windows, loaded again at any moment, each merge their own packages', async ({ app, page }) => {
  const { three, heavy } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  // A second page of the same context shares the login, but has a sessionStorage of its own.
  const other = await page.context().newPage()
  await other.goto(page.url())
  await choosePackages(page, three)
  await expect(option(page, 'EMS')).toBeVisible()
  await other.bringToFront()
  await choosePackages(other, heavy)
  await other.getByRole('button', { name: 'Understood' }).tap()
  await expect(other).toHaveURL(/mailMethod/)
  await page.bringToFront()
  // The reload comes after the other window has made its choice. Were the choice shared between
  // windows, this one would now go on with heavy, and the delivery would not be [three].
  await page.reload()
  await chooseLine(page, 'EMS')
  await expect(button(page, 'Payment confirmed')).toBeVisible()
  expect(app.state.deliveries.at(-1)!.packages).toEqual([three])
})

test('after a parcel that was paid by card, the next merge begins like any other', async ({ app, page }) => {
  const { three, heavy } = stored(app.state)
  await app.openAs(MEI, CONSOLIDATION)
  await choosePackages(page, three)
  await chooseLine(page, 'EMS')
  await payBy(page, 'Credit card')
  await payOnCardPage(page)

  await app.open(CONSOLIDATION)
  // A different package than in the paid parcel: if anything of the first merge were still kept,
  // the last delivery would not be exactly [heavy].
  await choosePackages(page, heavy)
  await button(page, 'Understood').tap()
  await chooseLine(page, 'EMS')
  await expect(button(page, 'Payment confirmed')).toBeVisible()
  expect(app.state.deliveries.at(-1)!.packages).toEqual([heavy])
})

test('the calculator tells what each line costs, without its handling fee', async ({ app, page }) => {
  await app.openAs(MEI, '/dedidi/pages/shipping_calculator')
  await button(page, 'Calculate').tap()
  await expect(page.getByText('Fill in a valid product weight')).toBeVisible()
  // A weight typed with a comma has to be accepted like any other number.
  await top(page).getByPlaceholder('Enter the weight of the parcel').fill('1,2')
  await button(page, 'Calculate').tap()
  const line = (name: string) => top(page).locator('tbody').filter({ hasText: name })
  await expect(line('EMS')).toContainText('3,600')
  await expect(line('Air Express').locator('s')).toHaveText('2,690')
  await expect(line('Sea freight')).toContainText('Not yet activated')
  // The handling fee is told once for all lines and is not part of the prices above.
  await expect(top(page).getByText('Logistics handling fees are all 300 JPY')).toBeVisible()

  await top(page).getByRole('button', { name: 'Nation And Region' }).tap()
  await top(page).getByText('HK Hong Kong').tap()
  await button(page, 'Calculate').tap()
  // The rows of the first calculation may still be there for a moment. The expectation is repeated
  // until EMS changes from 3,600 to 2,880, so no extra wait is needed.
  await expect(line('EMS')).toContainText('2,880')
})
