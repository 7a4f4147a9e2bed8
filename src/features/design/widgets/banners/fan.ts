/**
 * The place of a picture in a fan: how near it is, which also decides its size, and how far it is from the middle.
 */
export interface FanPlace {
  depth: number
  offset: number
}

/** The places of some pictures, from the left: the middle one in front, the others behind it to both sides. */
export function fanPlaces(count: number): FanPlace[] {
  const middle = Math.floor(count / 2)
  return Array.from({ length: count }, (_, index) => ({
    depth: middle + 1 - Math.abs(index - middle),
    offset: index - middle,
  }))
}

/** The place of a picture after the fan has been turned by some steps, to the right or, below 0, to the left. */
export const placeAfter = (places: FanPlace[], index: number, steps: number) =>
  places[(((index + steps) % places.length) + places.length) % places.length]!
