// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { OrderStatus } from '../../src/api/codes'
import type { AddCartRecord, CartContents } from '../../src/api/memberCart'
import type { OrderDetail, OrderPricing, PayOrder, PlacedOrder, SaleOrder } from '../../src/api/order'
import type { RecordPage } from '../../src/api/paged'
import { entryFor } from '../cart/sample'
import { startService } from '../client'
import { sum } from '../numbers'
import { settle } from '../payments/pay'
import { paymentOf } from '../payments/rules'
import { photosTaken } from '../pictures'
import { days } from '../time'
import { storageOf } from './packages'
import { placeOrders } from './place'
import { payableOf } from './rules'

/**
 * Every test gets a fresh service. Its state is the live one behind the routes, so a test may
 * change it directly and see the effect in the next call.
 */
let app: ReturnType<typeof startService>
let call: ReturnType<typeof startService>['call']
beforeEach(() => {
  app = startService()
  call = app.call
})

/**
 * The overrides are spread last here and in the two helpers below, so a test names just what
 * differs from a plain request.
 */
const price = (others: object = {}) =>
  call<OrderPricing>('order/preCreate', { isBuyNow: false, isBuyForMe: false, ...others })
const place = (cartProductId: number[], others: object = {}) =>
  call<PlacedOrder>('order/create', {
    cartProductId,
    isBuyForMe: false,
    useMemberCouponIds: [],
    productRemarks: [],
    continueWhenOutOfStock: 1,
    ...others,
  })
const cardsOf = (query: object) =>
  call<RecordPage<SaleOrder>>('order/list', { pageNum: 1, pageSize: 10, ...query })

test('a new price is told once; then the ticked lines are ordered, and nothing else leaves the cart', async () => {
  expect(await price()).toMatchObject({
    isPriceUpdateProduct: true,
    preInvalidProducts: [{ cartPrice: 5860 }],
  })
  // The first call stored the price it reported on each line, so this one compares that price with
  // itself and finds no change.
  const priced = await price()
  expect(priced.isPriceUpdateProduct).toBe(false)

  // The length has to be read before ordering, because creating an order replaces the cart array.
  const before = app.state.accounts[0].cart.length
  const ids = priced.orderProducts.map(({ cartProductId }) => cartProductId)
  const order = await place(ids)
  expect(order.orderSumPrice).toBe(priced.totalPrice)
  expect(app.state.accounts[0].cart).toHaveLength(before - ids.length)
  // The lines have left the cart, so the same ids find nothing and the request is refused before
  // another payment is opened.
  await expect(place(ids)).rejects.toThrow('ordered already')
})

test('what is bought at once is in no cart, and its price change is told once too', async () => {
  const addCartDTO = {
    productId: 20102,
    siteId: 3,
    attribute: '',
    title: '8mm',
    image: '',
    url: '',
    price: 12_000,
  }
  // The same request is sent twice on purpose: the second finds the hidden line laid aside by the
  // first, by product and attribute, and with it the price already told.
  const sent = { isBuyNow: true, addCartDTO: { ...addCartDTO, isBuyForMe: false } as AddCartRecord }
  expect((await price(sent)).isPriceUpdateProduct).toBe(true)
  const { orderProducts, isPriceUpdateProduct, totalPrice } = await price(sent)
  expect(isPriceUpdateProduct).toBe(false)

  // This line id carries the purchase through the later calls: adding a service, pricing anew and
  // placing the order.
  const [{ cartProductId }] = orderProducts
  await call('memberCart/updateProductServiceFee', {
    cartProductId,
    serviceFeeDTOList: [{ serviceFeeId: 1 }],
  })
  // The id alone is enough to price the laid-aside line, though isBuyNow is false here. The total
  // grows by the 300 yen of the service.
  const served = await price({ cartProductId4Fee: cartProductId })
  expect(served.totalPrice).toBe(totalPrice + 300)

  // The line does lie in the account's cart, or it couldn't be ordered below, but the list the
  // member sees must leave it out.
  const { siteProductVOS = [] } = await call<CartContents>('memberCart/cartList', { siteId: '' })
  expect(siteProductVOS.some(({ id }) => id === cartProductId)).toBe(false)
  expect((await place([cartProductId])).orderSumPrice).toBe(served.totalPrice)
})

test.each([
  [{ orderStatus: ['8'] }, ['8']],
  [{ orderStatus: ['10', '13', '14', '15', '16'] }, ['10', '13']],
  [{ orderStatus: ['14'] }, ['13']], // a purchase order is found by the stage of its orders
  [{ orderStatus: ['17'] }, ['17']],
  [{ orderStatus: ['1', '2', '4'] }, ['1', '2', '4']],
  [{ orderStatus: [], refundStatus: ['4'] }, ['12', '4']],
])('the list for %j shows cards at %j', async (query, statuses) => {
  const { records } = await cardsOf(query)
  // Many cards may share a status, so the set folds them. Both sides are sorted as text, which
  // puts '12' before '4'.
  expect([...new Set(records.map(({ orderStatus }) => String(orderStatus)))].sort()).toEqual(statuses.sort())
})

test('pages hold every card once, and another member sees none of them', async () => {
  const first = await cardsOf({ orderStatus: '' })
  const numbers = new Set<string>()
  for (let pageNum = 1; pageNum <= first.pages; pageNum++)
    for (const { sn } of (await cardsOf({ orderStatus: '', pageNum })).records) numbers.add(sn)
  // A card that came on two pages would count once in the set, and a skipped one not at all, so
  // equal numbers rule out both.
  expect(numbers.size).toBe(first.total)
  expect(first.pages).toBeGreaterThan(1)

  // Cards are built from orders and from packages, each with an owner of its own, so both have to
  // move to another member.
  for (const order of app.state.orders) order.owner++
  for (const pack of app.state.packages) pack.owner++
  expect((await cardsOf({ orderStatus: '' })).total).toBe(0)
  await expect(call(`order/detail?orderSn=${first.records[0].sn}`)).rejects.toThrow('can’t find')
})

test('the cart, the order and the warehouse’s photos show goods in the colour that was chosen', async () => {
  const choice = { カラー: 'ラベンダー', サイズ: 'M' }
  const line = entryFor(app.state, 30103, choice)
  const [order] = placeOrders(app.state, app.member, [line])
  const [card] = (await cardsOf({ orderNo: order!.sn })).records
  // Takes the part before the file ending: a name like shirt.red.jpg gives red.
  const colourOf = (picture = '') => picture.split('.').at(-2)
  // Without this check the comparisons below would also pass if the chosen colour had the same
  // picture as the default.
  expect(colourOf(line.image)).not.toBe(colourOf(entryFor(app.state, 30103).image))
  for (const picture of [card!.cover, ...photosTaken(order!.product.cover)])
    expect(colourOf(picture), picture).toBe(colourOf(line.image))
})

test('a remark about paying stands on an order until it is paid', async () => {
  const order = app.state.orders.find(
    ({ adminRemark, status }) => adminRemark && status === OrderStatus.unpaid,
  )!
  const remark = async () => (await cardsOf({ orderNo: order.sn })).records[0]!.adminRemark
  expect(await remark()).toContain('300 yen')
  // The order found above is the service's own object, so setting its status is enough for the
  // next list to show it as paid.
  order.status = OrderStatus.paid
  expect(await remark()).toBe('')
})

test('an order that was cancelled on another phone opens no cashier', async () => {
  const { payment } = app.state.orders.find(({ status }) => status === OrderStatus.unpaid)!
  const open = () => call<PayOrder>('order/payOrderList', { payOrderSn: payment })
  expect(await open()).toMatchObject({ payOrderSn: payment })
  // Cancelling takes the payment number. The orders can still be found afterwards, so the refusal
  // below comes from the status of the payment and not from an unknown number.
  await call(`order/cancelOrder/${payment}`, {})
  await expect(open()).rejects.toThrow('paid or closed already')
})

// There are 30 free days. On day 30 none are left but nothing is charged yet; on day 45 the
// remainder is -15, so 15 days are charged.
test.each([
  [0, 30, 0],
  [12, 18, 0],
  [30, 0, 0],
  [45, 0, 15],
])('after %i days in the warehouse %i free ones are left, and %i are charged', (ago, free, charged) => {
  const pack = app.state.packages.find(({ status }) => status === OrderStatus.warehoused)!
  // The storage time is counted from the log entry for arrival in the warehouse. Moving all
  // entries back covers it, and the milliseconds that pass before the check vanish in rounding
  // down.
  for (const entry of pack.log) entry.at = Date.now() - ago * days
  expect(storageOf(pack)).toMatchObject({ freeStorageDays: free, storageDay: charged })
})

test('orders that were paid together from balance and card each show their own part', async () => {
  const { state, member } = app
  const orders = placeOrders(state, member, [entryFor(state, 60102), entryFor(state, 20201)])
  const yen = sum(orders.map(payableOf))
  settle(state, paymentOf(state, orders[0].payment), { yen, way: 'combination', secondWay: 'credit_card' })
  const details = await Promise.all(orders.map(({ sn }) => call<OrderDetail>(`order/detail?orderSn=${sn}`)))
  // The parts from balance must add up to exactly what the payment took from balance, so dividing
  // it among the orders may not lose or add a yen.
  expect(sum(details.map(({ combinationBalance }) => Number(combinationBalance)))).toBe(50_000)
  for (const { combinationBalance, combinationThirdPaidAmountJPY, payableAmount } of details)
    expect(Number(combinationBalance) + Number(combinationThirdPaidAmountJPY)).toBe(payableAmount)
})
