import { computed, ref, shallowRef } from 'vue'
import { messageTypeStatusApi } from '@/api/member'
import { newest } from '@/common/waiting'
import { onShow } from '@/container/hooks'
import { appConfig } from '@/request/config'
import { refreshMember } from '@/shared/member/session'
import { $store } from '@/store'
import { channelsAtStart, withStatus } from './channels'

/** The channels of the service, with what is new in each. */
export function useMessageCentre() {
  const known = shallowRef(channelsAtStart())
  /** Until the server has answered, nothing is new. */
  const isKnown = ref(false)

  const readStatus = newest(
    // Visitors are led to sign in, which a side request doesn't do.
    () => messageTypeStatusApi({}, appConfig.membertoken ? 'quiet' : undefined),
    ({ data }) => {
      known.value = withStatus(known.value, data)
      isKnown.value = true
    },
  )
  // The member's record has the number of new messages in the chat.
  onShow(() => Promise.all([readStatus(), refreshMember()]))

  return computed(() => {
    const hasChats = Number($store.state.memberInfo.customerUnReadNum) > 0
    return known.value.map(channel => ({
      ...channel,
      isDot: channel.type === '' ? hasChats : isKnown.value && channel.isDot,
    }))
  })
}
