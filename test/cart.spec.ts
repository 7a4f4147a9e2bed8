/*
 * Walks the cart page in a browser as the account MEI and compares what it shows with the state of
 * the service behind it. A test may change that state or arrange a fault with `app.fail` ahead of
 * the call it concerns, then acts through the `line` and `total` locators. Checks on the page wait
 * and retry, while plain ones on `app.state` look once, so a check on the page goes before them.
 * Counts, sums and names rest on the cart this account starts with.
 */
import type { Page } from '@playwright/test'
import { expect, test, top } from './app'

const MEI = 0
const CART = '/dedidi/pages/pay/dcart'

/**
 * Matches by a part of the text, so the name has to fit a single line of the cart; a tap on two
 * matches fails.
 */
const line = (page: Page, name: string) => top(page).locator('.cart-line').filter({ hasText: name })
const total = (page: Page) => top(page).locator('.cart-totals .sv-price')

test('ticks, quantities, a site, photos, gone goods, and on to the order', async ({ app, page }) => {
  await app.openAs(MEI, CART)
  const { cart } = app.state.accounts[MEI]!
  const entry = (name: string) => cart.find(({ title }) => title.includes(name))!
  const sellers = top(page).locator('.cart-group h2')
  await expect(sellers.filter({ hasText: '昭和の道具箱' })).toHaveCount(2) // one seller on two sites

  await line(page, 'wildflower honey').getByRole('checkbox').tap()
  await line(page, 'VHS').getByRole('checkbox').tap()
  await line(page, 'VHS').locator('.van-stepper__plus').tap()
  // Two lines are ticked from the start; honey and VHS make four, though the VHS line now holds
  // two pieces.
  await expect(top(page).getByRole('button', { name: 'Submit order' })).toContainText('(4)')
  expect(entry('VHS')).toMatchObject({ isCheck: true, quantity: 2 })
  await expect(line(page, 'VHS').locator('.rose')).toHaveText('JPY 200')

  await top(page).getByText('Current site').tap()
  await top(page).getByRole('img', { name: 'Surugaya' }).tap()
  await expect(top(page).locator('.cart-group')).toHaveCount(1)

  await line(page, 'VHS').getByText('Added Services').tap()
  await top(page).getByRole('switch').tap()
  await top(page).getByRole('button', { name: 'Photos of the unpacked item' }).tap()
  await top(page).locator('.served-goods').getByText('VHS').tap()
  await top(page).getByRole('button', { name: 'Confirmed' }).tap()
  await top(page).getByRole('button', { name: 'Total: 500 Yen' }).tap()
  await expect(line(page, 'VHS')).toContainText('Selected 1 item JPY 500')

  // Back to all sites first: in a filtered view a line may be absent because its site is hidden,
  // and a count of 0 would prove nothing.
  await top(page).getByText('Current site').tap()
  await top(page).locator('.site-panel').getByText('All').tap()
  await top(page).getByText('Delete Invalid Items').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.getByText('Successfully deleted')).toBeVisible()
  await expect(line(page, 'Crystal ball')).toHaveCount(0)

  await top(page).getByRole('button', { name: 'Submit order' }).tap()
  await expect(page).toHaveURL(/\/dedidi\/member\/pay\/ddown\?isBuyNow=0&isBuyForMe=0$/)
})

test('a tick shows before the server answers; a refused one goes, and the newest cart stays', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, CART)
  const honey = line(page, 'wildflower honey').getByRole('checkbox')
  const video = line(page, 'VHS').getByRole('checkbox')
  await expect(total(page)).toContainText('19,160')
  // The answer takes 3 seconds and the ticks below get 2, so they pass only if the page shows them
  // before it has heard from the service.
  app.fail({ path: '/app/memberCart/updateCart', as: 'slow', seconds: 3 })
  await honey.tap()
  await video.tap()
  await expect(honey).toBeChecked({ timeout: 2000 })
  await expect(video).toBeChecked({ timeout: 2000 })
  // The sum is not guessed ahead as the ticks are. It keeps the old value until the slow answer is
  // in, and waiting for the change also keeps the next fault apart from these calls.
  await expect(total(page)).toContainText('19,160')
  await expect(total(page)).not.toContainText('19,160')

  // Without `as` the call is refused. This tap would untick the VHS, so a box that is still ticked
  // shows that the change was taken back, and honey shows that nothing older went with it.
  app.fail({ path: '/app/memberCart/updateCart' })
  await video.tap()
  await expect(page.getByText('Out of order')).toBeVisible()
  await expect(video).toBeChecked()
  await expect(honey).toBeChecked()
})

test('a cart that did not load can be asked for again', async ({ app, page }) => {
  // Both calls have to fail to reach the empty view with its button; if `cartList` fails alone,
  // the refresh fills the cart, as the next test shows.
  for (const call of ['cartList', 'refresh']) app.fail({ path: `/app/memberCart/${call}` })
  await app.openAs(MEI, CART)
  await top(page).locator('.van-empty').getByRole('button', { name: 'Refresh' }).tap()
  await expect(line(page, 'VHS')).toBeVisible()
})

test('a cart that refreshes itself comes with the refresh when its load has failed', async ({
  app,
  page,
}) => {
  app.fail({ path: '/app/memberCart/cartList' })
  await app.openAs(MEI, CART)
  await expect(line(page, 'VHS')).toBeVisible()
})

test('every piece shows that is paid for, also above the limit, and a look into the field changes nothing', async ({
  app,
  page,
}) => {
  const { cart } = app.state.accounts[MEI]!
  const video = cart.find(({ title }) => title.includes('VHS'))!
  // Set before the page opens, so that 120 is already in the first cart it loads.
  video.quantity = 120
  await app.openAs(MEI, CART)
  const pieces = line(page, 'VHS').getByRole('spinbutton')
  // A correction by the page would come as a late request. Waiting for silence, here and after the
  // blur, lets it arrive before the value is checked.
  await page.waitForLoadState('networkidle')
  await expect(pieces).toHaveValue('120')
  await pieces.tap()
  await pieces.blur()
  await page.waitForLoadState('networkidle')
  await expect(pieces).toHaveValue('120')
  expect(video.quantity).toBe(120)
})

test('with a site chosen, the sums and the button are those of its goods, whatever is done to them', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, CART)
  const submit = top(page).getByRole('button', { name: 'Submit order' })
  await expect(submit).toContainText('(2)')
  await top(page).getByText('Current site').tap()
  await top(page).getByRole('img', { name: 'Surugaya' }).tap()
  await expect(submit).toContainText('(1)')
  await top(page).getByText('Delete Invalid Items').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.getByText('Successfully deleted')).toBeVisible()
  // The ticked goods of the other sites are still in the cart, so a deletion that dropped the
  // chosen site would bring back (2).
  await expect(submit).toContainText('(1)')
  await expect(top(page).locator('.cart-group')).toHaveCount(1)
})

test('with a site chosen, an order holds its goods alone', async ({ app, page }) => {
  await app.openAs(MEI, CART)
  await top(page).getByText('Current site').tap()
  await top(page).getByRole('img', { name: 'Surugaya' }).tap()
  const shown = await total(page).innerText()
  await top(page).getByRole('button', { name: 'Submit order' }).tap()
  await top(page).getByRole('button', { name: 'Continue with Order' }).tap()
  await expect(top(page).locator('.checkout-goods')).toHaveCount(1)
  await expect(top(page).locator('.checkout-bar')).toContainText(shown)
})

test('after a lost answer the cart shows what would be ordered', async ({ app, page }) => {
  await app.openAs(MEI, CART)
  const submit = top(page).getByRole('button', { name: 'Submit order' })
  const pieces = line(page, 'VHS').getByRole('spinbutton')
  await expect(submit).toContainText('(2)')
  // With `unheard` the service does the work but its answer is lost. The page has to load the cart
  // again to learn that honey is ticked.
  app.fail({ path: '/app/memberCart/updateCart', as: 'unheard' })
  await line(page, 'wildflower honey').getByRole('checkbox').tap()
  await expect(submit).toContainText('(3)')
  await expect(line(page, 'wildflower honey').getByRole('checkbox')).toBeChecked()

  // Now the reload is lost too, and the page can't know what would be ordered. It offers no order
  // until a refresh succeeds, which then shows the quantity raised from 1 to 2.
  app.fail({ path: '/app/memberCart/updateCart', as: 'unheard' })
  app.fail({ path: '/app/memberCart/cartList', as: 'unheard' })
  await line(page, 'VHS').locator('.van-stepper__plus').tap()
  await expect(submit).toHaveCount(0)
  await top(page).locator('.van-empty').getByRole('button', { name: 'Refresh' }).tap()
  await expect(pieces).toHaveValue('2')
})

test('lines chosen for deletion are forgotten with the view', async ({ app, page }) => {
  await app.openAs(MEI, CART)
  const edit = top(page).locator('.cart-header-edit')
  const honey = line(page, 'wildflower honey').getByRole('checkbox')
  await edit.tap()
  await honey.tap()
  await expect(honey).toBeChecked()
  await top(page).getByText('Help Me Buy').first().tap()
  await expect(honey).toHaveCount(0)
  await top(page).getByText('Proxy Purchase').tap()
  // Leaving the view has ended editing. Without this tap the box would show the tick for ordering,
  // which honey lacks anyway.
  await edit.tap()
  await expect(honey).not.toBeChecked()
})

test('the cart over a product page leads back to it', async ({ app, page }) => {
  await app.openAs(
    MEI,
    '/dedidi/pages/goods-detail/index?id=50101&siteId=2&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F50101',
  )
  await top(page).locator('.product-bar-way', { hasText: 'Cart' }).tap()
  await expect(line(page, 'wildflower honey')).toBeVisible()
  await top(page).getByRole('button', { name: 'Back' }).tap()
  await expect(top(page).locator('.product-price')).toContainText('4,980')
})
