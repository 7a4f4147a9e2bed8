import { getSelfProductListApi, type SelfProductSummary } from '@/api/product'
import type { Id } from '@/api/wrapper'
import { OWN_CATALOGUE } from '@/common/constVars'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

/** The ids that a designer chose, without the empty places. */
export const chosenIds = (ids: unknown): Id[] => (Array.isArray(ids) ? ids.filter(Boolean) : [])

/** Products of the own catalogue, in the server's order. */
export async function fetchChosen(saleIds: Id[]): Promise<SelfProductSummary[]> {
  const query = {
    areaId: appConfig.currency || 6,
    saleIds,
    pageNum: 1,
    pageSize: 999,
    showSignMoney: 1,
    categoryId: '',
    siteId: OWN_CATALOGUE,
    keywords: '',
    sortBy: 1,
  } as const
  // The rest of the page works without them.
  const { data } = await getSelfProductListApi(query, 'quiet')
  // Their page needs only this number.
  return listOf(data?.list).map(product => ({ ...product, id: product.productId }))
}
