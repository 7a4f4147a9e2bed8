import type { LegacyReply } from '@/request/legacy'
import { anyCode, get, type Value } from './wrapper'

/** One page of a store's design. */
export interface StoreDesign extends Partial<LegacyReply> {
  Name?: string
  TotalPage?: number
  /** The parts of the page. */
  list?: object[] | null
  BackGroundImage?: string
  BackGroundColor?: string
}

export const getStoreInfoForStore = get(
  '?t=GetStoreInfoForStore',
  (id: Value, pageIndex: number) => ({ id, pageIndex }),
  anyCode<StoreDesign>,
)

/** The design of the older home page. */
export const getPurchasePageIndex = get(
  'Purchasing/GetPurchasePageIndex',
  () => ({ app: 0 }),
  anyCode<StoreDesign>,
)
