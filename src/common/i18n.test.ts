import { beforeEach, expect, test } from 'vitest'
import { i18n, setLanguage, startLanguage, text } from './i18n'

beforeEach(() => localStorage.clear())

test('named values go where their names stand, in whatever order', async () => {
  await setLanguage('en')
  expect(text('v2.consolidation1', { num1: 'two', num2: 'five' })).toBe('Selected five items from two orders')
})

test.each([
  ['en-GB', undefined, 'Cancel'],
  ['ja-JP', undefined, '取消'],
  ['en-US', 'zh_TW', '取消'],
])('a phone that speaks %s, with %s chosen earlier', async (phone, chosen, cancel) => {
  if (chosen) localStorage.setItem('CU_LANG', JSON.stringify(chosen))
  await startLanguage(phone)
  expect(i18n.icancel).toBe(cancel)
})
