/*
 * Buys the shop's own goods from their product pages: one with variants goes through the variant
 * sheet into the cart, one without goes straight to the confirmation. The cart in the service's
 * state tells what was really added.
 */
import { expect, test, top } from './app'

const MEI = 0
const UMBRELLA = '/dedidi/pages/goods-detail/self?id=30308&siteId=153'
const CHOPSTICKS = '/dedidi/pages/goods-detail/self?id=50104&siteId=153'

test('a variant of an own good goes into the cart, and what has none is bought at once', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, UMBRELLA)
  const cart = app.state.accounts[MEI]!.cart
  await top(page).getByRole('button', { name: 'Translate' }).tap()
  await expect(top(page).getByRole('heading', { level: 1 })).toHaveText(/^Umbrella/)
  await top(page).getByRole('button', { name: 'Add to cart' }).tap()

  const sheet = top(page).locator('.variant-sheet')
  await sheet.getByRole('button', { name: 'Pine' }).tap() // gone in every length
  await sheet.getByRole('button', { name: 'Ink' }).tap()
  await expect(sheet.getByRole('button', { name: '65 cm' })).toHaveClass(/greyed/)
  // Only a colour is chosen so far, so the sheet asks for the rest and stays open.
  await sheet.getByRole('button', { name: 'Add to cart' }).tap()
  await expect(page.getByText('Please select the specifications')).toBeVisible()
  await sheet.getByRole('button', { name: 'Wisteria' }).tap()
  await sheet.getByRole('button', { name: '65 cm' }).tap()
  await expect(sheet).toContainText('6,930')

  // Nobody gets it twice, however impatient.
  app.fail({ path: '/app/memberCart/addCart', as: 'slow', seconds: 0.5 })
  const before = cart.length
  // The half second keeps the first request open while the second click lands.
  await sheet.getByRole('button', { name: 'Add to cart' }).dblclick()
  await expect(sheet).toBeHidden()
  // Read from the account again, so the check also holds if the service has put a new array there.
  const lines = app.state.accounts[MEI]!.cart
  expect(lines).toHaveLength(before + 1)
  expect(lines.find(({ productId }) => productId === 30308)).toMatchObject({
    price: 6930,
    attribute: '{"Colour":"Wisteria","Length":"65 cm"}',
  })

  await app.openAs(MEI, CHOPSTICKS)
  await top(page).getByRole('button', { name: 'Buy now' }).tap()
  await expect(top(page).getByText('Wakasa lacquered chopsticks')).toBeVisible()
  await expect(page).toHaveURL(/pay\/ddown\?isBuyNow=1/)
})
