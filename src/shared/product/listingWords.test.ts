/*
 * Checks the reading of listing words in several languages, including words that stay as they are.
 */
import { expect, test } from 'vitest'
import { appConfig } from '@/request/config'
import { listingWord } from './listingWords'

test.each([
  ['傷や汚れあり', 'en', 'Marked'],
  ['広島県', 'zh_TW', '廣島縣'],
  ['1~2日で発送', 'en', 'Ships in 1~2 days'],
  ['2日以内に発送', 'zh_CN', '2天内发货'],
  ['4~7日で発送', 'ja_JP', '4~7日で発送'],
  ['中古', 'en', 'Used'],
  ['あり', 'zh_CN', '有'],
  ['らくらくメルカリ便', 'en', 'らくらくメルカリ便'],
  ['constructor', 'en', 'constructor'],
] as const)('%s is read in %s', (word, language, read) => {
  // Set after the tables were built, so the language must be looked up at each reading.
  appConfig.CU_LANG = language
  expect(listingWord(word)).toBe(read)
})
