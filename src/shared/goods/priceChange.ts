import { calculator } from '@/common/math'

/** How far a price has moved since an earlier one; without that one it hasn't. */
export function priceChange(price: number, before: number | null | undefined) {
  const difference = before ? calculator(price).subtract(before).toNumber() : 0
  return { isIncrease: difference > 0, diffPrice: Math.abs(difference) }
}
