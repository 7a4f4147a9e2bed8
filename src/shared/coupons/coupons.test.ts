/*
 * Checks which coupons stay ticked after a tap, and how a discount reads in each language.
 */
import { expect, test } from 'vitest'
import type { MemberCoupon } from '@/api/coupon'
import { appConfig } from '@/request/config'
import { afterTap, discountFigure } from './coupons'

const coupon = (id: number, couponType: number, ...applicableServices: number[]) =>
  ({ id, couponConfigJson: { couponType, applicableServices } }) as MemberCoupon

/**
 * The ids count up from 1, because the test finds the tapped coupon at `id - 1`.
 */
const coupons = [
  coupon(1, 1),
  coupon(2, 1),
  coupon(3, 2),
  coupon(4, 3, 5, 6),
  coupon(5, 3, 5),
  coupon(6, 3, 6, 5),
  coupon(7, 3),
]

// Coupons 4 and 6 have the same services in another order, and the first one decides the group: 5
// replaces 4 but leaves 6.
test.each([
  ['the first', [], 1, [1]],
  ['another of its group', [1, 3], 2, [3, 2]],
  ['one of another group', [1], 3, [1, 3]],
  ['the same again', [1, 3], 1, [3]],
  ['services that begin alike', [4, 6], 5, [6, 5]],
  ['a service coupon without services', [4, 6], 7, [4, 6, 7]],
])('a tap on %s', (_, ticked, id, after) => {
  expect(afterTap(coupons, ticked, coupons[id - 1]!)).toEqual(after)
})

test.each([
  ['en', 85, '15'],
  ['ja_JP', 85, '15'],
  ['zh_CN', 85, '8.5'],
  ['zh_TW', 85, '8.5'],
  ['en', undefined, '100'],
  ['zh_CN', undefined, '0'],
] as const)('%s: %s', (language, discount, figure) => {
  appConfig.CU_LANG = language
  expect(discountFigure({ discount })).toBe(figure)
})
