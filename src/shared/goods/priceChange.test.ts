/*
 * Checks the direction and the size of a price change.
 */
import { expect, test } from 'vitest'
import { priceChange } from './priceChange'

// 0.3 less 0.1 must be exactly 0.2; plain subtraction gives 0.19999999999999998.
test.each([
  [1200, 1000, true, 200],
  [1000, 1200, false, 200],
  [1000, 1000, false, 0],
  [0.3, 0.1, true, 0.2],
  [1000, undefined, false, 0],
])('%s after %s', (price, before, isIncrease, diffPrice) => {
  expect(priceChange(price, before)).toEqual({ isIncrease, diffPrice })
})
