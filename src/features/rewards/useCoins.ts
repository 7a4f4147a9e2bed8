import { ref } from 'vue'
import { getMyPointApi } from '@/api/point'
import { newest, whileWaiting } from '@/common/waiting'
import { onShow } from '@/container/hooks'

/** The number of the member's coins. It is loaded again each time the page is shown. */
export function useCoins() {
  const coins = ref<number>()
  const ask = newest(
    async () => Number((await getMyPointApi()).data?.availablePoints) || 0,
    found => (coins.value = found),
  )
  const load = () => whileWaiting(ask)
  onShow(load)
  return { coins, load }
}
