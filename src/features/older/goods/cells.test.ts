/*
 * Checks what entryCard makes of stored products: the pair of prices, whether they are sold out,
 * and the mark on the picture.
 */
import { expect, test } from 'vitest'
import { entryCard } from './cells'

// The promoted price is present in each row, yet only an activeprice above 0, here the text '5',
// brings it forward.
test.each([
  [{}, '¥10', '¥12'],
  [{ activeprice: 0 }, '¥10', '¥12'],
  [{ activeprice: -1 }, '¥10', '¥12'],
  [{ activeprice: '5' }, '¥5', '¥10'],
])('with %j the price is %s, and %s before', (promotion, price, oldPrice) => {
  const prices = { priceshow: '¥10', oldpriceshow: '¥12', activepriceshow: '¥5' }
  expect(entryCard({ ...prices, ...promotion })).toMatchObject({ price, oldPrice })
})

// An empty text counts as nothing left, a missing field doesn't.
test.each([
  [0, true],
  ['0', true],
  ['', true],
  [undefined, false],
  [3, false],
])('%j pieces left: sold out is %s', (number, isSoldOut) => {
  expect(entryCard({ number }).isSoldOut).toBe(isSoldOut)
})

// Place 1 is a corner, 4 a band; place 2 draws nothing.
test.each([
  [1, { picture: 'a', isBand: false }],
  ['4', { picture: 'a', isBand: true }],
  [2, undefined],
])('a mark at place %j is drawn as %j', (AngleMarkLocation0, corner) => {
  expect(entryCard({ AngleMarkPicture0: 'a', AngleMarkLocation0 }).corner).toEqual(corner)
})
