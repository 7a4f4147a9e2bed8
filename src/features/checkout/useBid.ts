/*
 * Prices a bid and places the order for it. The loaded pricing supplies both the shown price and
 * the dpInfo that creating the order needs, so placing depends on a finished load. Once created,
 * the order is paid without a password if that was asked for and works, else through the cashier,
 * and if that doesn't open, lookAtPlace is called.
 */
import { computed, reactive } from 'vue'
import { PayType } from '@/api/codes'
import { createDPOrderApi, dpPreCreateApi } from '@/api/dp'
import { i18n } from '@/common/i18n'
import { isKnown } from '@/common/reading'
import { useLoaded } from '@/common/useLoaded'
import { onLoad, useTimers } from '@/container/hooks'
import { goBack } from '@/common/goBack'
import { UntoldFailure } from '@/request/failures'
import { openCashier, pendingPayment } from '@/shared/payment/openCashier'
import { usePlacing } from '@/shared/payment/usePlacing'
import { words } from '@/shared/payment/words'
import { $store } from '@/store'
import { usePasswordFree } from './usePasswordFree'

/** The order confirmation of a bid. */
export function useBid() {
  const timers = useTimers()
  // A copy taken once, so pricing and creation send the same bid even if fields of the store's
  // object are set meanwhile.
  const bid = { ...$store.state.biddingProInfo! }

  const pricing = useLoaded(async () => {
    const { data } = await dpPreCreateApi(bid)
    if (!data?.dpInfo || !isKnown(data.totalPrice)) throw new UntoldFailure(words.failed)
    return data
  })
  onLoad(async () => {
    try {
      await pricing.load()
    } catch (error) {
      // Going back is only scheduled here; the error is still thrown on rather than swallowed.
      timers.after(1500, goBack)
      throw error
    }
  })

  const payPrice = computed(() => {
    const { totalPrice = 0, totalPriceShow = '' } = pricing.value ?? {}
    return { price: totalPrice, priceShow: totalPriceShow }
  })
  const passwordFree = usePasswordFree(() => payPrice.value.price)
  const placing = usePlacing(PayType.bid)

  return reactive({
    pricing,
    payPrice,
    passwordFree,

    handleDpCreateOrder(isPasswordFree: boolean) {
      // Read before placing starts, so the payment steps get the price that was shown at that
      // moment.
      const { price: shownPrice } = payPrice.value
      return placing.place({
        create: () => createDPOrderApi({ dpInfo: pricing.value!.dpInfo, ...bid }),
        told: i18n.v2.other6,
        async goOn(order) {
          const payment = {
            ...pendingPayment(order, PayType.bid, shownPrice),
            isBoughtNow: bid.priceType === 1,
          }
          $store.commit('setBuyFirstOrderInfo', payment) // for the page with the result
          if (isPasswordFree && passwordFree.isPay && (await placing.payWithoutPassword(order, shownPrice)))
            return
          if (!openCashier(payment, { replaces: true })) placing.lookAtPlace()
        },
      })
    },
  })
}
