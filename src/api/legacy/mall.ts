import type { LegacyReply } from '@/request/legacy'
import { anyCode, checked, get, nothing, post, record, type Value } from './wrapper'

/** A product of the older mall as its commands send it. */
export interface MallProduct {
  ID: number
  /** In lists by store. */
  id?: number
  /** Its category; 1253 is for adults. */
  ParID?: number
  Name?: string
  ShortName?: string
  /** In front of the name. */
  ProductSign?: string
  Picture?: string
  /** Pieces left; some lists write it small. */
  Number?: number | string
  number?: number | string
  /** Pieces in the warehouse. */
  RealNumber?: number
  ActivePrice?: number
  ActivePriceShow?: string
  PriceShow?: string
  OldPriceShow?: string
  /** "¥ 120", in rankings. */
  PiceShow?: string
  /** A list, or JSON of one. */
  Keywords?: string | string[]
  Sales?: number | string
  /** Routes of the app. */
  Url?: string
  P_Url?: string
  /** On the picture. */
  float?: string
  AngleMarkPicture0?: string
  AngleMarkLocation0?: number | string
}

/** One page of products. */
export interface MallPage extends Partial<LegacyReply> {
  /** 0: nothing was found. */
  count?: number
  /** The last page. */
  endpage?: number
  list?: MallProduct[] | null
  /** Text about goods that are sent at once. */
  Shipping48?: string
}

/** One ranking. Its products are in the fields "num0" to "num10". */
export type MallRanking = { Name: string } & Partial<Record<`num${number}`, MallProduct | null>>

/** The current state of a sale: seconds until it ends or the next one begins, and the text for that. */
export interface SaleState<Product> extends Partial<LegacyReply> {
  TimeStamp?: number
  Tips?: string
  prolist?: Product[] | null
}

export interface MallStore {
  ID: number
  Name: string
}

export const getStores = get(
  '?t=GetStores',
  nothing,
  anyCode<Partial<LegacyReply> & { list?: MallStore[] | null }>,
)

/** The goods of a store; its area is always the same. */
export const getStoreRecommend = get(
  '?t=GetStoreRecommend',
  record(
    { curr: 1, limit: 10, cry: 9, keyword: '', isrec: 1, otype: 0, minprice: '', maxprice: '' },
    'StoreID',
  ),
  checked(anyCode<MallPage>),
)

/** What a list of recommended goods is for, and the command that fills it. */
const recommendations = {
  home: 'GetRecommend',
  cart: 'GetCartRecommend',
  orderList: 'GetCartRecommend',
  simPro: 'GetCommoditySimilar',
  recPro: 'GetCommodityRecommend',
  brand: 'GetStoreRecommend',
  hotSale: 'GetHotSales',
}
export type Recommendation = keyof typeof recommendations

const recommendedFields = record({
  IsMinApp: 0,
  ItemID: 0,
  StoreID: 0,
  otype: 0,
  curr: 1,
  limit: 20,
  pid: 0,
  brand: 0,
  keyword: '',
  sids: '',
  pids: '',
  bids: '',
})
export const getRecommended = (kind: Recommendation, query: Parameters<typeof recommendedFields>[0]) =>
  get(`?t=${recommendations[kind]}`, recommendedFields, anyCode<MallPage>)(query)

export const getOptionals = get(
  '?t=GetOptionals',
  nothing,
  anyCode<Partial<LegacyReply> & { list?: MallStore[] | null }>,
)
/** The list is missing after the last page. */
export const getOptionalListByID = get(
  '?t=GetOptionalListByID',
  record({ curr: 1, limit: 20 }, 'OptionalID'),
  anyCode<MallPage>,
)
export const getAllRankList = get(
  '?t=GetAllRankList',
  (ids: string) => ({ ids }),
  checked(anyCode<Partial<LegacyReply> & { ranklist?: MallRanking[] | null }>),
)

const fetchLimit = post(
  '?t=GetLimitTimeStamp',
  (LimitID: Value) => ({ LimitID, IsMinApp: 0 }),
  anyCode<SaleState<unknown>>,
)
export const getLimitTimeStamp = <Product>(id: Value) => fetchLimit(id) as Promise<SaleState<Product>>
