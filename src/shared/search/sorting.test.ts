/*
 * Checks that `turnPrice` goes by the arrow alone: after "down" the next tap gives `dearest`, even
 * if `latest` was chosen in between.
 */
import { expect, test } from 'vitest'
import { type Order, sorting, startOrder, turnPrice } from './sorting'

const { cheapest, dearest, latest } = sorting

test('taps on the price turn its arrow, also after another choice', () => {
  const first = turnPrice(startOrder)
  expect(first).toEqual({ sortBy: cheapest, price: 'down' })
  const between: Order = { ...first, sortBy: latest }
  expect(turnPrice(between)).toEqual({ sortBy: dearest, price: 'up' })
  expect(turnPrice(turnPrice(between))).toEqual(first)
})
