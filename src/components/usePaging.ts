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

/** Records are told apart by their id. */
const ownId = (item: unknown) => (item as { id?: number | string } | undefined)?.id

/**
 * A list that the server gives page by page. A reply of an earlier start is dropped; after a failure the same page can
 * be asked for again.
 */
export function usePaging<Item>(
  load: (page: number) => Promise<Batch<Item>>,
  idOf: (item: Item) => unknown = ownId,
) {
  /** One list a page, so that a further page costs the same however long the list has grown. */
  const chunks = shallowReactive<Item[][]>([])
  const own = shallowReactive({ state: 'idle' as PagingState })
  let start = 0
  /** The server's page that came last. */
  let last = 0
  /** The next load begins at page 1: where items were taken off, for instance, all that follow have moved up. */
  let isOutdated = false

  const items = computed(() => chunks.flat())

  /** Answers whether more follows. */
  function add(page: number, { items: brought, hasMore }: Batch<Item>) {
    const known = new Set(items.value.map(idOf).filter(Boolean))
    const all = listOf(brought)
    // Where entries have come or gone on the server, a page brings some that are on the screen already.
    const added = all.filter(item => !known.has(idOf(item)))
    chunks.push(added)
    // A server that heeds no page number would repeat itself without end.
    const isRepeated = page > last && all.length > 0 && !added.length
    const isBarren = chunks.length >= EMPTY_PAGES && !chunks.slice(-EMPTY_PAGES).flat().length
    last = page
    return hasMore && !isRepeated && !isBarren
  }

  /** Loads pages until this one or the end. Page 1 begins the list anew. */
  async function loadPages(state: PagingState, first: number, until: number) {
    const mine = start
    own.state = state
    isOutdated = false
    try {
      const batches: Batch<Item>[] = []
      while (first + batches.length <= until && (batches.at(-1)?.hasMore ?? true)) {
        batches.push(await load(first + batches.length))
        if (mine !== start) return
      }
      if (first === 1) chunks.length = last = 0
      const outcomes = batches.map((batch, index) => add(first + index, batch))
      own.state = outcomes.at(-1) || isOutdated ? 'idle' : 'ended'
    } catch (error) {
      if (mine !== start) return
      isOutdated ||= first === 1
      // Where the login is missing nothing has failed: its page follows.
      own.state = error instanceof ExpiredLogin ? 'idle' : 'failed'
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
      if (own.state !== 'idle' && own.state !== 'failed') return
      await loadPages('loading', isOutdated ? 1 : last + 1, last + 1)
    },

    /**
     * Fetches anew what is on the screen, which stays until the answer comes: whoever has scrolled far keeps their place.
     * For those who stand at the top a few pages will do.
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

    /** Takes items off the screen, or puts others in their place, without asking the server. */
    change(edit: (items: Item[]) => Item[]) {
      const before = items.value.length
      chunks.forEach((chunk, index) => (chunks[index] = edit(chunk)))
      isOutdated ||= items.value.length < before
    },
  }
}

export type Paging<Item = unknown> = ReturnType<typeof usePaging<Item>>
