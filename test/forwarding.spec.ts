/*
 * Follows goods that members bought elsewhere and send to the warehouse: the application with its
 * products and tracking number, the fee, the arrival, and the merge with other packages.
 * addProduct fills the sheet for one product, and payFromBalance ends on the success page, after
 * which app.state can be read. The other tests cover members who don't meet the conditions,
 * replies that fail or get lost, and supplements that are paid as products.
 */
import { fileURLToPath } from 'node:url'
import type { Page } from '@playwright/test'
import { OrderStatus, OrderType } from '../src/api/codes'
import { moveOn } from '../service/progress/steps'
import { expect, test } from './app'

const MEI = 0
const NOA = 1
const FORWARDINGS = '/dedidi/pages/consolidated-shipping/index'
const APPLICATION = '/dedidi/pages/consolidated-shipping/apply'
/**
 * Built from the place of this module, so it doesn't depend on the directory the tests are started
 * in.
 */
const picture = fileURLToPath(new URL('../public/static/images/dedidi/card1.png', import.meta.url))

/**
 * Leaves out pages marked inert, so a button or field of the same name on such a page is not found
 * by mistake.
 */
const top = (page: Page) => page.locator('.page:not([inert])')
const button = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true })
const field = (page: Page, placeholder: string) => top(page).getByPlaceholder(placeholder)

/**
 * Expects the warehouse address to have been fetched already, since the button for adding is
 * hidden without it. The categories are tapped in order from the broadest down, and the last one
 * is the name that the form shows afterwards.
 */
async function addProduct(page: Page, name: string, price: string, categories: string[]) {
  await button(page, '+ Add Product').tap()
  await field(page, 'Please enter the product link').fill('https://shop.example/item')
  await field(page, 'Please enter the product name').fill(name)
  await top(page).getByText('Please select a category').tap()
  const picker = top(page).locator('.category-wheels')
  for (const category of categories) await picker.getByText(category, { exact: true }).tap()
  await picker.getByRole('button', { name: 'Confirm' }).tap()
  await expect(top(page).getByRole('button', { name: `Category ${categories.at(-1)}` })).toBeVisible()
  await field(page, 'Please enter the price').fill(price)
  // The waiting starts before the taps and is awaited only after them; started later, it could
  // miss the chooser.
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Select image').tap()
  await page.getByText('Choose from album').tap()
  await (await chooser).setFiles(picture)
  await expect(button(page, 'Select image')).toBeHidden()
  // Confirms twice in quick succession on purpose: the product may still be listed only once.
  await top(page).locator('.goods-sheet').getByRole('button', { name: 'Confirm' }).dblclick()
  await expect(top(page).locator('.forwarded-goods').filter({ hasText: name })).toHaveCount(1)
}

/**
 * The button that starts the payment is named differently from page to page, so its name can be
 * passed in. Returns only once the success page is reached.
 */
async function payFromBalance(page: Page, confirm = 'Payment') {
  await top(page).getByRole('radio', { name: 'Balance JPY' }).tap()
  await button(page, confirm).tap()
  await page.getByPlaceholder('Enter payment password').fill('246810')
  await page.locator('.password-box .van-dialog__confirm').tap()
  await expect(page).toHaveURL(/pay\/success/)
}

test('goods that a member has sent in go home with the others', async ({ app, page, context }) => {
  test.setTimeout(90_000)
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await app.openAs(MEI, FORWARDINGS)
  await button(page, 'Apply').tap()
  await button(page, 'Next').tap()
  await expect(page.getByText('Please get the warehouse address first')).toBeVisible()
  await button(page, 'Tap to get').tap()
  const copied = () => page.evaluate(() => navigator.clipboard.readText())
  await button(page, 'Copy').tap()
  await expect.poll(copied).toContain('559-0031 大阪府')
  // Over plain http the browser has no clipboard for pages.
  await page.evaluate(() =>
    navigator.clipboard.writeText('').then(() => (navigator.clipboard.writeText = null!)),
  )
  // The clipboard was emptied before writeText was taken away, so the address can only have come
  // from this tap, by some other way of copying.
  await button(page, 'Copy').tap()
  await expect.poll(copied).toContain('559-0031 大阪府')

  await addProduct(page, '美濃焼 湯のみ', '1500', ['Fashion', 'Shoes'])
  await addProduct(page, '白くま', '2400', ['Toys & Figures', 'Animals'])
  await button(page, 'Edit: 美濃焼 湯のみ').tap()
  await expect(top(page).getByRole('button', { name: 'Category Shoes' })).toBeVisible()
  // A picture was removed, but the form was closed without saving: it is there again.
  await button(page, 'Remove').tap()
  await page.locator('.van-dialog__confirm').tap()
  await top(page).locator('.goods-sheet').getByRole('button', { name: 'Cancel' }).tap()
  await button(page, 'Edit: 美濃焼 湯のみ').tap()
  const shown = top(page).locator('.goods-sheet .image-uploader img')
  // An img element alone proves little. A natural width above 0 means that the picture was really
  // loaded and decoded.
  await expect
    .poll(() => shown.evaluate(picture => (picture as HTMLImageElement).naturalWidth))
    .toBeGreaterThan(0)
  await field(page, 'Please enter the product name').fill('常滑焼 湯のみ')
  await top(page).locator('.goods-sheet').getByRole('button', { name: 'Confirm' }).tap()
  await button(page, 'Next').tap()

  await field(page, 'Please enter the logistics company').fill('ヤマト運輸')
  await field(page, 'Please enter the tracking number').fill('441200001111')
  await page.keyboard.press('Enter')
  // The arrow and the back key both lead to the step before, with everything that was typed.
  for (const goBack of [() => page.goBack(), () => button(page, 'Back').tap()]) {
    // Each turn ends with Next, so the second way back starts from the same step as the first.
    await goBack()
    await expect(field(page, 'Please enter the logistics company')).toHaveValue('ヤマト運輸')
    await button(page, 'Next').tap()
  }
  await expect(top(page).locator('.fee-band')).toContainText('JPY 500')
  // Two quick taps must make one forwarding; the filter by tracking number below counts them.
  await button(page, 'Submit').dblclick()
  await payFromBalance(page)

  const forwarding = app.state.forwardings.at(-1)!
  expect(app.state.forwardings.filter(({ number }) => number === '441200001111')).toHaveLength(1)
  // The forwarding and its orders are tied together by the same payment number. The two products
  // become two orders, and the first carries the name it was given in the second edit.
  const orders = app.state.orders.filter(({ payment }) => payment === forwarding.payment)
  expect(orders).toMatchObject([
    { type: OrderType.forwarded, status: OrderStatus.paid, product: { id: 302, name: '常滑焼 湯のみ' } },
    { type: OrderType.forwarded, status: OrderStatus.paid, product: { id: 1010102, name: '白くま' } },
  ])

  await button(page, 'View Order').tap()
  await expect(top(page).locator('.order-card').filter({ hasText: '白くま' })).toContainText('Paid')
  await app.open(FORWARDINGS)
  await top(page).getByText(forwarding.payment).tap()
  await expect(top(page)).toContainText('441200001111')
  await expect(top(page)).toContainText('Balance')

  // Receiving goes by the number of the order, weighing by the number of the package. The package
  // is therefore read from the order only between the two steps.
  for (const { sn } of orders) moveOn(app.state, { sn, step: 'receive' })
  const packages = orders.map(order => order.package!)
  for (const sn of packages) moveOn(app.state, { sn, step: 'weigh' })
  // Once weighed, the new packages are warehoused too, so they have to be excluded to find one
  // that was there before.
  const other = app.state.packages.find(
    ({ sn, status }) => status === OrderStatus.warehoused && !packages.includes(sn),
  )!
  await app.open('/dedidi/pages/order/consolidation/index')
  for (const sn of [...packages, other.sn])
    await top(page).getByRole('checkbox', { name: sn, exact: true }).tap()
  await top(page).getByText('I Understand').tap()
  await button(page, 'Chose Delivery').tap()
  await top(page).getByRole('checkbox', { name: 'EMS', exact: true }).tap()
  await button(page, 'Next').tap()
  await top(page).getByRole('checkbox', { name: 'No reinforcement' }).tap()
  await button(page, 'Next').tap()
  await payFromBalance(page, 'Payment confirmed')
  // The other package was tapped last but stands first, so the delivery does not keep the order of
  // the taps.
  expect(app.state.deliveries.at(-1)!.packages).toEqual([other.sn, ...packages])
})

test('whoever may not send parcels yet learns why; what did not come can be asked for again', async ({
  app,
  page,
}) => {
  // Only the first request fails, so the same button has to work when it is tapped again.
  app.fail({ path: '/app/order/getConsoCondition' })
  await app.openAs(NOA, APPLICATION)
  await button(page, 'Tap to get').tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  await button(page, 'Tap to get').tap()
  // The locator must find a single element, so this also shows that no second condition is marked
  // as met.
  await expect(top(page).locator('.warehouse-band .met')).toHaveText(/Real-name verification/)
  await expect(button(page, '+ Add Product')).toBeHidden()
  await button(page, 'Next').tap()
  await expect(page.getByText('Please get the warehouse address first')).toBeVisible()
})

test('nothing is sent before its fee is known, and an order without an answer is not sent again', async ({
  app,
  page,
}) => {
  const before = app.state.forwardings.length
  // Both failures are used up before the second tap on Next at the tracking step, which then gets
  // the fee and may go on.
  app.fail({ path: '/app/system/getTransshipmentOrderFeeConfig', times: 2 })
  await app.openAs(MEI, APPLICATION)
  await button(page, 'Tap to get').tap()
  await addProduct(page, '湯のみ', '0', ['Fashion', 'Shoes'])
  await button(page, 'Next').tap()
  await field(page, 'Please enter the logistics company').fill('ヤマト運輸')
  await field(page, 'Please enter the tracking number').fill('1')
  await button(page, 'Next').tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  await button(page, 'Next').tap()
  await expect(top(page).locator('.fee-band')).toContainText('JPY 500')

  app.fail({ path: '/app/order/createTransshipmentOrder', as: 'garbage' })
  await button(page, 'Submit').tap()
  await expect(page.getByText('It may have worked')).toBeVisible()
  await expect(top(page).locator('.fee-band'), 'nothing was made, so the form stays').toBeVisible()

  // Here the service does carry out the request, and only its answer is dropped. The page has to
  // lead to the orders, where the new one is listed, instead of keeping a form that could be sent
  // again.
  await page.route('**/createTransshipmentOrder', async route => {
    await route.fetch()
    await route.abort()
  })
  await button(page, 'Submit').tap()
  await expect(page).toHaveURL(/order\/orderList/)
  await expect(top(page).locator('.order-card').first()).toContainText('湯のみ')
  // One more than before: the garbled attempt made nothing, and the one without an answer made
  // exactly one.
  expect(app.state.forwardings).toHaveLength(before + 1)
})

test('a supplement is paid as a product of its own', async ({ app, page }) => {
  await app.openAs(MEI, '/dedidi/pages/supplementaryPayment/supplementaryPayment')
  await button(page, 'About: After-Sales Service Supplement').tap()
  await expect(page.getByText('Please pay here only after our staff')).toBeVisible()
  await button(page, 'Understood').tap()
  const heading = top(page).getByRole('heading', { level: 1, name: '各種追加支払い' })
  await top(page).getByText('Counterfeit Goods').tap()
  await expect(heading).toBeVisible()
  // Both entries lead to a page with the same heading, so the test goes back in between to try the
  // second one as well.
  await page.goBack()
  await top(page).getByText('Warehouse Operation').tap()
  await expect(heading).toBeVisible()
  await button(page, 'Buy now').tap()
  const sheet = top(page).locator('.variant-sheet')
  await sheet.getByRole('button', { name: '1,000円' }).tap()
  await sheet.getByRole('button', { name: 'Buy now' }).tap()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await payFromBalance(page)
  // The price is the number 1000, taken from the variant "1,000円" that was chosen in the sheet.
  expect(app.state.orders.at(-1)).toMatchObject({
    type: OrderType.supplement,
    status: OrderStatus.paid,
    price: 1000,
  })
})
