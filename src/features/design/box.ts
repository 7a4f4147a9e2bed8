import type { CSSProperties } from 'vue'
import type { DesignItem } from './design'

/** A length that the designer typed. Anything that is no number counts as 0. */
const pixels = (length: unknown) => Number(length) || 0

const inPixels = (length: number) => `${length}px`
/** Grows with the screen, which is 750 wide. */
export const onScreen = (length: number) => `calc(${length} * var(--rpx))`

const applied = (length: unknown, write: (length: number) => string) =>
  pixels(length) ? write(pixels(length)) : undefined

/** The margins of a widget's box. If the designer has set none, the widget's own stay. */
export const marginsOf = (item: DesignItem, write = inPixels): CSSProperties => ({
  marginTop: applied(item.margin1, write),
  marginRight: applied(item.margin2, write),
  marginBottom: applied(item.margin3, write),
  marginLeft: applied(item.margin4, write),
})

/** The same for the paddings. */
export const paddingsOf = (item: DesignItem, write = inPixels): CSSProperties => ({
  paddingTop: applied(item.padding1, write),
  paddingRight: applied(item.padding2, write),
  paddingBottom: applied(item.padding3, write),
  paddingLeft: applied(item.padding4, write),
})

/** A background picture that fills the whole box. */
export const stretched = (picture: string) => `url(${JSON.stringify(picture)}) 0 0 / 100% 100% no-repeat`

export const groundOf = ({ bgImage, cont }: DesignItem): CSSProperties => ({
  background: bgImage ? stretched(bgImage) : cont.color || undefined,
})

/** The look of a widget's box. */
export const boxStyle = (item: DesignItem): CSSProperties => ({
  ...marginsOf(item),
  ...paddingsOf(item),
  ...groundOf(item),
})

/** The same for a widget whose words the designer colours. */
export const wordedBox = (item: DesignItem): CSSProperties => ({
  ...boxStyle(item),
  color: item.fontColor || undefined,
})

/** How much the spaces of a block reduce the width of its pictures, in pixels. */
export const sideSpace = ({ margin2, margin4, padding2, padding4 }: DesignItem) =>
  [margin2, margin4, padding2, padding4].map(pixels).reduce((sum, length) => sum + length)
