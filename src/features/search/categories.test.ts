/*
 * Checks that a category id is turned into a column, an id and a name, whether it comes as text or
 * as a number.
 */
import { beforeEach, expect, test } from 'vitest'
import type { ProductCategory } from '@/api/product'
import { setLanguage } from '@/common/i18n'
import { categoriesOf, findCategory } from './categories'

beforeEach(() => setLanguage('en'))

/**
 * The second category has neither an English name nor children, so it tests the fallback to '食品'.
 * It stands in column 2, behind the entry for all.
 */
const tree = [
  { id: 1, name: '玩具', nameEn: 'Toys', children: [{ id: 101, name: '手办', nameEn: 'Figures' }] },
  { id: 7, name: '食品' },
] as ProductCategory[]

test.each([
  ['', 0, 0, 'All Categories'],
  [0, 0, 0, 'All Categories'],
  ['1', 1, 1, 'Toys'],
  ['101', 1, 101, 'Figures'],
  [7, 2, 7, '食品'],
  ['999', 0, 0, 'All Categories'],
])('category %j is found in column %i as %i, %s', (wanted, column, id, name) => {
  expect(findCategory(categoriesOf(tree), wanted)).toEqual({ column, id, name })
})

test('each category begins with all of it, and no answer leaves everything', () => {
  expect(categoriesOf(tree)[1]!.parts.map(({ name }) => name)).toEqual(['All Categories', 'Figures'])
  expect(categoriesOf(null)).toHaveLength(1)
})
