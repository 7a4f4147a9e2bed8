import type { Winner, WheelPrize } from '@/api/marketing'
import type { Id } from '@/api/wrapper'
import { gap, text } from '@/common/i18n'
import { listOf } from '@/common/reading'

const FULL_TURN = 360
const WHOLE_TURNS = 5 * FULL_TURN

/** One list holds the wheel's sectors and, with the time of the draw, what the member has won. */
export const sectorsOf = (prizes: WheelPrize[] | null | undefined) =>
  listOf(prizes).filter(({ raffleTime }) => !raffleTime)
export const wonOf = (prizes: WheelPrize[] | null | undefined) =>
  listOf(prizes).filter(({ raffleTime }) => raffleTime)

/** The angle at which the wheel stops with the prize on top, after turning to the left from its current angle. */
export function stopAngle(rotation: number, sectors: { id: Id }[], prize: Id): number {
  const place = sectors.findIndex(({ id }) => String(id) === String(prize))
  const target = -place * (FULL_TURN / sectors.length)
  const way = (target - (rotation % FULL_TURN)) % FULL_TURN
  return rotation - WHOLE_TURNS + (way > 0 ? way - FULL_TURN : way)
}

const GOODS = 1
const CASH = 2

/** What was won: goods by their name, an amount of money as a coupon, or a number of coins. */
export function prizeText({ awardType, awardName }: Pick<WheelPrize, 'awardType' | 'awardName'>): string {
  if (Number(awardType) === GOODS) return awardName
  return Number(awardType) === CASH
    ? text('turntable.cashTurntable', { variable: awardName })
    : text('turntable.pointTurntable', { pointName: awardName })
}

/**
 * The name of a winner: the first characters of their number. The words are joined without a blank, in English too.
 */
export function winnerLine({ customerId, ...prize }: Winner): string {
  const known = String(customerId ?? '')
  const id = known ? `${known.slice(0, 2)}***` : '--'
  return text('turntable.lotteryRadio', { id: id + gap(), text: gap() + prizeText(prize) })
}

/** From left to right. */
export type Card = 1 | 2 | 3

/** The place of a card at the end: the picked one is in the middle, and the middle one has changed places with it. */
export const placeOf = (card: Card, picked: Card): Card => (card === picked ? 2 : card === 2 ? picked : card)
