/*
 * Carries out the order commands of the legacy interface on the current orders, deliveries and
 * payments. What that interface calls an order is a payment here: commands that get an id find the
 * payment with ownPayment, and olderOrderOf adds its goods or its parcel. Each command then acts
 * on one or the other, mostly through the rules that orders and deliveries have of their own.
 * DepositDown is the one that creates something, a payment and an order for a presale.
 */
import { DeliveryStatus, OrderStatus, OrderType, PayType } from '../../src/api/codes'
import type { ShipmentTracking } from '../../src/api/legacy/delivery'
import type { LegacyOrder } from '../../src/api/legacy/orders'
import { lineFor, type OlderChoice } from '../cart/older'
import { cancelDelivery, hideDelivery, receive, tooLate } from '../deliveries/rules'
import { trackingAddress } from '../deliveries/tracking'
import { type Caller, Refusal } from '../frame'
import { depositOf, olderGood } from '../goods/older'
import { listPage } from '../pages'
import { olderId, ownPayment } from '../payments/older'
import { openPayment } from '../payments/rules'
import { photosTaken } from '../pictures'
import { logOf } from '../progress/move'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { legacyOrderInfoOf, legacyOrderOf, type OlderOrder, olderOrderOf, olderStates } from './olderRecords'
import { cancelOrders, hideOrders, newOrder, ordersInPackage } from './rules'

/**
 * The delivery, or else the first order, stands for the whole when its age is needed.
 */
const thingOf = ({ delivery, orders }: OlderOrder) => delivery ?? orders[0]

/**
 * Binds the state first, so that one handler can serve both detail commands below.
 */
const orderInfo =
  (state: State) =>
  ({ id }: { id: string }, caller: Caller) =>
    legacyOrderInfoOf(state, olderOrderOf(state, ownPayment(state, id, caller)), caller)

const sayDone = (words: Words, { language }: Caller) => ({ msg: wordsIn(language, words) })

export const olderOrders = (state: State) => ({
  'Purchasing/OrderList'(
    { curr, limit, typeid }: { curr: string; limit: string; typeid: string },
    caller: Caller,
  ): { OrderInfoList: LegacyOrder[] } {
    // Zero means no filter. A typeid that is missing or not a number ends up as zero too.
    const wanted = Number(typeid) || 0
    // Goods stay in the list until all orders of the payment are hidden. A payment without orders
    // is left out, so thingOf has something to answer in the sort below.
    const isShown = ({ orders, delivery }: OlderOrder) =>
      delivery ? !delivery.isHidden : orders.length > 0 && !orders.every(({ isHidden }) => isHidden)
    // Payments of other types have neither orders nor a parcel to show. The sort puts the latest
    // first and has to come before the page is cut.
    const found = state.payments
      .filter(
        ({ owner, type }) =>
          owner === caller.account.member.id && (type === PayType.order || type === PayType.delivery),
      )
      .map(payment => olderOrderOf(state, payment))
      .filter(order => isShown(order) && (!wanted || olderStates(state, order).includes(wanted)))
      .sort((one, other) => begunAt(thingOf(other)) - begunAt(thingOf(one)))
    // Records are built for the orders on this page only.
    return {
      OrderInfoList: listPage(found, { pageNum: curr, size: limit }).list.map(order =>
        legacyOrderOf(state, order, caller),
      ),
    }
  },

  'Purchasing/OrderInfo2': orderInfo(state),
  'Purchasing/OrderInfo3': orderInfo(state),

  'Purchasing/CancelOrder'({ id }: { id: string }, caller: Caller) {
    const { payment, delivery } = olderOrderOf(state, ownPayment(state, id, caller))
    // Goods are cancelled by payment, so one call covers all orders paid together. A parcel can be
    // cancelled only while it is unpaid; in any other status the command is refused.
    if (!delivery) cancelOrders(state, payment.sn)
    else if (delivery.status === DeliveryStatus.unpaid) cancelDelivery(state, delivery)
    else throw tooLate
    return sayDone(['Cancelled', '已取消', 'キャンセルしました'], caller)
  },

  'Purchasing/DeleteCancelOrder'({ id }: { id: string }, caller: Caller) {
    // Deleting hides the parcel, or all orders of the payment together; the payment itself stays
    // in the state.
    const { orders, delivery } = olderOrderOf(state, ownPayment(state, id, caller))
    if (delivery) hideDelivery(delivery)
    else hideOrders(orders)
    return sayDone(['Deleted', '已删除', '削除しました'], caller)
  },

  OrderReceipt({ id }: { id: string }, caller: Caller) {
    const { delivery } = olderOrderOf(state, ownPayment(state, id, caller))
    // Only a parcel can be received, so a payment for goods is refused.
    if (!delivery) throw tooLate
    receive(state, [delivery])
    return sayDone(['Thank you!', '已确认收货', '受け取りを確認しました'], caller)
  },

  /** Finds it by the number of a package, or by the id of an order in it. */
  'Purchasing/GetShipmentTrackingInfo'(
    { PackageNo }: { PackageNo: string },
    caller: Caller,
  ): Omit<ShipmentTracking, 'code' | 'msg' | 'key'> {
    // The number compared with PackageNo as an id is the delivery's own, which its payment shares,
    // so it fits the ID that the order list gives for a parcel. Text that isn't a number becomes
    // NaN, which equals nothing, and can then match only a package number.
    const delivery = state.deliveries.find(
      ({ sn, owner, packages }) =>
        owner === caller.account.member.id &&
        (packages.includes(PackageNo) || olderId(sn) === Number(PackageNo)),
    )
    // The empty object lets the fields be read when no delivery was found. The check below then
    // covers three cases with one answer: no delivery, no carrier yet, or no address.
    const { carrier, address, status } = delivery ?? {}
    if (!delivery || !carrier || !address) return { Shipments: [] }
    // Both pictures are made from the cover of the first order in the first package, so this
    // relies on a delivery having a package with an order in it.
    const [first, second] = photosTaken(ordersInPackage(state, delivery.packages[0])[0].product.cover)
    // Only the first entry of the log can carry the mark for a signed-for parcel, and only once
    // the delivery is received.
    const events = logOf(delivery, caller.language).map(({ createTime, content }, index) => ({
      time: createTime,
      context: content,
      status: index === 0 && status === DeliveryStatus.received ? '签收' : '',
    }))
    // ShipmentInfo is a JSON text inside the answer, so the reader has to parse it separately.
    return {
      Shipments: [{ ShipmentInfo: JSON.stringify(events) }],
      Picture1: first,
      Picture2: second,
      ExpressCompany: wordsIn(caller.language, carrier.company),
      ExpressNumber: carrier.number,
      Address: [address.country, address.state, address.city, address.detail].join(' '),
      ExpressLink: trackingAddress(caller.origin, carrier.number),
      ExpressPhone: '+81 570-046-111',
    }
  },

  /** If the member has ordered this already and not paid yet, that order is answered in place of a second one. */
  DepositDown(choice: OlderChoice, caller: Caller) {
    const { id: owner } = caller.account.member
    const good = olderGood(state.goods, choice.id)
    const deposit = depositOf(good)
    if (!deposit) throw new Refusal(['This presale has ended', '预售已结束', '予約販売は終了しました'])
    const { title, image, url, attribute, quantity } = lineFor(state, choice, caller)
    // The prefix sets the deposit apart from an order for the product itself, and the search below
    // relies on it.
    const name = `【予約金】${title}`
    // Product name, variant and quantity must all agree. Asking for two where an order for one is
    // waiting therefore opens a second order. A paid or cancelled order doesn't count.
    const same = state.orders.find(
      ({ owner: other, status, product, count }) =>
        other === owner &&
        status === OrderStatus.unpaid &&
        product.name === name &&
        product.attribute === attribute &&
        count === quantity,
    )
    if (same) return { code: 2, key: olderId(same.payment) }
    // Opened only after the search, so that a repeated request leaves no spare payment behind, and
    // before the order, which needs its number.
    const { sn: payment } = openPayment(state, { type: PayType.order, owner })
    // The price is the deposit and not that of the product, and no fees are added.
    newOrder(state, {
      owner,
      payment,
      type: OrderType.normal,
      product: {
        id: good.id,
        siteId: good.site,
        isEsProduct: true,
        sellersId: null,
        name,
        cover: image,
        link: url,
        attribute,
      },
      price: deposit,
      count: quantity,
      fees: { handling: 0, shipping: 0, writing: 0, services: 0 },
    })
    return { key: olderId(payment) }
  },
})
