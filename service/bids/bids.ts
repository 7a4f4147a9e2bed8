import { BidStatus } from '../../src/api/codes'
import type { Moving } from '../progress/thing'
import type { State } from '../state'
import { minutes } from '../time'
import { auctionOf } from './auctions'

/** What a member offers at an auction. */
export interface Bid extends Moving<'bid', BidStatus> {
  id: number
  payment: string
  product: { id: number | string; siteId: number; name: string; cover: string; link: string }
  count: number
  /** 1 buys at once, 2 bids. */
  priceType: 1 | 2
  /** Yen that the member offers, and yen for handling it. */
  myPrice: number
  fees: number
  /** 0 bids now. */
  beforeEndMinute: number
}

export const priceOfBid = ({ myPrice, count, fees }: Bid) => myPrice * count + fees

/** Whether the auction has a paid bid; until then the member may take it back. */
export const isPlaced = (state: State, { beforeEndMinute, product }: Bid, now = Date.now()) =>
  !beforeEndMinute || auctionOf(state, product.id).endsAt - beforeEndMinute * minutes <= now
