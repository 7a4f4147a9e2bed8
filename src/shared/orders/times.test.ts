/*
 * Checks the time left for a payment against a fixed moment, and the bounds of an order period
 * against a faked clock.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { type Period, periodDates } from './periods'
import { timeLeft } from './timeLeft'

afterEach(() => vi.useRealTimers())

/** 12:00 on the clocks of Beijing. */
const now = Date.parse('2026-03-01T04:00:00Z')

// From noon on 1 March to 15:30 on 3 March are 2 days and 3 hours, so 2 * 24 + 3 = 51; minutes are
// told only below one hour.
test.each([
  ['2026-03-03 15:30:00', { count: 51, unit: 'ihour' }],
  ['2026-03-01 13:00:00', { count: 1, unit: 'ihour' }],
  ['2026-03-01 12:59:59', { count: 59, unit: 'branch' }],
  ['2026-03-01 12:00:00', undefined],
  ['soon', undefined],
])('paid until %s', (deadline, left) => {
  expect(timeLeft(deadline, now)).toEqual(left)
})

// One month before 31 March would be 31 February, so the start is held to the 28th.
test.each<[Period, string, string, string]>([
  [3, '2025-06-05T04:00Z', '2025-3-5 00:00:00', '2025-6-5 23:59:59'],
  [3, '2025-06-04T17:00Z', '2025-3-5 00:00:00', '2025-6-5 23:59:59'], // the evening before in Europe
  [12, '2025-12-31T04:00Z', '2024-12-31 00:00:00', '2025-12-31 23:59:59'],
  [1, '2025-01-10T04:00Z', '2024-12-10 00:00:00', '2025-1-10 23:59:59'],
  [1, '2025-03-31T04:00Z', '2025-2-28 00:00:00', '2025-3-31 23:59:59'],
  [0, '2025-06-05T04:00Z', '', ''],
])('%i months before %s', (months, moment, startTime, endTime) => {
  vi.useFakeTimers({ now: Date.parse(moment) })
  expect(periodDates(months)).toEqual({ startTime, endTime })
})
