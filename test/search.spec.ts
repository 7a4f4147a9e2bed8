/*
 * Drives the product search in a browser: by word, by photo, from the search history, within one
 * marketplace and after a failed request. The helpers look only in the last `.page` element, so
 * cards and buttons of pages still in the document beneath it don't match. They return locators,
 * which are looked up anew at each use and so stay valid after moving to another page. Checks on
 * the list wait or poll, because goods arrive some time after a tap.
 */
import type { Page } from '@playwright/test'
import sharp from 'sharp'
import { pictures } from '../service/pictures'
import { expect, test } from './app'

const top = (page: Page) => page.locator('.page').last()
const cards = (page: Page) => top(page).locator('.product-card')
/**
 * The match is exact because names contain each other: "Figures" would also find "Toys & Figures".
 */
const button = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true })

/** Prices of the first cards, as soon as they are as expected. */
const expectPrices = (page: Page, isRight: (prices: number[]) => boolean) =>
  expect
    .poll(async () => {
      // This reads what is there at the moment without waiting, so the poll repeats it. An empty
      // list must not count, as both `every` and `Math.min` would accept it. "1,200" is read as
      // 1200.
      const texts = await cards(page).locator('.sv-price b').allTextContents()
      return texts.length > 0 && isRight(texts.map(text => Number(text.replaceAll(',', ''))))
    })
    .toBe(true)
/**
 * The first price has nothing before it and passes. Equal neighbours pass too: 100, 100, 250
 * rises, 100, 90 doesn't.
 */
const isRising = (prices: number[]) => prices.every((price, index) => !index || price >= prices[index - 1]!)

test('an English word finds Japanese goods, which can be narrowed and sorted', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/pages/dindex')
  await page.getByRole('button', { name: 'Search for product keywords' }).first().tap()
  const box = page.getByRole('searchbox')
  await button(page, 'Search in Japanese').tap()
  await box.fill('figure')
  await box.press('Enter')
  await expect(box).toHaveValue('フィギュア')
  await expect(cards(page).first()).toContainText('figure')

  await button(page, 'Order Center').tap()
  await button(page, 'animate').tap()
  await expect(cards(page).first().locator('.product-card-logo')).toHaveAttribute('src', /sites\/6/)
  await button(page, 'Order Center').tap()
  await button(page, 'Mercari').tap()

  await button(page, 'All Categories').first().tap()
  await button(page, 'Toys & Figures').tap()
  await button(page, 'Figures').tap()
  await button(page, 'Confirmed').tap()
  await expect(button(page, 'Figures').first()).toBeVisible()

  await button(page, 'Filter').tap()
  await page.getByPlaceholder('Enter minimum value').fill('1000')
  // No button confirms the amount: the list has to follow while the panel is still open.
  await expectPrices(page, prices => Math.min(...prices) >= 1000)
  await page.goBack() // closes the panel
  await button(page, 'Price').tap()
  await expectPrices(page, isRising)
  await button(page, 'Price').tap()
  // A list of equal prices rises in both directions, so it must also fail `isRising` to count as
  // falling.
  await expectPrices(page, prices => !isRising(prices) && isRising(prices.toReversed()))
  await button(page, 'Currency of the prices: JPY').tap()
  await expect(cards(page).first()).toContainText('NZD')
  await button(page, 'Clear').tap()
  await expect(box).toBeFocused()
})

test('a good far down the list leads back to its place, and a button from there to the top', async ({
  app,
  page,
}) => {
  await app.open('/pages/shop/list?typeId=1&siteId=3')
  const scroller = top(page).locator('.page-scroller')
  // Each try scrolls to the end of what has been loaded so far, until enough rows have come.
  await expect(async () => {
    await scroller.evaluate(element => element.scrollTo(0, element.scrollHeight))
    // With three cards to a row, 80 cards fill 27 rows (26.7 rounded up), so more rows than that
    // take more than 80 cards.
    expect(await top(page).locator('.product-row').count()).toBeGreaterThan(Math.ceil(80 / 3))
  }).toPass()
  const row = top(page).locator('.product-row').nth(28)
  await row.scrollIntoViewIfNeeded()
  await row.locator('.product-card').first().tap()
  await expect(page).toHaveURL(/goods-detail\/index/)
  await page.goBack()
  // This check doesn't scroll by itself, so it passes only if the list is long enough again and
  // has returned to its place.
  await expect(row).toBeInViewport()
  await button(page, 'Back to top').tap()
  await expect(cards(page).first()).toBeInViewport()
})

test('a photo finds what looks like it, and words that were searched for come again', async ({
  app,
  page,
}) => {
  await app.open('/pages/shop/list')
  await button(page, 'teapot').tap()
  await expect(cards(page).first()).toBeVisible()

  await button(page, 'Search by photo').tap()
  const photo = await pictures.request('/goods/camera.moss.front.own.webp')
  // The wait starts before the taps, or the event could be missed. It is awaited only when the
  // file is ready.
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('Upload an image').tap()
  await page.getByText('Choose from album').tap()
  const buffer = await sharp(await photo.arrayBuffer())
    .png()
    .toBuffer()
  await (await chooser).setFiles({ name: 'found.png', mimeType: 'image/png', buffer })
  await expect(cards(page).first()).toContainText(/camera/i)

  await button(page, 'Search by photo').tap()
  await page.getByRole('searchbox').tap()
  await expect(page.getByText('historical record')).toBeVisible()
  await button(page, 'teapot').first().tap()
  await expect(cards(page).first()).toContainText(/teapot/i)
})

test('the sites tab opens a marketplace, which is searched by itself', async ({ app, page }) => {
  await app.open('/dedidi/pages/zhandian')
  await page.getByRole('tab', { name: 'Second hand' }).tap()
  await page.getByRole('button', { name: 'Rakuma A friendly flea market' }).tap()
  await expect(top(page).getByText('One of a kind')).toBeVisible()
  await expect(cards(page).first()).toBeVisible()

  const box = top(page).getByRole('searchbox')
  await box.fill('着物')
  await box.press('Enter')
  await expect(cards(page).first()).toContainText(/kimono/i)
})

test('a search that failed is tried again by a tap', async ({ app, page }) => {
  // Set before the page opens, since the list asks at once. One request fails, and the one made by
  // the tap gets its answer.
  app.fail({ path: '/app/product/search' })
  await app.open('/pages/shop/list?keyword=teapot')
  await button(page, 'Refresh').tap()
  await expect(cards(page).first()).toBeVisible()
})
