/*
 * Checks how orders are grouped into packages, what is counted for each order or each package, and
 * where the warning begins.
 */
import { expect, test } from 'vitest'
import type { PackedOrder } from '@/api/order'
import { groupPackages, needsNotice, totalsOf } from './packages'

const order = (packSn: string, more: Partial<PackedOrder> = {}) =>
  ({ packSn, count: 1, payableAmount: 1000, weight: 1, sizeWeight: 0.5, ...more }) as PackedOrder

test('orders count one by one, weights and storage once for each package', () => {
  // Both orders of package A repeat this data. Counted twice, the weight would be 0.4 instead of
  // 0.3, and the storage 6 days instead of 3.
  const pack = {
    weight: '0.1',
    sizeWeight: 0.2,
    storageDay: 3,
    storageFee: '300',
    additionalFee: null as never,
  }
  const groups = groupPackages([
    order('A', { ...pack, count: 2 }),
    order('B', { weight: 0.2, sizeWeight: undefined, payableAmount: 0.1 }),
    order('A', { ...pack, payableAmount: 0.2 }),
  ])
  expect(groups.map(({ packSn, list }) => [packSn, list.length])).toEqual([
    ['A', 2],
    ['B', 1],
  ])
  // Package A is charged by its volume, 0.2, and B by its weight, 0.2, because a missing volume
  // counts as 0. That makes 0.4.
  expect(totalsOf(groups)).toEqual({
    orderNum: 3,
    orderProNum: '4',
    weightAll: '0.3',
    weightAllSize: '0.4',
    payableAmount: '1000.3',
    storageDay: '3',
    storageFee: '300',
    additionalFee: '0',
  })
})

/**
 * All orders share one package of 1 kg and cost 1 yen each, so only their number can pass a limit.
 */
const many = (count: number) => Array.from({ length: count }, () => order('A', { payableAmount: 1 }))

// The limits themselves need no warning: 15 orders, 6 kg and 30,000 yen are still allowed.
test.each<[string, PackedOrder[], boolean]>([
  ['nothing', [], false],
  ['15 orders', many(15), false],
  ['16 orders', many(16), true],
  ['6 kg', [order('A', { weight: 5.9 }), order('B', { weight: 0.1, sizeWeight: 0 })], false],
  ['6.01 kg by volume', [order('A', { sizeWeight: '6.01' })], true],
  ['30,000 yen', [order('A', { payableAmount: 30000 })], false],
  ['30,001 yen', [order('A', { payableAmount: 30000 }), order('B', { payableAmount: 1 })], true],
  ['one special package', [order('A', { specialProduct: '1' })], true],
])('to be read first: %s', (_, orders, isNeeded) => {
  expect(needsNotice(groupPackages(orders))).toBe(isNeeded)
})
