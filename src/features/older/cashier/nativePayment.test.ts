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
    calls.push(/(\w+)(\?id.*)?$/.exec(address.split('&')[0]!)![1]!)
    const isWeChat = address.includes('WxPay')
    return Response.json({ code: 1, key: isWeChat ? { sdk_params: 'order', id: 7 } : 'order' })
  })
})
afterEach(() => delete window.requestPayment)

const reports = () => calls.filter(call => call === 'UpdateWxResponse').length

test.each([
  ['wxPay', true, 'success', 1],
  ['wxPay', false, 'failed', 0],
  ['alipay', true, 'success', 0],
  ['alipay', false, 'failed', 0],
] as const)('%s answering %s ends on the %s page, with %i reports', async (way, isPaid, page, count) => {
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
