import { ref } from 'vue'
import type { PayType } from '@/api/codes'
import type { NewPayment } from '@/api/pay'
import type { ApiResult } from '@/api/wrapper'
import { lookFor } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { whileWaiting } from '@/common/waiting'
import { toast } from '@/container/dialogs'
import { useHeldBack, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { ExpiredLogin, isUnanswered, UntoldFailure } from '@/request/failures'
import { $store } from '@/store'
import { followPayment, type Payment, requestPayment } from './payment'
import { outcomeOf, placeOf, replace } from './places'
import { onlyOnce } from './unfinished'
import { words } from './words'

interface Placement<Order extends NewPayment> {
  create: () => Promise<ApiResult<Order>>
  /** For long forms: whether the order is there after all, although no answer came. If it isn't, the form stays. */
  isMade?: () => Promise<boolean>
  /** Makes the calls that belong to the order, as soon as it exists. */
  complete?: (order: Order) => Promise<unknown>
  /** The message after a success. The member has time to read it. */
  told?: string
  /** Opens the next page. */
  goOn: (order: Order) => unknown
}

/** Also ends when the page has been closed, so that everything after it is done. */
const aMoment = () => new Promise(resolve => setTimeout(resolve, 1500))

/**
 * Places an order, once. As soon as the order may exist, every failure opens the page that shows it, and never the
 * button again.
 */
export function usePlacing(payType: PayType) {
  const page = usePage()
  const isPlacing = ref(false)
  useHeldBack(() => isPlacing.value)

  const lookAtPlace = () => replace(page, placeOf[payType])

  /** Answers nothing when another page was opened. */
  async function make<Order extends NewPayment>({ create, isMade, complete }: Placement<Order>) {
    let order: Order
    try {
      order = (await create()).data
      if (!order) throw new UntoldFailure(words.unknownOrder)
      // The product or bid from the page before has been ordered, and must not be ordered again.
      $store.commit('emptyMemberBuyProInfo')
    } catch (error) {
      if (!isUnanswered(error) || (isMade && !(await lookFor(isMade)))) {
        isPlacing.value = false
        throw error
      }
      $store.commit('emptyMemberBuyProInfo')
      // Its own message names the page that shows the order, for members who are elsewhere by now.
      if (!replace(page, outcomeOf(payType))) throw error
      return void toast(words.unknownOrder, { milliseconds: 4000 })
    }
    try {
      await complete?.(order)
      return order
    } catch (error) {
      if (error instanceof ExpiredLogin) throw error
      if (isUnanswered(error)) $toastUtils.tips(words.failed)
      lookAtPlace()
    }
  }

  async function placeAndGoOn<Order extends NewPayment>(placement: Placement<Order>) {
    const order = await whileWaiting(() => make(placement))
    if (!order) return
    if (placement.told) {
      $toastUtils.tips(placement.told)
      await aMoment()
    }
    if (pages.top === page) await placement.goOn(order)
  }

  return {
    isPlacing,
    lookAtPlace,

    async place<Order extends NewPayment>(placement: Placement<Order>) {
      if (isPlacing.value) return
      isPlacing.value = true
      await onlyOnce(outcomeOf(payType), 'unknownOrder', () => placeAndGoOn(placement))
    },

    /**
     * Pays from the balance, if the order costs what the button said. Otherwise, or when the server refuses, answers
     * false. Then the member decides at the cashier.
     */
    async payWithoutPassword(order: NewPayment, shownPrice: number): Promise<boolean> {
      const { payOrderSn: sn, orderSumPrice: price } = order
      if (Number(price) !== Number(shownPrice)) return false
      const payment: Payment = { sn, price, payType, payWay: 'small_amount_no_pwd' }
      try {
        const message = await whileWaiting(() => requestPayment(payment, page))
        if (message !== undefined) await followPayment(payment, message, page)
        return true
      } catch (error) {
        if (error instanceof ExpiredLogin) throw error
        return false
      }
    },
  }
}
