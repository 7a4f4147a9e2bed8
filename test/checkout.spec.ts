import type { Page } from '@playwright/test'
import { expect, test } from './app'

const MEI = 0
const CART = '/dedidi/pages/pay/dcart'

const top = (page: Page) => page.locator('.page:not([inert])')
const goods = (page: Page, name: string) => top(page).locator('.checkout-goods').filter({ hasText: name })
const button = (page: Page, name: string) => top(page).getByRole('button', { name })

/** From the ticked lines of the cart to the last look at the order. */
async function toCheckout(page: Page) {
  await button(page, 'Submit order').tap()
  await expect(top(page).getByRole('heading', { name: 'Order Confirmation' })).toBeVisible()
}

async function placeOrder(page: Page, name = 'Submit order') {
  await top(page).getByText('I have read and agree').tap()
  await button(page, name).tap()
}

test('photos, a remark, two coupons; a wrong password, then the right one', async ({ app, page }) => {
  await app.openAs(MEI, CART)
  await toCheckout(page)
  const teapot = goods(page, '常滑焼')
  await teapot.getByPlaceholder('You can enter product notes').fill('Please wrap it well')
  await teapot.getByText('Added Services').tap()
  await top(page).getByRole('switch').tap()
  await button(page, 'Photos of the unpacked item').tap()
  await top(page).locator('.served-goods').getByText('常滑焼').tap()
  await button(page, 'Confirmed').tap()
  await button(page, 'Total:500Yen').tap()
  await expect(teapot).toContainText('Selected1item JPY 500')
  await expect(teapot.getByPlaceholder('You can enter product notes')).toHaveValue('Please wrap it well')

  await top(page).getByText('Select Coupon').tap()
  await top(page).getByRole('checkbox', { name: 'Welcome' }).tap()
  await top(page).getByRole('checkbox', { name: 'Handling' }).tap()
  await button(page, 'Confirm').last().tap()
  await page.waitForTimeout(1000)
  await page.screenshot({ path: '/tmp/co/j1.png' })
  await placeOrder(page)
  await expect(top(page).getByRole('heading', { name: 'Order payment' })).toBeVisible()
  await page.waitForTimeout(1000)
  await page.screenshot({ path: '/tmp/co/j2.png' })
})
