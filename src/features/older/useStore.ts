import { ref, shallowRef } from 'vue'
import { getStoreInfoForStore, type StoreDesign } from '@/api/legacy/stores'
import { onUnload } from '@/container/hooks'
import { type DesignPage, readOlderDesign } from '@/features/design/design'

/** After so many empty pages in a row the store ends, so that a server with a fault isn't asked for ever. */
const EMPTY_PAGES = 5

/** A store's design, which is loaded page by page. After a failure the pages so far are shown. */
export function useStore(id: string) {
  const model = shallowRef<DesignPage>()
  const hasFailed = ref(false)
  const isEmpty = ref(false)
  let isGone = false
  onUnload(() => (isGone = true))

  function add(page: StoreDesign) {
    const design = readOlderDesign(page)
    model.value = { ...design, ...model.value, list: [...(model.value?.list ?? []), ...design.list] }
    return design.list.length
  }

  async function load() {
    hasFailed.value = false
    try {
      for (let pageIndex = 1, last = 1, empty = 0; pageIndex <= last && !isGone; pageIndex++) {
        const page = await getStoreInfoForStore(id, pageIndex)
        empty = add(page) ? 0 : empty + 1
        last = empty < EMPTY_PAGES ? Number(page.TotalPage) || 0 : 0
      }
      isEmpty.value = !model.value?.list.length
    } catch (error) {
      hasFailed.value = !model.value
      throw error
    }
  }
  return { model, hasFailed, isEmpty, load }
}
