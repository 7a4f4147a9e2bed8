import type { MemberCentre } from '@/api/legacy/member'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'

/** An advantage of a level: a number between two texts, so that the number can have its own style. */
export interface Reward {
  before: string
  figure: string
  after: string
}

export interface OlderLevel {
  name: string
  isOwn: boolean
  /** The member's points, and the points for the next level. The progress bar is worked out from both. */
  points: number
  nextName: string
  missing: number
  share: number
  rewards: Reward[]
  picture?: string
}

/** The number of pictures for levels. */
const PICTURES = 10

const percentOf = (fraction: number) => String(Number((fraction * 100).toFixed(2)))

export function levelsOf({ IndexExp, Datas }: Pick<MemberCentre, 'IndexExp' | 'Datas'>): OlderLevel[] {
  const points = Number(IndexExp) || 0
  const entries = listOf(Datas)
  return entries.map(({ Level, IsIndex, GivePoint, HandingDiscount }, place) => {
    const next = entries[place + 1]
    const missing = next ? Number(next.Exp) - points : 0
    return {
      name: Level,
      isOwn: Boolean(IsIndex),
      points,
      nextName: next?.Level ?? '',
      missing,
      share: Math.max(0, (100 * points) / (points + missing) || 0),
      rewards: [
        ...(Number(GivePoint) ? [{ before: '', figure: String(GivePoint), after: i18n.midou }] : []),
        ...(Number(HandingDiscount)
          ? [{ before: i18n.handlingFee, figure: `${percentOf(HandingDiscount)}%`, after: i18n.idiscount }]
          : []),
      ],
      picture: place < PICTURES ? `/static/images/dedidi/level/level_icon${place + 1}.png` : undefined,
    }
  })
}

/** The card that is shown first: that of the member's own level. */
export const ownLevel = (levels: OlderLevel[]) =>
  Math.max(
    0,
    levels.findLastIndex(({ isOwn }) => isOwn),
  )
