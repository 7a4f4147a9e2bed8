import { computed, shallowReactive } from 'vue'
import { listOf } from '@/common/reading'
import { ExpiredLogin } from '@/request/failures'

/** One page of a list, however the server sent it; `batchOf` reads most replies. */
export interface Batch<Item> {
  items: Item[]
  /** Whether a further page follows. Only this ends a list: a page may well have nothing to show. */
  hasMore: boolean
}

/** So many empty pages in a row end a list after all, or a confused server would be asked without end. */
const EMPTY_PAGES = 5

export type PagingState = 'idle' | 'loading' | 'refreshing' | 'failed' | 'ended'

/**
 * A list that the server gives page by page. A reply of an earlier start is dropped; after a failure the same page can
 * be asked for again.
 */
export function usePaging<Item>(load: (page: number) => Promise<Batch<Item>>) {
  /** One list a page, so that a further page costs the same however long the list has grown. */
  const chunks = shallowReactive<Item[][]>([])
  const own = shallowReactive({ state: 'idle' as PagingState })
  let start = 0

  async function loadPage(state: PagingState, page: number) {
    const mine = start
    own.state = state
    try {
      const { items, hasMore } = await load(page)
      if (mine !== start) return
      if (page === 1) chunks.length = 0
      chunks.push(listOf(items))
      const isBarren = chunks.length >= EMPTY_PAGES && !chunks.slice(-EMPTY_PAGES).flat().length
      own.state = hasMore && !isBarren ? 'idle' : 'ended'
    } catch (error) {
      if (mine !== start) return
      // Where the login is missing nothing has failed: its page follows.
      own.state = error instanceof ExpiredLogin ? 'idle' : 'failed'
      throw error
    }
  }

  const items = computed(() => chunks.flat())

  return {
    chunks,
    get items() {
      return items.value
    },
    get isEmpty() {
      return own.state === 'ended' && !items.value.length
    },
    get state() {
      return own.state
    },

    /** Loads the page after the last one; does nothing while a load runs or after the end. */
    async more() {
      if (own.state === 'idle' || own.state === 'failed') await loadPage('loading', chunks.length + 1)
    },

    /** Starts again at page 1; what is on the screen stays until the answer comes. */
    async refresh() {
      start++
      await loadPage('refreshing', 1)
    },

    /** Empties the list and starts again: for another query. */
    async restart() {
      start++
      chunks.length = 0
      await loadPage('loading', 1)
    },

    /** Takes items off the screen, or puts others in their place, without asking the server. */
    change(edit: (items: Item[]) => Item[]) {
      chunks.forEach((chunk, index) => (chunks[index] = edit(chunk)))
    },
  }
}

export type Paging<Item = unknown> = ReturnType<typeof usePaging<Item>>
