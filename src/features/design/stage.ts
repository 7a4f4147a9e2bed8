import { inject, type InjectionKey, provide, type Ref, ref } from 'vue'
import { onPageScroll } from '@/container/hooks'

/** What the widgets of a designed page share with the page and with each other. */
export interface Stage {
  /** How far the page has been scrolled, in pixels. Always 0 on pages where floating blocks don't move. */
  scrollTop: Readonly<Ref<number>>
  /** Called when a widget has scrolled the page to its top. */
  tellRisen: () => void
  /** Called when a sale that fills the screen has ended. */
  tellOver: () => void
  /** Each change makes every lottery wheel of the page draw once. */
  startLottery: Ref<boolean>
  /** Changes each time a wheel has used up a draw. */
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
