/*
 * Uses the app with a keyboard alone, apart from one tap on a picture. `reach` walks to a place
 * with Tab, and `press` and `type` build on it, so every step also proves that the place can be
 * reached. The tests then follow the focus: into a page or dialog when it opens, and back to where
 * it was when it closes.
 */
import type { Locator, Page } from '@playwright/test'
import { button, expect, test, top } from './app'

const PRODUCT =
  '/dedidi/pages/goods-detail/index?id=20102&siteId=3&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F20102'

const isFocused = (place: Locator) => place.evaluate(element => element === document.activeElement)

/** Presses Tab until this has the focus. */
async function reach(page: Page, place: Locator) {
  // Waits for the place first, or the Tabs would be spent on a page that is still loading.
  await expect(place).toBeVisible()
  // The focus is checked before each key, so a place that has it already takes no Tab. After 99
  // steps the loop gives up, and the next line reports a place that can't be reached.
  for (let steps = 0; steps < 99 && !(await isFocused(place)); steps++) await page.keyboard.press('Tab')
  await expect(place).toBeFocused()
}

async function press(page: Page, place: Locator) {
  await reach(page, place)
  await page.keyboard.press('Enter')
}

async function type(page: Page, hint: string, text: string) {
  await reach(page, top(page).getByPlaceholder(hint))
  await page.keyboard.type(text)
}

test('by keys alone a member signs in, buys and pays', async ({ app, page }) => {
  await app.open(PRODUCT)
  // A visitor who presses Cart is sent to the sign-in. After the login the product is on top
  // again, where Buy now is pressed.
  await press(page, button(page, 'Cart'))
  await press(page, button(page, 'Log in with email'))
  await type(page, 'Enter your email address', 'mei@example.com')
  await type(page, 'Please enter your password', 'sakura88')
  await press(page, top(page).getByRole('checkbox'))
  await press(page, button(page, 'Login'))

  await press(page, button(page, 'Buy now'))
  await press(page, top(page).getByRole('checkbox', { name: 'I have read and agree' }))
  await press(page, button(page, 'Submit order'))
  // The lookahead leaves out a way to pay whose name goes on with “and”, so that the balance alone
  // is chosen.
  await press(page, top(page).getByRole('radio', { name: /^Balance(?! and)/ }))
  await press(page, button(page, /^Payment/))
  await type(page, 'Enter payment password', '246810')
  // Enter in the password field has to be enough, without a walk to the button.
  await page.keyboard.press('Enter')
  await expect(top(page).getByRole('heading', { name: 'Payment successful' })).toBeVisible()
  await expect(page.getByRole('region', { name: 'Payment completed' })).toBeFocused()
})

test('keys stay within what is asked, and back leads to where they were', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/pages/wode1')
  // A locator is looked up anew at each use, so this one also finds the button after the way back.
  const door = button(page, 'Settings')
  await press(page, door)
  await expect(page.getByRole('region', { name: 'Settings' })).toBeFocused()

  const logOut = button(page, 'Logout')
  await press(page, logOut)
  const question = page.getByRole('dialog', { name: 'Are you sure you wish to log out?' })
  await expect(question).toBeFocused()
  for (let steps = 0; steps < 5; steps++) {
    await page.keyboard.press('Tab')
    // Looks for a focused element inside a page after each Tab. None may be found, as the dialog
    // has to keep the focus while it is open.
    await expect(page.locator(':focus').and(page.locator('.page *'))).toHaveCount(0)
  }
  await page.keyboard.press('Escape')
  await expect(logOut).toBeFocused()

  await page.goBack()
  await expect(door).toBeFocused()
})

test('a menu and a picture over the page close by keys, and the page stays', async ({ app, page }) => {
  await app.open('/dedidi/pages/goods-detail/self?id=30308&siteId=153')
  const language = button(page, 'Language')
  await press(page, language)
  await expect(page.getByRole('dialog', { name: 'Language' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(language).toBeFocused()

  // The picture is opened by a tap, so no button had the focus before. On closing, the focus is
  // expected on the page itself.
  await top(page).locator('.product-gallery').tap()
  await expect(page.getByRole('img', { name: '1/6' })).toBeVisible()
  await press(page, page.getByRole('button', { name: 'Close' }))
  await expect(page.getByRole('region', { name: 'Product details' })).toBeFocused()
})

test('arrows lead from tab to tab', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/pages/pay/dcart')
  await reach(page, top(page).getByRole('tab', { name: 'Proxy Purchase' }))
  await page.keyboard.press('ArrowRight')
  // The locator asks for the selected tab, so one arrow key has to move both the choice and the
  // focus.
  const next = top(page).getByRole('tab', { name: 'Help Me Buy', selected: true })
  await expect(next).toBeFocused()
})

test('arrows move the piece of the puzzle that stands before a code', async ({ app, page }) => {
  await app.open('/member/user/regone')
  await type(page, 'Enter your phone number', '215550199')
  await press(page, button(page, 'Acquire verification code'))
  const piece = page.getByRole('slider')
  await reach(page, piece)
  // The server knows where the gap is. It is read after the piece has been reached, when the
  // puzzle surely exists, and the newest one is last.
  const place = Object.values(app.state.slides).at(-1)!.x
  // Stops as soon as the value is no longer below the gap. Enter then hands the piece in, and the
  // countdown shows that the code was sent.
  while (Number(await piece.getAttribute('aria-valuenow')) < place) await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  await expect(button(page, /^\d+s$/)).toBeVisible()
})
