/*
 * Checks how points become progress towards the next level, which rewards a level lists and which
 * card is shown first.
 */
import { expect, test } from 'vitest'
import { levelsOf, ownLevel } from './levels'

const level = (Level: string, Exp: number, IsIndex = 0, GivePoint = 0, HandingDiscount = 0) => ({
  Level,
  Exp,
  IsIndex,
  GivePoint,
  HandingDiscount,
})

test.each([
  ['on the way', 250, { nextName: 'Silk', missing: 750, share: 25 }],
  ['at the start', 0, { nextName: 'Silk', missing: 1000, share: 0 }],
  ['beyond the next level', 1500, { nextName: 'Silk', missing: -500, share: 150 }],
])('a member %s', (_, IndexExp, expected) => {
  // Beyond the next level the share isn't capped: 100 * 1500 / (1500 - 500) is 150.
  const [first, last] = levelsOf({ IndexExp, Datas: [level('Cotton', 0), level('Silk', 1000)] })
  expect(first).toMatchObject(expected)
  // Nothing follows the last level, so any points fill its bar. With 0 points the division gives
  // NaN, which becomes 0.
  expect(last).toMatchObject({ nextName: '', missing: 0, share: IndexExp ? 100 : 0 })
})

test('what a level gives', () => {
  const levels = levelsOf({ IndexExp: 0, Datas: [level('A', 0), level('B', 1, 0, 50, 0.15)] })
  expect(levels.map(({ rewards }) => rewards.map(({ figure }) => figure))).toEqual([[], ['50', '15%']])
})

test('the last level that is marked as the own one is shown', () => {
  const levels = levelsOf({ IndexExp: 5, Datas: [level('A', 0, 1), level('B', 1, 1), level('C', 9)] })
  expect(ownLevel(levels)).toBe(1)
  // Without an own level the search gives -1, which is raised to 0.
  expect(ownLevel(levelsOf({ IndexExp: 0, Datas: null as never }))).toBe(0)
})
