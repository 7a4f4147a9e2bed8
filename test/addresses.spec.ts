/*
 * Takes a member through the address book in a browser, against the sample service: adding,
 * deleting, choosing one for a parcel, and the form with identity cards for mainland China.
 * `app.openAs` signs in the account at place 0 and opens a route. `app.fail` sets a fault that
 * counts once unless told otherwise, so a step can fail first and then succeed when it is
 * repeated. Results are checked on the page and often in `app.state` too, which is what the
 * service really holds.
 */
import type { Page } from '@playwright/test'
import { expect, settled, test } from './app'

const BOOK = '/dedidi/pages/address/index'

const card = (page: Page, name: string) => page.locator('.address-card', { hasText: name })
const field = (page: Page, label: string) => page.locator('.van-field', { hasText: label })

async function upload(page: Page, side: string) {
  await page.getByRole('img', { name: side }).tap()
  // The wait begins before the tap that opens the chooser; begun afterwards, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('Album').tap()
  await (await chooser).setFiles('public/static/images/dedidi/card1.png')
}

/**
 * Only the area differs from the usual phone: 9 instead of 6 brings up the form with photos of an
 * ID.
 */
const inMainland = { ...settled, currency: 9 }

test('a member adds an address with a code from an e-mail, makes it the usual one, changes and deletes others', async ({
  app,
  page,
}) => {
  await app.openAs(0, BOOK)
  await page.getByRole('button', { name: 'Add new address' }).tap()
  // Submitting the empty form names the first missing field and puts the focus there.
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByRole('status')).toHaveText('Enter your name')
  await expect(page.getByPlaceholder('Enter your name')).toBeFocused()

  await page.getByPlaceholder('Enter your name').fill('Ada Park')
  await page.getByPlaceholder('Please enter a valid phone number').fill('+64 21 555 77')
  await page.getByPlaceholder('Please enter your email address').fill('ada@example.com')
  // Hits only the first tap. The second one gets through and starts the countdown.
  app.fail({ path: '/app/member/sendEmailOrSMS', message: 'The post office is closed' })
  await page.getByRole('button', { name: 'Acquire verification code' }).tap()
  await expect(page.getByText('The post office is closed')).toBeVisible()
  await page.getByRole('button', { name: 'Acquire verification code' }).tap()
  // The button's name turns into the seconds left, so a pattern finds it whatever the count is by
  // then.
  await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeVisible()

  await page.getByPlaceholder('Enter your post code').fill('6011')
  // The answer for this post code takes a second, so the city field is tapped while it may still
  // be on its way.
  app.fail({ path: '/app/system/city/6011', as: 'slow', seconds: 1 })
  await page.getByPlaceholder('Enter name of city').tap()
  await page.getByRole('button', { name: 'Te Aro' }).tap()
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
  await field(page, 'Country/State').tap()
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
  // `\w+` asks for a word after the country, so a country without a region would fail.
  await expect(field(page, 'Country/State')).toContainText(/New Zealand \w+/)
  await page.getByPlaceholder('Enter a physical address').fill('3 Cuba Street')

  // The sample service accepts 123456, so this code has to be refused and the form has to stay
  // open for another try.
  await page.getByPlaceholder('Verification code').fill('654321')
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('Wrong verification code')).toBeVisible()
  await page.getByPlaceholder('Verification code').fill('123456')
  // No answer arrives, so the page can't tell whether the address was saved and asks the member to
  // look first.
  app.fail({ path: '/app/member/addOrModify/address', as: 'lost' })
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('please look in “Shipping address” first')).toBeVisible()
  const saved: string[] = []
  // Listening starts only now, so the lost attempt isn't counted.
  page.on('request', request => request.url().includes('addOrModify') && saved.push(request.url()))
  // Both clicks run within one call in the page, which leaves no time between them to redraw the
  // button. Separate taps would.
  await page.getByRole('button', { name: 'Submit' }).evaluate((button: HTMLElement) => {
    for (let taps = 0; taps < 2; taps++) button.click()
  })
  await expect(page.getByText('Operation successful')).toBeVisible()
  expect(saved, 'a second tap saves nothing twice').toHaveLength(1)
  // The number was typed with spaces and is shown without them.
  await expect(card(page, 'Ada Park')).toContainText('+642155577')

  await card(page, 'Ada Park').getByText('Set as default').tap()
  await expect(card(page, 'Ada Park')).toContainText('Default address')
  await expect(card(page, 'Mei Tanaka')).toContainText('Other Address')

  await card(page, 'Jonas Weber').getByText('Delete').tap()
  await page.locator('.van-dialog__confirm').tap()
  await expect(card(page, 'Jonas Weber')).toHaveCount(0)
  // Jonas Weber is gone, and the default mark has moved from Mei Tanaka, now 0, to Ada Park, now
  // 1.
  expect(
    app.state.accounts[0]!.addresses.map(({ contactName, defaultAddr }) => [contactName, defaultAddr]),
  ).toEqual([
    ['Mei Tanaka', 0],
    ['Ada Park', 1],
  ])
})

test('an address that could not be loaded cannot be saved over', async ({ app, page }) => {
  app.fail({ path: '/app/member/address/detail', message: 'Not now' })
  await app.openAs(0, '/dedidi/pages/address/add-address?id=7101')
  await expect(page.getByText('Not now')).toBeVisible()
  // Without the loaded address there is no form at all, since sending an empty one would overwrite
  // address 7101.
  await expect(page.getByRole('button', { name: 'Submit' })).toHaveCount(0)
  // Loads again. The fault is used up, so the form appears with its values.
  await page.locator('.van-empty button').tap()
  await expect(page.getByPlaceholder('Enter your name')).toHaveValue('Mei Tanaka')
})

test('the address that a member chooses for a parcel comes back with its number', async ({ app, page }) => {
  await app.openAs(0, `${BOOK}?isConsolidation=1`)
  await page.getByText('Jonas Weber').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  // The choice travels back as `aId`; 7102 belongs to Jonas Weber, while 7101 is Mei Tanaka's.
  await expect(page).toHaveURL(/#\/dedidi\/pages\/order\/consolidation\/index\?aId=7102$/)
})

test('in mainland China the recipient is read from their card, and another name is asked about once', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/address/add-address', inMainland)
  app.fail({ path: '/app/system/tencent/IDCardOCR', message: 'Too dark' })
  await upload(page, 'ID photo front')
  await expect(page.getByText('Too dark')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Delete' }), 'an unreadable photo does not stay').toHaveCount(
    0,
  )
  await upload(page, 'ID photo front')
  await expect(page.getByPlaceholder('Enter your name')).toHaveValue('田中美')

  // Now differs from the name on the card, which brings up the question after a later Submit.
  await page.getByPlaceholder('Enter your name').fill('田中')
  await page.getByPlaceholder('Please enter a valid phone number').fill('13800138000')
  await page.getByPlaceholder('Please enter your email address').fill('mei@example.com')
  await page.getByRole('button', { name: 'Acquire verification code' }).tap()
  await page.getByPlaceholder('Verification code').fill('123456')
  await field(page, 'Country/State').tap()
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
  await page.getByPlaceholder('Enter a physical address').fill('1 Long Street')
  await page.getByRole('button', { name: 'Submit' }).tap()
  // The front alone isn't enough; the form waits for the back as well.
  await expect(page.getByText('Please upload the photos of your ID')).toBeVisible()

  await upload(page, 'ID photo back')
  await expect(page.getByRole('button', { name: 'Delete' })).toHaveCount(2)
  await page.getByRole('button', { name: 'Submit' }).tap()
  // Cancelling the question saves nothing, so there are still two addresses. The next Submit goes
  // through without asking again.
  await page.locator('.van-dialog__cancel').tap()
  expect(app.state.accounts[0]!.addresses).toHaveLength(2)
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('Operation successful')).toBeVisible()
  // The new address is the third, at index 2. Its card number was not typed in this test, and the
  // region was confirmed in the picker as it stood.
  expect(app.state.accounts[0]!.addresses[2]).toMatchObject({
    contactName: '田中',
    state: '北京市',
    district: '东城区',
    idcardNo: '110101199404120024',
  })
})

test('who lives in mainland China can have parcels sent to another country', async ({ app, page }) => {
  app.fail({ path: '/app/system/cityTree', message: 'No regions' })
  await app.openAs(0, '/dedidi/pages/address/add-address?id=7101', inMainland)
  await expect(page.getByText('No regions')).toBeVisible()
  await expect(page.getByPlaceholder('Enter your post code')).toHaveValue('3053')
  // With no regions loaded the saved place can't be shown, though the post code from the same
  // address is.
  await expect(field(page, 'Country/State')).not.toContainText('Melbourne')
  for (const side of ['ID photo front', 'ID photo back']) {
    await upload(page, side)
    // After the second photo there are two such buttons, and an expectation on a locator that
    // matches two elements fails, hence `last`.
    await expect(page.getByRole('button', { name: 'Delete' }).last()).toBeVisible()
  }
  // The fault is used up by now, so the regions can be chosen after all.
  await field(page, 'Country/State').tap()
  await page.getByRole('button', { name: 'Tasmania' }).tap()
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()
  await page.getByPlaceholder('Enter name of city').fill('Hobart')
  await page.getByRole('button', { name: 'Acquire verification code' }).tap()
  await page.getByPlaceholder('Verification code').fill('123456')
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('Operation successful')).toBeVisible()
  // Phone and post code are still those of the saved address; only the region and the city were
  // changed.
  expect(app.state.accounts[0]!.addresses[0]).toMatchObject({
    contactPhone: '+61412345678',
    state: 'Tasmania',
    city: 'Hobart',
    postCode: '3053',
  })
})
