import { nextTick, watch } from 'vue'
import { addressOf, type Page, type PageAddress, pages, stay } from './pages'
import { windowStorage } from './storage'

/**
 * Keeps the browser's history in step with the page stack: one entry a page, and one more for each open sheet, so
 * that the browser's back button is the phone's back key. The stack decides; after every change the history is moved
 * or written until both agree. Below the first page there is one more entry. Going back to it opens the entry page,
 * if the page was opened alone. On a tab page it shows a warning, and only the next step back leaves the app.
 */
interface Mark {
  depth: number
  addresses: PageAddress[]
}

/** The browser's place in its history, counted from the app's first entry. */
let depth = 0
/** A step back that we asked for has not arrived yet. */
let isWalking = false
let entry: PageAddress
let warnOfLeaving = () => {}
/** The first page of a member whose things were deleted. */
let forgotten: Page | undefined
/** For how long the warning counts. */
const WARNING = 2000

const openAddresses = () => pages.all.map(addressOf)

function write(how: 'pushState' | 'replaceState', address: string) {
  const mark: Mark = { depth, addresses: openAddresses() }
  history[how](mark, '', `#${address}`)
}

/** As soon as the open pages have closed, the forward key opens nothing more that came before. */
export const forgetAhead = () => void (forgotten = pages.all[0])

const openSheets = () => pages.top?.sheets ?? []

/** Longer than a step back takes, in milliseconds. */
const STEP = 300
let patience: ReturnType<typeof setTimeout>

/**
 * Pages opened inside a web view have entries among ours. `navigation` can skip them. A browser without it stops at
 * such an entry without an event, so we go on from there.
 */
function walk(steps: number) {
  isWalking = true
  const { navigation } = window as Partial<Window>
  const entry = navigation?.entries()[navigation.currentEntry!.index + steps]
  if (entry) return void Promise.allSettled(Object.values(navigation!.traverseTo(entry.key)))
  history.go(steps)
  patience = setTimeout(() => walk(-1), STEP)
}

function follow() {
  if (isWalking || !pages.top) return
  const addresses = openAddresses()
  addresses.unshift(addresses[0]!)
  addresses.push(...openSheets().map(() => addressOf(pages.top!)))
  const last = addresses.length - 1
  const isNewBeginning = forgotten && !pages.all.includes(forgotten)
  if (isNewBeginning) forgotten = undefined
  // Only writing a new entry deletes those ahead.
  const goal = isNewBeginning ? last - 1 : last
  if (depth > goal) return walk(goal - depth)
  write('replaceState', addresses[depth]!)
  while (depth < last) {
    depth++
    write('pushState', addresses[depth]!)
  }
}

/** Closes the newest sheets first, then pages. Answers whether there was anything to close. */
function goBack(steps: number): boolean {
  if (openSheets().includes(stay)) return true
  const closing = openSheets().slice(-steps).reverse()
  const { length } = pages.all
  closing.forEach(close => close())
  // Some sheets take their page along. Going back at the moment when one opens must not close yet another page.
  const left = steps - closing.length - Math.max(0, length - pages.all.length)
  return left <= 0 || pages.back(left) || (!pages.top!.route.isTabBar && pages.switchTab(entry))
}

async function arrive(event: PopStateEvent) {
  const mark = event.state as Mark | null
  const steps = mark ? depth - mark.depth : 0
  depth = mark ? mark.depth : depth + 1
  if (isWalking) {
    isWalking = false
    clearTimeout(patience)
  } else if (!mark) {
    openTypedAddress()
  } else if (steps > 0) {
    if (!goBack(steps)) {
      warnOfLeaving()
      write('replaceState', addressOf(pages.top!))
      return void setTimeout(follow, WARNING)
    }
  } else if (mark.depth > pages.all.length && mark.depth <= mark.addresses.length) {
    pages.push(mark.addresses[mark.depth - 1]!)
  }
  if (event.hasUAVisualTransition) pages.standStill()
  // A sheet is closed only after its page has been drawn again.
  await nextTick()
  follow()
}

const openTypedAddress = () => pages.follow(location.hash.slice(1), {}, 'relaunch')

/** The pages that are open in this window, and when that began. */
const OPEN = 'container.openPages'

function keepUp() {
  windowStorage.write(OPEN, { addresses: openAddresses(), at: Date.now() })
  follow()
}

const isReload = (visit: PerformanceEntry) => 'type' in visit && visit.type === 'reload'

/** Whether this page was loaded again, and the reload had begun by then. On a phone network it takes seconds. */
export const isDuringReload = (at: number) =>
  performance.getEntriesByType('navigation').some(isReload) && at > performance.timeOrigin

/**
 * iPhones and Firefox bring back the page on which a reload began. The member may have ordered and gone on since: then
 * this opens what they saw last.
 */
function openLaterPages() {
  const last = windowStorage.read<{ addresses: PageAddress[]; at: number }>(OPEN)
  return last && isDuringReload(last.at) && pages.stack(last.addresses)
}

/** Opens what the address bar says, the pages that were open before a reload, or the entry page. */
export function startHistory(entryPage: PageAddress, onLastStep: () => void) {
  entry = entryPage
  warnOfLeaving = onLastStep
  const mark = history.state as Mark | null
  depth = mark?.depth ?? 0
  const isSame = mark?.addresses?.at(-1) === location.hash.slice(1)
  if (!openLaterPages() && !(isSame && pages.stack(mark!.addresses)) && !openTypedAddress())
    pages.relaunch(entryPage)
  window.addEventListener('popstate', arrive)
  watch(() => [openAddresses(), openSheets().length], keepUp, { immediate: true })
}
