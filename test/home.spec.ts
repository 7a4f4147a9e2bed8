/*
 * Checks the home tab on a phone: the endless list, the pull that loads it anew, what a first
 * start asks for, and a start on which the server fails. The tests count rows instead of goods, by
 * way of `rowsOf`. Settings given to `app.open` decide how much of the first start is still to be
 * done.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './app'

const HOME = '/dedidi/pages/dindex'

/** There are three goods in a row, and 40 on a page of the list. */
const rowsOf = (goods: number) => Math.ceil(goods / 3)

/** Draws the page down with a finger. */
async function pullDown(page: Page) {
  // Playwright's touchscreen can only tap, so the finger is moved through the DevTools protocol,
  // which ties this helper to Chromium.
  const phone = await page.context().newCDPSession(page)
  // Without `y` the list of points is empty, which is what the end of a touch calls for.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] })
  await touch('touchStart', 300)
  // Moves from 310 to 590 in steps of 20, so that the page sees a drag and not a single jump.
  for (let y = 310; y < 600; y += 20) await touch('touchMove', y)
  await touch('touchEnd')
}

test('a member looks through the home tab and opens what they like', async ({ app, page }) => {
  await app.openAs(0, HOME)
  await expect(page.getByText('Cameras')).toBeVisible()
  await expect(page.getByText('Warehouse closed over New Year')).toBeVisible()

  const rows = page.locator('.product-row')
  await expect(rows).toHaveCount(rowsOf(40))
  // Each round waits for its rows before it scrolls again: 40 goods give 14 rows, 80 give 27 and
  // 120 give 40.
  for (const count of [80, 120]) {
    await page.locator('.page-scroller').evaluate(scroller => scroller.scrollTo(0, scroller.scrollHeight))
    await expect(rows).toHaveCount(rowsOf(count))
  }

  const search = page.getByRole('button', { name: 'Search for product keywords' })
  await expect(search.first()).toBeInViewport()
  await page.getByRole('button', { name: 'Home' }).tap()
  // Polled, as the way back to the top may take a while.
  await expect.poll(() => page.locator('.page-scroller').evaluate(({ scrollTop }) => scrollTop)).toBe(0)

  // The wait starts before the pull, so that a quick reply is not missed. Afterwards the list is
  // back at its first page, 14 rows instead of 40.
  const again = page.waitForResponse(/activityDesign/)
  await pullDown(page)
  await again
  await expect(rows).toHaveCount(rowsOf(40))

  await page.locator('.product-grid .product-card').first().tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/goods-detail\/index\?id=\w+&siteId=3&/)
})

test('a first start asks for the area', async ({ app, page }) => {
  // Agreement and language are settled and only the currency is left open, so its page has to come
  // up.
  await app.open(HOME, { 'container.agreement': '1', CU_LANG: 'en' })
  await expect(page).toHaveURL(/#\/member\/home\/currency$/)
})

test('the home tab explains itself once', async ({ app, page }) => {
  await app.open(HOME, { 'container.agreement': '1', CU_LANG: 'en', currency: 6 })
  const guide = page.locator('.guidance-picture')
  await expect(guide).toBeFocused()
  await guide.tap()
  await expect(guide).toBeHidden()
  await page.reload()
  // Waits for the content first, so that the absence of the guide is not judged on an empty page.
  await expect(page.getByText('Cameras')).toBeVisible()
  await expect(guide).toBeHidden()
})

test('the home tab keeps what it has when the server fails, and fills at the next pull', async ({
  app,
  page,
}) => {
  // Both calls fail on the first load. The pull asks again, when the faults are used up.
  app.fail({ path: '/app/product/search' })
  app.fail({ path: '/app/system/activityDesign' })
  await app.open(HOME)
  await expect(page.getByText('loading failed')).toBeVisible()
  await pullDown(page)
  await expect(page.getByText('Cameras')).toBeVisible()
  await expect(page.locator('.product-row')).toHaveCount(rowsOf(40))
})
