/*
 * Checks how catalogue products are read, how a choice on the axes finds a variant, and what then
 * goes into the cart. The helpers build small products whose numbers can be followed by hand: a
 * value's id is ten times its axis id plus its place, and a variant costs 100 times its id unless
 * a test overrides that. The products pass through `readCatalogueProduct` where variants matter,
 * because it works out the price that the later steps rely on.
 */
import { expect, test } from 'vitest'
import type { ProductAttribute, ProductSku, SelfProductDetail } from '@/api/product'
import {
  aboutOf,
  descriptionPictures,
  galleryOf,
  nameOf,
  parameterRows,
  priceOf,
  readCatalogueProduct,
  tagsOf,
  type View,
} from './catalogueProduct'
import { cartRecordOf, findSku, onlySku, sheetAxes } from './skus'

/**
 * Axis 1 with two values gives them the ids 10 and 11. The Chinese words are empty, so a Chinese
 * view would have to fall back on another language.
 */
const axis = (id: number, name: string, ...values: string[]): ProductAttribute => ({
  attributeId: id,
  nameJp: name,
  nameCn: '',
  nameEn: `${name} en`,
  valueDTOList: values.map((value, place) => ({
    valueId: id * 10 + place,
    valueJp: value,
    valueCn: '',
    valueEn: `${value} en`,
  })),
})
/**
 * `more` is spread last, so it can replace the price or sale status set here.
 */
const sku = (skuId: number, stock = 1, more: Partial<ProductSku> = {}): ProductSku => ({
  skuId,
  stock,
  saleStatus: 1,
  discountedPrice: skuId * 100,
  ...more,
})
const productWith = (attributeList: ProductAttribute[], queryProductSkuVOS: ProductSku[]) =>
  readCatalogueProduct({ productId: 7, storeId: 153, attributeList, queryProductSkuVOS })

const colour = axis(1, '色', '赤', '青')
const size = axis(2, 'サイズ', 'S', 'M')
/**
 * The names of the grey values on all axes, joined in the order of the axes; an empty text means
 * that none is grey.
 */
const greyed = (product: ReturnType<typeof productWith>, ...choices: (number | undefined)[]) =>
  sheetAxes(product, choices, 0)
    .flatMap(({ values }) => values)
    .filter(({ isGreyed }) => isGreyed)
    .map(({ name }) => name)
    .join('')

test('variants stand in the order of the values, the last axis changing fastest', () => {
  // Three colours and two sizes have six places, but there are only five variants. The choice [2,
  // 0] is place 2 × 2 + 0 = 4, the variant with id 5; [2, 1] is place 5, past the end. The last
  // choice is incomplete and finds nothing either.
  const product = productWith(
    [axis(1, '色', 'a', 'b', 'c'), size],
    [1, 2, 3, 4, 5].map(id => sku(id)),
  )
  expect(
    [
      [0, 1],
      [1, 0],
      [2, 0],
      [2, 1],
      [1, undefined],
    ].map(choices => findSku(product, choices)?.skuId),
  ).toEqual([2, 3, 5, undefined, undefined])
})

test('the variants of a single axis may name their value, as text or number', () => {
  // The values of this axis have the ids 10 and 11, the reverse of the variants' order, so a
  // search by position would give 1 and 2.
  const named = [sku(1, 1, { attributeValueId: '11' }), sku(2, 1, { attributeValueId: 10 })]
  expect([0, 1].map(value => findSku(productWith([colour], named), [value])?.skuId)).toEqual([2, 1])
  // Without named values the position decides again.
  expect(findSku(productWith([colour], [sku(1), sku(2)]), [1])?.skuId).toBe(2)
})

test('values that lead to nothing on sale are grey, whatever else is chosen', () => {
  // In order these are 赤S, 赤M, 青S and 青M. Only 赤M has stock and is on sale, so nothing with 青 or S
  // can be bought.
  const skus = [sku(1, 0), sku(2, 2), sku(3, 5, { saleStatus: 0 }), sku(4, 0)]
  const product = productWith([colour, size], skus)
  expect(greyed(product)).toBe('青S')
  expect(greyed(product, 0)).toBe('青S')
  // A product without any variants greys nothing, since there is nothing to judge its values by.
  expect(greyed(productWith([colour, size], []))).toBe('')
})

// In the second case one variant has a price, so the product's 6380 isn't lent to the other, which
// stays without a price and turns grey. In the third no variant has one, and both take 6380.
test.each<[string, object[], (number | undefined)[], string]>([
  ['its own price', [{ discountedPrice: 300 }, { discountedPrice: 400 }], [300, 400], ''],
  [
    'its list price where the other is left out',
    [{ discountedPrice: null, salePrice: 700 }, {}],
    [700, undefined],
    '青',
  ],
  ['the product’s price where none has its own', [{ discountedPrice: null }, {}], [6380, 6380], ''],
])('a variant is sold at %s', (_, skus, prices, grey) => {
  // Every variant is in stock and on sale, so only a missing price can make a value grey.
  const onSale = { stock: 1, saleStatus: 1 }
  const priced = skus.map(own => ({ ...onSale, ...own }))
  const product = { ...productWith([colour], []), discountedPrice: 6380, queryProductSkuVOS: priced }
  const { queryProductSkuVOS } = readCatalogueProduct(product)
  expect(queryProductSkuVOS.map(({ price }) => price)).toEqual(prices)
  expect(greyed({ ...product, queryProductSkuVOS })).toBe(grey)
})

test('the cart gets the variant with its own price, and the choice in the words that were read', () => {
  const product = productWith([colour, size], [sku(1), sku(2), sku(3), sku(4)])
  // Places 0 and 1 on two axes of two values give 0 × 2 + 1 = 1, the second variant, which costs
  // 200.
  const chosen = findSku(product, [0, 1])!
  const record = (view: View) => cartRecordOf(product, chosen, sheetAxes(product, [0, 1], view), view)
  expect(record(0)).toMatchObject({
    attribute: '{"色":"赤","サイズ":"M"}',
    price: 200,
    skuId: 2,
    siteId: 153,
  })
  expect(record(2).attribute).toBe('{"色 en":"赤 en","サイズ en":"M en"}')
})

// Without variants the product's own id serves as `skuId`, and a variant without `skuId` uses its
// `id`. A price of 0 is passed over for the cart: the product's current price comes next, then the
// list prices. That is why the fifth case costs 600 and not 700, and the last one 700.
test.each<[Partial<SelfProductDetail>, object]>([
  [{ discountedPrice: 500 }, { skuId: 7, price: 500, attribute: '' }],
  [
    { discountedPrice: 500, queryProductSkuVOS: [sku(3)] },
    { skuId: 3, price: 300 },
  ],
  [
    { salePrice: 400, queryProductSkuVOS: [{ id: 9, stock: 0, saleStatus: 0 }] },
    { skuId: 9, price: 400 },
  ],
  [
    { discountedPrice: 0, salePrice: 400 },
    { skuId: 7, price: 400 },
  ],
  [
    { discountedPrice: 600, queryProductSkuVOS: [sku(3, 1, { discountedPrice: 0, salePrice: 700 })] },
    { skuId: 3, price: 600 },
  ],
  [
    { discountedPrice: 0, queryProductSkuVOS: [sku(3, 1, { discountedPrice: 0, salePrice: 700 })] },
    { skuId: 3, price: 700 },
  ],
])('a product without axes is bought as it is, case %#', (fields, expected) => {
  const product = readCatalogueProduct({ productId: 7, storeId: 153, ...fields })
  expect(cartRecordOf(product, onlySku(product), [], 0)).toMatchObject(expected)
})

// `name.cn` comes before `title_cn`. A name that is plain text counts as Japanese only.
test('names: Japanese ones may be replaced, Chinese and English ones not', () => {
  const names = (product: SelfProductDetail) => ([0, 1, 2] as const).map(view => nameOf(product, view))
  expect(names({ name: { cn: '伞' }, title_cn: '雨伞' })).toEqual(['伞', '伞', ''])
  expect(names({ name: { ja: '傘' }, title_uk: 'Umbrella' })).toEqual(['傘', '', 'Umbrella'])
  expect(names({ name: '傘' })).toEqual(['傘', '', ''])
})

// The Japanese text holds only a comma and spaces, which leaves no pictures, so the search goes on
// to the Chinese one.
test('pictures: the first language that has any', () => {
  const pictures = { jp: ' , ', cn: '/a.png, /b.png', en: '/c.png' }
  expect(galleryOf({ pictures }, 0)).toEqual(['/a.png', '/b.png'])
  expect(galleryOf({ pictures }, 2)).toEqual(['/c.png'])
  expect(galleryOf({ image: { en: '/d.png' } }, 0)).toEqual(['/d.png'])
  expect(galleryOf({}, 0)).toEqual([])

  // Without a chosen language the search runs through all of `detailsImage` and finds the Chinese
  // picture. English falls back on Japanese only, which is missing here, so it has none.
  const showInfo = { detailsImage: { cn: '/cn.png' }, detailPicturesKr: '/kr.png' }
  expect(
    ([undefined, 'cn', 'en', 'jp', 'kr', 'vn'] as const).map(
      chosen => descriptionPictures({ showInfo }, chosen)[0],
    ),
  ).toEqual(['/cn.png', '/cn.png', undefined, undefined, '/kr.png', undefined])
})

// A price of 0 is a known price: neither the list price nor `minpriceshow` replaces it.
test.each<[SelfProductDetail, unknown, unknown]>([
  [{ discountedPrice: 0, salePrice: 500, declaredPriceCny: 0 }, 0, 'CNY 0'],
  [{ salePrice: 500, minpriceshow: 'NZD 5' }, 500, 'NZD 5'],
  [{}, undefined, undefined],
])('price %#', (product, yen, about) => {
  expect([priceOf(product), aboutOf(product)]).toEqual([yen, about])
})

test('tags and facts', () => {
  const texts = (product: SelfProductDetail, view: View = 0) =>
    tagsOf(product, view, 100_000).map(({ text }) => text)
  expect(texts({ label: 'a|b, c' })).toEqual(['a', 'b', 'c'])
  expect(texts({ label: { cn: '新', jp: '新品' } }, 1)).toEqual(['新'])
  // The first tag starts at exactly 30,000, the second only above the limit of 100,000, so 100,001
  // gets both.
  expect(
    [29_999, 30_000, 100_000, 100_001].map(discountedPrice => texts({ discountedPrice }).length),
  ).toEqual([0, 1, 1, 2])

  const facts = (jp: string) => parameterRows({ showInfo: { specifications: { jp } } }, 0)
  // A fact with an empty value and an entry that is null give no row; text that isn't valid JSON
  // gives no rows instead of an error.
  expect(facts('[{"name":"a","value":""},{"name":"b","value":"c"},null]')).toMatchObject([
    { label: 'b', value: 'c' },
  ])
  expect(facts('{')).toEqual([])
})
