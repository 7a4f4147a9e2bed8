/*
 * Turns stored orders and packages into the shapes that the app shows, reading the state and
 * assigning nothing to it. A single order goes through saleOrderOf, whose result the package card
 * and the warehouse row spread and then partly override. The two detail functions build their own
 * shapes from the same helpers for words, services and prices. What was paid comes from paidWith,
 * which looks up the payment by its number and cuts out one order's part of it. Nothing is kept
 * between calls, so a changed order shows at the next request.
 */
import { OrderStatus, OrderType, RefundStatus } from '../../src/api/codes'
import type { OrderDetail, PackageDetail, PackedOrder, SaleOrder } from '../../src/api/order'
import type { Caller } from '../frame'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { paymentOf } from '../payments/rules'
import { thumbnail } from '../pictures'
import { logOf } from '../progress/move'
import { begunAt, since, type Thing } from '../progress/thing'
import { isFor, isPending, namesOfServices } from '../services/rules'
import type { State } from '../state'
import { dictWords } from '../system/dictBiz'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import {
  canBeServed,
  goodsPriceOf,
  isUnderWay,
  isWaiting,
  type Order,
  ordersInPackage,
  payableOf,
  worthOf,
} from './rules'
import { type Package, stageOf, storageOf } from './packages'

/** How orders and packages look to the app: everything that follows from the facts is worked out here. */
const statusWords = ({ language }: Caller, status: OrderStatus) =>
  wordsIn(language, dictWords('search_order_status', status))

/**
 * The number may be that of an order or of a package. Services of a package's orders are not found
 * by the package's number.
 */
const servicesFor = (state: State, sn: string) => state.serviceOrders.filter(isFor(sn))

/**
 * The first pending service wins. Without one the result is an empty string, and callers rely on
 * that being falsy: canBePhotographed negates it, and packageCardOf falls back to the orders'
 * services with ||.
 */
const pendingFor = (state: State, sn: string) =>
  servicesFor(state, sn).find(service => isPending(state, service))?.sn ?? ''

/** Photos can be asked for until they are paid, while the goods are still on their way to the member. */
const canBePhotographed = (state: State, order: Order) =>
  canBeServed(state, order) &&
  order.type !== OrderType.supplement &&
  !order.photos.length &&
  !pendingFor(state, order.sn)

/** What the member has asked for, until staff has decided. */
const wishOf = (order: Order, { language }: Caller) =>
  order.refundStatus === RefundStatus.underWay
    ? [
        {
          createTime: beijingTime(since(order)),
          content: wordsIn(language, ['You asked for your money back', '您已申请退款', '返金を申請しました']),
        },
      ]
    : []

const timeOf = (thing: Thing) => beijingTime(begunAt(thing))

/**
 * Orders of one payment share payStatus, paymentExpireTime and paySn, while payableAmount is this
 * order's own part. packageCardOf and packedOrderOf spread the result, so a field added here
 * appears in theirs too unless they override it.
 */
export function saleOrderOf(state: State, order: Order, caller: Caller): SaleOrder {
  const payment = paymentOf(state, order.payment)
  return {
    sn: order.sn,
    orderStatus: order.status,
    orderStatusShow: statusWords(caller, order.status),
    payStatus: payment.status === 'paid' ? 1 : 0,
    paymentExpireTime: beijingTime(payment.expires),
    paySn: payment.sn,
    refundStatus: order.refundStatus,
    refundAmount: order.refunded,
    orderType: order.type,
    isReAddCart: order.isReAddCart,
    takePhotoShow: canBePhotographed(state, order),
    takePhoto: false,
    seeThePhoto: order.photos.length > 0,
    serviceSn: pendingFor(state, order.sn),
    isUserOperation: isUnderWay(order) ? 1 : 0,
    thirdOperationStatus: order.asked,
    // It is about the payment, so it is left out once that is made or too late.
    adminRemark: isWaiting(order) && order.adminRemark ? wordsIn(caller.language, order.adminRemark) : '',
    createTime: timeOf(order),
    payableAmount: payableOf(order),
    productId: order.goodId,
    cover: thumbnail(order.product.cover),
    name: order.product.name,
    serviceName: namesOfServices(state, order.sn, caller.language),
    price: order.price,
    count: order.count,
  }
}

/** A package as a card of the order list, with its orders inside. */
export function packageCardOf(state: State, pack: Package, caller: Caller): SaleOrder {
  // The package must hold at least one order, since orders[0].type is read below. leavePackage
  // keeps to this by removing a package together with its last order.
  const orders = ordersInPackage(state, pack.sn)
  const cards = orders.map(order => saleOrderOf(state, order, caller))
  // The first order's card comes first in the literal, so that the package's own values replace
  // it. Fields not named below, such as cover, price and paySn, stay those of the first order.
  // Refunds are reset here because they belong to single orders, which keep theirs in
  // saleOrderList. Amounts are added up: orders of 1200 and 800 yen give a card of 2000.
  return {
    ...cards[0],
    sn: pack.sn,
    type: orders[0].type,
    orderStatus: pack.status,
    orderStatusShow: statusWords(caller, stageOf(state, pack)),
    refundStatus: RefundStatus.none,
    refundAmount: 0,
    takePhotoShow: cards.some(({ takePhotoShow }) => takePhotoShow),
    seeThePhoto: pack.photos.length > 0 || cards.some(({ seeThePhoto }) => seeThePhoto),
    serviceSn: pendingFor(state, pack.sn) || (cards.find(({ serviceSn }) => serviceSn)?.serviceSn ?? ''),
    serviceName: namesOfServices(state, pack.sn, caller.language),
    adminRemark: '',
    createTime: timeOf(pack),
    payableAmount: sum(cards.map(({ payableAmount }) => payableAmount)),
    weight: pack.size?.weight,
    sizeWeight: pack.size?.sizeWeight,
    saleOrderList: cards,
  }
}

/** One row for each order in the warehouse, with what is known of its package. */
export function packedOrderOf(state: State, order: Order, pack: Package, caller: Caller): PackedOrder {
  // The package must have been warehoused already: packDate reads the time of the first such entry
  // in its log, and without one the lookup throws.
  const { storageDay, storageFee } = storageOf(pack)
  // The spread has to come first, because payableAmount is replaced below. For a forwarded order
  // of 2 pieces at 1500 yen, saleOrderOf counts the goods as 0 and gives fees less discount, while
  // this row gives the goods' worth, 3000.
  return {
    ...saleOrderOf(state, order, caller),
    packSn: pack.sn,
    packDate: beijingTime(pack.log.find(({ status }) => status === OrderStatus.warehoused)!.at),
    specialProduct: pack.isSpecial ? 1 : 0,
    weight: pack.size?.weight,
    sizeWeight: pack.size?.sizeWeight,
    storageDay,
    storageFee,
    additionalFee: pack.additionalFee,
    amount: worthOf(order),
    payableAmount: worthOf(order),
  }
}

/** How a thing was paid, as detail pages show it. Of a payment for several orders, each shows its own part. */
export function paidWith(state: State, sn: string, area: number, yen?: number) {
  const { paid } = paymentOf(state, sn)
  // Before payment there is nothing to show. Spreading the empty object adds no fields, and
  // packageDetailOf turns the absent paidTime into an empty string.
  if (!paid) return {}
  // With ?? a part of 0 yen stays 0; only a missing argument means the whole payment.
  const whole = yen ?? paid.yen
  // Splits the balance's share in proportion to the part. If 300 of 1000 yen came from the
  // balance, an order of 400 gets 300 * 400 / 1000 = 120. A payment of 0 yen stops at the && and
  // gives 0 instead of dividing by zero.
  const fromBalance = paid.yen && Math.round((paid.fromBalance * whole) / paid.yen)
  const { currency, rate, amount } = moneyOf(area)
  // Taken as the remainder and not rounded by itself, so both shares add up to the part exactly:
  // 400 - 120 = 280.
  const fromOutside = whole - fromBalance
  return {
    secondPaidWay: paid.secondWay,
    combinationBalance: fromBalance,
    combinationThirdPaidAmountJPY: fromOutside,
    settlementAmount: `${currency} ${amount(fromOutside)}`,
    paymentSerialNumber: paid.serialNumber,
    paidTime: beijingTime(paid.at),
    thirdPaidRate: rate,
    thirdPaidCurrency: currency,
    thirdPaidAmount: Number(amount(fromOutside)),
  }
}

export function orderDetailOf(state: State, order: Order, caller: Caller): OrderDetail {
  const { product, fees } = order
  const { area, language } = caller
  // The payment fields are worked out for payableOf(order), so they match payableAmount even if
  // several orders were paid together. An open wish for a refund is placed ahead of the log
  // entries. The product list has one entry, because an order holds one product.
  return {
    orderSn: order.sn,
    status: order.status,
    remark: order.remark,
    payableAmount: payableOf(order),
    productAmount: goodsPriceOf(order),
    chargeAmount: fees.handling,
    serviceAmount: fees.services,
    logisticFees: fees.shipping,
    communicationFees: fees.writing,
    paymentMethod: paymentOf(state, order.payment).paid?.way,
    ...paidWith(state, order.payment, area, payableOf(order)),
    saleOrderLogs: [...wishOf(order, caller), ...logOf(order, language)],
    productDetailVOs: [
      {
        link: product.link,
        pic: thumbnail(product.cover),
        name: product.name,
        serviceName: namesOfServices(state, order.sn, language),
        amount: order.price,
        count: order.count,
        pictures: order.photos.join(),
        discountCharge: 0,
        discountSumProduct: order.discount,
        isUserOperation: isUnderWay(order) ? 1 : 0,
        thirdOperationStatus: order.asked,
      },
    ],
  }
}

export function packageDetailOf(state: State, pack: Package, caller: Caller): PackageDetail {
  const orders = ordersInPackage(state, pack.sn)
  // Before weighing, pack.size is undefined, and spreading that adds nothing. Photos of the
  // package itself go to picturesOnline; picturesList has one entry for each order with photos, so
  // its positions don't match those of saleOrderProductList.
  return {
    sn: pack.sn,
    orderSn: pack.sn,
    orderStatus: pack.status,
    orderStatusShow: statusWords(caller, stageOf(state, pack)),
    ...pack.size,
    ...storageOf(pack),
    additionalFee: pack.additionalFee,
    picturesOnline: pack.photos.join(),
    picturesList: orders
      .filter(({ photos }) => photos.length)
      .map(({ photos }) => ({ pictures: photos.join() })),
    saleOrderProductList: orders.map(order => ({
      sn: order.sn,
      paidTime: paidWith(state, order.payment, caller.area).paidTime ?? '',
      pic: thumbnail(order.product.cover),
      name: order.product.name,
      serviceName: namesOfServices(state, order.sn, caller.language),
      price: order.price,
      count: order.count,
    })),
  }
}
