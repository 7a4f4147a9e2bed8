import { BidStatus, OrderStatus, OrderType } from '../../src/api/codes'
import { goodById } from '../goods/index'
import { newOrder } from '../orders/rules'
import { giveBack, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import { auctionOf, outbid } from './auctions'
import { type Bid, feesOfBid, highestOf } from './rules'

const { bidding, won, payingSeller, ordered, lost } = BidStatus

const rivalsOf = ({ bids }: State, { product }: Bid) =>
  bids.filter(
    ({ product: { id }, status }) =>
      id === product.id && [bidding, won, payingSeller, ordered].some(paid => paid === status),
  )

/** Other people's offers are the price of the goods; members' are bids too. */
const isHighest = (state: State, bid: Bid) =>
  (bid.priceType === 1 || bid.myPrice > goodById(state.goods, bid.product.id)!.yen) &&
  highestOf(rivalsOf(state, bid)) === bid

/** What is bought at once is won at once; bids wait for the end of the auction. */
const isDecided = (state: State, { priceType, product }: Bid, now: number) =>
  priceType === 1 || auctionOf(state, product.id).endsAt <= now

/** The winner pays only the final price of the auction, even after a higher bid. */
const finalPriceOf = ({ goods }: State, { priceType, myPrice, product }: Bid) =>
  priceType === 1 ? myPrice : Math.min(myPrice, goodById(goods, product.id)!.yen)

const payBack = (state: State, { payment }: Bid) =>
  giveBack(state, paymentOf(state, payment), paymentOf(state, payment).paid?.yen ?? 0)

/** A paid bid joins the auction. Members buy once: only their highest bid stays, and the money of the other comes back. */
export function joinAuction(state: State, bid: Bid) {
  move(state, bid, bidding)
  const own = rivalsOf(state, bid).filter(({ owner }) => owner === bid.owner)
  for (const other of own)
    if (other !== highestOf(own) && other.status === bidding) {
      move(state, other, lost)
      payBack(state, other)
    }
}

function endAuction(state: State, { product }: Bid) {
  const auction = auctionOf(state, product.id)
  auction.endsAt = Math.min(auction.endsAt, Date.now())
}

export const bidSteps: Step<Bid>[] = [
  {
    name: 'win',
    from: [bidding],
    to: won,
    seconds: 60,
    isDue: isDecided,
    isOpen: isHighest,
    also: endAuction,
  },
  {
    name: 'lose',
    from: [bidding],
    to: lost,
    seconds: 60,
    isDue: isDecided,
    also(state, bid) {
      endAuction(state, bid)
      payBack(state, bid)
    },
  },
  {
    name: 'outbid',
    from: [bidding],
    isOpen: (state, bid) => bid.priceType !== 1 && isHighest(state, bid),
    also: (state, { product, myPrice }) => outbid(state, auctionOf(state, product.id), myPrice),
  },
  { name: 'paySeller', from: [won], to: payingSeller, seconds: 60 },
  {
    name: 'order',
    from: [payingSeller],
    to: ordered,
    seconds: 60,
    also(state, bid) {
      const { owner, payment, product, count, myPrice } = bid
      const price = finalPriceOf(state, bid)
      giveBack(state, paymentOf(state, payment), (myPrice - price) * count)
      const order = newOrder(state, {
        owner,
        payment,
        type: OrderType.bid,
        product: { ...product, isEsProduct: true, sellersId: null, attribute: '' },
        price,
        count,
        fees: feesOfBid(),
      })
      move(state, order, OrderStatus.paid)
    },
  },
]
