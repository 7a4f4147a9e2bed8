/*
 * Feeds the app replies that are empty, odd or garbled, or none at all, and checks what the member
 * gets to see. Some tests replace a reply in the browser with `page.route`, others let the server
 * fail with `app.fail`. What a page can't do without must lead to a message and a way on, while
 * what only accompanies it must fail quietly.
 */
import { expect, test, top } from './app'

const MEI = 0
const PRODUCT = 'id=50101&siteId=2&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F50101'

for (const name of ['index', 'tariff'])
  test(`a page whose product can’t be read says so, leads back, and can be tried again: ${name}`, async ({
    app,
    page,
  }) => {
    // Starts on the home tab, so that the product is opened from within the running app and Back
    // has a page to lead to.
    await app.openAs(MEI, '/dedidi/pages/dindex')
    await expect(top(page).locator('.tab-bar')).toBeVisible()
    // The reply claims success but has no product in it, so the code alone must not be taken as
    // proof that there is something to show.
    await page.route('**/app/product/searchDetail', route =>
      route.fulfill({ json: { code: 200, data: null } }),
    )
    await page.evaluate(route => (location.hash = route), `/dedidi/pages/goods-detail/${name}?${PRODUCT}`)
    await expect(top(page).getByText('loading failed')).toBeVisible()
    await expect(top(page).getByRole('button', { name: 'Back', exact: true })).toBeVisible()
    // Lifted before Refresh, so that the second try gets the server's true reply.
    await page.unroute('**/app/product/searchDetail')
    await top(page).getByRole('button', { name: 'Refresh' }).tap()
    await expect(top(page).getByText('常滑焼 急須').first()).toBeVisible()
  })

test('one odd field takes away itself, and neither price, title nor tariff', async ({ app, page }) => {
  await page.route('**/app/product/searchDetail', async route => {
    const reply = await (await route.fetch()).json()
    // Fields of an unexpected kind are laid over the true reply, and a null is put in front of the
    // parameters. Everything else stays as the server sent it, so price and title can be compared
    // with the real ones.
    const odd = { labels: ['中古'], saleDate: 1767225600000, updatetime: 5, images: null, minpriceshow: 12 }
    const param = [null, ...reply.data.param]
    await route.fulfill({ json: { ...reply, data: { ...reply.data, ...odd, param } } })
  })
  await app.openAs(MEI, `/dedidi/pages/goods-detail/index?${PRODUCT}`)
  await expect(top(page).locator('.product-price')).toContainText('4,980')
  await expect(top(page).getByRole('heading', { level: 1 })).toContainText('常滑焼 急須')
  // The list of pictures is null, yet the gallery still has one picture to show.
  await expect(top(page).locator('.product-gallery img')).toHaveCount(1)
  await top(page).locator('.product-tariff').tap()
  await expect(top(page).locator('.tariff-product')).toContainText('常滑焼 急須')
  // None of the odd values may turn up as text on the page.
  await expect(page.getByText(/undefined|null|NaN/)).toHaveCount(0)
})

test('an order or a bid whose price did not come can’t be placed', async ({ app, page }) => {
  // The reply is a success without any price in it.
  await page.route(/preCreate/, route => route.fulfill({ json: { code: 200, data: { dpInfo: {} } } }))
  await app.openAs(MEI, '/dedidi/member/pay/ddown')
  await expect(top(page).getByText('loading failed')).toBeVisible()
  // The button must be gone altogether, as an order without a known price could otherwise be sent.
  // A bid in the same state is sent back to the home tab with a message.
  await expect(top(page).getByRole('button', { name: 'Submit order' })).toHaveCount(0)
  await page.evaluate(() => (location.hash = '/dedidi/member/pay/ddown?isBidding=1'))
  await expect(page.getByText('That did not work')).toBeVisible()
  await expect(page).toHaveURL(/dindex/)
})

test('no tap ends without a word when a gateway answers in place of the server', async ({ app, page }) => {
  await app.open('/member/user/login')
  await page.getByPlaceholder('Enter your phone number').fill('412345678')
  await page.getByPlaceholder('Please enter your password').fill('momiji77')
  await page.getByRole('checkbox').tap()
  // Set after the form is filled, right before the tap that calls the login.
  app.fail({ path: '/app/auth/login', as: 'garbage' })
  await page.getByRole('button', { name: 'Login' }).tap()
  await expect(page.getByText('The server did not answer')).toBeVisible()
})

test('pictures that a dead spot kept back come with the network', async ({ app, page }) => {
  // Both patterns are needed to stop the pictures, those known by their ending and those known by
  // their folder.
  await page.route('**/*.{png,webp,jpg}', route => route.abort())
  await page.route('**/pictures/**', route => route.abort())
  await app.openAs(MEI, '/dedidi/pages/dindex')
  const icon = top(page).locator('.tab-bar img').first()
  await expect(icon).toHaveAttribute('data-lost')
  await page.unrouteAll()
  // Nothing is reloaded here: leaving the tab and coming back has to be enough for the lost icon
  // to be fetched again.
  await top(page).getByRole('button', { name: 'My Page' }).tap()
  await top(page).getByRole('button', { name: 'Home' }).tap()
  await expect(icon).not.toHaveAttribute('data-lost')
})

test('what only accompanies a page fails without a word', async ({ app, page }) => {
  // Some of these paths are only beginnings that cover several calls. Twenty times is meant to
  // outlast all the calls and repeats of one page.
  for (const path of ['/app/member/', '/app/site/getExtend', '/app/system/'])
    app.fail({ path, as: 'lost', times: 20 })
  await app.openAs(MEI, `/dedidi/pages/goods-detail/index?${PRODUCT}`)
  await expect(top(page).locator('.product-price')).toContainText('4,980')
  // Waits until the network is quiet, because a check for no message would pass at once if it ran
  // before the calls had failed.
  await page.waitForLoadState('networkidle')
  await expect(page.locator('.van-toast')).toHaveCount(0)
})
