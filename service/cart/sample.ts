/*
 * Makes cart lines from goods in the state, for the sample cart and for choices in the older mall.
 * A good is first written as the record a product page would send, then goes through entryOf like
 * any other, and the caller's changes are laid over the result. The goods must be in the state
 * beforehand, and each line takes a new id from it.
 */
import type { AddCartRecord } from '../../src/api/memberCart'
import { goodById, pictureOf, picturesOf } from '../goods/index'
import { chosenVariant } from '../goods/variants'
import type { State } from '../state'
import { type CartEntry, entryOf, priceOfChoice } from './rules'

/** A line for a good of the sample data. */
export function entryFor(
  state: State,
  id: number,
  attribute = {},
  changes: Partial<CartEntry> = {},
): CartEntry {
  const good = goodById(state.goods, id)
  if (!good) throw new Error(`There is no good ${id}`)
  // No choice is stored as empty text, not "{}".
  const chosen = Object.keys(attribute).length ? JSON.stringify(attribute) : ''
  const record: AddCartRecord = {
    attribute: chosen,
    image: chosenVariant(good, chosen)?.image ?? pictureOf(good),
    images: JSON.stringify(picturesOf(good)),
    isBuyForMe: false,
    price: good.yen,
    priceOld: good.was,
    productId: good.id,
    siteId: good.site,
    title: good.title[2],
    url: good.url,
    categoryId: good.category,
    categoryName: '',
    isEsProduct: true,
    sellersId: good.seller?.id,
    sellersName: good.seller?.name,
  }
  // If the choice has no price, undefined makes entryOf fall back to the record's, good.yen. The
  // changes come last so that they can tick the line.
  return { ...entryOf(state, record, priceOfChoice(good, record)), isCheck: false, ...changes }
}

/** A cart with goods of every kind. */
export function sampleCart(state: State): CartEntry[] {
  // Two of the nine lines are ticked, and the cart tests count on their prices. The help-buy line
  // borrows a good's picture and overwrites its text and price.
  return [
    entryFor(state, 20102, {}, { isCheck: true, productServiceFeeVOS: [{ serviceFeeId: 1 }] }),
    entryFor(state, 50203),
    entryFor(state, 50101, { 状態: '中古' }, { isCheck: true, firstCartPrice: 5860 }),
    entryFor(state, 20206, {}, { firstCartPrice: 1000 }),
    entryFor(state, 30304, {}, { quantity: 2 }),
    entryFor(state, 30309, {}, { isValid: false }),
    entryFor(state, 50107, {}, { sellsOut: true }),
    entryFor(state, 40103),
    {
      ...entryFor(state, 40304, {}, { isBuyForMe: true, siteId: 98, sellersId: null, sellersName: null }),
      title: '手ぬぐい 注染 金魚',
      url: 'https://tenugui.example/kingyo',
      attribute: '青',
      price: 1430,
      firstCartPrice: 1430,
      remark: 'Please choose the blue one.',
    },
  ]
}
