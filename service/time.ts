const format = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Asia/Shanghai',
  dateStyle: 'short',
  timeStyle: 'medium',
})

/** A moment as the server writes it: Beijing's wall clock, "2026-01-31 09:05:00". */
export const beijingTime = (moment: number) => format.format(moment)
