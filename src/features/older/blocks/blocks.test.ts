/*
 * Checks how older blocks pick prices, limit products, shorten store names and read keywords, and
 * how sales with a countdown move on to their next period. The first tests call plain functions.
 * The last one mounts several sales under fake timers and a stubbed `fetch`; they hear the same
 * 'updateLimit' event, and the LimitID in each request tells which sale has asked.
 */
import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pageKey } from '@/container/hooks'
import type { DesignItem } from '@/features/design/design'
import { cardIn, layouts, shownIn } from './layouts'
import { keywordsOf, storeTabs } from './stores'
import { type SaleEntry, useSaleClock } from './useSaleClock'

const offer = { priceshow: 'JPY 500', oldpriceshow: 'JPY 700', activeprice: 400, activepriceshow: 'JPY 400' }

// `prolist8` sets no `prices`, so it keeps the active price with the usual one as the old price.
// 'usualAndOld' takes the usual and old prices, and 'usual' blanks the old one.
test.each([
  ['prolist8', 'JPY 400', 'JPY 500'],
  ['reclist8', 'JPY 500', 'JPY 700'],
  ['prolist6', 'JPY 500', ''],
])('an offer in %s costs %s, before %s', (type, price, oldPrice) => {
  expect(cardIn(layouts[type]!, offer)).toMatchObject({ price, oldPrice })
})

// Only `reclist8` heeds the number. An empty text counts as 0, which means no limit, and 20 slices
// past the end of ten.
test.each([
  ['reclist8', 3, 3],
  ['reclist8', '', 10],
  ['reclist8', 20, 10],
  ['prolist6', 3, 10],
])('%s with the number "%s" shows %i of ten', (type, most, count) => {
  expect(shownIn(type, Array(10).fill(offer), most)).toHaveLength(count)
})

// Area 9 gives the 48h tab and six stores; any other area keeps all nine, so ten tabs.
test('stores go by their short names, and in mainland China there are six', () => {
  const stores = Array.from({ length: 9 }, (_, ID) => ({ ID, Name: `馆${ID}馆` }))
  expect(storeTabs(stores, 9).map(({ Name }) => Name)).toEqual(['48h', '0', '1', '2', '3', '4', '5'])
  expect(storeTabs(stores, 6)).toHaveLength(10)
})

// The text "a,b" isn't JSON: parsing throws, and the catch turns that into an empty list.
test.each([
  ['["a","b","c","d"]', ['a', 'b', 'c']],
  [['a'], ['a']],
  ['a,b', []],
  [undefined, []],
])('the words in %j', (Keywords, words) => {
  expect(keywordsOf({ Keywords })).toEqual(words)
})

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
const asked = () => server.mock.calls.map(([, { body }]) => new URLSearchParams(String(body)).get('LimitID'))

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', server)
  server
    .mockReset()
    .mockImplementation(async () => Response.json({ TimeStamp: 5, Tips: 'next', prolist: [{ name: 'new' }] }))
})
afterEach(() => void vi.useRealTimers())

/**
 * The clock uses watchers, timers and page hooks, so it has to be created in the setup of a
 * mounted component, with a page provided.
 */
function mountSale(name2: string, Timestamp: number) {
  let clock!: ReturnType<typeof useSaleClock>
  const cont = { prolist: [{ name: 'old', Timestamp, ShowTime: 'now' }] as SaleEntry[] }
  const wrapper = mount(
    {
      setup: () => {
        clock = useSaleClock({ type: 'limit3', name2, cont } as DesignItem<typeof cont>)
        return () => null
      },
    },
    { global: { provide: { [pageKey as symbol]: { hooks: {} } } } },
  )
  return { clock, wrapper }
}

test('when one countdown ends, every sale that lives asks for its own next period', async () => {
  const first = mountSale('7', 5)
  // With 0 seconds this sale has no countdown of its own, so it can only renew through the event
  // of another.
  const second = mountSale('8', 0)
  const gone = mountSale('9', 5)
  gone.wrapper.unmount()
  expect(first.clock.span.value).toMatchObject({ seconds: 5 })
  expect(second.clock.span.value).toBeUndefined()

  // The count reaches zero at about 5 seconds, and the event follows one second later: nothing is
  // asked at 5.5 seconds, but both have asked by 6.5.
  await vi.advanceTimersByTimeAsync(5500)
  expect(asked()).toEqual([])
  await vi.advanceTimersByTimeAsync(1000)
  expect(asked()).toEqual(['7', '8'])
  for (const { clock } of [first, second]) {
    expect(clock.sale).toMatchObject({ caption: 'next', products: [{ name: 'new' }] })
    expect(clock.span.value).toBeDefined()
  }

  // The next period has as many seconds as the first, and ends as well.
  server.mockClear()
  // Now both sales count down and each end reaches both, so an ID may be asked for twice. The set
  // ignores repeats.
  await vi.advanceTimersByTimeAsync(7000)
  expect(new Set(asked())).toEqual(new Set(['7', '8']))

  // A reply without `TimeStamp` counts as 0 seconds, which clears `end` and stops the countdown.
  server.mockImplementation(async () => Response.json({}))
  await vi.advanceTimersByTimeAsync(7000)
  expect(first.clock.span.value).toBeUndefined()
  first.wrapper.unmount()
  second.wrapper.unmount()
})
