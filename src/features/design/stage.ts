import { inject, type InjectionKey, provide, type Ref, ref } from 'vue'
import { onPageScroll } from '@/container/hooks'

/** What the widgets of a designed page share with it and with one another. */
export interface Stage {
  /** How far the page has been scrolled, in pixels; always 0 where what floats stands still. */
  scrollTop: Readonly<Ref<number>>
  /** Tells that a widget has brought the page back to its top. */
  tellRisen: () => void
  /** Tells that a sale which fills the screen has ended. */
  tellOver: () => void
  /** Each change makes every lottery wheel of the page draw once. */
  startLottery: Ref<boolean>
  /** Each change tells that a wheel has used up a draw. */
  updateLotteryNum: Ref<boolean>
}

const stageKey: InjectionKey<Stage> = Symbol('stage')

export function provideStage(followsScroll: boolean, tell: Pick<Stage, 'tellRisen' | 'tellOver'>) {
  const scrollTop = ref(0)
  if (followsScroll) onPageScroll(top => (scrollTop.value = top))
  provide(stageKey, {
    scrollTop,
    ...tell,
    startLottery: ref(false),
    updateLotteryNum: ref(false),
  })
}

export const useStage = () => inject(stageKey)!
