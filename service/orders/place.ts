import { OrderType, PayType, ServiceFeeType } from '../../src/api/codes'
import { type CartEntry, feesOf } from '../cart/cart'
import { openPayment } from '../payments/payments'
import { priceOfService } from '../services/catalogue'
import { addServices } from '../services/serviceOrders'
import type { State } from '../state'
import { newOrder, type Order } from './orders'

interface Choices {
  /** The member's remarks, by line. */
  remarks?: Record<number, string>
  isAllOrNothing?: boolean
  /** Yen that coupons take off each line. */
  discounts?: number[]
}

const supplementSite = 99

/** Orders lines of a cart: one payment, and an order for each line. Services of a line are paid with it. */
export function placeOrders(
  state: State,
  owner: number,
  entries: CartEntry[],
  { remarks = {}, isAllOrNothing = false, discounts = [] }: Choices = {},
): Order[] {
  const { sn: payment } = openPayment(state, { type: PayType.order, owner })
  const fees = feesOf(entries)
  return entries.map((entry, index) => {
    const { id, productId, siteId, isEsProduct, sellersId, title, image, url, attribute } = entry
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
      discount: discounts[index] ?? 0,
      remark: remarks[id] ?? entry.remark ?? '',
      isAllOrNothing,
    })
    for (const { serviceFeeId } of entry.productServiceFeeVOS)
      addServices(state, {
        owner,
        payment,
        type: ServiceFeeType.photos,
        sources: [
          { kind: 1, sn: order.sn, serviceFeeId, yen: priceOfService(serviceFeeId), goods: [order.goodId] },
        ],
      })
    return order
  })
}
