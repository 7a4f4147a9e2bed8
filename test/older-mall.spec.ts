/*
 * Plays a member on the older mall pages in a real browser, while the test process can read and
 * change the service's data through `app.state`. Tests open a route as one member, act on the page
 * by text, role and placeholder, and then compare what is shown with what is stored. `app.fail` is
 * called just before the request it should strike and is used up by it, so the same tap can be
 * repeated and succeed. Routes live in the hash of the address.
 */
import type { Page } from '@playwright/test'
import { type App, expect, test } from './app'

const MEI = 0
/**
 * Skips pages marked inert, so text that also stands on a page lying underneath does not match.
 */
const top = (page: Page) => page.locator('.page:not([inert])')
/**
 * Changing only the hash does not reload the document, so whatever the running app holds in memory
 * survives the move.
 */
const go = (page: Page, route: string) => page.evaluate(route => (location.hash = route), route)

test('an address of the older book is the member’s, and one that is refused can be mended', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, '/member/home/address')
  await page.getByRole('button', { name: 'Enter new address' }).tap()
  await page.getByPlaceholder('Enter the recipient`s name').fill('Ada Park')
  await page.getByPlaceholder('Enter your phone number').fill('+6421555777')
  await page.getByPlaceholder('Please enter your email address').fill('ada@example.com')
  await page.getByPlaceholder('Enter your post code').fill('6011')
  await page.getByPlaceholder('Enter a physical address').fill('3 Cuba Street')
  // The test never picks a country or state. Both must have appeared by themselves before the city
  // is confirmed.
  await expect(page.getByRole('button', { name: 'Country/State New Zealand Wellington' })).toBeVisible()
  await page.getByText('Please make a selection').tap()
  await page.getByRole('button', { name: 'Confirm', exact: true }).tap()

  // The first submit is refused. The form must keep what was typed, because the second submit
  // follows without filling anything in again.
  app.fail({ path: '/revuzir/Face.ashx?t=AddressAddSubmit', code: 5, message: 'Try again at noon' })
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByText('Try again at noon')).toBeVisible()
  await expect(page.getByPlaceholder('Enter the recipient`s name')).toHaveValue('Ada Park')
  // This time the address is stored but the answer never arrives, so the page can learn of its
  // success only from the book.
  app.fail({ path: '/revuzir/Face.ashx?t=AddressAddSubmit', as: 'unheard' })
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(
    page.getByText('Ada Park +6421555777'),
    'whose answer got lost is found in the book',
  ).toBeVisible()

  await go(page, '/dedidi/pages/address/index')
  const card = top(page).locator('.address-card', { hasText: 'Ada Park' })
  await expect(card).toContainText('3 Cuba Street')
  expect(app.state.accounts[MEI]!.addresses.at(-1)).toMatchObject({ state: 'Wellington', postCode: '6011' })
})

test('a late answer about one address writes nothing into another', async ({ app, page }) => {
  app.fail({ path: '/revuzir/Face.ashx?t=GetStateCitys', as: 'slow', seconds: 1 })
  await app.openAs(MEI, '/member/home/address')
  // The wait is set up before the tap, otherwise the answer could pass before anyone listens. By
  // the time it arrives the member has left Jonas Weber's address for an empty form, whose city
  // must stay unchosen.
  const answered = page.waitForResponse(/GetStateCitys/)
  await page.getByText('Jonas Weber').tap()
  await expect(page.getByPlaceholder('Enter your post code')).toHaveValue('6011')
  await page.goBack()
  await page.getByRole('button', { name: 'Enter new address' }).tap()
  await answered
  await page.getByPlaceholder('Enter the recipient`s name').fill('Ada Park')
  await expect(page.getByText('Please make a selection')).toBeVisible()
})

/**
 * The link is itself an address, so it has to be encoded to travel as one query value.
 */
const projector = (app: App) =>
  `/dedidi/pages/good_info?good_link=${encodeURIComponent(app.state.goods.find(({ id }) => id === 20102)!.url)}`

async function acceptTerms(page: Page) {
  await page.getByText('I have read the proxy shopping terms').tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
}

test('goods found by their link are ordered at once, without the others in the cart', async ({
  app,
  page,
}) => {
  // An entry that is already ticked could slip into the new order. The last order must cost 12800,
  // the projector alone, and `toContain` then looks for this very object in the cart.
  const ticked = app.state.accounts[MEI]!.cart.find(({ isBuyForMe }) => isBuyForMe)!
  ticked.isCheck = true
  await app.openAs(MEI, projector(app))
  await acceptTerms(page)
  await page.getByRole('button', { name: 'Submit for audit' }).dblclick()
  await expect(top(page).locator('.checkout-goods')).toHaveText(/8 mm film projector/)
  await top(page).getByText('I have read and agree').tap()
  await page.getByRole('button', { name: 'Submit order' }).tap()
  await expect.poll(() => app.state.orders.at(-1)!.price).toBe(12800)
  expect(app.state.accounts[MEI]!.cart).toContain(ticked)
})

test('goods found by their link go from the older form into the one cart, once, though the answer gets lost', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, projector(app))
  const add = page.getByRole('button', { name: 'Add to cart' })
  // Without accepted terms the tap only brings up a notice, which must be closed before
  // `acceptTerms` looks for its own "Confirmed" button.
  await add.tap()
  await page.getByText('Please read the terms and conditions').waitFor()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await acceptTerms(page)
  app.fail({ path: '/revuzir/Face.ashx?t=CartPlus', as: 'unheard' })
  // Two quick clicks and a lost answer could each add the goods twice. Counting by price leaves
  // out other entries of the same kind.
  await add.dblclick()
  await expect(top(page).getByText('8 mm film projector').first()).toBeVisible()
  const added = app.state.accounts[MEI]!.cart.filter(({ isBuyForMe }) => isBuyForMe)
  expect(added.filter(({ price }) => price === 12800)).toHaveLength(1)
})

test('a form whose link nobody knows, or whose look-up is lost, is filled in by hand', async ({
  app,
  page,
}) => {
  app.fail({ path: '/Purchasing/GetPurchasingInfo', as: 'lost' })
  await app.openAs(MEI, '/dedidi/pages/good_info?good_link=https%3A%2F%2Fshop.example%2Fa')
  await page.getByPlaceholder('Enter the product name').fill('Tin robot')
  await expect(page.getByRole('button', { name: 'Submit for audit' })).toBeEnabled()
})

test('what leaves the older favourites leaves the newer ones', async ({ app, page }) => {
  // Index 0 gives product 20102 the id 1, index 1 gives product 50101 the id 2.
  const [first, second] = [20102, 50101].map((productId, index) => ({
    productId,
    siteId: 3,
    productLink: `https://shop.example/${productId}`,
    productName: `Good ${productId}`,
    picture: '',
    price: 900,
    id: index + 1,
    at: index,
  }))
  app.state.accounts[MEI]!.favourites = [first, second]
  await app.openAs(MEI, '/dedidi/member/collect/index2')
  await page.getByRole('button', { name: 'Edit' }).tap()
  await page.locator('.older-row', { hasText: 'Good 20102' }).getByRole('checkbox').tap()

  app.fail({ path: '/Purchasing/SetPurchaseCollection2', code: 5, message: 'Not now' })
  await page.getByRole('button', { name: 'Delete' }).tap()
  await expect(page.getByText('Not now')).toBeVisible()
  await expect(page.getByText('Good 20102')).toBeVisible()
  // The row is not ticked again, so the refused deletion must have kept the tick.
  await page.getByRole('button', { name: 'Delete' }).tap()
  await expect(page.getByText('Good 20102')).toHaveCount(0)
  expect(app.state.accounts[MEI]!.favourites).toHaveLength(1)
})
