import { DeliveryStatus, OrderStatus } from '../src/api/codes'
import { olderId } from '../service/payments/older'
import { expect, settled, test } from './app'

const password = '246810'

test('from a block of a designed page a presale is paid from the balance, once, and then read', async ({
  app,
  page,
}) => {
  test.slow() // the block is the fiftieth of its page
  await app.openAs(0, '/dedidi/pages/secondary/index?id=900')
  const block = page.locator('[data-name=zuoyouhd]')
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(block.getByRole('article')).not.toHaveCount(0, { timeout: 200 })
  }).toPass()
  await block.getByRole('article').filter({ hasText: 'seal body pillow' }).getByLabel('Add to cart').click()
  await page.getByRole('button', { name: 'Pay deposit now JPY 700' }).click()

  await page.getByRole('radio', { name: 'Payment from balance' }).click()
  await page.getByRole('button', { name: 'Payment', exact: true }).click()
  await page.getByRole('textbox', { name: 'Enter payment password' }).fill(password)
  await page.getByRole('button', { name: 'Payment confirmed' }).click()
  await expect(page.getByText('Payment successful')).toBeVisible()

  const { payment } = app.state.orders.at(-1)!
  await expect(page.getByText(`Order number ${payment}`)).toBeVisible()
  await page.getByRole('button', { name: 'Order details' }).click()
  await expect(page.getByRole('button', { name: payment })).toBeVisible()
  await expect(page.getByText('Total：JPY 700')).toBeVisible()
  expect(app.state.walletRecords.at(-1)).toMatchObject({ yen: -700 })
})

test('older orders are cancelled, tracked and received', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/member/order/dlist?state=12')
  const first = page.getByRole('article').first()
  const number = (await first.locator('header button').last().textContent())!.trim()
  await first.getByRole('button', { name: 'Cancel order' }).click()
  await expect(page.getByText(number)).toBeHidden()

  const shipped = app.state.deliveries.find(({ status, review }) => {
    return status === DeliveryStatus.shipped && !review?.supplement
  })!
  await app.openAs(0, `/dedidi/pages/orderinfo?id=${olderId(shipped.sn)}`)
  await page.getByRole('button', { name: 'View logistical information' }).last().click()
  await expect(page.getByText(shipped.carrier!.number, { exact: true })).toBeVisible()
  await page.goBack()
  await page.getByRole('button', { name: 'Confirmation package has been received' }).click()
  await page.getByRole('dialog').getByRole('button').last().click()
  await expect.poll(() => shipped.status).toBe(DeliveryStatus.received)
})

test('packages that were chosen earlier become a parcel that is paid', async ({ app, page }) => {
  const parcel = app.state.packages.find(
    ({ status, isSpecial }) => status === OrderStatus.warehoused && !isSpecial,
  )!
  const mineWrapPro = [{ PackageNo: parcel.sn, Weight: 1, VolumeWeight: 1, OrderProducts: [] }]
  await app.openAs(0, '/dedidi/pages/order/mine-wrap', { ...settled, mineWrapPro })
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Chose Delivery' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('radio', { name: 'EMS' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('dialog', { name: 'Disclaimer' }).getByRole('button', { name: 'Confirm' }).click()

  const box = page.getByRole('dialog', { name: 'Enter payment password' })
  const pay = page.locator('.sv-bar').getByRole('button', { name: 'Payment confirmed' })
  await page.getByRole('radio', { name: 'Payment from balance' }).click()
  await pay.click()
  await expect(box).toBeVisible()
  const orders = app.state.deliveries.length
  // Whoever closes the box and taps again pays the same order.
  await page.mouse.click(10, 100)
  await expect(box).toBeHidden()
  await pay.click()
  await box.getByRole('textbox').fill(password)
  await box.getByRole('button', { name: 'Payment confirmed' }).click()
  await expect(page.getByText('Payment successful')).toBeVisible()
  expect(app.state.deliveries).toHaveLength(orders)
  expect(app.state.deliveries.at(-1)).toMatchObject({
    packages: [parcel.sn],
    status: DeliveryStatus.toBePacked,
  })
})
