/*
 * Turns cart lines into orders that are paid together. The payment is opened first because every
 * order and every service record carries its number; then each line becomes an order, followed by
 * its services, which need that order's number. The lines are neither checked nor taken out of the
 * cart here, so the caller has to do both, and must not pass an empty list, for which a payment
 * would still be opened.
 */
import { OrderType, PayType, ServiceFeeType, ServiceSourceKind } from '../../src/api/codes'
import { type CartEntry, feesOf } from '../cart/rules'
import type { Cut } from '../coupons/prices'
import { sum } from '../numbers'
import { openPayment } from '../payments/rules'
import { priceOfService } from '../services/catalogue'
import { addServices } from '../services/rules'
import type { State } from '../state'
import { days } from '../time'
import { newOrder, type Order } from './rules'

interface Choices {
  /** The member's remarks, by line. */
  remarks?: Record<number, string>
  /**
   * Copied unchanged to each order of the purchase.
   */
  isAllOrNothing?: boolean
  /** What coupons take off. */
  cuts?: Cut[]
}

const supplementSite = 99

/** Orders lines of a cart: one payment, and an order for each line. Services of a line are paid with it. */
export function placeOrders(
  state: State,
  owner: number,
  entries: CartEntry[],
  { remarks = {}, isAllOrNothing = false, cuts = [] }: Choices = {},
): Order[] {
  // Help-buy orders are looked at first, and the time to pay them begins then.
  const time = entries.some(({ isBuyForMe }) => isBuyForMe) ? 365 * days : days
  // One help-buy line is enough to give the whole payment 365 days instead of one.
  const { sn: payment } = openPayment(state, { type: PayType.order, owner, expires: Date.now() + time })
  // Fees are worked out for all lines together and matched by index below, so both lists must keep
  // the same order.
  const fees = feesOf(entries)
  return entries.map((entry, index) => {
    const { id, productId, siteId, isEsProduct, sellersId, title, image, url, attribute } = entry
    const own = cuts.filter(({ cartProductId }) => cartProductId === id)
    const order = newOrder(state, {
      owner,
      payment,
      type: entry.isBuyForMe
        ? OrderType.helpBuy
        : siteId === supplementSite
          ? OrderType.supplement
          : OrderType.normal,
      cartProductId: id,
      product: {
        id: productId,
        siteId,
        isEsProduct,
        sellersId,
        name: title,
        cover: image,
        link: url,
        attribute,
      },
      price: entry.price,
      count: entry.quantity,
      fees: fees[index],
      discount: sum(own.map(({ yen }) => yen)),
      remark: remarks[id] ?? entry.remark ?? '',
      isAllOrNothing,
    })
    for (const { serviceFeeId } of entry.productServiceFeeVOS) {
      // A cut can be meant for one service of the line. A service of 300 yen with a cut of 100 is
      // recorded at 200.
      const cut = sum(own.filter(cut => cut.serviceFeeId === serviceFeeId).map(({ yen }) => yen))
      const yen = priceOfService(serviceFeeId) - cut
      addServices(state, {
        owner,
        payment,
        type: ServiceFeeType.photos,
        sources: [{ kind: ServiceSourceKind.order, sn: order.sn, serviceFeeId, yen, goods: [order.goodId] }],
      })
    }
    return order
  })
}
