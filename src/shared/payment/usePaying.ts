import { ref } from 'vue'
import { waiting } from '@/common/waiting'
import { useHeldBack } from '@/container/hooks'

/**
 * Wraps an action that orders or pays. Meanwhile the back key does nothing. Pages that need to know whether it runs
 * pass `isPaying`.
 */
export function usePaying(isPaying = ref(false)) {
  useHeldBack(() => isPaying.value)
  return <Values extends unknown[]>(action: (...values: Values) => unknown, label?: () => string) =>
    waiting(async (...values: Values) => {
      isPaying.value = true
      try {
        await action(...values)
      } finally {
        isPaying.value = false
      }
    }, label)
}
