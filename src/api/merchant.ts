import type { ProductSummary } from './product'
import { get, type Id } from './wrapper'

/** Who sells at which site. */
export interface MerchantQuery {
  merchantId: Id
  siteId: Id
}

export interface SellerRecord {
  id: Id
  picture: string
  merchantName: string
  ratingsGood: number
  ratingsBad: number
  sellNum: number
  /** HTML. */
  introduction: string
  /** The member follows the seller. */
  isCurrentCollection: boolean
}

/** Here the prices in the member's currency have other names. */
export interface SellerProduct extends Omit<ProductSummary, 'minpriceshow' | 'minpriceshowold'> {
  minpriceUnit: string
  minpriceoldUnit: string
}

export interface SellerProducts {
  Data?: SellerProduct[]
  HasNext?: boolean
  /** Where the next page begins. */
  MaxId: string
}

export interface SellerRating {
  Picture: string
  Name: string
  Evaluations: string
  EvaluationsTime: string
}

export const getBySiteIdAndMerchantIdApi = get<SellerRecord, MerchantQuery>(
  '/app/merchant/getBySiteIdAndMerchantId',
)
export const bySiteIdAndMerchantIdApi = get<
  SellerProducts,
  MerchantQuery & { maxId: string; status: number }
>('/app/merchant/product/bySiteIdAndMerchantId')
export const ratingsBySiteIdAndMerchantIdApi = get<{ Data?: SellerRating[] }, MerchantQuery>(
  '/app/merchant/ratings/bySiteIdAndMerchantId',
)
