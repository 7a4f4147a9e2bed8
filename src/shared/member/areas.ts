import { type AreaEntry, getLoadCurrencyApi } from '@/api/system'
import type { Manner } from '@/api/wrapper'
import { globalData } from '@/common/globalData'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { SettledFailure } from '@/request/failures'

/** The list for builds that are sold in mainland China. */
function asNamedInland(areas: AreaEntry[]): AreaEntry[] {
  const taiwan = globalData.inland && areas.find(({ Name }) => Name === '台湾省')
  return areas.map(area => (area === taiwan ? { ...area, Name: '中国台湾' } : area))
}

/** Some areas have no short name. */
export const areaTitle = ({ UKShortName, Name }: Pick<AreaEntry, 'UKShortName' | 'Name'>) =>
  [UKShortName, Name].filter(Boolean).join(' ')

/** The areas as the phone last got them; none before the first time. */
export const knownAreas = () => listOf(appConfig.currencyList || [])

/** Fetches the areas to which the service ships; the phone keeps them for other pages. The list is never empty. */
export async function fetchAreas(manner?: Manner) {
  const reply = await getLoadCurrencyApi({}, manner)
  const areas = asNamedInland(listOf(reply?.list))
  if (!areas.length) throw new SettledFailure('The areas came without a list')
  appConfig.currencyList = areas
  return { areas, countryid: reply.countryid }
}
