import { randomInt, randomUUID } from 'node:crypto'
import type { PictureCaptcha, SlideCaptcha } from '../../src/api/auth'
import { Refusal } from '../frame'
import type { State } from '../state'

/** A slide puzzle that was sent: where its piece belongs, and whether it was solved. */
export interface Slide {
  x: number
  y: number
  isSolved: boolean
}

/** A picture with letters that was sent, for one purpose. */
export interface Letters {
  purpose: string
  text: string
}

const width = 300
const height = 220
const side = 60
/** Pixels by which the piece may miss its place. */
const tolerance = 6

/** The outline of the piece in a square of 60: a knob on top and one to the right. */
const outline = 'M3 17h13a9 9 0 1 1 16 0h13v13a9 9 0 1 1 0 16v11H3z'

const palettes = [
  { sky: '#f3e3d8', sun: '#e9836b', far: '#b9c7c4', near: '#7d9a94', front: '#4c6b66' },
  { sky: '#dfe9ef', sun: '#f6f2e4', far: '#a9b9cc', near: '#6f87a3', front: '#44597a' },
  { sky: '#f0ead6', sun: '#eab04d', far: '#c9cba3', near: '#92a268', front: '#5d7343' },
]

const between = (least: number, most: number) => randomInt(least, most + 1)

/** Hills before a mountain; no two are alike. */
function landscape(): string {
  const { sky, sun, far, near, front } = palettes[randomInt(palettes.length)]
  const top = between(110, 190)
  const ridge = (base: number) => {
    const heights = Array.from({ length: 8 }, () => base + between(-14, 14))
    const waves = heights
      .slice(1)
      .map(
        (next, index) => `Q${index * 50} ${heights[index]} ${index * 50 + 25} ${(heights[index] + next) / 2}`,
      )
    return `M0 ${height}V${heights[0]}${waves.join('')}V${height}z`
  }
  const birds = Array.from(
    { length: 5 },
    () => `M${between(10, 280)} ${between(15, 80)}q5-6 8 0q4-6 9-1`,
  ).join('')
  return [
    `<path fill="${sky}" d="M0 0h${width}v${height}H0z"/>`,
    `<circle cx="${between(30, 270)}" cy="${between(35, 70)}" r="${between(16, 24)}" fill="${sun}"/>`,
    `<path fill="${far}" d="M${top - 130} 170L${top - 14} 62q14-9 28 0L${top + 130} 170z"/>`,
    `<path fill="#fff" d="M${top - 36} 83L${top - 14} 62q14-9 28 0l22 21-14 8-12-9-11 11-11-10-10 8z"/>`,
    `<path fill="${near}" d="${ridge(148)}"/>`,
    `<path fill="${front}" d="${ridge(185)}"/>`,
    `<path fill="none" stroke="${front}" stroke-width="2" stroke-linecap="round" d="${birds}"/>`,
  ].join('')
}

function picture(viewBox: string, wide: number, high: number, content: string): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}" viewBox="${viewBox}">${content}</svg>`
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`
}

export function giveSlide(state: State): SlideCaptcha {
  const captchaKey = randomUUID()
  const x = between(110, width - side - 10)
  const y = between(20, height - side - 20)
  state.slides[captchaKey] = { x, y, isSolved: false }

  const scene = landscape()
  const shape = (look: string) => `<path transform="translate(${x} ${y})" d="${outline}" ${look}/>`
  return {
    captchaKey,
    masterImageBase64: picture(
      `0 0 ${width} ${height}`,
      width,
      height,
      scene + shape('fill="#000" fill-opacity=".45" stroke="#fff" stroke-opacity=".8"'),
    ),
    thumbImageBase64: picture(
      `${x} ${y} ${side} ${side}`,
      side,
      side,
      `<clipPath id="piece">${shape('')}</clipPath><g clip-path="url(#piece)">${scene}</g>` +
        shape('fill="none" stroke="#fff" stroke-width="2"'),
    ),
    displayX: 12,
    displayY: y,
    masterWidth: width,
    masterHeight: height,
    thumbWidth: side,
    thumbHeight: side,
  }
}

/** A wrong answer uses up the puzzle: the next try needs a new one. */
export function solveSlide(state: State, key: string, x: number, y: number) {
  const slide = state.slides[key]
  if (slide && Math.abs(x - slide.x) <= tolerance && Math.abs(y - slide.y) <= tolerance) {
    slide.isSolved = true
    return
  }
  delete state.slides[key]
  throw new Refusal([
    'The piece is not in its place yet. Please try again',
    '拼图未对齐，请重试',
    'ピースの位置がずれています。もう一度お試しください',
  ])
}

/** A solved puzzle lets one SMS go out. */
export function spendSlide(state: State, key = '') {
  const isSolved = state.slides[key]?.isSolved
  delete state.slides[key]
  if (!isSolved)
    throw new Refusal([
      'Please solve the puzzle first',
      '请先完成拼图验证',
      '先にパズル認証を完了してください',
    ])
}

/** Letters that can't be taken for one another. */
const letters = 'ACDEFHJKLMNPRTUVWXY34679'

export function giveLetters(state: State, purpose: string): PictureCaptcha {
  const codeKey = randomUUID()
  const text = Array.from({ length: 4 }, () => letters[randomInt(letters.length)]).join('')
  state.letters[codeKey] = { purpose, text }

  const drawn = [...text].map(
    (letter, index) =>
      `<text x="${18 + index * 26}" y="${between(28, 34)}" transform="rotate(${between(-14, 14)} ${18 + index * 26} 24)">${letter}</text>`,
  )
  const lines = Array.from(
    { length: 3 },
    () => `M0 ${between(4, 36)}Q60 ${between(0, 40)} 120 ${between(4, 36)}`,
  )
  return {
    codeKey,
    base64Img: picture(
      '0 0 120 40',
      120,
      40,
      '<path fill="#f4f2ee" d="M0 0h120v40H0z"/>' +
        `<g font-family="Georgia,serif" font-size="26" font-weight="700" text-anchor="middle" fill="#44597a">${drawn.join('')}</g>` +
        `<path fill="none" stroke="#7d9a94" d="${lines.join('')}"/>`,
    ),
  }
}

/**
 * Does what the letters of a picture protect. Wrong letters are used up at once, right ones only when the action has
 * worked.
 */
export function spendLetters(state: State, key: string, purpose: string, typed: string, act: () => void) {
  const given = state.letters[key]
  if (given?.purpose !== purpose || given.text !== typed.trim().toUpperCase()) {
    delete state.letters[key]
    throw new Refusal([
      'The letters do not match the picture',
      '图形验证码错误，请点击图片刷新',
      '画像の文字と一致しません。画像をタップして更新してください',
    ])
  }
  act()
  delete state.letters[key]
}
