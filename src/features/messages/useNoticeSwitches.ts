/*
 * Keeps a working copy of the member's notification switches, filled from the store and sent back
 * as a whole on saving. While isOpen is true, changes of the member's record don't touch the copy.
 */
import { reactive, ref, watch } from 'vue'
import { updateMemberApi } from '@/api/member'
import { i18n } from '@/common/i18n'
import { isKnown } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { useTimers } from '@/container/hooks'
import { refreshMember } from '@/shared/member/session'
import { $store } from '@/store'

/** Which kinds of notifications the member wants. These are fields of the member's record. */
export function useNoticeSwitches() {
  const isOpen = ref(false)
  const switches = reactive({
    noticeEmailEnabled: 1,
    noticeSystemEnabled: 1,
    noticeLogisticsEnabled: 1,
    noticeOrderEnabled: 1,
  })
  const { after } = useTimers()

  function show() {
    const { memberInfo } = $store.state
    // A field that isn't known keeps its present value; otherwise 1 or '1' gives 1 and anything
    // else 0.
    for (const name of Object.keys(switches) as (keyof typeof switches)[])
      if (isKnown(memberInfo[name])) switches[name] = Number(memberInfo[name]) === 1 ? 1 : 0
  }
  show()
  // Switches that the member is just changing stay as they are.
  watch(
    () => $store.state.memberInfo,
    () => isOpen.value || show(),
  )

  return {
    isOpen,
    switches,
    save: waiting(async () => {
      const { message } = await updateMemberApi({ ...switches })
      $toastUtils.tips(message || i18n.v2.other2)
      after(1500, () => {
        // Closing comes before the refresh, or the watcher would ignore the record that it brings.
        isOpen.value = false
        return refreshMember()
      })
    }),
  }
}
