/*
 * Checks how texts are filled in and joined in each language, and which language a start chooses.
 */
import { beforeEach, expect, test } from 'vitest'
import { i18n, joined, setLanguage, startLanguage, text } from './i18n'

beforeEach(() => localStorage.clear())

test('named values go where their names stand, in whatever order', async () => {
  await setLanguage('en')
  // `num1` is passed first but stands second in the English sentence.
  expect(text('v2.consolidation1', { num1: 'two', num2: 'five' })).toBe('Selected five items from two orders')
})

test.each([
  ['en', 'Selected 2 item', 'Cannot be less than 88,000 JPY'],
  ['ja_JP', '選択中2件', '88,000円より高い金額'],
  ['zh_CN', '已选2项', '须高于88,000 JPY'],
] as const)('in %s texts are joined as %s, and a price reads %s', async (language, selected, bid) => {
  await setLanguage(language)
  // The expected price has a plain blank where the app may write a no-break one.
  expect(joined(i18n.selected, 2, i18n.item)).toBe(selected)
  expect(text('v2.bidding33', { num: 88_000 }).replace('\u00a0', ' ')).toBe(bid)
})

// A Japanese phone reads simplified Chinese too. In the last case an earlier choice outweighs an
// English phone.
test.each([
  ['en-GB', undefined, 'Cancel'],
  ['ja-JP', undefined, '取消'],
  ['en-US', 'zh_TW', '取消'],
])('a phone that speaks %s, with %s chosen earlier', async (phone, chosen, cancel) => {
  if (chosen) localStorage.setItem('CU_LANG', JSON.stringify(chosen))
  await startLanguage(phone)
  expect(i18n.icancel).toBe(cancel)
})
