/*
 * Checks which rows an older order shows, and which actions the server's flags open.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/common/i18n'
import { orderRows } from './orderRows'
import { legacyActions } from './useLegacyActions'

test.each([
  [{}, 0],
  [{ Freight: 0, TotalHandingMoney: '0', Weight: 0 }, 0],
  [{ Freight: 5, TotalHandingMoney: '300', Weight: '' }, 2],
  [{ LevelMoneys: -20, Weight: 1.5 }, 2],
])('%j adds %i lines to those that always stand', (fees, count) => {
  // The five fixed rows are number, storage days, amount, payment time and exchange rate. A
  // negative discount counts as a fee, an empty weight doesn't.
  expect(orderRows(fees)).toHaveLength(5 + count)
})

test('the server says what can be done with an order', () => {
  const none = { CanDeleteOrder: 0, CanCancel: false, CanFirstPay: 0, CanCompleteOrder: 0 }
  expect(legacyActions(none)).toEqual([])
  // Both true and 1 open an action, and a missing flag leaves it out.
  expect(legacyActions({ ...none, CanCancel: true, CanFirstPay: 1 })).toEqual([
    { action: 'cancel', name: i18n.cleanOrder },
    { action: 'pay', name: i18n.orderPayment },
  ])
})
