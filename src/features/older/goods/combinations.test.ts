/*
 * Checks how chosen values are matched to a combination, and how stock is found for the values of
 * the first level.
 */
import { expect, test } from 'vitest'
import type { Combination } from '@/api/legacy/purchase'
import { combinationOf, stockOfFirst } from './combinations'

const combination = (classarr: string, isHaveStock = 0) =>
  ({ id: classarr, classarr, isHaveStock }) as Combination
/**
 * '13,5' comes first on purpose: it ends in the text '3,5', so a search by text would find it
 * instead.
 */
const all = [combination('13,5', 1), combination('3,5'), combination('3,15', 1), combination('13,15')]

test.each([
  [[3, 5], '3,5'], // not the one of 13 and 5
  [['3', 15], '3,15'],
  [[5, 3], undefined],
  [[3, undefined], undefined],
  [[3], undefined],
  [[3, 6], undefined],
])('%j are the parts of %s', (chosen, found) => {
  expect(combinationOf(all, chosen)?.id).toBe(found)
})

test.each([
  [5, [false, true]],
  [15, [true, false]],
  [undefined, [false, true]],
])('with %s chosen on the second level, the values 3 and 13 of the first have stock: %j', (second, stock) => {
  const level = (id: number, ...values: number[]) => ({
    id,
    name: '',
    child: values.map(value => ({ id: value, name: '' })),
  })
  // One list for each value of the second level: 5 reads the first list, where 13 has stock, and
  // 15 the second, where 3 has it. With nothing chosen the first list is used.
  const attsdatas = [all.slice(0, 2), all.slice(2)]
  expect(stockOfFirst({ attsdatas }, [level(10, 3, 13), level(11, 5, 15)], [3, second])).toEqual(stock)
})
