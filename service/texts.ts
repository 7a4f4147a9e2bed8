import { ConverterFactory, Locale } from 'opencc-js/cn2t'
import { ConverterFactory as BackFactory, Locale as BackLocale } from 'opencc-js/t2cn'
import { type LanguageCode, languages, type Localised } from '../src/request/languages'
import { taiwanese } from './taiwan'

/** A text of the service. Traditional Chinese is made from the simplified text. */
export type Words = readonly [english: string, simplifiedChinese: string, japanese: string]

let convert: ((text: string) => string) | undefined

/** The converter's dictionary takes a moment to read, so it waits for the first reader. */
const traditional = (text: string) =>
  (convert ??= ConverterFactory(Locale.from.cn, Locale.to.twp, [Object.entries(taiwanese)]))(text)

let convertBack: ((text: string) => string) | undefined

/** What a reader of traditional Chinese has typed, as the simplified texts write it. */
export const simplified = (text: string) =>
  (convertBack ??= BackFactory(
    [Object.entries(taiwanese).map(([converted, own]): [string, string] => [own, converted])],
    BackLocale.from.twp,
    BackLocale.to.cn,
  ))(text)

export function wordsIn(language: LanguageCode, [english, chinese, japanese]: Words): string {
  if (language === 'en') return english
  if (language === 'ja_JP') return japanese
  return language === 'zh_TW' ? traditional(chinese) : chinese
}

/** A text for a field that both Chinese scripts share. It is in the script of the caller. */
export const chineseFor = (language: LanguageCode, words: Words) =>
  wordsIn(language === 'zh_TW' ? language : 'zh_CN', words)

/** A text as a record's field, with its translations in the fields beside it. */
export const wordsInAll = <Field extends string>(field: Field, words: Words) =>
  Object.fromEntries(
    Object.entries(languages).map(([code, { suffix }]) => [
      field + suffix,
      wordsIn(code as LanguageCode, words),
    ]),
  ) as Localised<Field>

/** A service's texts, whose plain fields the app reads in both Chinese scripts. */
export const serviceInScript = <Service extends Localised<'name' | 'description'>>(
  service: Service,
  language: LanguageCode,
): Service =>
  language === 'zh_TW'
    ? {
        ...service,
        name: service.nameFt ?? service.name,
        description: service.descriptionFt ?? service.description,
      }
    : service
