/*
 * Checks the rules around subscriptions without any server: the first fault of a form, the facts
 * told about a record, the actions for a status and the text of a plan. The language is set to
 * English before each case, because the expected texts are written in English.
 */
import { beforeEach, expect, test } from 'vitest'
import { i18n, setLanguage } from '@/common/i18n'
import { yenLast } from '@/common/price'
import { findFault } from './checks'
import type { SubscriptionRecord } from '@/api/subscription'
import { actionsFor, factsOf, planLabel } from './subscription'

beforeEach(() => setLanguage('en'))

/**
 * A keyword subscription without a fault, over which each case lays its changes. Its kind is the
 * text '1' while byLink has the number 3, so both types that a kind can have are run through
 * findFault.
 */
const whole = {
  subscribeType: '1',
  siteId: 3,
  keywords: 'カメラ',
  sellerName: '',
  proUrl: '',
  minPrice: '',
  maxPrice: '',
  comboCode: 'DAYS30',
  currentPayMethod: 'balance' as const,
}
const byLink = {
  ...whole,
  subscribeType: 3,
  proUrl: 'https://a.example/1',
  minPrice: '500',
  maxPrice: '1000',
}

// Rows with two faults fix the order of the checks: without a site and with prices from 1000 to
// 300, the range is named and not the site. The rows with 299, 300, 9999999 and 10000000 fix both
// limits as inclusive.
test.each([
  [{}, undefined],
  [{ minPrice: '9', maxPrice: '1' }, undefined], // only links must be within their price range
  [{ siteId: '', keywords: '' }, 'Please select a subscription site'],
  [{ keywords: '' }, 'Please enter a subscription keyword'],
  [{ subscribeType: '2' }, 'Please enter a subscription seller'],
  [{ comboCode: '', currentPayMethod: '' as const }, 'Please select a subscription plan'],
  [{ currentPayMethod: '' as const }, 'Please select a payment method'],
  [byLink, undefined],
  [{ ...byLink, siteId: '', minPrice: '1000', maxPrice: '300' }, 'Incorrect price range input'],
  [{ ...byLink, minPrice: '', maxPrice: '' }, 'Incorrect price range input'],
  [{ ...byLink, proUrl: '' }, 'Please enter a subscription link'],
  [{ ...byLink, minPrice: '' }, 'Please enter a price range'],
  [{ ...byLink, minPrice: '299' }, 'Minimum 300'],
  [{ ...byLink, minPrice: '300' }, undefined],
  [{ ...byLink, maxPrice: '9999999' }, undefined],
  [{ ...byLink, maxPrice: '10000000' }, 'Maximum cannot exceed 9,999,999'],
])('with %j: %s', (changes, fault) => {
  expect(findFault({ ...whole, ...changes })).toBe(fault)
})

// Sellers and links have fields of their own, which win over the keywords. When such a field is
// missing or empty, the keywords stand in for it.
test.each([
  [{ subscribeType: 2, sellerName: '茶屋', keywords: 'x' }, 'Seller', '茶屋'],
  [{ subscribeType: 2, keywords: '茶屋' }, 'Seller', '茶屋'],
  [{ subscribeType: 3, proUrl: '', keywords: 'https://a.example/1' }, 'Product Link', 'https://a.example/1'],
])('%j tells what it watches', (record, label, value) => {
  const facts = factsOf({ ...record, subExpirationTime: '2026-12-31' } as SubscriptionRecord, '')
  expect(facts).toContainEqual({ label, value, lang: 'ja' })
  // Facts without a value get no row, so the end date comes last however little the record holds.
  expect(facts.at(-1)?.value).toBe('2026-12-31')
})

test.each([
  [1, []], // not paid yet
  [2, ['close', 'renew']],
  [3, ['remove', 'revive']],
])('what can be done at status %i', (status, actions) => {
  expect(actionsFor(status)).toEqual(actions)
})

// Type 2 is sold for any kind, by days and price. Type 1 needs free uses left: keywords have 2,
// sellers 0, and links have no count at all, which is taken as 0.
test.each([
  [2, 3, ['30 Days', yenLast(300)]],
  [1, 1, ['Member Benefits: 2 uses available']],
  [1, 2, undefined], // none left for sellers
  [1, 3, undefined],
  [9, 1, undefined],
])('a plan of type %i for kind %i', (comboType, kind, label) => {
  const plan = { comboCode: 'a', comboType, comboDay: 30, comboPrice: 300 }
  expect(planLabel(plan, kind, { keywordFreeNum: 2, sellerFreeNum: 0 })).toEqual(label)
})

test.each([
  [{ minPrice: 1000, maxPrice: '40000' }, `1,000 – ${yenLast(40_000)}`],
  [{ minPrice: null, maxPrice: 40_000 }, `Up to ${yenLast(40_000)}`],
  [{ minPrice: 1000, maxPrice: '' }, `From ${yenLast(1000)}`],
  [{}, undefined],
])('the price range of %j', (range, told) => {
  // Looked up by its label, as a record without prices has no such row. `find` then gives
  // undefined, which the last case expects.
  const rows = factsOf(range as SubscriptionRecord, 'Keyword')
  expect(rows.find(({ label }) => label === i18n.subscribe.subScribe11)?.value).toBe(told)
})
