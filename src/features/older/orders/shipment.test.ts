/*
 * Checks that the first shipment's number wins over the reply's, that a null event isn't counted,
 * and that broken JSON gives no events instead of an error.
 */
import { expect, test } from 'vitest'
import { readShipment } from './shipment'

test.each([
  [{ ExpressNumber: '1', Shipments: [{ ExpressNumber: '2', ShipmentInfo: '[{"time":"t"},null]' }] }, '2', 1],
  [{ ExpressNumber: '1', Shipments: [{ ShipmentInfo: '{broken' }] }, '1', 0],
  [{ ExpressNumber: '1', Shipments: null }, '1', 0],
])('%j tells the number %s and %i events', (reply, number, events) => {
  const { address, wlInfo } = readShipment(reply)
  expect(address.ExpressNumber).toBe(number)
  expect(wlInfo).toHaveLength(events)
})
