import type { OfferedCoupon } from '@/api/coupon'
import { i18n, text } from '@/common/i18n'

/** The result of taking a coupon. */
export interface ClaimOutcome {
  isClaimed: boolean
  /** The member can't get it, so the button is disabled. */
  isOver: boolean
  text: string
}

const refusals: Record<number, () => string> = {
  2: () => i18n.v2.coupon19,
  6: () => i18n.v2.coupon20,
  7: () => i18n.v2.coupon21,
  8: () => i18n.v2.coupon20,
  9: () => i18n.v2.coupon20,
}

/** Reads the code in the answer. */
export function readClaim(answer: number | null | undefined): ClaimOutcome {
  const code = Number(answer ?? 0)
  if (code <= 0) return { isClaimed: true, isOver: false, text: i18n.v2.coupon15 }
  const refusal = refusals[code]
  return { isClaimed: false, isOver: Boolean(refusal), text: refusal?.() ?? i18n.v2.coupon18 }
}

export const isSoldOut = ({ quantity, receiveQuantity }: OfferedCoupon) =>
  (quantity ?? undefined) !== undefined && Number(quantity) - Number(receiveQuantity ?? 0) <= 0

/** How long a coupon will be valid, if it has no two dates. Empty when nothing is known. */
export function validityOf({ expirationInfo }: OfferedCoupon): string | undefined {
  switch (expirationInfo?.type) {
    case 0:
      return i18n.v2.coupon16
    case 1:
      return undefined
    case 2:
      return text('v2.coupon12', {
        num1: expirationInfo.todoDays ?? 0,
        num2: expirationInfo.expireDay ?? 0,
      })
    default:
      return ''
  }
}
