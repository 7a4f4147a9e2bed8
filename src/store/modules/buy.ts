/*
 * Keeps the records that lead from a product to its payment, both in the shared state and under
 * their own names in the window's storage. The setters all come from `keep`, and the three records
 * are cleared in one go.
 */
import type { AddCartRecord } from '@/api/memberCart'
import type { BidRequest } from '@/api/dp'
import type { PendingPayment } from '@/api/pay'
import { windowStorage } from '@/container/storage'
import { appConfig } from '@/request/config'

/** Records that product, order and payment pages pass to each other. */
interface BuyState {
  buyNowProInfo: AddCartRecord | null
  buyFirstOrderInfo: PendingPayment | null
  biddingProInfo: BidRequest | null
}

/** Keeps a record. Only `emptyMemberBuyProInfo` removes one. */
const keep =
  <Name extends keyof BuyState>(name: Name) =>
  (state: BuyState, record: BuyState[Name]) => {
    // Committing null changes nothing, so a caller can't clear a single record this way.
    if (!record) return
    state[name] = record
    windowStorage.write(name, record)
  }

export const buy = {
  // Starts with nulls; after a restart the records come back with the saved state.
  state: (): BuyState => ({ buyNowProInfo: null, buyFirstOrderInfo: null, biddingProInfo: null }),

  mutations: {
    setBuyNowProInfo: keep('buyNowProInfo'),
    setBuyFirstOrderInfo: keep('buyFirstOrderInfo'),
    setBiddingProInfo: keep('biddingProInfo'),
    emptyMemberBuyProInfo(state: BuyState) {
      for (const name of ['buyNowProInfo', 'buyFirstOrderInfo', 'biddingProInfo'] as const) {
        state[name] = null
        windowStorage.remove(name)
      }
      // The request configuration has a field of this name outside the state, so it is cleared
      // here too.
      appConfig.buyFirstOrderInfo = undefined
    },
  },
}
