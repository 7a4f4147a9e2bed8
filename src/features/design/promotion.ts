import { onScopeDispose, ref } from 'vue'
import { i18n } from '@/common/i18n'
import { words } from './words'

/** A product with an offer for some time. The times are in the phone's own time zone. */
export interface Promotion {
  PromotionStart?: string
  PromotionEnd?: string
}

const SECOND = 1000
const DAY = 24 * 60 * 60

/** NaN when the text is no time. iPhones can't read a time that ends in fractions of a second or in "Z". */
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

/** Seconds as hours, minutes and seconds. There may be more than 24 hours. */
export const splitSpan = (seconds: number) => ({
  hours: Math.floor(seconds / 3600),
  minutes: Math.floor(seconds / 60) % 60,
  seconds: seconds % 60,
})

/** The same without whole days. */
export const splitDay = (milliseconds: number) =>
  splitSpan(Math.max(0, Math.round(milliseconds / SECOND)) % DAY)

/** The time until an offer ends, or until it starts, without whole days. */
export function promotionAt({ PromotionStart, PromotionEnd }: Promotion, now: number) {
  const [start, end] = [readTime(PromotionStart), readTime(PromotionEnd)]
  if (!start || !end) return undefined
  return {
    ...splitDay((start > now ? start : end) - now),
    caption: start > now ? words.startsIn : now < end ? words.endsIn : i18n.hasEnded,
  }
}

/** The current time, updated every second while the component exists. */
export function useNow() {
  const now = ref(Date.now())
  const timer = setInterval(() => (now.value = Date.now()), SECOND)
  onScopeDispose(() => clearInterval(timer))
  return now
}
