import { reactive } from 'vue'
import { getImgCaptchaNewApi } from '@/api/auth'
import type { ticketType } from './captchaTypes'
import { waiting } from '@/common/waiting'

/** A picture with letters to copy. `PictureCaptchaField` draws it. */
export function usePictureCaptcha(ticket: (typeof ticketType)[keyof typeof ticketType]) {
  const captcha = reactive({
    image: '',
    /** Is sent to the server together with the letters. */
    key: '',
    /** After a failure the old picture stays. */
    load: waiting(async () => {
      const { data } = await getImgCaptchaNewApi({ ticket })
      captcha.image = data?.base64Img ?? ''
      captcha.key = data?.codeKey ?? ''
    }),
  })
  return captcha
}

export type PictureCaptcha = ReturnType<typeof usePictureCaptcha>
