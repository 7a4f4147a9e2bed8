import { computed, onBeforeUnmount, onMounted, ref, type TemplateRef, watch } from 'vue'
import type { CartLine } from '@/api/memberCart'
import { cutList } from '@/shared/goods/cutList'
import { inTurn, whenNear } from '@/container/view'
import { buildGroups, firstLines } from './cart'

/** The number of lines that are added when the member comes near the end. */
const LINES_AHEAD = 8
const GROUPS_A_BLOCK = 8

/**
 * Draws only the part of a long cart that the member has reached, and no faster than the phone can. The element marks
 * the end of that part. The groups are in blocks, and blocks outside the screen aren't drawn.
 */
export function useDrawnGroups(lines: () => CartLine[], end: TemplateRef<Element>) {
  const drawn = ref(0)
  const all = computed(() => buildGroups(lines()))
  const isComplete = computed(() => drawn.value >= lines().length)

  let stopWaiting = () => {}
  function drawWhenNear() {
    stopWaiting()
    if (isComplete.value || !end.value) return
    stopWaiting = whenNear(end.value, () => {
      for (let line = 0; line < LINES_AHEAD; line++) inTurn(() => drawn.value++)
      inTurn(drawWhenNear)
    })
  }
  onMounted(drawWhenNear)
  watch(isComplete, drawWhenNear, { flush: 'post' })
  onBeforeUnmount(() => stopWaiting())

  return computed(() => cutList(firstLines(all.value, drawn.value), GROUPS_A_BLOCK))
}
