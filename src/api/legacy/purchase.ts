import type { LegacyReply } from '@/request/legacy'
import { making } from '../making'
import type { Id } from '../wrapper'
import { anyCode, checked, post, record, type Value } from './wrapper'

/** What a combination of attributes costs, as one sum and as its currency and amount. */
interface CombinationPrices {
  price: number
  priceshow: string
  priceshowsign: string
  priceshowprice: string
  oldprice: number
  /** Above 0 while a promotion runs; what follows belongs to it. */
  ActivePrice: number
  ActivePriceShow?: string
  ActivePriceShowSign?: string
  ActivePriceShowPrice?: string
}

interface CombinationFacts extends CombinationPrices {
  /** Pieces left. */
  number: number
  /** 1: leaves the warehouse within two days. */
  isHaveStock: number
  picture?: string
  /** What the combination is called. */
  attr: string
}

export interface Combination extends CombinationFacts {
  id: Id
  /** The ids of its values, one of each level in their order: "101,203". */
  classarr: string
}

export interface AttributeValue {
  id: Id
  name: string
}

export interface AttributeLevel {
  id: Id
  name: string
  /** The chosen value. */
  choose?: Id
  child: AttributeValue[]
}

/** How a product of the older mall is bought. */
export interface ProductBuyInfo extends LegacyReply {
  id: Id
  ColumnID: number
  /** Its category. */
  parid: number
  picture: string
  /** 1 where something is to be chosen. */
  HaveAttribute: number
  attlist?: AttributeLevel[] | null
  attdatas?: Combination[] | null
  /** With two levels: the combinations that each value of the second one has, by its place. */
  attsdatas?: Combination[][] | null
  /** The combination that the server proposes. */
  attbuying?: CombinationFacts & { attid: Id }
  /** The most pieces of one order; 0 without a limit. */
  LimtOrderBuy?: number
  /** 0: can't be sent back. */
  IsCanReturn?: number
  /** What buyers have to know then. */
  MeitongTips?: string
  /** Kilograms. */
  Weight?: number
  PlaceName?: string
  Shipping828?: string
  /** Of presales. */
  DepositMoneyShow?: string
  DepositEndTime?: string
  FinalPayStartTime?: string
  /** There while the product belongs to a gift offer. */
  FullList?: unknown
}

export const getProductBuy = post(
  '?t=GetProductBuyTest',
  (id: Value) => ({ id }),
  checked(anyCode<ProductBuyInfo>),
)

/** Orders a presale; its `key` is the order. Code 2 says that there is one already. */
export const depositDown = making(
  'orders',
  post('?t=DepositDown', record({}, 'id', 'attid', 'num'), checked(anyCode<LegacyReply<Id>>)),
)
