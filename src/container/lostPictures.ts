/** After so many tries a picture counts as missing. */
const TRIES = 5
const SECOND = 1000

const lost = new Set<HTMLImageElement>()
let tries = new WeakMap<HTMLImageElement, number>()

const hear = (type: 'load' | 'error', hook: (picture: HTMLImageElement) => void) =>
  document.addEventListener(type, ({ target }) => target instanceof HTMLImageElement && hook(target), true)

// By this mark, stylesheets replace the browser's sign for a broken picture.
hear('error', picture => {
  picture.dataset.lost = ''
  lost.add(picture)
})
hear('load', picture => {
  delete picture.dataset.lost
  lost.delete(picture)
})

function fetchAgain() {
  for (const picture of lost) {
    lost.delete(picture)
    const tried = tries.get(picture) ?? 0
    if (!picture.isConnected || tried >= TRIES) continue
    tries.set(picture, tried + 1)
    // Setting the same address makes the browser fetch the picture again.
    picture.src = picture.src
  }
}

let isWaiting = false

/** An answer came, so the network works again: pictures that failed before may come now. */
export function fetchLostPictures() {
  if (isWaiting || !lost.size) return
  isWaiting = true
  setTimeout(() => {
    isWaiting = false
    fetchAgain()
  }, SECOND)
}

window.addEventListener('online', () => {
  tries = new WeakMap()
  fetchAgain()
})
