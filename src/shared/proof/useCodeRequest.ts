import { computed, reactive, ref } from 'vue'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { single, whileWaiting } from '@/common/waiting'
import { toast } from '@/container/dialogs'
import { useTimers } from '@/container/hooks'
import { useSlideCaptcha } from './useSlideCaptcha'

interface Options {
  /** How long the member waits before they can ask for another code. */
  seconds: number
  /** Whether a tap during that time is answered. */
  saysToWait?: boolean
  /** What is wrong with the number or address. */
  findFault: () => string | undefined
  tellFault?: (fault: string) => unknown
  /** An SMS goes out only after a solved puzzle, an e-mail at once. */
  isBySms?: () => boolean
  send: (captchaKey?: string) => Promise<unknown>
}

/** Requests a code that proves a phone number or an e-mail address. `CodeField` draws it. */
export function useCodeRequest({
  seconds,
  saysToWait,
  findFault,
  tellFault = $toastUtils.tips,
  isBySms = () => true,
  send,
}: Options) {
  const { every } = useTimers()
  /** Undefined until the first code has been sent. */
  const secondsLeft = ref<number>()

  let stop = () => {}

  function countDown() {
    let end = Date.now() + seconds * 1000
    secondsLeft.value = seconds
    stop = every(1000, () => {
      // Nobody waits longer because the phone's clock was set back.
      end = Math.min(end, Date.now() + secondsLeft.value! * 1000)
      secondsLeft.value = Math.max(0, Math.round((end - Date.now()) / 1000))
      if (!secondsLeft.value) stop()
    })
  }

  const order = single(async (captchaKey?: string) => {
    await whileWaiting(() => send(captchaKey), i18n.huoquYzm)
    toast(i18n.yzmSon, { milliseconds: 2000 })
    countDown()
  })
  const captcha = useSlideCaptcha(order)

  return reactive({
    captcha,
    label: computed(() => {
      if (secondsLeft.value === undefined) return i18n.getCode
      return secondsLeft.value ? secondsLeft.value + i18n.second : i18n.reacquire
    }),
    ask() {
      if (secondsLeft.value) return saysToWait && $toastUtils.tips(i18n.daoJishi)
      const fault = findFault()
      if (fault) return tellFault(fault)
      return isBySms() ? captcha.open() : order()
    },
    /** A code for another number or address can be requested at once. */
    reset() {
      stop()
      secondsLeft.value = undefined
    },
  })
}

export type CodeRequest = ReturnType<typeof useCodeRequest>
