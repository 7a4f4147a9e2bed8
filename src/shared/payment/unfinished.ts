import { leaveFor } from '@/common/goBack'
import { $toastUtils } from '@/common/toastUtils'
import { type PageAddress, pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { words } from './words'

const KEY = 'unfinished'

/** Something that the server may have done, although the app has no answer yet. */
interface Unfinished {
  /** The page that sent it. */
  page: string
  /** The page that shows whether it has worked. */
  place: PageAddress
  told: 'unknownOrder' | 'unknownOutcome'
}

/** While the app is being closed, its calls fail. That doesn't count as an answer. */
let isClosing = false
addEventListener('pagehide', () => (isClosing = true))
addEventListener('pageshow', () => (isClosing = false))

/**
 * Runs something that may happen only once, such as an order or a payment. If the app ends meanwhile, its next start
 * opens the page that shows the outcome, not the page with the button.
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
  if (isBack ? leaveFor(left.place) : pages.push(left.place)) $toastUtils.tips(words[left.told])
}
