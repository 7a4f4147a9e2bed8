import { Locale } from 'vant'
import { shallowRef } from 'vue'
import { amountOf, yenLast } from '@/common/price'
import { isKnown } from '@/common/reading'
import { appConfig } from '@/request/config'
import { isLanguageCode, type LanguageCode, languageNamed, languageOf } from '@/request/languages'
import type { Texts } from '@/locales/en'

/** The path of every text: `icancel`, `v2.allSite`. */
export type TextKey = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${keyof Texts[Key] & string}`
}[keyof Texts & string]

/** Only the catalogue of the chosen language is fetched. */
const catalogues = {
  zh_CN: () => import('@/locales/zh_CN').then(({ zh_CN, kit }) => ({ texts: zh_CN, kit })),
  zh_TW: () => import('@/locales/zh_TW').then(({ zh_TW, kit }) => ({ texts: zh_TW, kit })),
  en: () => import('@/locales/en').then(({ en, kit }) => ({ texts: en, kit })),
  ja_JP: () => import('@/locales/ja_JP').then(({ ja_JP, kit }) => ({ texts: ja_JP, kit })),
}
const current = shallowRef({} as Texts)

/** Shows the app in a language from now on. */
export async function showLanguage(code: LanguageCode) {
  const { texts, kit } = await catalogues[code]()
  const { tag, list } = languageOf(code)
  current.value = texts
  const ownTexts = { loading: list.loading, vanPullRefresh: { pulling: list.pull, loosing: list.release } }
  Locale.use(code, { ...kit, ...ownTexts })
  document.documentElement.lang = tag
}

/** The texts of the current language. Templates that use them are updated when the language changes. */
export const i18n = new Proxy({} as Texts, { get: (_, key) => Reflect.get(current.value, key) })

/** Puts values in the place of their names in braces. Numbers are written for readers, "{num}JPY" as a price. */
export const fill = (template: string, values: Record<string, string | number>) =>
  template.replace(/\{(\w+)\}( ?JPY)?/g, (place, name: string, yen?: string) => {
    const value = values[name]
    if (value === undefined) return place
    if (yen) return yenLast(value)
    return typeof value === 'number' ? amountOf(value) : value
  })

/** The text between two joined texts: a blank in English, nothing in the other languages. */
export const gap = () => (appConfig.CU_LANG === 'en' ? ' ' : '')

/** Puts texts side by side. */
export const joined = (...texts: (string | number)[]) => texts.filter(isKnown).join(gap())

/** One text with its named values filled in. */
export function text(key: TextKey, values: Record<string, string | number>): string {
  const [group, name] = key.split('.') as [keyof Texts, string | undefined]
  const found = i18n[group] as string | Record<string, string>
  return fill((typeof found === 'string' ? found : found?.[name!]) ?? '', values)
}

/** The same, and at the next start too. */
export async function setLanguage(code: LanguageCode) {
  appConfig.CU_LANG = code
  await showLanguage(code)
}

/** The language chosen earlier; at a first start English phones read English, all others simplified Chinese. */
export async function startLanguage(phoneLanguage: string) {
  const chosen = appConfig.CU_LANG
  if (chosen) await showLanguage(isLanguageCode(chosen) ? chosen : 'zh_CN')
  else await setLanguage(phoneLanguage.toLowerCase().startsWith('en') ? 'en' : 'zh_CN')
}

/** If storage was emptied while the app ran, the server would answer in another language than that on the screen. */
export const keepLanguage = () =>
  void (appConfig.CU_LANG ||= languageNamed(document.documentElement.lang) ?? '')
