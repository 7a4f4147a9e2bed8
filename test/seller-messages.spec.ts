/*
 * Follows messages to the seller of one product: a free question from a template, a paid one in
 * the member's own words, and drafts that outlive a login or a refusal. The browser does what a
 * member does, while `moveOn` takes the steps in between directly in the service's state. That
 * state is also read to count messages, which shows whether a double click or a second try made
 * too many.
 */
import type { Page } from '@playwright/test'
import { SellerMessageStatus } from '../src/api/codes'
import { moveOn } from '../service/progress/steps'
import { expect, signIn, test, top } from './app'
import { payFromBalance } from './paying'

const MEI = 0
const PRODUCT =
  '/dedidi/pages/goods-detail/index?id=20102&siteId=3&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F1'
/**
 * Names match in part here. "Confirm Submit" is found although the same button also shows the fee.
 */
const button = (page: Page, name: string) => top(page).getByRole('button', { name })

test('a free question, then one in the member’s own words for a fee, and its answer', async ({
  app,
  page,
}) => {
  const { state } = app
  const count = state.sellerMessages.length
  await app.openAs(MEI, PRODUCT)
  await expect(top(page).getByText('Message Service (3)')).toBeVisible()

  const ask = async (kind: string) => {
    await button(page, 'I want to leave a message').tap()
    await button(page, kind).tap()
  }
  await ask('Message Template')
  await top(page).getByRole('radio', { name: '1. Is this item still available?' }).tap()
  // Two quick clicks must send one message: the count below grows by one only.
  await button(page, 'Confirm Submit').dblclick()
  await expect(page.getByText('Sent for review')).toBeVisible()
  expect(state.sellerMessages).toHaveLength(count + 1)
  await ask('Message Template')
  await expect(top(page).getByRole('radio', { name: '1. Is this item still available?' })).toHaveClass(
    /disabled/,
  )
  await page.goBack()

  await ask('Custom Message')
  await top(page).getByPlaceholder('Please enter your message').fill(' Does it come with a film? ')
  await expect(button(page, 'Confirm Submit')).toContainText('300 JPY')
  await button(page, 'Confirm Submit').dblclick()
  await expect(page).toHaveURL(/pay\/handle/)
  // Leaving the payment page unpaid must not cost the member the text, which is expected back with
  // its outer spaces.
  await page.goBack()
  await ask('Custom Message')
  const text = top(page).getByPlaceholder('Please enter your message')
  await expect(text, 'it has not been paid yet').toHaveValue(' Does it come with a film? ')
  await button(page, 'Confirm Submit').tap()
  await payFromBalance(page)
  await button(page, 'View Order').tap()
  const sent = state.sellerMessages.at(-1)!
  // The template made one message, the double click one that stayed unpaid, and the last
  // submission the paid one: three in all. The paid one is the newest, hence `at(-1)`.
  expect(state.sellerMessages).toHaveLength(count + 3)
  const card = top(page).locator('.message-card').filter({ hasText: sent.sn })
  await expect(card).toContainText('Does it come with a film?')
  await expect(card).toContainText('Pending Review')

  // The steps build on each other: review, sending, answer. An answer gives no status of its own,
  // so the message still counts as sent afterwards.
  moveOn(state, { sn: sent.sn, step: 'review' })
  moveOn(state, { sn: sent.sn, step: 'send' })
  moveOn(state, { sn: sent.sn, step: 'answer' })
  expect(sent.status).toBe(SellerMessageStatus.sent)
  await card.getByRole('button', { name: 'No Longer Receiving' }).tap()
  await expect(card.getByRole('button', { name: 'No Longer Receiving', pressed: true })).toBeVisible()
  expect(sent.isMuted).toBe(true)

  await app.openAs(MEI, '/dedidi/pages/leave-message/index')
  const answer = button(page, 'The seller has answered').first()
  await expect(answer).toHaveClass(/unread/)
  await answer.tap()
  await expect(page).toHaveURL(/message-detail/)
  await expect(top(page).getByText('that’s no problem')).toBeVisible()
  // The word comes from the answer just read, so it would show up here if the text were handed
  // over in the address.
  expect(page.url(), 'the browser keeps addresses after a logout').not.toContain('problem')
  await page.goBack()
  await expect(answer).not.toHaveClass(/unread/)
})

test('what a visitor wrote to a seller is still there after signing in', async ({ app, page }) => {
  await app.open(PRODUCT)
  await button(page, 'I want to leave a message').tap()
  await button(page, 'Custom Message').tap()
  const text = top(page).getByPlaceholder('Please enter your message')
  await text.fill('Does it come with a film?')
  await button(page, 'Confirm Submit').tap()
  await signIn(page)
  // The form is closed after the login and has to be opened again. `text` then finds the new
  // field, as it is looked up at each use.
  await button(page, 'I want to leave a message').tap()
  await button(page, 'Custom Message').tap()
  await expect(text).toHaveValue('Does it come with a film?')
})

test('a refused message stays as it was typed, and nothing is to be paid', async ({ app, page }) => {
  app.fail({ path: '/app/leaveMessage/preCreate', message: 'Not now' })
  await app.openAs(MEI, PRODUCT)
  await button(page, 'I want to leave a message').tap()
  await button(page, 'Custom Message').tap()
  const text = top(page).getByPlaceholder('Please enter your message')
  await text.fill('Hello')
  await button(page, 'Confirm Submit').tap()
  await expect(page.getByText('Not now')).toBeVisible()
  await expect(text).toHaveValue('Hello')
  // Checked after the refusal has appeared. Any earlier, the address would match before the page
  // had a chance to move on to the payment.
  await expect(page).toHaveURL(/goods-detail/)
})
