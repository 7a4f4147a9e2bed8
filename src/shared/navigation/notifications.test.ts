import { beforeAll, expect, test } from 'vitest'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { pageOfLaunch, pageOfTap } from './notifications'

beforeAll(() => pages.register(routes))

const orders = 'dedidi/pages/order/orderList'

test.each([
  [orders, `/${orders}`],
  [`${orders}?status=8`, `/${orders}?status=8`],
  ['member/user/login', '/member/user/login'],
  ['', undefined],
  ['no/such/page', undefined],
  // These pages trust what they are given.
  ['member/user/login?type=7&sub=U1', undefined],
  ['member/user/login?%74ype=7&sub=U1', undefined],
  ['member/user/line_login', undefined],
  ['member/pages/upgrade/upgrade?data=%7B%7D', undefined],
  ['dedidi/member/pay/handle/cardpay?link=https://pay.example', undefined],
  ['member/pay/h5paypal?link=https://pay.example', undefined],
  ['member/pay/cardpay?link=https://pay.example', undefined],
  ['member/pay/cardpay2?link=https://pay.example', undefined],
])('a notification for "%s" opens %s', (page, route) => {
  const content = JSON.stringify({ page })
  expect(pageOfTap({ customContent: content })).toBe(route)
  expect(pageOfTap({ msg: { custom: content.replaceAll('"', '\\"') } })).toBe(route)
  const clicked = `[XGPushClickedResult title = Sent, customContent = {"a":"1, 2",${content.slice(1)}, type = 1]`
  expect(pageOfLaunch(JSON.stringify({ 'tag.tpush.NOTIFIC': clicked }))).toBe(route)
})

test.each(['', 'selvane://pages', '{"startFrom":"x"}', '{"tag.tpush.NOTIFIC":"[]"}', 'null'])(
  'the app started with %s opens no further page',
  launch => {
    expect(pageOfLaunch(launch)).toBeUndefined()
  },
)
