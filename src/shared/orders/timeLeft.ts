import { getTimeDifference, readServerTime } from '@/common/time'

/** The time left for a payment, in hours, or in minutes at the end. Nothing when it is over. */
export function timeLeft(deadline: string, now = Date.now()) {
  const end = readServerTime(deadline)?.getTime() ?? NaN
  if (!(end > now)) return
  const { days, hours, minutes } = getTimeDifference(now, end)
  const allHours = days * 24 + hours
  return allHours
    ? ({ count: allHours, unit: 'ihour' } as const)
    : ({ count: minutes, unit: 'branch' } as const)
}
