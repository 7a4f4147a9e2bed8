import { computed, proxyRefs, shallowRef } from 'vue'
import type { SiteInfo } from '@/api/site'
import { $constVars } from '@/common/constVars'
import { visibleSites } from '@/common/globalData'
import { getAllSite, knownSites } from '@/shared/goods/recommendedSites'
import { useSideData } from './useSideData'

/** The site to search: the wanted one, or the first one if that isn't in the list. */
export function useSearchedSite(wanted?: number) {
  const sites = useSideData<SiteInfo[]>(() => getAllSite('quiet'), knownSites())
  const list = computed(() =>
    visibleSites(sites.data.value).filter(({ id }) => id !== $constVars.site_id_buyforme),
  )
  /** After a search it stays the same, also when the list changes. */
  const current = shallowRef<SiteInfo>()

  return proxyRefs({
    list,
    current,
    id: computed(() => current.value?.id ?? wanted ?? $constVars.site_id_mercari),
    async load() {
      const loading = sites.load()
      if (!list.value.length) await loading
      current.value ??= list.value.find(({ id }) => id === wanted) ?? list.value[0]
    },
    choose: (site: SiteInfo) => (current.value = site),
  })
}
