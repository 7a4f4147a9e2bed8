import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  favourites: ['我的收藏', '我的收藏', 'My favourites', 'お気に入り'],
  rules: ['规则说明', '規則說明', 'Rules', 'ルール'],
  close: ['关闭', '關閉', 'Close', '閉じる'],
  /** Two languages do without. */
  toNextLevel: ['距离{name}还差{num}经验值', '', '{num} experience points away from {name}', ''],
})
