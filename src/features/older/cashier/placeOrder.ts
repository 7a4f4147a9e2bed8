import type { Id } from '@/api/wrapper'
import { $toastUtils } from '@/common/toastUtils'
import { type PageAddress, pages } from '@/container/pages'
import { isUnanswered } from '@/request/failures'
import { onlyOnce } from '@/shared/payment/unfinished'
import { words } from '@/shared/payment/words'

/** The older orders that are to be paid. */
const UNPAID = '/dedidi/member/order/dlist?state=12&isAwaited=1'

/**
 * Places an order and answers the server's reply. Without a reply the order may exist: then the page that shows it
 * opens, and nothing is answered.
 */
export const placeOrder = <Reply>(order: () => Promise<Reply>): Promise<Reply | undefined> =>
  onlyOnce(UNPAID, 'unknownOrder', async () => {
    try {
      return await order()
    } catch (error) {
      if (!isUnanswered(error)) throw error
      $toastUtils.tips(words.unknownOrder)
      pages.replace(UNPAID)
    }
  })

export const orderPage = (id: Id): PageAddress => `/dedidi/pages/orderinfo?id=${id}`

/** The payment may have worked or not. Opens the order, which shows it. */
export function lookAtOrder(id: Id) {
  $toastUtils.tips(words.unknownOutcome)
  pages.replace(orderPage(id))
}
