/*
 * Checks which ways to pay come out for given flags: the list follows the row order in
 * mailingWays, not that of the flags.
 */
import { expect, test } from 'vitest'
import type { ExpressPreview } from '@/api/legacy/delivery'
import { mailingWays } from './mailingWays'

test.each([
  [{ CanAlipayPay: 1, CanBalancePay: '1', CanPayPal: 0 }, ['alipay', 'balance']],
  [{ CanWeixinPay: 1, CanCardPay: 2 }, ['wxPay']],
  [{ CanUnionPay: 1, CanMinWxPay: 1, CanH5Pay: 1 }, ['h5Pay', 'minWxPay', 'UnionPay']],
  [{}, []],
])('%j offers %j', (flags, ways) => {
  expect(mailingWays(flags as Partial<ExpressPreview>).map(({ keyValue }) => keyValue)).toEqual(ways)
})
