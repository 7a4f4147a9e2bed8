/*
 * Drives usePlacing and the notes of './unfinished' against the real page stack and store, with a
 * stubbed fetch and a clock that the tests advance by hand. A test mounts the button on the
 * checkout page, places an order, then loses the answer or moves, hides or restarts the page. It
 * ends by looking at the top page, and often at what showUnfinished finds, as it would at the next
 * start. Page stack, store and localStorage are shared between tests, so the setup before each
 * test clears the storage and relaunches the checkout.
 */
import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PayType } from '@/api/codes'
import { createOrderApi, type OrderRequest } from '@/api/order'
import { ApiResult } from '@/api/wrapper'
import { pageKey } from '@/container/hooks'
import { startHistory } from '@/container/history'
import { pages } from '@/container/pages'
import { UnknownOutcome } from '@/request/failures'
import { routes } from '@/routes'
import { $store } from '@/store'
import { onlyOnce, showUnfinished, tellAgain } from './unfinished'
import { usePlacing } from './usePlacing'

const HOME = '/dedidi/pages/dindex'
const CHECKOUT = '/dedidi/member/pay/ddown'

beforeEach(() => {
  // Notes of unfinished orders are kept here, so one left by an earlier test would be found by the
  // next showUnfinished.
  localStorage.clear()
  vi.useFakeTimers()
  pages.register(routes)
  pages.relaunch(CHECKOUT)
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

/** The button that places an order, on the page that confirms it. */
function openCheckout() {
  // Assigned inside setup, which mount runs synchronously, so it is set before the return. The
  // composable needs a component because it uses hooks and the injected page.
  let placing!: ReturnType<typeof usePlacing>
  const checkout = mount(
    { setup: () => ((placing = usePlacing(PayType.order)), () => null) },
    { global: { provide: { [pageKey as symbol]: pages.top } } },
  )
  return { placing, checkout }
}

test('an order that is known to be placed is no open question at the next start, wherever the member went', async () => {
  const { placing, checkout } = openCheckout()
  const goOn = vi.fn()
  const order = { payOrderSn: '7', orderSumPrice: 100, orderSumPriceShow: '' }
  const placed = placing.place({
    create: async () => new ApiResult({ code: 200, data: order }),
    told: 'Ordered',
    goOn,
  })
  await vi.advanceTimersByTimeAsync(500)
  pages.relaunch(HOME) // by a notification
  checkout.unmount()
  // The 1500 ms pause after the message goes on although the page is unmounted. Once it is over,
  // the top page is no longer the one that ordered, so goOn is skipped and the placement still
  // ends.
  await vi.advanceTimersByTimeAsync(2000)
  await placed
  expect(goOn).not.toHaveBeenCalled()
  await showUnfinished()
  expect(pages.top?.route.path).toBe(HOME)
})

test.each([
  ['on its way', true, '/dedidi/pages/order/orderList', null],
  ['in a phone without a network, which can send it again', false, CHECKOUT, { id: 5 }],
])('an order that is lost %s', async (_, isOnline, path, goods) => {
  // The goods of the page before. They must be gone once the order may exist, and stay when it
  // surely wasn't sent.
  $store.commit('setBuyNowProInfo', { id: 5 } as never)
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')))
  const { placing } = openCheckout()
  const create = () => createOrderApi({} as OrderRequest)
  // Without a network the placement rejects, and the checks below must still run.
  const placed = placing.place({ create, goOn: () => {} }).catch(() => {})
  await vi.advanceTimersByTimeAsync(200)
  await placed
  expect(pages.top?.route.path).toBe(path)
  // Stays true after a lost answer, so that place returns at once when called again. Offline, make
  // sets it back and the member can retry.
  expect(placing.isPlacing.value).toBe(isOnline)
  expect($store.state.buyNowProInfo).toEqual(goods)
})

test('who is elsewhere when the answer gets lost reads where to look', async () => {
  const { placing } = openCheckout()
  vi.stubGlobal('fetch', async () => {
    // The page changes during the call, so replace has nothing to replace and make throws the
    // error, whose own message says where to look.
    pages.relaunch(HOME) // by a notification
    throw new TypeError('Failed to fetch')
  })
  const create = () => createOrderApi({} as OrderRequest)
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const failure = expect(placing.place({ create, goOn: () => {} })).rejects.toBeInstanceOf(UnknownOutcome)
  await vi.advanceTimersByTimeAsync(200)
  await failure
  expect(pages.top?.route.path).toBe(HOME)
})

test('an order whose call the closing page ends is an open question at the next start', async () => {
  const { placing } = openCheckout()
  let end = () => {}
  vi.stubGlobal('fetch', () => new Promise((_, reject) => (end = () => reject(new TypeError('Load failed')))))
  const create = () => createOrderApi({} as OrderRequest)
  void placing.place({ create, goOn: () => {} }).catch(() => {})
  end()
  await vi.advanceTimersByTimeAsync(70)
  dispatchEvent(new Event('pagehide'))
  await vi.advanceTimersByTimeAsync(1000)
  dispatchEvent(new Event('pageshow'))
  // Back to the checkout, so that the order list seen below can only come from showUnfinished.
  pages.relaunch(CHECKOUT)
  expect(await showUnfinished()).toBe(true)
  expect(pages.top?.route.path).toBe('/dedidi/pages/order/orderList')
})

test.each([
  ['before the order leads to the order', true, '/dedidi/pages/order/orderList'],
  ['after it opens what the browser brings back', false, CHECKOUT],
])('a reload that began %s', async (_, isBefore, path) => {
  const start = () => startHistory(HOME, () => {})
  history.replaceState(null, '', `#${CHECKOUT}`)
  start()
  // Kept from before the order, because opening the order list changes both. They are put back
  // below.
  const { state } = history
  const { hash } = location
  const began = Date.now()
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Load failed')))
  const create = () => createOrderApi({} as OrderRequest)
  void openCheckout().placing.place({ create, goOn: () => {} })
  await vi.advanceTimersByTimeAsync(5000)

  // The new page comes. On iPhones and in Firefox it has the address and the state of the page on which the reload began.
  dispatchEvent(new Event('pagehide'))
  dispatchEvent(new Event('pageshow'))
  history.replaceState(state, '', hash)
  // The start sees a reload, and timeOrigin tells when it began: either before the order was
  // placed or 5000 ms later, after the order list had opened.
  vi.stubGlobal('performance', {
    now: () => 0,
    timeOrigin: isBefore ? began : Date.now(),
    getEntriesByType: () => [{ type: 'reload' }],
  })
  start()
  expect(pages.top?.route.path).toBe(path)
  expect((await showUnfinished()) || tellAgain()).toBe(isBefore)
})

test('after a restart the outcome of a top-up shows in the wallet, which opens no second time', async () => {
  const wallet = '/dedidi/member/wallet/index'
  pages.stack([wallet, '/dedidi/member/pay/handle/handle2?money=1500'])
  // The action never settles, so its note remains, as when the app ends in the middle of a
  // payment.
  void onlyOnce(wallet, 'unknownOutcome', () => new Promise(() => {}))
  await showUnfinished()
  expect(pages.all.map(({ route }) => route.path)).toEqual([wallet])
})

test('a window that starts leaves an order alone that another one is placing', async () => {
  const query = vi.fn(async () => ({}))
  vi.spyOn(navigator, 'locks', 'get').mockReturnValue({ request: async () => {}, query } as never)
  void onlyOnce('/dedidi/pages/order/orderList', 'unknownOrder', () => new Promise(() => {}))
  const note = Object.keys(localStorage).find(key => key.startsWith('unfinished'))!
  // The key of the note is also the name of its lock. For one query the lock is held, as by
  // another living window; later queries report none, and the note is cleared.
  query.mockResolvedValueOnce({ held: [{ name: note }] })
  expect(await showUnfinished()).toBe(false)
  expect(localStorage.getItem(note), 'kept for when that window ends').not.toBeNull()
  await showUnfinished()
  expect(localStorage.getItem(note)).toBeNull()
})
