import { computed, ref, shallowRef } from 'vue'
import { messageTypeStatusApi } from '@/api/member'
import { newest } from '@/common/waiting'
import { onShow } from '@/container/hooks'
import { $store } from '@/store'
import { channelsAtStart, withStatus } from './channels'

/** The channels of the service, with what is new in each. */
export function useMessageCentre() {
  const known = shallowRef(channelsAtStart())
  /** Before the first answer nothing is claimed to be new. */
  const isReady = ref(false)

  const readStatus = newest(
    () => messageTypeStatusApi({}, 'quiet'),
    ({ data }) => (known.value = withStatus(known.value, data ?? [])),
  )
  onShow(() => readStatus().finally(() => (isReady.value = true)))

  return {
    isReady,
    channels: computed(() => {
      const hasChats = Number($store.state.memberInfo.customerUnReadNum) > 0
      return known.value.map(channel => (channel.type === '' ? { ...channel, isDot: hasChats } : channel))
    }),
  }
}
