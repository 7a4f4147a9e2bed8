/*
 * Fills a new state with one member's sample bids.
 */
import { BidStatus, PayType } from '../../src/api/codes'
import { goodById, pictureOf } from '../goods/index'
import { newId, newNumber } from '../numbers'
import { openPayment, paymentOf } from '../payments/rules'
import { live, settled } from '../progress/sample'
import { begin } from '../progress/thing'
import type { State } from '../state'
import { AUCTION_SITE } from './auctions'
import type { Bid } from './rules'

const { unpaid, bidding, won, payingSeller, lost, cancelled } = BidStatus

/** Bids at every stage but the last, which makes an order. */
export function addBids(state: State, owner: number) {
  // Each row has the good, the age of the bid in days, the minutes before the end, and the
  // statuses that follow `unpaid`. Goods of bids that are won or lost belong in the `over` list of
  // the auctions, so that their auctions have ended.
  for (const [goodId, daysAgo, beforeEndMinute, ...way] of [
    [20204, 0.1, 0],
    [50106, 0.5, 5, bidding],
    [50304, 1, 0, bidding],
    [30303, 6, 0, bidding, won],
    [60102, 8, 0, bidding, won, payingSeller],
    [201100, 12, 0, bidding, lost],
    [303197, 15, 0, cancelled],
  ] as const) {
    const good = goodById(state.goods, goodId)!
    const { sn: payment } = openPayment(state, { type: PayType.bid, owner })
    // The offer is a tenth above the good's price, or a tenth below it for a lost bid, rounded to
    // 100 yen: 3000 gives 3300 or 2700.
    const bid: Bid = {
      ...begin('bid', newNumber(state), owner, unpaid),
      id: newId(state),
      payment,
      product: {
        id: good.id,
        siteId: AUCTION_SITE,
        name: good.title[2],
        cover: pictureOf(good),
        link: good.url,
      },
      count: 1,
      priceType: 2,
      myPrice: Math.round((good.yen * (way[1] === lost ? 0.9 : 1.1)) / 100) * 100,
      beforeEndMinute,
    }
    state.bids.push(bid)
    // The payment must match the way: settled for bids that reached the auction, void for the
    // cancelled one, still open for the unpaid one.
    if (way[0] === bidding) settled(state, payment, daysAgo, 'credit_card')
    if (way[0] === cancelled) paymentOf(state, payment).status = 'void'
    live(bid, daysAgo, unpaid, ...way)
  }
}
