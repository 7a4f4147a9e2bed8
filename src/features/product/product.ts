import type { ProductDetail, VariantAxis, VariantEntry } from '@/api/product'
import { labelsOf, listOf } from '@/common/reading'

export interface Variant extends VariantEntry {
  image: string
  /** The choices alone, in the order of the axes. */
  infoArr: string[]
}

/** A product as its page uses it: missing lists are empty. */
export interface Product extends Omit<ProductDetail, 'labels' | 'sellerinfo' | 'axis' | 'param'> {
  labels: string[]
  sellerinfo: ProductDetail['sellerinfo'] | null
  axis: VariantAxis[]
  param: Variant[]
}

/** A variant without a picture gets that of the product. */
export const readVariants = (
  variants: VariantEntry[] | null | undefined,
  image = import.meta.env.VITE_DEFAULT_PICTURE,
): Variant[] =>
  listOf(variants).map(variant => {
    const info = listOf(variant.info)
    return {
      ...variant,
      info,
      image: variant.image || image,
      infoArr: info.map(({ value }) => String(value ?? '')),
    }
  })

/** A field with a fault is left out, and all others stay. */
export function readProduct(record: ProductDetail): Product {
  const images = listOf(record.images)
  return {
    ...record,
    details: record.details ?? '',
    collectionCount: Number(record.collectionCount) || 0,
    images: images.length || !record.image ? images : [record.image],
    labels: labelsOf(record.labels),
    sellerinfo: record.sellerinfo ?? null,
    axis: listOf(record.axis).map(({ name, values }) => ({ name, values: listOf(values) })),
    param: readVariants(record.param, record.image || undefined),
    originalParam: listOf(record.originalParam),
    surugayasalerOtherDetail: listOf(record.surugayasalerOtherDetail),
  }
}

/** Why a product isn't shown: the reason for the not-found page, or that it is gone. */
export function refusalOf(product: ProductDetail): 1 | 2 | 3 | 'gone' | undefined {
  if (product.isforbidden === 1) return 1
  if (product.isBanned) return 2
  if (!product.isCategoryOnline) return 3
  if (product.isdel === 1 && !product.title) return 'gone'
}

/** The product's own texts, and the translations that came with it. */
export function textsOf({ id, title, details, ...record }: Product) {
  const { title_cn, details_cn, title_uk, details_uk } = record
  return {
    id,
    title,
    details,
    known: {
      zh: title_cn && details_cn ? { title: title_cn, details: details_cn } : undefined,
      en: title_uk && details_uk ? { title: title_uk, details: details_uk } : undefined,
    },
  }
}
