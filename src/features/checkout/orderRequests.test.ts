/*
 * Checks the three functions that turn a confirmed order into request bodies: the price question,
 * the order itself and the services appended to it. They depend on their arguments alone, so the
 * tests need no mocks and compare whole bodies. Casts keep the sample products down to a few
 * fields.
 */
import { expect, test } from 'vitest'
import type { AddCartRecord } from '@/api/memberCart'
import type { OrderProduct, PlacedOrder } from '@/api/order'
import { orderRequest, pricingRequest, serviceRequest } from './orderRequests'

const product = { productId: 7 } as AddCartRecord

test.each([
  ['the cart', false, false, undefined, { isBuyNow: false, isBuyForMe: false }],
  ['help-buy goods', false, true, undefined, { isBuyNow: false, isBuyForMe: true }],
  ['bought at once', true, false, undefined, { isBuyNow: true, isBuyForMe: false, addCartDTO: product }],
  ['with services', true, false, 5, { isBuyNow: false, isBuyForMe: false, cartProductId4Fee: 5 }],
  ['the cart, with services', false, false, 5, { isBuyNow: false, isBuyForMe: false }],
])('pricing %s', (_, isBuyNow, isBuyForMe, line, body) => {
  expect(pricingRequest({ isBuyNow, isBuyForMe }, product, line)).toEqual(body)
})

const ordered = (cartProductId: number, ...services: number[]) =>
  ({
    cartProductId,
    productServiceFeeVOS: services.map(serviceFeeId => ({ serviceFeeId })),
  }) as OrderProduct

test('an order names each line, with its remark', () => {
  const choices = { isBuyForMe: false, useMemberCouponIds: [9], continueWhenOutOfStock: 0 as const }
  const remarkOf = ({ cartProductId }: OrderProduct) => (cartProductId === 1 ? 'blue' : '')
  expect(orderRequest([ordered(1), ordered(2)], { ...choices, remarkOf })).toEqual({
    ...choices,
    cartProductId: [1, 2],
    productRemarks: [
      { cartProductId: 1, remark: 'blue' },
      { cartProductId: 2, remark: '' },
    ],
  })
})

test('services are asked for the goods as they were ordered, and never forgotten', () => {
  const made = [
    { cartProductId: 2, saleOrderProductId: 20, orderSn: '200' },
    { cartProductId: 1, saleOrderProductId: 10, orderSn: '100' },
  ] as PlacedOrder['saleOrderDetailVOS']
  const entry = (serviceFeeId: number, sourceId: number, sourceSn: string) => ({
    serviceFeeId,
    source: 1,
    sources: [{ sourceId, sourceSn }],
  })
  expect(serviceRequest([ordered(1, 5, 6), ordered(2), ordered(3)], made)).toEqual([
    entry(5, 10, '100'),
    entry(6, 10, '100'),
  ])
  expect(() => serviceRequest([ordered(3, 5)], made)).toThrow()
  expect(() => serviceRequest([ordered(3, 5)], null)).toThrow()
  // No service was chosen, so the absent order details are not looked at and nothing throws.
  expect(serviceRequest([ordered(3)], null)).toEqual([])
})
