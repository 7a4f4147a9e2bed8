import { getRecommendAllSiteApi, type SiteInfo } from '@/api/site'
import { listOf } from '@/common/reading'
import type { Manner } from '@/api/wrapper'
import { appConfig } from '@/request/config'

let records: SiteInfo[] = []

/** The sites as some page has fetched them, for pages that can't wait. Their names are in the member's language. */
export const knownSites = (): SiteInfo[] =>
  records.map(site => ({ ...site, id: Number(site.id), name: appConfig.showResult(site, 'name') }))

/** The sites that the service recommends. */
export async function getAllSite(manner?: Manner): Promise<SiteInfo[]> {
  records = listOf((await getRecommendAllSiteApi(undefined, manner)).data)
  return knownSites()
}

/** The ids of the sites whose goods are single pieces: their quantity can't be changed. */
export const singlePieceSites = (sites: SiteInfo[]) =>
  new Set(sites.filter(site => site.addCartRestriction).map(site => site.id))
