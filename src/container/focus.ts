import { nextTick, watch } from 'vue'
import { type Page, pages } from './pages'

/** Keeps the focus, for members who use a screen reader or keys, on the top page and in its newest sheet. */

/** Not a field: that would open the keyboard. */
const focus = (place: Element | null | undefined) =>
  place instanceof HTMLElement && !place.matches('input, textarea') && place.focus({ preventScroll: true })

/** Of the sheets and dialogs that are open, the newest: it lies on top. */
function topSheet(): HTMLElement | undefined {
  const height = (sheet: HTMLElement) => Number(getComputedStyle(sheet).zIndex) || 0
  return [...document.querySelectorAll<HTMLElement>('[role="dialog"]:not([class*="-leave-"], [inert] *)')]
    .filter(sheet => sheet.getClientRects().length)
    .sort((a, b) => height(a) - height(b))
    .at(-1)
}

let outOfReach: HTMLElement[] = []

/** If a sheet is open, nothing else on its page can be reached. Answers the top sheet. */
function closeAround(): HTMLElement | undefined {
  outOfReach.forEach(element => (element.inert = false))
  outOfReach = []
  const sheet = topSheet()
  const end = sheet?.closest('.page') ?? document.body
  for (let at = sheet; at && at !== end; at = at.parentElement!)
    for (const beside of at.parentElement!.children) {
      if (!(beside instanceof HTMLElement) || beside === at || beside.inert) continue
      if (beside.matches('.van-overlay')) {
        // It closes the sheet for a finger. Others use the buttons of the sheet.
        beside.ariaHidden = 'true'
        beside.tabIndex = -1
      } else if (!beside.matches('[role="status"]')) {
        beside.inert = true
        outOfReach.push(beside)
      }
    }
  return sheet
}

/**
 * Moves the focus into a sheet that opens. The sheet is named by its title, or by the button that opened it. Answers
 * a function that moves the focus back.
 */
export function enterSheet(): () => void {
  const before = document.activeElement
  let named: Element | undefined
  void nextTick(() => {
    const sheet = closeAround()
    if (!sheet) return
    const title =
      sheet.querySelector<HTMLElement>('h1, h2, .van-dialog__header') ??
      before?.closest<HTMLElement>('button, [role="button"]')
    if (title && !sheet.ariaLabel) {
      sheet.ariaLabel = title.ariaLabel ?? title.innerText.trim()
      named = sheet
    }
    if (!sheet.contains(document.activeElement)) focus(sheet)
  })
  return () =>
    void nextTick(() => {
      // The next time it may have another title.
      if (named) named.ariaLabel = null
      closeAround()
      focus(before)
    })
}

const appName = document.title
/** The name of a page is its title, or that of its tab. Pages that show neither have one in `data-title`. */
const names = 'h1:not(:empty), [aria-current="page"] > span'
const nameOf = (page: Element | null | undefined) =>
  page?.querySelector(names)?.textContent?.trim() ||
  page?.querySelector<HTMLElement>('[data-title]')?.dataset.title

/**
 * Announces the page that is on top now, and puts the focus back where it was on this page. Answers a function to
 * call once the page is drawn.
 */
export function usePageFocus(page: Page): () => void {
  let left: Element | null = null

  async function enter() {
    await nextTick()
    const { scroller } = page
    if (pages.top !== page || !scroller) return
    document.title = scroller.ariaLabel = nameOf(scroller.closest('.page')) || appName
    const sheet = closeAround()
    if (scroller.contains(document.activeElement)) return
    focus(sheet ?? scroller)
    focus(left)
  }

  watch(
    () => pages.top === page,
    isOnTop => (isOnTop ? enter() : (left = document.activeElement)),
  )
  return enter
}
