import { BidStatus } from '../../src/api/codes'
import { feesOf } from '../goods/sites'
import { sum } from '../numbers'
import type { Moving } from '../progress/thing'
import type { State } from '../state'
import { minutes } from '../time'
import { AUCTION_SITE, auctionOf } from './auctions'

/** What a member offers at an auction. */
export interface Bid extends Moving<'bid', BidStatus> {
  id: number
  payment: string
  product: { id: number | string; siteId: number; name: string; cover: string; link: string }
  count: number
  /** 1 buys at once, 2 bids. */
  priceType: 1 | 2
  /** Yen that the member offers. */
  myPrice: number
  /** 0 bids now. */
  beforeEndMinute: number
}

/** Yen for handling a bid, and for sending what it wins to the warehouse. */
export function feesOfBid() {
  const [handling, shipping, writing] = feesOf(AUCTION_SITE)
  return { handling, shipping, writing, services: 0 }
}

export const priceOfBid = ({ myPrice, count }: Bid) => myPrice * count + sum(Object.values(feesOfBid()))

/** The bid that wins against the others: who buys at once, or else offers most. Of two alike, the earlier one. */
export const highestOf = (bids: Bid[]) => {
  const worth = ({ priceType, myPrice }: Bid) => (priceType === 1 ? Infinity : myPrice)
  return bids.reduce((highest, bid) => (worth(bid) > worth(highest) ? bid : highest))
}

/** Whether the auction has a paid bid; until then the member may take it back. */
export const isPlaced = (state: State, { beforeEndMinute, product }: Bid, now = Date.now()) =>
  !beforeEndMinute || auctionOf(state, product.id).endsAt - beforeEndMinute * minutes <= now
