import { nextTick } from 'vue'

/** Calls back once, when any part of the element is first seen; answers a way to stop waiting. */
type Watch = (element: Element, callback: () => void) => () => void

/** One observer serves every element of its kind. */
function watchFor(range?: IntersectionObserverInit): Watch {
  const waiting = new Map<Element, () => void>()
  const observer = new IntersectionObserver(entries => {
    for (const { isIntersecting, target } of entries) {
      if (!isIntersecting) continue
      waiting.get(target)?.()
      stopWaiting(target)
    }
  }, range)

  function stopWaiting(element: Element) {
    observer.unobserve(element)
    waiting.delete(element)
  }

  return (element, callback) => {
    waiting.set(element, callback)
    observer.observe(element)
    return () => stopWaiting(element)
  }
}

export const whenInView = watchFor()

const watches = new WeakMap<Element, Watch>()

/** The same one screen earlier, so that something slow to draw is ready when it is reached. */
export const whenNear: Watch = (element, callback) => {
  const scroller = element.closest('.page-scroller')
  if (!scroller) return whenInView(element, callback)
  const watch = watches.get(scroller) ?? watchFor({ root: scroller, rootMargin: '100% 0px' })
  watches.set(scroller, watch)
  return watch(element, callback)
}

/** Milliseconds of a frame for drawing parts of a page. Their layout takes more time on top. */
const MILLISECONDS_A_FRAME = 3

const queue: (() => void)[] = []

async function drawNext(start: number) {
  do {
    queue.shift()?.()
    await nextTick()
  } while (queue.length && performance.now() - start < MILLISECONDS_A_FRAME)
  if (queue.length) requestAnimationFrame(drawNext)
  else isDrawing = false
}
let isDrawing = false

/**
 * Calls back in one of the next frames, in the order of the calls. So a page with much to draw still reacts to
 * touches.
 */
export function inTurn(draw: () => void) {
  queue.push(draw)
  if (!isDrawing) requestAnimationFrame(drawNext)
  isDrawing = true
}

/** Calls back when nothing is left to draw. Phones that don't know this wait a moment. */
export const whenIdle = (run: () => void) =>
  'requestIdleCallback' in window ? requestIdleCallback(run) : setTimeout(run, 500)
