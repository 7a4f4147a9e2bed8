/*
 * Drives the frame of the app: tabs, pages stacked over them, the back key and arrow, and a start
 * or a page load that fails. Places are read from the hash of the address, and what is on top from
 * the one page that isn't inert. Several tests alter the browser or the network before the app
 * opens, since its first scripts must already meet the change. Others break a file only after the
 * start and then lift the block, to see the app recover.
 */
import { button, expect, openOver, test } from './app'

const ORDERS = '/dedidi/pages/order/orderList'
const HOME = '/dedidi/pages/dindex'
const WEB_VIEW = '/member/user/line_login'

test('the tabs switch, a page opens over them, and the back button and a reload keep their places', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/zhandian')
  // Covered pages are inert, so this finds the tab bar of the page on top. The locator is looked
  // up anew at each use and follows the switches below.
  const tabs = page.locator('.page:not([inert]) .tab-bar')
  for (const [tab, path] of [
    ['Home', '/dedidi/pages/dindex'],
    ['Shopping Cart', '/dedidi/pages/pay/dcart'],
    ['My Page', '/dedidi/pages/wode1'],
    ['All Sites', '/dedidi/pages/zhandian'],
  ] as const) {
    await tabs.getByRole('button', { name: tab }).tap()
    await expect(page).toHaveURL(new RegExp(`#${path}$`))
    await expect(tabs.locator('[aria-current]')).toContainText(tab)
  }

  // Setting the hash moves inside the running app, without a load. The name ends in %26, an
  // escaped ampersand, which has to stay escaped through the reload: as a bare & it would end the
  // value and begin another parameter.
  await page.evaluate(route => (location.hash = route), `${ORDERS}?name=%E8%8C%B6%26`)
  await expect(page.getByRole('heading', { name: 'My Product Orders' })).toBeVisible()
  await page.reload()
  await expect(page).toHaveURL(/name=%E8%8C%B6%26$/)
  await expect(page.getByRole('heading', { name: 'My Product Orders' })).toBeVisible()
})

test('an unknown address opens the home tab', async ({ app, page }) => {
  await app.open('/pages/index/index')
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
})

test('the phone’s back key leaves the app only when it is pressed twice', async ({ app, page }) => {
  await app.openAs(0, HOME)
  const cart = button(page, /Shopping Cart/)
  const warning = page.getByText('Press back again to leave the app')
  await expect(cart).toBeVisible()
  await page.goBack()
  await expect(warning).toBeVisible()
  // A move to another tab takes the warning away and with it the first press. The next press only
  // warns again, and the one after it leaves.
  await cart.tap()
  await expect(page).toHaveURL(/dcart$/)
  await expect(warning).toBeHidden()
  await page.goBack()
  await expect(warning).toBeVisible()
  await expect(page).toHaveURL(/dcart$/)
  await page.goBack()
  await expect(page).toHaveURL('about:blank')
})

test('from a page that stands alone the back key leads home, as its arrow does', async ({ app, page }) => {
  await app.open('/member/user/login')
  await expect(button(page, 'Login')).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(new RegExp(`#${HOME}$`))
  await expect(button(page, 'Cameras')).toBeVisible()
})

for (const [browser, hasEntries] of [
  ['a browser that tells its entries', true],
  ['an older one', false],
] as const)
  test(`in ${browser}, the way back passes over the steps inside a web view`, async ({ app, page }) => {
    // Init scripts run before the page's own, so the app finds no Navigation API and can't ask the
    // browser for its history entries.
    if (!hasEntries)
      await page.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }))
    // The time in the link differs from answer to answer. That is how the loop below knows that
    // the next document has come, and not just that the tap was done.
    await page.route(/oauth2/, route =>
      route.fulfill({ contentType: 'text/html', body: `<a href="?${Date.now()}">next</a>` }),
    )
    await app.open(HOME)
    await openOver(page, [HOME, WEB_VIEW])

    const next = page.frameLocator('iframe').getByText('next')
    // Steps inside a frame join the history of the whole tab. After two of them a plain step back
    // would only move the frame, yet one tap on Back must reach the home page.
    for (let steps = 0; steps < 2; steps++) {
      const before = await next.getAttribute('href')
      await next.tap()
      await expect(next).not.toHaveAttribute('href', before!)
    }
    await page.getByRole('button', { name: 'Back' }).tap()
    await expect(page).toHaveURL(new RegExp(`#${HOME}$`))
  })

test('a phone that is too old is told so in its language, and starts nothing', async ({ app, page }) => {
  await page.addInitScript(() => {
    // The app must notice that inert is lacking, and it does so before it puts its own element on
    // the page: the last check finds no #app.
    delete (HTMLElement.prototype as Partial<HTMLElement>).inert
    Object.defineProperty(navigator, 'language', { value: 'zh-Hant-HK' })
  })
  await app.open(HOME)
  await expect(page.locator('body')).toHaveText(/^您手機的系統或瀏覽器版本過舊/)
  await expect(page.locator('#app')).toHaveCount(0)
})

for (const first of ['js', 'css'])
  test(`an app whose first file is lost starts all the same: ${first}`, async ({ app, page }) => {
    // With times: 1 only the first request is lost, and a second one for the same file gets
    // through.
    await page.route(`**/assets/index-*.${first}`, file => file.abort(), { times: 1 })
    await app.open(HOME)
    await expect(button(page, 'Cameras')).toBeVisible()
    // The button would show without any styles too. An element is static by default, so this is
    // the check that counts when the stylesheet was the lost file.
    await expect(page.locator('#app')).toHaveCSS('position', 'relative')
  })

test('an app goes on though a script is blocked that others have added to its page', async ({
  app,
  page,
}) => {
  await app.open(HOME)
  await expect(button(page, 'Cameras')).toBeVisible()
  // The wait begins before the script is added. Its timeout becomes 'none', so the test passes
  // only if no load happens within four seconds.
  const restart = page.waitForEvent('load', { timeout: 4000 }).catch(() => 'none')
  await page.evaluate(() => {
    const script = document.createElement('script')
    script.src = 'http://localhost:1/beacon.js'
    document.head.append(script)
  })
  expect(await restart).toBe('none')
})

test('a page that the network keeps back can be asked for again', async ({ app, page }) => {
  await page.route(/next-.*js/, route => route.abort())
  await app.openAs(0, HOME)
  const tabs = page.locator('.page:not([inert]) .tab-bar')
  await tabs.getByRole('button', { name: 'Shopping Cart' }).tap()
  await expect(page.getByText('loading failed')).toBeVisible()
  // With a timeout of 1 ms this looks at the present moment. A longer one would also pass if the
  // message showed and then went away.
  await expect(page.getByText('That did not work'), 'what led here may have worked').toBeHidden({
    timeout: 1,
  })
  await page.unroute(/next-.*js/)
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(page.getByText('Proxy Purchase')).toBeVisible()
})

test('who had the app open while a new one was put in its place finds the next page in that', async ({
  app,
  page,
}) => {
  await page.route(/next-.*js/, route => route.fulfill({ status: 404 }))
  await app.openAs(0, HOME)
  await button(page, /Shopping Cart/).tap()
  await expect(page.getByText('loading failed')).toBeVisible()
  // The files come back only once a frame has navigated. A Refresh that merely asked for the same
  // file again would get the 404 once more, so it has to load the whole page.
  page.once('framenavigated', () => page.unroute(/next-.*js/))
  await page.getByRole('button', { name: 'Refresh' }).tap()
  await expect(page.getByText('Proxy Purchase')).toBeVisible()
})

test('two quick taps on the back arrow go back one page', async ({ app, page }) => {
  await app.open(HOME)
  await openOver(page, [HOME, '/dedidi/pages/setting', '/dedidi/pages/rule?id=4506'])
  await expect(page.locator('.article-text')).toBeVisible()
  // On a busy machine, the page could have closed before the second tap. So it closes slowly here.
  await page.addStyleTag({ content: ':root { --calm: 2s !important }' })
  // The place is measured once and both taps go to these coordinates. A tap through the locator
  // would look up the arrow again and wait for it to stand still, which is not what a quick finger
  // does.
  const arrow = await page.locator('.page:not([inert]) .cu-custom-back').boundingBox()
  for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(arrow!.x + 9, arrow!.y + 9)
  // Three pages were open. Two are left if the second tap did nothing, and one if it closed a page
  // as well.
  await expect(page.locator('.page')).toHaveCount(2)
  await expect(page).toHaveURL(/#\/dedidi\/pages\/setting$/)
})
