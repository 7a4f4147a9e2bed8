/*
 * Checks how the photo services picked for a package and for its goods become one total and one
 * request, and what is left of this for a single order. Both tests share the catalogue and the
 * orders below. The choices are put together by hand from the results of `fillServices` and
 * `servedOrders`, then go to `photoTotal` and `photoRequest`.
 */
import { expect, test } from 'vitest'
import type { SaleOrder } from '@/api/order'
import type { ServiceFee } from '@/api/serviceFee'
import { fillServices } from '@/shared/services/services'
import { packageServices, photoRequest, photoTotal, servedOrders } from './photoService'

const catalogue = [
  { id: 1, mode: 1, discountPrice: 100 },
  { id: 2, mode: 1 },
  { id: 3, mode: 2, discountPrice: 0.3 },
] as ServiceFee[]

const single = { sn: 'A', productId: 7, count: 3, orderStatus: 10 } as SaleOrder
const other = { sn: 'B', productId: 8, count: 1, orderStatus: 10 } as SaleOrder
const goods = { sn: 'P', orderStatus: 17, saleOrderList: [single, other] } as SaleOrder

test('photos of a package and of its goods, in one request', () => {
  const [first, second] = servedOrders(goods)
  const [perItem, free] = fillServices(catalogue, [])
  // The goods are listed B before A, so the request has to give 8 before 7. The service without
  // goods has to drop out of it.
  const forItems = [
    { ...perItem!, proList: [second!, first!] },
    { ...free!, proList: [] },
  ]
  const forPackage = packageServices(catalogue, goods)

  // 0.3 for the package and 100 for each of two orders. The three pieces of A count once.
  expect(photoTotal(forPackage, forItems)).toBe('200.3') // per order, however many pieces it has
  expect(photoRequest(goods, forPackage, forItems)).toEqual([
    { serviceFeeId: 3, source: 3, sources: [{ sourceId: '', sourceSn: 'P' }] },
    {
      serviceFeeId: 1,
      source: 1,
      sources: [
        { sourceId: 8, sourceSn: '' },
        { sourceId: 7, sourceSn: '' },
      ],
    },
  ])
})

test('a single order has itself to photograph, and no package', () => {
  expect(packageServices(catalogue, single)).toEqual([])
  expect(servedOrders(single).map(({ id }) => id)).toEqual(['A'])
})
