import type { CSSProperties } from 'vue'
import type { DesignItem } from './design'

/** A length that the designer typed; what is no number counts as none. */
const pixels = (length: unknown) => Number(length) || 0

const applied = (length: unknown) => (pixels(length) ? `${pixels(length)}px` : undefined)

/** The look of a widget's box. Spaces that the designer left open stay the widget's own. */
export function boxStyle(item: DesignItem): CSSProperties {
  return {
    marginTop: applied(item.margin1),
    marginRight: applied(item.margin2),
    marginBottom: applied(item.margin3),
    marginLeft: applied(item.margin4),
    paddingTop: applied(item.padding1),
    paddingRight: applied(item.padding2),
    paddingBottom: applied(item.padding3),
    paddingLeft: applied(item.padding4),
    background: item.bgImage
      ? `url(${JSON.stringify(item.bgImage)}) 0 0 / 100% 100% no-repeat`
      : item.cont.color || undefined,
    color: item.fontColor || undefined,
  }
}

/** What an item's spaces take from the width of its pictures, in pixels. */
export const sideSpace = ({ margin2, margin4, padding2, padding4 }: DesignItem) =>
  [margin2, margin4, padding2, padding4].map(pixels).reduce((sum, length) => sum + length)
