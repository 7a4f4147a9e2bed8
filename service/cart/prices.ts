import { goodById } from '../goods/index'
import { detailOf } from '../goods/record'
import type { State } from '../state'
import { type CartEntry, priceOfChoice } from './rules'

export function isBuyable({ goods }: State, id: unknown) {
  const good = goodById(goods, id)
  if (!good) return false
  const { isdel, isforbidden, isBanned, isCategoryOnline } = detailOf(good, 6, false)
  return !isdel && !isforbidden && !isBanned && !!isCategoryOnline
}

/** Yen that the site asks for it now; missing when it is sold out. */
export function priceToday(state: State, choice: Pick<CartEntry, 'productId' | 'attribute' | 'skuId'>) {
  const good = goodById(state.goods, choice.productId)
  return good && isBuyable(state, good.id) ? priceOfChoice(good, choice) : undefined
}
