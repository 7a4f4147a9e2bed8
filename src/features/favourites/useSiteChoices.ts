/*
 * Loads the sites with the page and turns them into choices of text and value, leaving out one
 * fixed site id. The computed list follows both the loaded sites and the texts it reads.
 */
import { computed, shallowRef } from 'vue'
import type { SiteInfo } from '@/api/site'
import type { Id } from '@/api/wrapper'
import { $constVars } from '@/common/constVars'
import { visibleSites } from '@/common/globalData'
import { i18n } from '@/common/i18n'
import { onLoad } from '@/container/hooks'
import { getAllSite } from '@/shared/goods/recommendedSites'

/** The sites for filtering the favourites. The first choice means all sites. */
export function useSiteChoices() {
  const sites = shallowRef<SiteInfo[]>([])
  onLoad(async () => (sites.value = await getAllSite()))

  // The value '' matches the empty siteId of the first view, which stands for all sites.
  return computed<{ text: string; value: Id }[]>(() => [
    { text: i18n.v2.allSite1, value: '' },
    ...visibleSites(sites.value)
      .filter(({ id }) => id !== $constVars.site_id_buyforme)
      .map(({ id, name }) => ({ text: name, value: id })),
  ])
}
