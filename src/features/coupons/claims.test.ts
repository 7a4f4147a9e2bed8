/*
 * Checks how codes and fields of the coupon API turn into what a member is told: the outcome of a
 * claim, whether an offer is sold out, and how long a coupon lasts. Tables of sample values are
 * run through the functions of claims.
 */
import { beforeAll, expect, test } from 'vitest'
import type { OfferedCoupon } from '@/api/coupon'
import { showLanguage } from '@/common/i18n'
import { isSoldOut, readClaim, validityOf } from './claims'

// The expected texts are English, so the language is set first.
beforeAll(() => showLanguage('en'))

// Code 12 has no refusal of its own and '?' becomes NaN, so both end as the general error, with
// isOver false.
test.each([
  [0, true, false, 'Successfully Claimed'],
  [null, true, false, 'Successfully Claimed'],
  [1, false, false, 'Error claiming coupon, please try again later'],
  [2, false, true, 'Insufficient coupon stock'],
  [5, false, false, 'Error claiming coupon, please try again later'],
  [6, false, true, 'This coupon is not yet available for claiming'],
  [7, false, true, 'This coupon exceeds the claiming limit'],
  [8, false, true, 'This coupon is not yet available for claiming'],
  [9, false, true, 'This coupon is not yet available for claiming'],
  [12, false, false, 'Error claiming coupon, please try again later'],
  ['?' as never, false, false, 'Error claiming coupon, please try again later'],
])('a claim answered with %s', (answer, isClaimed, isOver, text) => {
  expect(readClaim(answer)).toEqual({ isClaimed, isOver, text })
})

const offer = (values: Partial<OfferedCoupon>) => values as OfferedCoupon

// A null quantity means no limit, so 5000 taken is not sold out.
test.each([
  [100, 99, false],
  [100, 100, true],
  [0, 0, true],
  [null, 5000, false],
])('of %s coupons %s are taken', (quantity, receiveQuantity, isOver) => {
  expect(isSoldOut(offer({ quantity, receiveQuantity }))).toBe(isOver)
})

test.each([
  [{ type: 0 }, 'Long-Term'],
  [{ type: 1, expireStart: '2026-01-01', expireEnd: '2026-02-01' }, undefined],
  [{ type: 2, todoDays: 0, expireDay: 30 }, 'Valid for 0 day after claiming, 30 days total'],
  [{ type: 3 }, ''],
  [undefined, ''],
])('how long %j lasts', (expirationInfo, told) => {
  expect(validityOf(offer({ expirationInfo }))).toBe(told)
})
