/*
 * Fills the state with sample parcels, each made of a payment, one order and a forwarding record.
 * The payment is opened first, because the order and the record both carry its number.
 */
import { OrderStatus, OrderType, PayType } from '../../src/api/codes'
import { newId } from '../numbers'
import { newOrder } from '../orders/rules'
import { openPayment } from '../payments/rules'
import { photo } from '../pictures'
import { live, settled } from '../progress/sample'
import type { State } from '../state'
import { forwardingFee } from './rules'

const { unpaid, paid } = OrderStatus

/** A forwarded parcel that is paid, and one that isn't. */
export function addForwardings(state: State, owner: number) {
  // `way` takes the rest of each row, the statuses that `live` is given for the order; `as const`
  // keeps the rows as tuples, so that each position has its own type.
  for (const [daysAgo, name, art, price, ...way] of [
    [3, 'Ten paperbacks', 'books', 2400, unpaid, paid],
    [0.1, 'Pottery tea cup', 'hot-beverage', 1800, unpaid],
  ] as const) {
    const { sn: payment } = openPayment(state, { type: PayType.order, owner })
    const cover = photo(art, 'linen')
    const order = newOrder(state, {
      owner,
      payment,
      type: OrderType.forwarded,
      product: {
        id: 401,
        siteId: 0,
        isEsProduct: false,
        sellersId: null,
        name,
        cover,
        link: '',
        attribute: '',
      },
      price,
      count: 1,
      fees: { handling: forwardingFee.feeAmount, shipping: 0, writing: 0, services: 0 },
    })
    // The first row has two statuses, so its payment is settled; the second stops at unpaid with
    // one.
    if (way.length > 1) settled(state, payment, daysAgo)
    live(order, daysAgo, ...way)
    state.forwardings.push({
      id: newId(state),
      owner,
      payment,
      carrier: 'Yamato Transport',
      number: `4412${payment.slice(-8)}`,
      expected: null,
    })
  }
}
