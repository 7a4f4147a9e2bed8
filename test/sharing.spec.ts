/*
 * Makes a poster of a product, reads the QR code in the saved picture and follows its link, which
 * has to lead back to the same product. The helper returns the decoded link, so the tests see the
 * poster only as a phone's camera would. The last test holds back the product's pictures in two
 * ways: lost altogether, which ends in a message, and refused only for drawing, which must still
 * give a poster.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import decodeQR from 'qr/decode.js'
import sharp from 'sharp'
import { expect, test, top } from './app'

/** Makes a poster of the product on the screen, saves it, and reads its code. */
async function readPoster(page: Page) {
  await top(page).getByRole('button', { name: 'Share' }).tap()
  await page.getByRole('button', { name: 'Make a poster' }).tap()
  // The wait begins before the tap, because a download that starts before anyone listens would be
  // missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Save Image' }).tap(),
  ])
  const { data, info } = await sharp(await readFile(await download.path()))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true })
  return decodeQR({ ...info, data })
}

for (const [name, title, route] of [
  [
    'marketplace',
    '8mm映写機',
    '/dedidi/pages/goods-detail/index?id=20102&siteId=3&url=https%3A%2F%2Fshop.example%2F1',
  ],
  ['own catalogue', '長傘', '/dedidi/pages/goods-detail/self?id=30308&siteId=153'],
  [
    'auction',
    '備前焼',
    '/dedidi/pages/goods-detail/bidding?id=50106&siteId=125&url=https%3A%2F%2Fshop.example%2F1',
  ],
] as const)
  test(`the code on a poster opens the product: ${name}`, async ({ app, page }) => {
    await app.open(route)
    const link = await readPoster(page)
    // A goto that changes only the hash doesn't load the document again. The blank page in between
    // makes the link open the app afresh, as it would for a stranger.
    await page.goto('about:blank')
    await page.goto(link)
    await expect(top(page).getByRole('heading', { level: 1 })).toContainText(title)
  })

test('a poster whose picture doesn’t come says so, and the page goes on', async ({ app, page }) => {
  await app.open('/dedidi/pages/goods-detail/index?id=20102&siteId=3&url=https%3A%2F%2Fshop.example%2F1')
  await top(page).getByRole('button', { name: 'Share' }).tap()
  await page.route('**/pictures/**', route => route.abort())
  await page.getByRole('button', { name: 'Make a poster' }).tap()
  await expect(page.getByText('The poster could not be made')).toBeVisible()

  // Its host lets browsers show it, but not draw with it.
  await page.unrouteAll()
  // A cross-origin request that asks for leave to draw carries an Origin header, a plain image
  // request doesn't. So only the first kind is lost here.
  await page.route('**/pictures/**', route =>
    'origin' in route.request().headers() ? route.abort() : route.continue(),
  )
  await page.getByRole('button', { name: 'Make a poster' }).tap()
  await expect(page.getByRole('img', { name: 'Poster' })).toBeVisible()
  await page.getByRole('button', { name: 'Cancel' }).tap()
  await page.goBack()
  await expect(top(page).getByRole('button', { name: 'CS', exact: true })).toBeInViewport()
})
