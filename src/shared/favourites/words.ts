/*
 * Holds the label for a site, in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  site: { en: 'Site', zh_CN: '站点', zh_TW: '站點', ja_JP: 'サイト' },
})
