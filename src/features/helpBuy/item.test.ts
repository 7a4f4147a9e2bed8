/*
 * Checks how a start, the typed values and the pictures become one cart record, and which fault
 * the form names first. The rows of the first table share the typed values and pictures, so they
 * differ only in what each kind of start brings along.
 */
import { expect, test } from 'vitest'
import type { CartLine } from '@/api/memberCart'
import { i18n, setLanguage } from '@/common/i18n'
import { faultOf, recordOf, startAgain, startEdit, startNew } from './item'

const typed = { title: 'Bowl', attribute: 'blue', price: '1200', quantity: 2, remark: '' }
const pictures = ['/uploads/1.png', '/uploads/2.png']
const common = {
  title: 'Bowl',
  attribute: 'blue',
  price: 1200,
  priceOld: 1200,
  quantity: 2,
  remark: '',
  image: '/uploads/1.png',
  images: JSON.stringify(pictures),
  isBuyForMe: true,
}
/**
 * Price 900 and quantity 1 differ from the typed 1200 and 2 on purpose: the record must carry what
 * was typed, not what the line had.
 */
const line = { id: 7, sn: '', productId: 5, siteId: 98, url: 'https://a.example/#1', price: 900, quantity: 1 }
const earlier = { name: 'Cup', link: 'https://a.example/2', price: 500, count: 3, siteId: 98 }

test.each([
  [
    'a new item',
    startNew({ pid: '', link: 'https://a.example/ 1', siteId: '98' }),
    { productId: '', siteId: 98, url: 'https://a.example/1', categoryId: '', categoryName: '' },
  ],
  [
    'a line of the cart',
    startEdit({ ...line, images: '["/uploads/1.png"]' } as CartLine),
    { ...line, isBuyForMeEdit: true, categoryId: '', categoryName: '' },
  ],
  [
    'goods of an earlier order',
    startAgain({ pid: '5', sn: '31' }, { ...earlier, cover: '/c.png', attribute: '', remark: '' }),
    {
      productId: '5',
      siteId: 98,
      url: 'https://a.example/2',
      categoryId: '',
      categoryName: '',
      sn: '31',
      isReAdd: true,
    },
  ],
])('%s goes to the cart with all that it needs', (_, start, own) => {
  expect(recordOf(start, typed, pictures)).toEqual({ ...own, ...common })
})

test.each([
  ['["/a.png","/b.png"]', ['/a.png', '/b.png']],
  [['/a.png'], ['/a.png']],
  ['no list', []],
  ['{"a":1}', []],
  [null, []],
])('the pictures %j of a line come back as %j', (images, expected) => {
  // 'no list' fails in JSON.parse, while '{"a":1}' parses but is no list; both must end as no
  // pictures.
  expect(startEdit({ ...line, images } as unknown as CartLine).pictures).toEqual(expected)
})

test.each([
  [{ title: ' ', price: '' }, [], 'pleProName'],
  [{ price: '' }, [], 'enterPrice'],
  [{ price: '0' }, [], 'enterPrice'],
  [{}, [], 'plzUploadGoodImg'],
  [{}, pictures, undefined],
] as const)('%j with the pictures %j lacks %s', async (changes, sent, fault) => {
  await setLanguage('en')
  // The first row lacks title, price and pictures, yet only the title is named. The copy turns the
  // readonly empty list into the plain array that faultOf takes.
  expect(faultOf({ ...typed, ...changes }, [...sent])).toBe(fault && i18n[fault])
})
