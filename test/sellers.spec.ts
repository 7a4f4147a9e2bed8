/*
 * Covers sellers and what members do around them: reading and following one, getting from a
 * product to a shop that sells it, and paying to have a word watched. The subscription tests
 * switch between the browser and the service's state. The state stands for events outside the
 * page, such as a good that is found or an order that is closed elsewhere. It also shows what a
 * payment really changed, so the order of taps and changes to the state matters.
 */
import type { Page } from '@playwright/test'
import { closePayment, paymentOf } from '../service/payments/rules'
import { moveOn } from '../service/progress/steps'
import { expect, test } from './app'
import { typePaymentPassword } from './paying'

/**
 * Pages marked `inert` can't be used and are left out, so the same button on a covered page
 * doesn't match.
 */
const top = (page: Page) => page.locator('.page:not([inert])')
const button = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true })

test('a member reads what a seller says, follows them, and finds them among the favourites', async ({
  app,
  page,
}) => {
  await app.openAs(0, '/dedidi/pages/seller-details/index?merchantId=moriya&siteId=3')
  await expect(top(page).getByText('もりや')).toBeVisible()
  await button(page, 'Translate').first().tap()
  await expect(top(page).getByText(/I clear out my family/)).toBeVisible()
  await button(page, 'Favourite').tap()
  await expect(page.getByText('Added to favorites successfully')).toBeVisible()
  await top(page).getByRole('tab', { name: 'Reviews' }).tap()
  // A second button appears only with the reviews. Without this wait, `last()` below could still
  // mean the button of the seller's own text.
  await expect(button(page, 'Translate').nth(1), 'the reviews have come').toBeVisible()
  await button(page, 'Translate').last().tap()
  await expect(top(page).getByText('Kind answers to all my questions.')).toBeVisible()

  // Changing only the hash moves on within the running app, without loading the document again.
  await page.evaluate(() => void (location.hash = '/dedidi/member/collect/index'))
  await top(page).getByRole('tab', { name: 'Sellers' }).tap()
  await expect(top(page).getByText('もりや')).toBeVisible()
})

test('a product sold by several shops leads to one of them, its new arrivals and all its goods', async ({
  app,
  page,
}) => {
  await app.openAs(
    0,
    '/dedidi/pages/goods-detail/index?id=50101&siteId=2&url=https%3A%2F%2Fshop.example%2F50101',
  )
  await top(page).getByText('Other stores are also selling').tap()
  await button(page, '神田ホビー堂').tap()
  await expect(page).toHaveURL(/seller-details\/index2\?storeId=kanda-hobby/)
  await expect(top(page).locator('.product-card').first()).toBeVisible()
  // The wait starts after the first goods have come and before the tap. An earlier search isn't
  // caught, and the one made by the tab isn't missed.
  const loaded = page.waitForRequest(request => request.url().endsWith('/product/search'))
  await top(page).getByRole('tab', { name: 'All Products' }).tap()
  expect((await loaded).postDataJSON()).toMatchObject({ sellerId: 'kanda-hobby', page: 1 })
  await top(page).locator('.product-card').first().tap()
  await expect(page).toHaveURL(/goods-detail\/index/)
})

test('a word is watched for a fee that is paid once, and what it finds is told', async ({ app, page }) => {
  const { state } = app
  const before = state.subscriptions.length
  await app.openAs(0, '/dedidi/pages/goods-subscribe/subscribe-setting')
  await button(page, 'Create Subscription').tap()
  await top(page).getByRole('radio', { name: 'Mercari', exact: true }).tap()
  await top(page).getByPlaceholder('Keyword', { exact: true }).fill('急須')
  await top(page).getByRole('textbox', { name: 'Highest price' }).fill('9000')
  await top(page).getByRole('radio', { name: /^30/ }).tap()
  await top(page)
    .getByRole('radio', { name: /Balance/ })
    .tap()

  // The first payment gets no answer. The next try pays the same order and makes no new one.
  app.fail({ path: '/app/pay/combinedPayment', as: 'code', message: 'Busy' })
  // Both rounds take the same taps. After the refusal, going back leaves the password entry, so
  // that "Subscribe Now" can be tapped again.
  for (const attempt of ['refused', 'paid']) {
    await button(page, 'Subscribe Now').tap()
    await top(page).getByPlaceholder('Enter payment password').fill('246810')
    await button(page, 'Payment confirmed').tap()
    if (attempt === 'refused') {
      await expect(page.getByText('Busy')).toBeVisible()
      await page.goBack()
    }
  }
  await button(page, 'View Subscription').tap()
  await expect(top(page).getByText('急須').first()).toBeVisible()
  // One more than before, although "Subscribe Now" was tapped twice.
  expect(state.subscriptions).toHaveLength(before + 1)

  const made = state.subscriptions.at(-1)!
  // Lets the service find something for the new word. This comes before the list is opened, so
  // that the list has it to show.
  moveOn(state, { sn: made.sn, step: 'find' })
  await page.evaluate(() => void (location.hash = '/dedidi/pages/goods-subscribe/index'))

  // Only what was found for one word, then everything again.
  const camera = top(page).getByText('Keyword: camera').first()
  await button(page, 'Filter').tap()
  await button(page, '急須').first().tap()
  await page.goBack()
  await expect(camera).toBeHidden()
  await button(page, 'Filter').tap()
  await button(page, 'All').tap()
  await expect(camera).toBeVisible()
  await top(page).getByText('Keyword: 急須').first().tap()
  await expect(button(page, 'Add to cart')).toBeVisible()
})

test('a subscription gets a remark, is renewed, closed, taken out again, closed and deleted', async ({
  app,
  page,
}) => {
  // The test goes through the payment form three times: one try that fails and two that succeed.
  test.setTimeout(60_000)
  const { state } = app
  // Kept as a number before anything is paid, because the renewal changes the subscription itself.
  const untilBefore = state.subscriptions[0]!.until!
  await app.openAs(0, '/dedidi/pages/goods-subscribe/subscribe-setting')
  // Found by its keyword, which stays the same through remark, renewal and closing. The locator is
  // looked up again after each return to the list.
  const card = top(page).locator('.subscription-card').filter({ hasText: 'camera' })
  await card.getByRole('button', { name: 'Remark Name' }).tap()
  await top(page).getByPlaceholder('Up to 50 characters only').fill('For Jonas')
  await button(page, 'Confirm').tap()
  await expect(card.getByText('For Jonas')).toBeVisible()

  /** On the form, where only the plan can be changed; then back to the list. */
  async function payAgain() {
    await expect(top(page).getByPlaceholder('Keyword', { exact: true })).toHaveValue('camera')
    await expect(top(page).getByPlaceholder('Keyword', { exact: true })).not.toBeEditable()
    // Takes the option that begins with "Balance" but not one that begins with "Balance and",
    // which a plain match would find as well.
    await top(page)
      .getByRole('radio', { name: /^Balance(?! and)/ })
      .tap()
    await button(page, 'Subscribe Now').tap()
    await typePaymentPassword(page)
    await expect(page).toHaveURL(/pay\/success/)
    await page.goBack()
  }
  async function close() {
    await card.getByRole('button', { name: 'Close Subscription' }).tap()
    await page.getByRole('button', { name: 'Confirmed' }).tap()
    // Waiting for the new state makes sure that the closing is done before the next button is
    // looked for.
    await expect(card.getByText('Expired')).toBeVisible()
  }

  // This renewal is written out instead of using `payAgain`, because the order has to be closed
  // between the opening of the password field and the typing.
  await card.getByRole('button', { name: 'Renew Subscription' }).tap()
  await top(page)
    .getByRole('radio', { name: /^Balance(?! and)/ })
    .tap()
  await button(page, 'Subscribe Now').tap()
  // The order to be closed must exist first. The password field shows that it has been made.
  await expect(top(page).getByPlaceholder('Enter payment password')).toBeVisible()
  // Another phone orders the same renewal, and this order can't be paid any more.
  closePayment(state, paymentOf(state, state.subscriptions[0]!.order!.payment))
  await typePaymentPassword(page)
  await expect(page.getByText('This can no longer be paid')).toBeVisible()
  await page.goBack()
  // The form has to order anew here: a closed order can't be paid by trying again.
  await payAgain()
  // The 30 days (2,592,000,000 ms) are added to the former end, not to the present time. The order
  // that failed adds nothing.
  expect(state.subscriptions[0]!.until).toBe(untilBefore + 30 * 24 * 60 * 60 * 1000)
  await close()
  await card.getByRole('button', { name: 'Resubscribe' }).tap()
  await payAgain()
  await expect(card.getByText('Active')).toBeVisible()
  await close()
  await card.getByRole('button', { name: 'Delete Subscription' }).tap()
  await expect(card).toHaveCount(0)
})
