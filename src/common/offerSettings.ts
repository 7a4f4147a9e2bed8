import { permissions } from '@/container/permissions'
import { $toastUtils } from './toastUtils'
import { refusalWords as words } from './words'

/** What was refused for good can be granted in the phone's settings only. */
export async function offerSettings() {
  if (await $toastUtils.questionAsync(words.text, words.title, words.confirm)) permissions.openSettings()
}
