/*
 * Turns payments into the order records of the legacy interface. olderOrderOf gathers what a
 * payment covers, either goods or a parcel with the goods inside, and the other functions take
 * that bundle. Most of them branch on whether there is a delivery: if so, its status and fees
 * count, and otherwise those of the orders. legacyOrderOf builds the short record for lists and
 * legacyOrderInfoOf the full one, sharing the state words and the flags. Nothing here changes the
 * state.
 */
import { DeliveryStatus, OrderStatus } from '../../src/api/codes'
import type { LegacyOrder, LegacyOrderInfo, PackedProducts } from '../../src/api/legacy/orders'
import type { Delivery } from '../deliveries/rules'
import type { Caller } from '../frame'
import { choicesIn } from '../goods/variants'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { olderId } from '../payments/older'
import { dueOf, payables } from '../payments/payables'
import type { Payment } from '../payments/rules'
import { thumbnail } from '../pictures'
import { logOf } from '../progress/move'
import { begunAt } from '../progress/thing'
import { isFor, isPending, namesOfServices } from '../services/rules'
import type { State } from '../state'
import { dictWords } from '../system/dictBiz'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import { goodsPriceOf, isClosed, isWaiting, type Order, ordersInPackage, ordersOfPayment } from './rules'
import { storageOf } from './packages'

/** What the legacy interface calls an order: goods that were paid for together, or a parcel on its way home. */
export interface OlderOrder {
  payment: Payment
  orders: Order[]
  delivery?: Delivery
}

export function olderOrderOf(state: State, payment: Payment): OlderOrder {
  // A delivery and its payment have the same number, which is all that tells a parcel from goods.
  // For a parcel, the orders are those in its packages, whichever payment they were bought with.
  const delivery = state.deliveries.find(({ sn }) => sn === payment.sn)
  const orders = delivery
    ? delivery.packages.flatMap(sn => ordersInPackage(state, sn))
    : ordersOfPayment(state, payment.sn)
  return { payment, orders, delivery }
}

/** The status of several orders is that of the slowest one that isn't closed. */
function stageOf(orders: Order[]): OrderStatus {
  // Closed orders are passed over, so one cancelled item doesn't decide for the rest; they count
  // only when all are closed. The minimum relies on status codes that grow as an order advances,
  // and on there being at least one order.
  const going = orders.filter(order => !isClosed(order))
  return Math.min(...(going.length ? going : orders).map(({ status }) => status)) as OrderStatus
}

const { inReview, unpaid, unavailable, warehoused, refunded } = OrderStatus

/** The states of the older list that an order is in, by their codes. */
export function olderStates(state: State, { orders, delivery }: OlderOrder): number[] {
  if (delivery) {
    const { status } = delivery
    // An answer lists each code under which the parcel is found. Cancelled and expired parcels
    // have none, so they appear only when the list isn't filtered.
    if (status === DeliveryStatus.unpaid) return [3, 12]
    if (status === DeliveryStatus.shipped || status === DeliveryStatus.received) return [2, 3, 10, 14]
    const isClosed = status === DeliveryStatus.cancelled || status === DeliveryStatus.paymentExpired
    return isClosed ? [] : [2, 3, 11, 14]
  }
  const stage = stageOf(orders)
  // These statuses are tested by name before the comparisons below, which would otherwise put them
  // in a range by their number.
  if (stage === inReview) return [1, 5]
  if (stage === unavailable) return [1, 6]
  if (stage === unpaid) return [3, 12]
  if (stage === refunded) return [4, 16]
  if (stage < unpaid) return []
  // Between unpaid and warehoused the goods are on their way to the warehouse; past warehoused
  // there is no code.
  if (stage !== warehoused) return stage < warehoused ? [3, 13] : []
  // One package with a storage day is enough for the extra code: packages at 0 and 3 days give 2,
  // 7 and 9, while 0 days alone gives 2 and 7.
  const stored = state.packages.filter(({ sn }) => orders.some(order => order.package === sn)).map(storageOf)
  return [2, 7, ...(stored.some(({ storageDay }) => storageDay > 0) ? [9] : [])]
}

const stateWords = ({ orders, delivery }: OlderOrder, { language }: Caller) =>
  wordsIn(
    language,
    delivery
      ? dictWords('search_delivery_status', delivery.status)
      : dictWords('search_order_status', stageOf(orders)),
  )

const yenShow = (yen: number) => `JPY ${yen}`

/** What it costs, or has cost. */
const totalOf = (state: State, { payment }: OlderOrder) =>
  payment.paid?.yen ?? payables[payment.type].due(state, payment)

const closedDelivery: DeliveryStatus[] = [DeliveryStatus.cancelled, DeliveryStatus.paymentExpired]

const flag = (isSet: boolean) => (isSet ? 1 : 0)

function flagsOf({ payment, orders, delivery }: OlderOrder) {
  // Cancelling and paying need a payment that is still open. For goods, one waiting or unpaid
  // order is then enough, whereas deleting needs every order to be closed.
  const isOpen = payment.status === 'open'
  return {
    CanDeleteOrder: flag(delivery ? closedDelivery.includes(delivery.status) : orders.every(isClosed)),
    CanCancel: flag(isOpen && (!!delivery || orders.some(isWaiting))),
    CanFirstPay: flag(isOpen && (!!delivery || orders.some(({ status }) => status === unpaid))),
    CanCompleteOrder: flag(delivery?.status === DeliveryStatus.shipped),
  }
}

/**
 * Shows only the chosen values, separated by spaces, without the names of the options.
 */
const choices = (attribute: string) => Object.values(choicesIn(attribute)).join(' ')

/**
 * Without a delivery, the time is that of the first order, so the bundle must hold at least one.
 */
export const legacyOrderOf = (state: State, order: OlderOrder, caller: Caller): LegacyOrder => ({
  ID: olderId(order.payment.sn),
  OrderNumber: order.payment.sn,
  ProcessingState: stateWords(order, caller),
  AddTime: beijingTime(begunAt(order.delivery ?? order.orders[0])),
  OrderProducts: order.orders.map(({ sn, product, price, count }) => ({
    Picture: thumbnail(product.cover),
    Name: product.name,
    Attribute: choices(product.attribute),
    SureName: namesOfServices(state, sn, caller.language),
    Price: price,
    Number: count,
  })),
  ItemMoneyShow: yenShow(totalOf(state, order)),
  CanShowTrack: flag(!!order.delivery?.carrier),
  ...flagsOf(order),
})

/** 4 while a parcel travels, 5 once it has come. */
const expressStatus = ({ delivery }: OlderOrder) =>
  delivery?.status === DeliveryStatus.shipped ? 4 : delivery?.status === DeliveryStatus.received ? 5 : 0

function packagesOf(state: State, order: OlderOrder, { language }: Caller): PackedProducts[] {
  // Orders are grouped by package, each number once, in the order of first appearance. Orders that
  // have no package yet share one default and form a group of their own. The same default must be
  // used in the filter below, or that group would come out without products.
  const numbers = [...new Set(order.orders.map(({ package: packSn = '' }) => packSn))]
  return numbers.map(number => {
    // Nothing is found for the group without a package. It then has no exception mark, and its
    // photos are only those of the orders.
    const pack = state.packages.find(({ sn }) => sn === number)
    const inside = order.orders.filter(({ package: other = '' }) => other === number)
    return {
      PackageNo: number,
      PackageNumber: number,
      IsExceptions: pack?.isSpecial ? 1 : 0,
      QCMark: pack?.isSpecial
        ? wordsIn(language, ['This parcel has an unusual shape', '该包裹外形特殊', '特殊な形の荷物です'])
        : '',
      PhotoPictureArray: [...(pack?.photos ?? []), ...inside.flatMap(({ photos }) => photos)],
      ExpressStatus: expressStatus(order),
      OrderProducts: inside.map(({ product, count, status }) => ({
        ID: product.id,
        Link: product.link,
        Picture: thumbnail(product.cover),
        Name: product.name,
        Number: count,
        ExceptionType: status === unavailable ? '1' : '0',
        ExceptionTypeStr:
          status === unavailable ? wordsIn(language, dictWords('search_order_status', unavailable)) : '',
        ExceptionPicArray: [],
      })),
    }
  })
}

/** Yen for each kind of fee; those of a purchase and those of the way home go by the same names. */
function feesOf({ orders, delivery }: OlderOrder) {
  if (delivery) {
    // The services and the extra fees of a parcel go into one sum: services of 300 and 200 yen,
    // storage of 100 and 50 additional make 650 for sure. Shipping counts as freight here, but as
    // japan for goods.
    const { fees, services } = delivery
    return {
      goods: 0,
      handling: fees.handling,
      discount: 0,
      sure: sum(services.map(({ yen }) => yen)) + fees.storage + fees.additional,
      japan: 0,
      freight: fees.shipping,
    }
  }
  // Each order of the payment counts, closed ones too. Two orders with services of 100 and 0 and
  // writing fees of 50 and 30 give 180 for sure. The discount stays a positive number, and the
  // record puts the minus in front of it.
  return {
    goods: sum(orders.map(goodsPriceOf)),
    handling: sum(orders.map(({ fees }) => fees.handling)),
    discount: sum(orders.map(({ discount }) => discount)),
    sure: sum(orders.map(({ fees }) => fees.services + fees.writing)),
    japan: sum(orders.map(({ fees }) => fees.shipping)),
    freight: 0,
  }
}

export function legacyOrderInfoOf(
  state: State,
  order: OlderOrder,
  caller: Caller,
): Omit<LegacyOrderInfo, 'code' | 'msg' | 'key'> {
  const { payment, orders, delivery } = order
  const { area, language } = caller
  // The area decides the currency of the rate and of the sum to pay; the other amounts stay in
  // yen. In area 3, 10,000 yen are shown as USD 67.00.
  const { currency, rate, show } = moneyOf(area)
  const fees = feesOf(order)
  // These are needed for the storage days, and for the weight while there is no delivery with a
  // weight of its own.
  const packages = state.packages.filter(({ sn }) => orders.some(({ package: own }) => own === sn))
  // An open payment shows what is still due. Any other shows what was paid, or the computed cost
  // if it never was.
  const yen = payment.status === 'open' ? dueOf(state, payment) : totalOf(state, order)
  // A single pending service order for any of the orders is enough for the hint about photos.
  const isBeingPhotographed = orders.some(({ sn }) =>
    state.serviceOrders.some(service => isFor(sn)(service) && isPending(state, service)),
  )
  // Goods have no address of their own, so the fields for the receiver stay blank until there is a
  // parcel.
  const address = delivery?.address
  // A package that hasn't been measured adds 0 to the weight. CustodyDay is the longest storage, 5
  // for packages at 3 and 5 days; the leading 0 keeps it from becoming -Infinity when there are no
  // packages. NoPurchasingReason is filled in for every order, while Processing is 10 only for
  // goods that are unavailable.
  return {
    ID: olderId(payment.sn),
    OrderNumber: payment.sn,
    Consignee: address?.contactName ?? '',
    MobilePhone: address?.contactPhone ?? '',
    Address: address ? [address.country, address.state, address.city, address.detail].join(' ') : '',
    OrderPackageProducts: packagesOf(state, order, caller),
    PhotoPicture: orders.flatMap(({ photos }) => photos),
    PhoteTips: isBeingPhotographed
      ? wordsIn(language, ['Your photos are being taken', '正在为您拍照', '撮影中です'])
      : '',
    Weight: delivery?.weight ?? sum(packages.map(({ size }) => size?.weight ?? 0)),
    CustodyDay: Math.max(0, ...packages.map(pack => storageOf(pack).storageDay)),
    TotalProductMoneyShow: yenShow(fees.goods),
    PayTime: payment.paid ? beijingTime(payment.paid.at) : '',
    RateTips: `1 JPY = ${rate} ${currency}`,
    TotalHandingMoney: fees.handling,
    TotalHandingMoneyShow: yenShow(fees.handling),
    LevelMoneys: fees.discount,
    LevelMoneysShow: `- ${yenShow(fees.discount)}`,
    TotalSureMoney: fees.sure,
    TotalSureMoneyShow: yenShow(fees.sure),
    JapanFreight: fees.japan,
    JapanFreightShow: yenShow(fees.japan),
    TotalPhotoMoney: 0,
    TotalPhotoMoneyShow: '',
    Freight: fees.freight,
    FreightShow: yenShow(fees.freight),
    TariffsMoney: 0,
    TariffsMoneyShow: '',
    OrderTracks: logOf(delivery ?? orders[0], language).map(({ createTime, content }) => ({
      AddTime: createTime,
      Name: content,
    })),
    Processing: !delivery && stageOf(orders) === unavailable ? 10 : 1,
    ProcessingState: stateWords(order, caller),
    NoPurchasingReason: wordsIn(language, [
      '<p>The seller no longer has it. Your money is back in your balance.</p>',
      '<p>卖家已无库存，款项已退回余额。</p>',
      '<p>出品者の在庫がなくなりました。代金は残高に戻りました。</p>',
    ]),
    PayMoneyShow: yenShow(yen),
    PaySignMoney: show(yen),
    ...flagsOf(order),
  }
}
