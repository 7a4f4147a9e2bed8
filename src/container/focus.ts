import { nextTick, watch } from 'vue'
import { type Page, pages } from './pages'

/** Where those are who hear the screen or walk it by keys: on the page on top, in its newest sheet. */

/** A field would bring up the keyboard. */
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

/** Leaves only the top sheet within reach, if there is one, of all that lies on its page; answers it. */
function closeAround(): HTMLElement | undefined {
  outOfReach.forEach(element => (element.inert = false))
  outOfReach = []
  const sheet = topSheet()
  const end = sheet?.closest('.page') ?? document.body
  for (let at = sheet; at && at !== end; at = at.parentElement!)
    for (const beside of at.parentElement!.children) {
      if (!(beside instanceof HTMLElement) || beside === at || beside.inert) continue
      if (beside.matches('.van-overlay')) {
        // A finger closes the sheet there; all others have its buttons.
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
 * Leads into a sheet that opens, under the name of its title, or of what was pressed to open it. Answers the way back to
 * where the person was.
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
      sheet.ariaLabel = title.innerText.trim()
      named = sheet
    }
    if (!sheet.contains(document.activeElement)) focus(sheet)
  })
  return () =>
    void nextTick(() => {
      // The next time it may be about something else.
      if (named) named.ariaLabel = null
      closeAround()
      focus(before)
    })
}

const appName = document.title
/** A page bears its title, or its place among the tabs. */
const names = 'h1:not(:empty), [aria-current="page"] > span'

/** Tells of a page that has come on top, and leads back to where it was left. Answers what to call once it is drawn. */
export function usePageFocus(page: Page): () => void {
  let left: Element | null = null

  async function enter() {
    await nextTick()
    const { scroller } = page
    if (pages.top !== page || !scroller) return
    const name = scroller.closest('.page')?.querySelector(names)?.textContent?.trim()
    document.title = name || appName
    if (name) scroller.ariaLabel = name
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
