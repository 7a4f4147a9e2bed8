/*
 * Runs useBuying against a replaced fetch, from opening the sheet to the requests that are sent
 * and the page that is on top afterwards. The array sent records the commands, and product is the
 * record that the next opening receives. Both are reset before each test, along with the storage
 * and the questions, because a notice that was shown once is remembered there.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { ProductBuyInfo } from '@/api/legacy/purchase'
import { questions } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { useBuying } from './useBuying'

// Only useHeldBack is replaced by a function that does nothing; the other hooks stay as they are.
vi.mock('@/container/hooks', async original => ({ ...(await original()), useHeldBack: () => {} }))

/** The commands that were sent, with their fields. */
const sent: [command: string, fields: Record<string, string | undefined>][] = []
let product: Partial<ProductBuyInfo>

beforeEach(() => {
  localStorage.clear()
  questions.length = 0
  sent.length = 0
  product = {}
  pages.register([
    { path: '/dedidi/pages/dindex' },
    { path: '/dedidi/member/pay/ddown' },
    { path: '/dedidi/pages/pay/dcart', isTabBar: true },
  ])
  pages.relaunch('/dedidi/pages/dindex')
  // Reads product when the request comes, so open can set it after this stub is in place.
  vi.stubGlobal('fetch', async (address: string, request: RequestInit) => {
    const command = new URL(address, 'http://x').searchParams.get('t')
    const { id, attid, num } = Object.fromEntries(new URLSearchParams(String(request.body)))
    // Loading the product and requests without a command aren't recorded, so sent holds just what
    // was ordered or added.
    if (command && command !== 'GetProductBuyTest') sent.push([command, { id, attid, num }])
    return Response.json(
      command === 'GetProductBuyTest' ? { code: 1, id: 7, ...product } : { code: 1, key: 5 },
    )
  })
})

const combination = (id: number, classarr: string) => ({ id, classarr, number: 8, attr: classarr })
/**
 * The values 13 and 15 exist on their levels, but no combination joins them. The sheet starts at 3
 * and 5.
 */
const twoLevels = () => ({
  HaveAttribute: 1,
  attlist: [
    { id: 10, name: 'a', choose: 3, child: [{ id: 3 }, { id: 13 }] },
    { id: 11, name: 'b', choose: 5, child: [{ id: 5 }, { id: 15 }] },
  ],
  attdatas: [combination(1, '13,5'), combination(2, '3,5'), combination(3, '3,15')],
  attsdatas: [[], []],
  attbuying: { attid: 2, number: 8, attr: '3,5' },
})

async function open(record: object) {
  product = record as Partial<ProductBuyInfo>
  const buying = useBuying({ closed() {}, changed() {} })
  await buying.OpenDialog(7)
  return buying
}

test('what is bought is what is chosen, and nothing where it does not exist', async () => {
  const buying = await open(twoLevels())
  buying.ChooseAtt(0, 1)
  buying.ChooseAtt(1, 1)
  await buying.addCart()
  await buying.addFast()
  await buying.addDepositGood()
  // The choice is now 13 and 15. All three ways to buy stop at ordered, before the sheet is
  // closed.
  expect(sent).toEqual([])
  expect(buying.isShown).toBe(true)
  buying.ChooseAtt(0, 0)
  await buying.addFast()
  // The first call closed the sheet, so this second one finds isShown false and orders nothing.
  await buying.addFast()
  expect(sent).toEqual([['FastAdd', { id: '7', attid: '3', num: '1' }]])
})

const line = (id: number, quantity = 1) => ({ id, quantity, isCheck: true })
const confirmation = { isBuyNow: '1', isBuyForMe: '0', line: '31' }
test.each([
  ['a new line is ordered alone', 1, [line(8)], [line(31), line(8)], confirmation, []],
  ['a line that grew has the chosen pieces', 1, [line(31, 3)], [line(31, 4)], confirmation, [1]],
  ['a line that nobody finds leaves the member in the cart', 1, [line(8)], [line(8)], {}, []],
  ['a refusal opens nothing', 5, [line(8)], [line(8)], undefined, []],
])('of what is bought at once, %s', async (_, code, before, after, query, changes) => {
  const buying = await open({ attbuying: { attid: 1 } })
  const opened = pages.top
  // Handed out in the order of the requests: the first one other than FastAdd gets the cart
  // before, the next one the cart after.
  const carts = [before, after]
  const changed: number[] = []
  vi.stubGlobal('fetch', async (address: string, request: RequestInit) => {
    if (address.includes('FastAdd')) return Response.json({ code })
    if (address.includes('updateCart')) changed.push(JSON.parse(String(request.body)).quantity)
    return Response.json({ code: 200, data: { siteProductVOS: carts.shift() } })
  })
  await buying.addFast()
  // Undefined stands for a page that hasn't changed, which differs from a new page with an empty
  // query.
  expect(pages.top === opened ? undefined : pages.top?.query).toEqual(query)
  expect(changed).toEqual(changes)
})

// A limit of 0 or none lets 700 through. A typed 0 becomes 1 without a notice, since only
// exceeding the limit brings one.
test.each([
  [5, 7, 5],
  [5, 5, 5],
  [5, 0, 1],
  [0, 700, 700],
  [undefined, 700, 700],
])('with a limit of %s pieces, %i typed become %i', async (LimtOrderBuy, typed, count) => {
  const buying = await open({ LimtOrderBuy, attbuying: { attid: 1 } })
  buying.change_good_buy_num(typed)
  expect(buying.count).toBe(count)
  expect(questions).toHaveLength(typed > count ? 1 : 0)
})

test('goods that cannot be sent back are bought after a notice, which comes once', async () => {
  const final = { IsCanReturn: 0, MeitongTips: 'Final', attbuying: { attid: 1 } }
  // Not awaited here: the promise settles only after the question below has been answered.
  const first = (await open(final)).addFast()
  expect(questions[0]!.asked.text).toBe('Final')
  expect(sent).toEqual([])
  questions[0]!.answer(false)
  await first
  expect(sent).toEqual([])
  // The refusal counted as having been told, so this time the order goes out without a question.
  await (await open(final)).addFast()
  expect(sent).toHaveLength(1)
})

test('a deposit without an answer may have been ordered: the orders show it, and no second one follows', async () => {
  const buying = await open({ ColumnID: 794, attbuying: { attid: 1 } })
  const orders = '/dedidi/member/order/dlist'
  pages.register([{ path: orders }])
  // Replaced only after the sheet has opened, so the product loads and just the order's reply is
  // lost.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')))
  await buying.addDepositGood()
  expect(pages.top?.route.path).toBe(orders)
})

// The record has no attbuying, and that is what keeps the sheet closed.
test('a reply without anything to buy says why, and opens nothing', async () => {
  const buying = await open({ code: 5, msg: 'Gone' })
  expect(buying.isShown).toBe(false)
  expect(questions[0]!.asked.text).toBe('Gone')
})
