import { ServiceSourceKind } from '@/api/codes'
import type { AddCartRecord } from '@/api/memberCart'
import type { OrderProduct, OrderRequest, PlacedOrder, PricingRequest } from '@/api/order'
import type { ServiceRequestEntry } from '@/api/serviceFee'

/** What is ordered: the ticked lines of one tab of the cart, or one product bought at once. */
export interface OrderMode {
  isBuyNow: boolean
  isBuyForMe: boolean
}

/**
 * Asks what an order costs. A product bought at once is sent with the call. Once it has services, the server has a
 * cart line for it.
 */
export function pricingRequest(
  mode: OrderMode,
  product: AddCartRecord | null,
  cartProductId4Fee?: number,
): PricingRequest {
  if (!mode.isBuyNow) return mode
  return cartProductId4Fee === undefined
    ? { ...mode, addCartDTO: product ?? undefined }
    : { ...mode, isBuyNow: false, cartProductId4Fee }
}

/** What the member chose on the page. */
export interface OrderChoices extends Pick<
  OrderRequest,
  'isBuyForMe' | 'useMemberCouponIds' | 'continueWhenOutOfStock'
> {
  remarkOf: (product: OrderProduct) => string
}

export const orderRequest = (
  products: OrderProduct[],
  { remarkOf, ...choices }: OrderChoices,
): OrderRequest => ({
  ...choices,
  cartProductId: products.map(({ cartProductId }) => cartProductId),
  productRemarks: products.map(product => ({
    cartProductId: product.cartProductId,
    remark: remarkOf(product),
  })),
})

/** The services of the ordered goods. Throws when services were chosen for goods that aren't in the order. */
export const serviceRequest = (
  products: OrderProduct[],
  ordered: PlacedOrder['saleOrderDetailVOS'] | null,
): ServiceRequestEntry[] =>
  products.flatMap(({ cartProductId, productServiceFeeVOS }) =>
    (productServiceFeeVOS ?? []).map(({ serviceFeeId }) => {
      const entry = ordered?.find(made => made.cartProductId === cartProductId)
      if (!entry?.saleOrderProductId) throw new Error(`Line ${cartProductId} is not in the order`)
      const { saleOrderProductId: sourceId, orderSn: sourceSn } = entry
      return { serviceFeeId, source: ServiceSourceKind.order, sources: [{ sourceId, sourceSn }] }
    }),
  )
