import type { LegacyReply } from '@/request/legacy'
import { making } from '../making'
import { anyCode, get, post, record, type Value } from './wrapper'

/** What the member can draw with: free draws, those of an event, and those that cost coins. */
export interface DrawCounts extends LegacyReply {
  FreeCount: Value
  ActiveCount: Value
  InteCount: Value
}

/** The wheel, with a name of each sector in Chinese and in English. */
export interface OlderWheel extends DrawCounts {
  list?: { Name: string; UKName: string }[]
}

/** 1 won in the sector with this number, from 1; 0 refused, and `msg` says why. */
export interface OlderPrize extends DrawCounts {
  OrderID: Value
}

export interface DrawRecords extends LegacyReply {
  list?: { PrizeName: string; PrizeUKName: string; AddTime: string }[]
}

/** Which draw is used up. */
export const DrawKind = { free: 0, coins: 1, event: 2 } as const
export type DrawKind = (typeof DrawKind)[keyof typeof DrawKind]

export const lotteryDataInit = post('?t=LotteryDataInit', record({ Type: 0 }), anyCode<OlderWheel>)
export const getRandPrize = making(
  'draws',
  get('?t=GetRandPrize', (LotteryType: DrawKind) => ({ Type: 0, LotteryType }), anyCode<OlderPrize>),
)
export const getLotteryRecord = post(
  '?t=GetLotteryRecord',
  record({ curr: 1, limit: 9999, Type: 0 }),
  anyCode<DrawRecords>,
)
/** Reports a shared card, which brings free draws. */
export const lotteryShare = post(
  '?t=LotteryShare',
  record({ Type: 0 }),
  anyCode<LegacyReply & { ZhuanPanCount?: Value }>,
)
