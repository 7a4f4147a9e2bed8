import { BidStatus, OrderStatus, OrderType } from '../../src/api/codes'
import { goodById } from '../goods/index'
import { newOrder } from '../orders/rules'
import { giveBack, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import { auctionOf, outbid } from './auctions'
import { type Bid, feesOfBid } from './rules'

const { bidding, won, payingSeller, ordered, lost } = BidStatus

const isHighest = ({ goods }: State, { priceType, myPrice, product }: Bid) =>
  priceType === 1 || myPrice > goodById(goods, product.id)!.yen

/** What is bought at once is won at once; bids wait for the end of the auction. */
const isDecided = (state: State, { priceType, product }: Bid, now: number) =>
  priceType === 1 || auctionOf(state, product.id).endsAt <= now

/** The winner pays only the final price of the auction, even after a higher bid. */
const finalPriceOf = ({ goods }: State, { priceType, myPrice, product }: Bid) =>
  priceType === 1 ? myPrice : Math.min(myPrice, goodById(goods, product.id)!.yen)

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
      giveBack(state, paymentOf(state, bid.payment), paymentOf(state, bid.payment).paid?.yen ?? 0)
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
