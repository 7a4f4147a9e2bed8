/*
 * Checks the least top-up and the bonus labels, both for a campaign and for the plain list of
 * options.
 */
import { beforeAll, expect, test } from 'vitest'
import type { RechargeCampaign } from '@/api/wallet'
import { setLanguage } from '@/common/i18n'
import { yenLast } from '@/common/price'
import { isEnough, topUpsOf } from './topUps'

// The expected labels are English, so the language is set first. Returning the result lets the
// runner wait if it is a promise.
beforeAll(() => setLanguage('en'))

test.each([
  [50, true],
  ['50', true],
  ['0050', true],
  ['49.99', false],
  [30, false],
  ['.', false],
  ['', false],
])('paying in %j is possible: %s', (amount, expected) => {
  expect(isEnough(amount)).toBe(expected)
})

/**
 * `ruleType` picks the fixed sum or the share, `type` picks the unit.
 */
const campaign = (ruleType: number, type: number, gift: object) => ({
  id: 1,
  ruleType,
  type,
  priceRule: { rangeDetail: [{ minValue: 5000, ...gift }] },
})

// An unknown unit (type 3) still gives 'Get +5%', but an unknown rule (ruleType 3) gives no label.
test.each<[RechargeCampaign, string]>([
  [campaign(1, 1, { fixed: 500 }), `Get +${yenLast(500)}`],
  [campaign(1, 1, { fixed: 0 }), ''],
  [campaign(1, 2, { fixed: 5, prortion: 9 }), 'Get +5 gold'],
  [campaign(2, 1, { prortion: 5 }), 'Get +5% JPY'],
  [campaign(2, 2, { prortion: 5 }), 'Get +5% gold'],
  [campaign(2, 3, { prortion: 5 }), 'Get +5%'],
  [campaign(3, 1, { fixed: 5 }), ''],
])('the campaign %j is labelled %j', (rechargeConfigResp, bonus) => {
  expect(topUpsOf({ rechargeConfigResp })).toEqual([{ amount: 5000, bonus }])
})

// 'no list' isn't JSON; the parse error is caught and yields no options.
test.each([
  ['[{"money":5000,"gifts":100,"less":1}]', [{ amount: 5000, bonus: `Get +${yenLast(100)}` }]],
  ['[{"money":5000,"gifts":100,"less":0}]', [{ amount: 5000, bonus: '' }]],
  ['[]', []],
  ['no list', []],
])('without a campaign the options %s are offered', (rechargeAmountOptionalList, expected) => {
  expect(topUpsOf({ rechargeAmountOptionalList, rechargeConfigResp: null })).toEqual(expected)
})
