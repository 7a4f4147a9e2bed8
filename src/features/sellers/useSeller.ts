/*
 * Loads one seller for a query and lets the member switch following on and off. The load sets the
 * flag from the record; each switch first tells the server, then moves the flag and shows a
 * message.
 */
import { computed, reactive, ref } from 'vue'
import { merchantCollectionApi } from '@/api/member'
import { getBySiteIdAndMerchantIdApi, type MerchantQuery } from '@/api/merchant'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'

/** A seller of a marketplace, whom the member may follow. */
export function useSeller(query: MerchantQuery) {
  const isFollowed = ref(false)
  const loaded = useLoaded(async () => {
    const { data } = await getBySiteIdAndMerchantIdApi(query)
    isFollowed.value = Boolean(data?.isCurrentCollection)
    return data
  })

  return reactive({
    loaded,
    record: computed(() => loaded.value),
    isFollowed,

    follow: waiting(async () => {
      // Worked out once, before the request: a followed seller gives 0, any other gives 1. The
      // same number then decides the flag and the message.
      const status = isFollowed.value ? 0 : 1
      await merchantCollectionApi({ ...query, status })
      // Set after the await, so a rejected request leaves the flag as it was.
      isFollowed.value = status === 1
      $toastUtils.tips(status ? i18n.v2.sellDetails9 : i18n.v2.sellDetails10)
    }),
  })
}
