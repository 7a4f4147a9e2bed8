/*
 * Names twelve colours in three languages and sorts an RGB value into one of them by its lightness
 * and hue.
 */
import type { Words } from '../texts'

/** By their numbers in the dictionary. */
export const colours = {
  1: ['black', '黑色', 'ブラック'],
  2: ['grey', '灰色', 'グレー'],
  3: ['white', '白色', 'ホワイト'],
  4: ['red', '红色', 'レッド'],
  5: ['pink', '粉色', 'ピンク'],
  6: ['orange', '橙色', 'オレンジ'],
  7: ['brown', '棕色', 'ブラウン'],
  8: ['beige', '米色', 'ベージュ'],
  9: ['yellow', '黄色', 'イエロー'],
  10: ['green', '绿色', 'グリーン'],
  11: ['blue', '蓝色', 'ブルー'],
  12: ['purple', '紫色', 'パープル'],
} satisfies Record<number, Words>

export type Colour = keyof typeof colours

/** What people call a colour that is given by its red, green and blue. */
export function colourOf(red: number, green: number, blue: number): Colour {
  const [highest, lowest] = [Math.max(red, green, blue), Math.min(red, green, blue)]
  const range = highest - lowest
  const light = (highest + lowest) / 510
  // Channels this close together count as black, grey or white; returning here also keeps zero out
  // of the divisions below.
  if (range < 45) return light < 0.3 ? 1 : light < 0.75 ? 2 : 3
  const sixth =
    highest === red
      ? (green - blue) / range
      : highest === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4
  // Adding 360 turns negative angles, where blue exceeds green in a red, into positive ones. For
  // 139, 69, 19 the hue is 25 and the lightness 0.31, which gives brown.
  const hue = (sixth * 60 + 360) % 360
  if (hue < 14 || hue >= 320) return light > 0.62 ? 5 : 4
  if (hue < 45) return light < 0.48 ? 7 : light > 0.72 ? 8 : 6
  if (hue < 66) return 9
  if (hue < 165) return 10
  return hue < 250 ? 11 : 12
}
