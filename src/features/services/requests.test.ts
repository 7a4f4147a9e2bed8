/*
 * Checks the fee rows shown to the member together with the request entries sent for the same
 * choice, for photos, splits and discards. The photo fees first go through offeredFees, photoFees
 * and fillServices, so that test covers the whole path from raw fees to a request; splits and
 * discards start from a hand-made fee.
 */
import { beforeAll, expect, test } from 'vitest'
import type { ServiceFee } from '@/api/serviceFee'
import { setLanguage } from '@/common/i18n'
import { fillServices, type ServedProduct } from '@/shared/services/services'
import {
  discardRequest,
  offeredFees,
  photoFees,
  photoRequest,
  photoRows,
  splitRequest,
  splitRows,
  unassigned,
} from './requests'

// The expected labels are Chinese, with no blank before the "x", so the language must be set
// before a row is built.
beforeAll(() => setLanguage('zh_CN'))

/**
 * Goods with nothing but an id, behind a cast: the requests and the search for unassigned goods
 * read no other field.
 */
const [a, b, c] = ['a', 'b', 'c'].map(id => ({ id })) as [ServedProduct, ServedProduct, ServedProduct]
const amounts = (rows: { label: string; value: unknown }[]) => rows.map(({ label, value }) => [label, value])

/**
 * Each entry tests one rule. A discount of 0 falls back to the price of 300, codes given as text
 * count like numbers, and a discount of 100 beats the price of 120. The disabled entry comes last
 * with wmsType 2, so findLast would choose it over 拆封 if offeredFees let it through.
 */
const photos = offeredFees([
  { id: 1, mode: 2, name: '整包', enabled: 1, price: 300, discountPrice: 0 },
  { id: 2, mode: 1, wmsType: 1, name: '外包装', enabled: 1, price: 150 },
  { id: 3, mode: '1', wmsType: '2', name: '拆封', enabled: '1', price: 120, discountPrice: 100 },
  { id: 4, mode: 1, wmsType: 2, name: '停用', enabled: 0, price: 1 },
] as unknown as ServiceFee[])

test('photos of the package, of two unpacked goods and a packed one', () => {
  const { whole, singles } = photoFees(photos)
  const [unpacked, packed] = fillServices(singles, [])
  const groups = [
    { ...unpacked!, proList: [a, b] },
    { ...packed!, proList: [c] },
  ]
  // The unpacked service comes before the packed one, although the fees list them the other way
  // round. Two goods at the discounted 100 make 200.
  expect(amounts(photoRows(whole, groups))).toEqual([
    ['整包x1', 300],
    ['拆封x2', 200],
    ['外包装x1', 150],
  ])
  // The whole package is named by its number with an empty id; single goods are named by id with
  // an empty number.
  expect(photoRequest('P', whole, groups)).toEqual([
    { serviceFeeId: 1, source: 3, sources: [{ sourceId: '', sourceSn: 'P' }], splitServiceFeeSources: [] },
    {
      serviceFeeId: 3,
      source: 1,
      sources: [
        { sourceId: 'a', sourceSn: '' },
        { sourceId: 'b', sourceSn: '' },
      ],
    },
    { serviceFeeId: 2, source: 1, sources: [{ sourceId: 'c', sourceSn: '' }] },
  ])
})

const split = { id: 9, discountPrice: 500 } as ServiceFee

// Each case holds the new packages, the expected fee rows and the goods left over. One empty
// package costs nothing and leaves all three goods. In the last case two of three packages are
// filled, which gives one base fee and one extra fee.
test.each<[ServedProduct[][], [string, number][], ServedProduct[]]>([
  [[[]], [], [a, b, c]],
  [[[a, b]], [['基础分箱费x1', 500]], [c]],
  [
    [[a], [], [b, c]],
    [
      ['基础分箱费x1', 500],
      ['叠加分箱费x1', 500],
    ],
    [],
  ],
])('a split into %j', (packages, fees, left) => {
  expect(amounts(splitRows(split, packages))).toEqual(fees)
  expect(unassigned([a, b, c], packages)).toEqual(left)
})

// The empty package stays in the request as an empty splitPackage, although splitRows charges
// nothing for it.
test('a split names the goods of each new package, also of an empty one; a discard names the package', () => {
  expect(splitRequest(split, 'P', [[a], []])).toEqual([
    {
      serviceFeeId: 9,
      source: 3,
      sources: [],
      splitServiceFeeSources: [{ splitPackage: [{ sourceId: 'a', sourceSn: 'P' }] }, { splitPackage: [] }],
    },
  ])
  expect(discardRequest({ id: 10 } as ServiceFee, 'P')).toEqual([
    { serviceFeeId: 10, source: 3, sources: [{ sourceId: '', sourceSn: 'P' }] },
  ])
})
