import type { App } from 'vue'
import { toast } from '@/container/dialogs'
import { failureWords, SettledFailure, UnknownOutcome, UntoldFailure } from '@/request/failures'

/**
 * Whether a failure belongs to a call. Then the member has been told, or will be, and the page goes on without an
 * answer.
 */
export const isOfCall = (error: unknown) => error instanceof SettledFailure || error instanceof UntoldFailure

/**
 * All failures that no page has caught end here. A failure that was already shown isn't shown again. All others are
 * shown, since the member may have tapped something and be waiting.
 */
function tellMember(error: unknown) {
  if (error instanceof SettledFailure) return
  if (!isOfCall(error)) console.error(error)
  toast(error instanceof UntoldFailure ? error.message : failureWords().refused, {
    // Longer, because it says where to look.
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
