import type { PricedOrder } from './order'
import type { ListPage, PageQuery } from './paged'
import type { NewPayment } from './pay'
import type { AuctionInfo } from './product'
import { making } from './making'
import { fillPath, type Id, post } from './wrapper'

/** A bid on its way from the auction page to the server. */
export interface BidRequest {
  siteId: number
  attribute: null
  /** 1 buys at once, 2 bids. */
  priceType: 1 | 2
  /** 0 bids now; empty when the goods are bought at once. */
  beforeEndMinute: number | ''
  count: number
  link: string
  /** Yen that the member offers. */
  myPrice: number
  /** Yen that the goods cost now. */
  price: number
  siteLogo: string
  sellersId: string | null
  sellersName: string | null
}

/** The bid as the server has read it. All of it is sent back when the bid is placed. */
export interface AcceptedBid extends Pick<AuctionInfo, 'productImages' | 'productTitle'> {
  siteLogo: string
  myPrice: number
  count: number
}

export interface PricedBid extends PricedOrder {
  dpInfo: AcceptedBid
}

export interface BidOrderProduct {
  productId: Id
  siteId: number
  isEsProduct: boolean
  link: string
  /** Addresses of pictures, joined by commas. */
  cover: string
  name: string
  count: number
  priceType: 1 | 2
  /** Yen. */
  buyNowPrice: number
  currentPrice: number
  /** What the member offered. */
  priceOld: number
  /** 1 not started, 2 running, 3 ended. */
  dpStatus: number
  /** Beijing time. */
  endTime: string
}

export interface BidOrder {
  id: number
  sn: string
  /** 1 waits for payment, 2 bidding, 3, 5 and 6 won, 4 lost, 7 cancelled. */
  status: number
  createTime: string
  remark?: string
  beforeEndMinute?: number
  /** Beijing time. */
  paymentExpireTime?: string
  paidStatus: number
  synStatus: number
  products: BidOrderProduct[]
}

export interface BidOrderPage extends ListPage<BidOrder> {
  pageNum: number
  total: number
}

export const dpPreCreateApi = post<PricedBid, BidRequest>('/app/dp/preCreate')
export const createDPOrderApi = making(
  'bids',
  post<NewPayment, BidRequest & { dpInfo: AcceptedBid }>('/app/dp/createDPOrder'),
)
export const dpOrderListApi = post<BidOrderPage, PageQuery & { status: string[] }>('/app/dp/listDetail')
export const dpPayOrderApi = (id: Id) => post<NewPayment>(fillPath('/app/dp/payOrder/{id}', { id }))()
export const dpCancelOrderApi = making('bids', (order: { id: Id; key?: string }) =>
  post(fillPath('/app/dp/cancelOrder/{id}', order))(order),
)
