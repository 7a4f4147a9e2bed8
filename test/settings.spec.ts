/*
 * Changes a member's profile and settings in the browser and compares the pages with the service's
 * state. The account objects taken from that state are live, so a test can prepare them before the
 * page opens and read from them what was really saved. Several tests first take a wrong or refused
 * step and then the right one, to show that nothing is lost or changed in between. File choosers
 * are awaited from before the tap that opens them.
 */
import { fileURLToPath } from 'node:url'
import { expect, signIn, test } from './app'
import { slide } from './puzzle'

const SETTINGS = '/dedidi/pages/setting'
const PROFILE = '/member/home/personal'
/**
 * Resolved from the place of this module, so it doesn't depend on the directory the tests are
 * started in.
 */
const picture = fileURLToPath(new URL('../public/static/images/dedidi/card1.png', import.meta.url))

test.describe('west of Greenwich', () => {
  // Midnight UTC on 29 February is 16:00 on the 28th in Los Angeles. A birthday read in local time
  // would show a day too early.
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('a member changes the whole profile, saves once, and finds it after a reload', async ({
    app,
    page,
  }) => {
    const row = (name: string) => page.locator('.van-cell').filter({ hasText: name })
    const confirm = () => page.getByRole('button', { name: 'Confirm', exact: true }).tap()
    const chooseAvatar = async () => {
      const chooser = page.waitForEvent('filechooser')
      await page.getByRole('button', { name: 'Change the picture' }).tap()
      await page.getByText('Choose from album').tap()
      await (await chooser).setFiles(picture)
    }
    const { member } = app.state.accounts[0]!
    // Copied now, because `member` is the service's own object and changes with it.
    const former = member.avatar
    member.birthdate = '2000-02-29T00:00:00.000Z'
    await app.openAs(0, PROFILE)
    await expect(row('Birthday')).toContainText('2000-02-29')

    const avatar = page.locator('.profile-avatar img')
    // Only the first upload fails. The former picture has to stay until the second one succeeds.
    app.fail({ path: '/app/resource/azure', message: 'No room' })
    await chooseAvatar()
    await expect(page.getByText('No room')).toBeVisible()
    await expect(avatar).toHaveAttribute('src', former)
    await chooseAvatar()
    await expect(avatar).toHaveAttribute('src', /^\/uploads\//)

    await row('Nickname').tap()
    await page.getByPlaceholder('Max 8 Characters').fill('Mei Mei')
    await confirm()

    await row('Birthday').tap()
    await page.getByText('2001 Year').tap()
    await confirm()
    // 2001 has no 29 February, so the day moves back to the 28th instead of on to 1 March.
    await expect(row('Birthday')).toContainText('2001-02-28')

    await row('Phone Number').tap()
    await page.getByPlaceholder('Enter your phone number').fill('13800138000')
    await page.getByRole('button', { name: 'Acquire verification code' }).tap()
    // The code for the phone is sent only after the sliding puzzle. The one for the email below
    // comes without it.
    await slide(page, app.state)
    await page.getByPlaceholder('Verification code').fill('123456')
    await confirm()

    await row('mei@example.com').tap()
    await page.getByRole('button', { name: 'Change Email' }).tap()
    await page.getByPlaceholder('Enter your email address').fill('mei@example.org')
    await page.getByRole('button', { name: 'Acquire verification code' }).tap()
    // A wrong code must leave the form open, so that it can be corrected without asking for a new
    // one.
    await page.getByPlaceholder('Verification code').fill('654321')
    await confirm()
    await expect(page.getByText('Wrong verification code')).toBeVisible()
    await page.getByPlaceholder('Verification code').fill('123456')
    await confirm()

    // Puts a tag in front whose name is a number. The search by keyword must cope with it, as text
    // methods called on a number would throw. The route is set before the tap that opens the tags.
    await page.route('**/interest-tags/all', async route => {
      const reply = await (await route.fetch()).json()
      await route.fulfill({ json: { ...reply, data: [{ tagId: 7, tagNameEn: 80 }, ...reply.data] } })
    })
    await row('Interest Tags').tap()
    await page.getByRole('button', { name: 'Manga' }).tap()
    // Capitals find "Watches" too: the search ignores case.
    await page.getByPlaceholder('Search by keyword').fill('WATCH')
    await page.getByRole('button', { name: 'Watches' }).tap()
    await confirm()

    // Nickname and email have been confirmed in their own forms, but the service still has the
    // former ones. Nothing is stored before "Confirm Save".
    expect(member).toMatchObject({ nickName: 'Mei', email: 'mei@example.com' })
    await page.getByRole('button', { name: 'Confirm Save' }).tap()
    // Leaving the page shows that saving is done. Opening the profile earlier could still find the
    // old values.
    await expect(page).not.toHaveURL(new RegExp(PROFILE))
    await app.openAs(0, PROFILE)
    for (const told of ['Mei Mei', '2001-02-28', '13800138000', 'mei@example.org', 'Manga', 'Watches'])
      await expect(page.getByText(told)).toBeVisible()
    await expect(avatar).toHaveAttribute('src', /^\/uploads\//)
    await page.getByRole('button', { name: 'Remove the picture' }).tap()
    await page.locator('.van-dialog__confirm').tap()
    await expect(avatar).toHaveAttribute('src', /default_avatar/)
  })
})

test('only the red button deletes an account, and then for good', async ({ app, page }) => {
  await app.openAs(0, SETTINGS)
  const question = page.getByRole('dialog').filter({ hasText: 'permanently erased' })
  // Functions, so that each way is taken only in its own round, when the question is open.
  const ways = [
    () => page.getByRole('button', { name: 'Think Again' }).tap(),
    () => page.touchscreen.tap(195, 30),
    () => page.goBack(),
    () => page.keyboard.press('Escape'),
  ]
  for (const turnBack of ways) {
    await page.getByText('Delete account').tap()
    await expect(question).toBeVisible()
    await turnBack()
    await expect(question).toBeHidden()
  }
  expect(app.state.accounts[0]!.isClosed).toBe(false)

  const confirm = async () => {
    await page.getByText('Delete account').tap()
    await page.getByRole('button', { name: 'Confirm Account Deletion' }).tap()
  }
  await confirm()
  // Confirming isn't enough while orders or deliveries are on their way: the account stays open.
  await expect(page.getByText('have not reached you yet')).toBeVisible()
  expect(app.state.accounts[0]!.isClosed).toBe(false)

  // Takes away the reason for the refusal. The old notice must be gone before the next try, so
  // that it isn't mistaken for a new answer.
  Object.assign(app.state, { orders: [], deliveries: [] })
  await expect(page.getByText('have not reached you yet')).toBeHidden()
  await confirm()
  await expect(page).toHaveURL(/#\/member\/user\/login$/)
  // The same login that worked before is refused now, which shows that the account is really
  // closed.
  await signIn(page)
  await expect(page.getByText('Wrong account or password')).toBeVisible()
})

test('stored pictures go with their entries and all else stays, until the member logs out', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/dindex')
  const saved = () =>
    page.evaluate(() => Object.keys(localStorage).filter(key => key.startsWith('/pictures/')))
  // Pictures are stored as they load, so the number is polled.
  await expect.poll(async () => (await saved()).length).toBeGreaterThan(3)
  await page.evaluate(route => (location.hash = route), SETTINGS)
  const row = page.locator('.van-cell').filter({ hasText: 'Clear Cache' })
  // Asks for a digit other than zero after the point: 0.03M passes, 0.00M doesn't.
  await expect(row).toHaveText(/0\.[0-9]*[1-9][0-9]*M/)
  await row.tap()
  await expect(row).toContainText('0.00M')
  expect(await saved()).toEqual([])
  // The member's number is still shown, so clearing the pictures hasn't ended the session.
  await expect(page.getByText('ID：610482')).toBeVisible()

  await page.getByRole('button', { name: 'Logout' }).tap()
  await page.locator('.van-dialog__confirm').tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
  expect(await page.evaluate(() => localStorage.getItem('membertoken') ?? '""')).toBe('""')
})

test('twenty taps on the version lead to the test server, and nobody there is signed in', async ({
  app,
  page,
}) => {
  await app.openAs(0, SETTINGS)
  const version = page.locator('.van-cell').filter({ hasText: 'Current Version' })
  // Nineteen taps must change nothing yet. The next one switches.
  for (let taps = 0; taps < 19; taps++) await version.tap()
  await expect(version).toHaveText(/v4.26$/)
  await version.tap()
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
  await page.evaluate(route => (location.hash = route), SETTINGS)
  await expect(version).toHaveText(/v4.26-test$/)
  // Text that hasn't been drawn yet counts as hidden too. The version is checked first, so the
  // settings are known to be there.
  await expect(page.getByText('Logout')).toBeHidden()
})

test('a member in mainland China proves their name, and looks at the password before changing it', async ({
  app,
  page,
}) => {
  const { member } = app.state.accounts[0]!
  // With a number and both photos on record, the page offers to change them and asks for the
  // password first.
  Object.assign(member, {
    areaId: 9,
    idcardNo: '110101199003070011',
    idcardFront: picture,
    idcardBack: picture,
  })
  await app.openAs(0, SETTINGS)
  await page.getByText('Real name authorization').tap()
  await page.getByRole('button', { name: 'Change Bind' }).tap()
  const password = page.getByPlaceholder('Please enter your password')
  const confirm = page.getByRole('button', { name: 'Confirm', exact: true })
  await password.fill('momiji77')
  await confirm.tap()
  await expect(page.getByText('Validation failed')).toBeVisible()
  await password.fill('sakura88')
  await confirm.tap()
  // Both the password prompt and the form have a "Confirm" button. Once the prompt is gone,
  // `confirm` means the one of the form.
  await expect(password).toBeHidden()

  await page.getByPlaceholder('Enter your ID number').fill('11010119900307002X')
  // A new number alone isn't enough: the photos on record aren't taken over, and both must be
  // added again.
  await confirm.tap()
  await expect(page.getByText('Please enter the number and add both photos')).toBeVisible()
  for (const side of ['ID photo front', 'ID photo back']) {
    const chooser = page.waitForEvent('filechooser')
    await page.getByRole('button', { name: side }).tap()
    await page.getByText('Choose from album').tap()
    await (await chooser).setFiles(picture)
    await expect(page.getByRole('button', { name: side }).locator('img')).toHaveAttribute(
      'src',
      /^\/uploads\//,
    )
  }
  await confirm.tap()
  await expect(page.getByText('Your name is verified')).toBeVisible()
  // Before, this held the path of a local file. The new value shows that the uploaded photo was
  // stored with the member.
  expect(member.idcardFront).toMatch(/^\/uploads\//)
})
