/*
 * Runs the hooks outside a real page: a bare effect scope stands in for a component, or a tiny
 * mounted component gets its page through `pageKey`.
 */
import { mount } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { pageKey, useHeldBack, useTimers } from './hooks'
import { pages } from './pages'

afterEach(() => vi.useRealTimers())

test('timers end with their page, and an answer that comes later starts none', () => {
  vi.useFakeTimers()
  const leave = vi.fn()
  const page = effectScope()
  const { after, every } = page.run(useTimers)!
  after(1500, leave)
  // Stopping the scope clears the pending timer and sets `isGone`, so the two calls below start
  // nothing.
  page.stop()
  after(1500, leave)
  every(1000, leave)
  vi.advanceTimersByTime(2000)
  expect(leave).not.toHaveBeenCalled()
})

test('who holds the back key keeps it, though others on the page come and go', () => {
  pages.register([{ path: '/dedidi/pages/setting' }])
  pages.relaunch('/dedidi/pages/setting')
  const { sheets } = pages.top!
  const part = (isBusy: boolean) =>
    mount(
      { setup: () => (useHeldBack(() => isBusy), () => null) },
      { global: { provide: { [pageKey as symbol]: pages.top } } },
    )
  const busy = part(true)
  // This part never added `stay`, so its unmounting must not remove the equal entry of `busy`.
  part(false).unmount()
  expect(sheets).toHaveLength(1)
  busy.unmount()
  expect(sheets).toHaveLength(0)
})
