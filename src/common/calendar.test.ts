/*
 * Reads dates and writes them back, and checks that days which don't exist are refused by reading
 * but shortened by `withinMonth`.
 */
import { expect, test } from 'vitest'
import { readDate, withinMonth, writeDate } from './calendar'

test.each([
  ['1990-01-05T00:00:00.000Z', '1990-01-05'], // west of Greenwich this is still the evening of the 4th
  ['1990-01-05 00:00:00', '1990-01-05'],
  ['1990-1-5', '1990-01-05'],
  ['2000-02-29', '2000-02-29'],
  ['2001-02-29', ''],
  ['2001-13-01', ''],
  ['soon', ''],
  ['', ''],
  [null, ''],
])('%s names the day %s', (text, day) => {
  // A refused text is read as undefined, which is written as an empty text.
  expect(writeDate(readDate(text))).toBe(day)
})

test.each([
  [{ year: 2001, month: 4, day: 31 }, 30],
  [{ year: 2001, month: 2, day: 29 }, 28],
  [{ year: 2000, month: 2, day: 30 }, 29],
  [{ year: 2001, month: 1, day: 31 }, 31],
])('%o becomes day %i', (date, day) => {
  expect(withinMonth(date).day).toBe(day)
})
