import type { AttributeLevel, Combination, ProductBuyInfo } from '@/api/legacy/purchase'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'

/** The ids of a combination's values, one for each level. */
const partsOf = ({ classarr }: Combination) => String(classarr).split(',')

/** The combination of one chosen value for each level. */
export const combinationOf = (combinations: Combination[], chosen: (Id | undefined)[]) =>
  combinations.find(combination => {
    const parts = partsOf(combination)
    return parts.length === chosen.length && parts.every((part, level) => part === String(chosen[level]))
  })

/**
 * For each value of the first level, whether it can be sent at once. With a second level, together with the value
 * chosen there.
 */
export function stockOfFirst(
  { attdatas, attsdatas }: Pick<ProductBuyInfo, 'attdatas' | 'attsdatas'>,
  levels: AttributeLevel[],
  chosen: (Id | undefined)[],
): boolean[] {
  const [first, second] = levels
  if (!first) return []
  const place = listOf(second?.child).findIndex(({ id }) => String(id) === String(chosen[1]))
  const offered = listOf(second ? attsdatas?.[Math.max(0, place)] : attdatas)
  return listOf(first.child).map(({ id }) => {
    const found = offered.find(combination => partsOf(combination).includes(String(id)))
    return found?.isHaveStock === 1
  })
}

/** The text about the pieces left. */
export function stockText(pieces: number): string {
  if (pieces >= 10) return i18n.inStock
  return pieces > 0 ? `${i18n.noStock} (${pieces} ${i18n.shengyu})` : i18n.noStock
}
