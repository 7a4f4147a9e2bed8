import type { App } from 'vue'
import { toast } from '@/container/dialogs'
import { failureWords, SettledFailure, UnknownOutcome, UntoldFailure } from '@/request/failures'

/** Whether a failure belongs to a call: the member was told, or will be, and the page goes on without an answer. */
export const isOfCall = (error: unknown) => error instanceof SettledFailure || error instanceof UntoldFailure

/**
 * The one place where failures end that no page caught. What the member was already told isn't told again; of all else
 * he hears, for he may have tapped and still wait.
 */
function tellMember(error: unknown) {
  if (error instanceof SettledFailure) return
  if (!isOfCall(error)) console.error(error)
  toast(error instanceof UntoldFailure ? error.message : failureWords().refused, {
    // It names a place to go to.
    milliseconds: error instanceof UnknownOutcome ? 4000 : 2000,
  })
}

export function installErrorHandler(app: App) {
  app.config.errorHandler = tellMember
  window.addEventListener('unhandledrejection', event => {
    event.preventDefault()
    tellMember(event.reason)
  })
}
