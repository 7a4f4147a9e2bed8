import { AuctionStatus, bidGroups, BidStatus } from '@/api/codes'
import type { BidOrder, BidOrderProduct } from '@/api/dp'
import { i18n } from '@/common/i18n'
import { listOf, withCodes } from '@/common/reading'
import { statusAt } from './auction'

export const bidTabs = () => [
  { name: i18n.v2.mine27, statuses: bidGroups.bidding.map(String) },
  { name: i18n.v2.mine28, statuses: bidGroups.won.map(String) },
  { name: i18n.v2.mine29, statuses: bidGroups.lost.map(String) },
  { name: i18n.v2.mine30, statuses: bidGroups.cancelled.map(String) },
]

/** The status codes in a page's address. Without any, the running bids. */
export const statusesOf = (id = '') => (Number(id) === 0 ? bidGroups.bidding.map(String) : id.split(','))

export const readBid = (bid: BidOrder): BidOrder => ({
  ...withCodes(bid, 'status', 'paidStatus', 'synStatus'),
  products: listOf(bid.products).map(product => withCodes(product, 'priceType', 'dpStatus')),
})

/** The price of a product: that of buying at once, if the member has done so, or the highest bid. */
export const auctionPrice = ({ priceType, buyNowPrice, currentPrice }: BidOrderProduct) =>
  priceType === 1 ? buyNowPrice : currentPrice

/** The status of a product's auction. It may have ended since the server last checked it. */
export const auctionStatus = ({ dpStatus, endTime }: BidOrderProduct, now = Date.now()) =>
  statusAt({ dpStatus, endTime, startTime: '' }, now)

/** What the member can do about a bid now. */
export function bidActions(bid: BidOrder, now = Date.now()) {
  const isUnpaid = bid.status === BidStatus.unpaid
  const isRunning = bid.products[0] && auctionStatus(bid.products[0], now) === AuctionStatus.running
  return {
    canPay: Boolean(isUnpaid && isRunning),
    /** It isn't in the auction yet, so the money comes back. */
    canTakeBack: bid.paidStatus === 1 && bid.synStatus === 1 && Number(bid.beforeEndMinute) > 0,
    deadline: isUnpaid ? bid.paymentExpireTime : undefined,
  }
}
