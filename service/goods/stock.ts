/*
 * Makes up a large, repeatable stock by crossing what each site sells with the arts in `kinds`.
 * `makeStock` walks the shelves, then the categories, then the arts, and draws each piece's
 * condition, tint, title words and prices from one seeded generator. The order of the draws is
 * therefore part of the result: a shelf, a row or a call to `random` added early on changes the
 * pieces after it. Ids come from a counter per category that runs on from site to site.
 */
import type { Words } from '../texts'
import { groupOf } from './categories'
import { colours } from './colours'
import { kinds } from './kinds'
import { artLook } from './looks'
import type { Condition } from './table'
import type { Tint } from './tints'

/** What one shop offers, before the shop is known. */
export interface Piece {
  id: number
  site: number
  category: number
  art: string
  tint: Tint
  title: Words
  condition: Condition
  yen: number
  /**
   * Equal to `yen` when nothing is reduced, and at auctions even when the drawn price was.
   */
  was: number
  isGone: boolean
}

/** What a site sells: how many of each kind, in which conditions. */
interface Shelf {
  site: number
  /**
   * Copies made of one row in `kinds`, not of a whole category: with 9 here, a category of five
   * rows puts 45 pieces on the site.
   */
  each: number
  /**
   * With neither this nor `arts`, the site takes every row; with both, a row has to pass both
   * tests.
   */
  categories?: number[]
  arts?: string[]
  /** A condition that comes up more often is more common. */
  conditions: Condition[]
  /** Some pieces are gone already. */
  hasSold?: boolean
  /** Auctions have no reduced prices. */
  isAuction?: boolean
}

/**
 * Each entry has the same chance, so on average 4 of 6 picks are used, 1 is nearly new and 1 is
 * new.
 */
const usedGoods: Condition[] = ['中古', '中古', '中古', '中古', '新古', '新品']

const shelves: Shelf[] = [
  { site: 3, each: 9, conditions: usedGoods, hasSold: true },
  { site: 1, each: 3, conditions: ['新品', '新品', '新品', '新品', '予約'] },
  {
    site: 2,
    each: 4,
    categories: [101, 103, 201, 202, 203, 401, 402],
    conditions: ['中古', '中古', '新古', '新品', '予約'],
  },
  { site: 4, each: 2, categories: [301, 302, 303, 403, 501], conditions: usedGoods, hasSold: true },
  {
    site: 102,
    each: 2,
    categories: [102, 403, 501, 503, 701, 801],
    conditions: ['新品', '新品', '新古'],
    hasSold: true,
  },
  { site: 125, each: 1, categories: [101, 201, 303, 501, 503, 601], conditions: ['中古'], isAuction: true },
  { site: 153, each: 2, categories: [403, 501, 502, 503], conditions: ['新品'] },
  { site: 5, each: 4, categories: [301, 302, 303], conditions: ['新品', '新品', '新品', '中古', '予約'] },
  { site: 6, each: 2, categories: [101, 102, 401, 402, 403], conditions: ['新品', '新品', '予約'] },
  { site: 7, each: 40, arts: ['joker', 'flower-playing-cards'], conditions: ['中古', '中古', '新品'] },
  {
    site: 8,
    each: 10,
    arts: ['socks', 't-shirt', 'shorts', 'dress', 'coat', 'running-shoe', 'backpack'],
    conditions: ['新品'],
  },
  { site: 10, each: 9, categories: [401], conditions: ['中古'] },
]

const showa: Words = ['Showa era', '昭和复古', '昭和レトロ']
const madeInJapan: Words = ['made in Japan', '日本产', '日本製']
const compact: Words = ['compact', '小型', '小型']
const light: Words = ['light', '轻量', '軽量']
/**
 * Site 6 has this same array among its filters, and titles drop repeats by identity, not by
 * wording. A second array with the same words would count as different and could stand beside this
 * one.
 */
const limited: Words = ['limited edition', '限定版', '限定版']

/** What is said of goods, by their category or its group. */
const characters: Record<number, Words[]> = {
  1: [
    showa,
    ['nineties', '90年代', '90年代'],
    ['reissue', '复刻版', '復刻版'],
    limited,
    ['large', '大号', '大型'],
    ['mini', '迷你', 'ミニ'],
  ],
  2: [
    showa,
    madeInJapan,
    light,
    ['professional', '专业级', 'プロ仕様'],
    ['early model', '初期型', '初期型'],
    compact,
  ],
  203: [madeInJapan, light, compact, ['professional', '专业级', 'プロ仕様'], ['silent', '静音', '静音']],
  3: [
    madeInJapan,
    limited,
    ['handmade', '手工制作', '手作り'],
    ['classic', '经典款', '定番'],
    ['season’s colour', '当季色', '今季の色'],
  ],
  4: [
    ['first edition', '初版', '初版'],
    ['set of 3', '全3件', '3点セット'],
    limited,
    showa,
    ['deluxe', '豪华版', '豪華版'],
  ],
  5: [
    ['Kyoto', '京都', '京都'],
    ['handmade', '手工制作', '手作り'],
    ['Nordic style', '北欧风', '北欧風'],
    showa,
    ['folk craft', '民艺', '民藝'],
    madeInJapan,
  ],
  6: [
    ['for beginners', '适合初学者', '初心者向け'],
    ['professional', '专业级', 'プロ仕様'],
    madeInJapan,
    light,
    ['eighties', '80年代', '80年代'],
  ],
  7: [
    ['Hokkaido', '北海道', '北海道'],
    ['Kyoto', '京都', '京都'],
    ['Uji matcha', '宇治抹茶', '宇治抹茶'],
    ['value pack', '实惠装', 'お徳用'],
  ],
  8: [
    ['unscented', '无香料', '無香料'],
    ['for sensitive skin', '敏感肌适用', '敏感肌用'],
    ['camellia oil', '山茶油', '椿油'],
    ['limited colour', '限定色', '限定色'],
  ],
}

/**
 * Used for sites without a list in `bySite`. No list may be empty, or `pick` would return
 * undefined.
 */
const endings: Record<Condition, Words[]> = {
  新品: [
    ['in its box', '盒装', '箱入り'],
    ['unopened', '未拆封', '未開封'],
    ['sent at once', '现货', '即納'],
  ],
  新古: [
    ['unused', '未使用', '未使用'],
    ['with tag', '带吊牌', 'タグ付き'],
    ['display piece', '展示品', '展示品'],
  ],
  中古: [
    ['very good', '品相佳', '美品'],
    ['small scratches', '有小划痕', '小傷あり'],
    ['cleaned', '已清洁', '清掃済み'],
    ['with box', '带盒', '箱付き'],
  ],
  予約: [['pre-order', '预售', '予約受付中']],
}

const genders: Words[] = [
  ['women', '女款', 'レディース'],
  ['men', '男款', 'メンズ'],
  ['unisex', '男女通用', 'ユニセックス'],
]
const inLetters = ['S', 'M', 'L', 'XL'].map((size): Words => [`size ${size}`, `${size}码`, `${size}サイズ`])
const inCentimetres = ['23cm', '24cm', '25cm', '26cm', '27cm'].map((size): Words => [size, size, size])

/** What some sites sort their goods by; their searches offer it as filters. */
const bySite: Record<number, Words[]> = {
  6: [limited, ['with bonus', '附特典', '特典付き'], ['reissue', '再贩', '再販'], ['set', '套装', 'セット']],
  7: [
    ['single card', '单卡', 'シングル'],
    ['graded', '已评级', '鑑定済み'],
    ['sealed box', '未开封盒', '未開封BOX'],
    ['bundle', '合售', 'まとめ売り'],
  ],
  8: [
    ['baby', '婴儿', 'ベビー'],
    ['children', '儿童', 'キッズ'],
    ['gift box', '礼盒', 'ギフト箱'],
  ],
}

/** The same numbers in every run. */
function chance() {
  let state = 20_240_229
  return () => {
    // `| 0` and `Math.imul` keep the sums within 32 bits; plain multiplication would round large
    // products and change the sequence.
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    // `>>> 0` reads the bits as an unsigned number, so the result can be 0 but never 1. `pick`
    // relies on this, since a 1 would index past the end of its list.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** Nobody buys used food or soap. */
const onlyNew = [7, 8]

/** Food and instruments come in their natural colours only. */
const inOwnColour = [601, 701]
const tints: Tint[] = ['own', 'own', 'grey', 'warm', 'cool']

/** All other goods beside those in the table: enough for many pages at the larger sites. */
export function makeStock(): Piece[] {
  // Made anew on each call, so a second call starts the sequence again instead of carrying on.
  const random = chance()
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]
  // Rounds to tens with a floor of 100: 1234 becomes 1230, and 50 becomes 100.
  const price = (yen: number) => Math.max(100, Math.round(yen / 10) * 10)
  const counts: Record<number, number> = {}

  return shelves.flatMap(({ site, each, categories, arts, conditions, hasSold, isAuction }) =>
    Object.entries(kinds).flatMap(([key, rows]) => {
      const category = Number(key)
      if (categories && !categories.includes(category)) return []
      return rows
        .filter(([art]) => !arts || arts.includes(art))
        .flatMap(([art, ja, en, zh, cheapest, dearest]) =>
          Array.from({ length: each }, (): Piece => {
            // Groups 7 and 8 override the shelf, so even a site of used goods has them as new, at
            // the full price range. No number is drawn for them here.
            const condition = onlyNew.includes(groupOf(category)) ? '新品' : pick(conditions)
            const tint = inOwnColour.includes(category) ? 'own' : pick(tints)
            // The word depends on the tint as well as the art, so the tint has to be drawn first.
            const colour = inOwnColour.includes(category) ? [] : [colours[artLook(art, tint).colour]]
            // Site 8 is left out because its own words in `bySite` already say baby or children.
            const fits = groupOf(category) === 3 && site !== 8 ? [pick(genders)] : []
            const size = category === 301 ? [pick(inLetters)] : category === 302 ? [pick(inCentimetres)] : []
            // A category's own list, as 203 has, goes before its group's. Likewise a site's filter
            // words replace the ending for the condition, so titles at sites 6, 7 and 8 don't
            // mention it.
            const said = [
              pick(characters[category] ?? characters[groupOf(category)]),
              ...colour,
              ...fits,
              ...size,
              pick(bySite[site] ?? endings[condition]),
            ].filter((words, place, all) => all.indexOf(words) === place)
            // Most goods are cheap, and used ones cheaper.
            const share = random() ** 1.6 * (condition === '新品' || condition === '予約' ? 1 : 0.6)
            // The share moves the price by ratio, not by yen. From 1000 to 16000, a draw of 0.5
            // gives a share of 0.33 and 2500 yen; for a used piece the share is 0.2 and the price
            // 1730.
            const was = price(cheapest * (dearest / cheapest) ** share)
            const isReduced = random() < 0.15
            // A reduction can vanish in the rounding: 100 yen at half price is 50, which `price`
            // lifts back to 100.
            const yen = isReduced ? price(was * pick([0.95, 0.9, 0.85, 0.8, 0.7, 0.5])) : was
            counts[category] = (counts[category] ?? 0) + 1
            // The first piece of category 101 is 101001. A category has room for 1000 pieces; the
            // next id would be 102001, which belongs to category 102.
            return {
              id: category * 1000 + counts[category],
              site,
              category,
              art,
              tint,
              title: [
                [en, ...said.map(([words]) => words)].join(', '),
                [zh, ...said.map(([, words]) => words)].join(' '),
                [ja, ...said.map(([, , words]) => words)].join(' '),
              ],
              condition,
              yen,
              was: isAuction ? yen : was,
              isGone: hasSold === true && random() < 0.08,
            }
          }),
        )
    }),
  )
}
