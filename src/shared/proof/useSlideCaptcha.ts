import { reactive, ref, shallowRef } from 'vue'
import { getSlideCaptchaApi, type SlideCaptcha, verifySlideCaptchaApi } from '@/api/auth'
import { $toastUtils } from '@/common/toastUtils'
import { single, waiting, whileWaiting } from '@/common/waiting'
import { toast } from '@/container/dialogs'
import { SettledFailure } from '@/request/failures'
import { words } from './words'

/** A picture with a gap, and the piece that belongs there. Measures are pixels of the picture. */
export interface Puzzle {
  captchaKey: string
  image: string
  width: number
  height: number
  thumb: string
  /** The position of the piece at the start. */
  thumbX: number
  thumbY: number
  thumbWidth: number
  thumbHeight: number
}

export interface Point {
  x: number
  y: number
}

/** The server may send Base64 without the prefix that makes it an address. */
const asPicture = (base64 = '') =>
  /^(data|https?):/.test(base64) ? base64 : `data:image/png;base64,${base64}`

/** If the server leaves a size out, or sends 0, the usual one is taken. */
const puzzleOf = (sent: SlideCaptcha): Puzzle => ({
  captchaKey: sent.captchaKey,
  image: asPicture(sent.masterImageBase64),
  width: sent.masterWidth || 300,
  height: sent.masterHeight || 220,
  thumb: asPicture(sent.thumbImageBase64),
  thumbX: sent.displayX || 20,
  thumbY: sent.displayY || 20,
  thumbWidth: sent.thumbWidth || 80,
  thumbHeight: sent.thumbHeight || 80,
})

/** The puzzle that members solve before each SMS. `onSolved` gets the key for the request that sends the SMS. */
export function useSlideCaptcha(onSolved: (captchaKey: string) => unknown) {
  const isShown = ref(false)
  const puzzle = shallowRef<Puzzle>()

  async function load() {
    try {
      puzzle.value = puzzleOf((await getSlideCaptchaApi({ type: '6' })).data)
    } catch (cause) {
      $toastUtils.tips(words.puzzleLost)
      throw new SettledFailure('No puzzle', { cause })
    }
  }
  const loading = () => words.puzzleLoading

  /** Answers what was wrong. A puzzle can be used once, so a new one is loaded then. */
  async function tryAt({ x, y }: Point, putBack: () => void): Promise<string | undefined> {
    const { captchaKey } = puzzle.value!
    try {
      await verifySlideCaptchaApi({ type: '6', captchaKey, captchaX1: x, captchaY1: y })
    } catch (error) {
      putBack()
      await load()
      return (error instanceof Error && error.message) || words.puzzleMissed
    }
  }

  return reactive({
    isShown,
    puzzle,
    open: waiting(async () => {
      await load()
      isShown.value = true
    }, loading),
    refresh: waiting(load, loading),
    close: () => (isShown.value = false),

    check: single(async (point: Point, putBack: () => void) => {
      const { captchaKey } = puzzle.value!
      const complaint = await whileWaiting(() => tryAt(point, putBack))
      // The server's message has been shown already, but under the indicator. Without a mask, since the next try may
      // begin at once.
      if (complaint) return toast(complaint, { milliseconds: 2000 })
      isShown.value = false
      await onSolved(captchaKey)
    }),
  })
}
