import type { ShippingEstimate } from '@/api/system'

/** A name with its remark in brackets on a line of its own. */
export function splitName(name: ShippingEstimate['name'] | null | undefined) {
  const text = String(name ?? '')
  const bracket = text.includes('（') ? '（' : '('
  const [title = '', remark] = text.split(bracket)
  return { title, titleTips: remark === undefined ? '' : bracket + remark }
}

export const isDiscounted = ({ price, discountPrice }: ShippingEstimate) =>
  Number(price) > Number(discountPrice)
