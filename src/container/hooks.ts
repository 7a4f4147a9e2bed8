import {
  inject,
  type InjectionKey,
  nextTick,
  onBeforeMount,
  onMounted,
  onScopeDispose,
  onUnmounted,
  watch,
} from 'vue'
import { type Page, pages, stay } from './pages'
import type { Query } from './route'
import { enterSheet } from './focus'

export const pageKey: InjectionKey<Page> = Symbol('page')

/** The page of the calling component. */
export function usePage(): Page {
  const page = inject(pageKey)
  if (!page) throw new Error('Page hooks belong into the components of a page')
  return page
}

/** Runs once, before the page is drawn, with the values of its route. */
export function onLoad(hook: (query: Query) => unknown) {
  const { query } = usePage()
  onBeforeMount(() => hook(query))
}

/** Runs once, when the page has been drawn. */
export function onReady(hook: () => unknown) {
  onMounted(async () => {
    await nextTick()
    await hook()
  })
}

/** Runs at the page's first start, at each return to it, and when the app comes back to the foreground. */
export function onShow(hook: () => unknown) {
  const page = usePage()
  onMounted(() => (pages.top === page ? hook() : undefined))
  listen(page.hooks.show, hook)
}

/** Runs when another page or another app covers the page. */
export function onHide(hook: () => unknown) {
  listen(usePage().hooks.hide, hook)
}

/** Runs when the page is closed. */
export function onUnload(hook: () => unknown) {
  onUnmounted(hook)
}

export function onPageScroll(hook: (scrollTop: number) => unknown) {
  listen(usePage().hooks.pageScroll, hook)
}

function listen<Hook>(hooks: Set<Hook>, hook: Hook) {
  hooks.add(hook)
  onScopeDispose(() => hooks.delete(hook))
}

/** What the page that opened this one handed over, and a way to send it a record. */
export function useOpener<Handed, Reply = unknown>() {
  const page = usePage()
  return {
    handed: page.handed as Handed | undefined,
    reply: (record: Reply) => page.reply?.(record as never),
  }
}

/** While `isOpen` answers true, the back key calls `close` instead of leaving the page. */
export function useBackKey(isOpen: () => boolean, close: () => void) {
  const { sheets } = usePage()
  let leave: (() => void) | undefined
  const remove = () => {
    if (!leave) return // Another sheet may be registered with the same `close`.
    sheets.splice(sheets.indexOf(close), 1)
    leave()
    leave = undefined
  }
  const add = () => {
    sheets.push(close)
    leave = enterSheet()
  }
  watch(isOpen, open => (open ? add() : remove()), { immediate: true })
  onScopeDispose(remove)
}

/** While `isBusy` answers true, the back key does nothing: members who leave would not see the result. */
export const useHeldBack = (isBusy: () => boolean) => useBackKey(isBusy, stay)

/** Timers that end with the component that started them. After that, no new one starts. */
export function useTimers() {
  const ends = new Set<() => void>()
  let isGone = false
  onScopeDispose(() => {
    isGone = true
    ends.forEach(end => end())
  })
  /** Answers a function that cancels it. */
  function after(milliseconds: number, action: () => unknown) {
    if (isGone) return () => {}
    const timer = setTimeout(() => {
      ends.delete(end)
      action()
    }, milliseconds)
    const end = () => {
      clearTimeout(timer)
      ends.delete(end)
    }
    ends.add(end)
    return end
  }
  return {
    after,
    /** If the component has gone by then, the code after it never runs. */
    wait: (milliseconds: number) => new Promise<void>(resolve => void after(milliseconds, resolve)),
    every(milliseconds: number, action: () => unknown) {
      if (isGone) return () => {}
      const timer = setInterval(action, milliseconds)
      const end = () => {
        clearInterval(timer)
        ends.delete(end)
      }
      ends.add(end)
      return end
    },
  }
}
