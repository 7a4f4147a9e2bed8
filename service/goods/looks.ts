import sharp from 'sharp'
import grids from './art/looks.json' with { type: 'json' }
import { type Colour, colourOf } from './colours'
import { type Tint, tintMatrix } from './tints'

/** Red, green, blue, and how much of this place the subject covers; each up to 255. */
type Place = [red: number, green: number, blue: number, cover: number]

/** A subject is looked at on a grid with so many places a side. */
const SIDE = 8

/** Pixels whose subject is opaque and whose background is not. */
interface Cutout {
  pixels: Uint8Array
  width: number
}

/** The square that holds the subject. */
function frameOf({ pixels, width }: Cutout) {
  const xs: number[] = []
  const ys: number[] = []
  for (let at = 0; at < pixels.length / 4; at++)
    if (pixels[at * 4 + 3] > 40) {
      xs.push(at % width)
      ys.push(Math.floor(at / width))
    }
  const bounds = (values: number[]) =>
    values.reduce(([low, high], value) => [Math.min(low, value), Math.max(high, value + 1)], [Infinity, 0])
  const [[left, right], [top, bottom]] = [bounds(xs), bounds(ys)]
  const size = Math.max(right - left, bottom - top)
  return { size, left: (left + right - size) / 2, top: (top + bottom - size) / 2 }
}

/** The subject alone, whatever its size and place in the picture. */
export function gridOf({ pixels, width }: Cutout): Place[] {
  const { size, left, top } = frameOf({ pixels, width })
  const sums = Array.from({ length: SIDE * SIDE }, () => [0, 0, 0, 0])
  for (let at = 0; at < pixels.length / 4; at++) {
    const [red, green, blue, cover] = pixels.subarray(at * 4, at * 4 + 4)
    const column = Math.floor((((at % width) - left) / size) * SIDE)
    const row = Math.floor(((Math.floor(at / width) - top) / size) * SIDE)
    const sum = cover > 40 && sums[row * SIDE + column]
    if (sum) [red * cover, green * cover, blue * cover, cover].forEach((part, index) => (sum[index] += part))
  }
  const area = (size / SIDE) ** 2
  return sums.map(([red, green, blue, cover]) => {
    const part = (sum: number) => Math.round(sum / (cover || 1))
    return [part(red), part(green), part(blue), Math.min(255, Math.round(cover / area))]
  })
}

/** How much the colours of a whole picture count, compared with the colours at their places. */
const COLOURS_WEIGH = 3

/** Numbers that describe a picture. Similar pictures get similar numbers. */
function lookOf(grid: Place[]): number[] {
  const all = grid.reduce((sum, [, , , cover]) => sum + cover, 0)
  const shares = new Array<number>(27).fill(0)
  for (const [red, green, blue, cover] of grid) {
    const third = (part: number) => Math.min(2, Math.floor(part / 86))
    shares[third(red) * 9 + third(green) * 3 + third(blue)] += (cover / all) * COLOURS_WEIGH
  }
  const places = grid.flatMap(([red, green, blue, cover]) => {
    const light = red * 0.3 + green * 0.59 + blue * 0.11
    return [255, light / 2, red - green, (red + green) / 2 - blue].map(part => (part * cover) / 255 ** 2)
  })
  return [...places, ...shares].map(value => Math.round(value * 100) / 100)
}

const known = new Map<string, { look: number[]; colour: Colour }>()

function artIn(art: string, tint: Tint): Place[] {
  const matrix = tintMatrix(tint)
  const bytes = Buffer.from(grids[art as keyof typeof grids], 'base64')
  return Array.from({ length: SIDE * SIDE }, (_, index) => {
    const [red, green, blue, cover] = bytes.subarray(index * 4, index * 4 + 4)
    const [newRed, newGreen, newBlue] = matrix.map(([ofRed, ofGreen, ofBlue]) =>
      Math.min(255, Math.max(0, red * ofRed + green * ofGreen + blue * ofBlue)),
    )
    return [newRed, newGreen, newBlue, cover]
  })
}

function mainColour(grid: Place[]): Colour {
  const shares = new Map<Colour, number>()
  for (const [red, green, blue, cover] of grid) {
    const colour = colourOf(red, green, blue)
    shares.set(colour, (shares.get(colour) ?? 0) + cover)
  }
  return [...shares].toSorted(([, one], [, other]) => other - one)[0][0]
}

/** What the art of goods looks like, and the colour that it mostly has. */
export function artLook(art: string, tint: Tint) {
  const name = `${art}.${tint}`
  const found = known.get(name)
  if (found) return found
  const grid = artIn(art, tint)
  const made = { look: lookOf(grid), colour: mainColour(grid) }
  known.set(name, made)
  return made
}

/** Photos are looked at in this size. */
const WIDTH = 96
/** Colours so near to one another are the same. */
const SAME = 12

/** Everything that has the colours of the edge, and reaches it, is background. */
function cutOut({ pixels, width }: Cutout): Cutout {
  const height = pixels.length / 4 / width
  const isSame = (one: number, other: number) =>
    Math.hypot(...[0, 1, 2].map(part => pixels[one * 4 + part] - pixels[other * 4 + part])) < SAME
  const all = Array.from({ length: width * height }, (_, at) => at)
  const edge = all.filter(
    at => at < width || at >= width * (height - 1) || at % width === 0 || at % width === width - 1,
  )
  const colours: number[] = []
  for (const at of edge) if (!colours.some(colour => isSame(colour, at))) colours.push(at)

  const background = new Set(edge)
  for (const at of background) {
    const [x, y] = [at % width, Math.floor(at / width)]
    const around = [
      x > 0 && at - 1,
      x < width - 1 && at + 1,
      y > 0 && at - width,
      y < height - 1 && at + width,
    ]
    for (const next of around)
      if (next !== false && !background.has(next) && colours.some(colour => isSame(colour, next)))
        background.add(next)
  }
  // If no subject is found, the whole picture counts.
  if (background.size > all.length * 0.98) return { pixels, width }
  const cut = pixels.slice()
  for (const at of background) cut[at * 4 + 3] = 0
  return { pixels: cut, width }
}

export async function photoLook(file: ArrayBuffer): Promise<number[]> {
  const { data, info } = await sharp(file)
    .rotate()
    .flatten({ background: '#fff' })
    .resize(WIDTH, WIDTH, { fit: 'inside' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true })
  return lookOf(gridOf(cutOut({ pixels: new Uint8Array(data), width: info.width })))
}

export const distance = (one: number[], other: number[]) =>
  one.reduce((sum, value, index) => sum + (value - (other[index] ?? 0)) ** 2, 0)
