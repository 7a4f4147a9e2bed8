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

const queue: (() => void)[] = []

function drawNext() {
  queue.shift()?.()
  if (queue.length) requestAnimationFrame(drawNext)
}

/** Calls back in a frame of its own, after what was asked for earlier: much to draw doesn't hold up the finger. */
export function inTurn(draw: () => void) {
  if (queue.push(draw) === 1) requestAnimationFrame(drawNext)
}
