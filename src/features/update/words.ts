/*
 * Holds the two texts about a running and an unfinished update, each in four languages, wrapped by
 * `ownWords`.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  updating: { en: 'Updating', zh_CN: '更新中', zh_TW: '更新中', ja_JP: '更新中' },
  stillOld: {
    en: 'This is still the old version. You can go on with it, and update later',
    zh_CN: '现在仍是旧版本。您可以先继续使用，稍后再更新',
    zh_TW: '現在仍是舊版本。您可以先繼續使用，稍後再更新',
    ja_JP: 'まだ古いバージョンのままです。このまま使い、後で更新することもできます',
  },
})
