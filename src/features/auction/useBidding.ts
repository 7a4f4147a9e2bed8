import { computed, reactive, ref } from 'vue'
import { $toastUtils } from '@/common/toastUtils'
import { useReloadOnReturn } from '@/common/useReloadOnReturn'
import { pages } from '@/container/pages'
import { $store } from '@/store'
import { type Auction, BID, bidRequestOf, type PriceType, refusalOf } from './auction'

/** The member's bid, from the sheet to order confirmation. After the end of the auction nothing can be sent. */
export function useBidding(auction: () => Auction | undefined, isOpen: () => boolean, reload: () => unknown) {
  const isShow = ref(false)
  const type = ref<PriceType>(BID)
  const myPrice = ref('')
  const chosenMoment = ref(0)

  /**
   * When members come back, the price is loaded again. The sheet is as they left it, unless the bid has been ordered.
   */
  const reloadOnReturn = useReloadOnReturn(() => {
    if (!$store.state.biddingProInfo) isShow.value = false
    return reload()
  })

  /**
   * Minutes before the end. If the auction no longer offers the chosen time, the bid is placed at once, and the sheet
   * says so.
   */
  const beforeEndMinute = computed({
    get: () => (auction()?.info.beforeEndMinutes.includes(chosenMoment.value) ? chosenMoment.value : 0),
    set: minutes => (chosenMoment.value = minutes),
  })

  return reactive({
    isShow,
    type,
    myPrice,
    beforeEndMinute,

    handleOpenPopBidPrice(priceType: PriceType) {
      if (!isOpen()) return
      myPrice.value = ''
      type.value = priceType
      isShow.value = true
    },

    handleSubBidding() {
      if (!isOpen()) return
      const request = bidRequestOf(auction()!, type.value, {
        myPrice: myPrice.value,
        beforeEndMinute: beforeEndMinute.value,
      })
      const refusal = refusalOf(request)
      if (refusal) return $toastUtils.tips(refusal)
      $store.commit('setBiddingProInfo', request)
      reloadOnReturn()
      pages.push('/dedidi/member/pay/ddown', { isBidding: 1 })
    },
  })
}
