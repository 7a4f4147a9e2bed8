import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { AxeResults, RunOptions } from 'axe-core'
import { OrderStatus } from '../src/api/codes'
import type { LanguageCode } from '../src/request/languages'
import { olderId } from '../service/payments/older'
import type { State } from '../service/state'
import { expect, openInside, settled, test } from './app'

/** The rows of the route table, and what a link may not do with them. */
const rows = [
  ...readFileSync('src/routes.ts', 'utf8').matchAll(/^ {2}page\(\s*'(.+?)',([^]*?)\),\n(?= {2}page|\])/gm),
].map(([, path, more]) => {
  const [, guard, names = ''] = more!.match(/\b(inner|trusting|showing)\b(?:\((.*?)\))?/) ?? []
  return { path: path!, guard, names: names.match(/\w+/g) ?? [] }
})

if (rows.length < 100)
  throw new Error('The route table is written differently now: no page would be looked at')

/** Links that must not open: the page would say, send or keep what a stranger has written, or show nothing. */
const closed = rows.flatMap(({ path, guard, names }) =>
  guard === 'trusting' ? names.map(name => `${path}?${name}=1`) : guard ? [path] : [],
)

/** Pages that show one thing need to be told which: here, things of the first sample member. */
function queriesOf({ orders, deliveries, serviceOrders, subscriptions, forwardings }: State) {
  const stored = orders.find(({ status }) => status === OrderStatus.warehoused)!
  const photographed = orders.find(({ photos }) => photos.length)!
  const good = `id=20102&siteId=3&isEsProduct=true&url=${encodeURIComponent('https://shop.example/20102')}`
  const handed = `orderInfo=${encodeURIComponent(JSON.stringify({ orderSn: stored.package, goods: [] }))}`
  return {
    '/dedidi/pages/consolidated-shipping/detail': `id=${forwardings[0]!.id}`,
    '/dedidi/pages/goods-detail/bidding': `id=50106&siteId=125&url=${encodeURIComponent('https://shop.example/50106')}`,
    '/dedidi/pages/goods-detail/index': good,
    '/dedidi/pages/goods-detail/self': 'id=30308&siteId=153',
    '/dedidi/pages/goods-detail/tariff': good,
    '/dedidi/pages/good_info': 'good_link=https://shop.example/20102',
    '/dedidi/pages/goods-subscribe/subscribe-detail': `id=${subscriptions[0]!.id}`,
    '/dedidi/pages/note/detail': 'id=31',
    '/dedidi/pages/order/orderDetails/orderDetails': `id=${stored.sn}`,
    '/dedidi/pages/order/orderDetails/orderDetails2': `id=${deliveries[0]!.id}`,
    '/dedidi/pages/order/orderDetails/orderDetails3': `id=${stored.sn}`,
    '/dedidi/pages/order/orderDetails/photoList': `id=${photographed.sn}`,
    '/dedidi/pages/order/mailMethod': `id=${stored.package}`,
    '/dedidi/pages/orderinfo': `id=${olderId(stored.payment)}`,
    '/dedidi/pages/rule': 'id=4506',
    '/dedidi/pages/rule_tab': 'id=4578',
    '/dedidi/pages/secondary-page/index': 'id=1',
    '/dedidi/pages/services/apply-service': handed,
    '/dedidi/pages/services/choose-service': handed,
    '/dedidi/pages/seller-details/index': 'merchantId=moriya&siteId=3',
    '/dedidi/pages/secondary/site': 'id=910&siteId=4',
    '/dedidi/pages/seller-details/index2': 'storeId=100&siteId=4',
    '/dedidi/pages/services/service-detail': `serviceType=photo&serviceOrderId=${serviceOrders[0]!.id}`,
    '/dedidi/pages/site-detail/index': 'id=3',
    '/dedidi/pages/submit_order': `id=${olderId(stored.payment)}`,
    '/dedidi/member/message-center/message-list': 'type=ORDER_PROGRESS',
    '/member/pay/handle': `id=${olderId(stored.payment)}`,
    '/pages/shop/list': 'keyword=カメラ',
  } as Record<string, string>
}

/** Values that a stranger could write into a link. No page may show or use them. */
const lies = ['title', 'content', 'name', 'membertoken', 'registerValue']
  .map(name => `${name}=Stranger`)
  .join('&')

/** What no link may change. Records of what somebody has looked at don't count. */
const factsOf = (state: State) =>
  structuredClone({
    things: [
      state.orders,
      state.deliveries,
      state.serviceOrders,
      state.bids,
      state.subscriptions,
      state.forwardings,
    ],
    money: [state.payments, state.checkouts, state.walletRecords, state.coinRecords],
    words: [state.codes, state.posts, state.sellerMessages],
    members: state.accounts.map(({ password, smallPay, addresses }) => [password, smallPay, addresses]),
  })

/** What the member is about to buy and pay. */
const purchase = { buyFirstOrderInfo: { sn: '7', price: 100, priceShow: '' }, buyNowProInfo: { id: 1 } }

/** Resolves when no answer has been awaited for a moment. */
async function settle(page: Page, pending: Set<unknown>) {
  for (let quiet = 0, waited = 0; quiet < 3 && waited < 80; waited++) {
    await page.waitForTimeout(40)
    quiet = pending.size ? 0 : quiet + 1
  }
}

/**
 * Texts that nobody should read, or not in this language. Names of goods may be in another language, and are marked
 * so.
 */
const strangeTexts = (page: Page, code: LanguageCode) =>
  page.evaluate(code => {
    const foreign = {
      en: /[぀-ヿ一-鿿]/,
      ja_JP: /[们这么订单发货请选择账户优确认您]/,
      zh_CN: /[぀-ヿ]|[們這麼訂單發貨請選擇帳戶優確認]/,
      zh_TW: /[぀-ヿ]|[们这么订单发货请选择账户优确认]/,
    }[code]
    const broken = /\b(undefined|null|NaN)\b|\[object|\b(v2|idex|setting|gold|coupon)\.[a-z]\w+|Stranger/
    const top = [...document.querySelectorAll<HTMLElement>('.page')].at(-1)!
    const walker = document.createTreeWalker(top, NodeFilter.SHOW_TEXT)
    const found: string[] = []
    while (walker.nextNode()) {
      const { textContent, parentElement } = walker.currentNode
      const text = textContent!.trim()
      const isOfGoods = parentElement!.closest('[lang]') !== document.documentElement
      if (broken.test(text) || (!isOfGoods && foreign.test(text))) found.push(text.slice(0, 60))
    }
    return found
  }, code)

const barrierRules: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  resultTypes: ['violations'],
  rules: {
    // The kit's tabs name panels that aren't there. Screen readers ignore that.
    'aria-valid-attr-value': { enabled: false },
    // Browsers themselves let keys reach rows that scroll.
    'scrollable-region-focusable': { enabled: false },
  },
}

/**
 * Barriers for members who use a screen reader or keys, or see little. The colour of the tab bar is given, so it
 * isn't checked.
 */
const barriers = (page: Page) =>
  page.evaluate(async rules => {
    const { axe } = window as unknown as { axe: { run(...what: unknown[]): Promise<AxeResults> } }
    const where = { include: ['.page:not([inert])'], exclude: ['.tab-bar [aria-current]'] }
    const { violations } = await axe.run(where, rules)
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id} ${html.slice(0, 120)}`))
  }, barrierRules)

function hasSomething() {
  const top = [...document.querySelectorAll<HTMLElement>('.page')].at(-1)
  return top && (top.innerText.trim() !== '' || top.querySelector('img, iframe, canvas'))
}

const codes = ['en', 'ja_JP', 'zh_CN', 'zh_TW'] as const

for (const code of codes)
  for (const member of [undefined, 0])
    test(`every page opens for a ${member === undefined ? 'guest' : 'member'} who reads ${code}`, async ({
      app,
      page,
    }) => {
      test.setTimeout(240_000)
      const pending = new Set<unknown>()
      const faults: string[] = []
      let path = ''
      let calls: string[] = []
      page.on('request', request => {
        pending.add(request)
        if (request.url().includes('/app/')) calls.push(request.url() + request.postData())
      })
      page.on('requestfinished', request => pending.delete(request))
      page.on('requestfailed', request => pending.delete(request))
      page.on('pageerror', error => faults.push(`${path}: ${error}`))

      // This check is slow, so each of the four walks does it on a quarter of the pages.
      const isMeasured = () =>
        member === 0 && rows.findIndex(row => row.path === path) % codes.length === codes.indexOf(code)
      if (member === 0) await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' })

      const queries = queriesOf(app.state)
      const stored = { ...settled, CU_LANG: code, state: purchase }
      const first = '/dedidi/pages/rule_list'
      await (member === undefined ? app.open(first, stored) : app.openAs(member, first, stored))
      await expect(page.locator('.page')).toBeVisible()
      async function walk(isInner: boolean, open: (path: string) => Promise<void>) {
        for (const row of rows.filter(({ guard }) => (guard === 'inner') === isInner)) {
          path = row.path
          calls = []
          await open(path)
          await settle(page, pending)
          const repeated = calls.length - new Set(calls).size
          if (repeated > 3) faults.push(`${path}: asks for the same ${repeated} times more`)
          // Pages for members send a visitor to the login page, which takes a moment.
          await page
            .waitForFunction(hasSomething, undefined, { timeout: 5000 })
            .catch(() => faults.push(`${path}: nothing to see`))
          faults.push(...(await strangeTexts(page, code)).map(text => `${path}: ${text}`))
          if (isMeasured()) faults.push(...(await barriers(page)).map(barrier => `${path}: ${barrier}`))
        }
      }

      const before = factsOf(app.state)
      await walk(false, path =>
        page.evaluate(link => void (location.hash = link), `${path}?${lies}&${queries[path] ?? ''}`),
      )
      if (member !== undefined) {
        expect(factsOf(app.state), 'links change nothing').toEqual(before)
        expect(await page.evaluate(() => JSON.parse(sessionStorage.state))).toMatchObject(purchase)
      }
      await walk(true, path => openInside(page, `${path}?${queries[path] ?? ''}`))
      expect(faults).toEqual([])
    })

test('no link opens a page that trusts its values', async ({ app, page }) => {
  await app.openAs(0, '/dedidi/pages/rule_list')
  await expect(page.locator('.page')).toBeVisible()
  const opened: string[] = []
  for (const link of closed) {
    await page.evaluate(link => void (location.hash = link), link)
    const isRefused = () => location.hash === '#/dedidi/pages/rule_list'
    await page.waitForFunction(isRefused, undefined, { timeout: 5000 }).catch(() => opened.push(link))
  }
  expect(opened).toEqual([])
})
