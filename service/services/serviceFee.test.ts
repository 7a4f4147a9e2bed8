// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { OrderStatus, ServiceList } from '../../src/api/codes'
import type { ServiceOrderRow, ServicePayment } from '../../src/api/serviceFee'
import { startService } from '../client'
import { ordersInPackage } from '../orders/orders'
import { moveOn } from '../progress/steps'

let app: ReturnType<typeof startService>
beforeEach(() => void (app = startService()))

const [photos, split] = [3, 4]

const order = (entry: object) =>
  app.call<ServicePayment>('service/fee/append/add', { detailReqList: [entry] })
const list = async (orderType: ServiceList) =>
  (await app.call<{ content: ServiceOrderRow[] }>('service/fee/orderList', { orderType })).content
const pay = ({ sn, totalPrice }: ServicePayment) =>
  app.call('pay/combinedPayment', {
    paymentSn: sn,
    payAmount: totalPrice,
    payWay: 'balance',
    payType: 4,
    payPassword: '246810',
  })

/** A package of several orders that waits in the warehouse. */
function parcel() {
  const { packages } = app.state
  return packages.find(
    ({ sn, status, owner }) =>
      owner === app.member && status === OrderStatus.warehoused && ordersInPackage(app.state, sn).length > 1,
  )!
}
const photosOf = (sourceSn: string) => ({
  serviceFeeId: photos,
  source: 3,
  sources: [{ sourceId: '', sourceSn }],
})
const splitInto = (...packages: number[][]) => ({
  serviceFeeId: split,
  source: 3,
  sources: [],
  splitServiceFeeSources: packages.map(ids => ({
    splitPackage: ids.map(sourceId => ({ sourceId, sourceSn: parcel().sn })),
  })),
})

test('a service is paid once: a new request takes the place of an unpaid one, and none that of a paid one', async () => {
  const { sn } = parcel()
  const first = await order(photosOf(sn))
  const second = await order(photosOf(sn))
  await expect(pay(first)).rejects.toThrow()
  await pay(second)
  await expect(order(photosOf(sn))).rejects.toThrow('ordered already')
  expect(await list(ServiceList.underWay)).toContainEqual({
    appliedPackageIns: expect.objectContaining({ serviceOrderSn: second.sn }),
  })
})

test('a split costs its price for each new package, and needs all goods', async () => {
  const { sn } = parcel()
  const [first, ...others] = ordersInPackage(app.state, sn).map(({ goodId }) => goodId) as [
    number,
    ...number[],
  ]
  await expect(order(splitInto([first]))).rejects.toThrow('find these goods')
  const payment = await order(splitInto([first], [], others))
  expect(payment.totalPrice).toBe(1000)
  await pay(payment)
  expect(JSON.stringify(await list(ServiceList.available))).not.toContain(sn)
  moveOn(app.state, { sn: payment.sn })
  const packageOf = (id: number) => app.state.orders.find(({ goodId }) => goodId === id)!.package
  expect(packageOf(first)).not.toBe(packageOf(others[0]!))
  expect(packageOf(first)).not.toBe(sn)
})

test('nobody has another member’s goods photographed', async () => {
  parcel().owner = -1
  const { sn } = app.state.packages.find(({ owner }) => owner === -1)!
  await expect(order(photosOf(sn))).rejects.toThrow('find these goods')
})
