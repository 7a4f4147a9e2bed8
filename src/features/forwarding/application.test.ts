/*
 * Checks the rules of a forwarding application: how an address from the server becomes one line of
 * text, what is reported as missing at each step, and how the form is turned into a request. The
 * cases vary one complete application, so that each shows the effect of its own change.
 */
import { beforeEach, expect, test } from 'vitest'
import type { ForwardingCondition } from '@/api/order'
import { setLanguage } from '@/common/i18n'
import { storedPicture } from '@/shared/upload/uploads'
import { addressLine, type Application, missingAt, requestOf, warehouseOf } from './application'

// The expected messages are English texts, so the language is set before each test.
beforeEach(() => setLanguage('en'))

const warehouse = { name: 'Selvane 7', phone: '06', address: '大阪市 1-2', zipCode: '559-0031' }
/**
 * The postcode comes before the street here, although the record lists it last.
 */
const line = 'Selvane 7 06 559-0031 大阪市 1-2'

// The address may be an object or its JSON text. The plain text '大阪市' cannot be parsed and 'null'
// parses to null; both end as an empty record, and without a street nothing is copied. With no
// name or phone, the joined line would begin with two spaces, which are trimmed.
test.each<[unknown, string]>([
  [warehouse, line],
  [JSON.stringify(warehouse), line],
  [{ ...warehouse, zipCode: undefined, postcode: '559-0031' }, line],
  [{ name: null, zipCode: 5590031, address: '大阪市 1-2' }, '5590031 大阪市 1-2'],
  [{ ...warehouse, address: '' }, ''],
  ['大阪市', ''],
  ['null', ''],
])('of the address %j "%s" is copied', (address, copied) => {
  expect(addressLine(warehouseOf(address as ForwardingCondition['address']))).toBe(copied)
})

const parcel = { companyName: 'ヤマト運輸', companyNum: '4412', estimatedTime: '' }
const application: Application = {
  warehouse: warehouseOf(warehouse),
  goods: [
    {
      link: 'https://shop.example/cup',
      name: '湯のみ',
      category: { id: 501, name: 'Tableware' },
      spec: '青',
      price: '1500',
      pictures: [storedPicture('/uploads/cup.png')],
      quantity: 3,
      notes: '',
    },
  ],
  parcel,
}

// When several things are missing, the first in order is reported: the warehouse before the goods,
// the company before the tracking number.
test.each<[number, Partial<Application>, string | undefined]>([
  [0, { warehouse: undefined, goods: [] }, 'Please get the warehouse address first'],
  [0, { goods: [] }, 'Please add at least one product'],
  [1, { parcel: { ...parcel, companyName: '', companyNum: '' } }, 'Please enter the logistics company'],
  [1, { parcel: { ...parcel, companyNum: '' } }, 'Please enter the tracking number to avoid loss'],
  [1, {}, undefined],
])('step %i with %j: "%s"', (step, change, missing) => {
  expect(missingAt(step, { ...application, ...change })).toBe(missing)
})

// An empty day is sent as null; a chosen day gets midnight as its time.
test.each([
  ['', null],
  ['2026-12-31', '2026-12-31 00:00:00'],
])('with the day %j the server gets %j', (estimatedTime, sent) => {
  const request = requestOf(
    { ...application, parcel: { ...parcel, estimatedTime } },
    { id: 4, feeAmount: 500 },
  )
  expect(request).toEqual({
    companyName: 'ヤマト運輸',
    companyNum: '4412',
    estimatedTime: sent,
    orderInfoDTOS: [
      {
        imageUrl: '/uploads/cup.png',
        productName: '湯のみ',
        price: 1500,
        count: 3,
        linkUrl: 'https://shop.example/cup',
        attributeValue: '青',
        remark: '',
        categoryId: 501,
      },
    ],
    serviceItemDTOS: [{ transshipmentServiceFeeId: 4, serviceFee: 500 }],
  })
})
