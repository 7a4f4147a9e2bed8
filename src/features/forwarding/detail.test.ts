/*
 * Checks how the way of payment reads: the listed name, the bare code if unlisted, or a dash if
 * nothing is left.
 */
import { expect, test } from 'vitest'
import type { PayWay } from '@/api/pay'
import { paidRows } from './detail'

test.each([
  ['balance', 'Balance'],
  ['cheque', 'cheque'],
  ['voucher', '-'],
  [' ', '-'],
  [undefined, '-'],
])('paid by %j reads "%s"', (payWay, text) => {
  const list = [
    { code: 'balance', name: 'Balance' },
    { code: 'voucher', name: '' },
  ]
  expect(paidRows({ payWay: payWay as PayWay }, { list })[0]!.value).toBe(text)
})
