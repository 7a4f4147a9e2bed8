import { AuctionStatus } from '../../src/api/codes'
import type { AuctionInfo } from '../../src/api/product'
import { describe } from '../goods/descriptions'
import { type Good, type Goods, pictureOf, picturesOf } from '../goods/index'
import { sellerPicture } from '../goods/record'
import { feesOf } from '../goods/sites'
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
  /** Yen for buying it at once; 0 when that isn't possible. */
  buyNow: number
}

const notBegun = [20105, 503174]
const endsSoon = [601123, 101312]
/** Sample bids were made for them. */
const over = [30303, 60102, 201100, 303197]

const stepOf = ({ yen }: Good) => (yen < 5000 ? 100 : 500)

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

/** Other people raise the price above this. */
export function outbid(state: State, auction: Auction, yen: number) {
  const good = state.goods.find(({ id }) => id === auction.good)!
  good.yen = good.was = Math.max(yen, good.yen) + stepOf(good)
  auction.bids++
}

/** From time to time others raise the price, until it is too high for them. */
export function letOthersBid(state: State, now: number) {
  for (const auction of state.auctions)
    while (auction.raisesLeft && auction.raisedAt + minutes <= Math.min(now, auction.endsAt)) {
      auction.raisedAt += minutes
      auction.raisesLeft--
      if (statusOf(auction, auction.raisedAt) === AuctionStatus.running) outbid(state, auction, 0)
    }
}

export function auctionInfoOf(state: State, good: Good, area: number): AuctionInfo {
  const auction = auctionOf(state, good.id)
  const money = moneyOf(area)
  const [handling, shipping] = feesOf(good.site)
  return {
    id: good.id,
    productTitle: good.title[2],
    productDetails: describe(good.category, good.condition, pictureOf(good)),
    productImages: picturesOf(good),
    currentPrice: good.yen,
    currentPriceShow: money.show(good.yen),
    buyNowPrice: auction.buyNow,
    buyNowPriceShow: money.show(auction.buyNow),
    bidCount: auction.bids,
    rate: money.rate,
    startTime: beijingTime(auction.startsAt),
    endTime: beijingTime(auction.endsAt),
    dpStatus: statusOf(auction),
    productCondition: 'true',
    stepPrice: stepOf(good),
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
    incrementPrice: String(stepOf(good)),
  }
}
