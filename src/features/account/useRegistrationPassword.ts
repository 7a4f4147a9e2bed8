import { computed, reactive } from 'vue'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { onLoad, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import type { Query } from '@/container/route'
import { appConfig } from '@/request/config'
import { FIRST_STEP, PROFILE_STEP, type Proven, type RegisterParams } from './registration'

const blank = { password: '', password1: '', inviteCode: '' }

/** What the newcomer is told to mend first. */
export function faultOf({ password, password1 }: typeof blank) {
  if (!password) return i18n.inputPwd
  if (password.length < 6 || password.length > 20) return i18n.pwdRange
  if (password !== password1) return i18n.erroPwd
}

const isProven = (query: Query) => Boolean(query.registerType && query.registerValue)

/** The second step into an account: the password, and the code of who has invited the newcomer. */
export function useRegistrationPassword() {
  const { query } = usePage()
  const form = reactive({ ...blank, inviteCode: query.inviteCode ?? '' })
  onLoad(() => isProven(query) || pages.replace(FIRST_STEP))

  return {
    form,
    isFilled: computed(() => Boolean(form.password && form.password1)),
    submit() {
      const fault = faultOf(form)
      if (fault) return $toastUtils.tips(fault)
      const { registerType, registerValue, registerValuePrefix = '' } = query as Query & Proven
      const registerParams: RegisterParams = {
        password: form.password,
        registerType,
        registerValue,
        registerValuePrefix,
        inviteCode: form.inviteCode,
        areaId: Number(appConfig.currency) || 0,
      }
      pages.push(PROFILE_STEP, {}, { hand: registerParams })
    },
  }
}
