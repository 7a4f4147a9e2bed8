import { getRecommendAllSiteApi, type SiteInfo } from '@/api/site'
import { listOf } from '@/common/reading'
import type { Manner } from '@/api/wrapper'
import { appConfig } from '@/request/config'

let lastSites: SiteInfo[] = []

/** What the last page was told that asked for the sites, for pages that can't wait. */
export const knownSites = () => lastSites

/** The sites that the service recommends, by their names in the member's language. */
export async function getAllSite(manner?: Manner): Promise<SiteInfo[]> {
  const { data } = await getRecommendAllSiteApi(undefined, manner)
  return (lastSites = listOf(data).map(site => ({
    ...site,
    id: Number(site.id),
    name: appConfig.showResult(site, 'name'),
  })))
}

/** The ids of the sites whose goods are single pieces: their quantity can't be changed. */
export const singlePieceSites = (sites: SiteInfo[]) =>
  new Set(sites.filter(site => site.addCartRestriction).map(site => site.id))
