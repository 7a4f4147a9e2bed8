/*
 * Feeds incomplete server records and handed-over texts to the functions that read them, and
 * checks that they yield fallbacks instead of errors. The builders below fill in only the fields a
 * case needs and cast the rest away. The cases cover names and cards in the list, the package
 * passed between pages, and the state, fees and package of an order.
 */
import { beforeAll, expect, test } from 'vitest'
import { ServiceList } from '@/api/codes'
import type { ServiceOrder, ServiceOrderProduct, ServiceOrderSource } from '@/api/serviceFee'
import { setLanguage } from '@/common/i18n'
import { inYen } from '@/common/price'
import { readPackage } from './handedPackage'
import { cardsOf, serviceName } from './serviceCards'
import { type Detail, feeRows, packageOf, payWayName, statusOf } from './serviceDetail'

// The names and labels are compared as simplified Chinese text, so the language is fixed before
// the cases run.
beforeAll(() => setLanguage('zh_CN'))

/**
 * The wmsType can be set because photo fees are grouped by it: booked(100) and booked(300, 2) end
 * up in different rows.
 */
const booked = (servicePrice: number, wmsType = 1) => ({
  serviceType: 1,
  wmsType,
  serviceName: '拍照',
  serviceNameEn: '',
  serviceNameJp: '撮影',
  servicePrice,
})
const goods = (fields: Partial<ServiceOrderProduct>) => fields as ServiceOrderProduct
const source = (fields: Partial<ServiceOrderSource>) => fields as ServiceOrderSource

// Without a source the name is unknown even for type 9. A source without booked services falls
// back to the name of the kind, which type 5 doesn't have. A booked service gives its own name,
// with no type needed.
test.each<[Partial<ServiceOrder>, string]>([
  [{ serviceFeeType: 9 }, '未知服务'],
  [{ serviceFeeType: 9, serviceFeeOrdeSourceInfoList: [source({})] }, '分箱服务'],
  [{ serviceFeeType: 5, serviceFeeOrdeSourceInfoList: [source({})] }, '未知服务'],
  [
    {
      serviceFeeOrdeSourceInfoList: [
        source({ saleOrderProductList: [goods({ saleOrderProductServiceFees: [booked(1)] })] }),
      ],
    },
    '拍照',
  ],
])('the name of %j', (order, name) => {
  expect(serviceName(order as ServiceOrder)).toBe(name)
})

test('rows without the wanted record, and records without lists, spoil no page', () => {
  // The empty row is dropped, while the record with only a number is kept and its other fields get
  // defaults.
  expect(cardsOf([{}, { canApplyPackageIns: { packageSn: '7' } as never }], ServiceList.available)).toEqual([
    { id: '', orderSn: '7', weight: 0, sizeWeight: 0, goods: [] },
  ])
  // An empty record still makes a card, since only a missing record drops the row. Lists other
  // than the available one read appliedPackageIns.
  expect(cardsOf([{ appliedPackageIns: {} as never }], ServiceList.all)).toHaveLength(1)
})

// A package needs an orderSn; goods may be missing and then give an empty list. The text "null" is
// valid JSON, but taking fields from null throws, and the same catch handles it as the text that
// doesn't parse.
test.each([
  ['{"orderSn":"1&#%","goods":[{"id":3}]}', [{ id: 3, title: '', price: undefined, count: 1, img: '' }]],
  ['{"orderSn":"1"}', []],
  ['{"weight":1}', undefined],
  ['null', undefined],
  ['[object Object]', undefined],
])('a package handed over as %s', (text, read) => {
  // The optional chaining keeps two results apart: an empty list for a package without goods,
  // undefined for no package.
  expect(readPackage(text)?.goods).toEqual(read)
})

// The first case is done although payStatus is 0, which shows that completion is checked before
// payment.
test.each<[Detail, string]>([
  [{ serviceFeeOrderStatus: 2, payStatus: 0 }, '服务已完成'],
  [{ serviceFeeOrderStatus: 0, payStatus: 1 }, '服务处理中'],
  [{}, '待支付'],
])('how far %j is', (order, title) => {
  expect(statusOf(order).title).toBe(title)
})

// In the photo case, two services at 100 share wmsType 1 and make 200, the one at 300 has its own
// row, and the goods without services add nothing. The split shows that the total is read from the
// order: its rows add up to 1100, the total stays 1000. Discarded goods are counted, here 2, and a
// missing price gives 0.
test.each<[string, Detail, [string, string][]]>([
  ['nothing known', {}, [['总计', inYen(0)]]],
  [
    'photos of three goods in two kinds',
    {
      serviceFeeType: 1,
      totalPrice: 700,
      serviceFeeOrdeSourceInfoList: [
        source({
          saleOrderProductList: [goods({ saleOrderProductServiceFees: [booked(100), booked(300, 2)] })],
        }),
        source({ saleOrderProductList: [goods({ saleOrderProductServiceFees: [booked(100)] }), goods({})] }),
      ],
    },
    [
      ['拍照 x2', inYen(200)],
      ['拍照 x1', inYen(300)],
      ['总计', inYen(700)],
    ],
  ],
  [
    'a split into three',
    {
      serviceFeeType: 9,
      totalPrice: 1000,
      serviceFeeOrdeSourceInfoList: [source({ price: 500 }), source({ price: 300 }), source({ price: 300 })],
    },
    [
      ['基础分箱费 x1', inYen(500)],
      ['叠加分箱费 x2', inYen(600)],
      ['总计', inYen(1000)],
    ],
  ],
  [
    'discarded goods',
    {
      serviceFeeType: 10,
      serviceFeeOrdeSourceInfoList: [source({ source: 1, saleOrderProductList: [goods({}), goods({})] })],
    },
    [
      ['商品废弃 x2', inYen(0)],
      ['总计', inYen(0)],
    ],
  ],
])('fees: %s', (_, order, fees) => {
  expect(feeRows(order).map(({ label, value }) => [label, value])).toEqual(fees)
})

test('weights are summed, and ways to pay have names', () => {
  // The weights add up to 1750, shown as 1.75, and the volumetric ones to 200.7, rounded to 201.
  // The gap in 'b,,c' must not become a picture.
  const saleOrderProductList = [
    goods({ weight: 500, sizeWeight: 120.4, pic: 'a' }),
    goods({ weight: 1250, sizeWeight: 80.3, pictures: 'b,,c' }),
  ]
  // The goods carry no saleOrderSn, so the number comes from the source.
  expect(
    packageOf({ serviceFeeOrdeSourceInfoList: [source({ sourceSn: 'P', saleOrderProductList })] }),
  ).toEqual({
    sn: 'P',
    weight: '1.75',
    sizeWeight: '201',
    pictures: ['a', 'b', 'c'],
  })
  // A missing number uses index 0, the unknown way; 7 lies beyond the named ways and comes back as
  // text.
  expect([undefined, 3, 7].map(payWayName)).toEqual(['未知', '余额支付', '7'])
})
