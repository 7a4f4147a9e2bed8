import { reactive, ref } from 'vue'
import { forgetPaymentPasswordApi, updatePaymentPasswordApi, walletInfoApi } from '@/api/wallet'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onLoad, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { messageType, ticketType } from '@/shared/proof/captchaTypes'
import { usePictureCaptcha } from '@/shared/proof/usePictureCaptcha'
import { usePasswordForm } from './usePasswordForm'

const WALLET = '/dedidi/member/wallet/index'

/** The wallet takes the place of this page; where it lies below already, the way there is back. */
const toWallet = () => (pages.all.at(-2)?.route.path === WALLET ? pages.back() : pages.replace(WALLET))

/** Another payment password: for who knows the old one, or for who can receive a code at his address. */
export function usePaymentPassword() {
  const { after } = useTimers()
  const form = reactive({ oldPassword: '', newPassword: '', confirmPassword: '', imageCaptcha: '' })
  const captcha = usePictureCaptcha(ticketType.updatePaymentPassword)
  const reset = usePasswordForm(messageType.forgetPaymentPasswordEmail)
  const isForgotten = ref(false)

  const getWalletData = waiting(
    async () => void (reset.form.email = (await walletInfoApi()).data?.email ?? ''),
  )
  onLoad(() => getWalletData().finally(captcha.load))

  function leave(message: string) {
    $toastUtils.tips(message || i18n.modiSucc)
    after(1000, toWallet)
  }

  const change = waiting(async () => {
    try {
      leave((await updatePaymentPasswordApi({ ...form, imageCaptchaKey: captcha.key })).message)
    } catch (error) {
      after(1000, captcha.load)
      throw error
    }
  })

  const renew = waiting(async () => {
    const { email, code, password, password1 } = reset.form
    const { message } = await forgetPaymentPasswordApi({
      newPassword: password,
      confirmPassword: password1,
      sendTarget: email,
      captchaCode: code,
      messageType: messageType.forgetPaymentPasswordEmail,
    })
    isForgotten.value = false
    leave(message)
  })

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
