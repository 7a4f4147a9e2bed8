import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { isUnanswered } from '@/request/failures'
import { words } from '@/shared/payment/words'

const TO_BE_PAID = 12

/**
 * Answers what the server made of an order. Without an answer there may be one all the same: the member is led to where
 * he sees it, and nothing is answered.
 */
export async function placeOrder<Reply>(order: Promise<Reply>): Promise<Reply | undefined> {
  try {
    return await order
  } catch (error) {
    if (!isUnanswered(error)) throw error
    $toastUtils.tips(words.unknownOrder)
    pages.replace('/dedidi/member/order/dlist', { state: TO_BE_PAID })
  }
}
