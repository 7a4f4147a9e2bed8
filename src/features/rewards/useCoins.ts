import { ref } from 'vue'
import { getMyPointApi } from '@/api/point'
import type { Manner } from '@/api/wrapper'
import { newest, whileWaiting } from '@/common/waiting'
import { onShow } from '@/container/hooks'

/** The number of the member's coins. It is loaded again each time the page is shown. */
export function useCoins() {
  const coins = ref<number>()
  const ask = newest(
    async (manner?: Manner) => Number((await getMyPointApi({}, manner)).data?.availablePoints) || 0,
    found => (coins.value = found),
  )
  onShow(() => whileWaiting(ask))
  /** Loads it again while the member goes on. If that fails, the old number stays. */
  const renew = () => ask('quiet').catch(() => {})
  return { coins, renew }
}
