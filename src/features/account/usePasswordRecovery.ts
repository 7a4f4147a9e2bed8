/*
 * Sets a new password with a code sent to the phone number or e-mail address of the account. The
 * code request checks only the target, because the other fields are still empty at that point.
 * Submitting checks the whole form, sends the change and then leads to the login page. Both
 * requests take their message type from the same table, so the code and the change belong to the
 * same way.
 */
import { computed, reactive } from 'vue'
import { forgetUpdatePasswordApi, sendEmailOrSMSApi } from '@/api/member'
import { messageType } from '@/shared/proof/captchaTypes'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { isEmail, valider } from '@/common/valider'
import { orGoOn } from '@/common/lostAnswers'
import { single, whileWaiting } from '@/common/waiting'
import { type CallingCode, ownCallingCode } from '@/shared/proof/callingCodes'
import { useCodeRequest } from '@/shared/proof/useCodeRequest'
import { words } from '@/shared/proof/words'
import { useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'

export interface RecoveryForm {
  way: 'phone' | 'email'
  callingCode: CallingCode
  /** The phone number without its calling code, or the e-mail address. */
  target: string
  captchaCode: string
  newPassword: string
  confirmPassword: string
}

const scenes = { phone: messageType.forgetPasswordSms, email: messageType.forgetPasswordEmail }

/** Unlike at the login, the same rule is used for the numbers of all countries. */
function faultOfTarget({ way, target }: RecoveryForm) {
  if (way === 'email' && !isEmail(target)) return i18n.inputConMail
  if (way === 'phone' && !valider.Mobile(target)) return i18n.inputCorPhone
}

/** The first fault of the form; nothing when it can be sent. */
export function faultOf(form: RecoveryForm) {
  // The target comes first, so a wrong number is reported even when the code and the passwords are
  // missing too.
  const fault = faultOfTarget(form)
  if (fault) return fault
  if (!form.captchaCode) return i18n.v2.address2
  if (!form.newPassword) return i18n.inputPwd
  if (form.newPassword !== form.confirmPassword) return i18n.erroPwd
}

/**
 * Leaves out way and callingCode on purpose: clear copies this over the form, and the chosen way
 * and country have to survive that.
 */
const blank = { target: '', captchaCode: '', newPassword: '', confirmPassword: '' }

/** A new password, for people who can receive a code at the number or address of the account. */
export function usePasswordRecovery() {
  const form = reactive<RecoveryForm>({ way: 'phone', callingCode: ownCallingCode(), ...blank })
  const { wait } = useTimers()
  const prefix = () => `+${form.callingCode.code}`

  const codeRequest = useCodeRequest({
    seconds: 30,
    saysToWait: true,
    // An empty field gets its own message. Otherwise, someone who has typed nothing would be told
    // that the number is wrong.
    findFault: () => (form.target ? faultOfTarget(form) : i18n.inputPhoneEmail),
    // Tests the target again to tell the two cases apart: a notice for a mistyped target, a brief
    // tip for an empty one.
    tellFault: fault => (form.target ? $toastUtils.notice(fault) : $toastUtils.tips(fault)),
    isBySms: () => form.way === 'phone',
    send: captchaKey =>
      sendEmailOrSMSApi({
        messageType: scenes[form.way],
        sendTarget: form.target,
        sendTargetPrefix: form.way === 'phone' ? prefix() : '',
        captchaKey,
      }),
  })

  const change = () =>
    forgetUpdatePasswordApi({
      messageType: scenes[form.way],
      sendTarget: form.target,
      sendTargetPrefix: prefix(),
      captchaKey: codeRequest.captcha.puzzle?.captchaKey ?? '',
      captchaCode: form.captchaCode,
      newPassword: form.newPassword,
      confirmPassword: form.confirmPassword,
    })
  const send = single(async () => {
    // Without a truthy answer only the success message is left out; the way to the login page
    // stays the same. A rejected request ends the function here, and the form stays open.
    if (await whileWaiting(() => orGoOn(change(), words.mayHold))) $toastUtils.tips(i18n.modiSucc)
    // Leaves time to read the message before the page changes.
    await wait(1500)
    pages.replace('/member/user/login')
  })

  return {
    form,
    codeRequest,
    isFilled: computed(() =>
      Boolean(form.target && form.captchaCode && form.newPassword && form.confirmPassword),
    ),
    /** The other way begins with empty fields. */
    clear: () => Object.assign(form, blank),
    submit() {
      const fault = faultOf(form)
      return fault ? $toastUtils.tips(fault) : send()
    },
  }
}
