/*
 * Checks how coin changes with differing field names get one form, how their times and amounts are
 * shown, and where a reply keeps its rows.
 */
import { beforeAll, expect, test, vi } from 'vitest'
import { coinTime, readCoinRecord, recordsIn, signedAmount } from './coinRecords'

// Times are shown in the local zone, so it must be fixed: 01:02 UTC is 10:02 in Tokyo.
beforeAll(() => vi.stubEnv('TZ', 'Asia/Tokyo'))

// An empty text or a 0 gives way to the next field, as in the second row: 'b' and 6.
test.each([
  [{ description: 'a', title: 'b', pointAmount: 5, amount: 6 }, 'a', 5],
  [{ description: '', title: 'b', remark: 'c', pointAmount: 0, amount: 6 }, 'b', 6],
  [{ remark: 'c', reason: 'd', amount: -7, changeAmount: 8 }, 'c', -7],
  [{ reason: 'd', changeAmount: '8' as never }, 'd', 8],
  [{}, '积分变动', 0],
])('the record %j', (record, title, amount) => {
  expect(readCoinRecord(record)).toMatchObject({ title, amount, createTime: '' })
})

const moment = Date.UTC(2026, 0, 5, 1, 2)

// A text without a zone counts as UTC+8, so 09:02 there is 10:02 in Tokyo. Digits alone are
// milliseconds.
test.each([
  ['2026-01-05 09:02:30', '2026.01.05 10:02'],
  ['2026-01-05T01:02:30Z', '2026.01.05 10:02'],
  [moment, '2026.01.05 10:02'],
  [String(moment), '2026.01.05 10:02'],
  ['yesterday', 'yesterday'],
  ['to-day', 'to-day'],
  [undefined, ''],
])('the time %s', (time, shown) => {
  expect(coinTime(time)).toBe(shown)
  expect(readCoinRecord({ createdAt: time }).createTime).toBe(shown)
})

test('the rows are found wherever a reply has them', () => {
  const row = { id: 1 }
  for (const reply of [[row], { records: [row] }, { records: null, list: [row] }])
    expect(recordsIn(reply)).toEqual([row])
  expect(recordsIn(null)).toEqual([])
})

test('only a gain has a sign of its own', () => {
  expect([5, -5, 0].map(signedAmount)).toEqual(['+5', '-5', '0'])
})
