import { reactive } from 'vue'
import { loginApi, registerApi } from '@/api/auth'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { orFind } from '@/common/lostAnswers'
import { waiting } from '@/common/waiting'
import { onLoad, useOpener } from '@/container/hooks'
import { pages } from '@/container/pages'
import { Loginok } from '@/shared/member/session'
import { type Profile, updateOf } from './profile'
import type { LastStep } from './registration'
import { showEarned } from './useProfileReward'

/** The proven number or address is part of the profile. */
function begin({ account, profile }: LastStep): Profile {
  const { registerType, registerValue, registerValuePrefix } = account
  return Object.assign(
    profile,
    registerType === '1'
      ? { mobile: registerValue, mobilePrefix: registerValuePrefix, mobileCode: undefined }
      : { email: registerValue, emailCode: undefined },
  )
}

/** Signs in. That works only if the account has been made. */
async function enter({ registerValue, registerValuePrefix, password }: LastStep['account']) {
  const account = { accountName: registerValue, accountNamePrefix: registerValuePrefix, password }
  const { data: token } = await loginApi(account, 'quiet')
  return { data: { token, receivedPoints: false, pointAmount: 0 } }
}

/** The last step of the registration: the profile. It creates the account. */
export function useRegistrationProfile() {
  const { handed } = useOpener<LastStep>()
  let account = handed?.account
  const profile = reactive<Profile>(handed ? begin(handed) : { interests: [] })

  // After a reload, the password is gone.
  onLoad(() => account || goBack())

  const send = waiting(async () => {
    if (!account) return
    const registration = { ...account, updateMemberProfileDTO: updateOf(profile) }
    const { data } = await orFind(registerApi(registration), () => enter(registration))
    account = undefined // While the coins are shown, a second tap does nothing.
    if (!data?.token) return void pages.relaunch('/member/user/login')
    if (data.receivedPoints !== true) return Loginok(data.token)
    showEarned(data.pointAmount)
    setTimeout(() => Loginok(data.token), 1000)
  })

  return { profile, save: () => (profile.mobile ? send() : $toastUtils.tips(i18n.setting.phoneEmpty)) }
}
