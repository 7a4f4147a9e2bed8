import type { LanguageCode } from '../src/request/languages'
import { makeGoods } from './goods/index'
import { type Words, wordsIn } from './texts'

/** Product pages show what the seller wrote, and have a button that translates it; staff buy by that name too. */
const sellersOwn = /^\/app\/product\/(searchDetail|queryProductDetail|getBuyForMe)/

let known: Map<string, Words> | undefined

/** A name of goods in all languages, found by any of them: what is bought again comes back as it was read. */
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
