import { computed, proxyRefs, ref, shallowRef } from 'vue'
import type { SiteInfo } from '@/api/site'
import { $constVars } from '@/common/constVars'
import { visibleSites } from '@/common/globalData'
import { getAllSite } from '@/shared/goods/recommendedSites'

/** The site that is searched: the wanted one, or the first where that isn't known. */
export function useSearchedSite(wanted?: number) {
  const all = shallowRef<SiteInfo[]>([])
  const wantedId = ref(wanted)
  const list = computed(() => visibleSites(all.value).filter(({ id }) => id !== $constVars.site_id_buyforme))
  const current = computed(() => list.value.find(({ id }) => id === wantedId.value) ?? list.value[0])

  return proxyRefs({
    list,
    current,
    id: computed(() => current.value?.id ?? wantedId.value ?? $constVars.site_id_mercari),
    /** Without the list the wanted site is searched all the same. */
    loaded: getAllSite().then(
      sites => void (all.value = sites),
      () => {},
    ),
    choose: ({ id }: SiteInfo) => (wantedId.value = id),
  })
}
