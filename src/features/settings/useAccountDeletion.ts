/*
 * Sends the cancellation, drops the login, and moves to the login page 1.5 seconds later. The
 * success message depends on the awaited result, the other steps don't.
 */
import { ref } from 'vue'
import { accountCancellationApi } from '@/api/member'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { orGoOn } from '@/common/lostAnswers'
import { waiting } from '@/common/waiting'
import { useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { dropLogin } from '@/shared/member/session'
import { words } from './words'

/** Deletes the account for ever, after a warning. */
export function useAccountDeletion() {
  const isAsked = ref(false)
  const { after } = useTimers()
  return {
    isAsked,
    deleteAccount: waiting(async () => {
      isAsked.value = false
      const isDeleted = await orGoOn(accountCancellationApi(), words.mayBeDeleted)
      // Runs for a falsy result too, because the account may be gone already. A rejected call
      // would end the function before this line.
      dropLogin()
      if (isDeleted) $toastUtils.success(i18n.v2.other2)
      after(1500, () => pages.relaunch('/member/user/login'))
    }),
  }
}
