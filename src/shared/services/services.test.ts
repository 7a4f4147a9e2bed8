/*
 * Checks how chosen services are matched to goods, added up and offered. A small catalogue goes
 * through fillServices with one product, and the result feeds totalMoney, chosenServices and
 * candidatesFor.
 */
import { expect, test } from 'vitest'
import type { ServiceFee } from '@/api/serviceFee'
import { candidatesFor, chosenServices, fillServices, type ServedProduct, totalMoney } from './services'

/**
 * Mode 1 is for single goods, so fillServices drops service 8. Service 7 has no price and counts
 * as 0.
 */
const catalogue = [
  { id: 5, mode: 1, discountPrice: 300 },
  { id: 6, mode: 1, discountPrice: 0.1 },
  { id: 7, mode: 1 },
  { id: 8, mode: 2, discountPrice: 800 },
] as ServiceFee[]

const product = (...ids: number[]): ServedProduct => ({
  id: 1,
  image: '',
  price: 1000,
  quantity: 2,
  productServiceFeeVOS: ids.map(serviceFeeId => ({ serviceFeeId })),
})

// Services 5 and 6 give 300 + 0.1 = '300.1'. The quantity of 2 isn't multiplied in, since
// totalMoney counts the entries of proList.
test.each([
  ['nothing', [], '0', []],
  ['one service', [5], '300', [5]],
  ['in the order of the catalogue, to the last digit', [6, 5], '300.1', [5, 6]],
  ['a service without a price', [7], '0', [7]],
  ['no services for packages, and none that are gone', [8, 99], '0', []],
])('chosen: %s', (_, chosen, total, sent) => {
  const services = fillServices(catalogue, [product(...chosen)])
  expect(totalMoney(services)).toBe(total)
  expect(chosenServices(services).map(({ id }) => id)).toEqual(sent)
})

test.each([
  ['free', [], 1],
  ['its own', [5], 1],
  ['held by another', [6], 0],
  ['held by both', [5, 6], 0],
])('goods for a service: %s', (_, chosen, count) => {
  const products = [product(...chosen)]
  const services = fillServices(catalogue, products)
  // services[0] is service 5. With [5, 6] the product is also held by 6, and that excludes it
  // although it has 5 itself.
  expect(candidatesFor(services[0]!, services, products)).toHaveLength(count)
})
