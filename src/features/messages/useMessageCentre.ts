import { computed, ref, shallowRef } from 'vue'
import { messageTypeStatusApi } from '@/api/member'
import { i18n } from '@/common/i18n'
import { newest } from '@/common/waiting'
import { onShow } from '@/container/hooks'
import { appConfig } from '@/request/config'
import { refreshMember } from '@/shared/member/session'
import { $store } from '@/store'
import { channelsAtStart, withStatus } from './channels'

/** The channels of the service, with what is new in each. */
export function useMessageCentre() {
  const known = shallowRef(channelsAtStart())
  /** Until the server has answered, nobody is told what is new, or that nothing is. */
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
    const nothingNew = isKnown.value ? i18n.v2.message2 : ''
    return known.value.map(channel => {
      const isDot = channel.type === '' ? hasChats : isKnown.value && channel.isDot
      return { ...channel, isDot, tip: isDot ? channel.tip : nothingNew }
    })
  })
}
