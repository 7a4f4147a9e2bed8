/** A day of the calendar, the same in every time zone. */
export interface CalendarDate {
  year: number
  month: number
  day: number
}

export const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate()

/** The day in a text with a date or time, exactly as written. No time zone changes it. */
export function readDate(text: string | null | undefined): CalendarDate | undefined {
  const [year = 0, month = 0, day = 0] = (/^(\d{4})-(\d\d?)-(\d\d?)(?!\d)/.exec(text ?? '') ?? [])
    .slice(1)
    .map(Number)
  const isReal = month >= 1 && month <= 12 && day >= 1 && day <= daysIn(year, month)
  return isReal ? { year, month, day } : undefined
}

/** "1990-01-05"; empty without a date. */
export const writeDate = (date: CalendarDate | undefined) =>
  date ? [date.year, date.month, date.day].map(part => String(part).padStart(2, '0')).join('-') : ''

/** A month may lack the day that was chosen in another one: then its last day counts. */
export const withinMonth = ({ year, month, day }: CalendarDate): CalendarDate => ({
  year,
  month,
  day: Math.min(day, daysIn(year, month)),
})

/** How the server keeps a day: as its midnight in Greenwich. */
export const asMidnight = (date: string) => `${date}T00:00:00.000Z`
