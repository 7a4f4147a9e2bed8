/** What the server doesn't have isn't asked for without end. */
const TRIES = 3

const lost = new Set<HTMLImageElement>()
const tries = new WeakMap<HTMLImageElement, number>()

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

/** Fetches anew the pictures that a dead spot in the network has kept back: as soon as anything comes through again. */
export function fetchLostPictures() {
  for (const picture of lost) {
    lost.delete(picture)
    const tried = tries.get(picture) ?? 0
    if (!picture.isConnected || tried >= TRIES) continue
    tries.set(picture, tried + 1)
    // The browser fetches anew whatever it is given, the same address too.
    picture.src = picture.src
  }
}

window.addEventListener('online', fetchLostPictures)
