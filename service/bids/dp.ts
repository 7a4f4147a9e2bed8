import { AuctionStatus, BidStatus, PayType } from '../../src/api/codes'
import type { AcceptedBid, BidRequest, PricedBid } from '../../src/api/dp'
import type { NewPayment } from '../../src/api/pay'
import { type Caller, type Family, Refusal } from '../frame'
import { type Good, pictureOf, picturesOf } from '../goods/index'
import { feesOf, logoOf } from '../goods/sites'
import { moneyOf } from '../money'
import { newId, newNumber } from '../numbers'
import { openPayment } from '../payments/payments'
import { begin } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import { type Bid, priceOfBid } from './bids'

const BUY_AT_ONCE = 1

/** What a bid is for; refuses one that couldn't win. */
function goodFor(state: State, { link, priceType, myPrice }: BidRequest): Good {
  const good = state.goods.find(({ url, isGone }) => url === link && !isGone)
  if (!good) throw new Refusal(['This auction is over', '该竞拍已结束', 'このオークションは終了しました'])
  if (Number(priceType) !== BUY_AT_ONCE && Number(myPrice) <= good.yen)
    throw new Refusal([
      'Your bid must be above the current price',
      '出价须高于当前价格',
      '現在の価格より高い金額で入札してください',
    ])
  return good
}

/** Bids on their way to the auction. */
export const dp = (state: State): Family => ({
  'POST /app/dp/preCreate'(request: BidRequest, { area }: Caller): PricedBid {
    const good = goodFor(state, request)
    const [handlingFeesSum, logisticFeesSum, communicationFeesSum] = feesOf(good.site)
    const productSumPrice = Number(request.myPrice) * Number(request.count)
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
    const good = goodFor(state, request)
    const { sn: payment } = openPayment(state, { type: PayType.bid, owner: member.id })
    const [handling, shipping, writing] = feesOf(good.site)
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
      fees: handling + shipping + writing,
      beforeEndMinute: Number(request.beforeEndMinute),
      isPlaced: false,
      currentPrice: good.yen,
      auction: { status: AuctionStatus.running, endsAt: Date.now() + days },
    }
    state.bids.push(bid)
    const orderSumPrice = priceOfBid(bid)
    return {
      payOrderSn: payment,
      orderSumPrice,
      orderSumPriceShow: moneyOf(area).show(orderSumPrice),
    }
  },
})
