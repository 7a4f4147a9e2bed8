import { commonDialogs } from '@/common/commonDialogs'
import { CheckLogin } from '@/common/legacyReply'
import { type CartChoice, GetTempCart } from '@/api/legacy/tempCartHelper'
import { storage } from '@/container/storage'
import { appConfig } from '@/request/config'
import { $http, type LegacyReply } from '@/request/legacy'

/** The legacy cart as the server last described it. */
export type CartModel = Record<string, unknown>

interface OrderState {
  cartModel: CartModel | never[]
}

type Commit = (name: 'setCartModel', model: CartModel | null) => void

const add =
  (command: string) =>
  async (commit: Commit, { id, attid, num }: CartChoice) => {
    const { membertoken } = appConfig
    const fields = { membertoken, tempcart: GetTempCart(), id, attid, num, back: 1 }
    const response = await $http.post<LegacyReply<CartModel | null>>(command, fields)
    if (CheckLogin(response)) return
    commit('setCartModel', response.data.key)
    if (response.data.msg) commonDialogs.tips(response.data.msg)
  }

export const order = {
  state: { cartModel: [] } as OrderState,

  mutations: {
    /** Lays the server's model over the one before. */
    setCartModel(state: OrderState, model: CartModel | null) {
      if (!model) return
      state.cartModel = { ...state.cartModel, ...model }
      storage.write('cartModel', model)
    },
  },

  actions: { CartAdd: add('?t=CartPlus'), GiftCartAdd: add('?t=AddFullGift') },
}
