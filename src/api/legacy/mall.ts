import type { LegacyReply } from '@/request/legacy'
import { anyCode, checked, get, nothing, record } from './wrapper'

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
  /** Said of what leaves the warehouse at once. */
  Shipping48?: string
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
