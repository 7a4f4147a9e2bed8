import { i18n } from '@/common/i18n'

/** How many months back a list of orders may reach; 0 is everything. */
export const periods = [0, 1, 3, 6, 12] as const
export type Period = (typeof periods)[number]

export function periodName(months: Period): string {
  const { month1, month2, month3, month4 } = i18n.v2
  return { 0: i18n.iall, 1: month1, 3: month2, 6: month3, 12: month4 }[months]
}

/** The server reads dates without leading zeros. */
const dayText = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-')

/** From the same day some months ago until today. Empty texts for everything. */
export function periodDates(months: Period, today = new Date()) {
  if (!months) return { startTime: '', endTime: '' }
  const start = new Date(today.getFullYear(), today.getMonth() - months, today.getDate())
  return { startTime: `${dayText(start)} 00:00:00`, endTime: `${dayText(today)} 23:59:59` }
}
