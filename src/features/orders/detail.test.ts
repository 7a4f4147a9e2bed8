/*
 * Checks the rows and choices of an order's detail page: costs, payment, inbound measures,
 * pictures and the operations still open to the member. The functions under test are given partial
 * records and return plain values, so nothing is mounted or mocked. Rows are turned into objects
 * by their English labels, which is why the language is set before all tests.
 */
import { beforeAll, expect, test } from 'vitest'
import type { OrderedProduct, PackageDetail } from '@/api/order'
import { setLanguage } from '@/common/i18n'
import { type PaidRecord, paidAbroad, paymentRows } from '@/shared/orders/detailRows'
import { costRows, inboundRows, type Operation, operationsOf, packagePictures } from './detail'

beforeAll(() => setLanguage('en'))

const product = (fields: Partial<OrderedProduct>) => fields as OrderedProduct
/**
 * Two rows with the same label would fall together here, and the later one would win.
 */
const facts = (rows: { label: string; value: unknown }[]) =>
  Object.fromEntries(rows.map(({ label, value }) => [label, value]))

test('discounts are summed over the products, and nothing given is 0', () => {
  const productDetailVOs = [
    product({ discountCharge: 0.1, discountSumProduct: 30 }),
    product({ discountCharge: 0.2 }),
  ]
  // The charges 0.1 and 0.2 must give exactly '0.3', which plain addition of floating-point
  // numbers doesn't. The second product has no discountSumProduct and adds nothing to the 30.
  const costs = facts(costRows({ productAmount: 900, productDetailVOs }))
  expect(costs).toMatchObject({
    'Total Product Price': 900,
    'Member Handling Fee Waiver': '0.3',
    Discounted: '30',
    'Service charge': '0',
  })
  // The exchange rate belongs to a payment: its row appears, as the last one, only with a serial
  // number.
  expect(costs).not.toHaveProperty('Exchange rate')
  expect(costRows({ paymentSerialNumber: '1', thirdPaidRate: 0.04 }).at(-1)!.value).toBe(0.04)
})

const names: Partial<Record<string, string>> = { balance: 'Balance', aliPay: 'Alipay' }
/**
 * 'combination' has no name here, and its row of the payment method is expected to show '-'.
 */
const nameOf = (code: unknown) => names[String(code)] ?? ''

test.each<[string, PaidRecord, Record<string, unknown>]>([
  ['nothing yet', {}, { 'Payment Method': '-', 'Transaction Number': '-', 'Payment Time': '-' }],
  [
    'the balance and another way',
    {
      way: 'combination',
      secondPaidWay: 'aliPay',
      combinationBalance: 300,
      combinationThirdPaidAmountJPY: 700,
    },
    { 'Payment Method': '-', Balance: 300, Alipay: 700, 'Transaction Number': '-', 'Payment Time': '-' },
  ],
])('paid by %s', (_, paid, rows) => {
  expect(facts(paymentRows(paid, { nameOf }))).toEqual(rows)
})

test.each<[PaidRecord['way'], string, string]>([
  ['aliPay', '1', 'CNY 40'],
  ['aliPay', '', ''],
  ['balance', '1', ''],
  ['combination', '1', ''],
])('paid abroad by %s under the number "%s": "%s"', (way, paymentSerialNumber, told) => {
  const paid = { way, paymentSerialNumber, thirdPaidCurrency: 'CNY', thirdPaidAmount: 40 }
  expect(paidAbroad(paid)).toBe(told)
})

// With nothing asked, both operations are open; after hurrying (1) only the refund (2) is left,
// and after a refund none. What was asked just now outranks the loaded status, as in the fourth
// row, where 1 replaces 0. A refund status of '4' or a product without user operations closes
// everything.
test.each<[number | undefined, number, string | undefined, Operation | undefined, Operation[]]>([
  [1, 0, undefined, undefined, [1, 2]],
  [1, 1, '1', undefined, [2]],
  [1, 0, '1', 1, [2]],
  [1, 0, '1', 2, []],
  [1, 2, '1', undefined, []],
  [1, 0, '4', undefined, []],
  [0, 0, '1', undefined, []],
])(
  'operations %s, asked %s, refund %s, now %s',
  (isUserOperation, thirdOperationStatus, refund, asked, left) => {
    const first = product({ isUserOperation, thirdOperationStatus })
    expect(operationsOf({ productDetailVOs: [first] }, refund, asked)).toEqual(left)
    // Without products there is nothing to read the permission from, so no operation is offered.
    expect(operationsOf({}, refund, asked)).toEqual([])
  },
)

test('a package without measures or pictures', () => {
  const goods = { length: 30, picturesList: [{}, { pictures: 'a,b' }] } as PackageDetail
  expect(facts(inboundRows(goods))).toMatchObject({ 'Inbound Volume': '30*0*0', 'Inbound Weight': '0' })
  // The entry without pictures would give an empty group, which is filtered out.
  expect(packagePictures(goods)).toEqual({ whole: [], single: [['a', 'b']] })
})
