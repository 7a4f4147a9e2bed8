/*
 * Checks which ways to pay are offered for a bill and a purse, with plain data and no server.
 * Dictionary entries pass through describeWays, which reads and orders them, and the result goes
 * to offerPayWays, which sorts it into ways for the whole price and ways for the rest. Tests
 * compare the names, joined by spaces, so the order counts as well.
 */
import { expect, test } from 'vitest'
import type { DictEntry } from '@/api/dictBiz'
import type { PayWay } from '@/api/pay'
import { type Bill, describeWays, offerPayWays, type Purse } from './payWays'

/**
 * The remark is a JSON string inside the entry, because describeWays parses it to find the
 * minimum.
 */
const entry = (keyValue: string, remark: unknown = {}) =>
  ({ keyValue, value: keyValue, remark: JSON.stringify(remark) }) as DictEntry

/**
 * A price must be above the minimum, so -1 keeps the balance on offer at a price of 0, while
 * entries without a minimum count as 0 and drop out there.
 */
const dictionary = [
  entry('balance', { minimum: -1 }),
  entry('aliPay', { minimum: 100 }),
  entry('credit_card'),
  entry('small_amount_no_pwd'),
  entry('combination'),
]
/**
 * Exactly the reverse of the dictionary, so a result in this order would show that the wrong list
 * had decided.
 */
const all: PayWay[] = ['combination', 'small_amount_no_pwd', 'credit_card', 'aliPay', 'balance']
const names = (ways: { keyValue: string }[]) => ways.map(({ keyValue }) => keyValue).join(' ')

test('ways stand in the order of the dictionary, and one that can’t be read hides only itself', () => {
  const broken = [
    entry('union_pay'),
    { ...entry('balance'), remark: '{' },
    { ...entry('weChat'), remark: '' },
    entry('aliPay', null),
    entry('credit_card', { minimum: '20' }),
    entry('combination'),
  ]
  // An array here must match in length too, so this also proves the other four are gone: union_pay
  // isn't open, '{' and '' don't parse, and a null remark can't be destructured. The minimum '20'
  // arrives as a number.
  expect(describeWays(broken, [...all, 'weChat'])).toMatchObject([
    { keyValue: 'credit_card', minimum: 20 },
    { keyValue: 'combination', minimum: 0 },
  ])
})

/**
 * Without a purse, undefined is passed on, which means a closed balance. Otherwise the total
 * balance equals the available part unless a case sets it, and payment without a password is
 * limited by that balance alone up to 5000.
 */
const offer = (bill: Partial<Bill>, purse?: Partial<Purse>, open = all) =>
  offerPayWays(
    describeWays(dictionary, open),
    { price: 1000, payType: 0, ...bill },
    purse && {
      balance: purse.availableBalance ?? 0,
      availableBalance: 0,
      smallPay: { enabled: true, singleLimit: 5000 },
      ...purse,
    },
  )

// The last two columns are the ways for the whole price and those for the rest. Of 1000 with 950
// available, 50 is left, which a card doesn't take; 50.01 it does. The second list may be filled
// although combination isn't offered, as when the balance covers everything.
test.each<[string, Partial<Bill>, Partial<Purse>, string, string]>([
  ['no balance', {}, {}, 'balance aliPay credit_card', 'aliPay credit_card'],
  ['a part', {}, { availableBalance: 400 }, 'balance aliPay credit_card combination', 'aliPay credit_card'],
  ['50 left for the card', {}, { availableBalance: 950 }, 'balance aliPay credit_card combination', 'aliPay'],
  [
    '50.01 left for the card',
    {},
    { availableBalance: 949.99 },
    'balance aliPay credit_card combination',
    'aliPay credit_card',
  ],
  ['all of it', {}, { availableBalance: 1000 }, 'balance aliPay credit_card small_amount_no_pwd', 'aliPay'],
  [
    'a part that may not be paid',
    { canCombine: false },
    { availableBalance: 400 },
    'balance aliPay credit_card',
    'aliPay credit_card',
  ],
  ['a price at the least amount', { price: 100 }, { availableBalance: 70 }, 'balance credit_card', ''],
  [
    'a price above it',
    { price: 101 },
    { availableBalance: 70 },
    'balance aliPay credit_card combination',
    'aliPay',
  ],
  ['nothing to pay', { price: 0 }, { availableBalance: 70 }, 'balance', ''],
])('%s', (_, bill, purse, now, second) => {
  const offered = offer(bill, purse)
  expect([names(offered.now), names(offered.second)]).toEqual([now, second])
})

// The price is 1000 and only 500 is available, yet a balance of 3000 is enough: this way is
// measured by the total. The last column tells whether the way is returned as notEnabled.
test.each([
  ['at the limit', { enabled: true, singleLimit: '1000' }, 3000, true, false],
  ['above the limit', { enabled: true, singleLimit: 999 }, 3000, false, false],
  ['with too little, frozen part included', { enabled: true, singleLimit: 5000 }, 999, false, false],
  ['switched off', { enabled: false, singleLimit: 5000 }, 3000, false, true],
])('without a password: %s', (_, smallPay, balance, isOffered, isRow) => {
  const { now, second, notEnabled } = offer({}, { balance, availableBalance: 500, smallPay })
  expect(names(now).includes('small_amount_no_pwd')).toBe(isOffered)
  expect(names(second)).not.toContain('small_amount_no_pwd')
  expect(notEnabled?.keyValue).toBe(isRow ? 'small_amount_no_pwd' : undefined)
})

// At 999 for a price of 1000 the balance usually stays on offer, since it may be too small. Kind
// 2, a top-up, can't use it at all, and kind 7 needs it to cover the whole price.
test.each([
  [0, 999, true],
  [1, 999, true],
  [2, 999, false],
  [3, 999, true],
  [4, 999, true],
  [5, 999, true],
  [6, 999, true],
  [7, 999, false],
  [7, 1000, true],
] as const)('payment of kind %i with %i yen: from the balance %s', (payType, availableBalance, isOffered) => {
  const { now } = offer({ payType }, { availableBalance })
  expect(names(now).split(' ').includes('balance')).toBe(isOffered)
  if (payType === 2) expect(names(now)).not.toContain('combination')
})

// With no purse there is no limit to check, so payment without a password stays, but no second
// list is built and combination goes.
test('while the balance is closed the others stand as they are, with nothing to combine', () => {
  const offered = offer({}, undefined, ['credit_card', 'small_amount_no_pwd', 'combination'])
  expect(names(offered.now)).toBe('credit_card small_amount_no_pwd')
  expect(offered.second).toEqual([])
})

test.each([
  ['all', ''],
  ['all but balance', 'balance'],
  ['none', 'balance aliPay'],
] as const)('the least amount counts for %s', (minimumFor, now) => {
  // Both minimums are above the price of 100, so only an exemption lets a way through.
  const dear = [entry('balance', { minimum: 500 }), entry('aliPay', { minimum: 500 })]
  expect(names(offerPayWays(describeWays(dear, all), { price: 100, payType: 0, minimumFor }).now)).toBe(now)
})
