/*
 * Checks that `cutList` hands back an unchanged piece itself and makes new lists for the others.
 */
import { expect, test } from 'vitest'
import { cutList } from './cutList'

test('a list that grows or changes leaves the other pieces as they are', () => {
  const before = cutList(['a', 'b', 'c', 'd', 'e'], 2)
  const after = cutList(['a', 'b', 'c', 'X', 'e', 'f', 'g'], 2, before)
  expect(after).toEqual([['a', 'b'], ['c', 'X'], ['e', 'f'], ['g']])
  // `toEqual` can't tell a copy from the same list, so identity is compared here.
  expect(after.map((piece, index) => piece === before[index])).toEqual([true, false, false, false])
})
