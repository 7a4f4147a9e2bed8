/*
 * Follows orders and parcels through the newer pages: paying, cancelling, urging, refunds, photos,
 * splitting and discarding, and the long list itself. Tests act in the browser and play the
 * warehouse staff, or a second phone, by calling service functions such as `moveOn` and
 * `cancelOrders` directly on `app.state`. The page is not told of such changes and shows them
 * after it reads again, which is why a tab is changed or a route reopened afterwards. Goods have
 * English names on the page and Japanese ones in the state, so the two sides are searched with
 * different words.
 */
import type { Page } from '@playwright/test'
import { OrderStatus } from '../src/api/codes'
import { cancelOrders } from '../service/orders/rules'
import { moveOn } from '../service/progress/steps'
import { button, expect, test, top } from './app'
import { payFromBalance } from './paying'

const MEI = 0
/**
 * The `id` in the query is a comma-separated list of order statuses: `?id=1,2,4` shows the orders
 * whose status is 1, 2 or 4.
 */
const LIST = '/dedidi/pages/order/orderList'
const SERVICES = '/dedidi/pages/services/index'

/**
 * Names match by part and regardless of case unless `exact` is set, so "Paid" would also find a
 * tab called "Unpaid".
 */
const tab = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
/**
 * Finds a card by any text in it, so one that holds several goods can be found by each of them.
 */
const card = (page: Page, name: string) => top(page).locator('.order-card').filter({ hasText: name })

test('an unpaid order is paid, bought, and read in detail when it lies in the warehouse', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, `${LIST}?id=8`)
  await card(page, 'Bentwood lunch box').getByRole('button', { name: 'Order payment' }).tap()
  const sheet = top(page).locator('.pay-order')
  await expect(sheet).toContainText('Closed-back headphones') // both were ordered together
  await sheet.getByRole('button', { name: 'Confirmed' }).tap()
  await payFromBalance(page)

  await button(page, 'View Order').tap()
  await tab(page, 'Paid').tap()
  await expect(card(page, 'Bentwood lunch box')).toContainText('Paid')
  const { payment } = app.state.orders.find(({ product }) => product.name.includes('曲げわっぱ'))!
  // The payment number stands for everything that was paid together. The steps run in this order,
  // and the card can show a weight in kg once the last one is done.
  for (const step of ['buy', 'receive', 'weigh']) moveOn(app.state, { sn: payment, step })
  await tab(page, 'Warehoused').tap()
  await expect(card(page, 'Bentwood lunch box')).toContainText('kg')
  await card(page, 'Bentwood lunch box').getByText('Bentwood lunch box').tap()
  await expect(top(page).locator('.status-logs li').first()).toContainText('warehouse')
})

test('what is paid together is cancelled together; a refusal leaves the sheet open', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, `${LIST}?id=8`)
  await card(page, 'Bentwood lunch box').getByRole('button', { name: 'Cancel order' }).tap()
  // The sheet for cancelling has the same class as the one for paying.
  const confirm = top(page).locator('.pay-order').getByRole('button', { name: 'Confirmed' })
  app.fail({ path: '/app/order/cancelOrder' })
  await confirm.tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  // Tapped on the same sheet without opening it again, which works only if the refusal left it
  // open.
  await confirm.tap()
  await expect(page.getByText('Cancellation Successful')).toBeVisible()
  await expect(card(page, 'Bentwood lunch box')).toHaveCount(0)
  // The headphones were never tapped. They go because they share their payment with the lunch box.
  await expect(card(page, 'Closed-back headphones')).toHaveCount(0)

  // The answer gets lost. The member still sees that the order is cancelled.
  app.fail({ path: '/app/order/cancelOrder', as: 'unheard' })
  await card(page, 'Electric guitar').getByRole('button', { name: 'Cancel order' }).tap()
  await confirm.tap()
  await expect(card(page, 'Electric guitar')).toHaveCount(0)
  await tab(page, 'Closed').tap()
  await expect(card(page, 'Closed-back headphones')).toContainText('Cancelled')
})

test('an order that is under way is urged, then its money asked for', async ({ app, page }) => {
  await app.openAs(MEI, `${LIST}?id=10,13,14,15,16`)
  await card(page, 'Running shoes').getByText('Running shoes').tap()
  await button(page, 'Urge Shipment').tap()
  // Set after the detail has been shown, so it strikes a later read of it. The success message and
  // the disappearance of the button must not depend on that read.
  app.fail({ path: '/app/order/detail', as: 'lost' })
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.getByText('Application Successful')).toBeVisible()
  await expect(button(page, 'Urge Shipment')).toHaveCount(0)
  await button(page, 'Request a Refund').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(button(page, 'Request a Refund')).toHaveCount(0)
  await expect(top(page).locator('.status-logs li').first()).toContainText('You asked for your money back')
  expect(app.state.orders.find(({ product }) => product.name.includes('ランニングシューズ'))).toMatchObject({
    asked: 2,
    refundStatus: 2,
  })
})

test('photos of one item are ordered, paid, taken and seen; others are cancelled', async ({ app, page }) => {
  await app.openAs(MEI, `${LIST}?id=17`)
  await card(page, 'Temple seal book').getByRole('button', { name: 'Request Photos' }).tap()
  // With no service chosen the button gives a hint instead of going on. Its label contains the
  // sum, hence the patterns; the later one, with 500, also waits until the chosen service has been
  // counted.
  await button(page, /^Total/).tap()
  await expect(page.getByText('Please select a service')).toBeVisible()
  await button(page, 'Photos of the unpacked item').tap()
  await top(page).locator('.served-goods').getByText('Temple seal book').tap()
  await top(page).locator('.served-goods').getByRole('button', { name: 'Confirmed' }).tap()
  await button(page, /^Total: 500/).tap()
  await payFromBalance(page)
  moveOn(app.state)
  const order = app.state.orders.find(({ product }) => product.name.includes('御朱印帳'))!
  // Checked first because the number of pictures is compared with this length below, and with an
  // empty list that comparison would pass with none shown.
  expect(order.photos).not.toHaveLength(0)
  await button(page, 'View Order').tap()
  await tab(page, 'Warehoused').tap()
  await card(page, 'Temple seal book').getByRole('button', { name: 'View Photo Feedback' }).tap()
  await top(page).getByText('Temple seal book').tap()
  await button(page, 'Sample photography').tap()
  await expect(top(page).locator('.picture-grid img')).toHaveCount(order.photos.length)
  await top(page).locator('.picture-grid img').first().tap()
  const shown = page.locator('.van-image-preview img').first()
  // The preview may still be growing when it is first measured, and has no box before it is drawn.
  // Polling waits until it is as wide as the screen.
  await expect.poll(async () => (await shown.boundingBox())?.width).toBe(page.viewportSize()!.width)
  // Going back must close the preview.
  await page.goBack()
  await expect(shown).toBeHidden()

  // Replaces everything from the `#` on, so origin and path stay whatever the test server uses.
  await page.goto(page.url().replace(/#.*/, `#${LIST}?id=10,13,14,15,16`))
  const shoes = card(page, 'Running shoes')
  await shoes.getByRole('button', { name: 'Cancel Service' }).tap()
  await top(page).locator('.cancel-services').getByRole('checkbox').tap()
  await button(page, 'Confirm cancellation').tap()
  await expect(page.getByText('Cancellation Successful')).toBeVisible()
  await expect(top(page).locator('.cancel-services')).toBeHidden()
  // The card still offers the button after the first cancellation. A second tap has to make it
  // disappear.
  await shoes.getByRole('button', { name: 'Cancel Service' }).tap()
  await expect(shoes.getByRole('button', { name: 'Cancel Service' })).toHaveCount(0)
})

test('a parcel is split into two, another is thrown away', async ({ app, page }) => {
  const served = (name: string) => top(page).locator('.service-card').filter({ hasText: name })
  // Fills one package of the split: opens the box at `index`, counted from 0, ticks the named
  // goods and confirms. It waits until the sheet is hidden so that the next tap does not land on
  // it.
  const pack = async (index: number, ...names: string[]) => {
    await top(page).locator('.split-add').nth(index).tap()
    const goods = top(page).locator('.served-goods')
    for (const name of names) await goods.getByText(name).tap()
    await goods.getByRole('button', { name: 'Confirmed' }).tap()
    await expect(goods).toBeHidden()
  }
  await app.openAs(MEI, SERVICES)
  await served('Temple seal book').getByRole('button', { name: 'Apply for service' }).tap()
  await top(page).getByText('Split').tap()
  await pack(0, 'Temple seal book', 'Stationery sets')
  await button(page, 'Submit the request').tap()
  // The parcel holds three goods and two are packed, so one is left over and the request is held
  // back until a second package takes the print.
  await expect(page.getByText('Goods not assigned yet: 1')).toBeVisible()
  await button(page, 'Add a package').tap()
  await pack(1, 'Woodblock print')
  await button(page, 'Submit the request').tap()
  await payFromBalance(page)

  // Back in the list, no other service is offered for it.
  for (const below of [/choose-service/, /apply-service/, /services\/index$/]) {
    // History is walked in reverse: from the payment to the choice of service, then to the
    // application, then to the list. The `$` makes sure that the last address is the list itself.
    await page.goBack()
    await expect(page).toHaveURL(below)
  }
  // Seeing the other parcel first proves that the list has loaded. An empty list would satisfy the
  // count of 0 too early.
  await expect(served('Moisturising lotion')).toBeVisible()
  await expect(served('Temple seal book')).toHaveCount(0)
  await served('Moisturising lotion').getByRole('button', { name: 'Apply for service' }).tap()
  await top(page).getByText('Discard').tap()
  await button(page, 'Submit the request').tap()
  await payFromBalance(page)

  await page.goto(page.url().replace(/#.*/, `#${SERVICES}`))
  await tab(page, 'In progress').tap()
  // Both requests wait here until `moveOn` completes them, after which they are looked for under
  // "History".
  await expect(served('Temple seal book')).toContainText('Split service')
  await expect(served('Moisturising lotion')).toContainText('Discard service')
  moveOn(app.state)
  await tab(page, 'History').tap()
  await served('Moisturising lotion').getByRole('button', { name: 'View details' }).tap()
  await expect(top(page)).toContainText('Service completed')

  await page.goto(page.url().replace(/#.*/, `#${LIST}?id=17`))
  // The split has made two cards out of one: the print alone, and the seal book with the
  // stationery. The discarded lotion has no card left.
  await expect(card(page, 'Woodblock print')).not.toContainText('Temple seal book')
  await expect(card(page, 'Temple seal book')).toContainText('Stationery sets')
  await expect(card(page, 'Moisturising lotion')).toHaveCount(0)
})

test('staff’s remark leads over the instructions to the cashier; without a number nothing is paid', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, `${LIST}?id=8`)
  const kimono = card(page, 'Yukata').getByRole('button', { name: 'Order payment' })
  // The first answer claims success but carries no payment number. The page must then explain
  // itself and open no sheet. `times: 1` lets the second tap reach the real service.
  await page.route('**/app/order/payOrderList', route => route.fulfill({ json: { code: 200, data: null } }), {
    times: 1,
  })
  await kimono.tap()
  await expect(page.getByText('can’t be paid right now')).toBeVisible()
  await expect(top(page).locator('.pay-order')).toHaveCount(0)

  await kimono.tap()
  await top(page).locator('.pay-order').getByRole('button', { name: 'Confirmed' }).tap()
  // Stays disabled until the instructions are agreed to.
  await expect(button(page, 'Submit order')).toBeDisabled()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await payFromBalance(page)
  const order = app.state.orders.find(({ adminRemark }) => adminRemark)!
  expect(order.status).toBe(10)
  await page.goBack()
  // Back on the page with the remark, the order must be read as paid and not be offered for
  // submission again.
  await expect(top(page).getByText('Paid', { exact: true })).toBeVisible()
  await expect(button(page, 'Submit order')).toHaveCount(0)
})

test('in a long list nothing is skipped after deletions, and coming back keeps the place', async ({
  app,
  page,
}) => {
  const { orders } = app.state
  const sample = orders.find(({ status }) => status === OrderStatus.unavailable)!
  // Adds 45 orders with goods from 9000 to 9044. Each copy is deep, so changing one does not touch
  // the sample or the others, and each has its own number to be found by.
  for (let number = 0; number < 45; number++)
    orders.push({ ...structuredClone(sample), sn: `long-list-${number}`, goodId: 9000 + number })
  await app.openAs(MEI, `${LIST}?id=1,2,4`)
  const cards = top(page).locator('.order-card')
  // Brings the last card into view until at least `count` are there. Each time more are loaded,
  // `last()` points further down.
  const scrollTo = async (count: number) => {
    await expect(async () => {
      await cards.last().scrollIntoViewIfNeeded()
      expect(await cards.count()).toBeGreaterThanOrEqual(count)
    }).toPass()
  }
  await scrollTo(20)
  // Both places lie within the 20 cards loaded so far. Deleting two moves all later orders up by
  // two, so a list that simply asked for its next page would skip two of them. The number is read
  // first because `nth(place)` points to the following card after the deletion.
  for (const place of [3, 12]) {
    const number = (await cards.nth(place).locator('.order-card-head > small').textContent())!
    await cards.nth(place).getByRole('button', { name: 'Delete' }).tap()
    await page.getByRole('button', { name: 'Confirmed' }).tap()
    await expect(top(page).getByText(number, { exact: true })).toHaveCount(0)
  }
  // Deleted orders stay in the state and are marked hidden, so they have to be left out of the
  // count.
  const left = orders.filter(({ status, isHidden }) => [1, 2, 4].includes(status) && !isHidden).length
  await scrollTo(left)
  await expect(cards).toHaveCount(left)

  // Hides the helper of the same name for the rest of this test. Index 32 lies far beyond the
  // first 20 cards, so coming back there needs more than the start of the list.
  const card = cards.nth(32)
  await card.getByRole('button', { name: 'Re-purchase' }).tap()
  await expect(page).toHaveURL(/goodsDetail/)
  // Awaited before the cards are checked, so that they are counted after the list has been read
  // again. The wait has to exist before going back, or the answer could be missed.
  const lastPage = page.waitForResponse(
    answer => /order\/list/.test(answer.url()) && answer.request().postDataJSON().pageNum === 5,
  )
  await page.goBack()
  await lastPage
  await expect(cards).toHaveCount(left)
  await expect(card).toBeInViewport()
})

test('a payment time that has run out meanwhile is told to who comes back', async ({ app, page }) => {
  // Installed before the app opens, so its timers and dates run on the controlled clock from the
  // start.
  await page.clock.install()
  await app.openAs(MEI, `${LIST}?id=8`)
  const headphones = card(page, 'Closed-back headphones')
  await expect(headphones).toContainText(/Timeout\s*2\d\s*Hour/)
  await headphones.getByText('Closed-back headphones').first().tap()
  // Moves time in the browser only; the test process keeps its own.
  await page.clock.fastForward('25:00:00')
  await page.goBack()
  await expect(headphones).toContainText('Timed Out')
})

test('an order that was cancelled on another phone opens nothing to pay, and leaves the list', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, `${LIST}?id=8`)
  const guitar = card(page, 'Electric guitar')
  await expect(guitar).toBeVisible()
  // The status is checked too, because a name alone could also match an order that is no longer
  // unpaid.
  const order = app.state.orders.find(
    ({ status, product }) => status === OrderStatus.unpaid && product.name.includes('エレキギター'),
  )!
  // Changes the state behind the page's back, so the card still shows its payment button when it
  // is tapped.
  cancelOrders(app.state, order.payment)
  await guitar.getByRole('button', { name: 'Order payment' }).tap()
  await expect(page.getByText('paid or closed already')).toBeVisible()
  await expect(guitar).toHaveCount(0)
})
