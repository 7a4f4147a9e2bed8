import { reactive } from 'vue'
import { sendEmailOrSMSApi } from '@/api/member'
import { i18n } from '@/common/i18n'
import { isEmail } from '@/common/valider'
import type { MessageType } from '@/shared/proof/captchaTypes'
import { useCodeRequest } from '@/shared/proof/useCodeRequest'

/** A first or a new payment password, with a code that proves the member's address. It stays on its page. */
export function usePasswordForm(messageType: MessageType) {
  const form = reactive({ email: '', code: '', password: '', password1: '' })
  const faultOfEmail = () => (isEmail(form.email) ? undefined : i18n.inputConMail)
  return {
    form,
    codeRequest: useCodeRequest({
      seconds: 60,
      saysToWait: true,
      findFault: faultOfEmail,
      isBySms: () => false,
      send: () => sendEmailOrSMSApi({ messageType, sendTarget: form.email }),
    }),
    faultOfEmail,
    /** The server checks the length. */
    faultOfPassword() {
      if (!form.password) return i18n.inputZfPwd
      if (form.password !== form.password1) return i18n.erroPwd
    },
  }
}

export type PasswordForm = ReturnType<typeof usePasswordForm>
