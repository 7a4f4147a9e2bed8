import { beginErrand } from './system'

/** A payment app that the phone can hand an order to. */
export type PaymentProvider = 'alipay' | 'wxpay'

declare global {
  interface Window {
    /** What a phone puts here pays an order text, and answers false when the member turned back or it failed. */
    requestPayment?: (provider: PaymentProvider, orderText: string) => Promise<boolean>
  }
}

/** The phone's payment apps. A browser has none. */
export const paymentApps = {
  get areThere() {
    return window.requestPayment !== undefined
  },

  /** Answers whether the order was paid; a phone's failure counts as a refusal. */
  async pay(provider: PaymentProvider, orderText: string): Promise<boolean> {
    beginErrand()
    try {
      return (await window.requestPayment?.(provider, orderText)) === true
    } catch {
      return false
    }
  },
}
