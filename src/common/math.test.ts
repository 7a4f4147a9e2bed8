/*
 * Puts sums that binary floats would round, and starts that can't be read, through `calculator`.
 */
import { expect, test } from 'vitest'
import { calculator } from './math'

test.each([
  [calculator(0.1).add(0.2), '0.3'],
  [calculator('1.005').multiply(100), '100.5'],
  [calculator(9007199254740991).add('0.00000000000000000001'), '9007199254740991.00000000000000000001'],
  [calculator(' 5 ').add('1 '), '6'],
  [calculator(calculator(0.3).subtract(0.1)).subtract(0.2), '0'],
])('sums keep every digit', (result, expected) => {
  expect(result.toFixed()).toBe(expected)
})

// 2 ** 54 lies beyond `Number.MAX_SAFE_INTEGER`, so `read` turns it into NaN; 9007199254740991
// above is exactly the limit and still counts.
test.each([undefined, null, '', ' ', 'JPY 100', NaN, 2 ** 54])(
  'a start of %j gives not-a-number, and no crash',
  start => {
    expect(calculator(start).add(1).isNaN()).toBe(true)
  },
)
