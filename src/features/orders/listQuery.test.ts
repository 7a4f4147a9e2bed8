/*
 * Turns filters of the order list into server queries and compares them exactly, with the statuses
 * taken from the real tabs.
 */
import { expect, test } from 'vitest'
import { listQuery, orderTabs } from './listQuery'

const everything = { search: '', isReplenished: false, startTime: '', endTime: '' }
/**
 * Taken by position, so a tab that moves shifts these names. The fourth and fifth are skipped.
 */
const [all, unpaid, paid, , , refunded] = orderTabs().map(({ statuses }) => statuses)

test.each([
  ['as opened', { statuses: '' as const }, { orderStatus: '' }],
  ['all', { statuses: all! }, { orderStatus: [] }],
  ['unpaid', { statuses: unpaid! }, { orderStatus: ['8'] }],
  ['paid', { statuses: paid! }, { orderStatus: ['10', '13', '14', '15', '16'] }],
  ['refunded', { statuses: refunded! }, { orderStatus: [], refundStatus: ['4'] }],
  ['a number', { statuses: all!, search: '2508' }, { orderNo: '2508', orderStatus: [] }],
  [
    'a period',
    { statuses: all!, startTime: '2025-3-5 00:00:00', endTime: '2025-6-5 23:59:59' },
    { orderStatus: [], startTime: '2025-3-5 00:00:00', endTime: '2025-6-5 23:59:59' },
  ],
])('asks for %s', (_, filter, sent) => {
  // Strict equality also rejects keys that are present but undefined, which proves that empty
  // fields are left out.
  expect(listQuery({ ...everything, ...filter }, 2)).toStrictEqual({ ...sent, pageNum: 2, pageSize: 10 })
})
