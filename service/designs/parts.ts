/*
 * Holds the building blocks that designed pages share: link builders, constant tiles, and
 * functions that turn tiles, banners and goods into what a part's cont takes. The tiles keep their
 * words in several languages and their pictures as photo gives them; written settles both for one
 * reader when a page is built. Pages cut some of these lists by position, so the order of entries
 * matters as well as their content.
 */
import type { LanguageCode } from '../../src/request/languages'
import { photo, scene, thumbnail } from '../pictures'
import { type Words, wordsIn } from '../texts'
import type { Good } from '../goods/index'

/** One part of a designed page, as the page designer saves it. */
export type Part = { type: string } & Record<string, unknown>

/** A picture with a link. The words on it are in the reader's language. */
export interface Tile {
  url: string
  link2: string
  name: Words
  mark?: Words
}

/**
 * Without a site the link asks for site 3; inCategory(501, 153) asks for the same category in site
 * 153.
 */
export const inCategory = (id: number, site = 3) => `/pages/shop/list?typeId=${id}&siteId=${site}`
/**
 * The page depends on the site, self for 153 and index for the rest. Encoding keeps a & or #
 * inside the good's url from being read as part of this link.
 */
export const openGood = ({ id, site, url }: Good) =>
  `/dedidi/pages/goods-detail/${site === 153 ? 'self' : 'index'}?id=${id}&siteId=${site}&isEsProduct=true&url=${encodeURIComponent(url)}`
export const openDesign = (id: number) => `/dedidi/pages/secondary/index?id=${id}`

export const doors: Tile[] = [
  {
    url: photo('teddy-bear', 'rose', 'round'),
    link2: inCategory(1),
    name: ['Figures', '手办', 'フィギュア'],
  },
  { url: photo('camera', 'mist', 'round'), link2: inCategory(2), name: ['Cameras', '相机', 'カメラ'] },
  { url: photo('kimono', 'lilac', 'round'), link2: inCategory(3), name: ['Fashion', '时尚', '衣類'] },
  { url: photo('books', 'straw', 'round'), link2: inCategory(4), name: ['Books', '图书', '本'] },
  {
    url: photo('steaming-bowl', 'moss', 'round'),
    link2: inCategory(5),
    name: ['Kitchen', '厨房', 'キッチン'],
  },
]

export const moreDoors: Tile[] = [
  { url: photo('violin', 'linen', 'round'), link2: inCategory(601), name: ['Music', '乐器', '楽器'] },
  { url: photo('tent', 'sea', 'round'), link2: inCategory(602), name: ['Outdoors', '户外', 'アウトドア'] },
  { url: photo('dango', 'rose', 'round'), link2: inCategory(7), name: ['Sweets', '零食', 'お菓子'] },
  { url: photo('lipstick', 'stone', 'round'), link2: inCategory(8), name: ['Beauty', '美容', '美容'] },
  { url: photo('video-game', 'lilac', 'round'), link2: inCategory(103), name: ['Games', '游戏', 'ゲーム'] },
  { url: photo('running-shoe', 'mist', 'round'), link2: inCategory(302), name: ['Shoes', '鞋', '靴'] },
  {
    url: photo('fountain-pen', 'straw', 'round'),
    link2: inCategory(403),
    name: ['Stationery', '文具', '文房具'],
  },
]

/**
 * Stands apart from doors and moreDoors, so a slice of those lists never includes it.
 */
export const wheelDoor: Tile = {
  url: photo('game-die', 'rose', 'round'),
  link2: '/dedidi/pages/turntable/turntable',
  name: ['Wheel', '转盘', 'ルーレット'],
}

export const showDoor: Tile = {
  url: photo('camera-with-flash', 'sea', 'round'),
  link2: '/dedidi/pages/order/share',
  name: ['Show & earn', '晒单有礼', 'シェア特典'],
}

export const codesDoor: Tile = {
  url: photo('receipt', 'mist', 'round'),
  link2: '/dedidi/member/redeem-code/index',
  name: ['Codes', '兑换码', 'コード'],
}

export const tiles: Tile[] = [
  {
    url: photo('trophy', 'straw', 'wide'),
    link2: '/dedidi/pages/ranking-list/index',
    name: ['Rankings', '排行榜', 'ランキング'],
    mark: ['Loved this week', '本周人气', '今週の人気'],
  },
  {
    url: photo('robot', 'mist', 'wide'),
    link2: '/dedidi/pages/sell-calendar/sell-calendar',
    name: ['Releases', '新品发售', '発売カレンダー'],
    mark: ['Out this month', '本月上市', '今月の新作'],
  },
  {
    url: photo('package', 'linen', 'wide'),
    link2: '/dedidi/pages/services/index',
    name: ['Services', '增值服务', 'サービス'],
    mark: ['For your parcels', '拍照、分箱', '荷物の撮影・分割'],
  },
]

/**
 * The picture goes through thumbnail here, so tiles should hold the plain result of photo. A
 * missing mark stays undefined.
 */
export const written = (list: Tile[], language: LanguageCode) =>
  list.map(({ url, link2, name, mark }) => ({
    url: thumbnail(url),
    link2,
    linktype: '',
    name: wordsIn(language, name),
    mark: mark && wordsIn(language, mark),
  }))

const banner = (name: Parameters<typeof scene>[0], language: LanguageCode, link2: string) => ({
  url: scene(name, language),
  link2,
  linktype: '',
})

/**
 * The showcase takes the first two, so a banner put in front of these changes what it shows.
 */
export const banners = (language: LanguageCode) => [
  banner('cameras', language, inCategory(201)),
  banner('tea', language, inCategory(501)),
  banner('summer', language, openDesign(900)),
]

/**
 * Cuts after filtering, so count limits the goods of site 153 that are returned and not the goods
 * looked at; fewer matches give a shorter list.
 */
export const ownIds = (goods: Good[], count = 12) =>
  goods
    .filter(({ site }) => site === 153)
    .slice(0, count)
    .map(({ id }) => id)
