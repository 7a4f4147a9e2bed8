import type { PointRecord } from '@/api/point'
import { amountOf } from '@/common/price'
import { listOf } from '@/common/reading'
import { getFormattedDate, readServerTime } from '@/common/time'
import { words } from './words'

/** A change of the number of coins, in the same form for all sources. */
export interface CoinRecord {
  title: string
  /** Coins gained, or spent when it is less than 0. */
  amount: number
  createTime: string
}

type Reply =
  PointRecord[] | { records?: PointRecord[] | null; list?: PointRecord[] | null } | null | undefined

export const recordsIn = (reply: Reply): PointRecord[] =>
  listOf(Array.isArray(reply) ? reply : (reply?.records ?? reply?.list))

/** The local time without seconds. A text that is no time stays as it is. */
export function coinTime(time: number | string | undefined): string {
  if (!time) return ''
  const moment = /[T-]/.test(String(time)) ? readServerTime(time)?.getTime() : Number(time)
  const shown = getFormattedDate(moment ?? NaN, true)
  return shown ? shown.slice(0, 16).replaceAll('-', '.') : String(time)
}

export const readCoinRecord = (record: PointRecord): CoinRecord => ({
  title: record.description || record.title || record.remark || record.reason || words.change,
  amount: Number(record.pointAmount || record.amount || record.changeAmount) || 0,
  createTime: coinTime(record.createTime || record.createdAt || record.createDate || record.time),
})

export const signedAmount = (amount: number) => (amount > 0 ? '+' : '') + amountOf(amount)
