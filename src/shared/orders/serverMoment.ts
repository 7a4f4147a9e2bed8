import { convertTToTimestamp, getFormattedDate } from '@/common/time'

/** A time of the server on the member's own clock. Some come in milliseconds; what is no time is shown as it came. */
export function serverMoment(time?: string | number | null): string {
  const text = String(time ?? '')
  const moment = /^\d{9,}$/.test(text) ? Number(text) : convertTToTimestamp(text)
  return getFormattedDate(moment, true) || text
}

/** The same without the seconds, for lists. */
export const serverMinute = (time?: string | number | null) =>
  serverMoment(time).replace(/(:\d\d):\d\d$/, '$1')
