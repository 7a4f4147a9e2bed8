import { ref } from 'vue'
import { waiting } from '@/common/waiting'
import { useHeldBack } from '@/container/hooks'

/** Wraps what orders or pays: the back key waits as the member does. Pages that want to know of it hand in `isPaying`. */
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
