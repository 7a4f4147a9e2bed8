/*
 * Follows people into the app: a newcomer's choice of area and language, sign-in by phone, by
 * e-mail and through LINE, and the pages that send a visitor to the login. The tests work the
 * screens and then compare what the browser has stored with what the service holds. Where an
 * answer comes late, fails or is unwanted, the test arranges that just before the step it
 * concerns, and then checks both the place where the member ends up and what was kept.
 */
import type { Page } from '@playwright/test'
import { expect, openOver, test } from './app'

const LOGIN = '/member/user/login'
const AREA = '/member/home/currency'
const HOME = '/dedidi/pages/dindex'

/**
 * Values are stored as JSON. A missing key is read as '""' and gives an empty string, so the tests
 * compare with '' where nothing has been kept.
 */
const stored = (page: Page, key: string) =>
  page.evaluate(key => JSON.parse(localStorage.getItem(key) ?? '""'), key)

const agree = (page: Page) => page.getByRole('checkbox').tap()

test('a newcomer says where she lives and what she reads, and the app comes back in Japanese', async ({
  app,
  page,
}) => {
  await app.open(HOME, {})
  await page.getByRole('button', { name: 'agree and accept' }).tap()
  await expect(page).toHaveURL(new RegExp(`#${AREA}$`))

  await page.getByText('Select Country/Region').tap()
  await page.getByPlaceholder('Search by keyword').fill('zealand')
  await page.getByText('NZ New Zealand').tap()
  // Names match by part unless exact is set, and 'Confirm' is also a part of 'Confirmed'.
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
  await page.getByText('Japanese').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.getByText('What your area changes')).toBeVisible()
  // The choice isn't kept until the notice about the area has been confirmed.
  expect(await stored(page, 'currency')).toBe('')
  const loaded = page.waitForResponse(/loadCurrency/)
  // Coming back to the app makes it load the list of areas again. Her unconfirmed choice has to
  // outlast that, which the stored 6 at the end shows.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await loaded
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()

  await expect(page).toHaveURL(new RegExp(`#${HOME}$`))
  await expect(page.getByRole('button', { name: 'カメラ', exact: true })).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja')
  expect(await stored(page, 'currency')).toBe(6)
})

test('a change of language alone keeps the area, also when the list of areas fails', async ({
  app,
  page,
}) => {
  // The failure is set before the page opens, so the list is missing from the start. The stored
  // area must stay 6 while the language changes.
  app.fail({ path: '/app/system/loadCurrency' })
  await app.openAs(0, AREA)
  await page.getByText('Japanese').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page).toHaveURL(new RegExp(`#${HOME}$`))
  expect(await stored(page, 'currency')).toBe(6)
  expect(await stored(page, 'CU_LANG')).toBe('ja_JP')
})

test('the app comes back in the new language also for who leaves the page at once', async ({ app, page }) => {
  await app.openAs(0, HOME)
  await expect(page.getByRole('button', { name: 'Cameras', exact: true })).toBeVisible()
  await openOver(page, [HOME, AREA])
  await page.getByText('Japanese').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  // As soon as the language is stored she goes back, without waiting for the app to move by
  // itself. The home page below was drawn in English and must come back in Japanese.
  await expect.poll(() => stored(page, 'CU_LANG')).toBe('ja_JP')
  await page.goBack()
  await expect(page.getByRole('button', { name: 'カメラ', exact: true })).toBeVisible()
})

test('a member whose area the service has left chooses another one', async ({ app, page }) => {
  await app.openAs(0, AREA, { 'container.agreement': '1', CU_LANG: 'en', currency: 777 })
  // Waiting until 777 has been cleared makes sure that the tap on Confirmed meets a member without
  // an area, who is then asked for one.
  await expect.poll(() => stored(page, 'currency')).toBe('')
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.locator('.van-toast--text')).toHaveText('Select Country/Region')
  expect(await stored(page, 'currency')).toBe('')
})

test('a member signs in by phone number, after a wrong password', async ({ app, page }) => {
  await app.open(LOGIN)
  await page.getByText('+64').tap()
  // The jump to Z scrolls the list far down. If the search kept that position, Anguilla, found by
  // its +1, would lie out of view.
  await page.getByRole('button', { name: 'Z', exact: true }).tap()
  await page.getByPlaceholder('Search by keyword').fill('1')
  await expect(page.getByText('Anguilla'), 'what is found shows from its beginning').toBeInViewport()
  await page.getByPlaceholder('Search by keyword').fill('61')
  await page.getByText('Australia').tap()
  // The number is typed as people write it, with a leading 0 and spaces, and the sign-in has to
  // cope with both.
  await page.getByPlaceholder('Enter your phone number').fill('0412 345 678')
  await page.getByPlaceholder('Please enter your password').fill('momiji77')

  // Listening starts just before the tap, so the list holds what the tap sets off. Without the
  // consent, no call to the sign-in may be among it.
  const calls: string[] = []
  page.on('request', request => calls.push(request.url()))
  await page.getByRole('button', { name: 'Login' }).tap()
  await expect(page.getByText('Please agree to the rules')).toBeVisible()
  expect(calls.filter(address => address.includes('/app/auth/'))).toEqual([])

  await agree(page)
  await page.getByRole('button', { name: 'Login' }).tap()
  await expect(page.getByText('Wrong account or password')).toBeVisible()
  expect(await stored(page, 'membertoken')).toBe('')

  await page.getByPlaceholder('Please enter your password').fill('sakura88')
  await page.getByRole('button', { name: 'Login' }).tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/wode1$/)
  expect(await stored(page, 'memberInfo')).toMatchObject({ nickName: 'Mei' })
})

test('a member who goes back during a slow sign-in stays there, signed in', async ({ app, page }) => {
  await app.open(HOME)
  await openOver(page, [
    HOME,
    '/dedidi/pages/goods-detail/index?id=50101&siteId=2&isEsProduct=true&url=x',
    LOGIN,
  ])
  await page.getByText('Log in with email').tap()
  await page.getByPlaceholder('Enter your email address').fill('mei@example.com ')
  await page.getByPlaceholder('Please enter your password').fill('sakura88')
  await agree(page)
  // The answer takes a second, so the step back comes while it is still on its way. When it
  // arrives it must not lead her off the goods page. The space after the address above is typed on
  // purpose too.
  app.fail({ path: '/app/auth/login', as: 'slow', seconds: 1 })
  await page.getByPlaceholder('Please enter your password').press('Enter')
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Buy now' })).toBeVisible()
  await expect(page).toHaveURL(/goods-detail/)
})

test('a member without a phone number signs in by e-mail, and is led to bind one', async ({ app, page }) => {
  await app.open(LOGIN)
  await page.getByText('Log in with email').tap()
  await page.getByPlaceholder('Enter your email address').fill('noa@example.com')
  await page.getByPlaceholder('Please enter your password').fill('momiji77')
  await agree(page)
  await page.getByRole('button', { name: 'Login' }).tap()
  // The sign-in has to be finished before the hash changes, or the home page would open for a
  // visitor and not lead to the binding.
  await expect.poll(() => stored(page, 'memberInfo')).toMatchObject({ nickName: 'Noa' })
  await page.evaluate(home => (location.hash = home), HOME)
  await expect(page).toHaveURL(/#\/dedidi\/member\/bindMobile\/index$/)
})

test('a visitor before a page for members is led to sign in', async ({ app, page }) => {
  for (const path of ['/member/home/personal', '/dedidi/member/message-center/index']) {
    await app.open(path)
    await expect(page).toHaveURL(new RegExp(`#${LOGIN}$`))
  }
})

test('LINE signs in who began it here, and nobody whom a link names', async ({ app, page }) => {
  const commands: string[] = []
  // Listening begins before the first page opens, so the list covers the link as well as the real
  // sign-in.
  page.on('request', request => commands.push(new URL(request.url()).search))

  const answer = `${LOGIN}?type=7&sub=U1&name=Aki&picture=`
  // Anyone can write such a link with a name and an id in it. No sign-in was begun here, so the
  // app goes home and registers nobody.
  await app.open(`${answer}&state=`)
  await expect(page).toHaveURL(new RegExp(`#${HOME}$`))
  expect(commands).not.toContain('?t=WxReg')

  // LINE's own page is passed over: the request for it is answered with a redirect that brings the
  // result straight back to the login.
  await page.route(/oauth2.v2.1.authorize/, route =>
    route.fulfill({ status: 302, headers: { location: `/#${answer}` } }),
  )
  await openOver(page, [HOME, '/member/user/line_login'])
  await expect.poll(() => app.state.accounts.at(-1)?.member.nickName).toBe('Aki')
  await expect.poll(() => stored(page, 'membertoken')).not.toBe('')
  // The two polls above wait until the account and the token are there. Exactly one command means
  // that the answer was used once.
  expect(commands.filter(command => command === '?t=WxReg')).toHaveLength(1)
})
