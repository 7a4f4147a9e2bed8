/*
 * Fills the state with one member's deliveries at different stages. The helper order stores goods
 * and merges their package into a delivery. The helper send takes such a delivery further: it
 * settles the payment, dates orders, packages and delivery, then adds the second weighing and the
 * carrier where the stage calls for them. Later steps read the status that live has left on the
 * delivery, so that call has to come before them.
 */
import { DeliveryStatus, OrderStatus, PayType, PostStatus } from '../../src/api/codes'
import type { Account } from '../members/accounts'
import { ordersInPackage } from '../orders/rules'
import { stored } from '../orders/sample'
import { openPayment, paymentOf } from '../payments/rules'
import { live, settled } from '../progress/sample'
import type { State } from '../state'
import { beijingTime, days } from '../time'
import type { Delivery } from './rules'
import { handOver } from './lines'
import { merge } from './merge'
import { newPost, type Post, reward } from './posts'

const { unpaid, toBePacked, packing, toBeShipped, shipped, received, cancelled, paymentExpired } =
  DeliveryStatus

/** Every status of an order, from payment to delivery. */
const toHome = [
  OrderStatus.unpaid,
  OrderStatus.paid,
  OrderStatus.buying,
  OrderStatus.arrived,
  OrderStatus.warehoused,
  OrderStatus.sent,
]

/**
 * The publish time is left out because each post gets its own when it is made.
 */
const sampleForm: Omit<Post['form'], 'publishTime'> = {
  showOrderType: 'image_text',
  imgUrls: [],
  platformName: 'Instagram',
  showOrderLink: 'https://social.example/mei/parcel',
}

/** A member's deliveries: one at every stage, and enough old ones for a second page of the list. */
export function addDeliveries(state: State, account: Account) {
  const owner = account.member.id
  /** Orders a delivery of these goods, which are in the warehouse. */
  const order = (daysAgo: number, goods: number[]) => {
    // The goods are dated six days before their delivery, so order(14, …) stores them with 20.
    const { sn } = stored(state, owner, daysAgo + 6, goods)
    return merge(state, account, {
      logisticsId: 1 + (daysAgo % 2),
      memberAddressId: '',
      saleOrderSns: [{ detailNo: sn, type: 'PACKAGE_SN' }],
      selfDeclaration: 0,
      declarationInfo: [],
      serviceFeeInfos: [{ serviceFeeId: 31, detailIds: [] }],
    })
  }
  // Ages grow backwards along the chain: send(7, …) passes 7 for the delivery, 12 for its packages
  // and 13 for the orders inside them.
  const send = (daysAgo: number, goods: number[], ...way: Delivery['status'][]) => {
    const delivery = order(daysAgo, goods)
    settled(state, delivery.sn, daysAgo)
    for (const pack of state.packages.filter(({ sn }) => delivery.packages.includes(sn))) {
      live(pack, daysAgo + 5, OrderStatus.buying, OrderStatus.warehoused, OrderStatus.sent)
      for (const one of ordersInPackage(state, pack.sn)) live(one, daysAgo + 6, ...toHome)
    }
    live(delivery, daysAgo, unpaid, toBePacked, ...way)
    // A parcel that is still waiting or being packed has not been weighed again, so it must leave
    // here without a review.
    if (delivery.status === toBePacked || delivery.status === packing) return delivery
    const { weight, fees } = delivery
    // Same weight, same fee and no supplement, so reviewPayStatusOf calls it settled.
    delivery.review = {
      weight,
      sizeWeight: weight,
      length: 34,
      width: 25,
      height: 12,
      shippingFee: fees.shipping,
      returned: 0,
    }
    // A parcel that is merely ready to ship has no carrier yet.
    if (delivery.status !== toBeShipped) handOver(state, delivery)
    return delivery
  }

  live(order(0, [60103, 40303]), 0.1, unpaid)
  for (const [good, status] of [
    [40106, cancelled],
    [30305, paymentExpired],
  ] as const) {
    const delivery = order(14, [good])
    // Nobody can pay for a closed delivery, so its payment is made void by hand; live gets just
    // the delivery.
    paymentOf(state, delivery.sn).status = 'void'
    live(delivery, 14, unpaid, status)
  }

  send(1, [20204])
  send(2, [40103], packing)
  send(3, [50106], packing, toBeShipped)
  send(6, [30107], packing, toBeShipped, shipped)

  const heavier = send(7, [60201], packing, toBeShipped, shipped)
  const { sn } = openPayment(state, { type: PayType.supplement, owner, expires: Date.now() + 60 * days })
  // The supplement stays unpaid, which makes reviewPayStatusOf return due and receive refuse this
  // parcel. The fee below grows by the same 1240 yen, so that both figures agree.
  Object.assign(heavier.review!, { weight: heavier.weight + 0.8, supplement: { sn, yen: 1240 } })
  heavier.review!.shippingFee += 1240

  for (const [index, status] of [PostStatus.inReview, PostStatus.accepted, PostStatus.rejected].entries()) {
    const shown = send(10 + index, [[40202, 10109, 40304][index]], packing, toBeShipped, shipped)
    const publishTime = beijingTime(Date.now() - 3 * days)
    const post = newPost(state, shown, { ...sampleForm, publishTime })
    live(post, 2, PostStatus.inReview, status)
    if (status === PostStatus.accepted) post.reward = reward
  }
  const home = [50103, 20201, 30201, 50402, 70103, 10301, 10106, 50109, 30104, 10103, 40307, 40109, 50307]
  // Thirteen received parcels, nine days apart, from 30 to 138 days ago.
  for (const [index, good] of home.entries())
    send(30 + index * 9, [good], packing, toBeShipped, shipped, received)
}
