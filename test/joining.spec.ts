/*
 * Takes visitors through joining, by phone and by e-mail, in three steps: proof of the number or
 * address, password with invitation code, then details. The small helpers work on whichever sheet
 * or step is on top, so they have to be called in the order in which the pages ask. The tests
 * check the outcome in `app.state`, where the new account is the third.
 */
import type { Page } from '@playwright/test'
import { coinsOf } from '../service/members/coins'
import { expect, openOver, test } from './app'
import { slide } from './puzzle'

const FIRST = '/member/user/regone'
const home = /#\/dedidi\/pages\/dindex$/

/**
 * The last match is taken because a sheet can lie over a page that has a button of the same name.
 * The hints in `typeCode` are picked in the same way.
 */
const codeButton = (page: Page) => page.getByRole('button', { name: 'Acquire verification code' }).last()
const row = (page: Page, name: string) => page.locator('.van-cell').filter({ hasText: name })
/**
 * Exact, since a loose match would also find “Confirmed” and “Confirm Save”.
 */
const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm', exact: true }).tap()

/** Changes a setting in its sheet: enters the code that was sent, and confirms. */
async function typeCode(page: Page) {
  // Waits for the message and for the button to count down the seconds, so the code is typed only
  // after the server has sent it.
  await expect(page.getByText('Verification code sent')).toBeVisible()
  await expect(page.getByRole('button', { name: /^\d+s$/ }).last()).toBeVisible()
  await page.getByPlaceholder('Verification code').last().fill('123456')
}

/**
 * Tries two passwords that differ in the last digit first, which has to be refused, and then
 * repeats the first one correctly. The page moves on after the second tap.
 */
async function choosePassword(page: Page) {
  await page.getByPlaceholder('Enter your password').fill('kaede99')
  await page.getByPlaceholder('Confirm your password').fill('kaede98')
  await page.getByRole('button', { name: 'Complete' }).tap()
  await expect(page.getByText('Wrong password')).toBeVisible()
  await page.getByPlaceholder('Confirm your password').fill('kaede99')
  await page.getByRole('button', { name: 'Complete' }).tap()
}

test('a visitor joins by phone through the link of a friend, and gets the coins once', async ({
  app,
  page,
}) => {
  const { inviteCode } = app.state.accounts[0]!
  await app.open(`${FIRST}?code=${inviteCode}`)
  // Typed with spaces, as people write it. The account at the end must hold 215550199, with the
  // prefix kept apart.
  await page.getByPlaceholder('Enter your phone number').fill('21 555 0199')
  await codeButton(page).tap()
  await slide(page, app.state)
  await typeCode(page)
  // Tapped once before the rules are agreed to, which must stop the visitor. The code that was
  // typed stays, so only the checkbox is needed before the second tap.
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(page.getByText('Please agree to the rules')).toBeVisible()
  await page.getByRole('checkbox').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  // The code came with the link that was opened and was never typed, so it must have been carried
  // over from the first step.
  await expect(page.getByPlaceholder('Enter your invitation code')).toHaveValue(inviteCode)
  await choosePassword(page)

  await row(page, 'Nickname').tap()
  await page.getByPlaceholder('Max 8 Characters').fill('Kaede')
  await confirm(page)
  await row(page, 'Birthday').tap()
  // Confirmed without turning the picker, so its starting value is stored: the first of January
  // 1950.
  await confirm(page)
  await row(page, 'Gender').tap()
  await page.getByText('Female').tap()
  await row(page, 'Email').tap()
  await page.getByPlaceholder('Enter your email address').fill('kaede@example.com')
  await codeButton(page).tap()
  await typeCode(page)
  await confirm(page)
  await row(page, 'Interest Tags').tap()
  await page.getByRole('button', { name: 'Manga' }).tap()
  await confirm(page)
  await page.getByRole('button', { name: 'Confirm Save' }).tap()
  await expect(page.getByText('Coins 100')).toBeVisible()

  await expect(page).toHaveURL(home)
  expect(app.state.accounts).toHaveLength(3)
  const { member } = app.state.accounts[2]!
  // Exactly 100, so a second grant of the coins would show here as well as in the member's list.
  expect(coinsOf(app.state, member.id)).toBe(100)
  expect(member).toMatchObject({
    nickName: 'Kaede',
    birthdate: '1950-01-01T00:00:00.000Z',
    sex: 2,
    mobilePrefix: '+64',
    mobile: '215550199',
    email: 'kaede@example.com',
    invitedByCode: inviteCode,
  })
})

test('a visitor joins by e-mail, gives a phone number first, and is let in though the answer got lost', async ({
  app,
  page,
}) => {
  await app.open(FIRST)
  await page.getByText('Sign up with email').tap()
  // This address has an account already, so no code may be sent for it. The next one is free.
  await page.getByPlaceholder('Please enter your email address').fill('mei@example.com')
  await codeButton(page).tap()
  await expect(page.getByText('belongs to another account')).toBeVisible()
  await page.getByPlaceholder('Please enter your email address').fill('sora@example.com')
  await codeButton(page).tap()
  await typeCode(page)
  await page.getByRole('checkbox').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  // Nobody has this code. The password step lets it pass, and it only comes to light when the
  // whole account is saved.
  await page.getByPlaceholder('Enter your invitation code').fill('SELVAN')
  await choosePassword(page)
  await page.getByRole('button', { name: 'Confirm Save' }).tap()
  await expect(page.getByText('Phone number cannot be empty')).toBeVisible()

  await row(page, 'Phone Number').tap()
  await page.getByPlaceholder('Enter your phone number').fill('13800138000')
  await codeButton(page).tap()
  // A code by phone comes after the puzzle, while the one by e-mail above was sent without it.
  await slide(page, app.state)
  await typeCode(page)
  await confirm(page)
  await expect(row(page, 'Phone Number')).toContainText('13800138000')
  // Local storage and the history entry are put into one text and searched, because the password
  // may not be left in either of them.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...history.state }))).not.toContain(
    'kaede99',
  )
  await page.getByRole('button', { name: 'Confirm Save' }).tap()
  await expect(page.getByText('Unknown invitation code')).toBeVisible()
  // Going back to mend the code must not cost the phone number that has been proven, so it is
  // looked for again after the return.
  await page.goBack()
  await page.getByPlaceholder('Enter your invitation code').fill('')
  await page.getByRole('button', { name: 'Complete' }).tap()
  await expect(row(page, 'Phone Number')).toContainText('13800138000')

  // The account is made but the answer never arrives. The visitor still has to end up signed in on
  // the home tab, not at an error about an address that is taken.
  app.fail({ path: '/app/auth/register', as: 'unheard' })
  await page.getByRole('button', { name: 'Confirm Save' }).tap()
  await expect(page).toHaveURL(home)
  expect(app.state.accounts[2]!.member).toMatchObject({ email: 'sora@example.com', mobilePrefix: '+64' })
})

test('after a restart nothing is proven any more: joining begins anew, with the friend’s code', async ({
  app,
  page,
}) => {
  await app.open('/dedidi/pages/dindex')
  const first = `${FIRST}?code=SELVANE`
  // The third step is opened in a fresh start, in which neither number nor password was given. The
  // visitor falls back to the first step, whose address still has the code.
  await openOver(page, ['/dedidi/pages/dindex', first, '/member/user/regtwo', '/member/user/regthree'])
  await expect(codeButton(page)).toBeVisible()
  await expect(page).toHaveURL(/regone\?code=SELVANE$/)
})
