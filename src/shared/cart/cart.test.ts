/*
 * Checks the pure cart functions on small lines built by hand: grouping and cutting, reading
 * options, "select all", overtaken changes and the reuse of old records. The functions take plain
 * values, so nothing is mocked. The check-all cases close a circle: the change from
 * `checkAllChange` goes through `withChange`, and `isCheckAll` must then give what the change
 * asked for.
 */
import { expect, test } from 'vitest'
import type { CartChange, CartLine } from '@/api/memberCart'
import {
  attributeArr,
  buildGroups,
  checkAllChange,
  firstLines,
  isCheckAll,
  isOvertaken,
  keepUnchanged,
  withChange,
} from './cart'

/**
 * The cast lets a test name only the fields that matter to it. By default a line can be ordered
 * and is unticked.
 */
const line = (id: number, fields: Partial<CartLine> = {}) =>
  ({ id, sellersId: '7', siteId: 1, status: true, isCheck: false, quantity: 1, ...fields }) as CartLine

const outline = (groups: ReturnType<typeof buildGroups>) =>
  groups.map(({ key, children }) => `${key}: ${children.map(({ id }) => id)}`)

test('lines are grouped by seller and site, in the order of the server', () => {
  const groups = buildGroups([
    line(1),
    line(2, { siteId: 3 }),
    line(3, { status: false }),
    line(4, { sellersId: null }),
    line(5, { sellersId: null, siteId: 3 }),
    line(6, { sellersId: null }),
  ])
  expect(outline(groups)).toEqual(['7_1: 1,3', '7_3: 2', 'null_1: 4,6', 'null_3: 5'])
  expect(outline(firstLines(groups, 1))).toEqual(['7_1: 1'])
  expect(outline(firstLines(groups, 3))).toEqual(['7_1: 1,3', '7_3: 2'])
})

// The third text makes `JSON.parse` throw. The fourth is valid JSON, but no object.
test.each([
  ['{"color":"red","size":"M"}', ['color:red', 'size:M']],
  ['', []],
  ['青', []],
  ['null', []],
])('options %s', (attribute, tags) => {
  expect(attributeArr({ attribute })).toEqual(tags)
})

const ticked = { isCheck: true }
const gone = { status: false }

// The last column is the tick that a tap asks for; undefined means that there is no change to
// send.
test.each([
  ['one of two', [line(1, ticked), line(2)], false, true],
  ['all', [line(1, ticked), line(2, ticked)], true, false],
  ['a gone one is ticked, the other not', [line(1), line(2, { ...gone, ...ticked })], false, true],
  ['all but a gone one', [line(1, ticked), line(2, gone)], true, false],
  ['only gone ones', [line(1, gone)], false, undefined],
  ['nothing', [], false, undefined],
])('check-all: %s', (_, lines, isMarked, asksFor) => {
  expect(isCheckAll(lines)).toBe(isMarked)
  const change = checkAllChange(lines)
  expect(change).toEqual(
    asksFor === undefined ? undefined : { cartProductId: '', isCheck: asksFor, isCheckAll: true },
  )
  if (change) expect(isCheckAll(withChange(lines, change))).toBe(asksFor)
})

test('a change touches its line alone, and check-all no gone one', () => {
  const lines = [line(1), line(2), line(3, gone)]
  const changed = withChange(lines, { cartProductId: 2, isCheck: true, quantity: 4 })
  expect(changed[1]).toMatchObject({ isCheck: true, quantity: 4 })
  expect([changed[0], changed[2]]).toEqual([lines[0], lines[2]])
  const all = withChange(lines, { cartProductId: '', isCheck: true, isCheckAll: true })
  expect(all.map(({ isCheck }) => isCheck)).toEqual([true, true, false])
})

/**
 * A number also carries the tick, so it can replace an earlier tick. A later tick has no number,
 * so the earlier number must still be sent.
 */
const tick: CartChange = { cartProductId: 1, isCheck: true }
const three: CartChange = { ...tick, quantity: 3 }

test.each([
  ['a number by a number', three, [three], true],
  ['a tick by a number', tick, [three], true],
  ['a number not by a tick', three, [tick], false],
  ['not by another line', tick, [{ ...three, cartProductId: 2 }], false],
  ['not by nothing', tick, [], false],
])('overtaken: %s', (_, change, later, isSettled) => {
  expect(isOvertaken(change, later)).toBe(isSettled)
})

test('only what the server changed is a new record', () => {
  const services = [{ serviceFeeId: 1 }]
  const before = [line(1, { productServiceFeeVOS: services }), line(2), line(3)]
  const after = [line(3), line(2, ticked), line(1, { productServiceFeeVOS: [{ serviceFeeId: 1 }] })]
  const kept = keepUnchanged(before, after)
  expect(kept).toEqual(after)
  expect([kept[0] === before[2], kept[1] === before[1], kept[2] === before[0]]).toEqual([true, false, true])
})
