import { type ComponentPublicInstance, ErrorCodes, onErrorCaptured } from 'vue'

/** How the framework names the moments in which a component is set up, loaded and drawn. */
const names = /^(setup function|async component loader|beforeMount hook|render function|component update)$/
/** A built app has their codes, at the end of an address. */
const codes = [
  ErrorCodes.SETUP_FUNCTION,
  ErrorCodes.ASYNC_COMPONENT_LOADER,
  'bm',
  ErrorCodes.RENDER_FUNCTION,
  ErrorCodes.COMPONENT_UPDATE,
]
const isDrawing = (moment: string) =>
  names.test(moment) || codes.some(code => moment.endsWith(`#runtime-${code}`))

/**
 * Is called when something below the calling component can't be set up, loaded or drawn. Nothing is shown in its
 * place. Answering `false` hides the failure from the components above.
 */
export function onUndrawn(
  hook: (error: unknown, component: ComponentPublicInstance | null) => boolean | void,
) {
  onErrorCaptured((error, component, moment) => (isDrawing(moment) ? hook(error, component) : undefined))
}
