/*
 * Checks the time left in a discount period against a fixed moment, with server times read as
 * Beijing time.
 */
import { expect, test } from 'vitest'
import { countdownOf } from './countdown'

/** 12:00 on the clocks of Beijing. */
const now = Date.parse('2026-03-01T04:00:00Z')

// From noon on the 1st to 17:07:30 on the 3rd are 2 days, 5 hours and 7 minutes; the seconds are
// dropped. A period that ends or starts exactly now gives nothing.
test.each([
  ['2026-03-01 11:59:59', '2026-03-03 17:07:30', { day: '02', hour: '05', min: '07' }],
  ['2026-02-01 00:00:00', '2026-03-13 12:00:00', { day: '12', hour: '00', min: '00' }],
  ['2026-02-01 00:00:00', '2026-03-01 12:00:00', undefined],
  ['2026-03-01 12:00:00', '2026-03-02 00:00:00', undefined],
  ['', '2026-03-02 00:00:00', undefined],
])('a discount from %s to %s', (start, end, left) => {
  expect(countdownOf(start, end, now)).toEqual(left)
})
