import mitt from 'mitt'
import { onScopeDispose } from 'vue'

/** The app-wide events and what they carry; each feature adds its own. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface AppEvents extends Record<string, unknown> {}

/** Events between pages and widgets that know nothing of one another. */
export const $eventBus = mitt<AppEvents>()

/** Listens for as long as the component lives. */
export function useEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (value: AppEvents[Name]) => void,
) {
  $eventBus.on(name, listener)
  onScopeDispose(() => $eventBus.off(name, listener))
}
