import type { Page } from '@playwright/test'
import { button, expect, signIn, test, top } from './app'

const MEI = 0
const HOME = '/dedidi/pages/dindex'

const badge = (page: Page) => top(page).locator('.product-bar .van-badge')

/** Scrolls down to a card of the home tab; cards are drawn when they come near. */
async function find(page: Page, name: string) {
  const card = top(page).getByText(name).first()
  await expect(async () => {
    await page.mouse.wheel(0, 300)
    await expect(card).toBeInViewport({ timeout: 200 })
  }).toPass()
  return card
}

const pageOf = (id: number, siteId: number) =>
  `/dedidi/pages/goods-detail/index?id=${id}&siteId=${siteId}&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F${id}`

test('from the home tab: one good of each marketplace, into the cart, or bought at once', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, HOME)
  const before = app.state.accounts[MEI]!.cart.length

  // Amazon: each choice narrows the next, and the price follows.
  await top(page).getByText('35 mm film camera').first().tap()
  await expect(top(page).locator('.product-price')).toContainText('32,800')
  await top(page).getByRole('button', { name: 'Translate' }).tap()
  await expect(top(page).getByRole('heading', { level: 1 })).toHaveText('35 mm film camera with 50 mm lens')
  await top(page).getByRole('button', { name: 'Add to cart' }).tap()
  const sheet = top(page).locator('.variant-sheet')
  await sheet.getByRole('button', { name: 'サンド' }).tap()
  await sheet.getByRole('button', { name: 'Add to cart' }).tap()
  await expect(page.getByText('Please select the specifications')).toBeVisible()
  await sheet.getByRole('button', { name: '50mm付き' }).tap()
  await expect(sheet).toContainText('34,300')
  await sheet.getByRole('button', { name: 'Add to cart' }).tap()
  await expect(page.getByText('Successfully added')).toBeVisible()
  await expect(badge(page)).toHaveText(String(before + 1))
  await page.goBack() // closes the sheet
  await page.goBack()

  // Surugaya: new and used goods have different prices.
  await top(page).getByText('Tokoname teapot').first().tap()
  await expect(top(page).locator('.surugaya-offers')).toContainText('6,780')
  await page.goBack()

  // Mercari: there is nothing to choose.
  await top(page).getByText('8 mm film projector').first().tap()
  await expect(top(page).getByText('Buyer bears the shipping cost')).toBeVisible()
  await expect(top(page).locator('.goods-other-info')).toContainText('Ships in 4~7 days')
  await top(page).getByRole('button', { name: 'Buy now' }).tap()
  await expect(page).toHaveURL(/\/dedidi\/member\/pay\/ddown\?isBuyNow=1&isBuyForMe=0$/)
  const bought = await page.evaluate(() => JSON.parse(sessionStorage.getItem('buyNowProInfo')!))
  expect(bought).toMatchObject({ productId: 20102, siteId: 3, price: 12800, shippingMethodName: '未定' })
})

test('goods that may not be bought say why, and back leads to the list where it stood', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, HOME)
  for (const [name, reason] of [
    ['Electric airsoft gun', 'contains prohibited words'],
    ['fireworks', 'seller is considered high-risk'],
    ['Power bank', 'category is temporarily unavailable'],
  ] as const) {
    const card = await find(page, name)
    await card.tap()
    await expect(top(page).getByText(reason)).toBeVisible()
    await top(page).getByRole('button', { name: 'Return' }).tap()
    await expect(card).toBeInViewport()
  }
})

test('goods that are gone are told of once, also after a look at another app', async ({ app, page }) => {
  await app.openAs(MEI, HOME)
  const card = await find(page, 'Hand mirror')
  await card.tap()
  const told = page.getByText('Product is no longer valid')
  await expect(told).toBeVisible()
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await expect(told).toBeHidden()
  await expect(card).toBeInViewport()
})

test('nothing in a seller’s description lies over the price or our buttons', async ({ app, page }) => {
  const overlay = (style: string) => `<div style="${style}; background: gold">Buy now</div>`
  const details = [
    overlay('position: fixed !important; inset: 0; z-index: 99999'),
    overlay('position: relative; margin-top: -3000px; height: 6000px; z-index: 99999'),
    overlay('transform: scale(90)'),
    '<div style="width: 2000px">wide</div>',
  ]
  await page.route('**/app/product/searchDetail', async route => {
    const reply = await (await route.fetch()).json()
    await route.fulfill({ json: { ...reply, data: { ...reply.data, details: details.join('') } } })
  })
  await app.openAs(MEI, pageOf(50101, 2))
  for (const own of [
    top(page).locator('.product-price .large b'),
    top(page).locator('.product-bar .van-button').last(),
  ])
    await expect
      .poll(() =>
        own.evaluate(element => {
          const { x, y, width, height } = element.getBoundingClientRect()
          return element.contains(document.elementFromPoint(x + width / 2, y + height / 2))
        }),
      )
      .toBe(true)
  const text = top(page).locator('.goods-desc .rich-text')
  expect(await text.evaluate(box => box.scrollWidth > box.clientWidth), 'wide text can be scrolled').toBe(
    true,
  )
})

test('picture and price wait for nothing but the product', async ({ app, page }) => {
  for (const path of [
    '/app/system/',
    '/app/site/getExtend',
    '/app/product/search?',
    '/app/product/surugaSalerShop',
    '/app/member/',
  ])
    app.fail({ path, as: 'slow', times: 20 })
  await app.openAs(MEI, pageOf(50101, 2))
  await expect(top(page).locator('.product-price')).toContainText('4,980')
  const picture = top(page).locator('.product-gallery img').first()
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0)
})

test('a visitor cannot buy: the cart asks to sign in first, and that leads back to the product', async ({
  app,
  page,
}) => {
  await app.open(pageOf(50101, 2))
  const buttons = top(page).locator('.product-bar .van-button')
  await expect(buttons).toHaveText(['Cart'])
  await buttons.tap()
  await expect(page).toHaveURL(/#\/member\/user\/login/)
  await expect(page.getByText('Please sign in')).toBeVisible()

  await page.goBack()
  await buttons.tap()
  await signIn(page)
  await expect(button(page, 'Buy now')).toBeVisible()
  await page.goBack()
  await expect(top(page).getByText('Mei', { exact: true })).toBeVisible()
})
