const MINUTE = 60_000
const HOUR = 60 * MINUTE
const BEIJING = 8
/** The most digits of a moment in seconds; one in milliseconds has more. */
const SECONDS = 10

const two = (number: number) => String(number).padStart(2, '0')

/** Reads a server's time: Beijing wall-clock time, unless the text names a zone. Any other text gives no date. */
export function readServerTime(text: unknown): Date | undefined {
  if (typeof text !== 'string') return
  const wanted = text
    .trim()
    .replace(' ', 'T')
    .replaceAll('/', '-')
    .replace(/([-T:+])(\d)(?!\d)/g, (_, mark: string, digit: string) => `${mark}0${digit}`)
  const hasZone = /(Z|[+-]\d\d:?\d\d)$/.test(wanted.slice(10))
  const date = new Date(hasZone ? wanted : `${wanted.length > 10 ? wanted : `${wanted}T00:00:00`}+08:00`)
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** The moment of a server's time in milliseconds, for `getFormattedDate`. */
export const convertTToTimestamp = (text: unknown) => readServerTime(text)?.getTime() ?? NaN

/** A moment as the member's own calendar and clock show it. */
export function getFormattedDate(timestamp: number, hasTime = false): string {
  const date = new Date(timestamp)
  if (Number.isNaN(timestamp)) return ''
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-')
  return hasTime
    ? `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`
    : day
}

const DAY = /^\d{4}[-/]\d\d?[-/]\d\d?$/

/**
 * A time of the server on the member's own clock. Numbers are seconds or milliseconds. A day without a time stays the
 * same everywhere, and any other text is shown as it came.
 */
export function serverMoment(time?: string | number | null): string {
  const text = String(time ?? '')
  if (DAY.test(text)) return text
  const unit = text.length <= SECONDS ? 1000 : 1
  const moment = /^\d{9,}$/.test(text) ? Number(text) * unit : convertTToTimestamp(text)
  return getFormattedDate(moment, true) || text
}

/** The same without the seconds, for lists. */
export const serverMinute = (time?: string | number | null) =>
  serverMoment(time).replace(/(:\d\d):\d\d$/, '$1')

/** A date whose fields show the current time at an offset from UTC, in hours. */
export function getZoneTime(offset: number): Date {
  const now = new Date()
  return new Date(now.getTime() + now.getTimezoneOffset() * MINUTE + offset * HOUR)
}

/** Today's date for the server, in Beijing: "2026-08-01". In the evening in Europe that is already tomorrow. */
export const serverDay = () => new Date(Date.now() + BEIJING * HOUR).toISOString().slice(0, 10)

/** Takes a date whose fields are Beijing wall-clock time, and answers that moment. */
export const dateBJtoLocal = (beijing: Date) =>
  new Date(beijing.getTime() - beijing.getTimezoneOffset() * MINUTE - BEIJING * HOUR)

/** The span between two moments, for countdowns. */
export function getTimeDifference(from: number, to: number) {
  const minutes = Math.max(0, Math.floor((to - from) / MINUTE))
  return { days: Math.floor(minutes / 1440), hours: Math.floor(minutes / 60) % 24, minutes: minutes % 60 }
}

/** Fills the first y, m, d, h, i and s of a pattern from the wall-clock time that a text names. */
export function timeToString(text: unknown, pattern: string): string {
  if (typeof text !== 'string') return ''
  const [year, month = 1, day = 1, ...clock] = (text.match(/\d+/g) ?? []).map(Number)
  if (year === undefined) return ''
  const [hours = 0, minutes = 0, seconds = 0] = clock
  const parts = {
    y: String(year),
    m: two(month),
    d: two(day),
    h: two(hours),
    i: two(minutes),
    s: two(seconds),
  }
  return Object.entries(parts).reduce((result, [letter, value]) => result.replace(letter, value), pattern)
}
