/*
 * Compares amounts with their expected texts, in which `held` puts the no-break spaces.
 */
import { expect, test } from 'vitest'
import { amountOf, inYen, yenLast } from './price'

/** No line breaks within an amount. */
const held = (text: string) => text.replaceAll(' ', '\u00a0')

test.each([
  [999, '999'],
  ['12800', '12,800'],
  ['1234567.8901', '1,234,567.8901'],
  ['0.12345', '0.12345'],
  ['12,800', '12,800'],
  ['NZD 1234.50', 'NZD 1,234.50'],
  ['NZD74.82', 'NZD 74.82'],
  [null, ''],
])('%j reads as %j', (amount, shown) => {
  expect(amountOf(amount)).toBe(held(shown))
})

// 0 is a known sum and is shown, while an empty or missing one gives no text. "1000.00" loses its
// zeros before the thousands are grouped.
test.each([
  [0, 'JPY 0', '0 JPY'],
  ['-1200', 'JPY -1,200', '-1,200 JPY'],
  ['1000.00', 'JPY 1,000', '1,000 JPY'],
  ['', '', ''],
  [undefined, '', ''],
])('%j yen read as %j, or %j', (yen, first, last) => {
  expect([inYen(yen), yenLast(yen)]).toEqual([held(first), held(last)])
})
