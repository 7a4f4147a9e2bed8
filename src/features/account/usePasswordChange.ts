import { reactive } from 'vue'
import { updatePasswordApi } from '@/api/member'
import { ticketType } from '@/shared/proof/captchaTypes'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { orGoOn } from '@/common/lostAnswers'
import { single, whileWaiting } from '@/common/waiting'
import { usePictureCaptcha } from '@/shared/proof/usePictureCaptcha'
import { words } from '@/shared/proof/words'
import { onLoad, useTimers } from '@/container/hooks'

const blank = { oldPassword: '', newPassword: '', confirmPassword: '', imageCaptcha: '' }

/** The first fault of the form. Only the server can check the old password. */
export function faultOf({ newPassword, confirmPassword, imageCaptcha }: typeof blank) {
  if (newPassword.length < 6 || newPassword.length > 20) return i18n.pwdRange
  if (newPassword !== confirmPassword) return i18n.diffPass
  if (!imageCaptcha) return i18n.inputImgCode
}

/** A new password for members who know the old one. They stay signed in, and on the page. */
export function usePasswordChange() {
  const form = reactive({ ...blank })
  const captcha = usePictureCaptcha(ticketType.updatePassword)
  const { wait } = useTimers()
  onLoad(captcha.load)

  const send = single(async () => {
    const change = () => updatePasswordApi({ ...form, imageCaptchaKey: captcha.key })
    if (await whileWaiting(() => orGoOn(change(), words.mayHold))) $toastUtils.success(i18n.modiSucc)
    await wait(1500)
    Object.assign(form, blank)
    await captcha.load()
  })

  return {
    form,
    captcha,
    submit() {
      const fault = faultOf(form)
      return fault ? $toastUtils.notice(fault) : send()
    },
  }
}
