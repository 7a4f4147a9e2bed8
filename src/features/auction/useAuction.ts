/*
 * Loads the auction of a page and derives its status and remaining time from a clock that ticks
 * each second, so both move on without another request to the server.
 */
import { computed, ref } from 'vue'
import { AuctionStatus } from '@/api/codes'
import { searchDetailApi } from '@/api/product'
import { useLoaded } from '@/common/useLoaded'
import { useTimers } from '@/container/hooks'
import type { Query } from '@/container/route'
import { appConfig } from '@/request/config'
import { optionsOf } from '@/shared/product/fetchProduct'
import { isBiddable, readAuction, statusAt, timeUntil } from './auction'

/** The auction of the page, and its clock, which also runs while other pages are on top. */
export function useAuction() {
  // With `isHelpBUy` in the query the product is taken from `appConfig` and no search is sent.
  const loading = useLoaded(async (query: Query) =>
    readAuction(
      query.isHelpBUy
        ? appConfig.helpBuyProInfo
        : (await searchDetailApi({ attributejson: '', ...optionsOf(query) })).data,
    ),
  )
  const now = ref(Date.now())
  useTimers().every(1000, () => (now.value = Date.now()))

  // Undefined until the auction has been read; `status` and `left` are then undefined too, and
  // `isOpen` is false.
  const info = computed(() => loading.value?.info)
  const status = computed(() => (info.value ? statusAt(info.value, now.value) : undefined))

  return {
    loading,
    status,
    left: computed(() => info.value && timeUntil(info.value.endTime, now.value)),
    isOpen: computed(
      () => info.value !== undefined && isBiddable(info.value) && status.value === AuctionStatus.running,
    ),
  }
}
