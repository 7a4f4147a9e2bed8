/*
 * Checks the rules that decide an order's buttons, the source of a service and the text of a
 * refund. Each test changes a few fields of one base order, which by itself has no buttons, so a
 * result comes from the fields named in its row.
 */
import { expect, test } from 'vitest'
import type { SaleOrder } from '@/api/order'
import { setLanguage } from '@/common/i18n'
import { actionsOf, readOrder, refundText, sourceOf } from './orderRules'

const order = (fields: Partial<SaleOrder>) =>
  ({ orderStatus: 13, payStatus: 1, refundStatus: 1, isUserOperation: 0, ...fields }) as SaleOrder

// The photo and refund rows show two stages: hasActions must first allow any buttons, then each
// has its own condition. Refund status 4 alone meets the condition for delete but not the first
// stage; takePhoto opens that stage without adding a button itself.
test.each<[string, Partial<SaleOrder>, string[]]>([
  ['unpaid', { orderStatus: 8, payStatus: 0 }, ['cancel', 'pay']],
  ['unpaid, in texts', { orderStatus: '8' as never, payStatus: '0' as never }, ['cancel', 'pay']],
  ['unpaid or not: unknown', { orderStatus: 8, payStatus: null as never }, []],
  ['unpaid, being paid', { orderStatus: 8, payStatus: 1 }, []],
  ['on its way', {}, []],
  [
    'warehoused, with photos and a service',
    { orderStatus: 17, takePhotoShow: true, seeThePhoto: true, serviceSn: '1' },
    ['requestPhotos', 'viewPhotos', 'merge', 'cancelServices'],
  ],
  ['cancelled', { orderStatus: 1 }, ['delete']],
  ['not to be had', { orderStatus: 4, refundStatus: 4 }, ['delete', 'buyAgain']],
  ['bought again since', { orderStatus: 4, isReAddCart: true }, ['delete']],
  ['refunded under way: no row, so no button', { refundStatus: 4 }, []],
  ['refunded under way, with a row', { refundStatus: 4, takePhoto: true }, ['delete']],
])('buttons of an order: %s', (_, fields, actions) => {
  // readOrder comes first, since it turns '8' and '0' into the numbers that the rules compare
  // strictly.
  expect(actionsOf(readOrder(order(fields)))).toEqual(actions)
})

// An empty list of parts still counts as a single order. With parts, status 13 gives 2 and status
// 17 gives 3.
test.each([
  [order({}), 1],
  [order({ saleOrderList: [] }), 1],
  [order({ saleOrderList: [order({})] }), 2],
  [order({ orderStatus: 17, saleOrderList: [order({})] }), 3],
])('what a service is for', (served, source) => {
  expect(sourceOf(served)).toBe(source)
})

test('only a refund has a text', async () => {
  await setLanguage('en')
  // Status 1 has no entry and falls back to an empty text; the amount appears only for 3 and 4.
  const texts = [1, 2, 3, 4, 5].map(refundStatus => refundText(order({ refundStatus, refundAmount: 500 })))
  expect(texts).toEqual([
    '',
    'Refunding Refund processing, please wait!',
    'Partial Refund 500',
    'Refunded 500',
    'Refund Failed',
  ])
})
