import { making } from './making'
import { type Id, post } from './wrapper'

/** 1 goods, 2 money as a coupon, 3 coins. */
export type PrizeType = 1 | 2 | 3

export interface Prize {
  /** The sector of the wheel. */
  id: Id
  type: PrizeType
  /** The picture of goods. */
  url?: string
  amountMoney?: number
  currencyName?: string
  points?: number
}

/** A sector of the wheel, and what it gave when the member won there. */
export interface WheelPrize {
  id: Id
  awardType: PrizeType
  awardName: string
  raffleTime?: string
}

export interface TurntableInfo {
  /** Draws that are left, gained and used. */
  remainingNumber: number
  totalNum: number
  awardNum: number
  details: { sourceType: string; obtainTime: string; number: number }[]
  /** Clockwise, from the top. */
  awardDetails: WheelPrize[]
}

export interface Winner {
  customerId: Id
  awardType: PrizeType
  awardName: string
}

export const startTurntable = making('spins', post<Prize>('/app/marketing/turntable/prizeDraw'))
export const getTurntableInfo = post<TurntableInfo>('/app/marketing/turntable/getTurntableInfo')
export const getTurntableCarousel = post<Winner[]>('/app/marketing/turntable/getTurntableCarousel')
