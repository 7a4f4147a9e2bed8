import { beginErrand } from './system'

/** A payment app that the phone can hand an order to. */
export type PaymentProvider = 'alipay' | 'wxpay'

declare global {
  interface Window {
    /**
     * The phone sets these functions. They pay an order text, and answer false when the member cancels or the payment
     * fails.
     */
    requestPayment?: (provider: PaymentProvider, orderText: string) => Promise<boolean>
  }
}

/** How long we wait for the payment app's answer after the person has come back from it. */
const PATIENCE = 8000

/** Resolves when the person has been back for a while. If they open another app meanwhile, the time starts again. */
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
   * Answers whether the order was paid; a phone's failure counts as a refusal. Answers nothing when the person is
   * back and the payment app says nothing: it may be paid or not.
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
