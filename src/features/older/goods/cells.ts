import { isKnown } from '@/common/reading'
import type { MallProduct } from '@/api/legacy/mall'
import type { Id } from '@/api/wrapper'

/** A product of the older mall as a page's designer stored it. */
export interface ProductEntry {
  id?: Id
  name?: string
  /** A short advertising line. */
  mark?: string
  url?: string
  link2?: string
  linktype?: string
  /** On the picture. */
  float?: string
  /** Before the name, in the one kind of sale that has it. */
  floats?: string
  /** Pieces left. */
  number?: Id
  priceshow?: string
  oldpriceshow?: string
  activeprice?: Id
  activepriceshow?: string
  AngleMarkPicture0?: string
  AngleMarkLocation0?: Id
}

/** What a cell shows of a product, whichever record it comes from. */
export interface OlderCard {
  id: Id
  picture: string
  name: string
  mark: string
  /** Before the name. */
  sign: string
  /** In a corner of the picture. */
  tag: string
  /** A picture over the picture, in its corner or as a band across its top. */
  corner?: { picture: string; isBand: boolean }
  /** With its currency. */
  price: string
  /** Before the promotion; empty where there is none. */
  oldPrice: string
  isSoldOut: boolean
}

type Marked = Pick<ProductEntry, 'AngleMarkPicture0' | 'AngleMarkLocation0'>

function cornerOf({ AngleMarkPicture0, AngleMarkLocation0 }: Marked): OlderCard['corner'] {
  const place = Number(AngleMarkLocation0)
  if (AngleMarkPicture0 && (place === 1 || place === 4))
    return { picture: AngleMarkPicture0, isBand: place === 4 }
}

/** During a promotion, its price is the current one, and the usual price is the old one. */
const pricesOf = (promotion: Id | undefined, promoted = '', usual = '', old = '') =>
  Number(promotion) > 0 ? { price: promoted, oldPrice: usual } : { price: usual, oldPrice: old }

/** An empty text means that nothing is left. A missing field means that the number isn't known. */
const isNone = (pieces: Id | null | undefined) => pieces === '' || (isKnown(pieces) && Number(pieces) === 0)

export const entryCard = (entry: ProductEntry): OlderCard => ({
  id: entry.id ?? '',
  picture: entry.url ?? '',
  name: entry.name ?? '',
  sign: '',
  mark: '',
  tag: entry.float ?? '',
  corner: cornerOf(entry),
  ...pricesOf(entry.activeprice, entry.activepriceshow, entry.priceshow, entry.oldpriceshow),
  isSoldOut: isNone(entry.number),
})

export const sentCard = (product: Partial<MallProduct>): OlderCard => ({
  id: product.ID ?? '',
  picture: product.Picture ?? '',
  name: product.Name ?? '',
  sign: product.ProductSign ?? '',
  mark: product.ShortName ?? '',
  tag: product.float ?? '',
  corner: cornerOf(product),
  ...pricesOf(product.ActivePrice, product.ActivePriceShow, product.PriceShow, product.OldPriceShow),
  isSoldOut: isNone(product.Number ?? product.number),
})
