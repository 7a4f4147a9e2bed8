/*
 * Has a member buy goods that are named by a link, from pasting the link to the paid order.
 * `paste` takes a page from the link tab to the next step, and `addPictures` answers the browser's
 * file dialog. The tests run against a server whose state they hold in `app.state`: they arrange
 * carts and orders there, and check there what the taps have led to. Faults are set with
 * `app.fail` just before the step that has to meet them, so the order of the lines matters.
 */
import type { Page } from '@playwright/test'
import { OrderStatus } from '../src/api/codes'
import { moveOn } from '../service/progress/steps'
import { button, expect, test, top } from './app'

const MEI = 0
const SITES = '/dedidi/pages/zhandian'

const field = (page: Page, hint: string) => top(page).getByPlaceholder(hint)

/**
 * Builds a file in memory for the file dialog, so no picture has to lie on the disk. The files
 * differ only in their names.
 */
const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
})

/**
 * The wait for the file dialog has to begin before the taps, as the event comes with the second
 * tap and would otherwise be missed. It is awaited only after them, since nothing opens the dialog
 * earlier.
 */
async function addPictures(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Select image').tap()
  await page.getByText('Choose from album').tap()
  await (await chooser).setFiles(names.map(picture))
}

async function paste(page: Page, link: string) {
  await top(page).getByRole('tab', { name: 'Assist Purchase' }).tap()
  await field(page, 'Enter Desired Product Purchase Link').fill(link)
  await button(page, 'Order').tap()
}

test('goods of an unknown shop are described, corrected in the cart, accepted by staff, and paid', async ({
  app,
  page,
}) => {
  const account = app.state.accounts[MEI]!
  // Starts from an empty cart, so that the later checks for no entry and for exactly one entry
  // speak of these goods alone.
  account.cart = []
  await app.openAs(MEI, SITES)
  // The link has a space in it, and also `?`, `&`, an empty `kind=` and a `#`. The page has to
  // show it without the space and with all the rest, so nothing may be cut off where the link is
  // handed on.
  await paste(page, 'https://craft.example/ bowl?id=3&kind=#blue')
  await expect(top(page)).toContainText('https://craft.example/bowl?id=3&kind=#blue')
  await button(page, 'I have read and agree').tap()

  const send = button(page, 'Add to cart')
  await field(page, 'Enter product name').fill('Blue bowl')
  // Typed key by key, so that the field meets each character as it would from a keyboard. The
  // full-width 1 becomes a plain one, the letter falls out and the leading zeros go, which leaves
  // 1200.
  await field(page, 'Enter the product price').pressSequentially('00１2a00')
  await expect(field(page, 'Enter the product price')).toHaveValue('1200')
  // Set before the files are chosen, so that an upload among the three fails. The fault is used up
  // by then, and the later tap on Reupload goes through.
  app.fail({ path: '/app/resource/azure' })
  await addPictures(page, 'lost.png', 'front.png', 'back.png')
  await expect(button(page, 'Reupload')).toBeVisible()
  await send.tap()
  await expect(page.getByText('The upload failed').last()).toBeVisible()
  // Read only after the message is there, when the page has refused to send. Goods with a picture
  // that failed must not reach the cart.
  expect(account.cart).toEqual([])
  await button(page, 'Reupload').tap()
  await expect(button(page, 'Reupload')).toBeHidden()
  await send.tap()
  await expect(page.getByText('Successfully added')).toBeVisible()

  const line = top(page).locator('.cart-line').filter({ hasText: 'Blue bowl' })
  await expect(line).toContainText('1,200')
  // Kept for the check after the edit, where the same id shows that the entry was changed and no
  // second one was added. The pictures are stored as JSON text, and all three have to be in it,
  // the one that failed first included.
  const [entry] = account.cart
  expect(JSON.parse(entry!.images!)).toHaveLength(3)

  await line.getByRole('button', { name: 'Edit' }).tap()
  await expect(top(page)).toContainText('https://craft.example/bowl?id=3&kind=#blue')
  await field(page, 'Enter the product price').fill('1500')
  await send.tap()
  await expect(line).toContainText('1,500')
  expect(account.cart).toEqual([
    expect.objectContaining({
      id: entry!.id,
      price: 1500,
      url: 'https://craft.example/bowl?id=3&kind=#blue',
    }),
  ])

  await top(page)
    .getByRole('button', { name: /^Submit/ })
    .tap()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  const card = top(page).locator('.order-card').filter({ hasText: 'Blue bowl' })
  await expect(card).toBeVisible()
  // The new order is the last in the list. This is the server's own object and no copy, so its
  // status can be read again at the end without another search.
  const order = app.state.orders.at(-1)!
  expect(order.status).toBe(OrderStatus.inReview)

  // The approval is made in the server's state, behind the back of the page. The reload lets the
  // page learn of it and offer the payment.
  moveOn(app.state, { sn: order.sn, step: 'approve' })
  await page.reload()
  await card.getByRole('button', { name: 'Order payment' }).tap()
  await top(page).locator('.pay-order').getByRole('button', { name: 'Confirmed' }).tap()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await top(page)
    .getByRole('radio', { name: /^Balance JPY/ })
    .tap()
  await button(page, 'Payment').tap()
  await field(page, 'Enter payment password').fill('246810')
  await button(page, 'Payment confirmed').tap()
  await expect(top(page).getByText('Payment successful')).toBeVisible()
  expect(order.status).toBe(OrderStatus.paid)
})

test('a copied link is offered once, and opens the product that the app knows', async ({
  app,
  page,
  context,
}) => {
  // Without this grant the browser may refuse the clipboard, both to the test that writes the link
  // and to the page that reads it.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const { title, url } = app.state.goods.find(({ site }) => site === 1)!
  await app.openAs(MEI, SITES)
  // The copied link has a tail that the stored address lacks. The product must be found all the
  // same, while the field keeps the link as it was copied.
  await page.evaluate(link => navigator.clipboard.writeText(link), `${url}/?ref=share`)
  await top(page).getByRole('button', { name: 'Help Me Buy' }).first().tap()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm selection' }).tap()
  await expect(top(page).locator('.product-page')).toContainText(title[2])
  await top(page).locator('.product-tariff').tap()
  await expect(top(page).locator('.tariff-product')).toContainText(title[2])

  // One step back leaves the tariff and the next one the product. The field is checked before the
  // dialog, so that its absence is judged on the page that would have offered the link again.
  await page.goBack()
  await page.goBack()
  await expect(field(page, 'Enter Desired Product Purchase Link')).toHaveValue(`${url}/?ref=share`)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('the link of a visitor outlives the sign-in', async ({ app, page }) => {
  await app.open(SITES)
  await paste(page, 'https://craft.example/bowl?id=3')
  // For a visitor this tap leads to the sign-in instead of the form. After the login the same
  // button is tapped again, and the link must still be there without a second paste.
  await button(page, 'I have read and agree').tap()
  await page.getByText('Log in with email').tap()
  await field(page, 'Enter your email address').fill('mei@example.com')
  await field(page, 'Please enter your password').fill('sakura88')
  await top(page).getByRole('checkbox').tap()
  await button(page, 'Login').tap()
  await button(page, 'I have read and agree').tap()
  await expect(field(page, 'Enter product name')).toBeVisible()
  await expect(top(page)).toContainText('https://craft.example/bowl?id=3')
})

test('goods that couldn’t be had are asked for again with what is known of them', async ({ app, page }) => {
  const { state } = app
  const order = state.orders.find(({ status }) => status === OrderStatus.inReview)!
  // This has to be the name of the goods in the first order under review, since the card is found
  // by this text while the form is compared with the order itself.
  const name = 'Fountain pen, 14 k nib, fine, with converter'
  moveOn(state, { sn: order.sn, step: 'refuse' })
  // The first call that fetches the old goods fails, so the form can only be filled after Refresh.
  app.fail({ path: '/app/product/getBuyForMeReAddToCart' })
  await app.openAs(MEI, '/dedidi/pages/order/orderList?id=1,2,4')
  const card = top(page).locator('.order-card').filter({ hasText: name })
  await card.getByRole('button', { name: 'Re-purchase' }).tap()
  await button(page, 'Refresh').tap()
  await expect(field(page, 'Enter product name')).toHaveValue(order.product.name)
  const doubt = page.getByText('please look in “Shopping Cart” first')
  // A garbled reply does not tell whether the entry was made, so the page asks the member to look
  // in the cart. Here nothing was made, and the form has to stay.
  app.fail({ path: '/app/memberCart/addCart', as: 'garbage' })
  await button(page, 'Add to cart').tap()
  await expect(doubt).toBeVisible()
  // The first message must be gone before the second try, or the check after that try would be met
  // by the old one.
  await expect(doubt).toBeHidden()
  await expect(field(page, 'Enter product name'), 'nothing was made, so the form stays').toHaveValue(
    order.product.name,
  )
  // This time the server does the work and only its answer is lost. The message is the same, but
  // now the cart holds the goods, and exactly once.
  app.fail({ path: '/app/memberCart/addCart', as: 'unheard' })
  await button(page, 'Add to cart').tap()
  await expect(doubt).toBeVisible()
  await expect(top(page).locator('.cart-line').filter({ hasText: name })).toHaveCount(1)
  expect(order.isReAddCart).toBe(true)
})
