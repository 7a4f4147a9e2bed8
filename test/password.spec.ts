/*
 * Covers resetting, changing and protecting access to an account: a new password by email, binding
 * a phone with puzzle and code, logging out, and changing a known password with a picture of
 * letters. Tests use the forms as a member would and read the answers to the puzzle and the
 * picture from `app.state`, where the codes sent and the accounts are checked as well. Where a
 * wrong answer comes first, the next attempt waits until the page has settled.
 */
import type { Page } from '@playwright/test'
import { expect, signIn, test } from './app'
import { slide } from './puzzle'

const BINDING = '/dedidi/member/bindMobile/index'

const codeButton = (page: Page) => page.getByRole('button', { name: 'Acquire verification code' })

test('a forgotten password is reset, and the new one signs in', async ({ app, page }) => {
  await app.open('/member/user/forget')
  await page.getByText('Reset with email').tap()
  await page.getByPlaceholder('Please enter your email address').fill('mei@example.com')
  await codeButton(page).tap()
  // Once a code has been asked for, a countdown such as "59s" shows that the request was accepted.
  await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeVisible()

  await page.getByPlaceholder('Verification code').fill('123456')
  await page.getByPlaceholder('Enter your new password').fill('wakame99')
  // One new password is not enough: the button stays disabled until the second field is filled in
  // as well.
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled()
  await page.getByPlaceholder('Enter a matching password').fill('wakame99')
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('Successfully modified')).toBeVisible()

  await signIn(page, 'wakame99')
  await expect(page).toHaveURL(/#\/dedidi\/pages\/wode1$/)
})

// On a narrow phone, where the picture is drawn smaller.
test('a new member binds a phone after puzzle and code', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await app.openAs(1, '/dedidi/pages/dindex') // leads there
  await page.getByPlaceholder('Enter your phone number').fill('211234567')
  await codeButton(page).tap()

  // Let go 20 away from the right place, the piece is refused and no code may be sent. The loading
  // sign has to be gone before the second slide.
  await slide(page, app.state, 20)
  await expect(page.getByText('The piece is not in its place yet').last()).toBeVisible()
  expect(app.state.codes).toEqual([])
  await expect(page.locator('.van-toast--loading')).toHaveCount(0)
  await slide(page, app.state)
  await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeVisible()

  await page.getByPlaceholder('Verification code').fill('123456')
  app.fail({ path: '/app/member/bindPhoneNumber', as: 'slow', seconds: 1 })
  await page.getByRole('button', { name: 'Confirm Binding' }).tap()
  await page.goBack() // There is nothing to go back to before the answer has come.
  await expect(page.getByText('Binding Successful')).toBeVisible()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
  // Prefix and number are stored apart, and the prefix is there although the test never chose one.
  expect(app.state.accounts[1]!.member).toMatchObject({ mobilePrefix: '+64', mobile: '211234567' })
})

test('a member who will not bind a phone can only log out', async ({ app, page }) => {
  await app.openAs(1, BINDING)
  await page.getByRole('button', { name: 'Logout' }).tap()
  // Declining leaves the member on the binding page, since there is no other way out than logging
  // out.
  await page.getByRole('button', { name: 'Cancel' }).tap()
  await expect(page).toHaveURL(new RegExp(`#${BINDING}$`))
  await page.getByRole('button', { name: 'Logout' }).tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
  // The entry is not removed. It holds an empty string written as JSON, which is two quotation
  // marks.
  expect(await page.evaluate(() => localStorage.getItem('membertoken'))).toBe('""')
})

test('a known password is changed, after the letters of the picture were misread', async ({ app, page }) => {
  await app.openAs(0, '/member/home/pass')
  // A function, because every new picture brings new letters and the text has to be read at the
  // moment it is typed.
  const letters = () => Object.values(app.state.letters).at(-1)!.text
  await expect(page.locator('.picture-captcha img')).toBeVisible()
  await page.getByPlaceholder('Old password').fill('sakura88')
  await page.getByPlaceholder('Your password must be').fill('wakame99')
  await page.getByPlaceholder('New Password again').fill('wakame99')
  await page.getByPlaceholder('Enter the image').fill('----')
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('The letters do not match the picture')).toBeVisible()

  await page.getByRole('button', { name: 'Another picture' }).tap()
  // Waits until a single picture is left in the state, so `letters` cannot return the text of an
  // earlier one.
  await expect.poll(() => Object.keys(app.state.letters)).toHaveLength(1)
  await expect(page.locator('.van-toast--loading')).toHaveCount(0)
  await page.getByPlaceholder('Enter the image').fill(letters())
  await page.getByRole('button', { name: 'Submit' }).tap()
  // The emptied field shows that the change has gone through, so the stored password can be read
  // right after.
  await expect(page.getByPlaceholder('Old password')).toHaveValue('')
  expect(app.state.accounts[0]!.password).toBe('wakame99')
})
