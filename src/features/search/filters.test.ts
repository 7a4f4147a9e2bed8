/*
 * Checks how the chosen filters of a site become request fields, what the price range adds, which
 * rows a site has, and what a tap leaves chosen. The request cases start from `noNarrowing()`, so
 * its sale status is part of the input even where a case doesn't name it.
 */
import { expect, test } from 'vitest'
import type { Id } from '@/api/wrapper'
import { filterFields, noNarrowing, rowsOf, tapped } from './filters'

test.each<[site: string, chosen: Record<string, Id[]>, fields: object]>([
  ['mercari', {}, { saleStatus: [1], status: 1 }],
  ['mercarishop', { saleStatus: [2] }, { saleStatus: [2], status: 2 }],
  ['mercari', { fineness: ['1', '3'] }, { saleStatus: [1], status: 1, fineness: ['1', '3'] }],
  ['rakuma', { fineness: ['2'] }, { fineness: ['2'] }],
  ['mercari', { color: ['4'] }, { saleStatus: [1], status: 1, color: ['4'] }],
  ['zozotown', { newworld: ['2'] }, { news: '2' }],
  ['zozotown', { discount: ['1'] }, { discounts: true }],
  ['zozotown', { discount: [0] }, { discounts: false }],
  ['zozotown', { sale: [1] }, { sales: true }],
  ['zozotown', { grends: ['3'], size: ['4'] }, { genders: '3', sizes: '4' }],
  ['animate', { animate: ['2'] }, { others: '2' }],
  ['magi', { magiSort: ['1', '4'] }, { others: '1,4' }],
  ['mikihouse', { mikiSort: ['1', '2'] }, { others: '1,2' }],
  ['surugaya', { suruga_lable: ['3'] }, { others: '3' }],
  ['amazon', { color: ['4'], animate: ['2'] }, {}], // rows of other sites
  ['rakuma', { fineness: [] }, {}],
])('at %s, %j is sent as %j', (site, chosen, fields) => {
  const narrowing = noNarrowing()
  // Whole groups are replaced, so `{ saleStatus: [2] }` takes the place of the starting `[1]`,
  // while a color leaves it there and mercari still sends `status: 1`. Zozotown has no row for it,
  // so there it isn't sent.
  Object.assign(narrowing.chosen, chosen)
  expect(filterFields(site, narrowing)).toEqual(fields)
})

test('every site has a price range, sent as it was typed', () => {
  // The lowest price is above the highest, and both come back unchanged. Without a site no row
  // matches, so the prices are all that is left.
  const narrowing = { ...noNarrowing(), minPrice: '9000', maxPrice: '100' }
  expect(filterFields(undefined, narrowing)).toEqual({ minPrice: '9000', maxPrice: '100' })
  expect(filterFields('amazon', { ...narrowing, minPrice: '' })).toEqual({ maxPrice: '100' })
})

test('the rows of a site stand in their order', () => {
  expect(rowsOf('mercari').map(({ group }) => group)).toEqual(['saleStatus', 'fineness', 'color'])
  expect(rowsOf('zozotown')).toHaveLength(5)
})

// With several choices a tap adds or removes the value and keeps the order of the row: '1' joins
// `['3']` in front. With one choice, a tap on the chosen value keeps it.
test.each<[row: { hasOneChoice?: true }, chosen: Id[], value: Id, after: Id[]]>([
  [{}, ['3'], '1', ['1', '3']],
  [{}, ['1', '3'], '3', ['1']],
  [{ hasOneChoice: true }, ['1'], '3', ['3']],
  [{ hasOneChoice: true }, ['3'], '3', ['3']],
])('in %j with %j a tap on %s leaves %j', (row, chosen, value, after) => {
  expect(tapped(row, ['1', '2', '3'], chosen, value)).toEqual(after)
})
