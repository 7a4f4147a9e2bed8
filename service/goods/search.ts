import type { ProductQuery } from '../../src/api/product'
import { categoryName, groupOf } from './categories'
import type { Condition } from './table'
import type { Good } from './index'

/** The conditions that members filter by, by their number in the dictionary. */
const fineness: Record<string, Condition[]> = { 1: ['新品', '予約'], 2: ['新古'] }

const orders: Record<number, (one: Good, other: Good) => number> = {
  2: (one, other) => other.yen - one.yen,
  3: (one, other) => one.yen - other.yen,
  4: (one, other) => (other.id % 97) - (one.id % 97),
  5: (one, other) => (other.id % 89) - (one.id % 89),
}

/** Every word counts, in whatever language. */
function isNamed({ title, category, art }: Good, keywords: string) {
  const text = [...title, ...categoryName(category), ...categoryName(groupOf(category)), art]
    .join(' ')
    .toLowerCase()
  return keywords
    .toLowerCase()
    .split(/\s+/)
    .every(word => text.includes(word))
}

export function found(goods: Good[], query: Partial<ProductQuery>): Good[] {
  const { keywords = '', sortBy = 1, sellerId, sales, discounts } = query
  const site = Number(query.siteId)
  const category = Number(query.classId)
  const [lowest, highest] = [Number(query.minPrice) || 0, Number(query.maxPrice) || Infinity]
  const conditions = query.fineness?.flatMap(number => fineness[number] ?? ['中古'])
  const fits = (good: Good) =>
    (!site || good.site === site) &&
    (!category || good.category === category || groupOf(good.category) === category) &&
    (!sellerId || good.seller?.id === sellerId) &&
    (query.status !== 1 || !good.isGone) &&
    good.yen >= lowest &&
    good.yen <= highest &&
    (!conditions || conditions.includes(good.condition)) &&
    (sales === undefined || sales === (good.condition === '予約')) &&
    (discounts === undefined || discounts === good.was > good.yen) &&
    isNamed(good, keywords)
  const order = orders[sortBy]
  return order ? goods.filter(fits).sort(order) : goods.filter(fits)
}

interface Row {
  good: Good
  id: string | number
}

const rounds = 50
/** So few goods don't come again. */
const fewest = 20

/** Recommendations go on for longer than the goods last; then goods come again, under other ids. */
const isEndless = ({ keywords, sortBy = 1, minPrice, maxPrice, fineness, sellerId }: Partial<ProductQuery>) =>
  sortBy === 1 && !(keywords || minPrice || maxPrice || fineness || sellerId)

export function pageOf(goods: Good[], query: Partial<ProductQuery>) {
  const { page = 1, pageSize = 40 } = query
  const total = goods.length * (goods.length > fewest && isEndless(query) ? rounds : 1)
  const start = (page - 1) * pageSize
  const rows = Array.from({ length: Math.min(pageSize, Math.max(total - start, 0)) }, (_, index): Row => {
    const round = Math.floor((start + index) / goods.length)
    const good = goods[(start + index + round * 17) % goods.length]
    return { good, id: round ? `${good.id}-${round + 1}` : good.id }
  })
  return { rows, hasNext: start + rows.length < total, totalPage: Math.ceil(total / pageSize) }
}
