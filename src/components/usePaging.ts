import { computed, shallowReactive } from 'vue'
import { listOf } from '@/common/reading'
import { ExpiredLogin } from '@/request/failures'

/** One page of a list, however the server sent it; `batchOf` reads most replies. */
export interface Batch<Item> {
  items: Item[]
  /** Whether another page follows. Only this ends a list, since a page may be empty. */
  hasMore: boolean
}

/**
 * After so many empty pages in a row the list ends anyway. Otherwise a server with a fault could be asked for ever.
 */
const EMPTY_PAGES = 5

/** So many pages are asked for side by side when a list is loaded anew: one after the other would take too long. */
const AT_ONCE = 6

/** `refused`: the server wants a login first. */
export type PagingState = 'idle' | 'loading' | 'refreshing' | 'failed' | 'refused' | 'ended'

/** Records are told apart by their id. */
const ownId = (item: unknown) => (item as { id?: number | string } | undefined)?.id

/**
 * A list that the server gives page by page. Replies from before a restart are ignored. After a failure the same page
 * can be loaded again.
 */
export function usePaging<Item>(
  load: (page: number) => Promise<Batch<Item>>,
  idOf: (item: Item) => unknown = ownId,
) {
  /** One list for each page, so that adding a page is fast also in a long list. */
  const chunks = shallowReactive<Item[][]>([])
  const own = shallowReactive({ state: 'idle' as PagingState })
  let start = 0
  /** The server's page that came last. */
  let last = 0
  /** The next load begins at page 1: after items were removed, for instance, all later ones have moved up. */
  let isOutdated = false

  const items = computed(() => chunks.flat())

  /** Answers whether more follows. */
  function add(page: number, { items: brought, hasMore }: Batch<Item>) {
    const known = new Set(items.value.map(idOf).filter(Boolean))
    const all = listOf(brought)
    // If entries were added or removed on the server, a page may contain some that are already on the screen.
    const added = all.filter(item => !known.has(idOf(item)))
    chunks.push(added)
    // New entries can push a whole page down. But a server that ignores the page number sends the same page for ever.
    const isBarren = chunks.length >= EMPTY_PAGES && !chunks.slice(-EMPTY_PAGES).flat().length
    last = page
    return hasMore && !isBarren
  }

  /** Loads pages until this one or the end. Page 1 begins the list anew. */
  async function loadPages(state: PagingState, first: number, until: number) {
    const mine = start
    own.state = state
    isOutdated = false
    try {
      const batches: Batch<Item>[] = []
      while (first + batches.length <= until && (batches.at(-1)?.hasMore ?? true)) {
        const next = first + batches.length
        const count = Math.min(AT_ONCE, until - next + 1)
        const brought = await Promise.all(Array.from({ length: count }, (_, index) => load(next + index)))
        if (mine !== start) return
        const end = brought.findIndex(({ hasMore }) => !hasMore)
        batches.push(...(end < 0 ? brought : brought.slice(0, end + 1)))
      }
      if (first === 1) chunks.length = last = 0
      const outcomes = batches.map((batch, index) => add(first + index, batch))
      own.state = outcomes.at(-1) || isOutdated ? 'idle' : 'ended'
    } catch (error) {
      if (mine !== start) return
      isOutdated ||= first === 1
      // A missing login is no failure: the login page opens. Asking again meanwhile would bring the same refusal.
      own.state = error instanceof ExpiredLogin ? 'refused' : 'failed'
      throw error
    }
  }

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
      if (!['idle', 'failed', 'refused'].includes(own.state)) return
      await loadPages('loading', isOutdated ? 1 : last + 1, last + 1)
    },

    /**
     * Fetches what is on the screen again, and keeps it until the answer comes, so that members don't lose their
     * place. At the top of the list, a few pages are enough.
     */
    async refresh(pages = last || 1) {
      start++
      await loadPages('refreshing', 1, pages)
    },

    /** Empties the list and starts again: for another query. */
    async restart() {
      start++
      chunks.length = last = 0
      await loadPages('loading', 1, 1)
    },

    /** Removes or replaces items on the screen without asking the server. */
    change(edit: (items: Item[]) => Item[]) {
      const before = items.value.length
      chunks.forEach((chunk, index) => (chunks[index] = edit(chunk)))
      isOutdated ||= items.value.length < before
    },
  }
}

export type Paging<Item = unknown> = ReturnType<typeof usePaging<Item>>
