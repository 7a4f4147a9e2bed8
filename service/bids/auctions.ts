import { AuctionStatus, BidStatus } from '../../src/api/codes'
import type { AuctionInfo } from '../../src/api/product'
import { describe } from '../goods/descriptions'
import { type Good, goodById, type Goods, pictureOf, picturesOf } from '../goods/index'
import { sellerPicture } from '../goods/record'
import { feesOf } from '../goods/sites'
import { tell } from '../messages/rules'
import { moneyOf } from '../money'
import type { State } from '../state'
import { beijingTime, days, hours, minutes } from '../time'

export const AUCTION_SITE = 125

/** An auction of the sample goods. The highest offer of the others is the price of the good itself. */
export interface Auction {
  good: number
  startsAt: number
  endsAt: number
  /** How often other people have raised the price, when they last did, and how often they still will. */
  bids: number
  raisedAt: number
  raisesLeft: number
  /** Yen for buying it at once, until somebody bids as much; 0 when that isn't possible. */
  buyNow: number
}

const notBegun = [20105, 503174]
const endsSoon = [601123, 101312]
/** Sample bids were made for them. */
const over = [30303, 60102, 201100, 303197]

const stepOf = (yen: number) => (yen < 5000 ? 100 : 500)

/** Most end in the coming days, some two minutes after the service has started. */
function auctionFor(good: Good, now: number): Auction {
  const { id, yen } = good
  const startsAt = now + (notBegun.includes(id) ? 30 * hours : -3 * days)
  const endsAt = over.includes(id)
    ? now - 4 * days
    : endsSoon.includes(id)
      ? now + 2 * minutes
      : Math.max(now, startsAt) + (5 + (id % 60)) * hours
  return {
    good: id,
    startsAt,
    endsAt,
    bids: notBegun.includes(id) ? 0 : 1 + (id % 23),
    raisedAt: now,
    raisesLeft: id % 2 && !endsSoon.includes(id) ? 12 : 0,
    buyNow: id % 2 ? Math.round(yen * 1.4) : 0,
  }
}

export const makeAuctions = (goods: Goods, now = Date.now()) =>
  goods.filter(({ site }) => site === AUCTION_SITE).map(good => auctionFor(good, now))

export function auctionOf(state: State, good: number | string): Auction {
  const auction = state.auctions.find(auction => auction.good === Number(good))
  if (!auction) throw new Error(`There is no auction of ${good}`)
  return auction
}

export function statusOf({ startsAt, endsAt }: Auction, now = Date.now()): AuctionStatus {
  if (now < startsAt) return AuctionStatus.notBegun
  return now < endsAt ? AuctionStatus.running : AuctionStatus.over
}

/** Yen for buying it at once now. */
export const buyNowOf = ({ buyNow }: Auction, { yen }: Good) => (buyNow > yen ? buyNow : 0)

/** Other people raise the price above this, and members who bid less than that are told. */
export function outbid(state: State, auction: Auction, yen: number) {
  const good = goodById(state.goods, auction.good)!
  const before = good.yen
  good.yen = good.was = Math.max(yen, before) + stepOf(good.yen)
  auction.bids++
  for (const bid of state.bids) {
    const isBeaten = bid.priceType === 2 && bid.myPrice > before && bid.myPrice <= good.yen
    if (bid.product.id === good.id && bid.status === BidStatus.bidding && isBeaten)
      tell(state, bid, ['You have been outbid', '您的出价已被超过', 'あなたより高い入札がありました'])
  }
}

/** Nobody offers as much as buying at once costs. */
function mayRise({ goods }: State, { good, buyNow }: Auction) {
  const { yen } = goodById(goods, good)!
  return !buyNow || yen + stepOf(yen) < buyNow
}

/** From time to time others raise the price, until it is too high for them. */
export function letOthersBid(state: State, now: number) {
  for (const auction of state.auctions)
    while (auction.raisesLeft && auction.raisedAt + minutes <= Math.min(now, auction.endsAt)) {
      auction.raisedAt += minutes
      auction.raisesLeft--
      if (statusOf(auction, auction.raisedAt) === AuctionStatus.running && mayRise(state, auction))
        outbid(state, auction, 0)
    }
}

export function auctionInfoOf(state: State, good: Good, area: number): AuctionInfo {
  const auction = auctionOf(state, good.id)
  const buyNow = buyNowOf(auction, good)
  const money = moneyOf(area)
  const [handling, shipping] = feesOf(good.site)
  return {
    id: good.id,
    productTitle: good.title[2],
    productDetails: describe(good.category, good.condition, pictureOf(good)),
    productImages: picturesOf(good),
    currentPrice: good.yen,
    currentPriceShow: money.show(good.yen),
    buyNowPrice: buyNow,
    buyNowPriceShow: money.show(buyNow),
    bidCount: auction.bids,
    rate: money.rate,
    startTime: beijingTime(auction.startsAt),
    endTime: beijingTime(auction.endsAt),
    dpStatus: statusOf(auction),
    productCondition: 'true',
    stepPrice: stepOf(good.yen),
    beforeEndMinutes: [30, 10, 5],
    productQuantity: 1,
    handlingFees: handling,
    logisticFees: 0,
    handlingFeesCurrent: handling,
    logisticFeesCurrent: 0,
    domesticShippingFee: shipping,
    sellerInfo: good.seller && {
      sellerId: good.seller.id,
      name: good.seller.name,
      sellerAvatar: sellerPicture(good.seller.id),
    },
    useStatus: '目立った傷や汚れなし',
    originLocation: '京都府',
    shippingMethod: 'ゆうパック',
    shippingTime: '支払いから2～3日',
    auctionId: `x${good.id}78`,
    manufacturerOrBrand: '-',
    autoExtension: 'あり',
    earlyTermination: 'あり',
    startingPrice: String(Math.round(good.yen / 4000) * 1000 || 100),
    incrementPrice: String(stepOf(good.yen)),
  }
}
