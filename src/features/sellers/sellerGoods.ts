import { bySiteIdAndMerchantIdApi, type MerchantQuery, type SellerProduct } from '@/api/merchant'
import type { ProductSummary } from '@/api/product'
import { listOf } from '@/common/reading'
import type { Batch } from '@/components/usePaging'

const withSold = 2

/** Here the prices in the member's currency have other names. */
const inUsualNames = (product: SellerProduct): ProductSummary => ({
  ...product,
  minpriceshow: product.minpriceUnit,
  minpriceshowold: product.minpriceoldUnit,
})

/** Loads a seller's goods page by page. Each answer says where the next page begins. The last one doesn't. */
export function sellerGoods(seller: MerchantQuery) {
  const starts = ['']
  return async (page: number): Promise<Batch<ProductSummary>> => {
    const maxId = starts[page - 1]!
    const { data } = await bySiteIdAndMerchantIdApi({ ...seller, maxId, status: withSold })
    starts[page] = (data?.HasNext && data.MaxId) || ''
    return { items: listOf(data?.Data).map(inUsualNames), hasMore: starts[page] !== '' }
  }
}
