/*
 * Turns a stored bid into the record that the app shows in its list. The bid gives the offer, its
 * payment gives the expiry and whether it is paid, and the auction and the good give the state of
 * the sale. These are read anew for each call, so `currentPrice` follows the auction while
 * `priceOld` stays what the member offered.
 */
import { BidStatus } from '../../src/api/codes'
import type { BidOrder } from '../../src/api/dp'
import { isPaid, paymentOf } from '../payments/rules'
import { thumbnail } from '../pictures'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { beijingTime } from '../time'
import { goodById } from '../goods/index'
import { auctionOf, statusOf } from './auctions'
import { type Bid, isPlaced } from './rules'

/** How a bid looks to the app. */
export function bidOrderOf(state: State, bid: Bid): BidOrder {
  const { id, sn, status, payment, product } = bid
  const auction = auctionOf(state, product.id)
  // `synStatus` of a paid bid with 5 minutes before the end is 1 until then and 2 afterwards; an
  // unpaid bid has 2 as well.
  return {
    id,
    sn,
    status,
    createTime: beijingTime(begunAt(bid)),
    beforeEndMinute: bid.beforeEndMinute,
    paymentExpireTime: beijingTime(paymentOf(state, payment).expires),
    paidStatus: isPaid(state, payment) ? 1 : 0,
    // 1: it hasn't reached the auction yet, and still will.
    synStatus: status === BidStatus.bidding && !isPlaced(state, bid) ? 1 : 2,
    products: [
      {
        productId: product.id,
        siteId: product.siteId,
        isEsProduct: true,
        link: product.link,
        cover: thumbnail(product.cover),
        name: product.name,
        count: bid.count,
        priceType: bid.priceType,
        buyNowPrice: auction.buyNow,
        currentPrice: goodById(state.goods, product.id)!.yen,
        priceOld: bid.myPrice,
        dpStatus: statusOf(auction),
        endTime: beijingTime(auction.endsAt),
      },
    ],
  }
}
