// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { PayType, SubscriptionStatus } from '../../src/api/codes'
import type { ListPage } from '../../src/api/paged'
import type { SubscriptionForm, SubscriptionMatch, SubscriptionRecord } from '../../src/api/subscription'
import { startService } from '../client'
import { moveOn } from '../progress/steps'
import { letTimePass } from '../progress/time'
import { days } from '../time'

/**
 * Started anew before each test, so changes that one test makes to the state don't reach the next.
 */
let app: ReturnType<typeof startService>
beforeEach(() => void (app = startService()))

const list = () =>
  app.call<ListPage<SubscriptionRecord>>('member/subscribe/subscribeInfoPage', { pageNum: 1, size: 20 })
const submit = (form: object) =>
  app.call<{ payOrderSn: string; orderSumPrice: number }>('member/subscribe/submit', form)
/**
 * Takes the answer of `submit` as it is, so a free plan is paid too, with an amount of 0. Without
 * that step it would stay unpaid.
 */
const pay = ({ payOrderSn, orderSumPrice }: { payOrderSn: string; orderSumPrice: number }) =>
  app.call('pay/combinedPayment', {
    paymentSn: payOrderSn,
    payAmount: orderSumPrice,
    payType: PayType.subscription,
    payWay: 'balance',
    payPassword: '246810',
  })

test('a new search shows once it is paid, also when that costs nothing, and tells what it finds', async () => {
  const { list: before } = await list()
  const form: Partial<SubscriptionForm> = {
    subscribeType: '1',
    siteId: 3,
    keywords: '急須',
    maxPrice: '3000',
    comboCode: 'FREE7',
  }
  const start = () => submit({ ...form, sellerName: '', proUrl: '', subscribeMode: 0 })
  const order = await start()
  // The subscription is already stored, but as unpaid, and the list leaves those out.
  expect((await list()).list).toHaveLength(before.length)
  await pay(order)
  // The list starts with what was stored last.
  const [newest] = (await list()).list
  expect(newest).toMatchObject({ keywords: '急須', subscribeStatus: SubscriptionStatus.active })

  // Runs the step by hand, so the test needn't wait for it.
  moveOn(app.state, { sn: newest.subscribeNo, step: 'find' })
  const query = { pageNum: 1, size: 20, keyword: '急須', subscribeType: 1 }
  const { list: matches } = await app.call<ListPage<SubscriptionMatch>>('member/subscribe/list', query)
  expect(matches[0]!.proName).toMatch(/teapot/i)
  expect(matches[0]!.proPrice).toBeLessThanOrEqual(3000)

  // Removing gives no free use back. This one and the two that follow make three, so the fourth
  // request is refused. Each has to be paid, because a use is counted only then.
  await app.call(`member/subscribe/remove?id=${newest.id}`)
  await pay(await start())
  await pay(await start())
  await expect(start()).rejects.toThrow('no free subscriptions left')
})

test('who watches one product hears of it alone', async () => {
  const { id, url: proUrl } = app.state.goods.find(({ site }) => site === 3)!
  const form = { subscribeType: 3, siteId: 3, keywords: '', sellerName: '', proUrl, comboCode: 'DAYS30' }
  await pay(await submit({ ...form, subscribeMode: 0 }))
  const { sn, found } = app.state.subscriptions.at(-1)!
  // The second search meets a good that is already known, so it must add nothing.
  moveOn(app.state, { sn, step: 'find' })
  moveOn(app.state, { sn, step: 'find' })
  // `found` is the array of the subscription itself, and finds are pushed into it, so it shows
  // what came after it was read.
  expect(found.map(({ goodId }) => goodId)).toEqual([id])
})

test('renewing adds days and keeps the remark; giving up on it loses nothing; a revived one starts anew', async () => {
  // The samples bring at least one of each status; the first of each is taken.
  const [active, ended] = [SubscriptionStatus.active, SubscriptionStatus.ended].map(status =>
    app.state.subscriptions.find(one => one.status === status)!,
  )
  active.remark = 'For Jonas'
  // Kept apart, because paying changes `until` on this same object.
  const until = active.until!
  // Sends the whole record back, as the app does for a known subscription, but with an empty
  // remark, which must not wipe out the old one.
  const renew = async (id: number, subscribeMode: 1 | 2) =>
    submit({
      ...(await app.call<object>(`member/subscribe/detail?id=${id}`)),
      remark: '',
      comboCode: 'DAYS90',
      subscribeMode,
    })

  // Asked for and never paid: status, term and remark stay. The next request replaces this order.
  await renew(active.id, 2)
  expect(active).toMatchObject({ status: SubscriptionStatus.active, until, remark: 'For Jonas' })
  await pay(await renew(active.id, 2))
  // The days are added to the old end and not to the present time, so the sum is exact.
  expect(active.until).toBe(until + 90 * days)

  await pay(await renew(ended.id, 1))
  expect(ended.status).toBe(SubscriptionStatus.active)
  // The new term has 90 days from the payment; 89 leaves room for the time that the test itself
  // takes.
  expect(ended.until! - Date.now()).toBeGreaterThan(89 * days)
  // One day more than the 90 that were paid for.
  letTimePass(app.state, Date.now() + 91 * days)
  expect(ended.status).toBe(SubscriptionStatus.ended)
})
