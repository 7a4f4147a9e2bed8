import { daysIn } from '@/common/calendar'
import { serverDay } from '@/common/time'
import { appConfig } from '@/request/config'
import { languageOf } from '@/request/languages'

/** A month is written "2026-08". */
export const thisMonth = () => serverDay().slice(0, 7)

const partsOf = (month: string) => month.split('-').map(Number) as [year: number, month: number]

export function monthBeside(month: string, step: 1 | -1): string {
  const [year, number] = partsOf(month)
  return new Date(Date.UTC(year, number - 1 + step)).toISOString().slice(0, 7)
}

const SHORT_NAMES = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** The month alone, in a few letters. */
export function monthLabel(month: string): string {
  const [, number] = partsOf(month)
  return appConfig.CU_LANG === 'en' ? SHORT_NAMES[number - 1]! : `${number}月`
}

const format = (options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(languageOf(appConfig.CU_LANG).tag, { ...options, timeZone: 'UTC' })

/** The month and its year, in full. */
export function monthName(month: string): string {
  const [year, number] = partsOf(month)
  return format({ year: 'numeric', month: 'long' }).format(Date.UTC(year, number - 1))
}

/** The weekdays from Sunday on. 1 January 2023 was a Sunday. */
export const weekdayNames = () =>
  Array.from({ length: 7 }, (_, day) => format({ weekday: 'short' }).format(Date.UTC(2023, 0, 1 + day)))

/** The days of a month, written "2026-08-01", and the number of empty places before the first. */
export function daysOf(month: string) {
  const [year, number] = partsOf(month)
  return {
    before: new Date(Date.UTC(year, number - 1)).getUTCDay(),
    days: Array.from(
      { length: daysIn(year, number) },
      (_, index) => `${month}-${String(index + 1).padStart(2, '0')}`,
    ),
  }
}
