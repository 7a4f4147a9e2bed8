/*
 * Runs one test for each entry of a table of changes a member can make, with the answer to the
 * decisive call lost on its way back. The service has done the work, but the app can't know it. An
 * entry says how to get to that call on the screen, which words must then appear, where the member
 * ends up, and how the service's state proves that the change holds. The loop at the end sets the
 * failure, plays the entry and checks these three in turn.
 */
import type { Page } from '@playwright/test'
import type { State } from '../service/state'
import { button, expect, test, top } from './app'
import { choosePicture, describePost } from './posting'
import { slide } from './puzzle'

const MEI = 0
const NOA = 1
const LOGIN = '/member/user/login'

/**
 * The hints must match exactly, because some are parts of others: 'Verification code' is also
 * found in 'Enter the image verification code'.
 */
const fill = async (page: Page, values: Record<string, string>) => {
  for (const [hint, value] of Object.entries(values))
    await top(page).getByPlaceholder(hint, { exact: true }).fill(value)
}
/**
 * The button turns into a countdown, such as 59s, once the code is on its way. Waiting for that
 * keeps the next fields from being filled too early.
 */
const askForCode = async (page: Page) => {
  await button(page, 'Acquire verification code').tap()
  await expect(button(page, /^\d+s$/)).toBeVisible()
}
/**
 * The picture must be there first, since its letters are read from the service's state and not
 * from the screen. The last entry is taken, which belongs to the newest picture.
 */
const letters = async (page: Page, state: State) => {
  await expect(top(page).locator('.picture-captcha img')).toBeVisible()
  return Object.values(state.letters).at(-1)!.text
}

interface Case {
  /** What the member does. */
  title: string
  /**
   * The call whose answer gets lost. Other calls, such as those for codes and pictures, are
   * answered as usual.
   */
  path: string
  /**
   * Position in the list of accounts, or undefined for a visitor who isn't signed in.
   */
  member: number | undefined
  /** Where they begin. */
  at: string
  /**
   * Goes as far as the call named in path. Where the member stays on the same page, it may also
   * wait for a sign on the screen that the app has taken the change in.
   */
  act: (page: Page, state: State) => Promise<unknown>
  /** What they read after the lost answer. */
  reads: string
  /** Where they are led. */
  to: string
  /**
   * Looks into the service, not at the screen. Any truthy value will do, so a phone number or an
   * invitation code counts as well as true.
   */
  holds: (state: State) => unknown
}

const mayHold = 'Your new password may hold already'

const cases: Case[] = [
  {
    title: 'changes the password',
    path: '/app/member/updatePassword',
    member: MEI,
    at: '/member/home/pass',
    async act(page, state) {
      const text = await letters(page, state)
      await fill(page, {
        'Old password': 'sakura88',
        'Your password must be more than six characters long': 'wakame99',
        'New Password again': 'wakame99',
        'Enter the image verification code': text,
      })
      await button(page, 'Submit').tap()
      // She begins and ends on the same address, which therefore proves little. The emptied field
      // shows that the app is done with the form.
      await expect(top(page).getByPlaceholder('Old password')).toHaveValue('')
    },
    reads: mayHold,
    to: '/member/home/pass',
    holds: ({ accounts }) => accounts[MEI]!.password === 'wakame99',
  },
  {
    title: 'replaces a forgotten password',
    path: '/app/member/forgetUpdatePassword',
    member: undefined,
    at: '/member/user/forget',
    async act(page) {
      await page.getByText('Reset with email').tap()
      await fill(page, { 'Please enter your email address': 'mei@example.com' })
      // The code is asked for after the address is filled in, because it is sent there.
      await askForCode(page)
      await fill(page, {
        'Verification code': '123456',
        'Enter your new password': 'wakame99',
        'Enter a matching password': 'wakame99',
      })
      await button(page, 'Submit').tap()
    },
    reads: mayHold,
    to: LOGIN,
    holds: ({ accounts }) => accounts[MEI]!.password === 'wakame99',
  },
  {
    title: 'changes the payment password',
    path: '/app/member/updatePaymentPassword',
    member: MEI,
    at: '/dedidi/member/wallet/pay-setting',
    async act(page, state) {
      const text = await letters(page, state)
      await fill(page, {
        'Enter your old password': '246810',
        'You must enter at least 6 characters': 'momiji77',
        'Enter your password again': 'momiji77',
        'Enter the image verification code': text,
      })
      await button(page, 'Confirmed').tap()
    },
    reads: mayHold,
    to: '/dedidi/member/wallet/index',
    holds: ({ accounts }) => accounts[MEI]!.paymentPassword === 'momiji77',
  },
  {
    title: 'replaces a forgotten payment password',
    path: '/app/member/forgetPaymentPassword',
    member: MEI,
    at: '/dedidi/member/wallet/pay-setting',
    async act(page) {
      await button(page, 'Forgot your password?').tap()
      await askForCode(page)
      await fill(page, {
        'Enter code': '123456',
        'Enter payment password': 'momiji77',
        'Enter your payment password again': 'momiji77',
      })
      // The page below the popup has a button of the same name, the one used in the case before,
      // so the search is kept to the popup.
      await top(page).locator('.password-popup').getByRole('button', { name: 'Confirmed' }).tap()
    },
    reads: mayHold,
    to: '/dedidi/member/wallet/index',
    holds: ({ accounts }) => accounts[MEI]!.paymentPassword === 'momiji77',
  },
  {
    title: 'deletes the account',
    path: '/app/member/accountCancellation',
    member: NOA,
    at: '/dedidi/pages/setting',
    async act(page) {
      await page.getByText('Delete account').tap()
      await page.getByRole('button', { name: 'Confirm Account Deletion' }).tap()
    },
    reads: 'Your account may be deleted',
    to: LOGIN,
    // A deleted account stays in the list and is marked as closed, so its position still finds it.
    holds: ({ accounts }) => accounts[NOA]!.isClosed,
  },
  {
    title: 'binds a phone',
    path: '/app/member/bindPhoneNumber',
    member: NOA,
    at: '/dedidi/member/bindMobile/index',
    async act(page, state) {
      await fill(page, { 'Enter your phone number': '211234567' })
      // The shared helper for codes doesn't fit here: a puzzle comes between the tap and the
      // countdown and has to be solved first.
      await button(page, 'Acquire verification code').tap()
      await slide(page, state)
      await expect(button(page, /^\d+s$/)).toBeVisible()
      await fill(page, { 'Verification code': '123456' })
      await button(page, 'Confirm Binding').tap()
    },
    reads: 'Binding Successful',
    to: '/dedidi/pages/dindex',
    holds: ({ accounts }) => accounts[NOA]!.member.mobile,
  },
  {
    title: 'names the inviter',
    path: '/app/point/invite/use-code',
    member: NOA,
    at: '/dedidi/pages/setting',
    async act(page, { accounts }) {
      await page.getByText('Enter Invitation Code').tap()
      await fill(page, { 'Please enter invitation code': accounts[MEI]!.inviteCode })
      await button(page, 'Confirm').tap()
      // The popup closes although no answer came, and the page below it remains the same.
      await expect(page.locator('.setting-popup')).toBeHidden()
    },
    reads: 'Operation successful',
    to: '/dedidi/pages/setting',
    holds: ({ accounts }) => accounts[NOA]!.member.invitedByCode,
  },
  {
    title: 'adds an address',
    path: '/app/member/addOrModify/address',
    member: NOA,
    at: '/dedidi/pages/address/index',
    async act(page) {
      await button(page, 'Add new address').tap()
      await fill(page, {
        'Enter your name': 'Noa Lind',
        'Please enter a valid phone number': '+64215557777',
        'Please enter your email address': 'noa@example.com',
      })
      // The code goes to the e-mail address, so that must be filled in before this line, and the
      // code itself after it.
      await askForCode(page)
      await fill(page, { 'Verification code': '123456', 'Enter your post code': '6012' })
      await page.locator('.van-field', { hasText: 'Country/State' }).tap()
      // Confirms the country that the picker offers first. The test doesn't depend on which one it
      // is.
      await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
      await fill(page, { 'Enter name of city': 'Wellington', 'Enter a physical address': '3 Cuba Street' })
      await button(page, 'Submit').tap()
      await expect(top(page).locator('.address-card')).toContainText('Noa Lind')
    },
    reads: 'please look in “Shipping address” first',
    to: '/dedidi/pages/address/index',
    // Exactly one: if the app had sent the form again after the lost answer, there could be two.
    holds: ({ accounts }) => accounts[NOA]!.addresses.length === 1,
  },
  {
    title: 'deletes an address',
    path: '/app/member/address',
    member: MEI,
    at: '/dedidi/pages/address/index',
    async act(page) {
      // The card is looked up anew each time, so the count of 0 below means that it has gone from
      // the list.
      const card = top(page).locator('.address-card', { hasText: 'Jonas Weber' })
      await card.getByText('Delete').tap()
      await page.locator('.van-dialog__confirm').tap()
      await expect(card).toHaveCount(0)
    },
    reads: 'It may have worked',
    to: '/dedidi/pages/address/index',
    // One address must be left, so only the chosen one may go.
    holds: ({ accounts }) => accounts[MEI]!.addresses.length === 1,
  },
  {
    title: 'posts about a parcel',
    path: '/app/member/showOrderSave',
    member: MEI,
    at: '/dedidi/pages/order/share',
    async act(page) {
      await describePost(page)
      await top(page).getByText('Please select the order number').tap()
      await page
        .getByRole('button', { name: /^\d{10}$/ })
        .first()
        .tap()
      await choosePicture(page)
      // The picture is still being sent while its progress shows. Submitting waits for the end of
      // that, so that the post has its picture.
      await expect(top(page).locator('.van-progress')).toHaveCount(0)
      await top(page).getByText('I have agreed').tap()
      await button(page, 'Submit Application').tap()
      // Exactly two posts wait for their review, the new one among them. Another copy of it would
      // make three.
      await expect(top(page).getByText('Not reviewed yet')).toHaveCount(2)
    },
    reads: 'It may have worked',
    to: '/dedidi/pages/order/share-history',
    holds: ({ posts }) => posts.at(-1)!.form.platformName === 'Instagram',
  },
]

for (const { title, path, member, at, act, reads, to, holds } of cases)
  test(`who ${title} learns how it stands, though the answer got lost`, async ({ app, page }) => {
    // Set before the page opens, so it is in place however soon the call comes. It is bound to the
    // path, so the other calls on the way there go through.
    app.fail({ path, as: 'unheard' })
    await (member === undefined ? app.open(at) : app.openAs(member, at))
    // The wait starts before the member acts, because the message may come and go while act is
    // still busy with its own checks. Its 20 seconds therefore have to cover the whole of act,
    // codes and uploads included.
    const told = expect(page.getByText(reads)).toBeVisible({ timeout: 20_000 })
    await Promise.all([act(page, app.state), told])
    await expect(page).toHaveURL(new RegExp(`#${to}$`))
    // Checked last, when the message and the address are right. It shows that the app spoke of a
    // change that was really made.
    expect(holds(app.state)).toBeTruthy()
  })
