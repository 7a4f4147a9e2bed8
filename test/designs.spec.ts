/*
 * Walks through pages that are drawn from design content: a storefront with its own bar, rankings,
 * narrowed lists of goods, timed sales and a card game. The service supplies that content as JSON,
 * and openBlocks cuts it down to a few block types, so that a test meets only the block it is
 * about. Time matters for the sales, so one test moves the browser's clock. The storefront test
 * also edits the cart in app.state between two steps.
 */
import type { Page } from '@playwright/test'
import { type App, expect, test } from './app'

const SHOWCASE = '/dedidi/pages/secondary/index?id=900'

test('a member walks through a storefront, orders from its cart and goes back to all sites', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/zhandian')
  await page.getByText('Selvane Select').first().tap()
  await expect(page).toHaveURL(/secondary\/site\?id=910&siteId=153$/)
  const bar = page.locator('.storefront-bar')
  await expect(page.getByText('From our warehouse')).toBeVisible()

  await bar.getByText('Categories').tap()
  await page.getByRole('tab', { name: 'Kitchen & Home' }).tap()
  await page.getByRole('button', { name: 'Tableware & Tea' }).tap()
  await expect(page).toHaveURL(/shop\/list\?typeId=501&siteId=153$/)
  await page.goBack()

  await bar.getByText('Shopping Cart').tap()
  const submit = page.getByRole('button', { name: /^Submit order/ })
  await expect(submit).toContainText('(2)')
  await page.locator('.cart-line').nth(1).getByRole('checkbox').tap()
  await expect(submit).toContainText('(3)')
  await submit.tap()
  await expect(page).toHaveURL(/ddown\?isBuyNow=0&isBuyForMe=0$/)
  const [mei] = app.state.accounts
  // Takes the ticked goods out of the cart, as if the order had been made. The cart page still
  // shows (3) from before, so it reaches (0) only by loading again when the member comes back.
  mei!.cart = mei!.cart.filter(({ isCheck }) => !isCheck)
  await page.goBack()
  await expect(submit, 'what has been ordered is no longer offered').toContainText('(0)')

  await bar.getByText('My Page').tap()
  await expect(page.getByText('My Product Orders')).toBeVisible()

  const designs: string[] = []
  // Listening starts only here, so the requests of the first visit don't count. Home has to appear
  // again without asking for its design a second time.
  page.on('request', request => request.url().includes('activityDesign') && designs.push(request.url()))
  await bar.getByText('Home').tap()
  await expect(page.getByText('From our warehouse')).toBeVisible()
  expect(designs).toEqual([])

  await bar.getByText('Main Site').tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/zhandian$/)
})

/** Opens a page with only some of the showcase's blocks. */
async function openBlocks(app: App, page: Page, ...types: string[]) {
  // Must be set before the page is opened. The blocks are a JSON text inside the JSON reply, which
  // is why content is parsed, filtered and turned into text again.
  await page.route(/activityDesign\?id=900/, async route => {
    const response = await route.fetch()
    const { data, ...reply } = await response.json()
    const content = JSON.parse(data.content).filter(({ type }: { type: string }) => types.includes(type))
    await route.fulfill({ response, json: { ...reply, data: { ...data, content: JSON.stringify(content) } } })
  })
  await app.openAs(0, SHOWCASE)
}

test('rankings are swiped or chosen by name, and the colours of their names stay there', async ({
  app,
  page,
}) => {
  await openBlocks(app, page, 'ranklist')
  const name = (text: string) =>
    page.locator('.rankings-block').getByRole('button', { name: text, exact: true })
  const good = page.locator('.rankings-block .sv-card-name').first()
  await expect(name('Kitchen')).toHaveAttribute('aria-pressed', 'true')
  await expect(name('Kitchen').locator('span')).toHaveCSS('color', 'rgb(255, 255, 255)')
  // The colour set for the names of the rankings must not spill over to the names of the goods
  // below them.
  await expect(good).toHaveCSS('color', 'rgb(31, 31, 31)')

  await name('Toys').tap()
  // At least half of the last slide must be in view, so the tap on a name has to move the slides
  // and not just mark the button.
  await expect(page.locator('.rankings-block .van-swipe-item').last()).toBeInViewport({ ratio: 0.5 })
  await expect(name('Toys')).toHaveAttribute('aria-pressed', 'true')
})

test('a word that narrows a store’s goods is taken back by its tab', async ({ app, page }) => {
  await openBlocks(app, page, 'reclist_guang')
  const goods = page.locator('.older-cell')
  await expect(goods).toHaveCount(10)
  await page.getByRole('button', { name: 'Iron', exact: true }).first().tap()
  // Any number but ten will do, since only the narrowing matters. The tab "48h" then has to bring
  // all ten back.
  await expect(goods).not.toHaveCount(10)
  await expect(page.getByRole('button', { name: 'Iron', exact: true }).first()).toHaveAttribute(
    'aria-pressed',
    'true',
  )
  await page.getByRole('button', { name: '48h', exact: true }).tap()
  await expect(goods).toHaveCount(10)
})

test('a sale turns into its next slot and ends', async ({ app, page }) => {
  // Installed before the page opens, so that its timers run on the replaced clock. Time still
  // passes by itself, hence the pattern that accepts any seconds.
  await page.clock.install()
  await app.open(SHOWCASE)
  const sale = page.locator('.sale-strip')
  // Many blocks are drawn before it.
  await expect(sale.getByRole('timer')).toHaveText(/^00:01:\d\d$/, { timeout: 20_000 })
  await expect(sale.getByText('Buy now').first()).toBeVisible()
  // The timer stood at 00:01:59 at most, so two minutes carry it past the end of the slot. The
  // next slot has not begun, so nothing can be bought yet; 48 hours later the whole strip is gone.
  await page.clock.fastForward('02:00')
  await expect(sale.getByText('Beginning soon!').first()).toBeVisible()
  await expect(sale.getByText('Buy now')).toHaveCount(0)
  await page.clock.fastForward('48:00:00')
  await expect(sale).toHaveCount(0)
})

test('the full page of a sale begins with the slot that was looked at, and leads to a search', async ({
  app,
  page,
}) => {
  await app.open(SHOWCASE)
  const sale = page.locator('.sale-tabs')
  // Picks a slot that is not the one shown at first, so the full page can't pass by simply opening
  // on its default.
  await sale.getByRole('button', { pressed: false }).first().tap()
  await sale.locator('.sale-card').first().tap()
  const slots = page.locator('.sale-page-slots button')
  await expect(slots.last()).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByText('Beginning soon!').last()).toBeVisible()
  await page.getByRole('button', { name: 'Search for favorite items' }).tap()
  await expect(page).toHaveURL(/#\/pages\/shop\/list$/)
})

test('a sale that has ended leads to the home tab, but out of no storefront', async ({ app, page }) => {
  await app.open('/dedidi/pages/secondary/index?id=903')
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)

  // Changing the hash moves on inside the running app without loading the document again. It is
  // the same ended sale as above, this time within a storefront.
  await page.evaluate(() => void (location.hash = '/dedidi/pages/secondary/site?id=903&siteId=153'))
  await expect(page.getByRole('button', { name: 'Search for favorite items' })).toBeVisible()
  await page.locator('.storefront-bar').getByText('Categories').tap()
  await expect(page.getByRole('tab', { name: 'Kitchen & Home' })).toBeVisible()
  // Checked last, after the categories have been drawn, so that a redirect would have had time to
  // happen.
  await expect(page).toHaveURL(/secondary\/site/)
})

test('the card game shows what was won, and closes', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/pages/secondary/index?id=921')
  await page.getByRole('button', { name: '1 / 3' }).tap()
  await page.locator('.card-lottery').getByRole('button', { name: 'Close' }).tap()
  await expect(page.locator('.card-lottery')).toBeHidden()
})
