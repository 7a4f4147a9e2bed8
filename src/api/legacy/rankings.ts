/*
 * Fetches rankings and the sale calendar through `get`. The ids in the two overviews, of rankings
 * and of dates, are what the two detail calls take. Paths without a leading "?" go through
 * `$dhttp`.
 */
import type { LegacyReply } from '@/request/legacy'
import type { SentProduct } from './products'
import { anyCode, checked, get, nothing, record, type Value } from './wrapper'

export interface Ranking {
  ID: number
  Name: string
}

export interface RankedProduct extends SentProduct {
  /** How many members have it among their favourites. */
  collectnumber?: number
}

export interface ReleaseDate {
  ID: number
  /** As it is shown. */
  TimeStr: string
  Name: string
  Picture: string
  /** 1 while the date can't be opened. */
  IsLock: number
}

export interface ReleasedProduct extends SentProduct {
  /** Date and time. */
  saledate: string
}

/**
 * Every named field may be missing or null, whatever the reply's code, so test a list before
 * looping over it.
 */
type Reply<Fields> = LegacyReply & Partial<{ [Name in keyof Fields]: Fields[Name] | null }>

export const getAllRank = get('Purchasing/GetAllRank', nothing, anyCode<Reply<{ ranks: Ranking[] }>>)
export const getRankInfo = get(
  'Purchasing/GetRankInfo',
  (rankid: Value) => ({ rankid }),
  anyCode<Reply<{ HotwordList: string[]; ProductList: RankedProduct[] }>>,
)
export const getSaleCalendar = get(
  'Purchasing/GetSaleCalendar',
  nothing,
  anyCode<Reply<{ list: ReleaseDate[] }>>,
)
/**
 * `{ id: 5 }` sends id 5, curr 1 and limit 10; `{ id: 5, curr: 2 }` asks for page 2.
 */
export const getSaleCalendarProducts = get(
  'Purchasing/GetSaleCalendarProducts',
  record({ curr: 1, limit: 10 }, 'id'),
  checked(anyCode<Reply<{ ProductList: ReleasedProduct[] }>>),
)
