/** What a page's `GoldCoinTips` offers. */
export interface CoinNotice {
  show(options: { message?: string; amount?: number; duration?: number }): void
}

let notice: CoinNotice | null = null

/** Shows earned coins on the page that is seen, if it has a `GoldCoinTips`. */
export const $toast = {
  setToastComponent(component: CoinNotice | null) {
    notice = component
  },
  coin(message: string, amount: number, duration = 1500) {
    notice?.show({ message, amount, duration })
  },
}
