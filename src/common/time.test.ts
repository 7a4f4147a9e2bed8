/*
 * Checks the reading and showing of times. Expected values are UTC texts or are built from local
 * fields, so the tests don't depend on the zone of the machine.
 */
import { expect, test } from 'vitest'
import {
  dateBJtoLocal,
  getFormattedDate,
  getTimeDifference,
  readServerTime,
  timeToString,
  serverMoment,
} from './time'

// Midnight in Beijing is 16:00 UTC of the day before, hence the 12th for a bare date. A number
// gives no date here, since only texts are read.
test.each([
  ['2026-08-13 09:30:00', '2026-08-13T01:30:00.000Z'],
  ['2026-08-13T09:30:00', '2026-08-13T01:30:00.000Z'],
  ['2026/08/13 09:30:00', '2026-08-13T01:30:00.000Z'],
  ['2026/8/3 9:05:00', '2026-08-03T01:05:00.000Z'],
  ['2026-08-13', '2026-08-12T16:00:00.000Z'],
  ['2026-08-13T09:30:00Z', '2026-08-13T09:30:00.000Z'],
  ['2026-08-13T09:30:00+09:00', '2026-08-13T00:30:00.000Z'],
  ['soon', undefined],
  [1767225600000, undefined],
])('the server time %s', (text, moment) => {
  expect(readServerTime(text)?.toISOString()).toBe(moment)
})

// At UTC+1 the fields 8:00 are 07:00 UTC; taking out the local offset gives 08:00, and taking off
// Beijing's eight hours gives 00:00.
test('a Beijing wall clock names the same moment on any phone', () => {
  expect(dateBJtoLocal(new Date(2026, 0, 1, 8, 0)).toISOString()).toBe('2026-01-01T00:00:00.000Z')
})

test('a moment shows its time only when asked', () => {
  const moment = new Date(2026, 0, 2, 3, 4, 5).getTime()
  expect(getFormattedDate(moment)).toBe('2026-01-02')
  expect(getFormattedDate(moment, true)).toBe('2026-01-02 03:04:05')
})

// 93,784,000 ms are 1563 whole minutes: one day of 1440, then 2 hours and 3 minutes.
test('a span is cut into days, hours and minutes, and never runs backwards', () => {
  expect(getTimeDifference(0, 93_784_000)).toEqual({ days: 1, hours: 2, minutes: 3 })
  expect(getTimeDifference(5, 0)).toEqual({ days: 0, hours: 0, minutes: 0 })
})

test.each(['2026-1-2T3:04:05', '2026-01-02 03:04:05'])('the pattern is filled from %s', text => {
  expect(timeToString(text, 'y-m-d h:i:s')).toBe('2026-01-02 03:04:05')
})

test.each([1766000000, 1766000000000, '1766000000', '2025-12-18 03:33:20'])(
  '%s names one moment, however the server writes it',
  time => {
    expect(serverMoment(time)).toBe(getFormattedDate(1766000000000, true))
  },
)
