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

/** The same a screen earlier: what takes a moment to draw stands there when it is scrolled to. */
export const whenNear: Watch = (element, callback) => {
  const scroller = element.closest('.page-scroller')
  if (!scroller) return whenInView(element, callback)
  const watch = watches.get(scroller) ?? watchFor({ root: scroller, rootMargin: '100% 0px' })
  watches.set(scroller, watch)
  return watch(element, callback)
}

/** What a frame may spend on drawing parts of a page; what it takes to lay them out comes on top. */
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

/** Calls back in one of the next frames, after what was asked for earlier: much to draw doesn't hold up the finger. */
export function inTurn(draw: () => void) {
  queue.push(draw)
  if (!isDrawing) requestAnimationFrame(drawNext)
  isDrawing = true
}

/** Calls back when nothing is left to draw. Phones that can't tell wait a moment. */
export const whenIdle = (run: () => void) =>
  'requestIdleCallback' in window ? requestIdleCallback(run) : setTimeout(run, 500)
