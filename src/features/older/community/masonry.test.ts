/*
 * Checks how inShortest deals cards out to columns, using bare heights as cards.
 */
import { expect, test } from 'vitest'
import { inShortest } from './masonry'

// In the first row 300 goes left, then both 100s go right, as 0 and 100 are less than 300.
test.each([
  ['the shortest column gets the next card', [300, 100, 100], 2, [[300], [100, 100]]],
  [
    'of equal columns the first',
    [100, 100, 100, 50],
    2,
    [
      [100, 100],
      [100, 50],
    ],
  ],
  ['fewer cards than columns', [80], 3, [[80], [], []]],
])('%s', (_, heights, count, expected) => {
  const columns = inShortest(
    heights.map(itemHeight => ({ itemHeight })),
    count,
  )
  expect(columns.map(cards => cards.map(({ itemHeight }) => itemHeight))).toEqual(expected)
})
