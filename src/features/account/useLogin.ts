/*
 * Signs a member in, either with a password or with an account from thirdLogins. Both ways end
 * alike: the server answers with a token, and signIn takes it together with the page. A password
 * form has to pass faultOf first, while the other way needs only the agreement.
 */
import { computed, reactive } from 'vue'
import { loginApi, thirdLoginApi } from '@/api/auth'
import { globalData } from '@/common/globalData'
import { i18n } from '@/common/i18n'
import { signIn } from '@/shared/member/session'
import { $toastUtils } from '@/common/toastUtils'
import { isEmail, isPhoneOf, valider } from '@/common/valider'
import { waiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { type CallingCode, ownCallingCode } from '@/shared/proof/callingCodes'
import { thirdLogins } from './thirdLogin'

export interface LoginForm {
  isByPhone: boolean
  callingCode: CallingCode
  /** The phone number without its calling code, or the e-mail address. */
  account: string
  password: string
  isAgreed: boolean
}

/** The first fault of the form; nothing when it can be sent. */
export function faultOf({ isByPhone, callingCode, account, password, isAgreed }: LoginForm) {
  if (!isByPhone && !isEmail(account)) return i18n.inputConMail
  if (isByPhone && !isPhoneOf(callingCode.code, account)) return i18n.inputCorPhone
  // Going by its use here, valider.Empty is true for a password that has been filled in.
  if (!valider.Empty(password)) return i18n.inputPwd
  if (!isAgreed) return i18n.qingxty
}

/** Signing in with a password, or with the account of another company. */
export function useLogin() {
  // The agreement starts out ticked unless globalData.inland is set. There, members have to tick
  // it themselves.
  const form = reactive<LoginForm>({
    isByPhone: true,
    callingCode: ownCallingCode(),
    account: '',
    password: '',
    isAgreed: !globalData.inland,
  })

  const page = usePage()

  const send = waiting(async () => {
    const { data: token } = await loginApi({
      accountName: form.account,
      password: form.password,
      accountNamePrefix: form.isByPhone ? `+${form.callingCode.code}` : '',
    })
    await signIn(token, page)
  })

  const sendThird = waiting(async (maker: keyof typeof thirdLogins) => {
    const person = await thirdLogins[maker]()
    // No account came back, so nothing is sent and the member stays on the page.
    if (!person) return
    const { data: token } = await thirdLoginApi(person)
    await signIn(token, page)
  })

  return {
    form,
    isFilled: computed(() => Boolean(form.account && form.password)),
    submit() {
      // Checked at each tap, since isFilled only tells that something has been typed.
      const fault = faultOf(form)
      return fault ? $toastUtils.tips(fault) : send()
    },
    submitThird: (maker: keyof typeof thirdLogins) =>
      form.isAgreed ? sendThird(maker) : $toastUtils.tips(i18n.qingxty),
  }
}
