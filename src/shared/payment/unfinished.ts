import { $toastUtils } from '@/common/toastUtils'
import { type PageAddress, pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { words } from './words'

const KEY = 'unfinished'

/** Something that may be done on the server, though the app never got to tell so. */
interface Unfinished {
  /** The page that was at it. */
  page: string
  /** Where the member sees what has come of it. */
  place: PageAddress
  told: 'unknownOrder' | 'unknownOutcome'
}

/** An app that is being closed still hears that its calls have failed: that is no end. */
let isClosing = false
addEventListener('pagehide', () => (isClosing = true))
addEventListener('pageshow', () => (isClosing = false))

/**
 * Runs what may happen only once: an order, a payment. Should the app end in the middle, its next start opens the place
 * where the outcome shows, and not the page with the button again.
 */
export async function onlyOnce<Result>(
  place: PageAddress,
  told: Unfinished['told'],
  run: () => Promise<Result>,
): Promise<Result> {
  storage.write(KEY, { page: pages.top?.route.path ?? '', place, told } satisfies Unfinished)
  try {
    return await run()
  } finally {
    if (!isClosing) storage.remove(KEY)
  }
}

/** When the app starts, before its pages are drawn. */
export function showUnfinished() {
  const left = storage.read<Unfinished>(KEY)
  if (!left) return
  storage.remove(KEY)
  const isBack = pages.top?.route.path === left.page
  if (pages[isBack ? 'replace' : 'push'](left.place)) $toastUtils.tips(words[left.told])
}
