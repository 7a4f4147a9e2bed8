import type { CSSProperties } from 'vue'
import type { DesignItem } from '../../design'

/** The space above and below a widget of the lottery, which grows with the screen. */
export function spaceAround({ margin1, margin3 }: DesignItem): CSSProperties {
  const space = (length: unknown) => `calc(${2 * (Number(length) || 0)} * var(--rpx))`
  return { marginTop: space(margin1), marginBottom: space(margin3) }
}
