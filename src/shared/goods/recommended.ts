import { getProductListApi } from '@/api/product'
import { listOf } from '@/common/reading'

/** A page of what the service recommends from all sites, for the endless list at the foot of a page. */
export async function fetchRecommended(page: number) {
  const { data } = await getProductListApi({
    page,
    pageSize: 40,
    showSignMoney: 1,
    sortBy: 1,
    recommend: true,
    classId: '',
    siteId: '',
    keywords: '',
  })
  return { items: listOf(data?.list), hasMore: data?.hasNext === true }
}
