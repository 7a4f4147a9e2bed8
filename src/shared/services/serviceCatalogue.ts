import { type ServiceFee, serviceFeeListApi } from '@/api/serviceFee'
import type { Manner } from '@/api/wrapper'
import { listOf, withCodes } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { windowStorage } from '@/container/storage'
import { appConfig } from '@/request/config'
import { words } from './words'
import type { Localised } from '@/request/languages'

/** A service as the page that explains it needs it. */
type DescribedService = Pick<ServiceFee, 'id' | 'discountPrice' | keyof Localised<'name' | 'description'>>

const suffixes = { zh: '', en: 'En', jp: 'Jp' } as const

/**
 * A service's text in the language of the page. Unlike for names of goods and sites, no other language is used
 * instead.
 */
export const serviceText = (service: DescribedService, field: 'name' | 'description'): string =>
  service[`${field}${suffixes[appConfig.CU_LANG_New]}`] ?? ''

/** The photo services for goods, single ones and whole packages alike. */
export async function getServiceFee(manner?: Manner): Promise<ServiceFee[]> {
  const { data } = await serviceFeeListApi({ attribute: 1, type: 1 }, manner)
  return listOf(data).map(service => ({
    ...withCodes(service, 'mode'),
    name: appConfig.showResult(service, 'name'),
  }))
}

const KEY = 'currentServiceData'

/** Opens the page that explains services; it finds them in storage. */
export function openServiceDescription(services: DescribedService[]) {
  windowStorage.write(KEY, services)
  if (!pages.push('/dedidi/pages/order/components/step/service')) $toastUtils.tips(words.noPage)
}

/** The services that the page should explain. */
export function getServiceData(): DescribedService[] {
  const services = windowStorage.read<DescribedService[]>(KEY)
  if (Array.isArray(services)) return services
  $toastUtils.tips(services ? words.unreadable : words.noServices)
  return []
}
