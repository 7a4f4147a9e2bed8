import { Locale } from 'vant'
import enUS from 'vant/es/locale/lang/en-US'
import jaJP from 'vant/es/locale/lang/ja-JP'
import zhCN from 'vant/es/locale/lang/zh-CN'
import zhTW from 'vant/es/locale/lang/zh-TW'
import { shallowRef } from 'vue'
import { appConfig } from '@/request/config'
import { isLanguageCode, type LanguageCode, languageOf } from '@/request/languages'
import { en, type Texts } from '@/locales/en'
import { ja_JP } from '@/locales/ja_JP'
import { zh_CN } from '@/locales/zh_CN'
import { zh_TW } from '@/locales/zh_TW'

/** The path of every text: `icancel`, `v2.allSite`. */
export type TextKey = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${keyof Texts[Key] & string}`
}[keyof Texts & string]

const trees: Record<LanguageCode, Texts> = { zh_CN, zh_TW, en, ja_JP }
const current = shallowRef<Texts>(zh_CN)

/** What the kit's controls say by themselves. */
const kitTexts = { zh_CN: zhCN, zh_TW: zhTW, en: enUS, ja_JP: jaJP }

function setKitLanguage(code: LanguageCode) {
  const { pull, release, loading } = languageOf(code).list
  Locale.use(code, { ...kitTexts[code], loading, vanPullRefresh: { pulling: pull, loosing: release } })
}

/** The texts of the current language; what reads them in a template follows a change of language. */
export const i18n = new Proxy({} as Texts, { get: (_, key) => Reflect.get(current.value, key) })

/** Puts values in the place of their names in braces. */
export const fill = (template: string, values: Record<string, string | number>) =>
  template.replace(/\{(\w+)\}/g, (braces, name: string) => String(values[name] ?? braces))

/** One text with its named values filled in. */
export function text(key: TextKey, values: Record<string, string | number>): string {
  const [group, name] = key.split('.') as [keyof Texts, string | undefined]
  const found = i18n[group] as string | Record<string, string>
  return fill((typeof found === 'string' ? found : found?.[name!]) ?? '', values)
}

/** Shows the app in a language from now on, and at the next start. */
export function setLanguage(code: LanguageCode) {
  appConfig.CU_LANG = code
  current.value = trees[code]
  setKitLanguage(code)
  document.documentElement.lang = languageOf(code).tag
}

/** The language chosen earlier; at a first start English phones read English, all others simplified Chinese. */
export function startLanguage(phoneLanguage: string) {
  const chosen = appConfig.CU_LANG
  if (!chosen) return setLanguage(phoneLanguage.toLowerCase().startsWith('en') ? 'en' : 'zh_CN')
  if (isLanguageCode(chosen)) setLanguage(chosen)
}
