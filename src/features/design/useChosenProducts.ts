import { ref, shallowRef, watch } from 'vue'
import type { SelfProductSummary } from '@/api/product'
import type { Id } from '@/api/wrapper'
import { newest } from '@/common/waiting'
import { chosenIds, fetchChosen } from './chosenProducts'
import type { ChosenIds, DesignItem } from './design'

/** For these kinds, the server chooses products when the designer has chosen none. */
const asksForNone = ['prolist1']
/** After a failure these kinds show nothing, and not the last products. */
const emptiesOnFailure = ['prolist2', 'prolist4']

/** The products of a block. They are loaded again for each new design. */
export function useChosenProducts(item: () => DesignItem<ChosenIds>) {
  const products = shallowRef<SelfProductSummary[]>([])
  const isLoading = ref(false)
  const load = newest(
    async (type: string, ids: Id[]) =>
      ids.length || asksForNone.includes(type) ? await fetchChosen(ids) : [],
    found => (products.value = found),
  )

  async function loadChosen(type: string, ids: Id[]) {
    isLoading.value = true
    try {
      await load(type, ids)
    } catch (error) {
      if (emptiesOnFailure.includes(type)) products.value = []
      throw error
    } finally {
      isLoading.value = false
    }
  }

  watch(
    item,
    ({ type, cont: { ids } }) => (Array.isArray(ids) ? loadChosen(type, chosenIds(ids)) : undefined),
    { immediate: true },
  )
  return { products, isLoading }
}
