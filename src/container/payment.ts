import { beginErrand } from './system'

/** A payment app that the phone can hand an order to. */
export type PaymentProvider = 'alipay' | 'wxpay'

declare global {
  interface Window {
    /** What a phone puts here pays an order text, and answers false when the member turned back or it failed. */
    requestPayment?: (provider: PaymentProvider, orderText: string) => Promise<boolean>
  }
}

/** So long a payment app may take to answer once the person has come back from it. */
const PATIENCE = 8000

/** Ends when the person has been back for a while; looking into a third app begins it anew. */
function afterReturn() {
  let timer: ReturnType<typeof setTimeout>
  let look = () => {}
  const end = () => {
    clearTimeout(timer)
    document.removeEventListener('visibilitychange', look)
  }
  const isOver = new Promise<undefined>(resolve => {
    look = () => {
      clearTimeout(timer)
      if (!document.hidden) timer = setTimeout(resolve, PATIENCE, undefined)
    }
    document.addEventListener('visibilitychange', look)
  })
  return { isOver, end }
}

/** The phone's payment apps. A browser has none. */
export const paymentApps = {
  get areThere() {
    return window.requestPayment !== undefined
  },

  /**
   * Answers whether the order was paid; a phone's failure counts as a refusal. Nothing is answered when the person is back
   * and the app keeps silent: then it may be paid all the same.
   */
  async pay(provider: PaymentProvider, orderText: string): Promise<boolean | undefined> {
    beginErrand()
    const { isOver, end } = afterReturn()
    try {
      const answer = window.requestPayment?.(provider, orderText).then(isPaid => isPaid === true)
      return await Promise.race([answer ?? false, isOver])
    } catch {
      return false
    } finally {
      end()
    }
  },
}
