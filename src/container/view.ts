const waiting = new Map<Element, () => void>()

/** One observer serves every picture of the app. */
const observer = new IntersectionObserver(entries => {
  for (const { isIntersecting, target } of entries) {
    if (!isIntersecting) continue
    waiting.get(target)?.()
    stopWaiting(target)
  }
})

function stopWaiting(element: Element) {
  observer.unobserve(element)
  waiting.delete(element)
}

/** Calls back once, when any part of the element is first on the screen; answers a way to stop waiting. */
export function whenInView(element: Element, callback: () => void): () => void {
  waiting.set(element, callback)
  observer.observe(element)
  return () => stopWaiting(element)
}
