import { CheckLogin } from '@/common/legacyReply'
import { words } from '@/common/words'
import { UntoldFailure } from '@/request/failures'
import type { LegacyReply, LegacyResponse } from '@/request/legacy'
import { making } from '../making'
import {
  anyCode,
  checked,
  get,
  orCodeless,
  orSilence,
  post,
  record,
  type Value,
  whole,
  withMessage,
  orToast,
} from './wrapper'

export interface FavouriteProduct {
  id: number | string
  url: string
  image: string
  /** The logo of its marketplace. */
  storelogo: string
  storename: string
  title: string
  minpriceshow: string
}

export interface FavouriteProducts extends LegacyReply {
  products: FavouriteProduct[]
  totalcount: number
  endpage: number
}

export interface FavouriteSellers extends LegacyReply {
  datas: {
    MerchantID: number | string
    Picture: string
    Name: string
    GoodNumber: number
    BadNumber: number
    /** Purchases that the service made there. */
    SuccessNumber: number
  }[]
  totalcount: number
  endpage: number
}

/** What a member looked at on one day. */
export interface HistoryDay {
  DateStr: string
  products: Omit<FavouriteProduct, 'storename'>[]
}

interface FavouritesQuery {
  curr?: number
  limit?: number
  keyword?: string
  /** The `MarkStr` of a site. */
  site?: string
}

const listFields = { curr: 1, limit: 10, orderby: 0, search: '', site: '' }
const productFields = record({ ...listFields, url: '' })
const sellerFields = record(listFields)

export const getCollectList = get(
  'Elasticsearch/GetCollectionList2',
  ({ sort, keyword, ...query }: FavouritesQuery & { sort?: number; url?: string }) =>
    productFields({ ...query, orderby: sort, search: keyword }),
  checked(({ data }: LegacyResponse) => {
    const reply = data as LegacyReply & Partial<FavouriteProducts> & { title?: string | null }
    if (reply.code !== 1) throw new UntoldFailure(reply.title ?? words.systemError)
    return { ...reply, products: reply.products ?? [] } as FavouriteProducts
  }),
)

/** Adds a product to the favourites, or takes some away: `iscollection` 0, ids and addresses joined by commas. */
export const updateCollect = post(
  'Purchasing/SetPurchaseCollection2',
  record(
    { itemname: '', site: '', url: '', minprice: '', siteicon: '', picture: '', iscollection: 1 },
    'itemid',
  ),
  checked(withMessage(whole(orToast<LegacyReply>))),
)

/**
 * Adds a product of the older mall, or removes it again; the server decides. `code` 1 says that it is a favourite
 * now.
 */
export const collectMallProduct = making(
  'favourites',
  post('?t=Collection', record({}, 'id'), checked(anyCode<LegacyReply>)),
)

export const getGetMemberCollectionListApi = get(
  'Purchasing/GetMemberCollectionList',
  ({ keyword, ...query }: FavouritesQuery & { orderby?: number }) =>
    sellerFields({ ...query, search: keyword }),
  checked(orSilence<FavouriteSellers>),
)
export const getSetPurchaseMemberCollectionApi = post(
  'Purchasing/SetPurchaseMemberCollection',
  record({
    iscollection: 0,
    goodnumber: 0,
    badnumber: 0,
    successnumber: 0,
    salerid: '',
    name: '',
    picture: '',
    site: '',
  }),
  checked(orSilence<LegacyReply>),
)

/** Adds a product to the browsing history. */
export const addBrowseRecord = post(
  'Purchasing/SetPurchaseBrowseRecord2',
  (
    itemID: Value,
    itemname: string,
    picture: string,
    url: string = '',
    minprice: Value = '',
    siteicon: string = '',
    platform: Value = '',
  ) => ({ itemID, itemname, picture, url, minprice, siteicon, platform }),
  (response): void => void CheckLogin(response),
)

/** Deletes one entry of the browsing history, or all. */
export const delBrowseRecord = get(
  'Purchasing/DeletePurchaseBrowseRecord',
  (recordID: Value = '', alldel: Value = 1) => ({ recordID, alldel }),
  checked(orToast<LegacyReply>),
)
export const getPurchaseBrowseListApi = get(
  'Elasticsearch/GetPurchaseBrowseList2',
  record({ curr: 1, limit: 10 }),
  checked(orCodeless(orSilence<LegacyReply & { list?: HistoryDay[] | null }>)),
)
