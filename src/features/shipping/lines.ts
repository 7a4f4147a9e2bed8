import type { ShippingLine } from '@/api/delivery'
import { calculator } from '@/common/math'

/** The handling fee is told on its own, so the prices are shown without it. */
export function withoutServiceCharge(line: ShippingLine): ShippingLine {
  const charge = Number(line.serviceCharge) || 0
  const rest = (yen: number) =>
    calculator(yen || 0)
      .subtract(charge)
      .toNumber()
  return { ...line, serviceCharge: charge, price: rest(line.price), discountPrice: rest(line.discountPrice) }
}

/** The price before a discount, where there is one. */
export const formerPrice = ({ price, discountPrice }: Pick<ShippingLine, 'price' | 'discountPrice'>) =>
  Number(discountPrice) && Number(price) > Number(discountPrice) ? price : undefined
