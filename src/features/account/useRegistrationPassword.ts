import { computed, reactive } from 'vue'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { onLoad, useOpener } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { type FirstStep, PROFILE_STEP, type RegisterParams } from './registration'

const blank = { password: '', password1: '', inviteCode: '' }

/** What the newcomer is told to mend first. */
function faultOf({ password, password1 }: typeof blank) {
  if (!password) return i18n.inputPwd
  if (password.length < 6 || password.length > 20) return i18n.pwdRange
  if (password !== password1) return i18n.erroPwd
}

/** The second step into an account: the password, and the code of who has invited the newcomer. */
export function useRegistrationPassword() {
  const { handed: proven } = useOpener<FirstStep>()
  const form = reactive({ ...blank, inviteCode: proven?.inviteCode ?? '' })
  // A reloaded app has forgotten what was proven.
  onLoad(() => proven || goBack())

  return {
    form,
    isFilled: computed(() => Boolean(form.password && form.password1)),
    submit() {
      const fault = faultOf(form)
      if (fault) return $toastUtils.tips(fault)
      if (!proven) return
      const { password, inviteCode } = form
      const areaId = Number(appConfig.currency) || 0
      const registerParams: RegisterParams = { ...proven, password, inviteCode, areaId }
      pages.push(PROFILE_STEP, {}, { hand: registerParams })
    },
  }
}
