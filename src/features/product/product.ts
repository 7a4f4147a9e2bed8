import type { ProductDetail, VariantAxis, VariantEntry } from '@/api/product'

export interface Variant extends VariantEntry {
  image: string
  /** The choices alone, in the order of the axes. */
  infoArr: string[]
}

/** A product as its page works with it: lists that the server left out are empty. */
export interface Product extends Omit<ProductDetail, 'labels' | 'sellerinfo' | 'axis' | 'param'> {
  labels: string[]
  sellerinfo: ProductDetail['sellerinfo'] | null
  axis: VariantAxis[]
  param: Variant[]
}

export const readVariants = (variants?: VariantEntry[] | null): Variant[] =>
  (variants ?? []).map(variant => ({
    ...variant,
    image: variant.image || import.meta.env.VITE_DEFAULT_PICTURE,
    infoArr: (variant.info ?? []).map(({ value }) => value),
  }))

export function readProduct(record: ProductDetail): Product {
  return {
    ...record,
    details: record.details ?? '',
    images: record.images ?? [],
    labels: (record.labels ?? '').split('|').filter(label => label),
    sellerinfo: record.sellerinfo ?? null,
    axis: record.axis ?? [],
    param: readVariants(record.param),
    originalParam: record.originalParam ?? [],
    surugayasalerOtherDetail: record.surugayasalerOtherDetail ?? [],
  }
}

/** Why a product isn't shown: the reason that the not-found page tells, or that it is gone. */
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
