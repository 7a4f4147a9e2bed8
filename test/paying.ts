import { expect, type Page } from '@playwright/test'
import { button, top } from './app'

/** Chooses a way to pay, and presses the button that pays. */
export async function payBy(page: Page, way: string | RegExp) {
  await top(page).getByRole('radio', { name: way }).tap()
  await button(page, /^Payment/).tap()
}

export async function typePaymentPassword(page: Page, password = '246810') {
  await top(page).getByPlaceholder('Enter payment password').fill(password)
  await page.locator('.password-box .van-dialog__confirm').tap()
}

export async function payFromBalance(page: Page) {
  await payBy(page, /^Balance(?! and)/)
  await typePaymentPassword(page)
  await expect(page).toHaveURL(/pay\/success/)
}

/** Leaves the page for cards. Where the server can't tell how it ended, the app asks. */
export async function leaveCardPage(page: Page, isPaid = true) {
  await expect(page.locator('.web-view')).toBeVisible()
  await button(page, 'Back').tap()
  await page.getByRole('button', { name: isPaid ? 'Yes, show me' : 'Not yet' }).tap()
}

/** Pays on the service's own page for cards, which says how it ended. */
export async function payOnCardPage(page: Page) {
  const cardPage = page.frameLocator('.web-view iframe')
  // While a page slides in, it takes no taps. Playwright doesn't notice that inside a frame.
  await expect(page.locator('.web-view')).toBeVisible()
  await expect(page.locator('.page-push-enter-active')).toHaveCount(0)
  await cardPage.getByRole('button', { name: 'Pay' }).tap()
  await expect(cardPage.getByText('Thank you')).toBeVisible()
}
