/*
 * Compares each translation with the English texts: same placeholders, no blank text, nothing left
 * in English.
 */
import { expect, test } from 'vitest'
import { en, type Texts } from './en'
import { ja_JP } from './ja_JP'
import { zh_CN } from './zh_CN'
import { zh_TW } from './zh_TW'

/** Names and units that other languages write as English does. */
const alike = ['paypalPayment', 'v2.goodsDetails6', 'v2.coupon11']

/** Every text by its path. */
function texts(tree: Texts) {
  // Goes one level deep: a text inside the group `v2` gets a path such as 'v2.coupon11'.
  return Object.entries(tree).flatMap(([key, value]) =>
    typeof value === 'string'
      ? [[key, value]]
      : Object.entries(value).map(([name, text]) => [`${key}.${name}`, text]),
  ) as [path: string, text: string][]
}

const english = new Map(texts(en))
/**
 * Sorted, because translations may order them differently: '{b} {a}' and '{a} {b}' both give
 * '{a},{b}'.
 */
const placeholders = (text = '') => (text.match(/\{\w+\}/g) ?? []).sort().join()

test.each(Object.entries({ zh_CN, zh_TW, ja_JP }))('%s says everything that English says', (_, tree) => {
  const translated = texts(tree)
  // Returns the paths of the offending texts, so a failure names them.
  const paths = (wrong: (path: string, text: string) => boolean) =>
    translated.filter(([path, text]) => wrong(path, text)).map(([path]) => path)

  expect(paths((path, text) => placeholders(text) !== placeholders(english.get(path)))).toEqual([])
  expect(paths((_, text) => !text.trim())).toEqual([])
  // Texts without Latin letters, such as bare numbers, may equal the English.
  expect(
    paths((path, text) => /[a-z]/i.test(text) && text === english.get(path) && !alike.includes(path)),
  ).toEqual([])
})
