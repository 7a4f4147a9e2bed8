import { afterEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { useTimers } from './hooks'

afterEach(() => vi.useRealTimers())

test('timers end with their page, and an answer that comes later starts none', () => {
  vi.useFakeTimers()
  const leave = vi.fn()
  const page = effectScope()
  const { after, every } = page.run(useTimers)!
  after(1500, leave)
  page.stop()
  after(1500, leave)
  every(1000, leave)
  vi.advanceTimersByTime(2000)
  expect(leave).not.toHaveBeenCalled()
})
