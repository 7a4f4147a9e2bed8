import { computed, proxyRefs, ref } from 'vue'
import type { SiteInfo } from '@/api/site'
import { $constVars } from '@/common/constVars'
import { visibleSites } from '@/common/globalData'
import { getAllSite } from '@/shared/goods/recommendedSites'
import { useSideData } from './useSideData'

/** The site that is searched: the wanted one, or the first where that isn't known. */
export function useSearchedSite(wanted?: number) {
  const wantedId = ref(wanted)
  const { data: sites, load } = useSideData<SiteInfo[]>(() => getAllSite('quiet'), [])
  const list = computed(() =>
    visibleSites(sites.value).filter(({ id }) => id !== $constVars.site_id_buyforme),
  )
  const current = computed(() => list.value.find(({ id }) => id === wantedId.value) ?? list.value[0])

  return proxyRefs({
    list,
    current,
    id: computed(() => current.value?.id ?? wantedId.value ?? $constVars.site_id_mercari),
    load,
    choose: ({ id }: SiteInfo) => (wantedId.value = id),
  })
}
