import { CheckLogin } from '@/common/legacyReply'
import { labelsOf } from '@/common/reading'
import { HandledReply } from '@/request/failures'
import { $dhttp, type LegacyReply } from '@/request/legacy'
import type { ProductSummary } from '../product'
import {
  allFields,
  anyCode,
  checked,
  get,
  nothing,
  orReject,
  orSilence,
  orToast,
  post,
  record,
  type Value,
} from './wrapper'

export interface LegacyProduct extends Omit<ProductSummary, 'storeId' | 'isEsProduct'> {
  /** Missing where the server sent nothing readable. */
  param_info?: Record<string, unknown>
}

export interface LegacyProducts extends LegacyReply {
  products: LegacyProduct[]
  endpage: number
}

/** A product as the search sends it. */
export interface SentProduct extends Omit<LegacyProduct, 'labels'> {
  /** JSON of a list. */
  param?: string | null
  /** Joined by bars. */
  labels?: string | null
}

function firstOf(json: string | null | undefined): LegacyProduct['param_info'] {
  try {
    const list: unknown = JSON.parse(json ?? '')
    return Array.isArray(list) ? list[0] : undefined
  } catch {
    return undefined
  }
}

export const readProduct = (sent: SentProduct): LegacyProduct => ({
  ...sent,
  param_info: firstOf(sent.param),
  labels: labelsOf(sent.labels),
})

const searchFields = record({
  curr: 1,
  limit: 10,
  keyword: '',
  site: '',
  classid: '',
  showSignMoney: 0,
  otype: 0,
  fineness: '',
  minprice: '',
  maxprice: '',
  color: '',
  news: '',
  discounts: '',
  sales: '',
  genders: '',
  sizes: '',
  animates: '',
  magisorts: '',
  mikisorts: '',
  others: '',
  membertoken: '',
})

/**
 * Searches as the member whose token the caller gives, else as nobody. The failure of a frozen account says so in
 * its message, which is JSON then.
 */
export async function getGoodsList(search: Parameters<typeof searchFields>[0]): Promise<LegacyProducts> {
  const response = await $dhttp.get<LegacyReply & { IsFrozen?: number; products?: SentProduct[] | null }>(
    'Elasticsearch/GetData2',
    searchFields(search),
  )
  const { IsFrozen, msg } = response.data
  if (CheckLogin(response)) throw new HandledReply(IsFrozen === 1 ? JSON.stringify({ IsFrozen, msg }) : msg)
  const reply = orSilence<LegacyProducts>(response)
  return { ...reply, products: (response.data.products ?? []).map(readProduct) }
}

interface DetailsQuery {
  id: Value
  url?: string
  /** The chosen attributes. */
  attributejson?: object
}
const detailsFields = ({ id, url = '', attributejson = {} }: DetailsQuery) => ({ id, url, attributejson })

export const getDetails3FirstApi = post('Elasticsearch/Details3First', detailsFields, orSilence<LegacyReply>)
export const getDetails3Api = post('Elasticsearch/Details3', detailsFields, orSilence<LegacyReply>)
export const getPurchasingInfo = get(
  'Purchasing/GetPurchasingInfo',
  record({}, 'producturl'),
  orToast<LegacyReply>,
)
export const getHotWords = get('Purchasing/GetPurchaseSearchKeywork', nothing, checked(orReject<LegacyReply>))
export const getQueryItemFinenessApi = get(
  'Purchasing/QueryItemFineness',
  nothing,
  checked(orReject<LegacyReply>),
)

export const getQuerySalerProductsApi = get(
  'Purchasing/QuerySalerProducts',
  record({ salerid: '', maxid: '' }),
  anyCode<LegacyReply>,
)
export const getQuerySalerEvaluationsApi = get(
  'Purchasing/QuerySalerEvaluations',
  record({ salerid: '' }),
  anyCode<LegacyReply>,
)
export const getQuerySalerDetailApi = get(
  'Purchasing/QuerySalerDetail',
  record({ salerid: '' }),
  anyCode<LegacyReply>,
)

export const checkCart = get('Elasticsearch/CheckCart', nothing, checked(orReject<LegacyReply>))
export const getCartListApi = post('?t=CartList1', allFields, checked(orSilence<LegacyReply>))
