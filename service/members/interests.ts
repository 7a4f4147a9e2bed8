/*
 * Lists the interests a member can choose from, each with its name in the caller's language and in
 * all three languages.
 */
import type { LanguageCode } from '../../src/request/languages'
import { type Words, wordsIn } from '../texts'

/** What members may say that they like; an id is the place in the list, from 1. */
const interests: Words[] = [
  ['Figures', '手办', 'フィギュア'],
  ['Plush toys', '毛绒玩具', 'ぬいぐるみ'],
  ['Trading cards', '卡牌', 'トレーディングカード'],
  ['Manga', '漫画', 'マンガ'],
  ['Anime', '动画周边', 'アニメグッズ'],
  ['Video games', '电子游戏', 'ゲーム'],
  ['Vintage clothes', '古着', '古着'],
  ['Sneakers', '球鞋', 'スニーカー'],
  ['Bags', '包袋', 'バッグ'],
  ['Watches', '手表', '腕時計'],
  ['Cameras', '相机', 'カメラ'],
  ['Audio', '音响', 'オーディオ'],
  ['Records', '黑胶唱片', 'レコード'],
  ['Stationery', '文具', '文房具'],
  ['Tableware', '餐具', '食器'],
  ['Handicraft', '手工艺', 'ハンドメイド'],
  ['Cosmetics', '美妆', 'コスメ'],
  ['Fishing', '钓具', '釣り具'],
  ['Outdoor gear', '户外装备', 'アウトドア'],
  ['Model railways', '铁道模型', '鉄道模型'],
]

/**
 * Ids come from the position: Figures is 1 and Model railways 20. A row put in or taken out before
 * the end would give the later ones other ids.
 */
export const interestTags = (language: LanguageCode) =>
  interests.map((words, index) => ({
    tagId: index + 1,
    tagName: wordsIn(language, words),
    tagNameZh: words[1],
    tagNameJa: words[2],
    tagNameEn: words[0],
  }))
