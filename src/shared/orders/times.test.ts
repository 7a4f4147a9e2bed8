import { expect, test } from 'vitest'
import { type Period, periodDates } from './periods'
import { timeLeft } from './timeLeft'

/** 12:00 on the clocks of Beijing. */
const now = Date.parse('2026-03-01T04:00:00Z')

test.each([
  ['2026-03-03 15:30:00', { count: 51, unit: 'ihour' }],
  ['2026-03-01 13:00:00', { count: 1, unit: 'ihour' }],
  ['2026-03-01 12:59:59', { count: 59, unit: 'branch' }],
  ['2026-03-01 12:00:00', undefined],
  ['soon', undefined],
])('paid until %s', (deadline, left) => {
  expect(timeLeft(deadline, now)).toEqual(left)
})

test.each<[Period, string, string, string]>([
  [3, '2025-06-05', '2025-3-5 00:00:00', '2025-6-5 23:59:59'],
  [12, '2025-12-31', '2024-12-31 00:00:00', '2025-12-31 23:59:59'],
  [1, '2025-01-10', '2024-12-10 00:00:00', '2025-1-10 23:59:59'],
  [0, '2025-06-05', '', ''],
])('%i months before %s', (months, today, startTime, endTime) => {
  expect(periodDates(months, new Date(`${today}T12:00:00`))).toEqual({ startTime, endTime })
})
