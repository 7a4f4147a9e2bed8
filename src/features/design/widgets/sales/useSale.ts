import { computed, ref, watch } from 'vue'
import type { DesignItem } from '../../design'
import { useNow } from '../../promotion'
import { hasBegun, readSlots, slotsOver, timeLeft } from './slots'

/** One list of products for each slot. */
export type Sale = DesignItem<{ prolist: unknown[] }>

/** A sale with several slots, of which the first two can be opened. */
export function useSale(item: () => Sale, firstChoice: number = 1) {
  const now = useNow()
  const all = computed(() => readSlots(item().cont.prolist))
  const over = computed(() => slotsOver(all.value, now.value))
  const slots = computed(() => all.value.slice(over.value))

  /** 1 or 2: the slot whose products are shown. */
  const chosen = ref(firstChoice === 2 && slots.value.length > 1 ? 2 : 1)
  watch(over, () => (chosen.value = 1))
  const shown = computed(() => slots.value[chosen.value - 1])

  return {
    now,
    slots,
    chosen,
    /** Whether there was a sale, and its last slot has ended. */
    hasEnded: computed(() => all.value.length > 0 && !slots.value.length),
    /** Whether the first slot is still to come. */
    isWaiting: computed(() => Boolean(slots.value[0] && !hasBegun(slots.value[0], now.value))),
    left: computed(() => (slots.value[0] ? timeLeft(slots.value[0], now.value) : undefined)),
    goods: computed(() => shown.value?.goods ?? []),
    /** Whether the goods on the screen can be bought now. */
    isOpen: computed(() => Boolean(shown.value && hasBegun(shown.value, now.value))),
  }
}
