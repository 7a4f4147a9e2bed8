import type { LanguageCode } from '../src/request/languages'
import { makeGoods } from './goods/index'
import { type Words, wordsIn } from './texts'

/**
 * Answers that keep the seller's own words: product pages have a button that translates them, and staff buy by that
 * name.
 */
const sellersOwn = /^\/app\/product\/(searchDetail|queryProductDetail|getBuyForMe)/

let known: Map<string, Words> | undefined

/**
 * The name of a product in all languages, found by any of them: the app may send back the name that the member has
 * read.
 */
export function wordsOfName(name: string): Words | undefined {
  known ??= new Map(makeGoods().flatMap(({ title }) => title.map(name => [name, title])))
  return known.get(name)
}

/**
 * Writes an answer as JSON, with the names of goods in the reader's language, as the translation service does for lists,
 * carts, orders, parcels and messages. What members have typed themselves stays as it is.
 */
export function inLanguage(language: LanguageCode, path: string, answer: object): string {
  if (sellersOwn.test(path)) return JSON.stringify(answer)
  return JSON.stringify(answer, (_, value: unknown) => {
    const title = typeof value === 'string' && wordsOfName(value)
    return title ? wordsIn(language, title) : value
  })
}
