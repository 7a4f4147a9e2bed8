// @vitest-environment node
import { beforeEach, describe, expect, test } from 'vitest'
import { BidStatus, DeliveryStatus, OrderStatus, PayType, RefundStatus } from '../src/api/codes'
import type { DeliveryDetail, DeliveryPayInfo, Repayment } from '../src/api/delivery'
import type { OrderPricing, PackedOrder, PayOrder } from '../src/api/order'
import type { RecordPage } from '../src/api/paged'
import type { NewPayment, PaymentStarted } from '../src/api/pay'
import { auctionOf, outbid } from './bids/auctions'
import { priceOfBid } from './bids/rules'
import { startService } from './client'
import { priceOfDelivery } from './deliveries/rules'
import { sum } from './numbers'
import { payableOf } from './orders/rules'
import { balanceOf } from './payments/balance'
import { isPaid } from './payments/rules'
import { comingSteps, moveOn } from './progress/steps'
import { priceOfServices } from './services/rules'
import type { State } from './state'

/**
 * All three are set anew before each test, so a test may change the state freely.
 */
let app: ReturnType<typeof startService>
let call: ReturnType<typeof startService>['call']
let start: number

/** The member's money and what they have bought with it, less what they paid from outside. The sum never changes. */
function wealth(state: State): number {
  // Orders, service orders and bids name their payment in the same field, so one check serves
  // them. Deliveries are paid under their own sn.
  const paid = ({ payment }: { payment: string }) => isPaid(state, payment)
  // A refund moves yen from the order to the balance. An order of 5,000 yen with 1,000 refunded
  // counts as 4,000 here, while the balance holds the other 1,000.
  const orders = state.orders.filter(paid).map(order => payableOf(order) - order.refunded)
  const deliveries = state.deliveries
    .filter(({ sn }) => isPaid(state, sn))
    .map(delivery => {
      // Without a review nothing was returned and nothing more is due. A supplement counts once
      // its own payment is made: a parcel of 3,000 yen with 400 more to pay stays at 3,000 until
      // then.
      const { returned = 0, supplement } = delivery.review ?? {}
      const more = supplement && isPaid(state, supplement.sn) ? supplement.yen : 0
      return priceOfDelivery(state, delivery) + more - returned
    })
  // Counts the services that were paid under their own number. One that shares another payment is
  // left out, so that its price is not added twice.
  const services = state.serviceOrders
    .filter(service => service.payment === service.sn && paid(service) && !service.isCancelled)
    .map(priceOfServices)
  // A bid holds the member's money only in these three states. Once it has become an order, that
  // order carries the same payment, and counting both would double it.
  const bids = state.bids.filter(
    bid =>
      paid(bid) &&
      [BidStatus.bidding, BidStatus.won, BidStatus.payingSeller].some(status => status === bid.status),
  )
  // Money from outside pays for things without lowering the balance, so it is taken off again. Of
  // 1,000 yen paid with 300 from the balance, 700 came from outside.
  const outside = state.payments.map(({ paid }) => (paid ? paid.yen - paid.fromBalance : 0))
  return (
    balanceOf(state, app.member).balance +
    sum([...orders, ...deliveries, ...services, ...bids.map(priceOfBid)]) -
    sum(outside)
  )
}

// start is taken before the test does anything, so it is the sum of the untouched sample data.
beforeEach(() => {
  app = startService()
  call = app.call
  start = wealth(app.state)
})

/**
 * Pays from the balance unless told otherwise. The password and the second way to pay go along
 * with each request, whether or not the chosen way needs them.
 */
const pay = (paymentSn: string, payAmount: number, payType: PayType = PayType.order, payWay = 'balance') =>
  call<PaymentStarted>('pay/combinedPayment', {
    paymentSn,
    payAmount,
    payType,
    payWay,
    payPassword: '246810',
    twoPayWay: 'credit_card',
  })

/** Does one step for a thing, and checks that no money was lost or made. */
function next(sn: string, step?: string) {
  // Without a step name, moveOn picks the step itself. An empty list means that nothing moved; it
  // fails here, with the step and the number in the message, before moves[0] is read.
  const moves = moveOn(app.state, { sn, step })
  expect(moves, `${step ?? 'a step'} for ${sn}`).not.toEqual([])
  expect(wealth(app.state), `after ${moves[0].step}`).toBe(start)
  // Things under one payment move together. The Set folds equal names, so two orders that are
  // bought give "buy", and a weighing together with a service gives "weigh,serve".
  return [...new Set(moves.map(move => move.step))].join()
}

/** Orders what is ticked in the sample cart: one thing with photos, and another of another site. */
async function order(others: object = {}): Promise<PayOrder> {
  const ask = () => call<OrderPricing>('order/preCreate', { isBuyNow: false, isBuyForMe: false })
  // Asked twice, with the second answer used: pricing an order must not use up the ticked lines.
  await ask()
  const { orderProducts } = await ask()
  // others comes last in the request, so a test can replace any of these fields, even the cart
  // lines.
  return call('order/create', {
    cartProductId: orderProducts.map(({ cartProductId }) => cartProductId),
    isBuyForMe: false,
    useMemberCouponIds: [],
    productRemarks: [],
    continueWhenOutOfStock: 1,
    ...others,
  })
}

/**
 * One payment may cover several orders. These are the state's own objects, not copies, so a test
 * sees their status change without fetching them again.
 */
const ordersOf = ({ payOrderSn }: PayOrder) =>
  app.state.orders.filter(({ payment }) => payment === payOrderSn)

describe('from the cart to the door', () => {
  test('an order is bought, received, merged, paid for, weighed again, shipped and received', async () => {
    const coupons = app.state.coupons.filter(({ definition }) => definition === 1 || definition === 4)
    const placed = await order({ useMemberCouponIds: coupons.slice(0, 2).map(({ id }) => id) })
    const price = (await call<PayOrder>('order/payOrderList', { payOrderSn: placed.payOrderSn }))
      .orderSumPrice
    // 19,160 yen less 650 for the two coupons, which makes 18,510. The numbers follow the sample
    // data and have to change with it.
    expect(price).toBe(12_800 + 4980 + 300 + 400 + 440 + 240 - 500 - 150)
    const { message } = await pay(placed.payOrderSn, price, PayType.order, 'credit_card')
    // A card payment needs a second request: the message of the answer is the address to post to.
    // The steps below depend on it.
    await app.service.request(message, { method: 'POST' })
    expect(wealth(app.state)).toBe(start)

    expect(next(placed.payOrderSn)).toBe('buy')
    expect(next(placed.payOrderSn)).toBe('receive')
    // Weighing the goods and carrying out the service ordered with them fall into one step.
    expect(next(placed.payOrderSn)).toBe('weigh,serve')
    expect(ordersOf(placed).filter(({ photos }) => photos.length)).toHaveLength(1)

    // The list holds the sample orders too, so the records are narrowed to the numbers of this
    // test. The large page keeps the new orders from falling onto a later one.
    const { records } = await call<RecordPage<PackedOrder>>('order/list/old', { pageNum: 1, pageSize: 300 })
    const numbers = ordersOf(placed).map(({ sn }) => sn)
    const packages = records.filter(({ sn }) => numbers.includes(sn)).map(({ packSn }) => packSn)
    expect(new Set(packages).size).toBe(2) // one from each seller
    const { deliverySn, deliverySumPrice } = await call<DeliveryPayInfo>('delivery/generatorDelivery', {
      logisticsId: 1,
      memberAddressId: '0',
      saleOrderSns: packages.map(detailNo => ({ detailNo, type: 'PACKAGE_SN' })),
      selfDeclaration: 0,
      declarationInfo: [],
      serviceFeeInfos: [{ serviceFeeId: 31, detailIds: [] }],
    })
    await pay(deliverySn, deliverySumPrice, PayType.delivery)
    expect(wealth(app.state)).toBe(start)
    // The orders count as sent as soon as the delivery is paid, before the parcel is packed or
    // shipped.
    expect(ordersOf(placed).map(({ status }) => status)).toEqual([OrderStatus.sent, OrderStatus.sent])

    expect(next(deliverySn)).toBe('pack')
    // Named, because the test needs this very outcome: it causes the additional payment that is
    // asked for below. The parcel is shipped all the same.
    next(deliverySn, 'heavier')
    expect(next(deliverySn)).toBe('ship')

    const delivery = app.state.deliveries.find(({ sn }) => sn === deliverySn)!
    const { logisticsUrl } = await call<DeliveryDetail>(`delivery/detail/${delivery.id}`)
    const track = async () => (await app.service.request(logisticsUrl!)).text()
    expect(await track()).toContain('Your parcel is on its way')
    // Four steps lead from "on its way" to "Delivered", and next checks the money after each of
    // them.
    for (let place = 0; place < 4; place++) expect(next(deliverySn)).toBe('travel')
    expect(await track()).toContain('Delivered')
    // A function, because it is called twice: first it is refused, as the heavier parcel has not
    // been paid in full, and after the supplement the same request succeeds.
    const receive = () => call('delivery/modify/status/finish', { ids: [delivery.id] })
    await expect(receive()).rejects.toThrow('additional payment')
    const due = await call<Repayment>(`delivery/getDeliverRepaymentOrder?deliverySn=${deliverySn}`)
    await pay(due.sn, due.payableAmount, PayType.supplement)
    await receive()
    expect(delivery.status).toBe(DeliveryStatus.received)
    expect(wealth(app.state)).toBe(start)
  })

  test('a private seller has one piece, and what the carrier asks at the door is paid with the parcel', async () => {
    const placed = await order()
    await pay(placed.payOrderSn, placed.orderSumPrice)
    // Both orders have to be bought and weighed before the goods and packages are read from the
    // state below.
    for (const step of ['buy', 'receive', 'weigh,serve']) expect(next(placed.payOrderSn)).toBe(step)

    const sold = ordersOf(placed).map(({ product, package: sn }) => ({
      site: product.siteId,
      isGone: app.state.goods.find(({ id }) => id === product.id)!.isGone,
      collected: app.state.packages.find(pack => pack.sn === sn)!.additionalFee,
    }))
    // Buying takes the private seller's piece off sale, while the other site's product stays. Only
    // the first package carries a fee collected at the door.
    expect(sold).toEqual([
      { site: 3, isGone: true, collected: 800 },
      { site: 2, isGone: false, collected: 0 },
    ])
  })

  test('what a lighter parcel costs less goes back', async () => {
    const delivery = app.state.deliveries.find(({ status }) => status === DeliveryStatus.packing)!
    // Written straight into the state, so the result does not hang on the weight in the sample
    // data.
    delivery.weight = 5
    const before = balanceOf(app.state, app.member).balance
    next(delivery.sn, 'lighter')
    // The sum checked by next cannot tell where the money is. This shows that the returned part
    // reached the balance.
    expect(balanceOf(app.state, app.member).balance).toBe(before + delivery.review!.returned)
  })
})

describe('orders that come to nothing', () => {
  const paid = async (others?: object) => {
    const placed = await order(others)
    await pay(placed.payOrderSn, placed.orderSumPrice)
    return { placed, orders: ordersOf(placed) }
  }
  // Only asks for the refund. The money comes back with the next step, which may also refuse it.
  const ask = (orderSn: string) => call(`order/userOperation?orderSn=${orderSn}&userOperation=2`)

  test('one that is cancelled costs nothing and frees its coupon', async () => {
    const [coupon] = app.state.coupons
    const { payOrderSn } = await order({ useMemberCouponIds: [coupon.id] })
    await call(`order/cancelOrder/${payOrderSn}`, {})
    // Refused even for 0 yen, since a cancelled order can no longer be paid.
    await expect(pay(payOrderSn, 0)).rejects.toThrow('no longer')
    const again = app.state.accounts[0].cart[0]
    expect(again).toBeDefined()
    // Using the same coupon once more is the proof that it was freed, as call rejects when the
    // service refuses.
    await call('order/create', {
      cartProductId: [again.id],
      useMemberCouponIds: [coupon.id],
      productRemarks: [],
    })
    // The second order is not paid, so neither of the two touches the sum.
    expect(wealth(app.state)).toBe(start)
  })

  test('a refund is granted once, with the photos that were never taken', async () => {
    const before = balanceOf(app.state, app.member).balance
    const { placed, orders } = await paid()
    const [first] = orders
    await ask(first.sn)
    await expect(ask(first.sn)).rejects.toThrow('asked already')
    expect(next(first.sn)).toBe('refund')
    expect(first).toMatchObject({ status: OrderStatus.refunded, refundStatus: RefundStatus.refunded })
    // Both orders were paid and one comes back. With 9,000 yen paid and 6,000 payable for the
    // first, the balance ends 3,000 below where it began.
    expect(balanceOf(app.state, app.member).balance).toBe(before - placed.orderSumPrice + payableOf(first))
    // Calls moveOn directly because next insists on a move, and a refunded order has none left.
    expect(moveOn(app.state, { sn: first.sn })).toEqual([])
  })

  test('an order whose refund is refused goes on', async () => {
    const { orders } = await paid()
    await ask(orders[0].sn)
    next(orders[0].sn, 'refuse')
    // A refused refund leaves the order paid, so the step that follows is buying it, as if nobody
    // had asked.
    expect(orders[0]).toMatchObject({ status: OrderStatus.paid, refundStatus: RefundStatus.failed })
    expect(next(orders[0].sn)).toBe('buy')
  })

  // The first order sells out in both rows. With 1 the second stays paid; with 0 it is closed
  // along with the first.
  test.each([
    [1, [OrderStatus.unavailable, OrderStatus.paid]],
    [0, [OrderStatus.unavailable, OrderStatus.unavailable]],
  ])('when one is sold out, the others are bought: %i', async (continueWhenOutOfStock, statuses) => {
    const { orders } = await paid({ continueWhenOutOfStock })
    next(orders[0].sn, 'sellOut')
    expect(orders.map(({ status }) => status)).toEqual(statuses)
  })

  test('photos can be cancelled by themselves', async () => {
    const { orders } = await paid()
    const [first] = orders
    const [service] = await call<{ id: number; totalPrice: number }[]>('order/applyRefund', {
      orderType: 1,
      orderSn: [first.sn],
    })
    await call('pay/cancelServiceTicket', { serviceTicketOrderId: [service.id] })
    // The refund of the photos is booked on the order, which itself goes on.
    expect(first.refunded).toBe(service.totalPrice)
    expect(wealth(app.state)).toBe(start)
    // Selling out afterwards may give back only the rest. If the photos were refunded a second
    // time, the check of the sum in next would fail.
    next(first.sn, 'sellOut')
  })
})

describe('goods that are bought by hand', () => {
  /** Puts two help-buy lines into the cart and orders them together. */
  async function ask() {
    // What both lines share; only title and price differ.
    const line = {
      isBuyForMe: true,
      siteId: 98,
      attribute: '',
      image: '',
      url: 'https://shop.example',
      quantity: 1,
    }
    await call('memberCart/addCart', { ...line, title: 'Teapot', price: 2000 })
    await call('memberCart/addCart', { ...line, title: 'Bowl', price: 1000 })
    // New lines stand at the front of the cart, so these two are the bowl and then the teapot, the
    // reverse of the order in which they were added.
    const ids = app.state.accounts[0].cart.slice(0, 2).map(({ id }) => id)
    return order({ cartProductId: ids, isBuyForMe: true })
  }
  // Asks the service again, because the sum falls when staff refuse a line.
  const due = async ({ payOrderSn }: PayOrder) =>
    (await call<PayOrder>('order/payOrderList', { payOrderSn })).orderSumPrice

  test('can be paid once staff have agreed, without those that were refused', async () => {
    const placed = await ask()
    await expect(pay(placed.payOrderSn, placed.orderSumPrice)).rejects.toThrow('yet')
    const [bowl, teapot] = ordersOf(placed)
    // The bowl is refused by its own number. The next step uses the number of the payment and so
    // approves what is left of it.
    next(bowl.sn, 'refuse')
    next(placed.payOrderSn, 'approve')
    const yen = await due(placed)
    // Only the teapot is still to be paid, although the order was placed for both.
    expect(yen).toBe(payableOf(teapot))
    await pay(placed.payOrderSn, yen)
    expect([bowl.status, teapot.status]).toEqual([OrderStatus.unavailable, OrderStatus.paid])
  })

  test('can be asked for again once when they were refused', async () => {
    const placed = await ask()
    for (const { sn } of ordersOf(placed)) next(sn, 'refuse')
    // With every line refused there is nothing left to wait for, so the answer is "no longer" and
    // not "yet".
    await expect(pay(placed.payOrderSn, 0)).rejects.toThrow('no longer')
    const [{ sn }] = ordersOf(placed)
    const earlier = await call<object>(`product/getBuyForMeReAddToCart?sn=${sn}`)
    // earlier is spread first, so the flags and the number given here win over what the service
    // returned. The number ties the new line to the refused order, which may be used once.
    const again = () => call('memberCart/addCart', { ...earlier, isBuyForMe: true, isReAdd: true, sn })
    await again()
    await expect(again()).rejects.toThrow('already')
  })
})

test('a bid that wins becomes an order; one that loses, or is taken back in time, costs nothing', async () => {
  // Relies on the order of the sample bids: the first can still be taken back, the second cannot.
  const [early, placed] = app.state.bids.filter(({ status }) => status === BidStatus.bidding)
  const cancel = (id: number) => call(`dp/cancelOrder/${id}`, { id, key: `dp_cancel_refund_${id}` })
  await expect(cancel(placed.id)).rejects.toThrow('no longer')
  await cancel(early.id)
  expect(wealth(app.state)).toBe(start)

  expect(next(placed.sn)).toBe('win')
  // A won bid needs two more steps before its order exists. The new order is then the last in the
  // list.
  next(placed.sn)
  next(placed.sn)
  const order = app.state.orders.at(-1)!
  expect(order).toMatchObject({ status: OrderStatus.paid, payment: placed.payment })
  // The member pays what was needed to win, which here is below the limit that they set.
  expect(order.price, 'what others offered, not the highest price that the member agreed to').toBeLessThan(
    placed.myPrice,
  )
  // Even after the bid has turned into an order, selling out gives the money back in full.
  next(order.sn, 'sellOut')
  expect(wealth(app.state)).toBe(start)
})

test('who raises a bid buys once, and hears when others offer more', async () => {
  const { url: link, id } = app.state.goods.find(({ id }) => id === 503170)!
  const offer = async (myPrice: number) => {
    const request = { link, myPrice, priceType: 2, count: 1, beforeEndMinute: 0 }
    const placed = await call<NewPayment>('dp/createDPOrder', request)
    await pay(placed.payOrderSn, placed.orderSumPrice, PayType.bid)
    return app.state.bids.at(-1)!
  }
  const first = await offer(3000)
  const second = await offer(4000)
  const late = await offer(3500)
  // The bid of 4,000 beats the one of 3,000, and 3,500 comes too late, as it lies below the 4,000
  // that already stands.
  expect([first, second, late].map(({ status }) => status)).toEqual([
    BidStatus.lost,
    BidStatus.bidding,
    BidStatus.lost,
  ])
  // The two lost bids have their money back, and the one still running counts with its price.
  expect(wealth(app.state)).toBe(start)

  outbid(app.state, auctionOf(app.state, id), 4000)
  // Title is a text in three languages, of which the first is English.
  expect(app.state.messages.at(-1)!.title[0]).toBe('You have been outbid')
})

test('a copy of the state goes on by itself, and the sample data stays where it is', async () => {
  // A deep copy, so moving the copy on leaves app.state as it was.
  const copy = structuredClone(app.state)
  // The number of each thing with the name of its next step, which is enough to see whether
  // anything has moved.
  const names = (state: State) => comingSteps(state).map(({ thing, steps }) => [thing.sn, steps[0].name])
  expect(names(copy)).toEqual(names(app.state))
  const day = 86_400_000
  const { letTimePass } = await import('./progress/time')
  letTimePass(copy, Date.now() + day / 2)
  // Half a day is too short for any of the next steps to fall due.
  expect(names(copy)).toEqual(names(app.state))
  // Without a number, moveOn is not limited to one thing, so many of them move in a single call.
  expect(moveOn(copy).length).toBeGreaterThan(10)
  // app.state serves as the measure here: it has not moved, while the copy has.
  expect(names(copy)).not.toEqual(names(app.state))
})
