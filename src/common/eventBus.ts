import mitt from 'mitt'
import { onScopeDispose } from 'vue'

/** The app-wide events and what they carry. */
export type AppEvents = {
  /** The countdown of a sale has ended. Every sale fetches its data again. */
  updateLimit: undefined
}

/** Events between pages and widgets that don't know each other. */
export const $eventBus = mitt<AppEvents>()

/** Listens for as long as the component lives. */
export function useEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (value: AppEvents[Name]) => void,
) {
  $eventBus.on(name, listener)
  onScopeDispose(() => $eventBus.off(name, listener))
}
