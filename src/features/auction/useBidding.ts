import { reactive, ref } from 'vue'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { $store } from '@/store'
import { type Auction, BID, bidRequestOf, type PriceType, refusalOf } from './auction'

/** What the member offers, on its way to order confirmation. Once the auction has ended, nothing moves. */
export function useBidding(auction: () => Auction | undefined, isOpen: () => boolean, onLeave: () => void) {
  const isShow = ref(false)
  const type = ref<PriceType>(BID)
  const myPrice = ref('')
  const beforeEndMinute = ref(0)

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
      onLeave()
      pages.push('/dedidi/member/pay/ddown', { isBidding: 1 })
    },
  })
}
