/*
 * Turns the start and end of a discount into padded days, hours and minutes, or into nothing
 * outside the period.
 */
import { getTimeDifference, readServerTime } from '@/common/time'

const two = (number: number) => String(number).padStart(2, '0')

/** The time left in a running discount period. */
export function countdownOf(start = '', end = '', now = Date.now()) {
  const from = readServerTime(start)?.getTime() ?? NaN
  const to = readServerTime(end)?.getTime() ?? NaN
  // A time that could not be read is NaN, which fails these comparisons. Written as `from >= now
  // || now >= to`, the test would let it through.
  if (!(from < now && now < to)) return
  const { days, hours, minutes } = getTimeDifference(now, to)
  return { day: two(days), hour: two(hours), min: two(minutes) }
}
