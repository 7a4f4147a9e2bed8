import { type ComponentPublicInstance, onErrorCaptured } from 'vue'

/** How the framework names the moments in which a component is set up, loaded and drawn. A built app has their codes. */
const moments = /^(setup function|render function|beforeMount hook|component update)$|#runtime-(0|1|bm|15)$/

/**
 * Hears of whatever can't be set up, loaded or drawn below the calling component. Nothing shows in its place. `false`
 * keeps the failure from those above.
 */
export function onUndrawn(
  hook: (error: unknown, component: ComponentPublicInstance | null) => boolean | void,
) {
  onErrorCaptured((error, component, moment) => (moments.test(moment) ? hook(error, component) : undefined))
}
