/*
 * Drives the form in which a member sets the first payment password. The loaded wallet decides
 * whether the form is open and whether an address must be proved; submitting checks the input,
 * sends it and closes the form.
 */
import { computed, ref, watch } from 'vue'
import { balancePayEnabledApi } from '@/api/wallet'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { messageType } from '@/shared/proof/captchaTypes'
import { usePasswordForm } from './usePasswordForm'
import type { useWallet } from './useWallet'

/**
 * Before members can pay from their balance, they choose a password. Members without an e-mail address prove one too.
 */
export function useOpening(wallet: ReturnType<typeof useWallet>['wallet']) {
  const request = usePasswordForm(messageType.enableBalancePay)
  const isOpening = ref(false)
  const hasEmail = computed(() => Boolean(wallet.value?.email))
  watch(
    () => wallet.value,
    info => {
      // While there is no wallet data the flag keeps its last value.
      if (info) isOpening.value = Number(info.balancePayEnabled) !== 1
    },
  )

  const open = waiting(async () => {
    const { email, code, password, password1 } = request.form
    const proof = { email, captchaCode: code, messageType: messageType.enableBalancePay }
    // With a known address `proof` is left out: spreading `false` adds nothing.
    const choice = { password, confirmPassword: password1, ...(!hasEmail.value && proof) }
    await orLookAgain(balancePayEnabledApi(choice), wallet.load)
    // Reached only when the line above doesn't throw, so a failed request leaves the form open.
    isOpening.value = false
    $toastUtils.tips(i18n.successMyMoney)
  })

  return {
    request,
    isOpening,
    hasEmail,
    handleSubmit() {
      // The address is checked before the passwords, and only for members who have none yet.
      const fault = (!hasEmail.value && request.faultOfEmail()) || request.faultOfPassword()
      return fault ? $toastUtils.tips(fault) : open()
    },
  }
}
