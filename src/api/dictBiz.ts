import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { languageOf, type Localised } from '@/request/languages'
import { get } from './wrapper'

/** The dictionaries that the app asks for. */
export type DictName =
  | 'pay_method'
  | 'search_order_status'
  | 'search_delivery_status'
  | 'dp_order_status_dict'
  | 'subscribe_type'
  | 'fineness'
  | 'small_amount_password_free'
  | 'gold_description'
  | 'turntable_source_type'

/** A code of the server with its label. */
export interface DictEntry extends Localised<'value'> {
  keyValue: string
  /** Free; some dictionaries keep a JSON text here. */
  remark: string
}

const byName = get<DictEntry[], { name: DictName }>('/app/dictBiz/byName')

/**
 * Fetches a dictionary; on request, `value` becomes the label in the member's language, also when that is missing.
 */
export async function getDictBizByNameApi(query: { name: DictName }, isLocalised = false) {
  const reply = await byName(query)
  if (isLocalised) {
    const label = `value${languageOf(appConfig.CU_LANG).suffix}` as const
    for (const entry of listOf(reply.data)) entry.value = entry[label] ?? ''
  }
  return reply
}

/** One value of a search filter. */
export interface SearchChoice extends DictEntry {
  /** The group that it belongs to. */
  keyName: string
}

export const productDictBizApi = get<SearchChoice[]>('/app/dictBiz/list')
