/*
 * Looks up areas by id given as text, as a number, unknown or left out, with English names and
 * emptied storage before each test.
 */
import { beforeEach, expect, test } from 'vitest'
import { appConfig } from '@/request/config'
import { getCurrency } from './areas'
import { setLanguage } from './i18n'

beforeEach(async () => {
  localStorage.clear()
  await setLanguage('en')
})

// 777 is in no row, so it ends at Australia.
test.each([
  ['4260', 44, 'The United Kingdom', 'enl.png'],
  [4313, 86, 'Hong Kong', 'china.png'],
  [777, 61, 'Australia', 'aud.png'],
  [undefined, 61, 'Australia', 'aud.png'],
])('area %s', (id, code, name, img) => {
  expect(getCurrency(id)).toEqual({ code, name, img })
})

test('without an id the stored area counts', () => {
  appConfig.currency = 9
  expect(getCurrency().code).toBe(86)
})
