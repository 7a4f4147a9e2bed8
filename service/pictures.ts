import { existsSync, readFileSync } from 'node:fs'
import { relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import sharp from 'sharp'
import { isLanguageCode, type LanguageCode, languages } from '../src/request/languages'
import { scenes } from './designs/scenes'
import { siteById } from './goods/sites'
import { isTint, type Tint, tintMatrix } from './goods/tints'
import { wordsIn } from './texts'

/** The wall behind the goods, and the table under them. */
const grounds = {
  moss: ['#e6ebdd', '#dae1ce'],
  rose: ['#f3e5e4', '#ead7d6'],
  linen: ['#efe9e0', '#e5ddd1'],
  lilac: ['#e9e6f0', '#ddd8e7'],
  mist: ['#e3eaee', '#d6dfe5'],
  straw: ['#f5edd8', '#ebe0c5'],
  sea: ['#dcebe8', '#cddfdb'],
  stone: ['#ececec', '#dfdfdf'],
} as const

export type Ground = keyof typeof grounds
export const groundNames = Object.keys(grounds) as Ground[]

/** How the goods are looked at: width and height of the picture, the edge of the table, and how the art is placed. */
const views = {
  front: { size: [100, 100], table: 74, place: 'translate(17 18) scale(.66)' },
  side: { size: [100, 100], table: 66, place: 'rotate(-9 50 50) translate(14 12) scale(.72)' },
  close: { size: [100, 100], table: 100, place: 'translate(-22 -16) scale(1.36)' },
  back: { size: [100, 100], table: 80, place: 'translate(77 30) scale(-.54 .54)' },
  above: { size: [100, 100], table: 0, place: 'rotate(24 50 50) translate(19 19) scale(.62)' },
  round: { size: [100, 100], table: 74, place: 'translate(17 18) scale(.66)' },
  wide: { size: [114, 44], table: 33, place: 'translate(42 7) scale(.3)' },
  aside: { size: [114, 44], table: 33, place: 'translate(5 7) scale(.3)' },
} as const

export type View = keyof typeof views

/** The address of a picture of goods. */
export const photo = (art: string, ground: Ground, view: View = 'front', tint: Tint = 'own') =>
  `/pictures/goods/${art}.${ground}.${view}.${tint}.svg`

/** The address of the same picture for a list: small, and quick to draw however many there are. */
export const thumbnail = (picture: string) => picture.replace(/\.svg$/, '.webp')

/** The warehouse's photos of goods with this picture: the same thing and colour, on another table. */
export function photosTaken(picture: string): string[] {
  const [, art, tint] = /^\/pictures\/goods\/([a-z0-9-]+)\.\w+\.\w+\.(\w+)\./.exec(picture) ?? []
  return art && isTint(tint)
    ? (['front', 'side', 'above'] as const).map(view => photo(art, 'stone', view, tint))
    : [picture]
}

/** The address of a picture with words in the reader's language. */
export const scene = (name: keyof typeof scenes, language: LanguageCode) =>
  `/pictures/scenes/${name}.${language}.svg`

const drawing = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 8}" height="${height * 8}" viewBox="0 0 ${width} ${height}">${content}</svg>`

const artFile = (name: string) => new URL(`goods/art/${name}.webp`, import.meta.url)

const drawn = new Map<string, string>()

/** The art as an element of 100 by 100; each file is read once. */
export function artOf(name: string) {
  let element = drawn.get(name)
  if (!element) {
    const file = readFileSync(artFile(name), 'base64')
    element = `<image width="100" height="100" href="data:image/webp;base64,${file}"/>`
    drawn.set(name, element)
  }
  return element
}

function drawPhoto(art: string, ground: Ground, view: View, tint: Tint) {
  const { size, table, place } = views[view]
  const [width, height] = size
  const [wall, top] = grounds[ground]
  const matrix = tintMatrix(tint).map(row => [...row, 0, 0].join(' '))
  const filter =
    tint !== 'own' &&
    `<filter id="tint" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix.join(' ')} 0 0 0 1 0"/></filter>`
  const picture = `<rect width="${width}" height="${height}" fill="${wall}"/>
    <rect y="${table}" width="${width}" height="${height - table}" fill="${top}"/>
    <g transform="${place}"${filter ? ' filter="url(#tint)"' : ''}>${artOf(art)}</g>`
  return drawing(
    width,
    height,
    `${filter || ''}
    ${view === 'round' ? `<clipPath id="round"><circle cx="50" cy="50" r="50"/></clipPath><g clip-path="url(#round)">${picture}</g>` : picture}`,
  )
}

/** The language picks the shapes of the characters. */
export const letters = (language: LanguageCode) =>
  `lang="${languages[language].tag}" font-family="Roboto, Arial, sans-serif"`

/** Near enough for a picture to be as wide as its letters. */
const letterWidth = (letter: string) =>
  /[iljI ]/.test(letter)
    ? 0.27
    : /[rtf]/.test(letter)
      ? 0.36
      : /[mwMW]/.test(letter)
        ? 0.88
        : /[A-Z]/.test(letter)
          ? 0.65
          : 0.55

/** A site's name, as its logo. */
function drawLogo(name: string, art?: string) {
  const width = Math.ceil([...name].reduce((sum, letter) => sum + letterWidth(letter) * 16, 0))
  const text = (x: number, y: number, length: number) =>
    `<text x="${x}" y="${y}" font-size="${(16 * length) / width}" font-weight="700" fill="#575757" textLength="${length}" lengthAdjust="spacingAndGlyphs" ${letters('en')}>${name}</text>`
  if (!art) return drawing(width, 20, text(0, 15.5, width))
  const length = Math.min(width * 0.85, 88)
  return drawing(
    100,
    64,
    `<rect width="100" height="64" fill="#f7f7f7"/>
    <g transform="translate(35 7) scale(.3)">${artOf(art)}</g>
    ${text(50 - length / 2, 54, length)}`,
  )
}

/** Goods on a dark ground with two lines and a smaller one. */
function drawScene(
  { art, ground, title, about }: (typeof scenes)[keyof typeof scenes],
  language: LanguageCode,
) {
  const text = (words: string, y: number, size: number, weight: number) =>
    `<text x="16" y="${y}" font-size="${size}" font-weight="${weight}">${words}</text>`
  const words = [
    ...wordsIn(language, title)
      .split('\n')
      .map((line, index) => text(line, 35 + index * 27, 19.5, 600)),
    text(wordsIn(language, about), 92, 11.5, 400),
  ]
  return drawing(
    343,
    112,
    `<rect width="343" height="112" fill="${ground}"/>
    <g fill="#fff" ${letters(language)}>${words.join('')}</g>
    <g transform="translate(241 12) scale(.9)">${artOf(art)}</g>`,
  )
}

const has = <Table extends object>(table: Table, name: string): name is keyof Table & string =>
  Object.hasOwn(table, name)

function draw(kind: string, file: string): string | undefined {
  const [name, ...parts] = file.split('.')
  if (kind === 'goods') {
    const [ground, view, tint] = parts
    const isKnown = has(grounds, ground) && has(views, view) && isTint(tint)
    if (isKnown && /^[a-z0-9-]+$/.test(name) && existsSync(artFile(name)))
      return drawPhoto(name, ground, view, tint)
  }
  if (kind === 'scenes' && has(scenes, name) && isLanguageCode(parts[0]))
    return drawScene(scenes[name], parts[0])
  const site = kind === 'sites' && siteById(Number(name))
  if (site) return drawLogo(site.logo, parts[0] === 'wide' ? site.art : undefined)
}

const thumbnails = new Map<string, Promise<Buffer>>()

/** Each is made once. The painter can't read the format of the art, so that is converted first. */
function thumbnailOf(picture: string, width: number) {
  const make = async () => {
    const [address, art] = /data:image\/webp;base64,([^"]+)/.exec(picture) as unknown as [string, string]
    const readable = await sharp(Buffer.from(art, 'base64'))
      .resize(300)
      .png({ compressionLevel: 1 })
      .toBuffer()
    const whole = picture.replace(address, `data:image/png;base64,${readable.toString('base64')}`)
    // Drawn in its size at once: at 72 it would be 800 wide.
    return sharp(Buffer.from(whole), { density: (72 * width) / 800 })
      .webp({ quality: 90, effort: 1 })
      .toBuffer()
  }
  const made = thumbnails.get(picture) ?? make()
  thumbnails.set(picture, made)
  return made
}

const empty = drawing(100, 100, '<rect width="100" height="100" fill="#f7f7f7"/>')

const lasting = { 'cache-control': 'public, max-age=31536000, immutable' }
const headers = { ...lasting, 'content-type': 'image/svg+xml' }

/** Lies under `/pictures`. Every address always shows the same picture. */
export const pictures = new Hono()
  .get(
    '/film/*',
    serveStatic({
      root: relative(process.cwd(), fileURLToPath(new URL('designs', import.meta.url))),
      rewriteRequestPath: path => path.replace('/pictures', ''),
    }),
  )
  .get('/photo.php', context => context.body(empty, 200, headers))
  .get('/:kind/:file', async context => {
    const { kind, file } = context.req.param()
    const picture = draw(kind, file)
    if (!picture) return context.notFound()
    if (kind !== 'goods' || !file.endsWith('.webp')) return context.body(picture, 200, headers)
    const small = new Uint8Array(await thumbnailOf(picture, file.includes('.round.') ? 160 : 360))
    return context.body(small, 200, { ...lasting, 'content-type': 'image/webp' })
  })
