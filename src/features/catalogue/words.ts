/*
 * Holds two short texts in four languages, passed to ownWords as a single table.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  soldOut: {
    en: 'This variant is sold out',
    zh_CN: '该规格已售罄',
    zh_TW: '該規格已售完',
    ja_JP: 'この種類は売り切れです',
  },
  pictureLanguage: { en: 'Language', zh_CN: '翻译', zh_TW: '翻譯', ja_JP: '言語' },
})
