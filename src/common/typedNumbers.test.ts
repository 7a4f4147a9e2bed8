/*
 * Feeds typed and pasted texts to both readers of numbers.
 */
import { expect, test } from 'vitest'
import { decimalNumber, wholeNumber } from './typedNumbers'

// One or two digits behind the last mark count as decimals and go, so "12,5" gives 12 but "5.230"
// gives 5230. Ten digits are cut to nine.
test.each([
  ['5.230', '5230'],
  ['1,234,567', '1234567'],
  ['1 234 567', '1234567'],
  ['5,230.00 JPY', '5230'],
  ['12,5', '12'],
  ['00120abc', '120'],
  ['１２００円', '1200'],
  [1200, '1200'],
  [null, ''],
  ['0', '0'],
  ['-.', ''],
  ['1,234,567,890', '123456789'],
])('%j is the whole number %j', (typed, read) => {
  expect(wholeNumber(typed)).toBe(read)
})

test.each([
  ['0,96', '0.96'],
  ['0.9.6 kg', '0.96'],
  ['２．５', '2.5'],
])('%j is the weight %j', (typed, read) => {
  expect(decimalNumber(typed)).toBe(read)
})
