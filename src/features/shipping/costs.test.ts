/*
 * Checks the values of the shipping cost rows, with and without coupons. The whole list is
 * compared, so the order of the rows counts too.
 */
import { expect, test } from 'vitest'
import type { DeliveryPayInfo, DiscountedDelivery } from '@/api/delivery'
import { mailingRows } from './costs'

const service = (type: number, totalAmount: number) => ({
  serviceFeeVo: { name: `${type}`, type },
  totalAmount,
})
/**
 * The fraction in the shipping fee shows that the subtraction is exact: 2400.3 less 0.1 must be
 * 2400.2.
 */
const info = {
  logisticsName: 'EMS',
  shippingFee: 2400.3,
  logisticsServiceFee: 300,
  serviceFees: [service(5, 500), service(6, 200)],
} as DeliveryPayInfo

const discounts = (...pairs: [type: number, yen: number][]): Partial<DiscountedDelivery> => ({
  shippingCouponDiscount: 0.1,
  serviceFeeDiscountDetails: pairs.map(([serviceFeeType, discountAmount]) => ({
    serviceFeeType,
    discountAmount,
  })),
})

// Discounts for one service aren't added up: 100 and then 200 on a fee of 500 leave 300, not 200.
// A discount for type 9 finds no row, while the shipping coupon still counts.
test.each<[string, Partial<DiscountedDelivery> | undefined, number[]]>([
  ['no coupon', undefined, [2400.3, 300, 500, 200]],
  ['coupons for the way and both services', discounts([5, 100], [6, 50]), [2400.2, 300, 400, 150]],
  ['two for one service: the last counts', discounts([5, 100], [5, 200]), [2400.2, 300, 300, 200]],
  ['one for a service that was not ordered', discounts([9, 100]), [2400.2, 300, 500, 200]],
])('what the way home costs: %s', (_, discounted, yen) => {
  expect(mailingRows(info, discounted).map(({ value }) => value)).toEqual(['EMS', ...yen])
})
