import type { ShippingEstimate } from '@/api/system'

/** A name whose remark in brackets stands on a line of its own. */
export function splitName(name: string) {
  const bracket = name.includes('（') ? '（' : '('
  const [title = '', remark] = name.split(bracket)
  return { title, titleTips: remark === undefined ? '' : bracket + remark }
}

export const isDiscounted = ({ price, discountPrice }: ShippingEstimate) =>
  Number(price) > Number(discountPrice)
