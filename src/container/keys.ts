import { pages } from './pages'

/**
 * The keyboard's own button, "Go" or "Enter", presses the button that sends the form. Browsers do so by themselves, but
 * the kit's fields keep them from it.
 */
document.addEventListener('keypress', ({ key, target, defaultPrevented }) => {
  if (key !== 'Enter' || !defaultPrevented || !(target instanceof HTMLInputElement)) return
  const buttons = [...(target.form?.elements ?? [])].filter(control => control instanceof HTMLButtonElement)
  buttons.find(({ type }) => type === 'submit')?.click()
})

/** What a browser presses by itself, or where a key means something else. */
const others = 'button, a[href], input, textarea, select, [role="dialog"]'

/** Keys press whatever a finger can: the kit's rows, tabs, ticks and radios only look like buttons to them. */
document.addEventListener('keydown', event => {
  const { key, target, defaultPrevented } = event
  if (defaultPrevented || (key !== 'Enter' && key !== ' ') || !(target instanceof HTMLElement)) return
  if (!target.matches(`[role][tabindex]:not(${others})`)) return
  event.preventDefault()
  target.click()
})

/** Arrows lead from tab to tab: only the chosen one is a stop on the way through the page. */
document.addEventListener('keydown', ({ key, target }) => {
  if (!(target instanceof HTMLElement) || !target.matches('[role="tab"]')) return
  const { nextElementSibling, previousElementSibling } = target
  const next = key === 'ArrowRight' ? nextElementSibling : key === 'ArrowLeft' && previousElementSibling
  if (!(next instanceof HTMLElement) || !next.matches('[role="tab"]')) return
  next.click()
  next.focus()
})

/** Escape closes the newest sheet as the back key does, before the kit's dialogs hear of it. */
document.addEventListener(
  'keydown',
  event => {
    const close = pages.top?.sheets.at(-1)
    if (event.key !== 'Escape' || event.isComposing || !close) return
    event.stopPropagation()
    close()
  },
  { capture: true },
)
