/*
 * Holds the tip that `claimReward` shows, in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  received: {
    en: 'The reward is yours',
    zh_CN: '领取成功',
    zh_TW: '領取成功',
    ja_JP: '特典を受け取りました',
  },
})
