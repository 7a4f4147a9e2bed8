/*
 * Handles the app's cart commands: each works on the cart of the calling account, and those that
 * change or list it, except adding, answer the contents with freshly worked out sums. Single lines
 * are looked up by id, and a missing one is refused. Adding and updating change the cart and its
 * lines in place, while deleting puts a new array into the account, so the cart has to be read
 * from the account again afterwards.
 */
import type {
  AddCartRecord,
  CartChange,
  CartContents,
  CartQuery,
  ChosenService,
} from '../../src/api/memberCart'
import { type Caller, type Family, Refusal } from '../frame'
import { type CartEntry, contentsOf, entryOf, mostPieces, putIn } from './rules'
import { refusedOrder } from '../orders/rules'
import { isBuyable, priceToday } from './prices'
import { services } from '../services/catalogue'
import type { State } from '../state'

export function memberCart(state: State): Family {
  /** Help-buy goods come whatever site is asked for. */
  function contents({ account, area }: Caller, query: Partial<CartQuery> = {}): CartContents {
    const isBuyForMe = !!query.isBuyForMe
    // A siteId that is empty or missing becomes 0 or NaN; contentsOf takes both as no site.
    return contentsOf(account.cart, isBuyForMe ? 0 : Number(query.siteId), isBuyForMe, area)
  }

  function find(cart: CartEntry[], id: unknown) {
    // Ids may arrive as text, while those of the lines are numbers.
    const entry = cart.find(entry => entry.id === Number(id))
    if (!entry)
      throw new Refusal(['This item is no longer in the cart', '购物袋中已无该商品', 'カートにない商品です'])
    return entry
  }

  return {
    'POST /app/memberCart/addCart'(record: AddCartRecord & { id?: number }, { account: { cart, member } }) {
      if (record.isReAdd) refusedOrder(state, member.id, record.sn).isReAddCart = true
      if (record.isBuyForMe) {
        if (!record.isBuyForMeEdit) cart.unshift(entryOf(state, record))
        else {
          const entry = find(cart, record.id)
          const { id, sn, isCheck } = entry
          // entryOf builds a whole new line with a new id, so the old id, number and tick are put
          // back last. Assigning into the old object keeps its place in the cart. Its services are
          // emptied and its first price is set anew.
          Object.assign(entry, entryOf(state, record), { id, sn, isCheck })
        }
        return
      }
      // Whatever price was sent is ignored here; goods without a price today are refused.
      const price = priceToday(state, record)
      if (!price)
        throw new Refusal(['These goods can’t be bought', '该商品无法购买', 'この商品は購入できません'])
      putIn(cart, entryOf(state, record, price))
    },

    'POST /app/memberCart/cartList': (query: CartQuery, caller) => contents(caller, query),

    'POST /app/memberCart/updateCart'(change: CartChange, caller) {
      const { cartProductId, isCheck, isCheckAll, quantity } = change
      const { cart } = caller.account
      if (isCheckAll) {
        const site = Number(change.siteId)
        // Lines that can't be bought keep their tick as it is, even when the rest are unticked.
        const isTouched = (entry: CartEntry) =>
          entry.isValid && entry.isBuyForMe === !!change.isBuyForMe && (!site || entry.siteId === site)
        for (const entry of cart.filter(isTouched)) entry.isCheck = isCheck
      } else {
        const entry = find(cart, cartProductId)
        entry.isCheck = isCheck && entry.isValid
        // Missing or 0 leaves the quantity alone. Otherwise 3.7 becomes 3, -2 becomes 1 and 250
        // becomes 100.
        if (quantity) entry.quantity = Math.min(Math.max(Math.trunc(Number(quantity)), 1), mostPieces)
      }
      return contents(caller, change)
    },

    'POST /app/memberCart/deleteCart'(sent: CartQuery & { deleteProductId: string }, caller) {
      // "12,15" removes both lines; ids that aren't in the cart are passed over.
      const ids = sent.deleteProductId.split(',').map(Number)
      caller.account.cart = caller.account.cart.filter(({ id }) => !ids.includes(id))
      return contents(caller, sent)
    },

    'POST /app/memberCart/updateProductServiceFee'(
      { cartProductId, serviceFeeDTOList }: { cartProductId: number; serviceFeeDTOList: ChosenService[] },
      caller,
    ) {
      // The list replaces the earlier choice, so an empty one removes the services. Unknown ids
      // and other modes are dropped without a refusal.
      const known = serviceFeeDTOList.filter(({ serviceFeeId }) =>
        services.some(({ id, mode }) => id === serviceFeeId && mode === 1),
      )
      find(caller.account.cart, cartProductId).productServiceFeeVOS = known
      return contents(caller)
    },

    'GET /app/memberCart/refreshCartProductStatus'(_, caller) {
      // The tick stays on a line that becomes invalid. tickedOf leaves it out of the sums until it
      // can be bought again.
      for (const entry of caller.account.cart)
        if (!entry.isBuyForMe) entry.isValid = isBuyable(state, entry.productId)
      return contents(caller)
    },

    'GET /app/memberCart/deleteInvalidCartProduct'(_, caller) {
      caller.account.cart = caller.account.cart.filter(({ isValid }) => isValid)
      return contents(caller)
    },
  }
}
