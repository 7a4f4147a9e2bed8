import { computed, reactive } from 'vue'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { onLoad, useOpener } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { type FirstStep, type LastStep, PROFILE_STEP } from './registration'

const blank = { password: '', password1: '', inviteCode: '' }

/** The first fault of the form. */
function faultOf({ password, password1 }: typeof blank) {
  if (!password) return i18n.inputPwd
  if (password.length < 6 || password.length > 20) return i18n.pwdRange
  if (password !== password1) return i18n.erroPwd
}

/** The second step of the registration: the password, and the invitation code. */
export function useRegistrationPassword() {
  const { handed: first } = useOpener<FirstStep>()
  const form = reactive({ ...blank, inviteCode: first?.inviteCode ?? '' })
  // After a reload, the proven number or address is gone.
  onLoad(() => first || goBack())

  return {
    form,
    isFilled: computed(() => Boolean(form.password && form.password1)),
    submit() {
      const fault = faultOf(form)
      if (fault) return $toastUtils.tips(fault)
      if (!first) return
      const { password, inviteCode } = form
      const areaId = Number(appConfig.currency) || 0
      const account = { ...first.proven, password, inviteCode, areaId }
      pages.push(PROFILE_STEP, {}, { hand: { account, profile: first.profile } satisfies LastStep })
    },
  }
}
