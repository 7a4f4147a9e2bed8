/*
 * Checks the rules for buying a product by its link: the fee within its limits, the variant that
 * fits the chosen values, and the order in which a form's faults are told. The tests share one
 * known product and one faultless form, which the rows below change field by field.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/common/i18n'
import { faultOf, feeOf, type ItemForm, knownItem, variantOf } from './linkedItem'

test.each([
  [1000, 300],
  [10_000, 500],
  [100_000, 3000],
])('for %i yen the fee is %i', (price, fee) => {
  // 5% of 1000 is 50, raised to 300. 5% of 100,000 is 5000, cut to 3000.
  expect(feeOf(price, { CommissionRate: 0.05, CommissionMin: 300, CommissionMax: 3000 })).toBe(fee)
})

const variant = (colour: string, size: string, enable = true) => ({
  info: [
    { name: 'Colour', value: colour },
    { name: 'Size', value: size },
  ],
  price: 1200,
  enable,
})
/**
 * The nameless axis is dropped, or no variant could match on every axis. The entry with null info
 * stays in the list but never matches.
 */
const known = knownItem({
  code: 1,
  ItemList: {
    title: 'Cap',
    axis: [{ name: 'Colour', values: ['Red', 'Blue'] }, { name: 'Size', values: ['S', 'M'] }, { name: '' }],
    param: [variant('Red', 'S'), variant('Blue', 'M', false), { info: null }],
  },
})!

test('a variant has the chosen value on every axis', () => {
  // A variant that is out of stock is still found; faultOf tells the member about it.
  expect(variantOf(known, ['Blue', 'M'])).toBe(known.variants[1])
  expect(variantOf(known, ['Red', 'M'])).toBeUndefined()
  expect(knownItem({ code: 5, ItemList: { title: 'Cap' } })).toBeUndefined()
})

const form: ItemForm = {
  name: 'Cap',
  attribute: 'Blue,M',
  price: '1200',
  margin: 0,
  quantity: 1,
  guarantee: -1,
  hasAgreed: true,
}
const [open, gone] = known.variants

/** Each row corrects the fault of the one above. */
test.each([
  [{ hasAgreed: false, name: '', price: '', quantity: 0 }, '', gone, { alert: i18n.plzReadTerms }],
  [{ name: '', price: '', quantity: 0 }, '', gone, { alert: i18n.specNoStock }],
  [{ name: '', price: '', quantity: 0 }, '', undefined, { alert: i18n.specNoStock }],
  [{ name: ' ', quantity: 0 }, '', open, { hint: i18n.plzEnterGoodName }],
  [{ quantity: 0 }, '', open, { hint: i18n.plzUploadGoodImg }],
  [{ quantity: 0 }, 'cap.jpg', open, { hint: i18n.plzEnterGoodNum }],
  [{}, 'cap.jpg', open, undefined],
  [{ attribute: 'Blue, as large as there is' }, 'cap.jpg', gone, undefined],
])('a form with %j', (fields, picture, chosen, fault) => {
  // The last argument equals the form's own attribute, so the disabled variant counts as out of
  // stock. In the last row the member has typed other words, and the same variant passes.
  expect(faultOf({ ...form, ...fields }, picture, known, chosen, 'Blue,M')).toEqual(fault)
})

test('of goods that nobody knows the typed price counts', () => {
  expect(faultOf({ ...form, price: '' }, 'cap.jpg')).toEqual({ hint: i18n.plzEnterGoodPrice })
  expect(faultOf(form, 'cap.jpg')).toBeUndefined()
})
