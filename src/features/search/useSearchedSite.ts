import { computed, proxyRefs, shallowRef } from 'vue'
import type { SiteInfo } from '@/api/site'
import { $constVars } from '@/common/constVars'
import { visibleSites } from '@/common/globalData'
import { getAllSite } from '@/shared/goods/recommendedSites'
import { useSideData } from './useSideData'

/** The site that is searched: the wanted one, or the first where that isn't offered. */
export function useSearchedSite(wanted?: number) {
  const sites = useSideData<SiteInfo[]>(() => getAllSite('quiet'), [])
  const list = computed(() =>
    visibleSites(sites.data.value).filter(({ id }) => id !== $constVars.site_id_buyforme),
  )
  /** Once something was searched it stays, whatever the list loses afterwards. */
  const current = shallowRef<SiteInfo>()

  return proxyRefs({
    list,
    current,
    id: computed(() => current.value?.id ?? wanted ?? $constVars.site_id_mercari),
    async load() {
      await sites.load()
      current.value ??= list.value.find(({ id }) => id === wanted) ?? list.value[0]
    },
    choose: (site: SiteInfo) => (current.value = site),
  })
}
