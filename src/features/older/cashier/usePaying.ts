import { ref } from 'vue'
import { waiting } from '@/common/waiting'
import { useBackKey } from '@/container/hooks'

/**
 * Wraps what orders or pays. Whoever left in the middle would not learn what became of it, so the back key waits as the
 * member does.
 */
export function usePaying() {
  const isPaying = ref(false)
  useBackKey(
    () => isPaying.value,
    () => {},
  )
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
