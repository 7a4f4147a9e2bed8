import type { AddCartRecord } from '@/api/memberCart'
import { shippingKind } from './fees'
import type { Product, Variant } from './product'
import { attributeOf, type ChosenAxis } from './variants'

/**
 * The line for the cart or for order confirmation. Without axes there is no variant, and the price is that of the
 * product.
 */
export function cartRecordOf(product: Product, axes: ChosenAxis[], variant?: Variant): AddCartRecord {
  const shippingMethod = product.moreproductinfo?.shipping_method?.name
  return {
    attribute: attributeOf(axes),
    image: variant?.image ?? product.image,
    images: JSON.stringify(product.images),
    isBuyForMe: false,
    price: variant ? variant.price : product.minprice,
    priceOld: variant ? variant.priceOld : product.minpriceold,
    productId: product.id,
    siteId: product.storeId,
    title: product.title,
    url: product.url,
    categoryId: product.classid,
    categoryName: product.classname,
    isEsProduct: product.isEsProduct,
    sellersId: product.sellerid ?? null,
    sellersName: product.sellerinfo?.name ?? null,
    shippingMethodName: shippingKind(product) ? (shippingMethod ?? null) : null,
  }
}
