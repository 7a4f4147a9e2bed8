// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { DeliveryStatus, OrderStatus } from '../../src/api/codes'
import type {
  DeliveryDetail,
  DeliveryOrder,
  DeliveryPayInfo,
  DiscountedDelivery,
  ShippingLine,
} from '../../src/api/delivery'
import type { ListPage } from '../../src/api/paged'
import { startService } from '../client'
import { inWords } from '../money'
import { moveOn } from '../progress/steps'

let app: ReturnType<typeof startService>
let call: ReturnType<typeof startService>['call']
// The tests change addresses, pay and move parcels on, so each one starts its own service.
beforeEach(() => {
  app = startService()
  call = app.call
})

/** The packages that wait for the member, without the one that must travel alone. */
const waiting = () =>
  app.state.packages
    .filter(({ status, isSpecial }) => status === OrderStatus.warehoused && !isSpecial)
    .map(({ sn }) => ({ detailNo: sn, type: 'PACKAGE_SN' }))

const merge = (others: object = {}) =>
  call<DeliveryPayInfo>('delivery/generatorDelivery', {
    logisticsId: 1,
    memberAddressId: 7101,
    saleOrderSns: waiting().slice(0, 1),
    selfDeclaration: 0,
    declarationInfo: [],
    serviceFeeInfos: [{ serviceFeeId: 31, detailIds: [] }],
    ...others,
  })

/**
 * The tests pass payType 1 for the delivery itself and 3 for the additional payment on a heavier
 * parcel. The amount has to match what is due, or the call is refused.
 */
const pay = (paymentSn: string, payAmount: number, payType: number) =>
  call('pay/combinedPayment', { paymentSn, payAmount, payType, payWay: 'balance', payPassword: '246810' })

const deliveryWith = (number: string) => app.state.deliveries.find(({ sn }) => sn === number)

test.each([
  ['New Zealand', 3],
  ['Cyprus', 0],
])('lines to %s: %i, each with its handling fee in both prices', async (country, count) => {
  // Written straight into the stored address, so it must happen before the request that looks up
  // the lines.
  app.state.accounts[0].addresses[0].country = country
  const { data, tip } = await call<{ data: ShippingLine[]; tip: string }>(
    'delivery/mergeDeliveryOptionLogistics',
    { saleOrderSns: waiting().slice(0, 1), memberAddressId: 7101 },
  )
  expect(data).toHaveLength(count)
  // The tip is an empty string as soon as one line is offered.
  expect(Boolean(tip)).toBe(!count)
  if (!count) return
  const { shippingFee, logisticsServiceFee } = await merge()
  // The list shows one price with the handling fee inside, while the merged delivery states the
  // two apart, so their sum has to match.
  expect(shippingFee + logisticsServiceFee).toBe(data[0].discountPrice)
})

test('another choice for the same packages takes the place of the unpaid delivery', async () => {
  // Picked once, so that both requests name the same package whatever the first merge does to its
  // status.
  const saleOrderSns = waiting().slice(0, 1)
  const first = await merge({ saleOrderSns })
  const second = await merge({ saleOrderSns, logisticsId: 2 })
  expect(deliveryWith(first.deliverySn)).toBeUndefined()
  // The replaced delivery can't be paid any more, even with the right amount.
  await expect(pay(first.deliverySn, first.deliverySumPrice, 1)).rejects.toThrow('no longer')
  await pay(second.deliverySn, second.deliverySumPrice, 1)
  expect(deliveryWith(second.deliverySn)?.status).toBe(DeliveryStatus.toBePacked)
  // Once the delivery is paid, its packages can't be merged again.
  await expect(merge({ saleOrderSns })).rejects.toThrow('left the warehouse')
})

test('what is due follows the coupons that were recorded last', async () => {
  const { deliverySn, deliverySumPrice, availableShippingCoupons } = await merge()
  const choice = { deliverySn, usedCouponIds: availableShippingCoupons.map(({ id }) => id) }
  const priced = await call<DiscountedDelivery>('delivery/calculateCouponDiscount', choice)
  // The coupon for reinforcement pays half: 500 yen * 50 / 100 = 250.
  expect(priced.serviceFeeDiscountDetails).toEqual([{ serviceFeeType: 2, discountAmount: 250 }])
  // Calculating reserves nothing, so the full price is still due and the reduced one is refused.
  // Once the choice is recorded it is the other way round.
  await expect(pay(deliverySn, priced.payableAmount, 1)).rejects.toThrow('amount has changed')
  await call('delivery/recordCouponUsage', choice)
  await expect(pay(deliverySn, deliverySumPrice, 1)).rejects.toThrow('amount has changed')
  await pay(deliverySn, priced.payableAmount, 1)
})

// Both requests differ only in the service: 31 counts as reinforcement, 32 doesn't.
test('a coupon for reinforcement is offered only for a parcel that gets some', async () => {
  const offered = async (serviceFeeId: number) => {
    const serviceFeeInfos = [{ serviceFeeId, detailIds: [] }]
    const { availableShippingCoupons } = await merge({ serviceFeeInfos })
    return availableShippingCoupons.some(({ couponConfigJson }) => couponConfigJson.couponType === 3)
  }
  expect([await offered(31), await offered(32)]).toEqual([true, false])
})

test('a parcel that turned out heavier is received once the rest is paid, and shown once', async () => {
  const { deliverySn: sn, deliverySumPrice } = await merge()
  await pay(sn, deliverySumPrice, 1)
  // Each step has to move exactly this one delivery; a step that found nothing would return an
  // empty list and fail here.
  for (const step of ['pack', 'heavier', 'ship']) expect(moveOn(app.state, { sn, step })).toHaveLength(1)
  const { id } = deliveryWith(sn)!

  const receive = () => call('delivery/modify/status/finish', { ids: [id] })
  // The parcel can't be received while the additional amount is due. The same call succeeds at the
  // end of the test.
  await expect(receive()).rejects.toThrow('additional payment first')
  const rest = await call<{ sn: string; payableAmount: number }>(
    `delivery/getDeliverRepaymentOrder?deliverySn=${sn}`,
  )
  // The message to the member has to name the very amount that the repayment request returns.
  expect(
    app.state.messages.some(({ title }) => title[0].includes(`pay ${inWords(rest.payableAmount)} yen`)),
  ).toBe(true)
  // Asks for the detail afresh each time, because the amount must vanish once it is paid.
  const demanded = async () => (await call<DeliveryDetail>(`delivery/detail/${id}`)).supplementAmount
  expect(await demanded()).toBe(rest.payableAmount)
  // The additional payment has a number of its own, not that of the delivery.
  await pay(rest.sn, rest.payableAmount, 3)
  expect(await demanded()).toBeUndefined()

  const post = {
    orderNumber: sn,
    imgUrls: ['/a.png'],
    showOrderLink: 'x',
    publishTime: '2026-01-01 00:00:00',
  }
  await call('member/showOrderSave', post)
  // The same post a second time is refused, so one parcel can't earn twice.
  await expect(call('member/showOrderSave', post)).rejects.toThrow('shown already')
  moveOn(app.state, { step: 'review' })
  const [shown] = await call<{ auditStatus: number; balanceAmount: number }[]>('showOrder/history')
  expect(shown).toMatchObject({ auditStatus: 2, balanceAmount: 500 })

  await receive()
  // The statuses are sent as text, because the list compares them with String(delivery.status).
  const { list } = await call<ListPage<DeliveryOrder>>('delivery/list/status', { status: ['7'], pageNum: 1 })
  expect(list.map(delivery => delivery.sn)).toContain(sn)
})
