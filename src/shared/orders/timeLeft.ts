import { getTimeDifference, readServerTime } from '@/common/time'

/** What is left until a payment is due, in hours or, at the end, minutes; nothing once the time is over. */
export function timeLeft(deadline: string, now = Date.now()) {
  const end = readServerTime(deadline)?.getTime() ?? NaN
  if (!(end > now)) return
  const { days, hours, minutes } = getTimeDifference(now, end)
  const allHours = days * 24 + hours
  return allHours
    ? ({ count: allHours, unit: 'ihour' } as const)
    : ({ count: minutes, unit: 'branch' } as const)
}
