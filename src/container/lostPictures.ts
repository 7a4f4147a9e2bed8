/** What the server doesn't have isn't asked for without end. */
const TRIES = 5
const SECOND = 1000

const lost = new Set<HTMLImageElement>()
let tries = new WeakMap<HTMLImageElement, number>()

const hear = (type: 'load' | 'error', hook: (picture: HTMLImageElement) => void) =>
  document.addEventListener(type, ({ target }) => target instanceof HTMLImageElement && hook(target), true)

// The mark lets stylesheets draw something better than the browser's sign for a broken picture.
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
    // The browser fetches anew whatever it is given, the same address too.
    picture.src = picture.src
  }
}

let isWaiting = false

/** Something came through, so the pictures that a dead spot in the network has kept back may come too. */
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
