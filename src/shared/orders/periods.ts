import { type CalendarDate, readDate, withinMonth } from '@/common/calendar'
import { i18n } from '@/common/i18n'
import { serverDay } from '@/common/time'

/** How many months back a list of orders may reach; 0 is everything. */
export const periods = [0, 1, 3, 6, 12] as const
export type Period = (typeof periods)[number]

export function periodName(months: Period): string {
  const { month1, month2, month3, month4 } = i18n.v2
  return { 0: i18n.iall, 1: month1, 3: month2, 6: month3, 12: month4 }[months]
}

/** The server reads dates without leading zeros. */
const dayText = ({ year, month, day }: CalendarDate) => [year, month, day].join('-')

/** From the same day some months ago until today, by the server's calendar. Empty texts for everything. */
export function periodDates(months: Period) {
  if (!months) return { startTime: '', endTime: '' }
  const today = readDate(serverDay())!
  const before = today.year * 12 + today.month - 1 - months
  const start = withinMonth({ year: Math.floor(before / 12), month: (before % 12) + 1, day: today.day })
  return { startTime: `${dayText(start)} 00:00:00`, endTime: `${dayText(today)} 23:59:59` }
}
