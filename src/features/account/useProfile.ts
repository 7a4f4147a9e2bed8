/*
 * Loads the member's record into an editable profile and sends that profile back in one request.
 * Changes of the picture touch only the local copy until save runs. After saving, the member sees
 * either the coins earned or a plain confirmation, and then returns to the page before.
 */
import { reactive } from 'vue'
import { getMemberDetailApi } from '@/api/member'
import { complateInfos } from '@/api/point'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { single, whileWaiting } from '@/common/waiting'
import { onLoad, useTimers } from '@/container/hooks'
import { appConfig } from '@/request/config'
import { refreshMember } from '@/shared/member/session'
import { choosePicture, isRemovalMeant } from '@/shared/upload/uploads'
import { type Profile, profileOf, updateOf } from './profile'
import { showEarned } from './useProfileReward'

/** The member's profile: changed on the page, and saved as a whole. */
export function useProfile() {
  const profile = reactive<Profile>({ interests: [] })
  const { wait } = useTimers()

  const member = useLoaded(async () => {
    // Leads visitors to sign in, which a side request doesn't.
    if (!appConfig.membertoken) await getMemberDetailApi()
    const record = await refreshMember()
    // Copies into the existing object, because the page already holds a reference to it. Without a
    // record the fields stay as they are.
    if (record) Object.assign(profile, profileOf(record))
    return record
  })
  onLoad(() => member.load())

  const save = single(async () => {
    const { data } = await whileWaiting(() => complateInfos(updateOf(profile)))
    if (data?.pointsAwarded === true) showEarned(data.pointAmount)
    else $toastUtils.tips(i18n.setting.saveDataSuccess)
    // Not awaited, so a slow refresh doesn't delay the way back.
    void refreshMember()
    await wait(1000)
    goBack()
  })

  return {
    profile,
    member,
    save,
    async chooseAvatar() {
      const address = await choosePicture('idCard')
      // Without an address, the former picture stays.
      if (address) profile.avatar = address
    },
    async removeAvatar() {
      if (await isRemovalMeant()) profile.avatar = ''
    },
  }
}
