import { calculator } from '@/common/math'

/** The difference between a price and an earlier one; 0 without an earlier one. */
export function priceChange(price: number, before: number | null | undefined) {
  const difference = before ? calculator(price).subtract(before).toNumber() : 0
  return { isIncrease: difference > 0, diffPrice: Math.abs(difference) }
}
