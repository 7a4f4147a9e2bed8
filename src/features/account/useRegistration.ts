import { computed, reactive, ref } from 'vue'
import { checkCaptchaCodeApi, sendCaptchaApi } from '@/api/auth'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { isEmail } from '@/common/valider'
import { waiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { type CallingCode, ownCallingCode } from '@/shared/proof/callingCodes'
import { useCodeRequest } from '@/shared/proof/useCodeRequest'
import type { Profile } from './profile'
import { type FirstStep, PASSWORD_STEP, type Proven } from './registration'

export interface RegistrationForm {
  way: 'phone' | 'email'
  callingCode: CallingCode
  /** The phone number without its calling code, or the e-mail address. */
  AccountName: string
  VerifyCode: string
  isAgreed: boolean
}

/** The first fault of the form. Only the server checks a phone number. */
function faultOf({ way, AccountName, VerifyCode, isAgreed }: RegistrationForm) {
  if (way === 'email' && !isEmail(AccountName)) return i18n.inputConMail
  if (!/^\d{6}$/.test(VerifyCode)) return i18n.v2.address3
  if (!isAgreed) return i18n.qingxty
}

/** The first step of the registration: a phone number or an e-mail address, proven by a code. */
export function useRegistration() {
  /** From a friend's link. */
  const { code: inviteCode = '' } = usePage().query
  const form = reactive<RegistrationForm>({
    way: 'phone',
    callingCode: ownCallingCode(),
    AccountName: '',
    VerifyCode: '',
    isAgreed: false,
  })

  const profile: Profile = { interests: [] }

  /** The member tried to go on without the tick. */
  const notAgree = ref(false)

  const proven = computed<Proven>(() =>
    form.way === 'phone'
      ? {
          registerType: '1',
          registerValue: form.AccountName,
          registerValuePrefix: `+${form.callingCode.code}`,
        }
      : { registerType: '2', registerValue: form.AccountName, registerValuePrefix: '' },
  )

  function findFault() {
    if (form.way === 'email') return isEmail(form.AccountName) ? undefined : i18n.inputConMail
    if (!form.AccountName) return i18n.inputCorPhone
  }

  const codeRequest = useCodeRequest({
    seconds: 60,
    findFault,
    tellFault: fault => $toastUtils.notice(fault),
    isBySms: () => form.way === 'phone',
    send: captchaKey =>
      sendCaptchaApi({
        sendType: proven.value.registerType,
        sendTarget: form.AccountName,
        sendTargetPrefix: proven.value.registerValuePrefix,
        captchaKey,
      }),
  })

  const send = waiting(async () => {
    const account = proven.value
    await checkCaptchaCodeApi({
      sendTarget: account.registerValuePrefix + account.registerValue,
      captchaCode: form.VerifyCode,
    })
    pages.push(PASSWORD_STEP, {}, { hand: { proven: account, inviteCode, profile } satisfies FirstStep })
  })

  return {
    form,
    codeRequest,
    isFilled: computed(() => Boolean(form.AccountName && form.VerifyCode)),
    /** The other way begins with empty fields, and may ask for a code at once. */
    clear() {
      Object.assign(form, { AccountName: '', VerifyCode: '' })
      for (const name of ['mobile', 'mobilePrefix', 'mobileCode', 'email', 'emailCode'] as const)
        delete profile[name]
      codeRequest.reset()
    },
    notAgree,
    submit() {
      const fault = faultOf(form)
      notAgree.value = fault === i18n.qingxty
      return fault ? $toastUtils.tips(fault) : send()
    },
  }
}
