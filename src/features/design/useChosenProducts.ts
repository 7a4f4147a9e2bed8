import { ref, shallowRef, watch } from 'vue'
import { getSelfProductListApi, type SelfProductSummary } from '@/api/product'
import type { Id } from '@/api/wrapper'
import { OWN_CATALOGUE } from '@/common/constVars'
import { listOf } from '@/common/reading'
import { newest } from '@/common/waiting'
import { appConfig } from '@/request/config'
import type { ChosenIds, DesignItem } from './design'

/** The products of the own catalogue that a designer chose, in the server's order; each new design fetches them anew. */
export function useChosenProducts(item: () => DesignItem<ChosenIds>) {
  const products = shallowRef<SelfProductSummary[]>([])
  const isLoading = ref(false)
  const load = newest(getSelfProductListApi, ({ data }) => (products.value = listOf(data?.list)))

  async function loadChosen(ids: Id[]) {
    isLoading.value = true
    try {
      await load({
        areaId: appConfig.currency || 6,
        saleIds: ids.filter(Boolean),
        pageNum: 1,
        pageSize: 999,
        showSignMoney: 1,
        categoryId: '',
        siteId: OWN_CATALOGUE,
        keywords: '',
        sortBy: 1,
      })
    } finally {
      isLoading.value = false
    }
  }

  watch(item, ({ cont: { ids } }) => (Array.isArray(ids) ? loadChosen(ids) : undefined), { immediate: true })
  return { products, isLoading }
}
