import { computed, ref, shallowReactive, shallowRef } from 'vue'
import { type CartChange, type CartContents, type CartLine, updateCartApi } from '@/api/memberCart'
import type { ApiResult } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { ExpiredLogin } from '@/request/failures'
import { isOvertaken, keepUnchanged, withChange } from './cart'

type ListName = 'siteProductVOS' | 'buyForMeProductVOS'

/**
 * The cart as the server last sent it, together with the member's changes since then. Calls are sent one after the
 * other, so an older cart can't replace a newer one. A refused change is simply dropped.
 */
export function useServerCart(list: () => ListName, isShown: (line: CartLine) => boolean = () => true) {
  const data = shallowRef<CartContents>()
  const changes = shallowReactive(new Map<CartChange, Promise<void>>())
  const hasFailed = ref(false)
  let lastCall = Promise.resolve()
  let view = 0

  const all = computed(() => [...changes.keys()].reduce<CartLine[]>(withChange, data.value?.[list()] ?? []))
  const lines = computed(() => all.value.filter(isShown))

  function write(contents: CartContents | null) {
    const before = { ...data.value, [list()]: all.value }
    const kept = (name: ListName) => keepUnchanged(before[name] ?? [], listOf(contents?.[name]))
    data.value = {
      ...(contents as CartContents),
      siteProductVOS: kept('siteProductVOS'),
      buyForMeProductVOS: kept('buyForMeProductVOS'),
    }
  }

  /** Shows the cart from the answer, unless another view has been chosen meanwhile. */
  async function send(call: () => Promise<ApiResult<CartContents>> | undefined) {
    const asked = view
    const shown = lastCall.then(call).then(answer => {
      if (answer && asked === view) write(answer.data)
    })
    lastCall = shown.catch(error => {
      hasFailed.value = asked === view && !(error instanceof ExpiredLogin)
    })
    await shown
  }

  function clear() {
    view++
    data.value = undefined
    hasFailed.value = false
    changes.clear()
  }

  return {
    data,
    lines,
    /** Whether a call for what is shown now has failed. */
    hasFailed,
    send,
    /** Whether the sums are older than the last change. */
    isChanging: computed(() => changes.size > 0),

    /** Shows a change at once; the server's cart follows. */
    async change(change: CartChange) {
      const later = () => {
        const all = [...changes.keys()]
        return all.slice(all.indexOf(change) + 1)
      }
      const saved = send(() => (isOvertaken(change, later()) ? undefined : updateCartApi(change)))
      changes.set(change, saved)
      try {
        await saved
      } finally {
        changes.delete(change)
      }
    },

    /** Resolves when the server has taken every change so far, and rejects when it refuses one. */
    settled: () => Promise.all(changes.values()),

    /** Forgets the cart on the screen, because another tab or site is chosen. */
    clear,

    /** Forgets it, because it may be wrong now. */
    lose() {
      clear()
      hasFailed.value = true
    },
  }
}
