import type { App } from 'vue'
import { toast } from '@/container/dialogs'
import { SettledFailure, UntoldFailure } from '@/request/failures'

/** The one place where failures end that no page caught. What the member was already told isn't told again. */
function tellMember(error: unknown) {
  if (error instanceof SettledFailure) return
  if (error instanceof UntoldFailure) toast(error.message, { milliseconds: 2000 })
  else console.error(error)
}

export function installErrorHandler(app: App) {
  app.config.errorHandler = tellMember
  window.addEventListener('unhandledrejection', event => {
    event.preventDefault()
    tellMember(event.reason)
  })
}
