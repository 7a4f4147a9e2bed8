import { pages } from './pages'

/**
 * The keyboard's own button, "Go" or "Enter", presses the button that sends the form. Browsers do this by themselves,
 * but the kit's fields prevent it.
 */
document.addEventListener('keypress', ({ key, target, defaultPrevented }) => {
  if (key !== 'Enter' || !defaultPrevented || !(target instanceof HTMLInputElement)) return
  const buttons = [...(target.form?.elements ?? [])].filter(control => control instanceof HTMLButtonElement)
  buttons.find(({ type }) => type === 'submit')?.click()
})

/** Elements that a browser presses by itself, or where a key means something else. */
const others = 'button, a[href], input, textarea, select, [role="dialog"]'

/** Makes keys press the kit's rows, tabs, checkboxes and radios, which aren't real buttons. */
document.addEventListener('keydown', event => {
  const { key, target, defaultPrevented } = event
  if (defaultPrevented || (key !== 'Enter' && key !== ' ') || !(target instanceof HTMLElement)) return
  if (!target.matches(`[role][tabindex]:not(${others})`)) return
  event.preventDefault()
  target.click()
})

/** Arrow keys move from tab to tab. The Tab key stops only at the chosen one. */
document.addEventListener('keydown', ({ key, target }) => {
  if (!(target instanceof HTMLElement) || !target.matches('[role="tab"]')) return
  const { nextElementSibling, previousElementSibling } = target
  const next = key === 'ArrowRight' ? nextElementSibling : key === 'ArrowLeft' && previousElementSibling
  if (!(next instanceof HTMLElement) || !next.matches('[role="tab"]')) return
  next.click()
  next.focus()
})

/** Escape closes the newest sheet as the back key does, before the kit's dialogs see the key. */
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
