import { ref, shallowRef } from 'vue'
import { getStoreInfoForStore, type StoreDesign } from '@/api/legacy/stores'
import { onUnload } from '@/container/hooks'
import { type DesignPage, readOlderDesign } from '@/features/design/design'

/** A store's design, which the server gives page by page. A failure ends it with what has come. */
export function useStore(id: string) {
  const model = shallowRef<DesignPage>()
  const hasFailed = ref(false)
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
      for (let pageIndex = 1, last = 1; pageIndex <= last && !isGone; pageIndex++) {
        const page = await getStoreInfoForStore(id, pageIndex)
        // A server that counts wrongly isn't asked without end.
        last = add(page) ? Number(page.TotalPage) || 0 : 0
      }
    } catch (error) {
      hasFailed.value = !model.value
      throw error
    }
  }
  return { model, hasFailed, load }
}
