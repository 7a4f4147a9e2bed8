/*
 * Checks where the member ends up after paying an older order by app, and when the server is told
 * of a WeChat payment. The tests run the real `payMethods` and page stack; only `fetch` and
 * `window.requestPayment` are replaced.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { payMethods } from './payMethods'

const calls: string[] = []
beforeEach(() => {
  calls.length = 0
  pages.register(routes)
  pages.relaunch('/dedidi/pages/setting')
  vi.stubGlobal('fetch', async (address: string) => {
    // Keeps just the last word of the path, such as "UpdateWxResponse", without the query.
    calls.push(/(\w+)(\?id.*)?$/.exec(address.split('&')[0]!)![1]!)
    const isWeChat = address.includes('WxPay')
    // WeChat's key is an object that holds the order text, while Alipay's key is the text itself.
    return Response.json({ code: 1, key: isWeChat ? { sdk_params: 'order', id: 7 } : 'order' })
  })
})
// Without this, the app of one test would still be there in the test that needs none.
afterEach(() => {
  vi.useRealTimers()
  delete window.requestPayment
})

const reports = () => calls.filter(call => call === 'UpdateWxResponse').length

test.each([
  ['wxPay', true, 'success', 1],
  ['wxPay', false, 'failed', 0],
  ['alipay', true, 'success', 0],
  ['alipay', false, 'failed', 0],
] as const)('%s answering %s ends on the %s page, with %i reports', async (way, isPaid, page, count) => {
  // A wrong order text counts as unpaid, so the success rows also prove that the right text
  // arrived.
  window.requestPayment = async (_, orderText) => isPaid && orderText === 'order'
  await payMethods[way](7)
  expect(pages.top).toMatchObject({ route: { path: `/member/pay/${page}` }, query: { id: '7' } })
  expect(reports()).toBe(count)
})

test('without a payment app the order stays where it is', async () => {
  await payMethods.wxPay(7)
  expect(pages.top?.route.path).toBe('/dedidi/pages/setting')
  expect(reports()).toBe(0)
})

test('when the member is back and the app keeps silent, the order shows what has become of it', async () => {
  vi.useFakeTimers()
  // This promise never settles, so only the return to the page can end the wait. Ten minutes away
  // change nothing; within ten seconds after the visibility event the outcome is taken as unknown
  // and the order opens.
  window.requestPayment = () => new Promise(() => {})
  const paying = payMethods.alipay(7)
  await vi.advanceTimersByTimeAsync(600_000) // the member is still in the other app
  expect(pages.top?.route.path).toBe('/dedidi/pages/setting')
  document.dispatchEvent(new Event('visibilitychange'))
  await vi.advanceTimersByTimeAsync(10_000)
  await paying
  expect(pages.top).toMatchObject({ route: { path: '/dedidi/pages/orderinfo' }, query: { id: '7' } })
})

// The top page changes while the app is still answering, so `pay` skips its own navigation and no
// failed page appears.
test('nobody who has gone on to the order is taken away from it', async () => {
  window.requestPayment = async () => {
    pages.push('/dedidi/pages/orderinfo')
    return false
  }
  await payMethods.alipay(7)
  expect(pages.top?.route.path).toBe('/dedidi/pages/orderinfo')
})
