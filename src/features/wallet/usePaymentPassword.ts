/*
 * Offers two ways to a new payment password: with the old one and a picture captcha, or with a
 * code sent by e-mail. Both end in `send`, which awaits the answer, shows the success message and
 * goes back to the wallet. The two forms are separate, and `isForgotten` is reset once a request
 * has gone through.
 */
import { reactive, ref } from 'vue'
import type { ApiResult } from '@/api/wrapper'
import { forgetPaymentPasswordApi, updatePaymentPasswordApi, walletInfoApi } from '@/api/wallet'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { orGoOn } from '@/common/lostAnswers'
import { single, waiting, whileWaiting } from '@/common/waiting'
import { onLoad, useTimers } from '@/container/hooks'
import { leaveFor } from '@/common/goBack'
import { messageType, ticketType } from '@/shared/proof/captchaTypes'
import { usePictureCaptcha } from '@/shared/proof/usePictureCaptcha'
import { words } from '@/shared/proof/words'
import { usePasswordForm } from './usePasswordForm'

const WALLET = '/dedidi/member/wallet/index'

/** Changes the payment password, for members who know the old one, or who can receive a code by e-mail. */
export function usePaymentPassword() {
  const { after, wait } = useTimers()
  const form = reactive({ oldPassword: '', newPassword: '', confirmPassword: '', imageCaptcha: '' })
  const captcha = usePictureCaptcha(ticketType.updatePaymentPassword)
  const reset = usePasswordForm(messageType.forgetPaymentPasswordEmail)
  const isForgotten = ref(false)

  // The address for the code comes from the wallet; without one the field becomes empty.
  const getWalletData = waiting(
    async () => void (reset.form.email = (await walletInfoApi()).data?.email ?? ''),
  )
  // `finally` loads the picture even when the wallet request fails, since changing by the old
  // password doesn't need the address.
  onLoad(() => getWalletData().finally(captcha.load))

  // Takes a function, so the request starts only inside `whileWaiting`.
  const send = single(async (set: () => Promise<ApiResult>) => {
    const reply = await whileWaiting(() => orGoOn(set(), words.mayHold))
    isForgotten.value = false
    // Without a reply no success is claimed, but the page is still left.
    if (reply) $toastUtils.success(reply.message || i18n.modiSucc)
    await wait(1300) // until the message has faded
    leaveFor(WALLET)
  })

  // After a failure a new picture is loaded one second later; the error is thrown on so that
  // callers still learn of it.
  const change = () =>
    send(() => updatePaymentPasswordApi({ ...form, imageCaptchaKey: captcha.key })).catch(error => {
      after(1000, captcha.load)
      throw error
    })

  const renew = () => {
    const { email, code, password, password1 } = reset.form
    return send(() =>
      forgetPaymentPasswordApi({
        newPassword: password,
        confirmPassword: password1,
        sendTarget: email,
        captchaCode: code,
        messageType: messageType.forgetPaymentPasswordEmail,
      }),
    )
  }

  return {
    form,
    captcha,
    reset,
    isForgotten,
    submit: () => (form.newPassword === form.confirmPassword ? change() : $toastUtils.tips(i18n.erroPwd)),
    handleSubmit() {
      const fault = reset.faultOfPassword()
      return fault ? $toastUtils.tips(fault) : renew()
    },
  }
}
