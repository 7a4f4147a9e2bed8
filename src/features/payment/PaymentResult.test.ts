/*
 * Mounts the payment result page with different queries and checks where its last button leads.
 * `openResult` makes the page the top one and hands it to the component, so the query is read as
 * in the app. The tests then compare the label, the stored order and the page reached by a click.
 */
import { mount } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { pageKey } from '@/container/hooks'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { $store } from '@/store'
import PaymentResult from './PaymentResult.vue'

const SUCCESS = '/dedidi/member/pay/success'
const ORDERS = '/dedidi/pages/order/orderList'

beforeEach(async () => {
  // The labels are compared in English, so the language has to be set before the page is mounted.
  await setLanguage('en')
  pages.register(routes)
})

/** The page, and the button that leads on from it. */
function openResult(query: string, isPaid: boolean) {
  pages.relaunch(`${SUCCESS}?${query}`)
  // The component finds its page by injection. Without `pageKey` it would have no query to read.
  const result = mount(PaymentResult, {
    props: { isPaid },
    global: { provide: { [pageKey as symbol]: pages.top } },
  })
  return result.findAll('button').at(-1)!
}

// `payType` picks the target, with two exceptions: type 7 also depends on whether it was paid, and
// `isRecharge=1` turns type 1 into a top-up. An unknown or missing type leads to the order list.
test.each([
  ['payType=0', true, 'View Order', ORDERS],
  ['payType=1', true, 'View Order', '/dedidi/pages/order/orderList2'],
  ['payType=3', false, 'View Order', '/dedidi/pages/order/orderList2'],
  ['payType=4', true, 'View Order', ORDERS],
  ['payType=5', true, 'View Order', '/dedidi/pages/myBidding/myBidding'],
  ['payType=6', false, 'View Subscription', '/dedidi/pages/goods-subscribe/subscribe-setting'],
  ['payType=7', true, 'View Order', '/dedidi/pages/leave-message/message-history'],
  ['payType=7', false, 'View Order', ORDERS],
  ['payType=2', true, 'Current balance', '/dedidi/pages/wode1'],
  ['payType=1&isRecharge=1', false, 'Current balance', '/dedidi/pages/wode1'],
  ['payType=9', true, 'View Order', ORDERS],
  ['', true, 'View Order', ORDERS],
])('%s, paid: %s', async (query, isPaid, label, path) => {
  // Stored before mounting, so that the check below can tell whether the page cleared it.
  $store.commit('setBuyFirstOrderInfo', { sn: '7', price: 1, priceShow: '' })
  const button = openResult(query, isPaid)
  expect(button.text()).toBe(label)
  // A top-up keeps the stored order, while the other results clear it, even before the button is
  // pressed.
  if (label === 'Current balance') expect($store.state.buyFirstOrderInfo).toMatchObject({ sn: '7' })
  else expect($store.state.buyFirstOrderInfo).toBeNull()
  await button.trigger('click')
  expect(pages.top!.route.path).toBe(path)
})

test.each([
  ['payType=5&isBoughtNow=1', '3,5,6'],
  ['payType=5', '0'],
])('%s: the paid goods of an auction are listed under %s', async (query, id) => {
  await openResult(query, true).trigger('click')
  expect(pages.top!.query.id).toBe(id)
})
