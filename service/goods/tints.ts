/** Other colours of the same art: how far its hues are turned, in degrees. */
const turns = { own: 0, grey: undefined, warm: 130, cool: -110 } as const

export type Tint = keyof typeof turns

export const isTint = (name: string): name is Tint => Object.hasOwn(turns, name)

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** What red, green and blue become, as SVG's colour matrix has it: one row for each, its parts of the old ones. */
export function tintMatrix(tint: Tint): [number, number, number][] {
  const turn = turns[tint]
  const [cos, sin] = turn === undefined ? [0, 0] : [Math.cos(radians(turn)), Math.sin(radians(turn))]
  return [
    [0.213 + cos * 0.787 - sin * 0.213, 0.715 - cos * 0.715 - sin * 0.715, 0.072 - cos * 0.072 + sin * 0.928],
    [0.213 - cos * 0.213 + sin * 0.143, 0.715 + cos * 0.285 + sin * 0.14, 0.072 - cos * 0.072 - sin * 0.283],
    [0.213 - cos * 0.213 - sin * 0.787, 0.715 - cos * 0.715 + sin * 0.715, 0.072 + cos * 0.928 + sin * 0.072],
  ]
}
