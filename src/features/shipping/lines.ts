import type { ShippingLine } from '@/api/delivery'
import { calculator } from '@/common/math'
import { isKnown } from '@/common/reading'

/** A line as it is offered. A price that the server left out stays unknown. */
export type OfferedLine = Omit<ShippingLine, 'price' | 'discountPrice'> & {
  price?: number
  discountPrice?: number
}

/** The handling fee is shown separately, so the prices are without it. */
export function withoutServiceCharge(line: ShippingLine): OfferedLine {
  const charge = Number(line.serviceCharge) || 0
  const rest = (yen: number) => (isKnown(yen) ? calculator(yen).subtract(charge).toNumber() : undefined)
  const price = rest(line.price)
  return { ...line, serviceCharge: charge, price, discountPrice: rest(line.discountPrice) ?? price }
}

/** The price before a discount, if there is one. */
export const formerPrice = ({ price, discountPrice }: Pick<OfferedLine, 'price' | 'discountPrice'>) =>
  Number(discountPrice) && Number(price) > Number(discountPrice) ? price : undefined
