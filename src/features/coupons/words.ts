/*
 * Holds one short label in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  new: { en: 'new', zh_CN: '新', zh_TW: '新', ja_JP: '新着' },
})
