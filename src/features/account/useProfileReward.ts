import { computed, shallowRef } from 'vue'
import { getConfigByKeyApi } from '@/api/point'
import { i18n, text } from '@/common/i18n'
import { $toast } from '@/common/goldCoinToast'
import { onLoad } from '@/container/hooks'

/** The coins for a complete profile. They are announced until the member has got them. */
export function useProfileReward() {
  const points = shallowRef(0)
  onLoad(async () => {
    const { data } = await getConfigByKeyApi({ key: 'PROFILE' }, 'quiet')
    if (Number(data?.isEnabled) === 1 && data.hasReceived !== true) points.value = data.pointAmount
  })
  return computed(() => (points.value > 0 ? text('setting.fullFill', { points: points.value }) : ''))
}

export const showEarned = (points: number) => $toast.coin(i18n.gold.coins, points)
