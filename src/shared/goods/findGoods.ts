/*
 * Fetches one page of products through one of two search calls, chosen by site, and brings both
 * replies into the same form for paging.
 */
import {
  getProductListApi,
  getSelfProductListApi,
  type ProductQuery,
  type SelfProductQuery,
} from '@/api/product'
import type { Manner } from '@/api/wrapper'
import type { Batch } from '@/components/usePaging'
import { OWN_CATALOGUE } from '@/common/constVars'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import type { Product } from './productCards'

/** One page of what a site sells. The own catalogue has a search call of its own. */
export async function findGoods(
  query: ProductQuery,
  ofCatalogue: SelfProductQuery = { isCommend: true },
  manner?: Manner,
): Promise<Batch<Product>> {
  const { page, pageSize, classId, siteId } = query
  // `ofCatalogue` is spread last, so its fields win over the defaults before it. For other sites
  // it has no effect.
  const { data } =
    Number(siteId) === OWN_CATALOGUE
      ? await getSelfProductListApi(
          {
            ...query,
            areaId: appConfig.currency || 6,
            goodType: 1,
            isNew: 1,
            pageNum: page,
            categoryId: classId ?? '',
            ...ofCatalogue,
          },
          manner,
        )
      : await getProductListApi(query, manner)
  const items = listOf<Product>(data?.list)
  // Without `hasNext` a full page means that more may follow: with a page size of 20, 20 items say
  // yes and 19 say no.
  return { items, hasMore: data?.hasNext ?? items.length >= pageSize }
}
