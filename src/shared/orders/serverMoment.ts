import { convertTToTimestamp, getFormattedDate } from '@/common/time'

/** A time of the server as the member's own clock shows it. */
export const serverMoment = (time?: string | null) =>
  time ? getFormattedDate(convertTToTimestamp(time), true) : ''
