/*
 * Turns a product from the server into an auction that can be shown and bid on. readAuction comes
 * first, since the moments for a bid need the lists it fills in. Status and time left are worked
 * out from a moment the caller passes, so they must be asked again as time goes on. A bid is first
 * built by bidRequestOf and then judged by refusalOf, which sees only the finished request.
 */
import { AuctionStatus } from '@/api/codes'
import type { BidRequest } from '@/api/dp'
import type { AuctionInfo, ProductDetail } from '@/api/product'
import { i18n, text } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { convertTToTimestamp, serverMoment } from '@/common/time'
import type { InfoRow } from '@/shared/product/InfoRows.vue'

/** A product of the auction site with its auction. */
export interface Auction {
  product: ProductDetail
  /**
   * Both lists are there even if the server sent null, and momentsOf relies on that.
   */
  info: AuctionInfo & { productImages: string[]; beforeEndMinutes: number[] }
}

export function readAuction(product: ProductDetail | '' | null | undefined): Auction | undefined {
  if (!product || !product.dpInfo) return
  const { productImages, beforeEndMinutes } = product.dpInfo
  // This is a copy, so product.dpInfo keeps the lists as the server sent them.
  const info = {
    ...product.dpInfo,
    productImages: listOf(productImages),
    beforeEndMinutes: listOf(beforeEndMinutes),
  }
  return { product, info }
}

/** The status of an auction at a moment. If the server says that it runs, the clock decides whether it is over. */
export function statusAt(
  { dpStatus, startTime, endTime }: Pick<AuctionInfo, 'dpStatus' | 'startTime' | 'endTime'>,
  now: number,
): number {
  // A status that is missing, 0 or not a number counts as running, which leaves the decision to
  // the clock.
  const told = Number(dpStatus) || AuctionStatus.running
  if (told !== AuctionStatus.running) return told
  // The exact start still counts as not begun. A time that gives NaN makes this comparison and the
  // next one false, so the auction stays running.
  if (now <= convertTToTimestamp(startTime)) return AuctionStatus.notBegun
  return now >= convertTToTimestamp(endTime) ? AuctionStatus.over : AuctionStatus.running
}

const two = (number: number) => String(number).padStart(2, '0')

/** The time left in an auction. */
export function timeUntil(endTime: string, now: number) {
  // Math.max passes NaN on, so the 0 at the end is what turns an unreadable time into 00
  // everywhere. An auction that is over gives 0 as well.
  const seconds = Math.max(0, Math.floor((convertTToTimestamp(endTime) - now) / 1000)) || 0
  // 93,784 seconds give 01, 02, 03 and 04. The days have no upper limit and take three digits from
  // 100 on.
  return {
    day: two(Math.floor(seconds / 86_400)),
    hour: two(Math.floor(seconds / 3600) % 24),
    min: two(Math.floor(seconds / 60) % 60),
    second: two(seconds % 60),
  }
}

/** The marketplace doesn't allow our bids in every auction. */
export const isBiddable = ({ productCondition }: AuctionInfo) => productCondition === 'true'

export const BUY_NOW = 1
export const BID = 2
export type PriceType = BidRequest['priceType']

/** When the service places a bid, in minutes before the end; 0 is at once. */
export const momentsOf = ({ beforeEndMinutes }: Auction['info']) =>
  [0, ...beforeEndMinutes.filter(Boolean)].map(value => ({
    value,
    name: value ? text('v2.bidding1', { num: value }) : i18n.v2.bidding2,
  }))

export function bidRequestOf(
  { product, info }: Auction,
  priceType: PriceType,
  offer: { myPrice: string; beforeEndMinute: number },
): BidRequest {
  const isBid = priceType === BID
  const { sellerInfo } = info
  // Text that isn't a number becomes a myPrice of 0, which refusalOf turns down. For a bid, price
  // is the current price to beat; for buying now, both prices come from the auction.
  return {
    siteId: product.storeId,
    attribute: null,
    priceType,
    beforeEndMinute: isBid ? offer.beforeEndMinute : '',
    count: 1,
    link: product.url,
    myPrice: Number(isBid ? offer.myPrice : info.buyNowPrice) || 0,
    price: isBid ? info.currentPrice : info.buyNowPrice,
    siteLogo: product.storelogo,
    sellersId: sellerInfo?.sellerId ?? null,
    sellersName: sellerInfo?.name || null,
  }
}

/** Why a bid can't be placed, in words for the member. */
export function refusalOf({ priceType, myPrice, price }: BidRequest): string | undefined {
  // This also stops buying now when the auction has no such price.
  if (!myPrice) return i18n.v2.bidding35
  const num = Number(price) || 0
  // When buying now the two prices are equal, so without the check of the kind each purchase would
  // be refused.
  if (priceType === BID && myPrice <= num) return text('v2.bidding34', { num })
}

/**
 * The rows that may be shown as yen, if their value consists of digits only.
 */
const amounts = ['domesticShippingFee', 'startingPrice', 'incrementPrice']

/**
 * The order of the labels is the order of the rows.
 */
const rowsOf = (info: AuctionInfo, labels: Partial<Record<keyof AuctionInfo, string>>): InfoRow[] =>
  Object.entries(labels).map(([keyName, label]) => {
    // An empty text or the number 0 is shown as a dash too, but the text '0' stays.
    const value = String(info[keyName as keyof AuctionInfo] || '-')
    // Some come as texts.
    return { keyName, label, value, isYen: amounts.includes(keyName) && /^\d+$/.test(value) }
  })

export const productRows = (info: AuctionInfo) =>
  rowsOf(info, {
    useStatus: i18n.v2.bidding20,
    originLocation: i18n.v2.bidding21,
    domesticShippingFee: i18n.v2.bidding19,
    shippingMethod: i18n.v2.bidding22,
    shippingTime: i18n.v2.bidding23,
  })

/** The times as the member's own clock shows them. */
export const auctionRows = ({ startTime, endTime, ...info }: AuctionInfo) =>
  rowsOf(
    { ...info, startTime: serverMoment(startTime), endTime: serverMoment(endTime) },
    {
      auctionId: i18n.v2.bidding24,
      manufacturerOrBrand: i18n.v2.bidding25,
      productQuantity: i18n.v2.bidding26,
      autoExtension: i18n.v2.bidding27,
      earlyTermination: i18n.v2.bidding28,
      startingPrice: i18n.v2.bidding29,
      incrementPrice: i18n.v2.bidding30,
      startTime: i18n.v2.bidding31,
      endTime: i18n.v2.bidding32,
    },
  )
