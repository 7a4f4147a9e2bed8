import type { AuctionStatus, BidStatus } from '../../src/api/codes'
import type { Moving } from '../progress/thing'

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
  /** The auction has it; until then the member may take it back. */
  isPlaced: boolean
  /** Yen that others offer. */
  currentPrice: number
  auction: { status: AuctionStatus; endsAt: number }
}

export const priceOfBid = ({ myPrice, count, fees }: Bid) => myPrice * count + fees
