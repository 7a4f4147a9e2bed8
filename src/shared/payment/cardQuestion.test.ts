/*
 * Checks when a member who returns from the page for cards is asked whether they have paid, and
 * which server records count as paid. Most tests store a payment, put a page on top and count the
 * dialogs in `questions`. Where a dialog may open, hasPaidByCard isn't awaited, because it stays
 * pending until someone answers.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { PayType } from '@/api/codes'
import { questions } from '@/container/dialogs'
import { addressOf, pages } from '@/container/pages'
import { routes } from '@/routes'
import { hasPaidByCard, rememberCardPayment } from './cardQuestion'
import { hasBeenPaid } from './hasBeenPaid'

/**
 * Every request gets this same answer until the next call, so a test can change midway what the
 * server knows.
 */
const answer = (data: object) => vi.stubGlobal('fetch', async () => Response.json({ code: 200, data }))

// A question left open keeps its page in `askingOn` beyond its test. The relaunch puts another
// page on top, so the next test can ask again.
beforeEach(() => {
  localStorage.clear()
  questions.length = 0
  pages.register(routes)
  pages.relaunch('/dedidi/member/pay/handle/handle?money=1500')
})

/** The member has left a page for cards on which they topped up by 1,500 yen. */
function leaveTopUp() {
  rememberCardPayment({ sn: '', payType: PayType.recharge, price: 1500, page: addressOf(pages.top!) })
}

test.each([
  ['to the same top-up is', 1, '1500', 0],
  ['to the same top-up after some hours is', 1, '1500', 5],
  ['to another top-up is not', 0, '5000', 0],
])('who comes back %s asked', async (_, asked, price, hours) => {
  // Only Date is faked, so the payment ages by the given hours while the setTimeout below still
  // runs.
  vi.useFakeTimers({ toFake: ['Date'] })
  leaveTopUp()
  vi.setSystemTime(Date.now() + hours * 3_600_000)
  void hasPaidByCard({ payType: PayType.recharge, sn: '', price }, pages.top!)
  vi.useRealTimers()
  await new Promise(resolve => setTimeout(resolve))
  expect(questions).toHaveLength(asked)
})

test.each([
  ['the same package', 'P1', 1],
  ['it together with another', 'P2,P1', 1],
  ['others', 'P2,P3', 0],
])(
  'a delivery was paid by card, but isn’t booked yet: merging %s (%s) asks %i times',
  async (_, packages, asked) => {
    const wizard = '/dedidi/pages/order/consolidation/mailMethod'
    rememberCardPayment({ sn: '7', payType: PayType.delivery, price: 900, page: `${wizard}?packages=P1` })
    answer({ list: [] })
    pages.push(wizard, { packages })
    // Without an sn the packages decide: P1 is among "P2,P1", but not among "P2,P3".
    void hasPaidByCard({ payType: PayType.delivery }, pages.top!)
    await new Promise(resolve => setTimeout(resolve))
    expect(questions).toHaveLength(asked)
  },
)

test('who goes on while the server is asked is asked at the next return', async () => {
  const order = { sn: '7', payType: PayType.order }
  const cashier = pages.top!
  rememberCardPayment({ ...order, page: '' })
  answer({ records: [] })
  const asking = hasPaidByCard(order, cashier)
  pages.push('/dedidi/pages/setting')
  expect(await asking).toBe(false)
  expect(questions).toHaveLength(0)
  // The first call returned before forgetting the payment, as another page was on top, so this
  // return can still settle it.
  pages.back()
  answer({ records: [{ paySn: '7', payStatus: 1 }] })
  expect(await hasPaidByCard(order, pages.top!)).toBe(true)
})

test.each([
  [PayType.order, { records: [{ paySn: 7, payStatus: 1 }] }, true],
  [PayType.order, { records: [{ paySn: '8', payStatus: 1 }] }, false],
  [PayType.delivery, { list: [{ sn: '7', status: 4 }] }, true],
  [PayType.delivery, { list: [{ sn: '8', status: 4 }] }, false],
])('of type %i, only the payment itself counts as paid: %j', async (payType, data, isPaid) => {
  answer(data)
  expect(await hasBeenPaid({ sn: '7', payType })).toBe(isPaid)
})
