/*
 * Checks which actions a delivery offers and which tab a query opens. Deliveries pass through
 * readDelivery first, so the last case can give its codes as text and still match the numeric
 * rules.
 */
import { expect, test } from 'vitest'
import type { DeliveryOrder } from '@/api/delivery'
import { tabOf } from '@/shared/orders/useOrderList'
import { actionsOf, deliveryTabs, readDelivery } from './deliveryRules'

test.each<[Partial<DeliveryOrder>, string]>([
  [{ status: 1 }, 'cancel pay'],
  [{ status: 1, reviewPayStatus: 0 }, 'paySupplement cancel pay'],
  [{ status: 3, reviewPayStatus: null }, ''],
  [{ status: 5, reviewPayStatus: 0 }, 'paySupplement'],
  [{ status: 6 }, 'confirmReceipt show'],
  [{ status: 6, reviewPayStatus: 0 }, 'paySupplement show'],
  [{ status: 6, reviewPayStatus: 1, isShowOrder: 3 }, 'confirmReceipt show'],
  [{ status: 6, isShowOrder: 1 }, 'confirmReceipt'],
  [{ status: 6, isShowOrder: 2 }, 'confirmReceipt'],
  [{ status: 7 }, ''],
  [{ status: 2 }, 'delete'],
  [{ status: 9 }, 'delete'],
  [{ status: '6' as never, reviewPayStatus: '0' as never }, 'paySupplement show'],
])('%j: %s', (delivery, actions) => {
  // Cases that don't set isShowOrder run with 0, which allows show at status 6.
  expect(actionsOf(readDelivery({ isShowOrder: 0, ...delivery } as DeliveryOrder)).join(' ')).toBe(actions)
})

// With isReplenished, status 6 opens tab 1 instead of tab 4. Ids that fit no tab, such as 4, open
// tab 0.
test.each([
  [{ id: '0' }, 0],
  [{ id: '6', isReplenished: '1' }, 1],
  [{ isReplenished: '1' }, 1],
  [{ id: '1' }, 2],
  [{ id: '3,4,5' }, 3],
  [{ id: '6' }, 4],
  [{ id: '7' }, 5],
  [{ id: '2,9' }, 6],
  [{ id: '4' }, 0],
])('%j opens tab %i', (query, tab) => {
  expect(tabOf(deliveryTabs(), query)).toBe(tab)
})
