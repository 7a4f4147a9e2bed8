/*
 * Binds a phone number to the signed-in member, proven by a code. The code request and the
 * submission share findFault and target, so both judge and send the number in the same way. After
 * a successful binding the member is led to the home tab.
 */
import { computed, reactive, ref } from 'vue'
import { bindPhoneNumberApi, sendEmailOrSMSApi } from '@/api/member'
import { messageType } from '@/shared/proof/captchaTypes'
import { i18n } from '@/common/i18n'
import { logOut, refreshMember } from '@/shared/member/session'
import { $toastUtils } from '@/common/toastUtils'
import { isPhoneOf } from '@/common/valider'
import { orFind } from '@/common/lostAnswers'
import { single, whileWaiting } from '@/common/waiting'
import { ownCallingCode } from '@/shared/proof/callingCodes'
import { useCodeRequest } from '@/shared/proof/useCodeRequest'
import { useHeldBack, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'

const HOME = '/dedidi/pages/dindex'

/** Members without a phone number must enter one here, or log out. */
export function usePhoneBinding() {
  const form = reactive({ callingCode: ownCallingCode(), phone: '', code: '' })
  const { wait } = useTimers()
  // A function, so that each request reads the number as it is at that moment.
  const target = () => ({ sendTarget: form.phone, sendTargetPrefix: `+${form.callingCode.code}` })

  function findFault() {
    if (!form.phone) return i18n.inputPhone
    if (!isPhoneOf(form.callingCode.code, form.phone)) return i18n.inputCorPhone
  }

  const codeRequest = useCodeRequest({
    seconds: 60,
    saysToWait: true,
    findFault,
    send: captchaKey => sendEmailOrSMSApi({ messageType: messageType.bindMobile, ...target(), captchaKey }),
  })

  const bind = () => bindPhoneNumberApi({ verificationCode: form.code, ...target() })
  // The fallback for orFind: it fetches the member anew and takes a mobile number in the record as
  // proof that the binding went through.
  const isBound = async () => Boolean((await refreshMember())?.mobile)
  const isBinding = ref(false)
  useHeldBack(() => isBinding.value)
  const send = single(async () => {
    isBinding.value = true
    // The flag is lowered after a failure too. Otherwise useHeldBack would go on seeing a binding
    // under way, and the member couldn't try again normally.
    await whileWaiting(() => orFind(bind(), isBound)).finally(() => (isBinding.value = false))
    $toastUtils.tips(i18n.v2.bindMobile4)
    await wait(1500)
    pages.switchTab(HOME)
  })

  return {
    form,
    codeRequest,
    isFilled: computed(() => Boolean(form.phone && form.code)),
    submit() {
      const fault = findFault()
      return fault ? $toastUtils.tips(fault) : send()
    },
    logOut,
  }
}
