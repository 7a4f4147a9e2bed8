/*
 * Checks what happens to a member's pages when windows share one storage, when a login ends, and
 * when storage can't be used at all. Pages of one browser context share localStorage, while each
 * has its own sessionStorage, memory and history. A sign-in or sign-out in one window therefore
 * has to reach the others, whereas orders in progress must stay apart. The tests open a second
 * page in the same context, act in one and look at the other or at the service's state.
 */
import type { Page } from '@playwright/test'
import { balanceOf } from '../service/payments/balance'
import { button, expect, openOver, signIn, test, top } from './app'
import { payBy, payOnCardPage } from './paying'

const MEI = 0
const NOA = 1
const HOME = '/dedidi/pages/dindex'
const MINE = '/dedidi/pages/wode1'
/**
 * The inner address is encoded, or its own special characters could be read as part of the outer
 * query.
 */
const productPage = (id: number) =>
  `/dedidi/pages/goods-detail/index?siteId=102&id=${id}&isEsProduct=true&url=${encodeURIComponent(`https://shop.example/${id}`)}`

const submit = async (page: Page) => {
  await page.bringToFront()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  // Waiting for the cashier means that the order exists before the next window submits its own.
  await expect(page).toHaveURL(/pay\/handle/)
}

test('two windows, loaded again at any moment, each order and pay their own', async ({ app, page }) => {
  const { state } = app
  const { length } = state.orders
  await app.openAs(MEI, productPage(50102))
  const other = await page.context().newPage()
  // Replacing the fragment keeps the server's address, which differs from run to run or may do so.
  await other.goto(page.url().replace(/#.*/, `#${productPage(50104)}`))
  // Both windows choose their product before either submits, so a choice kept in shared storage
  // would be overwritten by the second.
  for (const window of [page, other]) await button(window, /^buy now/i).tap()
  for (const window of [page, other]) {
    await expect(button(window, 'Submit order')).toBeVisible()
    await window.reload()
  }
  for (const window of [page, other]) await submit(window)
  for (const window of [page, other]) await window.reload()

  // Orders are added at the end and submit ran one window after the other, so the first new one
  // belongs to page and the second to other.
  const [first, second] = state.orders.slice(length)
  expect([first?.product.id, second?.product.id].map(Number)).toEqual([50102, 50104])
  await page.bringToFront()
  await payBy(page, 'Credit card')
  await payOnCardPage(page)
  // The payment may be recorded a little after the card page is done, so the check repeats until
  // it passes.
  await expect(() => {
    expect(state.payments.find(({ sn }) => sn === first!.payment)?.paid).toBeDefined()
  }).toPass()
  expect(state.payments.find(({ sn }) => sn === second!.payment)?.paid).toBeUndefined()
})

test('when somebody else signs in in another window, nothing is paid for them in this one', async ({
  app,
  page,
}) => {
  const { state } = app
  await app.openAs(MEI, MINE)
  await openOver(page, [MINE, '/dedidi/member/wallet/index', '/dedidi/member/pay/handle/handle2?money=1500'])
  await expect(top(page).getByRole('radio', { name: 'Credit card' })).toBeVisible()
  const other = await page.context().newPage()
  await other.goto(page.url().replace(/#.*/, `#${MINE}`))
  await expect(top(other).getByText('Mei', { exact: true })).toBeVisible()
  state.accounts[NOA]!.tokens.push('token-of-1')
  // A change of localStorage raises a storage event only in the other windows, which is how page
  // can learn of it. The token is stored as JSON, hence the inner quotes.
  await other.evaluate(() => {
    localStorage.removeItem('owner')
    localStorage.setItem('membertoken', '"token-of-1"')
  })
  await expect(page).toHaveURL(new RegExp(`${HOME}$`))
  // The wallet and cashier opened over each other are gone too, not merely covered by the home
  // page.
  await expect(page.locator('.page')).toHaveCount(1)
  expect(balanceOf(state, state.accounts[NOA]!.member.id).available).toBe(0)
})

test('when she signs out in another window, the forward key opens none of her pages in this one', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, HOME)
  await top(page).getByText('Search for product keywords').tap()
  await expect(page).toHaveURL(/shop\/list/)
  const other = await page.context().newPage()
  await other.goto(page.url().replace(/#.*/, '#/dedidi/pages/setting'))
  await button(other, 'Logout').tap()
  await other.getByRole('dialog').getByRole('button', { name: 'Confirm' }).tap()
  await expect(page).toHaveURL(new RegExp(`${HOME}$`))
  await page.bringToFront()
  await page.goForward()
  await expect(page).toHaveURL(new RegExp(`${HOME}$`))
})

test('after an expired login she finds what she looked for, and the next member nothing of it', async ({
  app,
  page,
}) => {
  const { state } = app
  await app.openAs(MEI, '/pages/shop/list')
  await top(page).getByRole('searchbox').fill('teapot')
  await top(page).getByRole('searchbox').press('Enter')
  const expire = async () => {
    // The failure is set before the move to her own page, whose request for the member's details
    // then ends the login.
    await app.fail({ path: '/app/member/getMemberDetail', as: 'expired', message: 'Please sign in again' })
    await page.goto(page.url().replace(/#.*/, `#${MINE}`))
    await expect(page).toHaveURL(/member\/user\/login/)
  }
  const searched = async () => {
    await page.goto(page.url().replace(/#.*/, '#/pages/shop/list'))
    await expect(top(page).getByRole('searchbox')).toBeVisible()
    return button(page, 'teapot')
  }
  await expire()
  await signIn(page)
  await expect(top(page).getByText('Mei', { exact: true })).toBeVisible()
  await expect(await searched()).toHaveCount(2) // It's popular, too.

  await expire()
  // signIn enters the same address and password as before; they now belong to Noa, so another
  // member signs in on the same device.
  state.accounts[NOA]!.member.email = 'mei@example.com'
  state.accounts[MEI]!.member.email = 'old@example.com'
  state.accounts[NOA]!.password = 'sakura88'
  await signIn(page)
  await expect(page).toHaveURL(/wode1|bindMobile/)
  // Both storages are searched as one text, so the word is found under whatever key it might be
  // kept.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain('teapot')
})

for (const [what, refuse] of [
  [
    'is full',
    () =>
      (Storage.prototype.setItem = () => {
        throw new DOMException('', 'QuotaExceededError')
      }),
  ],
  [
    'is forbidden',
    () => {
      for (const name of ['localStorage', 'sessionStorage'])
        Object.defineProperty(window, name, {
          get() {
            throw new DOMException('', 'SecurityError')
          },
        })
    },
  ],
] as const)
  test(`where storage ${what}, a newcomer chooses her language and signs in`, async ({ app, page }) => {
    // Playwright sends the function to the page as text, so it can use nothing from this module.
    // It runs before the app's scripts.
    await page.addInitScript(refuse)
    await app.open(HOME, {})
    await page.getByRole('button', { name: 'agree and accept' }).tap()
    await expect(page).toHaveURL(/home\/currency/)
    await button(page, 'Confirmed').tap()
    await expect(page).toHaveURL(new RegExp(`${HOME}$`))
    // Only the fragment differs, so the document stays loaded. With no storage to rely on, her
    // choices can last only in memory.
    await page.goto(page.url().replace(/#.*/, '#/member/user/login'))
    await signIn(page)
    await expect(top(page).getByText('Mei', { exact: true })).toBeVisible()
  })
