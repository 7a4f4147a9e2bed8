/*
 * Checks how marketplace and own catalogue records become the same kind of card. Two full records
 * serve as the base, and each case changes a few fields and names just the card fields it is
 * about, as `toMatchObject` ignores the rest. The language is set to English before each test,
 * because the text of the badges depends on it.
 */
import { beforeEach, expect, test } from 'vitest'
import type { ProductSummary, SelfProductSummary } from '@/api/product'
import { setLanguage } from '@/common/i18n'
import { inYen } from '@/common/price'
import { cardOf, chosenCard, discountFigure } from './productCards'

beforeEach(() => setLanguage('en'))

const camera: ProductSummary = {
  id: 1,
  storeId: 3,
  url: 'https://mercari.example/1',
  title: '35mm カメラ',
  image: '/camera.jpg',
  storelogo: '/mercari.svg',
  labels: ['中古'],
  minprice: 12800,
  minpriceold: 16000,
  minpriceshow: 'NZD 143.36',
  minpriceshowold: 'NZD 179.20',
  iscan: true,
  discount: 80,
  isdel: 0,
}
/**
 * The gaps are on purpose: the empty Japanese picture makes the card take the Chinese one, and
 * with `crossedPrice` 0 and `minpriceshowold` empty the old price in the record's currency comes
 * from `minpriceold`.
 */
const soap: SelfProductSummary = {
  productId: 2,
  storeId: 153,
  url: '',
  name: { jp: '石けん', cn: '香皂', en: 'Soap' },
  image: { jp: '', cn: '/soap-cn.jpg', en: '/soap-en.jpg' },
  label: '新古||予約',
  discount: 90,
  discountedPrice: 900,
  salePrice: 1000,
  crossedPrice: 0,
  minpriceold: 1000,
  minpriceshowold: '',
  currency: 'JPY',
  status: 1,
  stock: null,
  storelogo: '/own.svg',
}

// 100 less 99.9 isn't exactly 0.1 in floating point, so the last case needs the rounding to two
// places.
test.each([
  [85, 'en', '15'],
  [85, 'ja_JP', '15'],
  [85, 'zh_CN', '8.5'],
  [87.5, 'zh_TW', '87.5'],
  [99.9, 'en', '0.1'],
] as const)('a discount of %d reads in %s as %s', (discount, language, figure) => {
  expect(discountFigure(discount, language)).toBe(figure)
})

// A false `iscan` removes both the badge and the old price, while a discount of 0 removes the
// badge alone. The sold-out mark needs three things at once: the flag in either spelling,
// `showsSoldOut`, and a site that leaves sold goods in its lists, which 3 is and 1 isn't.
test.each([
  ['a discount', {}, {}, { badge: '20% off', price: inYen(12800), oldPrice: inYen(16000) }],
  ['own currency', {}, { isInOwnCurrency: true }, { price: 'NZD 143.36', oldPrice: 'NZD 179.20' }],
  ['a discount that is over', { iscan: false }, {}, { badge: '', oldPrice: '' }],
  ['no discount figure', { discount: 0 }, {}, { badge: '', oldPrice: inYen(16000) }],
  ['no labels', { labels: null }, {}, { labels: [] }],
  ['labels in one text', { labels: '中古|送料無料' }, {}, { labels: ['中古', '送料無料'] }],
  ['no prices', { minprice: null, minpriceold: null }, {}, { price: '', oldPrice: '' }],
  ['sold out', { isdel: 1 }, { showsSoldOut: true }, { isSoldOut: true }],
  ['sold out, in the other spelling', { isDel: 1 }, { showsSoldOut: true }, { isSoldOut: true }],
  ['sold out where lists keep quiet about it', { isdel: 1 }, {}, { isSoldOut: false }],
  ['sold out at another site', { isdel: 1, storeId: 1 }, { showsSoldOut: true }, { isSoldOut: false }],
])('marketplace card: %s', (_, changes, options, shown) => {
  expect(cardOf({ ...camera, ...changes } as ProductSummary, options)).toMatchObject(shown)
})

// A record belongs to the catalogue if it has a `name` and no `title`. This one has neither, so it
// must still be read as a marketplace product.
test('goods without a title are no goods of the own catalogue', () => {
  const untitled: Partial<ProductSummary> = { ...camera }
  delete untitled.title
  expect(cardOf(untitled as ProductSummary)).toMatchObject({ price: inYen(12800), picture: '/camera.jpg' })
})

// Without a discounted price the sale price of 1000 is the price, and an old price equal to it is
// left out. A `stock` of null means that nothing is counted, whereas 0 and '0' mean sold out; a
// status other than 1 does so even with 5 in stock.
test.each([
  ['names and pictures of several languages', {}, {}, { name: '石けん', picture: '/soap-cn.jpg' }],
  ['a Chinese name only', { name: { jp: '', cn: '香皂' } }, {}, { name: '香皂', nameLanguage: 'zh-CN' }],
  ['labels in one text', {}, {}, { labels: ['新古', '予約'] }],
  ['a discount', {}, {}, { badge: '10% off', price: inYen(900), oldPrice: inYen(1000) }],
  ['the same price as before', { salePrice: 900 }, {}, { oldPrice: '' }],
  ['no price of its own', { discountedPrice: null }, {}, { price: inYen(1000), oldPrice: '' }],
  ['yuan', { currency: 'CNY' }, { isInOwnCurrency: true }, { price: '¥900', oldPrice: '¥1,000' }],
  ['yen, for a member abroad', {}, { isInOwnCurrency: true }, { price: inYen(900), oldPrice: inYen(1000) }],
  ['stock that is not counted', { stock: null }, {}, { isSoldOut: false }],
  ['no stock', { stock: 0 }, {}, { isSoldOut: true }],
  ['no stock, as text', { stock: '0' }, {}, { isSoldOut: true }],
  ['not on sale', { status: 2, stock: 5 }, {}, { isSoldOut: true }],
])('own catalogue card: %s', (_, changes, options, shown) => {
  expect(cardOf({ ...soap, ...changes } as SelfProductSummary, options)).toMatchObject(shown)
})

// A chosen product takes the Chinese name although a Japanese one exists, and a plain text stays
// as it is. Its badge comes from `float` and not from the discount, and no stock doesn't mark it
// as sold out.
test.each([
  ['the Chinese name, no marks', {}, { name: '香皂', badge: '', labels: [], price: inYen(900) }],
  ['words of its own on the corner', { float: 'New', stock: 0 }, { badge: 'New', isSoldOut: false }],
  ['a plain name', { name: 'Soap' }, { name: 'Soap' }],
])('card of a chosen product: %s', (_, changes, shown) => {
  expect(chosenCard({ ...soap, ...changes } as SelfProductSummary)).toMatchObject(shown)
})
