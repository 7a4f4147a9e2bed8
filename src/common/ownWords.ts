import { appConfig } from '@/request/config'
import { isLanguageCode, type LanguageCode } from '@/request/languages'

/**
 * Texts that only one feature needs. They are in its own `words.ts`, are loaded with its pages, and are used like
 * `i18n`: each is read in the current language.
 */
export function ownWords<Key extends string>(table: Record<Key, Record<LanguageCode, string>>) {
  return new Proxy({} as Readonly<Record<Key, string>>, {
    get(_, key) {
      const { CU_LANG } = appConfig
      return table[key as Key]?.[isLanguageCode(CU_LANG) ? CU_LANG : 'zh_CN']
    },
  })
}
