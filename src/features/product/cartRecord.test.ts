/*
 * Checks the record that a product page hands to the cart, from the raw product through
 * `readProduct`, `chosenAxes` and `findVariant` to `cartRecordOf`. Each case changes a few fields
 * of the sample product and names only the values that matter to it.
 */
import { expect, test } from 'vitest'
import type { ProductDetail } from '@/api/product'
import { cartRecordOf } from './cartRecord'
import { readProduct } from './product'
import { sampleRecord, variantOf } from './sampleRecord'
import { chosenAxes, findVariant } from './variants'

const seller = { id: 's1', name: '茶屋', ratings: { good: 1, bad: 0 }, num_sell_items: 1 }
const axis = [
  { name: '色', values: ['赤'] },
  { name: 'サイズ', values: ['M'] },
]
/**
 * `shippingKind` knows 未定 as risky, so the record keeps the name. It does not know 宅急便, so the
 * name becomes null.
 */
const shippedBy = (name: string) => ({ moreproductinfo: { shipping_method: { name } } })

test.each<[string, Partial<ProductDetail>, object]>([
  [
    'goods without variants',
    {},
    { attribute: '', image: '/main.png', price: 900, priceOld: 1000, sellersId: null, sellersName: null },
  ],
  [
    'the chosen variant',
    { axis, param: [variantOf({ 色: '赤', サイズ: 'M' }, 500)] },
    { attribute: '{"色":"赤","サイズ":"M"}', image: '/赤-M.png', price: 500, priceOld: 550 },
  ],
  ['a seller', { sellerid: 's1', sellerinfo: seller }, { sellersId: 's1', sellersName: '茶屋' }],
  ['a risky way of shipping', shippedBy('未定'), { shippingMethodName: '未定' }],
  ['a way of shipping without notice', shippedBy('宅急便'), { shippingMethodName: null }],
])('the cart takes %s', (_, fields, expected) => {
  const product = readProduct(sampleRecord(fields))
  // The same two values are passed in each case. Goods without axes ignore them, so their
  // attribute stays empty and the price is the product's.
  const axes = chosenAxes(product, ['赤', 'M'])
  const record = cartRecordOf(product, axes, axes.length ? findVariant(product.param, axes) : undefined)
  // These fields are the same in each case. `images` is a JSON string, not an array.
  expect(record).toMatchObject({
    productId: 7,
    siteId: 3,
    images: '["/main.png","/side.png"]',
    isBuyForMe: false,
    ...expected,
  })
})
