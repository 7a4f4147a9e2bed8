import { appConfig } from '@/request/config'
import { isLanguageCode } from '@/request/languages'

/** One text in the four languages. */
type Words = [zh_CN: string, zh_TW: string, en: string, ja_JP: string]

const places = { zh_CN: 0, zh_TW: 1, en: 2, ja_JP: 3 } as const

/**
 * Texts that only one feature needs. They lie in its own `words.ts`, come with its pages, and are read like `i18n`:
 * each answers in the language of the moment.
 */
export function ownWords<Key extends string>(table: Record<Key, Words>): Readonly<Record<Key, string>> {
  return new Proxy({} as Record<Key, string>, {
    get(_, key) {
      const { CU_LANG } = appConfig
      return table[key as Key]?.[places[isLanguageCode(CU_LANG) ? CU_LANG : 'zh_CN']]
    },
  })
}
