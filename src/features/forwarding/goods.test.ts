/*
 * Checks which fault of a product form is reported first and how a typed price is cleaned.
 */
import { beforeEach, expect, test } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { chosenPicture, storedPicture } from '@/shared/upload/uploads'
import { emptyForm, faultOf, plainDigits, type ProductForm } from './goods'

beforeEach(() => setLanguage('en'))

/**
 * A form without faults; each case below lays its change over it, so only the changed fields can
 * be at fault.
 */
const cup: ProductForm = {
  ...emptyForm(),
  link: 'https://shop.example/cup',
  name: '湯のみ',
  category: { id: 501, name: 'Tableware' },
  pictures: [storedPicture('/uploads/cup.png')],
}
/**
 * A picture that was chosen but not uploaded has no address yet, so it does not count as a product
 * image.
 */
const onlyOnThePhone = [chosenPicture(new File([], 'cup.png'))]

test.each<[Partial<ProductForm>, string | undefined]>([
  [emptyForm(), 'Please enter the product link'],
  [{ name: ' ', category: undefined }, 'Please enter the product name'],
  [{ category: undefined, price: '' }, 'Please select a category'],
  [{ price: '', pictures: [] }, 'Please enter the price'],
  [{ price: '1,500', pictures: [] }, 'Please enter a price in whole yen'],
  [{ price: '12.5' }, 'Please enter a price in whole yen'],
  [{ pictures: onlyOnThePhone }, 'Please upload a product image'],
  [{ price: '0' }, undefined],
])('a product with %j: "%s"', (change, fault) => {
  expect(faultOf({ ...cup, ...change })).toBe(fault)
})

// Wide digits become plain ones before zeros are cut, so '０１５' turns into '015' and then '15'. A
// single '0' stays, because a zero is only removed when a digit follows.
test.each([
  ['01500', '1500'],
  ['０１５', '15'],
  ['0', '0'],
  ['', ''],
])('the price %j is kept as %j', (typed, kept) => {
  expect(plainDigits(typed)).toBe(kept)
})
