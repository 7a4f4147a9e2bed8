/*
 * Holds a few flags and a customer service product as one part of the shared state. The mutations
 * only assign; the store saves the state after each commit.
 */
import { expiringStorage } from '@/container/storage'

/** A product as customer service sees it. */
export type CustomProduct = Record<string, unknown>

interface AppState {
  /** 1 after the person has confirmed that they are an adult. */
  isAdult: number | undefined
  haveNoStock: unknown
  customProInfo: CustomProduct | undefined
  loadingShow: boolean
}

export const app = {
  // A saved state is laid over these values, so the expiring entry counts only where that state
  // lacks `isAdult`.
  state: (): AppState => ({
    isAdult: expiringStorage.get<number>('isAdult'),
    haveNoStock: 0,
    customProInfo: undefined,
    loadingShow: false,
  }),

  mutations: {
    setAdult(state: AppState, isAdult: number) {
      state.isAdult = isAdult
    },
    setHaveNoStock(state: AppState, flag: unknown) {
      state.haveNoStock = flag
    },
    setCustomProInfo(state: AppState, product: CustomProduct) {
      state.customProInfo = product
    },
    // Called without a value, it switches the loading sign off.
    switch_loading(state: AppState, isShown?: boolean) {
      state.loadingShow = isShown ?? false
    },
  },
}
