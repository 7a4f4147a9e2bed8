/*
 * Typed server calls behind the lists a member builds up: liked products, followed sellers and
 * viewed products. All three lists take the same query and answer the same kind of page, so one
 * piece of paging code can serve them. The last two calls remove entries, either by id and type or
 * all at once.
 */
import type { Localised } from '@/request/languages'
import type { RecordPage } from './paged'
import { get, type Id, post } from './wrapper'

export interface ViewedProduct {
  productId: Id
  siteId: number
  productLink: string
  isEsProduct: boolean
  picture: string
  /** Address of the site's logo. */
  icon: string
  productName: string
  /** Yen. */
  price: number
}

/** A product that the member likes, with the name of its site. */
export interface FavouriteProduct extends ViewedProduct, Localised<'name'> {
  /**
   * Stands beside the inherited `productId`, so the two must not be mixed up.
   */
  id: number
}

export interface FollowedSeller {
  id: number
  merchantId: Id
  siteId: number
  picture: string
  merchantName: string
  ratingsGood: number
  ratingsBad: number
  sellNum: number
}

/**
 * Pages of the history count days, so ten records may hold far more than ten products.
 */
export interface FootprintDay {
  time: string
  histories: ViewedProduct[]
}

export interface FavouritesQuery {
  pageNum: number
  pageSize: number
  /** Oldest first. */
  isAsc: boolean
  /** Empty for all sites. */
  siteId: Id
}

export const mmemberProductCollectListApi = post<RecordPage<FavouriteProduct>, FavouritesQuery>(
  '/app/memberList/memberProductCollectList',
)
export const memberMerchantListApi = post<RecordPage<FollowedSeller>, FavouritesQuery>(
  '/app/memberList/memberMerchantList',
)
export const memberProductBrowseListApi = post<RecordPage<FootprintDay>, FavouritesQuery>(
  '/app/memberList/memberProductBrowseList',
)
/** 1 forgets products, 2 sellers. */
export const batchCancelCollectionApi = get<unknown, { ids: number[]; type: 1 | 2 }>(
  '/app/memberList/batchCancelCollection',
)
/** Always forgets everything. */
export const deleteBrowseHistoryApi = () => get('/app/memberList/deleteBrowseHistory')()
