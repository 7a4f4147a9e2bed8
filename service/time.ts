const format = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Asia/Shanghai',
  dateStyle: 'short',
  timeStyle: 'medium',
})

/** A moment as the server writes it: Beijing's wall clock, "2026-01-31 09:05:00". */
export const beijingTime = (moment: number) => format.format(moment)

/** The moment of such a text; the app writes "2026-1-5 00:00:00" as well. */
export function momentOf(text: string): number {
  const [year, month, day, hour = 0, minute = 0, second = 0] = text.split(/\D+/).map(Number)
  return Date.UTC(year, month - 1, day, hour - 8, minute, second)
}

export const minutes = 60_000
export const hours = 60 * minutes
export const days = 24 * hours
