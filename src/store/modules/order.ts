/*
 * Sends a choice to the legacy cart and lays the model of the reply over the one in the shared
 * state. Both actions come from `add` and differ only in how they send.
 */
import { addToCart, addWithGift, type CartChoice, type CartModel } from '@/api/legacy/tempCartHelper'
import { $toastUtils } from '@/common/toastUtils'
import { storage } from '@/container/storage'

interface OrderState {
  /** The legacy cart as the server last described it. */
  cartModel: CartModel | never[]
}

type Commit = (name: 'setCartModel', model: CartModel | null) => void

const add = (send: typeof addToCart) => async (commit: Commit, choice: CartChoice) => {
  // A rejected request ends the action here, before the commit, so the model stays.
  const { key, msg } = await send(choice)
  commit('setCartModel', key)
  if (msg) $toastUtils.tips(msg)
}

export const order = {
  state: (): OrderState => ({ cartModel: [] }),

  mutations: {
    /** Merges the server's model into the one before. */
    setCartModel(state: OrderState, model: CartModel | null) {
      if (!model) return
      // Spreading the initial empty array adds no fields, so the first model needs no special
      // case.
      state.cartModel = { ...state.cartModel, ...model }
      storage.write('cartModel', model)
    },
  },

  actions: { CartAdd: add(addToCart), GiftCartAdd: add(addWithGift) },
}
