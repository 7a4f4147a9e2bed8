import { $toastUtils } from '@/common/toastUtils'
import { isDuringReload } from '@/container/history'
import { type PageAddress, pages } from '@/container/pages'
import { storage, windowStorage } from '@/container/storage'
import { guid } from '@/container/system'
import { openInstead } from './places'
import { words } from './words'

/** Begins the names of the notes. Each order and payment has one of its own. */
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

/** Browsers have locks only over https; in some windows, asking for them fails. */
const locks = () => (navigator as Partial<Navigator>).locks

/**
 * Runs something that may happen only once, such as an order or a payment. If the app ends meanwhile, its next start
 * opens the page that shows the outcome, not the page with the button.
 */
export async function onlyOnce<Result>(
  place: PageAddress,
  told: Unfinished['told'],
  run: () => Promise<Result>,
): Promise<Result> {
  const key = `${KEY}.${guid()}`
  storage.write(key, { page: pages.top?.route.path ?? '', place, told } satisfies Unfinished)
  const result = run()
  // Tells other windows that this one still waits for the answer.
  locks()
    ?.request(key, () => result)
    .catch(() => {})
  try {
    return await result
  } finally {
    if (!isClosing) storage.remove(key)
    windowStorage.write(KEY, { told, at: Date.now() })
  }
}

async function waitedFor() {
  const { held } =
    (await locks()
      ?.query()
      .catch(() => undefined)) ?? {}
  return (held ?? []).map(({ name }) => name)
}

/** When the app starts, before its pages are drawn. Answers whether there was something to show. */
export async function showUnfinished(): Promise<boolean> {
  const keys = storage.keys().filter(key => key.startsWith(KEY))
  if (!keys.length) return false
  const elsewhere = await waitedFor()
  const left = keys.filter(key => !elsewhere.includes(key))
  const [note] = left.map(key => storage.read<Partial<Unfinished>>(key))
  left.forEach(storage.remove)
  if (!note || !note.place) return false
  const isBack = pages.top?.route.path === note.page
  const isOpen = isBack ? openInstead(note.place) : pages.push(note.place)
  if (isOpen) $toastUtils.tips(words[note.told ?? 'unknownOutcome'])
  return isOpen
}

/**
 * If the answer got lost during the reload, the member had no time to read why this list is open. Answers whether there
 * was something to tell.
 */
export function tellAgain(): boolean {
  const last = windowStorage.read<Pick<Unfinished, 'told'> & { at: number }>(KEY)
  if (!last || !isDuringReload(last.at) || !pages.top?.query.isAwaited) return false
  $toastUtils.tips(words[last.told])
  return true
}
