import type { TemplateRef } from 'vue'
import { useTimers } from '@/container/hooks'
import { isStill } from '@/container/motion'

const FEW_SECONDS = 5000

/**
 * Scrolls a sideways row by one entry every few seconds, and from its end back to its start. Stops while a finger
 * touches it.
 */
export function useTurning(row: TemplateRef<HTMLElement>) {
  if (isStill) return
  useTimers().every(FEW_SECONDS, () => {
    const element = row.value
    const [entry, next] = element?.children ?? []
    if (!entry || !next || element!.matches(':active')) return
    const { scrollLeft, scrollWidth, clientWidth } = element!
    const step = next.getBoundingClientRect().left - entry.getBoundingClientRect().left
    const isAtEnd = scrollLeft + clientWidth > scrollWidth - 2
    element!.scrollTo({ left: isAtEnd ? 0 : scrollLeft + step, behavior: 'smooth' })
  })
}
