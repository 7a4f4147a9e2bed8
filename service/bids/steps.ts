import { AuctionStatus, BidStatus, OrderStatus, OrderType } from '../../src/api/codes'
import { newOrder } from '../orders/orders'
import { giveBack, paymentOf } from '../payments/payments'
import type { Step } from '../progress/steps'
import { move } from '../progress/move'
import type { State } from '../state'
import type { Bid } from './bids'

const { bidding, won, payingSeller, ordered, lost } = BidStatus

const isHighest = (_: State, { priceType, myPrice, currentPrice }: Bid) =>
  priceType === 1 || myPrice > currentPrice

function endAuction(_: State, bid: Bid) {
  bid.isPlaced = true
  bid.auction = { status: AuctionStatus.over, endsAt: Date.now() }
}

export const bidSteps: Step<Bid>[] = [
  { name: 'win', from: [bidding], to: won, seconds: 60, isOpen: isHighest, also: endAuction },
  {
    name: 'lose',
    from: [bidding],
    to: lost,
    seconds: 60,
    also(state, bid) {
      endAuction(state, bid)
      giveBack(state, paymentOf(state, bid.payment), paymentOf(state, bid.payment).paid?.yen ?? 0)
    },
  },
  { name: 'paySeller', from: [won], to: payingSeller, seconds: 60 },
  {
    name: 'order',
    from: [payingSeller],
    to: ordered,
    seconds: 60,
    also(state, { owner, payment, product, count, myPrice, fees }) {
      const order = newOrder(state, {
        owner,
        payment,
        type: OrderType.bid,
        product: { ...product, isEsProduct: true, sellersId: null, attribute: '' },
        price: myPrice,
        count,
        fees: { handling: fees, shipping: 0, writing: 0, services: 0 },
      })
      move(state, order, OrderStatus.paid)
    },
  },
]
