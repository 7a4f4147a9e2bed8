/*
 * Finds goods for a query and cuts the result into pages. Goods first pass the plain filters, then
 * are rated by their words, then optionally narrowed to those most like a photo, and sorted last.
 * Each step makes a new array, so the shared list keeps its order.
 */
import type { ProductQuery } from '../../src/api/product'
import { categoryName, groupOf } from './categories'
import { filterOf } from './filters'
import { type Good, isLateGone, lookOf } from './index'
import { simplified } from '../texts'
import { distance } from './looks'
import type { Condition } from './table'

/**
 * A sortBy without an entry, such as the default 1, keeps the order by fit or likeness.
 */
const orders: Record<number, (one: Good, other: Good) => number> = {
  2: (one, other) => other.yen - one.yen,
  3: (one, other) => one.yen - other.yen,
  4: (one, other) => (other.id % 97) - (one.id % 97),
  5: (one, other) => (other.id % 89) - (one.id % 89),
}

/** What members call the condition of goods. */
const conditionWords: Record<Condition, string> = {
  新品: '新品 全新 new',
  新古: '新古 未使用 like new',
  中古: '中古 二手 used second-hand vintage',
  予約: '予約 预订 preorder',
}

/** All words must be found, in any language and script. 2: all are in the title. 1: some are only in the category. */
function fitOf({ title, category, art, condition }: Good, words: string[][]) {
  const has = (texts: readonly string[]) => {
    // Sellers write フィルム カメラ, members look for フィルムカメラ.
    const text = texts.join('|').toLowerCase().replaceAll('unused', 'new').replaceAll(' ', '')
    // Each word may match in either of its spellings. Empty keywords become one empty word, which
    // every text includes, so all goods fit.
    return words.every(spellings => spellings.some(word => text.includes(word)))
  }
  const own = [...title, conditionWords[condition]]
  return has(own) ? 2 : has([...own, ...categoryName(category), art]) ? 1 : 0
}

/** A photo finds so many goods. */
const ALIKE = 200

function nearest(goods: Good[], look: number[]): Good[] {
  // Distances are computed once per good, not again at each comparison.
  const distances = new Map(goods.map(good => [good, distance(lookOf(good), look)]))
  return goods.toSorted((one, other) => distances.get(one)! - distances.get(other)!).slice(0, ALIKE)
}

export function found(goods: Good[], query: Partial<ProductQuery>): Good[] {
  const { keywords = '', sortBy = 1, sellerId, status, queryVector } = query
  const words = keywords
    .toLowerCase()
    .split(/\s+/)
    .map(word => [word, simplified(word)])
  // A missing or unreadable number becomes NaN, which the filters below treat as no restriction.
  const site = Number(query.siteId)
  const category = Number(query.classId)
  const [lowest, highest] = [Number(query.minPrice) || 0, Number(query.maxPrice) || Infinity]
  const isChosen = filterOf(query)
  const fits = (good: Good) =>
    (!site || good.site === site) &&
    (!category || good.category === category || groupOf(good.category) === category) &&
    (!sellerId || good.seller?.id === sellerId) &&
    (status === 2 || !good.isGone || (!status && isLateGone(good))) &&
    good.yen >= lowest &&
    good.yen <= highest &&
    isChosen(good)
  const rated = goods.filter(fits).map(good => ({ good, fit: fitOf(good, words) }))
  // Title matches come before category matches; goods rated 0 drop out.
  const fitting = [2, 1].flatMap(rate => rated.filter(({ fit }) => fit === rate).map(({ good }) => good))
  const alike = queryVector?.length ? nearest(fitting, queryVector) : fitting
  return orders[sortBy] ? alike.toSorted(orders[sortBy]) : alike
}

export function pageOf(goods: Good[], { page = 1, pageSize = 40 }: Partial<ProductQuery>) {
  // Pages start at 1: page 2 with 40 goods covers positions 40 to 79.
  const end = page * pageSize
  return {
    list: goods.slice(end - pageSize, end),
    hasNext: end < goods.length,
    totalPage: Math.ceil(goods.length / pageSize),
  }
}
