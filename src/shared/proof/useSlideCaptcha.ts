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
  /** Where the piece lies at first. */
  thumbX: number
  thumbY: number
  thumbWidth: number
  thumbHeight: number
}

export interface Point {
  x: number
  y: number
}

/** The server may leave out what makes Base64 an address. */
const asPicture = (base64 = '') =>
  /^(data|https?):/.test(base64) ? base64 : `data:image/png;base64,${base64}`

/** Measures that the server leaves out, or sends as 0, have usual values. */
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

/**
 * The puzzle that stands before every SMS. `onSolved` gets the key that the request for the SMS has to carry.
 */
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

  /** Answers what was wrong. A puzzle serves for one try, so there is another one then. */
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
      // The server's message was shown at once, but under the indicator. It masks nothing: the next try may begin.
      if (complaint) return toast(complaint, { milliseconds: 2000 })
      isShown.value = false
      await onSolved(captchaKey)
    }),
  })
}
