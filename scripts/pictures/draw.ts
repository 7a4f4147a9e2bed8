import { readFileSync } from 'node:fs'
import { getIconData, iconToSVG, replaceIDs } from '@iconify/utils'
import { loadCollectionFromFS } from '@iconify/utils/lib/loader/fs'

/** A picture before it is painted. Sizes are those on the phone; a picture that moves has several frames. */
export interface Drawing {
  width: number
  height: number
  frames: string[]
}

export type Language = 'en' | 'ja_JP' | 'zh_CN' | 'zh_TW'

/** Colours and cloth come from the app's own stylesheet, so that pictures and pages stay alike. */
const look = readFileSync(new URL('../../src/look.css', import.meta.url), 'utf8')

function fromLook(pattern: RegExp) {
  const found = look.match(pattern)?.[1]
  if (!found) throw new Error(`look.css has no ${pattern}`)
  return found
}

const token = (name: string) => fromLook(new RegExp(`--${name}: (#[0-9a-f]+)`))

export const colours = {
  text: token('text'),
  soft: token('text-soft'),
  faint: token('text-faint'),
  sunken: token('sunken'),
  line: token('line'),
  outline: token('outline'),
  accent: token('accent'),
  accentDeep: token('accent-deep'),
  accentPale: token('accent-pale'),
  dark: token('dark'),
  gold: token('gold'),
  danger: token('danger'),
  good: token('good'),
  goodPale: token('good-pale'),
  violet: token('violet'),
  violetPale: token('violet-pale'),
  white: '#fff',
}

/** Wall and table behind a thing that is shown like goods in a photo. */
const grounds = {
  linen: ['#efe9e0', '#e5ddd1'],
  mist: ['#e3eaee', '#d6dfe5'],
  rose: ['#f3e5e4', '#ead7d6'],
  moss: ['#e6ebdd', '#dae1ce'],
  lilac: ['#e9e6f0', '#ddd8e7'],
  straw: ['#f5edd8', '#ebe0c5'],
} as const

export type Ground = keyof typeof grounds

export const picture = (width: number, height: number, ...parts: string[]): Drawing => ({
  width,
  height,
  frames: [parts.join('')],
})

const iconSets = Object.fromEntries(
  await Promise.all(
    ['solar', 'fluent-emoji', 'flag', 'simple-icons'].map(async set => [
      set,
      await loadCollectionFromFS(set),
    ]),
  ),
)

/** An icon by its full name, such as "solar:heart-linear", in a square. */
export function icon(name: string, size = 24, colour = colours.text, x = 0, y = 0) {
  const [set, key] = name.split(':')
  const data = getIconData(iconSets[set], key)
  if (!data) throw new Error(`There is no icon ${name}`)
  const { attributes, body } = iconToSVG(data)
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="${attributes.viewBox}" color="${colour}">${replaceIDs(body)}</svg>`
}

export const art = (name: string, size: number, x = 0, y = 0) =>
  icon(`fluent-emoji:${name}`, size, colours.text, x, y)

export const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`

let clips = 0

/** Cuts the parts off at a box with round corners. */
export function cut(x: number, y: number, width: number, height: number, round: number, ...parts: string[]) {
  const id = `cut${++clips}`
  return `<clipPath id="${id}">${box(x, y, width, height, '#000', round)}</clipPath><g clip-path="url(#${id})">${parts.join('')}</g>`
}

/** The header's cloth. Its pattern is centred like that of the page. */
export function cloth(x: number, y: number, width: number, height: number) {
  const tile = decodeURIComponent(fromLook(/--cloth: url\("data:image\/svg\+xml,(<svg.+<\/svg>)"\)/))
  const id = `cloth${++clips}`
  const left = x + width / 2 - 84
  return `<pattern id="${id}" patternUnits="userSpaceOnUse" x="${left}" y="${y}" width="168" height="168">${tile}</pattern>${box(x, y, width, height, colours.accentPale)}${box(x, y, width, height, `url(#${id})`)}`
}

/** Wall and table, without anything on it. */
export function room(ground: Ground, x: number, y: number, width: number, height: number) {
  const [wall, table] = grounds[ground]
  const edge = Math.round(height * 0.74)
  return box(x, y, width, height, wall) + box(x, y + edge, width, height - edge, table)
}

/** A thing on its ground, as goods are shown. */
export const photo = (thing: string, ground: Ground, size: number, round: number, x = 0, y = 0) =>
  cut(
    x,
    y,
    size,
    size,
    round,
    room(ground, x, y, size, size),
    art(thing, size * 0.66, x + size * 0.17, y + size * 0.18),
  )

const letters: Record<Language, string> = {
  en: 'Roboto, Noto Sans CJK SC',
  ja_JP: 'Roboto, Noto Sans CJK JP',
  zh_CN: 'Roboto, Noto Sans CJK SC',
  zh_TW: 'Roboto, Noto Sans CJK TC',
}

interface Lettering {
  size?: number
  colour?: string
  strong?: boolean
  anchor?: 'start' | 'middle' | 'end'
  language?: Language
}

/** Text on one or several lines; `y` is the foot of the first. */
export function words(text: string, x: number, y: number, lettering: Lettering = {}) {
  const { size = 14, colour = colours.text, strong = false, anchor = 'start', language = 'en' } = lettering
  const lines = text
    .split('\n')
    .map((line, index) => `<tspan x="${x}" y="${y + index * Math.round(size * 1.4)}">${line}</tspan>`)
  return `<text xml:lang="${language.replace('_', '-')}" font-family="${letters[language]}" font-size="${size}" font-weight="${strong ? 700 : 400}" fill="${colour}" text-anchor="${anchor}">${lines.join('')}</text>`
}

/** Roughly how wide a line will be: enough to draw a box around a word or two. */
export function widthOf(text: string, size: number) {
  const share = (letter: string) => {
    if (letter > '\u2e80') return 1
    if (/[ iljtfrI.,'!-]/.test(letter)) return 0.32
    return /[A-Zmw]/.test(letter) ? 0.7 : 0.55
  }
  return Math.ceil([...text].reduce((width, letter) => width + share(letter) * size, 0))
}

/** The app's name as it is written; `thread` is the width of its line. */
export const wordmark = (x: number, y: number, height: number, thread: number, colour = colours.text) =>
  `<svg x="${x}" y="${y}" width="${(height * 93) / 23}" height="${height}" viewBox="0 0 93 23" fill="none" stroke="${colour}" stroke-width="${thread}" stroke-linecap="round" stroke-linejoin="round"><path transform="translate(1.5)" d="${letterS}"/><path transform="translate(15.1)" d="M.2 14H12A6 6 0 1 0 10.2 18.3"/><path transform="translate(31.3)" d="M0 2.5V20"/><path transform="translate(34.3)" d="M0 8 5.5 20 11 8"/><path transform="translate(47.9)" d="M12 8V20M12 14A6 6 0 1 1 0 14 6 6 0 1 1 12 14"/><path transform="translate(64.5)" d="M0 8V20M0 13.5A5.5 5.5 0 0 1 11 13.5V20"/><path transform="translate(79.7)" d="M.2 14H12A6 6 0 1 0 10.2 18.3"/></svg>`

const letterS =
  'M9.4 9.9C8.6 8.7 7.1 8 5.1 8 2.7 8 1 9.2 1 11 1 15.2 9.8 12.8 9.8 17 9.8 18.8 7.9 20 5.4 20 3.2 20 1.5 19.3.7 18'

/** The app's sign: the first letter of its name on the colour of its thread. */
export const sign = (size: number, x = 0, y = 0) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32"><rect width="32" height="32" rx="7" fill="${colours.accentDeep}"/><path transform="translate(8.1 -4.2) scale(1.44)" d="${letterS}" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`

/** Three stitches that lead on to what comes next. */
export function stitches(x: number, y: number, colour = colours.accent, upright = false) {
  return [-9, 0, 9]
    .map(step =>
      upright ? box(x - 1, y + step - 3, 2, 6, colour, 1) : box(x + step - 3, y - 1, 6, 2, colour, 1),
    )
    .join('')
}
