import { loadingIndicator } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { i18n } from './i18n'

/** The running actions for which the indicator shows. */
const waits = new Set<() => void>()

/**
 * Runs something for which the member has to wait. The indicator masks the page until all such actions have ended or
 * failed, or their page has closed. Nothing else shows or hides it.
 */
export async function whileWaiting<Result>(
  run: () => Promise<Result> | Result,
  label: string = i18n.loading,
) {
  const closing = pages.top?.hooks.close
  const end = () => {
    if (waits.delete(end) && !waits.size) loadingIndicator.hide()
    closing?.delete(end)
  }
  waits.add(end)
  closing?.add(end)
  loadingIndicator.show(label)
  try {
    return await run()
  } finally {
    end()
  }
}

/**
 * Wraps what a tap starts: a second run in the meantime does nothing. If a form closes its page a moment after
 * sending, include that moment in the action: the keyboard could send it again.
 */
export function single<Values extends unknown[]>(action: (...values: Values) => unknown) {
  let isRunning = false
  return async (...values: Values): Promise<void> => {
    if (isRunning) return
    isRunning = true
    try {
      await action(...values)
    } finally {
      isRunning = false
    }
  }
}

/** The same with the indicator. */
export const waiting = <Values extends unknown[]>(
  action: (...values: Values) => unknown,
  label: () => string = () => i18n.loading,
) => single((...values: Values) => whileWaiting(() => action(...values), label()))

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
