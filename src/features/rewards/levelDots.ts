/** Two neighbours are a third of the track apart. */
const STEP = 100 / 3

/**
 * The place of a level's dot on the track, in per cent. The level on the screen is in the middle, its neighbours are
 * beside it, and all others are outside at the ends.
 */
export function dotPlace(dot: number, inView: number) {
  const away = dot - inView
  if (Math.abs(away) <= 1) return { left: 50 + away * STEP, isSeen: true }
  return { left: away < 0 ? 0 : 100, isSeen: false }
}
