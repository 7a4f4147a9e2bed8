/*
 * Holds the rules for each type of payment in one table, so that the code that takes money needn't
 * know what is bought. A row finds what is paid for by the number of the payment and works out the
 * price from its present state. refuseClosed asks isReady and dueOf before money is taken, and
 * settle calls onPaid afterwards. The Record type makes the compiler demand a row for each
 * PayType.
 */
import {
  AuctionStatus,
  BidStatus,
  DeliveryStatus,
  OrderStatus,
  PayType,
  ServiceFeeType,
  WalletRecordType,
} from '../../src/api/codes'
import { auctionOf, statusOf } from '../bids/auctions'
import { priceOfBid } from '../bids/rules'
import { joinAuction } from '../bids/steps'
import { closeUnpaid, type Delivery, priceOfDelivery } from '../deliveries/rules'
import { sum } from '../numbers'
import { numbersIn, ordersInPackage, ordersOfPayment, payableOf } from '../orders/rules'
import { move } from '../progress/move'
import { rewardInviter } from '../rewards/invitations'
import { closeUnpaidServices, dropServicesFor, isFor, priceOfServices } from '../services/rules'
import { priceOfText } from '../sellerMessages/rules'
import type { State } from '../state'
import { pay as subscribe } from '../subscriptions/steps'
import { planOf, subscriptionPaidWith } from '../subscriptions/rules'
import { writeRecord } from './balance'
import { bonusFor } from './recharge'
import type { Payment } from './rules'

/**
 * Everything that can be paid: how much is due now, what happens after the payment, and what happens when it isn't
 * made in time.
 */
interface Payable {
  /**
   * The full price, without regard to what was taken ahead: dueOf subtracts that, so a row must
   * not do it again.
   */
  due(state: State, payment: Payment): number
  /** Missing when it can be paid from the start. */
  isReady?(state: State, payment: Payment): boolean
  /**
   * settle calls this after the money is recorded and the payment is marked as paid.
   */
  onPaid?(state: State, payment: Payment): void
  onExpired?(state: State, payment: Payment): void
}

/** Yen that are still to be paid. */
export const dueOf = (state: State, payment: Payment) =>
  payables[payment.type].due(state, payment) - (payment.ahead ?? 0)

/**
 * Orders that have left the unpaid status no longer count. If one of two orders for 3000 and 2000
 * yen is cancelled, only the other's amount stays due.
 */
const unpaidOrders = (state: State, { sn }: Payment) =>
  ordersOfPayment(state, sn).filter(({ status }) => status === OrderStatus.unpaid)

/**
 * A delivery can be paid for twice, under its own number and under that of a supplement found in
 * its review. Both numbers lead to the same delivery.
 */
const deliveryOf = (state: State, { sn }: Payment): Delivery =>
  state.deliveries.find(delivery => [delivery.sn, delivery.review?.supplement?.sn].includes(sn))!

const bidOf = (state: State, { sn }: Payment) => state.bids.find(({ payment }) => payment === sn)!

const serviceOf = (state: State, { sn }: Payment) =>
  state.serviceOrders.find(({ payment }) => payment === sn)!

export const payables: Record<PayType, Payable> = {
  [PayType.order]: {
    due: (state, payment) => sum(unpaidOrders(state, payment).map(payableOf)),
    // With no unpaid order left, the sum would be zero and a payment of nothing could go through.
    isReady: (state, payment) => unpaidOrders(state, payment).length > 0,
    onPaid(state, payment) {
      // The list is a filtered copy, so changing the status of an order doesn't disturb the loop.
      for (const order of unpaidOrders(state, payment)) move(state, order, OrderStatus.paid)
      rewardInviter(state, payment.owner)
    },
    onExpired(state, payment) {
      for (const order of unpaidOrders(state, payment)) move(state, order, OrderStatus.paymentExpired)
    },
  },
  [PayType.delivery]: {
    due: (state, payment) => priceOfDelivery(state, deliveryOf(state, payment)),
    onPaid(state, payment) {
      const delivery = deliveryOf(state, payment)
      move(state, delivery, DeliveryStatus.toBePacked)
      // The delivery still waits to be packed, but its packages and the orders in them count as
      // sent from the moment of payment.
      for (const pack of state.packages.filter(({ sn }) => delivery.packages.includes(sn))) {
        for (const number of numbersIn(state, pack.sn)) dropServicesFor(state, number)
        move(state, pack, OrderStatus.sent)
        for (const order of ordersInPackage(state, pack.sn)) move(state, order, OrderStatus.sent)
      }
    },
    onExpired: (state, payment) => move(state, deliveryOf(state, payment), DeliveryStatus.paymentExpired),
  },
  [PayType.recharge]: {
    due: (_, { topUp = 0 }) => topUp,
    onPaid(state, { owner, topUp = 0 }) {
      // The top-up and its bonus are separate records: 30,000 yen are paid in and 450 given, so
      // the balance grows by 30,450. A bonus of 0 leaves no record.
      writeRecord(state, owner, WalletRecordType.paidIn, topUp)
      const bonus = bonusFor(topUp)
      if (bonus) writeRecord(state, owner, WalletRecordType.given, bonus)
    },
  },
  [PayType.supplement]: {
    // The supplement must exist here, since its number is what led to the delivery. Nothing else
    // moves when it is paid.
    due: (state, payment) => deliveryOf(state, payment).review!.supplement!.yen,
  },
  [PayType.service]: {
    due: (state, payment) => priceOfServices(serviceOf(state, payment)),
    /** A package that will be split or thrown away isn't sent, and no other service is done for it. */
    onPaid(state, payment) {
      const { type, sources } = serviceOf(state, payment)
      // Photos leave the package as it is, so its other unpaid requests stay open.
      if (type === ServiceFeeType.photos) return
      for (const { sn } of sources) {
        closeUnpaid(state, sn)
        for (const number of numbersIn(state, sn)) closeUnpaidServices(state, isFor(number))
      }
    },
  },
  [PayType.bid]: {
    due: (state, payment) => priceOfBid(bidOf(state, payment)),
    // Asked again at each attempt, so a bid made in time is still refused if the auction has
    // stopped running before it is paid.
    isReady: (state, payment) =>
      statusOf(auctionOf(state, bidOf(state, payment).product.id)) === AuctionStatus.running,
    onPaid: (state, payment) => joinAuction(state, bidOf(state, payment)),
    onExpired: (state, payment) => move(state, bidOf(state, payment), BidStatus.cancelled),
  },
  [PayType.subscription]: {
    // The price is that of the ordered plan at the moment of paying; the subscription itself is
    // found by the number of the payment.
    due: (state, { sn }) => planOf(subscriptionPaidWith(state, sn)!.order!.plan)!.comboPrice,
    onPaid: (state, { sn }) => subscribe(state, subscriptionPaidWith(state, sn)!),
  },
  /** A paid text is reviewed. */
  [PayType.sellerMessage]: { due: () => priceOfText },
}
