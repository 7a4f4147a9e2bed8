import { nextTick } from 'vue'

/** Of the sheets and dialogs that are open, the newest: it lies on top. */
function topSheet(): HTMLElement | undefined {
  const height = (sheet: HTMLElement) => Number(getComputedStyle(sheet).zIndex) || 0
  return [...document.querySelectorAll<HTMLElement>('[role="dialog"]:not(.van-toast)')]
    .filter(sheet => !sheet.closest('.covered') && sheet.getClientRects().length)
    .sort((a, b) => height(a) - height(b))
    .at(-1)
}

/**
 * Leads those who hear the screen, or walk it by keys, into a sheet that opens, under the name of its title. Answers
 * the way back to where they were.
 */
export function enterSheet(): () => void {
  const before = document.activeElement
  void nextTick(() => {
    const sheet = topSheet()
    if (!sheet || sheet.contains(document.activeElement)) return
    const title = sheet.querySelector('h1, h2, h3, .van-dialog__header')?.textContent?.trim()
    if (title && !sheet.ariaLabel) sheet.ariaLabel = title
    sheet.focus({ preventScroll: true })
  })
  return () => {
    // A field would bring up the keyboard.
    if (before instanceof HTMLButtonElement && before.isConnected) before.focus({ preventScroll: true })
  }
}
