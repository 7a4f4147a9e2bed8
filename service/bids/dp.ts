/*
 * Answers the app's calls about bids: pricing one, making it, listing, paying and cancelling.
 * `preCreate` only quotes, while `createDPOrder` checks the request again, opens a payment and
 * stores an unpaid bid that points to it. The calls for a stored bid go through `find`, which
 * knows only the caller's own bids. A call that can't be met throws a `Refusal` before it changes
 * the state.
 */
import { AuctionStatus, BidStatus, PayType } from '../../src/api/codes'
import type { AcceptedBid, BidRequest, PricedBid } from '../../src/api/dp'
import type { PageQuery } from '../../src/api/paged'
import type { NewPayment } from '../../src/api/pay'
import { type Caller, type Family, Refusal } from '../frame'
import { type Good, pictureOf, picturesOf } from '../goods/index'
import { feesOf, logoOf } from '../goods/sites'
import type { Account } from '../members/accounts'
import { moneyOf } from '../money'
import { newId, newNumber } from '../numbers'
import { listPage } from '../pages'
import { closePayment, giveBack, openPayment, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import { begin, begunAt } from '../progress/thing'
import type { State } from '../state'
import { AUCTION_SITE, auctionOf, buyNowOf, statusOf } from './auctions'
import { type Bid, isPlaced, priceOfBid } from './rules'
import { bidOrderOf } from './records'

const BUY_AT_ONCE = 1

/** What a bid is for; refuses one that couldn't win. */
function goodFor(state: State, { link, priceType, myPrice }: BidRequest): Good {
  // `auctionOf` throws for a good without an auction, so it is asked only when a good of the
  // auction site has this link.
  const good = state.goods.find(({ url, site }) => url === link && site === AUCTION_SITE)
  const auction = good && auctionOf(state, good.id)
  if (!auction || good.isGone || statusOf(auction) !== AuctionStatus.running)
    throw new Refusal(['Nobody can bid here now', '当前无法出价', '現在は入札できません'])
  if (Number(priceType) === BUY_AT_ONCE) {
    // `buyNowOf` gives 0 once the price has reached the sum for buying at once. With 14000 for
    // buying at once and a current price of 10000, only an offer of exactly 14000 passes; at a
    // price of 14000 none does.
    const buyNow = buyNowOf(auction, good)
    if (buyNow && Number(myPrice) === buyNow) return good
    throw new Refusal(['The price has changed', '价格已变动', '価格が変わりました'])
  }
  // Written as a negation so that an offer that is no number is refused as well. At a price of
  // 5000, 5000 is refused and 5001 passes.
  if (!(Number(myPrice) > good.yen))
    throw new Refusal([
      'Your bid must be above the current price',
      '出价须高于当前价格',
      '現在の価格より高い金額で入札してください',
    ])
  return good
}

const tooLate = new Refusal([
  'This is no longer possible',
  '当前状态无法操作',
  '現在の状態では操作できません',
])

/**
 * Somebody else's bid gets the same answer as one that doesn't exist. The number comes from the
 * path as text, hence the conversion.
 */
function find(state: State, { member }: Account, number: string): Bid {
  const bid = state.bids.find(({ id, owner }) => id === Number(number) && owner === member.id)
  if (!bid) throw new Refusal(['We can’t find this bid', '未找到该竞拍', '入札が見つかりません'])
  return bid
}

const isRunning = (state: State, { product }: Bid) =>
  statusOf(auctionOf(state, product.id)) === AuctionStatus.running

function paymentFor(bid: Bid, area: number): NewPayment {
  const orderSumPrice = priceOfBid(bid)
  return { payOrderSn: bid.payment, orderSumPrice, orderSumPriceShow: moneyOf(area).show(orderSumPrice) }
}

/** Bids on their way to the auction. */
export const dp = (state: State): Family => ({
  'POST /app/dp/preCreate'(request: BidRequest, { area }: Caller): PricedBid {
    const good = goodFor(state, request)
    const [handlingFeesSum, logisticFeesSum, communicationFeesSum] = feesOf(good.site)
    const productSumPrice = Number(request.myPrice) * Number(request.count)
    // Must come to the same sum as `priceOfBid`, which decides what is charged; both add the fees
    // of the auction site once, whatever the count.
    const totalPrice = productSumPrice + handlingFeesSum + logisticFeesSum + communicationFeesSum
    const { currency, rate, amount } = moneyOf(area)
    return {
      productSumPrice,
      handlingFeesSum,
      serviceFeesSum: 0,
      logisticFeesSum,
      communicationFeesSum,
      orderFeeSum: 0,
      rate,
      priceCurrencyShow: currency,
      totalPrice,
      totalPriceShow: amount(totalPrice),
      dpInfo: {
        siteLogo: logoOf(good.site),
        productImages: picturesOf(good),
        productTitle: good.title[2],
        myPrice: Number(request.myPrice),
        count: Number(request.count),
      },
    }
  },

  'POST /app/dp/createDPOrder'(
    request: BidRequest & { dpInfo: AcceptedBid },
    { account: { member }, area },
  ): NewPayment {
    // Checked again, as others may have raised the price since `preCreate`. It comes before
    // `openPayment`, so that a refused bid leaves no payment behind.
    const good = goodFor(state, request)
    const { sn: payment } = openPayment(state, { type: PayType.bid, owner: member.id })
    const bid: Bid = {
      ...begin('bid', newNumber(state), member.id, BidStatus.unpaid),
      id: newId(state),
      payment,
      product: {
        id: good.id,
        siteId: good.site,
        name: good.title[2],
        cover: pictureOf(good),
        link: good.url,
      },
      count: Number(request.count),
      priceType: request.priceType,
      myPrice: Number(request.myPrice),
      beforeEndMinute: Number(request.beforeEndMinute),
    }
    state.bids.push(bid)
    return paymentFor(bid, area)
  },

  'POST /app/dp/listDetail'(query: PageQuery & { status: string[] }, { account }) {
    // The status may be missing, a single text or a list: `'3'` becomes `['3']`, and nothing
    // becomes an empty list, which lets every status through.
    const statuses = [query.status || []].flat()
    // `filter` makes a new array, so sorting the newest to the front leaves the order of
    // `state.bids` alone.
    const bids = state.bids
      .filter(
        ({ owner, status }) =>
          owner === account.member.id && (!statuses.length || statuses.includes(String(status))),
      )
      .sort((one, other) => begunAt(other) - begunAt(one))
    const { list, totalPage } = listPage(bids, query)
    return {
      list: list.map(bid => bidOrderOf(state, bid)),
      pageNum: Number(query.pageNum),
      totalPage,
      total: bids.length,
    }
  },

  'POST /app/dp/payOrder/:id'({ id }: { id: string }, { account, area }): NewPayment {
    const bid = find(state, account, id)
    // Once the auction is over, an unpaid bid can't be paid any more.
    if (bid.status !== BidStatus.unpaid || !isRunning(state, bid)) throw tooLate
    return paymentFor(bid, area)
  },

  /** An unpaid bid is simply removed. A paid one can be taken back, with its key, until it is placed. */
  'POST /app/dp/cancelOrder/:id'({ id, key }: { id: string; key?: string }, { account }) {
    const bid = find(state, account, id)
    const payment = paymentOf(state, bid.payment)
    const isRefund = key === `dp_cancel_refund_${id}`
    // A bid with 5 minutes before the end can be taken back until 5 minutes before the auction
    // ends, and its whole price with the fees comes back. One with 0 counts as placed at once, so
    // after payment it is too late.
    if (bid.status === BidStatus.unpaid) closePayment(state, payment)
    else if (bid.status === BidStatus.bidding && !isPlaced(state, bid) && isRefund)
      giveBack(state, payment, priceOfBid(bid))
    else throw tooLate
    move(state, bid, BidStatus.cancelled)
  },
})
