/*
 * Checks the rows built from delivery records for fees, the warehouse's review and the carrier,
 * with English labels. The records hold few fields, so the fallbacks for missing ones are
 * exercised too.
 */
import { expect, test, vi } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { type DeliveryRecord, feeRows, logisticsRows, reviewRows } from './detail'

// Labels are looked up while rows are built, so the language has to be set before the first test
// runs.
await setLanguage('en')

const paid = {
  shippingFee: 5170,
  mergeEraseWeightDiff: 0.1,
  thirdPaidRate: 0.011,
  paymentSerialNumber: '9',
  paymentDeliveryDetail: {
    serviceFees: [{ serviceFeeVo: { name: '加固', nameEn: 'Wrapped', type: 1 }, totalAmount: 500 }],
  },
} as DeliveryRecord

test.each<[string, DeliveryRecord, string[]]>([
  ['unpaid, with nothing told', { paymentDeliveryDetail: undefined }, []],
  ['paid: the rate, then the services', paid, ['Exchange rate', 'Wrapped']],
])('fees of a delivery, %s', (_, record, more) => {
  const rows = feeRows(record)
  // Six fee rows come first whatever the record holds; the exchange rate and the services follow
  // from index 6.
  expect(rows.slice(6).map(({ label }) => label)).toEqual(more)
  expect(rows[0]).toMatchObject({ label: 'Logistics fee', value: record.shippingFee ?? '0' })
  expect(rows[0]!.below ?? '').toContain(record.mergeEraseWeightDiff ? 'rounding down 0.1kg' : '')
})

test('a parcel that was not weighed again has a size of nothing', () => {
  expect(reviewRows({ length: 40 }).find(({ unit }) => unit === 'cm')?.value).toBe('40*0*0')
})

test('only a carrier with a site can be followed', () => {
  const follow = vi.fn()
  expect(logisticsRows({ logisticsUrl: '' }, follow).some(({ copy }) => copy)).toBe(false)
  logisticsRows({ logisticsUrl: 'https://carrier.example' }, follow).at(-1)!.copy!()
  expect(follow).toHaveBeenCalledWith('https://carrier.example')
})
