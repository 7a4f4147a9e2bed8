/*
 * Checks the country list behind a phone number field: grouping by letter, searching, the calling
 * code of the member's area and the list of recent choices. The table tests run on the real
 * country tables, so adding or renaming a row changes the expected sizes and names. The area and
 * the recent countries are shared state, held in `appConfig` and in storage.
 */
import { beforeEach, expect, test } from 'vitest'
import { appConfig } from '@/request/config'
import {
  byLetter,
  countriesIn,
  ownCallingCode,
  recentCountries,
  rememberCountry,
  search,
} from './callingCodes'

const sizes = (language: string) =>
  byLetter(countriesIn(language))
    .map(([letter, rows]) => letter + rows.length)
    .join(' ')

const chineseSizes = 'A18 B21 C1 D5 E2 F6 G9 H6 J9 K7 L11 M19 N9 P1 R3 S18 T8 W7 X7 Y12 Z10'

test('every country stands under the letter of its search key', () => {
  for (const language of ['zh_CN', 'zh_TW', 'ja_JP']) expect(sizes(language)).toBe(chineseSizes)
  const english = byLetter(countriesIn('en'))
  // No English search key begins with W or X, and a letter without countries gets no group.
  expect(english.map(([letter]) => letter).join('')).toBe('ABCDEFGHIJKLMNOPQRSTUVYZ')
  expect(english.flatMap(([, rows]) => rows)).toHaveLength(187)
  expect(countriesIn('fr')).toEqual([])
})

// Typed text is trimmed, lower-cased and has 臺 turned into 台, nothing more. So "+86" misses the
// code 86, and 中国 misses 中國 in the zh_TW table.
test.each([
  ['zh_CN', 'zg', '中国 中国澳门 中国台湾 中国香港'],
  ['zh_CN', '86', '中国'],
  ['zh_CN', '+86', ''],
  ['zh_CN', 'dsmy', '东萨摩亚(美)'],
  ['zh_TW', '中国', ''],
  ['zh_TW', ' ZhongGuo', '中國 中國澳門 中國臺灣 中國香港'],
  ['zh_TW', '台灣', '中國臺灣'],
  ['zh_CN', '香港', '中国香港'],
  ['ja_JP', '中国', '中国 中国マカオ 中国香港'],
  ['en', 'ne', 'Nepal Netherlands antilles Netherlands New zealand Niger'],
  ['en', '32', 'Belgium Kazakstan'],
])('in %s, "%s" finds %s', (language, typed, names) => {
  expect(
    search(countriesIn(language), typed)
      .map(({ cityName }) => cityName)
      .join(' '),
  ).toBe(names)
})

test('a search by code finds every country whose code begins so', () => {
  expect(search(countriesIn('zh_CN'), '1')).toHaveLength(20)
})

beforeEach(() => localStorage.clear())

// Areas 4313 and 4314 take their code from `ownCodes`; the other two fall back to what
// `getCurrency` answers.
test.each([
  [9, '86'],
  [4313, '852'],
  [4314, '886'],
  ['', '61'],
])('phones of area %s begin with %s', (area, code) => {
  appConfig.currency = area
  expect(ownCallingCode().code).toBe(code)
})

test('a country chosen again moves to the front of the recent ones', () => {
  const [angola, afghanistan] = countriesIn('en')
  // The third row is a copy, because sameness goes by the row's texts and not by object identity.
  for (const row of [angola!, afghanistan!, { ...angola! }]) rememberCountry(row)
  expect(recentCountries()).toEqual([angola, afghanistan])
})
