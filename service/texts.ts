import { Converter } from 'opencc-js/cn2t'
import { Converter as BackConverter } from 'opencc-js/t2cn'
import { type LanguageCode, languages, type Localised } from '../src/request/languages'

/** A text of the service. The traditional Chinese one follows from the simplified one. */
export type Words = readonly [english: string, simplifiedChinese: string, japanese: string]

let convert: ((text: string) => string) | undefined

/** The converter's dictionary takes a moment to read, so it waits for the first reader. */
const traditional = (text: string) => (convert ??= Converter({ from: 'cn', to: 'twp' }))(text)

let convertBack: ((text: string) => string) | undefined

/** What a reader of traditional Chinese has typed, as the simplified texts write it. */
export const simplified = (text: string) => (convertBack ??= BackConverter({ from: 'twp', to: 'cn' }))(text)

export function wordsIn(language: LanguageCode, [english, chinese, japanese]: Words): string {
  if (language === 'en') return english
  if (language === 'ja_JP') return japanese
  return language === 'zh_TW' ? traditional(chinese) : chinese
}

/** A text as a record's field, with its translations in the fields beside it. */
export const wordsInAll = <Field extends string>(field: Field, words: Words) =>
  Object.fromEntries(
    Object.entries(languages).map(([code, { suffix }]) => [
      field + suffix,
      wordsIn(code as LanguageCode, words),
    ]),
  ) as Localised<Field>
