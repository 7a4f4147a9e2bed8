import type { StyleValue } from 'vue'
import {
  boxStyle,
  groundOf,
  marginsOf,
  onScreen,
  paddingsOf,
  stretched,
  wordedBox,
} from '@/features/design/box'
import type { DesignItem } from '@/features/design/design'

type Box = (item: DesignItem) => StyleValue

const asWritten: Box = ({ style }) => style
const unspaced: Box = item => groundOf(item)
const plain: Box = () => undefined

/** The background: a picture, or a style text, over a colour. */
const layered: Box = ({ bgImage, stylebg, cont }) => [
  bgImage ? { background: stretched(bgImage) } : stylebg,
  cont.color ? { backgroundColor: cont.color } : undefined,
]

/** Most kinds of blocks use only some of the styles that a designer can set. */
const boxes: Record<string, Box | undefined> = {
  limit4: asWritten,
  limit5: unspaced,
  limit6: unspaced,
  limit7: asWritten,
  optional: item => layered({ ...item, cont: {} }),
  progroup1: asWritten,
  progroup2: asWritten,
  prolist5: asWritten,
  prolist6: unspaced,
  prolist7: asWritten,
  prolist9: plain,
  ranklist: layered,
  ranklist2: item => [layered(item), marginsOf(item, onScreen), paddingsOf(item, onScreen)],
  reclist1: asWritten,
  reclist31: asWritten,
  reclist32: asWritten,
  reclist4: asWritten,
  reclist5: asWritten,
  reclist6: asWritten,
  reclist8: unspaced,
  reclist9: wordedBox,
  reclist_guang: plain,
}

export const boxOf: Box = item => (boxes[item.type] ?? boxStyle)(item)
