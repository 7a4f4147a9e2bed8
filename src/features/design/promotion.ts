import { onScopeDispose, ref } from 'vue'
import { i18n } from '@/common/i18n'
import { words } from './words'

/** A product that a designer put on offer for a while. The times are wall-clock times of the phone's own zone. */
export interface Promotion {
  PromotionStart?: string
  PromotionEnd?: string
}

const SECOND = 1000
const DAY = 24 * 60 * 60

/** Not a number where there is no time to read. iPhones read none that ends in parts of a second, or in a Z. */
export const readTime = (text: unknown) =>
  typeof text === 'string'
    ? new Date(
        text
          .trim()
          .replace(/(\.\d+)?Z?$/, '')
          .replaceAll('-', '/')
          .replace('T', ' '),
      ).getTime()
    : Number.NaN

/** Seconds as a clock shows them; its hours may well be more than a day's. */
export const splitSpan = (seconds: number) => ({
  hours: Math.floor(seconds / 3600),
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
})

/** The same on a moment of the day: whole days aren't counted. */
export const splitDay = (milliseconds: number) =>
  splitSpan(Math.max(0, Math.round(milliseconds / SECOND)) % DAY)

/** How long an offer still runs, or how long until it starts; whole days aren't counted. */
export function promotionAt({ PromotionStart, PromotionEnd }: Promotion, now: number) {
  const [start, end] = [readTime(PromotionStart), readTime(PromotionEnd)]
  if (!start || !end) return undefined
  return {
    ...splitDay((start > now ? start : end) - now),
    caption: start > now ? words.startsIn : now < end ? words.endsIn : i18n.hasEnded,
  }
}

/** The present moment, to the second, for as long as the component lives. */
export function useNow() {
  const now = ref(Date.now())
  const timer = setInterval(() => (now.value = Date.now()), SECOND)
  onScopeDispose(() => clearInterval(timer))
  return now
}
