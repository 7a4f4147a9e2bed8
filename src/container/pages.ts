import { type Component, shallowReactive, shallowRef } from 'vue'
import type { PagePath } from '@/routes'
import { type Query, type QueryValues, readRoute, writeRoute } from './route'

/** A page, or a page with its values. */
export type PageAddress = PagePath | `${PagePath}?${string}`

/** One row of the route table. */
export interface PageRoute {
  path: PagePath
  /** The container draws a navigation bar with it; a page without one draws its own bar. */
  title?: () => string
  isTabBar?: boolean
  /** The page below can be seen through it. */
  isTransparent?: boolean
  /**
   * Whether only the app itself may open the page with these values. The page would trust them, or would be empty
   * because one is missing.
   */
  isInner?: (query: Query) => boolean
  /** Only tests of the stack open pages without one. */
  component?: () => Promise<{ default: Component }>
}

type Moment = 'show' | 'hide' | 'close' | 'pageScroll'

/** A page on the stack. */
export interface Page {
  id: number
  route: PageRoute
  query: Query
  /** The title that the page gave itself at run time. */
  title?: string
  /** False until the page is first seen: after a reload the pages below the top one wait to be built. */
  isSeen: boolean
  /** What the page that opened this one handed over, and the function that takes a record back. */
  handed?: unknown
  reply?: (record: never) => void
  /** Open sheets and dialogs of the page, the newest last; the back key closes them first. */
  sheets: (() => void)[]
  hooks: Record<Moment, Set<(value: never) => unknown>>
  scroller?: HTMLElement
}

/** As the `close` of a sheet it means that the page can't be left now, not even by a long press on the back key. */
export const stay = () => {}

export interface Opening<Reply> {
  /** A record for the opened page, which reads it with `useOpener`. */
  hand?: unknown
  /** Called with each record that the opened page sends back. */
  onReply?: (record: Reply) => void
}

const table = new Map<string, PageRoute>()
const stack = shallowReactive<Page[]>([])
let lastId = 0

/** How the top page was opened. The page stack animates the change accordingly. */
export type Turn = 'push' | 'back' | 'none'
const turn = shallowRef<Turn>('none')

function makePage(route: PageRoute, query: Query, isSeen = true): Page {
  const hooks: Page['hooks'] = { show: new Set(), hide: new Set(), close: new Set(), pageScroll: new Set() }
  return shallowReactive({ id: ++lastId, route, query, isSeen, sheets: shallowReactive([]), hooks })
}

/**
 * Keeps the first `keep` pages, puts others in place of the rest, and calls the hooks of the old and the new top
 * page.
 */
function change(keep: number, opened: Page[], how: Turn) {
  const before = pages.top
  turn.value = how
  const closed = stack.splice(keep, stack.length, ...opened)
  closed.forEach(page => runHooks(page, 'close'))
  const after = pages.top
  if (after) after.isSeen = true
  const shiningThrough = after?.route.isTransparent && stack.at(-2)
  if (shiningThrough) shiningThrough.isSeen = true
  if (before === after) return
  if (before && stack.includes(before)) runHooks(before, 'hide')
  if (after && !opened.includes(after)) runHooks(after, 'show')
}

function find(target: string, values?: QueryValues) {
  const { path, query } = readRoute(target)
  const route = table.get(path)
  return route && { route, query: values ? { ...query, ...readRoute(writeRoute('', values)).query } : query }
}

/**
 * The stack of open pages. Each operation answers whether it opened something: a path outside the route table
 * opens nothing.
 */
export const pages = {
  get all(): readonly Page[] {
    return stack
  },
  get top(): Page | undefined {
    return stack[stack.length - 1]
  },
  get turn(): Turn {
    return turn.value
  },

  /** Opens a page on top. Tab pages are never stacked: they are switched to. */
  push<Reply = unknown>(path: PageAddress, query?: QueryValues, opening: Opening<Reply> = {}): boolean {
    const found = find(path, query)
    if (!found) return false
    if (found.route.isTabBar) return pages.switchTab(path, query)
    const page = makePage(found.route, found.query)
    page.handed = opening.hand
    page.reply = opening.onReply as Page['reply']
    change(stack.length, [page], 'push')
    return true
  },

  /** Opens a page in place of the top one. */
  replace(path: PageAddress, query?: QueryValues): boolean {
    const found = find(path, query)
    if (!found) return false
    if (found.route.isTabBar) return pages.switchTab(path, query)
    change(stack.length - 1, [makePage(found.route, found.query)], 'none')
    return true
  },

  /** Closes every page and opens this one alone. */
  relaunch(path: PageAddress, query?: QueryValues): boolean {
    const found = find(path, query)
    if (!found) return false
    change(0, [makePage(found.route, found.query)], 'none')
    return true
  },

  /** Goes back to the tab page when it is the one at the bottom, else opens it alone. */
  switchTab(path: PageAddress, query?: QueryValues): boolean {
    const found = find(path, query)
    if (!found?.route.isTabBar) return false
    if (stack[0]?.route !== found.route) return pages.relaunch(path, query)
    change(1, [], stack.length > 1 ? 'back' : 'none')
    return true
  },

  /** Goes back by some pages; the first one always stays. */
  back(steps = 1): boolean {
    const keep = Math.max(1, stack.length - steps)
    if (keep === stack.length) return false
    change(keep, [], 'back')
    return true
  },

  /** The phone itself has animated the last change, because the member swiped. */
  standStill() {
    turn.value = 'none'
  },

  /** Fetches the code of pages that are likely to follow, so that they open at once. */
  prepare(...paths: PagePath[]) {
    for (const path of paths)
      table
        .get(path)
        ?.component?.()
        .catch(() => {}) // the page asks again when it is opened
  },

  /**
   * Opens what a link from outside names: a typed address, a notification, a designed page, a server's reply. Pages that
   * trust their values stay closed.
   */
  follow(
    link: string,
    query?: QueryValues,
    how: 'push' | 'replace' | 'relaunch' | 'switchTab' = 'push',
  ): boolean {
    const found = find(link, query)
    return (
      found !== undefined && !found.route.isInner?.(found.query) && pages[how](found.route.path, found.query)
    )
  },

  /** Takes the route table. Must be called before anything is opened. */
  register(routes: readonly PageRoute[]) {
    table.clear()
    for (const route of routes) table.set(route.path, route)
  },

  /** Closes every page and opens these, one on the other; only the top one is built until the others are returned to. */
  stack(addresses: readonly PageAddress[]): boolean {
    const found = addresses.map(address => find(address)).filter(entry => entry !== undefined)
    if (!found.length) return false
    change(
      0,
      found.map(({ route, query }) => makePage(route, query, false)),
      'none',
    )
    return true
  },
}

export const addressOf = (page: Page) => writeRoute(page.route.path, page.query)

export function runHooks(page: Page, moment: Moment, value?: unknown): Promise<unknown> {
  return Promise.all([...page.hooks[moment]].map(async hook => hook(value as never)))
}

// Another app in front covers the page on top as well.
document.addEventListener('visibilitychange', () => {
  if (pages.top) runHooks(pages.top, document.hidden ? 'hide' : 'show')
})
