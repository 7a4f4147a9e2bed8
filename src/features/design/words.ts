/*
 * Holds the texts of the design widgets, each in the same four languages, and exports them through
 * ownWords under short keys. The widgets share these texts, so a change to one key shows wherever
 * it is used. The space at the end of the English "Category " is part of the text; the other three
 * languages have none.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  startsIn: { en: 'Starts in', zh_CN: '距开始', zh_TW: '距開始', ja_JP: '開始まで' },
  endsIn: { en: 'Ends in', zh_CN: '距结束', zh_TW: '距結束', ja_JP: '終了まで' },
  more: { en: 'More', zh_CN: '更多', zh_TW: '更多', ja_JP: 'もっと見る' },
  enter: { en: 'Enter', zh_CN: '进入', zh_TW: '進入', ja_JP: '入る' },
  hours: { en: 'h', zh_CN: '时', zh_TW: '時', ja_JP: '時間' },
  minutes: { en: 'min', zh_CN: '分', zh_TW: '分', ja_JP: '分' },
  seconds: { en: 's', zh_CN: '秒', zh_TW: '秒', ja_JP: '秒' },
  others: { en: 'Show others', zh_CN: '换一换', zh_TW: '換一換', ja_JP: '別のものを見る' },
  category: { en: 'Category ', zh_CN: '分类', zh_TW: '分類', ja_JP: 'カテゴリー' },
  off: { en: 'off', zh_CN: 'off', zh_TW: 'off', ja_JP: 'OFF' },
  play: { en: 'Play', zh_CN: '播放', zh_TW: '播放', ja_JP: '再生' },
  limited: { en: 'Limited', zh_CN: '限时', zh_TW: '限時', ja_JP: '期間限定' },
  flashSale: { en: 'Flash sale', zh_CN: '秒杀', zh_TW: '秒殺', ja_JP: 'タイムセール' },
  left: { en: 'Time left', zh_CN: '还剩', zh_TW: '還剩', ja_JP: '残り' },
})
