/*
 * Holds a single word, "About", in the four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  about: { en: 'About', zh_CN: '说明', zh_TW: '說明', ja_JP: '説明' },
})
