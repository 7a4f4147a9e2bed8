import { reactive } from 'vue'
import { registerApi } from '@/api/auth'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onLoad, useOpener } from '@/container/hooks'
import { pages } from '@/container/pages'
import { Loginok } from '@/shared/member/session'
import { type Profile, updateOf } from './profile'
import { FIRST_STEP, type RegisterParams } from './registration'
import { showEarned } from './useProfileReward'

/** What is proven already belongs to the profile. */
function begin({ registerType, registerValue, registerValuePrefix }: RegisterParams): Profile {
  return registerType === '1'
    ? { mobile: registerValue, mobilePrefix: registerValuePrefix, interests: [] }
    : { email: registerValue, interests: [] }
}

/** The last step into an account: what the newcomer tells about himself. Then there is an account. */
export function useRegistrationProfile() {
  let { handed: registerParams } = useOpener<RegisterParams>()
  const profile = reactive<Profile>(registerParams ? begin(registerParams) : { interests: [] })

  // A reloaded app has forgotten the password.
  onLoad(() => registerParams || pages.relaunch(FIRST_STEP))

  const send = waiting(async () => {
    if (!registerParams) return
    const { data } = await registerApi({ ...registerParams, updateMemberProfileDTO: updateOf(profile) })
    registerParams = undefined // A second tap while the coins show registers nobody.
    if (!data?.token) return void pages.relaunch('/member/user/login')
    if (data.receivedPoints !== true) return Loginok(data.token)
    showEarned(data.pointAmount)
    setTimeout(() => Loginok(data.token), 1000)
  })

  return { profile, save: () => (profile.mobile ? send() : $toastUtils.tips(i18n.setting.phoneEmpty)) }
}
