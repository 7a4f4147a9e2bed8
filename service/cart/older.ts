import type { LinkedItem } from '../../src/api/legacy/products'
import { type Caller, Refusal } from '../frame'
import { combinationOf, limitOf, olderGood } from '../goods/older'
import { attributesOf } from '../goods/own'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { type CartEntry, mostPieces, putIn } from './cart'
import { addLinkedItem } from './linked'
import { entryFor } from './sample'

/** What the older mall's dialog sends; forms know only texts. */
export interface OlderChoice {
  id: string
  /** The combination. */
  attid: string
  num: string
}

const gone: Words = [
  'This specification is no longer in stock',
  '该规格已无库存',
  'この種類は在庫がなくなりました',
]

/** The line of a cart for what was chosen. */
export function lineFor(state: State, { id, attid, num }: OlderChoice, caller: Caller): CartEntry {
  const good = olderGood(state.goods, id)
  const combination = combinationOf(good, attid, caller)
  if (!combination) throw new Refusal(gone)
  const quantity = Math.min(Math.max(Math.trunc(Number(num)) || 1, 1), limitOf(good) || mostPieces)
  const ids = combination.classarr.split(',')
  const attribute = Object.fromEntries(
    attributesOf(good).map(({ nameJp, valueDTOList }, level) => [
      nameJp,
      valueDTOList.find(({ valueId }) => String(valueId) === ids[level])?.valueJp,
    ]),
  )
  const price = combination.ActivePrice || combination.price
  return entryFor(state, good.id, attribute, {
    skuId: combination.id,
    image: combination.picture,
    price,
    firstCartPrice: price,
    quantity,
    isCheck: true,
  })
}

/** The older commands write into the member's one cart. */
export function olderCart(state: State) {
  function add(choice: OlderChoice, caller: Caller) {
    const { cart } = caller.account
    const line = putIn(cart, lineFor(state, choice, caller))
    line.quantity = Math.min(line.quantity, limitOf(olderGood(state.goods, choice.id)) || mostPieces)
    return line
  }

  const CartPlus = (choice: OlderChoice | LinkedItem, caller: Caller) => {
    if ('sitelink' in choice) addLinkedItem(state, caller, choice)
    else add(choice, caller)
    return {
      msg: wordsIn(caller.language, ['Added to your cart', '已加入购物袋', 'カートに入れました']),
      key: { total: caller.account.cart.length },
    }
  }
  /** Order confirmation prices what is ticked: this line alone, with as many pieces as were chosen now. */
  const FastAdd = (choice: OlderChoice | LinkedItem, caller: Caller) => {
    if ('sitelink' in choice) {
      const bought = addLinkedItem(state, caller, choice)
      for (const line of caller.account.cart) if (line.isBuyForMe) line.isCheck = line === bought
      return
    }
    const bought = add(choice, caller)
    bought.quantity = lineFor(state, choice, caller).quantity
    for (const line of caller.account.cart) if (!line.isBuyForMe) line.isCheck = line === bought
  }
  return { CartPlus, AddFullGift: CartPlus, FastAdd, FastAddFullGift: FastAdd }
}
