import type { AddCartRecord } from '@/api/memberCart'
import { isPrice } from '@/common/reading'
import type { SheetAxis } from '@/shared/product/VariantSheet.vue'
import {
  type CatalogueProduct,
  galleryOf,
  idOf,
  pictureOf,
  priceOf,
  type Sku,
  textOf,
  View,
} from './catalogueProduct'

/** The place of the chosen value on each axis. */
export type Choices = readonly (number | undefined)[]

const isSellable = (sku: Sku | undefined) =>
  sku !== undefined && sku.stock > 0 && sku.saleStatus === 1 && sku.price !== undefined

/** The variant of a complete choice. They are in the order of the values; the last axis changes fastest. */
export function findSku(product: CatalogueProduct, choices: Choices): Sku | undefined {
  const { attributeList: axes, queryProductSkuVOS: skus } = product
  if (!axes.length || axes.some((_, axis) => choices[axis] === undefined)) return
  if (axes.length === 1) {
    // A single axis may name its values instead.
    const { valueId } = axes[0]!.valueDTOList[choices[0]!] ?? {}
    const named = skus.find(
      ({ attributeValueId }) => attributeValueId && String(attributeValueId) === String(valueId),
    )
    if (named) return named
  }
  return skus[axes.reduce((index, { valueDTOList }, axis) => index * valueDTOList.length + choices[axis]!, 0)]
}

/** Whether this choice can still lead to a variant that is on sale. */
function leadsSomewhere(product: CatalogueProduct, choices: Choices): boolean {
  const open = product.attributeList.findIndex((_, axis) => choices[axis] === undefined)
  if (open < 0) return isSellable(findSku(product, choices))
  return product.attributeList[open]!.valueDTOList.some((_, value) =>
    leadsSomewhere(product, withChoice(choices, open, value)),
  )
}

export function withChoice(choices: Choices, axis: number, value: number): Choices {
  const changed = [...choices]
  changed[axis] = value
  return changed
}

const suffixes = { jp: 'Jp', cn: 'Cn', en: 'En' } as const

/** Reads `nameJp`, `nameCn` and `nameEn`, or those of a value. */
function wordOf(record: object, field: 'name' | 'value', view: View): string {
  const texts = record as Record<string, string | undefined>
  return textOf(
    Object.fromEntries(
      Object.entries(suffixes).map(([language, suffix]) => [language, texts[field + suffix]]),
    ),
    view,
  )
}

/**
 * The axes as the member sees them. Values that lead to no variant on sale are grey. Without any variants, none is.
 */
export function sheetAxes(product: CatalogueProduct, choices: Choices, view: View): SheetAxis[] {
  const hasSkus = product.queryProductSkuVOS.length > 0
  return product.attributeList.map((attribute, axis) => ({
    name: wordOf(attribute, 'name', view),
    values: attribute.valueDTOList.map((value, place) => ({
      name: wordOf(value, 'value', view),
      isChosen: choices[axis] === place,
      isGreyed: hasSkus && !leadsSomewhere(product, withChoice(choices, axis, place)),
    })),
  }))
}

/** JSON text of each axis with its chosen value, in the words that the member read. */
const attributeOf = (axes: SheetAxis[]) =>
  axes.length
    ? JSON.stringify(
        Object.fromEntries(
          axes.map(({ name, values }) => [name, values.find(({ isChosen }) => isChosen)?.name ?? '']),
        ),
      )
    : ''

/** What is bought of a product without axes: its only variant, or the product itself. */
export function onlySku(product: CatalogueProduct): Sku {
  const [first] = product.queryProductSkuVOS
  const price = first?.price ?? priceOf(product)
  return first
    ? { ...first, skuId: first.skuId ?? first.id, price }
    : { skuId: idOf(product), price, salePrice: product.salePrice, stock: 1, saleStatus: 1 }
}

/** Servers may send a price of 0 for "no discount". Nothing is sold for 0, so the next price takes its place. */
const cartPriceOf = (product: CatalogueProduct, sku: Sku) =>
  [sku.price, priceOf(product), sku.salePrice, product.salePrice].map(Number).find(isPrice) ?? 0

export const cartRecordOf = (
  product: CatalogueProduct,
  sku: Sku,
  axes: SheetAxis[],
  view: View,
): AddCartRecord => ({
  attribute: attributeOf(axes),
  image: sku.skuImage || sku.image || pictureOf(product),
  images: JSON.stringify(galleryOf(product, view)),
  isBuyForMe: false,
  price: cartPriceOf(product, sku),
  priceOld: sku.salePrice ?? 0,
  productId: idOf(product)!,
  siteId: product.storeId!,
  title: textOf(product.name) || product.title || '',
  url: product.url ?? '',
  categoryId: product.categoryId ?? '',
  categoryName: textOf(product.categoryName),
  isEsProduct: false,
  janCode: sku.janCode || sku.jan_code || product.janCode || '',
  skuId: sku.skuId,
})
