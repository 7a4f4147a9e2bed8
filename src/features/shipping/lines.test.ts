/*
 * Checks that the service charge is taken off both prices, and that a former price appears only
 * with a real discount.
 */
import { expect, test } from 'vitest'
import type { ShippingLine } from '@/api/delivery'
import { formerPrice, withoutServiceCharge } from './lines'

// Without a discount price the reduced list price takes its place: 1500 less 300 gives 1200 twice,
// so there is no former price.
test.each([
  ['a fee as text', { price: 1800, discountPrice: 1500, serviceCharge: '300' }, [1500, 1200, 300], 1500],
  ['no fee', { price: 1500, discountPrice: 1500 }, [1500, 1500, 0], undefined],
  [
    'no list price',
    { price: null, discountPrice: 1500.1, serviceCharge: 0.2 },
    [undefined, 1499.9, 0.2],
    undefined,
  ],
  ['no discount', { price: 1500, serviceCharge: 300 }, [1200, 1200, 300], undefined],
  ['no price at all', { serviceCharge: 300 }, [undefined, undefined, 300], undefined],
])('%s', (_, sent, [price, discountPrice, serviceCharge], former) => {
  const line = withoutServiceCharge(sent as unknown as ShippingLine)
  expect(line).toMatchObject({ price, discountPrice, serviceCharge })
  expect(formerPrice(line)).toBe(former)
})
