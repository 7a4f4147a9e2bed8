import { CheckLogin } from '@/common/legacyReply'
import { labelsOf, listOf } from '@/common/reading'
import { HandledReply } from '@/request/failures'
import { $dhttp, type LegacyReply } from '@/request/legacy'
import { making } from '../making'
import type { ProductSummary } from '../product'
import {
  allFields,
  anyCode,
  checked,
  get,
  nothing,
  orReject,
  orSilence,
  post,
  record,
  type Value,
} from './wrapper'

/** Only the search sends them. */
type Discount = Pick<
  ProductSummary,
  'minpriceold' | 'minpriceshow' | 'minpriceshowold' | 'iscan' | 'discount'
>

export interface LegacyProduct
  extends Omit<ProductSummary, 'storeId' | 'isEsProduct' | keyof Discount>, Partial<Discount> {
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

export interface LinkedVariant {
  /** One choice for each axis. */
  info?: { name: string; value: string }[] | null
  price?: number
  image?: string
  /** Whether it can be bought. */
  enable?: boolean | number
}

/** The buyer's fee: a share of the price between two bounds. */
export interface FeeRule {
  CommissionRate?: number
  CommissionMin?: number
  CommissionMax?: number
}

export interface PurchasingInfo extends Partial<LegacyReply>, FeeRule {
  SiteName?: string
  SitePicture?: string
  SiteDetail?: string
  /** The terms, in HTML. */
  AttentionConts?: string
  DistributionGuaranteeList?: { ID: number; Name: string; Price: number; Detail?: string }[] | null
  /** The product, where it is known. */
  ItemList?: {
    title?: string
    storename?: string
    axis?: { name?: string; values?: string[] | null }[] | null
    param?: LinkedVariant[] | null
  } | null
}

export interface LinkedItem {
  tempcart: string
  carttype: 1
  back: 1
  num: number
  /** The name of the site. */
  site: string
  name: string
  attribute: string
  picture: string
  price: number
  /** The chosen guarantee; -1 for none. */
  sureid: number
  /** How many percent more the goods may cost. */
  floatpricerate: number
  sitelink: string
}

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
 * Searches as the member whose token the caller gives, otherwise as a visitor. For a frozen account the message of
 * the failure is JSON that says so.
 */
export async function getGoodsList(search: Parameters<typeof searchFields>[0]): Promise<LegacyProducts> {
  const response = await $dhttp.get<LegacyReply & { IsFrozen?: number; products?: SentProduct[] | null }>(
    'Elasticsearch/GetData2',
    searchFields(search),
  )
  const { IsFrozen, msg } = response.data
  if (CheckLogin(response)) throw new HandledReply(IsFrozen === 1 ? JSON.stringify({ IsFrozen, msg }) : msg)
  const reply = orSilence<LegacyProducts>(response)
  return { ...reply, products: listOf(response.data.products).map(readProduct) }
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
/** What the service finds out about a product's page at a shop; only code 1 says that it knows the product. */
export const getPurchasingInfo = get(
  'Purchasing/GetPurchasingInfo',
  record({}, 'producturl'),
  anyCode<PurchasingInfo>,
)

/** These put the goods behind a link into the cart; the second one is for ordering at once. */
const linked = (command: string) =>
  making(
    'cart',
    post(command, (item: LinkedItem) => ({ ...item }), checked(anyCode<LegacyReply>)),
  )
export const addLinked = linked('?t=CartPlus')
export const buyLinked = linked('?t=FastAdd')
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
