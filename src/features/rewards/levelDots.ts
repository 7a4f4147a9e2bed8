/** A third of the track lies between two neighbours. */
const STEP = 100 / 3

/**
 * Where the dot of a level stands on its track, in per cent, while another one is in view: that one in the middle, its
 * neighbours beside it, all others out of sight at the ends.
 */
export function dotPlace(dot: number, inView: number) {
  const away = dot - inView
  if (Math.abs(away) <= 1) return { left: 50 + away * STEP, isSeen: true }
  return { left: away < 0 ? 0 : 100, isSeen: false }
}
