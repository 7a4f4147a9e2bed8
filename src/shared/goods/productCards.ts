import type { CatalogueText, ProductSummary, SelfProductSummary } from '@/api/product'
import { $constVars } from '@/common/constVars'
import { text } from '@/common/i18n'
import { amountOf, inYen, YEN } from '@/common/price'
import { labelsOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { languages, type LanguageCode } from '@/request/languages'

/** What a product card shows, for every kind of product record. */
export interface CardView {
  picture: string
  /** The logo of the site that sells it. */
  logo: string
  name: string
  /** The language of the name, which decides how its kanji look. Missing when it is the reader's own. */
  nameLanguage?: string
  labels: string[]
  /** In the corner of the picture. */
  badge: string
  /** With its currency. */
  price: string
  /** Before the discount; empty where there is none. */
  oldPrice: string
  isSoldOut: boolean
}

export interface CardOptions {
  /** Prices in the member's currency instead of yen. */
  isInOwnCurrency?: boolean
  /** Sold-out marketplace goods are marked. */
  showsSoldOut?: boolean
  /** A page's designer chose the goods, from the own catalogue. */
  isChosen?: boolean
}

/** A product of any list; those of the own catalogue have their names by language. */
export type Product = ProductSummary | SelfProductSummary

export const PREORDER = '予約'

/** The sites that leave sold goods in their lists. */
const sitesWithSoldGoods: number[] = [$constVars.site_id_mercari, 102]

/**
 * The number of "15% off" and "8.5折". The server sends the share that is paid: 85. Some languages say how much is
 * saved, 15 %; others how much is left, 8.5 tenths.
 */
export function discountFigure(discount: number, language: LanguageCode | '' = appConfig.CU_LANG): string {
  if (language === 'en' || language === 'ja_JP') return String(+(100 - discount).toFixed(2))
  return String(String(discount).length < 4 ? discount / 10 : discount)
}

const discountBadge = (discount = 0) =>
  discount > 0 ? text('v2.goodsDetails6', { num: discountFigure(discount) }) : ''

export function marketplaceCard(product: ProductSummary, options: CardOptions = {}): CardView {
  const { isInOwnCurrency, showsSoldOut } = options
  const isGone = product.isdel === 1 || product.isDel === 1
  const oldPrice = isInOwnCurrency ? product.minpriceshowold : inYen(product.minpriceold)
  return {
    picture: product.image,
    logo: product.storelogo,
    name: product.title,
    labels: labelsOf(product.labels),
    badge: product.iscan ? discountBadge(product.discount) : '',
    price: (isInOwnCurrency ? product.minpriceshow : inYen(product.minprice)) ?? '',
    oldPrice: (product.iscan && oldPrice) || '',
    isSoldOut: Boolean(showsSoldOut) && isGone && sitesWithSoldGoods.includes(Number(product.storeId)),
  }
}

/** The card of a marketplace product with the fields that all lists have. */
export const plainCard = (known: Pick<CardView, 'picture' | 'logo' | 'name' | 'price'>): CardView => ({
  ...known,
  labels: [],
  badge: '',
  oldPrice: '',
  isSoldOut: false,
})

/** The first text that isn't empty, with the tag of its language. */
function firstText(texts: CatalogueText | string | null | undefined): [text: string, language: string] {
  if (typeof texts === 'string') return [texts, languages.ja_JP.tag]
  if (texts?.jp) return [texts.jp, languages.ja_JP.tag]
  if (texts?.cn) return [texts.cn, languages.zh_CN.tag]
  return [texts?.en ?? '', languages.en.tag]
}

function catalogueCard(product: SelfProductSummary, { isInOwnCurrency }: CardOptions = {}): CardView {
  const { salePrice, stock, label } = product
  const price = product.discountedPrice || salePrice
  const [name, nameLanguage] = firstText(product.name)
  const currency = product.currency === 'CNY' ? '¥' : `${product.currency || YEN} `
  /** The currency of the record, mostly yen. A price that comes as text already contains its currency. */
  const inOwnCurrency = (amount: number | string) =>
    amount ? amountOf(isNaN(Number(amount)) ? amount : currency + amount) : ''
  const oldPrice = isInOwnCurrency
    ? inOwnCurrency(product.crossedPrice || product.minpriceshowold || product.minpriceold)
    : inYen(salePrice)
  return {
    picture: firstText(product.image)[0],
    logo: product.storelogo,
    name,
    nameLanguage,
    labels: labelsOf(label),
    badge: discountBadge(product.discount),
    price: isInOwnCurrency ? inOwnCurrency(price) : inYen(price),
    oldPrice: salePrice > 0 && Number(salePrice) !== Number(price) ? oldPrice : '',
    isSoldOut: product.status !== 1 || ((stock ?? '') !== '' && Number(stock) <= 0),
  }
}

/** The card of a product that a page's designer chose: it has the Chinese name and picture in every language. */
export function chosenCard(product: SelfProductSummary): CardView {
  const { name, image, float } = product
  const chinese = (texts: SelfProductSummary['name']) => (texts?.cn ? { cn: texts.cn } : texts)
  return {
    ...catalogueCard({ ...product, name: chinese(name), image: chinese(image) }),
    labels: [],
    badge: float || '',
    isSoldOut: false,
  }
}

const isOfCatalogue = (product: Product): product is SelfProductSummary =>
  'name' in product && !('title' in product)

export function cardOf(product: Product, options: CardOptions = {}): CardView {
  if (!isOfCatalogue(product)) return marketplaceCard(product, options)
  return options.isChosen ? chosenCard(product) : catalogueCard(product, options)
}
