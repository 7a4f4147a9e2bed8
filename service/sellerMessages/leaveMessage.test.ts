// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { PayType } from '../../src/api/codes'
import type { LeaveMessageOrder, LeaveMessagePayment, MessageTemplate } from '../../src/api/leaveMessage'
import type { ContentPage } from '../../src/api/paged'
import { startService } from '../client'
import { balanceOf } from '../payments/balance'
import { moveOn } from '../progress/steps'

let app: ReturnType<typeof startService>
beforeEach(() => void (app = startService()))

const product = {
  productId: '20102',
  productImage: '',
  productName: '8mm',
  productUrl: '',
  siteId: '3',
  productAmount: 1,
}
/**
 * Fields of `message` replace those of the sample product, so a test can name another `productId`.
 */
const send = (message: object) =>
  app.call<LeaveMessagePayment>('leaveMessage/preCreate', { ...product, ...message })
const list = async () =>
  (
    await app.call<ContentPage<LeaveMessageOrder>>('leaveMessage/getLeaveMessageOrderList', {
      pageNum: 1,
      pageSize: 20,
    })
  ).content

test('a template goes once for each product', async () => {
  await send({ templeId: 2 })
  // Same template and same product, so it is refused; the other product further down is accepted.
  await expect(send({ templeId: 2 })).rejects.toThrow('sent this already')
  const templates = await app.call<MessageTemplate[]>('leaveMessage/getAvailableTemplate?productId=20102')
  expect(templates.filter(({ enable }) => !enable).map(({ id }) => id)).toEqual([2])
  await send({ templeId: 2, productId: '20104' })
  // Members read it in their own language, and the seller in Japanese.
  const { memberMessageBody, leaveMessageBody } = (await list())[0]!
  // Both messages sent here use template 2, so it doesn't matter which of them the list puts
  // first.
  expect([memberMessageBody, leaveMessageBody]).toEqual([
    'Does everything work as it should?',
    '動作に問題はありませんか？',
  ])
})

test('a text of one’s own is reviewed when it is paid, and costs nothing when it is refused', async () => {
  const before = await list()
  const balance = balanceOf(app.state, app.member).balance
  const { leaveMessageOrderSn: paymentSn, orderSumPrice } = await send({ memberMessageBody: ' Hello ' })
  // The text is stored but unpaid, so the list leaves it out.
  expect(await list()).toHaveLength(before.length)
  // No step is open either: the review waits for the payment.
  expect(moveOn(app.state, { sn: paymentSn })).toEqual([])

  await app.call('pay/combinedPayment', {
    paymentSn,
    payAmount: orderSumPrice,
    payType: PayType.sellerMessage,
    payWay: 'balance',
    payPassword: '246810',
  })
  // Paying brings the message into the list, still in its first status and with the blanks around
  // the text gone.
  expect((await list())[0]).toMatchObject({ memberMessageBody: 'Hello', status: 1 })
  moveOn(app.state, { sn: paymentSn, step: 'refuse' })
  // The payment took the price from the balance and the refusal put it back, so the two balances
  // match.
  expect(balanceOf(app.state, app.member).balance).toBe(balance)
})

test('a seller’s answer reaches only who wants it', async () => {
  const sent = app.state.sellerMessages.find(({ status }) => status === 4)!
  // The sample message that was sent starts out muted, which would keep the answer step closed.
  sent.isMuted = false
  const answer = () => moveOn(app.state, { sn: sent.sn, step: 'answer' })
  // One step taken means one answer delivered.
  expect(answer()).toHaveLength(1)
  await app.call(`leaveMessage/updateReceiveMessage?leaveMessageId=${sent.id}`)
  expect(answer()).toEqual([])
})
