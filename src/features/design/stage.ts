import { inject, type InjectionKey, provide, type Ref, ref } from 'vue'
import { onPageScroll, usePage } from '@/container/hooks'

/** What the widgets of a designed page share with it and with one another. */
export interface Stage {
  /** How far the page has been scrolled, in pixels. */
  scrollTop: Readonly<Ref<number>>
  /** Brings the page back to its top. */
  rise: () => void
  /** Each change makes every lottery wheel of the page draw once. */
  startLottery: Ref<boolean>
  /** Each change tells that a wheel has used up a draw. */
  updateLotteryNum: Ref<boolean>
}

const stageKey: InjectionKey<Stage> = Symbol('stage')

export function provideStage(onRise: () => void) {
  const page = usePage()
  const scrollTop = ref(0)
  onPageScroll(top => (scrollTop.value = top))
  provide(stageKey, {
    scrollTop,
    rise() {
      page.scroller?.scrollTo({ top: 0, behavior: 'smooth' })
      onRise()
    },
    startLottery: ref(false),
    updateLotteryNum: ref(false),
  })
}

export const useStage = () => inject(stageKey)!
