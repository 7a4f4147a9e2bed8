/*
 * Checks that an estimate's name is split at a bracket into title and remark, and that a wide
 * bracket goes before a plain one.
 */
import { expect, test } from 'vitest'
import { splitName } from './estimates'

// Only the first remark is kept, so `（b）` is dropped.
test.each([
  ['EMS（tracked）', 'EMS', '（tracked）'],
  ['EMS (3-6 days)', 'EMS ', '(3-6 days)'],
  ['Sea (slow)（cheap）', 'Sea (slow)', '（cheap）'],
  ['Sea（a）（b）', 'Sea', '（a）'],
  ['Air', 'Air', ''],
  [12 as unknown as string, '12', ''],
  [undefined, '', ''],
])('%s', (name, title, titleTips) => {
  expect(splitName(name)).toEqual({ title, titleTips })
})
