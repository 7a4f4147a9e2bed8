/** Draws the app's pictures into `public/`, where they are committed: building the app needs neither fonts nor icon sets. */
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, extname } from 'node:path'
import sharp, { type Sharp } from 'sharp'
import { type Drawing, sign } from './pictures/draw'
import { pictures } from './pictures/table'

/** Pixels in the file for each pixel of the drawing. */
const sharpness = 3

/**
 * Only the outer size is multiplied, and the viewBox stays: a drawing 100 wide becomes 300 pixels
 * at scale 3, with its coordinates unchanged.
 */
const paint = ({ width, height, frames }: Drawing, scale: number) =>
  frames.map(frame =>
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${frame}</svg>`,
    ),
  )

/**
 * The ending of the file's name chooses the format. Still formats take the first frame only. A GIF
 * takes them all, at scale 2, 80 ms each, and repeats for ever.
 */
const formats: Record<string, (drawing: Drawing) => Sharp> = {
  '.png': drawing => sharp(paint(drawing, sharpness)[0]).png({ palette: true, quality: 90, effort: 10 }),
  '.webp': drawing => sharp(paint(drawing, sharpness)[0]).webp({ quality: 88 }),
  '.jpg': drawing => sharp(paint(drawing, sharpness)[0]).jpeg({ quality: 88, mozjpeg: true }),
  '.gif': drawing =>
    sharp(paint(drawing, 2), { join: { animated: true } }).gif({
      delay: drawing.frames.map(() => 80),
      loop: 0,
    }),
}

const target = new URL('../public/', import.meta.url)

await Promise.all(
  Object.entries(pictures).map(async ([address, drawing]) => {
    const file = new URL(address, target)
    // Several pictures may ask for the same folder at once; with recursive, one that exists is no
    // error.
    await mkdir(dirname(file.pathname), { recursive: true })
    await formats[extname(address)](drawing).toFile(file.pathname)
  }),
)
// A file of its own needs the namespace, which the sign lacks for use inside other drawings. Only
// the first, outer tag is replaced.
await writeFile(
  new URL('favicon.svg', target),
  sign(32).replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"'),
)

console.log(`${Object.keys(pictures).length} pictures drawn`)
