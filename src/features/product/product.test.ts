/*
 * Checks how readProduct fills the gaps of a raw record, and in which order refusalOf tries its
 * reasons. Each case overrides a few fields of sampleRecord and compares what comes back.
 */
import { expect, test } from 'vitest'
import type { ProductDetail } from '@/api/product'
import { readProduct, refusalOf } from './product'
import { sampleRecord } from './sampleRecord'

test('a record without lists and texts is a product without variants, tags and description, and shows its one picture', () => {
  // The keys are there with undefined as their value, so the spread overwrites the sample's lists.
  // The one picture then comes from image.
  const missing = {
    labels: undefined,
    images: undefined,
    param: undefined,
    axis: undefined,
    originalParam: undefined,
    details: undefined,
  }
  const product = readProduct({ ...sampleRecord(), ...missing } as unknown as ProductDetail)
  expect(product).toMatchObject({
    labels: [],
    images: ['/main.png'],
    param: [],
    axis: [],
    originalParam: [],
    details: '',
  })
})

test('empty pieces between tags are no tags', () => {
  expect(readProduct(sampleRecord({ labels: '新品||送料無料|' })).labels).toEqual(['新品', '送料無料'])
})

// From the second row on, each row drops the fault that decided the row before. This fixes the
// precedence: 1, 2, 3, then 'gone'.
test.each<[Partial<ProductDetail>, ReturnType<typeof refusalOf>]>([
  [{}, undefined],
  [{ isforbidden: 1, isBanned: true, isCategoryOnline: false, isdel: 1, title: '' }, 1],
  [{ isBanned: true, isCategoryOnline: false, isdel: 1, title: '' }, 2],
  [{ isCategoryOnline: undefined, isdel: 1, title: '' }, 3],
  [{ isdel: 1, title: '' }, 'gone'],
  [{ isdel: 1 }, undefined], // is shown, and can't be bought
])('%o is refused for %s', (fields, reason) => {
  expect(refusalOf(sampleRecord(fields))).toBe(reason)
})
