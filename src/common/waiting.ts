import { loadingIndicator } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { i18n } from './i18n'

/** What the indicator shows for. */
const waits = new Set<() => void>()

/**
 * Wraps what a tap starts: the masked indicator shows while it runs and goes in every ending, also when its page
 * closes first, and a second tap in the meantime does nothing.
 */
export function waiting<Values extends unknown[]>(
  action: (...values: Values) => unknown,
  label: () => string = () => i18n.loading,
) {
  let isRunning = false
  return async (...values: Values): Promise<void> => {
    if (isRunning) return
    isRunning = true
    const closing = pages.top?.hooks.close
    const end = () => {
      if (waits.delete(end) && !waits.size) loadingIndicator.hide()
      closing?.delete(end)
    }
    waits.add(end)
    closing?.add(end)
    loadingIndicator.show(label())
    try {
      await action(...values)
    } finally {
      isRunning = false
      end()
    }
  }
}

/** Of several loads only the newest writes its result, whatever the order of the answers. */
export function newest<Values extends unknown[], Result>(
  load: (...values: Values) => Promise<Result>,
  write: (result: Result) => void,
) {
  let latest = 0
  return async (...values: Values): Promise<void> => {
    const mine = ++latest
    try {
      const result = await load(...values)
      if (mine === latest) write(result)
    } catch (error) {
      if (mine === latest) throw error
    }
  }
}
