/*
 * Checks the arithmetic and the texts of the lottery games without drawing them: where the wheel
 * stops, how prizes and winners are told, and where cards end up.
 */
import { expect, test } from 'vitest'
import type { Winner, WheelPrize } from '@/api/marketing'
import { type Card, placeOf, prizeText, sectorsOf, stopAngle, winnerLine, wonOf } from './lottery'

const eight = Array.from({ length: 8 }, (_, index) => ({ id: 100 + index }))

// Eight sectors take 45° each. From -1800, prize 103 has place 3 and needs -135° beyond five whole
// turns: -1800 - 1800 - 135 = -3735. The same prize again needs whole turns only. An unknown id
// has place -1, so its target is 45°, which becomes -315° because the wheel never turns back.
test.each([
  [0, 100, -1800],
  [-1800, 103, -3735],
  [-3735, '103', -5535],
  [0, 107, -2115],
  [0, 999, -2115], // unknown: the last sector
])('a wheel at %i° on which %s wins stops at %i°', (rotation, prize, angle) => {
  expect(stopAngle(rotation, eight, prize)).toBe(angle)
})

// Both entries have the same id, so only `raffleTime` can tell them apart.
test('sectors and prizes won come in one list', () => {
  const sector = { id: 1 } as WheelPrize
  const won = { id: 1, raffleTime: '2026-01-01 00:00:00' } as WheelPrize
  expect(sectorsOf([sector, won])).toEqual([sector])
  expect(wonOf([sector, won])).toEqual([won])
  expect(sectorsOf(null)).toEqual([])
})

test.each([
  [1, 'Camera', 'Camera'],
  [2, 'JPY 500', 'JPY 500现金券'],
  [3, '20', '20金币'],
])('a prize of kind %i is told as %s', (awardType, awardName, told) => {
  expect(prizeText({ awardType, awardName } as WheelPrize)).toBe(told)
})

test.each([
  [583204, '用户58***刚刚抽中了20金币'],
  ['', '用户--刚刚抽中了20金币'],
  [null, '用户--刚刚抽中了20金币'],
])('the winner %s stays unknown', (customerId, line) => {
  expect(winnerLine({ customerId, awardType: 3, awardName: '20' } as Winner)).toBe(line)
})

test.each([1, 2, 3] as const)('whichever card is picked, here %i, it ends in the middle', picked => {
  const places = ([1, 2, 3] as Card[]).map(card => placeOf(card, picked))
  expect(places[picked - 1]).toBe(2)
  expect(places.toSorted()).toEqual([1, 2, 3])
})
