// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { OrderStatus, ServiceList } from '../../src/api/codes'
import type { SaleOrder } from '../../src/api/order'
import type { RecordPage } from '../../src/api/paged'
import type { ServiceOrderRow, ServicePayment } from '../../src/api/serviceFee'
import { entryFor } from '../cart/sample'
import { startService } from '../client'
import { placeOrders } from '../orders/place'
import { ordersInPackage, payableOf } from '../orders/rules'
import { balanceOf } from '../payments/balance'
import { settle } from '../payments/pay'
import { paymentOf } from '../payments/rules'
import { moveOn } from '../progress/steps'

/**
 * A fresh service for each test, since the tests change its state directly. With void the hook
 * returns nothing, as Vitest would take a returned function for a cleanup.
 */
let app: ReturnType<typeof startService>
beforeEach(() => void (app = startService()))

/**
 * Ids from the catalogue. Their prices are 300, 500, 800, 500 and 300 yen, which the sums below
 * rely on.
 */
const [packed, unpacked, photos, split, discard] = [1, 2, 3, 4, 5]

const order = (entry: object) =>
  app.call<ServicePayment>('service/fee/append/add', { detailReqList: [entry] })
const list = async (orderType: ServiceList) =>
  (await app.call<{ content: ServiceOrderRow[] }>('service/fee/orderList', { orderType })).content
/**
 * Pays the exact total from the balance. Payment type 4 goes with service orders; the delivery
 * further down uses 1.
 */
const pay = ({ sn, totalPrice }: ServicePayment) =>
  app.call('pay/combinedPayment', {
    paymentSn: sn,
    payAmount: totalPrice,
    payWay: 'balance',
    payType: 4,
    payPassword: '246810',
  })

/** A package of several orders that waits in the warehouse. */
function stored() {
  // Looks the package up anew on each call, so the result can change once a test alters an owner
  // or a status. More than one order is required because a split needs at least two items.
  const { packages } = app.state
  return packages.find(
    ({ sn, status, owner }) =>
      owner === app.member && status === OrderStatus.warehoused && ordersInPackage(app.state, sn).length > 1,
  )!
}
/**
 * The empty sourceId makes the package number count.
 */
const forPackage = (serviceFeeId: number, sourceSn: string) => ({
  serviceFeeId,
  source: 3,
  sources: [{ sourceId: '', sourceSn }],
})
const photosOf = (sourceSn: string) => forPackage(photos, sourceSn)
/**
 * Here the id alone finds the order, and the number isn't used.
 */
const photosOfGoods = (serviceFeeId: number, ...ids: number[]) => ({
  serviceFeeId,
  source: 1,
  sources: ids.map(sourceId => ({ sourceId, sourceSn: '' })),
})
/**
 * The goods go into splitServiceFeeSources, each with the number of the old package, and sources
 * stays empty.
 */
const splitInto = (...packages: number[][]) => ({
  serviceFeeId: split,
  source: 3,
  sources: [],
  splitServiceFeeSources: packages.map(ids => ({
    splitPackage: ids.map(sourceId => ({ sourceId, sourceSn: stored().sn })),
  })),
})

test('a service is paid once: a new request takes the place of an unpaid one, and none that of a paid one', async () => {
  const { sn } = stored()
  const first = await order(photosOf(sn))
  const second = await order(photosOf(sn))
  // The second request closed the payment of the first, so that one can't be paid any more.
  await expect(pay(first)).rejects.toThrow()
  await pay(second)
  await expect(order(photosOf(sn))).rejects.toThrow('ordered already')
  expect(await list(ServiceList.underWay)).toContainEqual({
    appliedPackageIns: expect.objectContaining({ serviceOrderSn: second.sn }),
  })
})

test('photos that were ordered with the goods can be ordered again when they have been taken', async () => {
  const { state, member } = app
  // The photo service is added to the cart line, so it is placed with the goods and shares their
  // payment.
  const line = { ...entryFor(state, 50203), productServiceFeeVOS: [{ serviceFeeId: packed }] }
  const [placed] = placeOrders(state, member, [line])
  const again = () => order(photosOfGoods(packed, placed!.goodId))
  // The only source is dropped as included, which the app sees as an empty number and a total of
  // 0.
  expect(await again(), 'paid with the order').toMatchObject({ sn: '', totalPrice: 0 })
  settle(state, paymentOf(state, placed!.payment), { yen: payableOf(placed!), way: 'balance' })
  // Once the goods are paid, the service is no longer skipped as included but counts as pending,
  // so the same request is now refused.
  await expect(again()).rejects.toThrow('ordered already')
  // After the last step the photos are done and the service isn't open any more, so it can be
  // bought again at 300 yen.
  for (const step of ['buy', 'receive', 'serve']) moveOn(state, { sn: placed!.payment, step })
  expect(await again()).toMatchObject({ totalPrice: 300 })
})

test('a split costs its price for each new package, and needs all goods; what is owed for the old one stays owed', async () => {
  const { sn, additionalFee } = stored()
  const [first, ...others] = ordersInPackage(app.state, sn).map(({ goodId }) => goodId) as [
    number,
    ...number[],
  ]
  // Goods are missing here, which is noticed before the number of packages is.
  await expect(order(splitInto([first]))).rejects.toThrow('find these goods')
  await expect(order(splitInto([first, ...others]))).rejects.toThrow('at least two')
  // The empty package in the middle doesn't count: two packages at 500 yen make 1000.
  const payment = await order(splitInto([first], [], others))
  expect(payment.totalPrice).toBe(1000)
  await pay(payment)
  expect(JSON.stringify(await list(ServiceList.available))).not.toContain(sn)
  // Carries out the paid split, which gives the goods their new packages.
  moveOn(app.state, { sn: payment.sn })
  const packageOf = (id: number) => app.state.orders.find(({ goodId }) => goodId === id)!.package
  expect(packageOf(first)).not.toBe(packageOf(others[0]!))
  expect(packageOf(first)).not.toBe(sn)
  // The fee owed for the old package moves to the first new one as a whole, and the second starts
  // at 0.
  const owed = [first, others[0]].map(
    id => app.state.packages.find(pack => pack.sn === packageOf(id!))!.additionalFee,
  )
  expect(owed).toEqual([additionalFee, 0])
  // Without this, the check above would also pass if nothing had been owed in the first place.
  expect(additionalFee).toBeGreaterThan(0)
})

test('nobody has another member’s goods photographed', async () => {
  stored().owner = -1
  // The changed owner means that stored() would no longer find this package, so it is looked up by
  // the new owner.
  const { sn } = app.state.packages.find(({ owner }) => owner === -1)!
  await expect(order(photosOf(sn))).rejects.toThrow('find these goods')
})

test('what is about to be thrown away gets no further service, and what was paid for and can’t be done comes back', async () => {
  const { sn } = stored()
  const [{ goodId }] = ordersInPackage(app.state, sn)
  const balance = () => balanceOf(app.state, app.member).available
  const before = balance()
  await pay(await order(photosOf(sn)))
  await pay(await order(photosOfGoods(unpacked, goodId)))
  // Requested while that was still allowed, but left unpaid. It must therefore be refused at
  // payment, after the discard has been paid.
  const late = await order(photosOfGoods(packed, goodId))
  const thrownAway = await order(forPackage(discard, sn))
  await pay(thrownAway)

  await expect(pay(late)).rejects.toThrow('no longer be paid')
  // A second discard gets this answer as well, not "ordered already", because the package is
  // checked before repeated services are.
  for (const further of [photosOfGoods(packed, goodId), forPackage(discard, sn)])
    await expect(order(further)).rejects.toThrow('Nothing more can be done')
  const cards = await app.call<RecordPage<SaleOrder>>('order/list', { orderNo: sn, pageNum: 1 })
  expect(cards.records).toMatchObject([{ takePhotoShow: false }])

  moveOn(app.state, { sn: thrownAway.sn })
  // Of 800 + 500 + 300 yen paid, the two photo services come back, and only the 300 for the
  // discard is spent.
  expect(before - balance()).toBe(thrownAway.totalPrice)
  expect(JSON.stringify(await list(ServiceList.underWay))).not.toContain(sn)
})

test.each([OrderStatus.unpaid, OrderStatus.cancelled, OrderStatus.sent])(
  'nobody pays for photos of an order at %i',
  async status => {
    // Relies on the sample data holding an order of the member at each of these statuses.
    const { goodId } = app.state.orders.find(one => one.owner === app.member && one.status === status)!
    await expect(order(photosOfGoods(packed, goodId))).rejects.toThrow('Nothing more can be done')
  },
)

test('photos that are not taken when the parcel leaves are paid back', async () => {
  const { sn } = stored()
  // The delivery is created before the photos are ordered, and paid after them, so the photos are
  // still pending when the parcel goes.
  const delivery = await app.call<{ deliverySn: string; deliverySumPrice: number }>(
    'delivery/generatorDelivery',
    {
      logisticsId: 1,
      memberAddressId: '',
      saleOrderSns: [{ detailNo: sn, type: 'PACKAGE_SN' }],
      selfDeclaration: 0,
      declarationInfo: [],
      serviceFeeInfos: [],
    },
  )
  const before = balanceOf(app.state, app.member).available
  await pay(await order(photosOf(sn)))
  await app.call('pay/combinedPayment', {
    paymentSn: delivery.deliverySn,
    payAmount: delivery.deliverySumPrice,
    payWay: 'balance',
    payType: 1,
    payPassword: '246810',
  })
  // The 800 yen for the photos were taken and given back in between, so only the delivery is
  // missing from the balance.
  expect(before - balanceOf(app.state, app.member).available).toBe(delivery.deliverySumPrice)
})

test('each order names the services that it gets itself', async () => {
  // The first has had its photos taken.
  const [, one, other] = ordersInPackage(app.state, stored().sn)
  // Three entries in one request become one service order with three sources and a single payment
  // of 800 + 300 + 500 yen.
  await pay(
    await app.call<ServicePayment>('service/fee/append/add', {
      detailReqList: [
        photosOf(stored().sn),
        photosOfGoods(packed, one.goodId),
        photosOfGoods(unpacked, other.goodId),
      ],
    }),
  )
  const cards = await app.call<RecordPage<SaleOrder>>('order/list', { orderNo: stored().sn, pageNum: 1 })
  const [card] = cards.records as [SaleOrder]
  // The package comes first, then its orders. The first order still names its finished service,
  // and none of them shows the one for the whole package.
  expect([card, ...card.saleOrderList!].map(({ serviceName }) => serviceName)).toEqual([
    'Photos of the whole package',
    'Photos of the unpacked item',
    'Photos of the packed item',
    'Photos of the unpacked item',
  ])
})
