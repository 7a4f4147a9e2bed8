import type { Drawing, Ground, Language } from './draw'
import { art, box, cloth, colours, cut, icon, photo, picture, stitches, widthOf, words } from './draw'

/** A bare icon. */
export const line = (name: string, colour = colours.text, size = 24): Drawing =>
  picture(size, size, icon(name.includes(':') ? name : `solar:${name}-linear`, size, colour))

/** The filled form: an active tab, or something that was switched on. */
export const filled = (name: string, colour = colours.accent, size = 24): Drawing =>
  line(`solar:${name}-bold`, colour, size)

/** An icon on a round ground of its own. */
export const disc = (name: string, colour: string, ground: string, size = 40): Drawing =>
  picture(
    size,
    size,
    box(0, 0, size, size, ground, size / 2),
    icon(`solar:${name}-linear`, size * 0.56, colour, size * 0.22, size * 0.22),
  )

/** A thing without a background, and one that is shown like goods. */
export const thing = (name: string, size: number): Drawing => picture(size, size, art(name, size))
export const goods = (name: string, ground: Ground, size: number, round = 0): Drawing =>
  picture(size, size, photo(name, ground, size, round))

/** For an empty list: plain cloth, and what the list is for. */
export const empty = (name: string): Drawing =>
  picture(160, 160, cut(0, 0, 160, 160, 80, cloth(0, 0, 160, 160)), art(name, 80, 40, 40))

/** White and light flags get an edge, so that they don't run into the page. */
export const flag = (country: string): Drawing =>
  picture(
    32,
    24,
    cut(0, 0, 32, 24, 4, icon(`flag:${country}-4x3`, 32, colours.text, 0, -4)),
    '<rect x=".25" y=".25" width="31.5" height="23.5" rx="3.75" fill="none" stroke="#000" stroke-opacity=".14" stroke-width=".5"/>',
  )

type Tone = 'plain' | 'new' | 'used' | 'warn'

const tones: Record<Tone, [ground: string, letters: string]> = {
  plain: [colours.sunken, colours.soft],
  new: [colours.goodPale, colours.good],
  used: [colours.violetPale, colours.violet],
  warn: [colours.accentPale, colours.accentDeep],
}

/** A word or two that say what a thing is. */
export function tag(text: string, tone: Tone, language: Language): Drawing {
  const [ground, letters] = tones[tone]
  const width = widthOf(text, 11) + 12
  return picture(
    width,
    18,
    box(0, 0, width, 18, ground, 4),
    words(text, width / 2, 13, { size: 11, colour: letters, anchor: 'middle', language }),
  )
}

/** The same without words. */
export const iconTag = (...names: string[]): Drawing => {
  const width = names.length * 16 + 8
  const icons = names.map((name, index) =>
    icon(`solar:${name}-linear`, 14, tones.plain[1], 5 + index * 16, 2),
  )
  return picture(width, 18, box(0, 0, width, 18, tones.plain[0], 4), ...icons)
}

/** The mark in the upper left corner of goods. */
export function corner(text: string, language: Language): Drawing {
  const width = widthOf(text, 11) + 14
  return picture(
    width,
    20,
    cut(-8, -8, width + 8, 28, 8, box(0, 0, width, 20, colours.accentDeep)),
    words(text, width / 2, 14, { size: 11, strong: true, colour: colours.white, anchor: 'middle', language }),
  )
}

/** Lies over the darkened picture of goods that can't be bought any more. */
export const overGoods = (text: string, language: Language): Drawing =>
  picture(
    80,
    80,
    `<circle cx="40" cy="40" r="38.5" fill="#000" fill-opacity=".35" stroke="#fff" stroke-width="1.5"/>`,
    words(text, 40, 45, { size: 14, strong: true, colour: colours.white, anchor: 'middle', language }),
  )

/** A rubber stamp over a coupon that is used up or out of date. */
export const stamp = (text: string, language: Language): Drawing =>
  picture(
    80,
    80,
    `<g transform="rotate(-16 40 40)" fill="none" stroke="${colours.outline}"><circle cx="40" cy="40" r="37" stroke-width="2"/><circle cx="40" cy="40" r="32" stroke-dasharray="5 3.38"/>`,
    words(text, 40, 45, {
      size: 14,
      strong: true,
      colour: colours.outline,
      anchor: 'middle',
      language,
    }).replace('<text', '<text stroke="none"'),
    '</g>',
  )

/** A quiet button: an icon and a word. */
export function wordButton(name: string, text: string, language: Language): Drawing {
  const width = widthOf(text, 12) + 38
  return picture(
    width,
    26,
    box(0, 0, width, 26, colours.sunken, 13),
    icon(`solar:${name}-linear`, 16, colours.soft, 9, 5),
    words(text, 29, 17.5, { size: 12, colour: colours.soft, language }),
  )
}

/** An icon and a word that explain the number after them. */
export function caption(name: string, text: string, language: Language): Drawing {
  return picture(
    widthOf(text, 12) + 20,
    18,
    icon(`solar:${name}-linear`, 16, colours.soft, 0, 1),
    words(text, 20, 13.5, { size: 12, colour: colours.soft, language }),
  )
}

/** A result in large letters. */
export function outcome(text: string, thread: string, language: Language): Drawing {
  const width = widthOf(text, 20) + 16
  return picture(
    width,
    40,
    words(text, width / 2, 22, { size: 20, strong: true, anchor: 'middle', language }),
    stitches(width / 2, 36, thread),
  )
}

/** The sign of a language: a letter that only its readers write. */
export const letter = (text: string, language: Language = 'en'): Drawing =>
  picture(
    24,
    24,
    `<rect x="2.75" y="2.75" width="18.5" height="18.5" rx="5" fill="none" stroke="${colours.soft}" stroke-width="1.5"/>`,
    words(text, 12, 16.5, { size: 12, strong: true, colour: colours.soft, anchor: 'middle', language }),
  )
