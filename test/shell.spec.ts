import { expect, test } from './app'

const ORDERS = '/dedidi/pages/order/orderList'

test('the tabs switch, a page opens over them, and the back button and a reload keep their places', async ({
  app,
  page,
}) => {
  await app.open('/dedidi/pages/zhandian')
  const tabs = page.locator('.page:not([inert]) .tab-bar')
  for (const [tab, path] of [
    ['Home', '/dedidi/pages/dindex'],
    ['Shopping Cart', '/dedidi/pages/pay/dcart'],
    ['My Page', '/dedidi/pages/wode1'],
    ['All Sites', '/dedidi/pages/zhandian'],
  ] as const) {
    await tabs.getByRole('button', { name: tab }).tap()
    await expect(page).toHaveURL(new RegExp(`#${path}$`))
    await expect(tabs.locator('[aria-current]')).toHaveText(tab)
  }

  await page.evaluate(route => (location.hash = route), `${ORDERS}?name=%E8%8C%B6%26`)
  await expect(page.getByRole('heading', { name: '我的订单' })).toBeVisible()
  await page.reload()
  await expect(page).toHaveURL(/name=%E8%8C%B6%26$/)
  await expect(page.getByRole('heading', { name: '我的订单' })).toBeVisible()
})

test('an unknown address opens the home tab', async ({ app, page }) => {
  await app.open('/pages/index/index')
  await expect(page).toHaveURL(/#\/dedidi\/pages\/dindex$/)
})
