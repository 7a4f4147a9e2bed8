import { OrderStatus, OrderType, PayType } from '../../src/api/codes'
import { lineFor, type OlderChoice } from '../cart/older'
import { type Caller, Refusal } from '../frame'
import { depositOf, olderGood } from '../goods/older'
import { openPayment } from '../payments/payments'
import type { State } from '../state'
import { newOrder } from './orders'

/**
 * The older interface knows an order by the number of its payment, less this: its pages add it again where they show the
 * number.
 */
const OLDER_NUMBERS = 10_000_000

export const olderId = (payment: string) => Number(payment) - OLDER_NUMBERS
export const paymentNumber = (id: unknown) => String(Number(id) + OLDER_NUMBERS)

export const olderOrders = (state: State) => ({
  /** Whoever has ordered this already and not paid yet is led there, in place of a second order. */
  DepositDown(choice: OlderChoice, caller: Caller) {
    const { id: owner } = caller.account.member
    const good = olderGood(state.goods, choice.id)
    const deposit = depositOf(good)
    if (!deposit) throw new Refusal(['This presale has ended', '预售已结束', '予約販売は終了しました'])
    const { title, image, url, attribute, quantity } = lineFor(state, choice, caller)
    const name = `【予約金】${title}`
    const same = state.orders.find(
      ({ owner: other, status, product, count }) =>
        other === owner &&
        status === OrderStatus.unpaid &&
        product.name === name &&
        product.attribute === attribute &&
        count === quantity,
    )
    if (same) return { code: 2, key: olderId(same.payment) }
    const { sn: payment } = openPayment(state, { type: PayType.order, owner })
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
