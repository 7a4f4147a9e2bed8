/*
 * Answers a member's requests about orders, from pricing a purchase to asking for a refund. The
 * routes close over one shared state and change it in place, and they compare owners with the
 * caller, so that another member's number is refused like an unknown one. A purchase runs from
 * pricing, which leaves the lines in the cart, to creation, which turns them into orders under one
 * payment; the number of that payment then opens the cashier or cancels the orders. The list
 * gathers cards, filters and sorts them, and builds full records just for the page asked for.
 */
import { OrderStatus, RefundStatus, UserOperation } from '../../src/api/codes'
import type {
  CancellableService,
  OrderListQuery,
  OrderPricing,
  OrderRequest,
  PayOrder,
  PlacedOrder,
  PricingRequest,
} from '../../src/api/order'

import type { EarlierPurchase } from '../../src/api/product'
import { couponCuts, ownCoupons } from '../coupons/prices'
import { type Caller, type Family, Refusal } from '../frame'
import { moneyOf } from '../money'
import { recordPage } from '../pages'
import { dueOf } from '../payments/payables'
import { paymentOf } from '../payments/rules'
import { thumbnail } from '../pictures'
import { begunAt, since } from '../progress/thing'
import { isFor, isPending, priceOfServices, servicesWithNames } from '../services/rules'
import type { State } from '../state'
import { momentOf } from '../time'
import {
  cancelOrders,
  hideOrders,
  isUnderWay,
  type Order,
  ordersInPackage,
  ordersOfPayment,
  payableOf,
  refusedOrder,
} from './rules'
import { type Package, stageOf } from './packages'
import { placeOrders } from './place'
import { priceOrder } from './pricing'
import { orderDetailOf, packageCardOf, packageDetailOf, packedOrderOf, saleOrderOf } from './records'

/**
 * Used both for a number that doesn't exist and for one of another member, so the caller gets the
 * same answer.
 */
const unknownOrder = new Refusal(['We can’t find this order', '未找到该订单', '注文が見つかりません'])

export function order(state: State): Family {
  const ownOrders = ({ account }: Caller) => state.orders.filter(({ owner }) => owner === account.member.id)

  // Throws instead of returning undefined, so a route that maps a list of numbers stops at the
  // first one that isn't the caller's.
  function find(number: string, caller: Caller): Order {
    const order = ownOrders(caller).find(({ sn }) => sn === number)
    if (!order) throw unknownOrder
    return order
  }

  /** Orders that are paid together, and what is still due for them. */
  function payOrderOf(number: string, caller: Caller): PayOrder {
    const orders = ordersOfPayment(state, number).filter(({ owner }) => owner === caller.account.member.id)
    if (!orders.length) throw unknownOrder
    // The sum is what is due on the payment as a whole; it isn't added up from the amounts of the
    // single orders below.
    const yen = dueOf(state, paymentOf(state, number))
    return {
      payOrderSn: number,
      orderSumPrice: yen,
      orderSumPriceShow: moneyOf(caller.area).show(yen),
      saleOrderDetailVOS: orders.map(order => ({
        orderSn: order.sn,
        payableAmount: payableOf(order),
        productDetailVOs: [{ pic: thumbnail(order.product.cover), name: order.product.name }],
      })),
    }
  }

  /** A card is an order by itself, or a package with its orders. */
  interface Card {
    /**
     * Without a package this holds exactly one order, which thingOf and isWanted rely on when they
     * read the first.
     */
    orders: Order[]
    pack?: Package
  }
  const cardsOf = (caller: Caller): Card[] => {
    const orders = ownOrders(caller)
    const packages = state.packages.filter(({ owner }) => owner === caller.account.member.id)
    // An order that is in a package appears within the package's card and gets none of its own, so
    // it isn't listed twice.
    return [
      ...orders.filter(order => !order.package).map(order => ({ orders: [order] })),
      ...packages.map(pack => ({ orders: ordersInPackage(state, pack.sn), pack })),
    ]
  }
  // The number and the dates of a card come from its package if it has one, otherwise from its
  // single order.
  const thingOf = ({ orders: [first], pack }: Card) => pack ?? first

  // All conditions must hold, and a filter that is absent or empty lets every card pass it.
  function isWanted(card: Card, query: OrderListQuery) {
    const { orders, pack } = card
    // A filter may come as one value or as a list: '8' becomes ['8'], and '' becomes an empty
    // list, which means no filter.
    const statuses = [query.orderStatus ?? []].flat().filter(Boolean)
    const refunds = [query.refundStatus ?? []].flat().filter(Boolean)
    const begun = begunAt(thingOf(card))
    const stage = pack ? stageOf(state, pack) : orders[0].status
    // A search also finds a package by the numbers of its orders or their payments, and a part of
    // a number is enough.
    const numbers = [thingOf(card).sn, ...orders.flatMap(({ sn, payment }) => [sn, payment])]
    // A package stays visible until all its orders are hidden. One without orders is left out too,
    // since every() is true for an empty list. Both ends of the time range are included.
    return (
      !orders.every(({ isHidden }) => isHidden) &&
      (!statuses.length || statuses.includes(String(stage))) &&
      (!refunds.length || orders.some(({ refundStatus }) => refunds.includes(String(refundStatus)))) &&
      (!query.orderNo || numbers.some(number => number.includes(query.orderNo!.trim()))) &&
      (!query.payOrderSn || orders.some(({ payment }) => payment === query.payOrderSn)) &&
      (!query.startTime || begun >= momentOf(query.startTime)) &&
      (!query.endTime || begun <= momentOf(query.endTime))
    )
  }

  return {
    'POST /app/order/preCreate': (request: PricingRequest, caller): OrderPricing =>
      priceOrder(state, request, caller),

    'POST /app/order/create'(request: OrderRequest, caller): PlacedOrder {
      const { account } = caller
      // Ids may arrive as text, hence the conversion. An id that isn't in the cart gives
      // undefined, which the check below catches.
      const entries = request.cartProductId.map(id => account.cart.find(entry => entry.id === Number(id)))
      // The length is tested separately because every() accepts an empty list. One missing or
      // invalid line refuses the whole request, before anything is changed.
      if (!entries.length || !entries.every(entry => entry?.isValid))
        throw new Refusal([
          'These goods are ordered already, or can’t be bought any more',
          '商品已下单或已失效',
          'この商品は注文済みか、購入できなくなりました',
        ])
      const chosen = entries.map(entry => entry!)
      const coupons = ownCoupons(state, account.member.id, request.useMemberCouponIds)
      // Remarks and cuts are both matched to their lines by the cart line's id.
      const orders = placeOrders(state, account.member.id, chosen, {
        remarks: Object.fromEntries(
          request.productRemarks.map(({ cartProductId, remark }) => [cartProductId, remark]),
        ),
        isAllOrNothing: request.continueWhenOutOfStock === 0,
        cuts: couponCuts(coupons, chosen).flatMap(({ cuts }) => cuts),
      })
      // All orders placed together share one payment, so the first order's number serves for each
      // coupon.
      for (const coupon of coupons) coupon.payment = orders[0].payment
      // Lines leave the cart only after the orders exist. They are compared as objects, so lines
      // that weren't chosen stay.
      account.cart = account.cart.filter(entry => !chosen.includes(entry))
      // The order of the keys matters: the details given here replace those from payOrderOf,
      // because the answer to a new order links each order to its cart line.
      return {
        ...payOrderOf(orders[0].payment, caller),
        saleOrderDetailVOS: orders.map(({ sn, cartProductId, goodId }) => ({
          orderSn: sn,
          cartProductId,
          saleOrderProductId: goodId,
        })),
      }
    },

    'POST /app/order/list': (query: OrderListQuery, caller) => {
      // Sorting comes before paging, so that page 1 holds the newest cards of the whole list and
      // not just of a part.
      const cards = cardsOf(caller)
        .filter(card => isWanted(card, query))
        .sort((one, other) => begunAt(thingOf(other)) - begunAt(thingOf(one)))
      const { records, ...page } = recordPage(cards, query)
      return {
        ...page,
        records: records.map(({ orders, pack }) =>
          pack ? packageCardOf(state, pack, caller) : saleOrderOf(state, orders[0], caller),
        ),
      }
    },

    /** What can be sent home now, the newest package first. */
    'POST /app/order/list/old': (query: OrderListQuery, caller) => ({
      records: recordPage(
        state.packages
          .filter(
            ({ owner, status }) => owner === caller.account.member.id && status === OrderStatus.warehoused,
          )
          .sort((one, other) => since(other) - since(one))
          .flatMap(pack =>
            ordersInPackage(state, pack.sn).map(order => packedOrderOf(state, order, pack, caller)),
          ),
        query,
      ).records,
    }),

    'POST /app/order/payOrderList'({ payOrderSn = '' }: OrderListQuery, caller) {
      // This comes first so that a number without orders of the caller is refused as unknown
      // before the payment's status is looked at.
      const payOrder = payOrderOf(payOrderSn, caller)
      if (paymentOf(state, payOrderSn).status !== 'open')
        throw new Refusal([
          'This order is paid or closed already',
          '该订单已支付或已关闭',
          'この注文はお支払い済みか、受付が終了しています',
        ])
      return payOrder
    },

    'GET /app/order/detail'({ orderSn }: { orderSn: string }, caller) {
      // A number may belong to a package or to an order. Packages are tried first, and find
      // refuses what is neither.
      const pack = state.packages.find(
        ({ sn, owner }) => sn === orderSn && owner === caller.account.member.id,
      )
      return pack ? packageDetailOf(state, pack, caller) : orderDetailOf(state, find(orderSn, caller), caller)
    },

    /** The form for goods that couldn't be bought and are asked for again. */
    'GET /app/product/getBuyForMeReAddToCart'({ sn }: { sn: string }, caller): EarlierPurchase {
      const { product, price, count, remark } = refusedOrder(state, caller.account.member.id, sn)
      const { name, link, cover, attribute, siteId } = product
      return { name, link, price, count, cover, attribute, remark, siteId }
    },

    'POST /app/order/cancelOrder/:sn'({ sn }: { sn: string }, caller) {
      // Called for its refusal alone: cancelOrders isn't told who is asking, so ownership has to
      // be checked here.
      payOrderOf(sn, caller)
      cancelOrders(state, sn)
    },

    'POST /app/order/hidden'({ orderSns }: { orderSns: string[] }, caller) {
      // All numbers are looked up before any order is hidden, so one unknown number leaves the
      // others as they were.
      hideOrders(orderSns.map(sn => find(sn, caller)))
    },

    'GET /app/order/userOperation'(
      { orderSn, userOperation }: { orderSn: string; userOperation: string },
      caller,
    ) {
      const order = find(orderSn, caller)
      // Whatever isn't a refund counts as urging.
      const asked = Number(userOperation) === UserOperation.refund ? UserOperation.refund : UserOperation.urge
      // The order remembers the last request by its number, and only a higher one is accepted.
      // Asking for the same thing twice is therefore refused.
      if (!isUnderWay(order) || order.asked >= asked)
        throw new Refusal([
          'This was asked already, or is too late',
          '已申请或已无法申请',
          '申請済みか、受付が終了しています',
        ])
      order.asked = asked
      if (asked === UserOperation.refund) order.refundStatus = RefundStatus.underWay
      order.touchedAt = Date.now()
      delete order.rests
    },

    /** Lists the services that can be cancelled; it cancels nothing. */
    'POST /app/order/applyRefund'({ orderSn }: { orderSn: string[] }, caller): CancellableService[] {
      const orders = orderSn.map(sn => find(sn, caller))
      // Services may be tied to an order or to its package. An order without a package falls back
      // to its own number, and the set drops repeats: orders A and B in package P give A, P and B.
      const numbers = new Set(orders.flatMap(({ sn, package: packSn = sn }) => [sn, packSn]))
      // Goes through the services and not the numbers, so a service that matches several numbers
      // is listed once.
      return state.serviceOrders
        .filter(service => isPending(state, service) && [...numbers].some(sn => isFor(sn)(service)))
        .map(service => ({
          id: service.id,
          sn: service.sn,
          serviceTicketList: servicesWithNames(service, caller.language),
          totalPrice: priceOfServices(service),
        }))
    },
  }
}
