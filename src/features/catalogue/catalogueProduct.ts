import type {
  AttributeValue,
  CatalogueText,
  ProductAttribute,
  ProductSku,
  SelfProductDetail,
} from '@/api/product'
import { i18n } from '@/common/i18n'
import { isKnown, isSum, listOf } from '@/common/reading'
import type { InfoRow } from '@/shared/product/InfoRows.vue'
import type { Tag } from '@/shared/product/ProductTags.vue'

/** The language in which the page shows a product. It may differ from that of the app. */
export const View = { japanese: 0, chinese: 1, english: 2 } as const
export type View = (typeof View)[keyof typeof View]

export const tagOfView = ['ja', 'zh', 'en'] as const

type Language = keyof CatalogueText
/** The languages to try when a text is missing, in order. */
const orders: Record<View, Language[]> = [
  ['jp', 'ja', 'ja_JP', 'cn', 'en'],
  ['cn', 'jp', 'ja', 'ja_JP', 'en'],
  ['en', 'jp', 'ja', 'ja_JP', 'cn'],
]

type Texts = string | CatalogueText | null | undefined

/** A variant and its price in yen. Without a price it can't be bought. */
export interface Sku extends ProductSku {
  price?: number
}

/** A product with its lists. Entries are found by their position, so a missing one keeps its place. */
export interface CatalogueProduct extends SelfProductDetail {
  collectionCount: number
  attributeList: (ProductAttribute & { valueDTOList: AttributeValue[] })[]
  queryProductSkuVOS: Sku[]
}

const placesOf = <Entry>(list: Entry[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.map(entry => entry ?? ({} as Entry)) : []

/** Yen: the current price, which may be 0, or the list price if there is none. */
export const priceOf = ({ discountedPrice, salePrice }: SelfProductDetail | ProductSku) =>
  [discountedPrice, salePrice].filter(isSum).map(Number)[0]

/** If no variant has a price, the product's price is used for all. If only some have none, those can't be bought. */
function skusOf(product: SelfProductDetail): Sku[] {
  const skus = placesOf(product.queryProductSkuVOS)
  const common = skus.some(sku => priceOf(sku) !== undefined) ? undefined : priceOf(product)
  return skus.map(sku => ({ ...sku, price: priceOf(sku) ?? common }))
}

export const readCatalogueProduct = (record: SelfProductDetail): CatalogueProduct => ({
  ...record,
  collectionCount: Number(record.collectionCount) || 0,
  attributeList: listOf(record.attributeList).map(axis => ({
    ...axis,
    valueDTOList: placesOf(axis.valueDTOList),
  })),
  queryProductSkuVOS: skusOf(record),
})

export const idOf = ({ productId, id }: SelfProductDetail) => productId ?? id

/** The texts that aren't empty, the wanted language first. */
function textsOf(texts: Texts, view: View): string[] {
  if (typeof texts === 'string') return texts ? [texts] : []
  return orders[view]
    .map(language => texts?.[language])
    .filter(text => typeof text === 'string' && text !== '') as string[]
}

export const textOf = (texts: Texts, view: View = View.japanese) => textsOf(texts, view)[0] ?? ''

/** The name in one language. Chinese and English names aren't replaced by Japanese ones. */
export function nameOf({ name, title_cn, title_uk }: SelfProductDetail, view: View): string {
  const own = typeof name === 'object' ? name : undefined
  if (view === View.chinese) return own?.cn || title_cn || ''
  if (view === View.english) return own?.en || title_uk || ''
  return textOf(name)
}

const pieces = (text: string, separator: string | RegExp = ',') =>
  text
    .split(separator)
    .map(piece => piece.trim())
    .filter(Boolean)

/** Pictures come as one text with commas between them. The first language with pictures is used. */
const picturesIn = (texts: Texts, view: View) =>
  textsOf(texts, view)
    .map(text => pieces(text))
    .find(({ length }) => length) ?? []

export function galleryOf({ pictures, imageUrl, image }: SelfProductDetail, view: View): string[] {
  const found = picturesIn(pictures, view)
  if (found.length) return found
  const one = imageUrl || textOf(image, view)
  return one ? [one] : []
}

/** The main picture of the product. */
export const pictureOf = (product: SelfProductDetail) =>
  textOf(product.image) || galleryOf(product, View.japanese)[0] || ''

/** The pictures of the variants, without repetitions. */
export function variantPictures(product: CatalogueProduct, view: View): string[] {
  const own = product.queryProductSkuVOS.map(({ skuImage, image }) => skuImage || image || '').filter(Boolean)
  return own.length ? [...new Set(own)] : galleryOf(product, view)
}

export const aboutOf = ({ declaredPriceCny, minpriceshow }: SelfProductDetail) =>
  isKnown(declaredPriceCny) ? `CNY ${declaredPriceCny}` : minpriceshow

const LIST = /[,|]/

const labelsIn = (label: SelfProductDetail['label'], view: View) =>
  Array.isArray(label) ? listOf(label).map(String).filter(Boolean) : pieces(textOf(label, view), LIST)

const FEW_WAYS_FROM = 30_000

export function tagsOf(product: SelfProductDetail, view: View, bigMoney: number): Tag[] {
  const { v2 } = i18n
  const price = Number(product.discountedPrice) || 0
  return [
    ...labelsIn(product.label, view).map((text): Tag => ({ text, kind: 'label', language: tagOfView[view] })),
    ...(price >= FEW_WAYS_FROM ? [{ text: v2.goodsDetails13, article: 4551 }] : []),
    ...(price > bigMoney ? [{ text: v2.goodsDetails16, article: 4576 }] : []),
    ...(product.logisticFees === 0 ? [{ text: v2.goodsDetails15, article: 4575 }] : []),
  ]
}

/** The facts about a product come as the JSON text of a list. If it can't be read, there are none. */
export function parameterRows({ showInfo }: SelfProductDetail, view: View): InfoRow[] {
  try {
    const rows: unknown = JSON.parse(textOf(showInfo?.specifications, view) || '[]')
    return listOf(rows as { name?: unknown; value?: unknown }[]).flatMap(({ name, value }, index) =>
      name && value ? [{ keyName: String(index), label: String(name), value: String(value) }] : [],
    )
  } catch {
    return []
  }
}

/** The description consists of pictures with words, in more languages than the app has. */
export const descriptionLanguages = {
  cn: '中文',
  en: 'English',
  jp: '日本語',
  kr: '한국어',
  vn: 'Tiếng Việt',
  ft: '繁體中文',
  ae: 'العربية',
} as const
export type DescriptionLanguage = keyof typeof descriptionLanguages

/** Chinese and English pictures may be replaced by Japanese ones; all other languages have their own or none. */
export function descriptionPictures({ showInfo }: SelfProductDetail, chosen?: DescriptionLanguage): string[] {
  const { detailsImage, detailPicturesKr, detailPicturesVn, detailPicturesFt, detailPicturesAe } =
    showInfo ?? {}
  const japanese = detailsImage?.jp
  const texts = {
    cn: detailsImage?.cn || japanese,
    en: detailsImage?.en || japanese,
    jp: japanese,
    kr: detailPicturesKr,
    vn: detailPicturesVn,
    ft: detailPicturesFt,
    ae: detailPicturesAe,
  }
  return chosen ? pieces(texts[chosen] || '') : picturesIn(detailsImage, View.japanese)
}
