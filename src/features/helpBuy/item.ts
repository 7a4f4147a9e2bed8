import type { AddCartRecord, CartLine } from '@/api/memberCart'
import type { EarlierPurchase } from '@/api/product'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { wholeNumber } from '@/common/typedNumbers'
import { withoutBlanks } from '@/common/valider'
import type { Query } from '@/container/route'

/** The form about a product that the service doesn't know. */
export interface Item {
  title: string
  /** The model or kind, in their own words. */
  attribute: string
  /** Yen, in digits alone. */
  price: string
  quantity: number
  remark: string
}

/** What goes to the cart beside it, and the pictures to begin with. */
export interface Start {
  item: Item
  url: string
  pictures: string[]
  /** All other fields of the server's line. */
  rest: Partial<AddCartRecord>
}

/** Pictures come as a list or as the JSON text of one. */
function picturesOf(images: unknown): string[] {
  try {
    const list: unknown = typeof images === 'string' ? JSON.parse(images) : images
    return listOf(list as string[]).filter(address => typeof address === 'string')
  } catch {
    return []
  }
}

const itemOf = (known: Partial<Record<keyof Item, unknown>>): Item => ({
  title: String(known.title ?? ''),
  attribute: String(known.attribute ?? ''),
  price: wholeNumber(known.price || ''),
  quantity: Number(known.quantity) || 1,
  remark: String(known.remark ?? ''),
})

/** A product of which only the link is known. */
export const startNew = ({ pid = '', link = '', siteId }: Query): Start => ({
  item: itemOf({}),
  url: withoutBlanks(link),
  pictures: [],
  rest: { productId: pid, siteId: Number(siteId) || 0, categoryId: '', categoryName: '' },
})

/** A line that is in the cart already. */
export const startEdit = (line: CartLine): Start => ({
  item: itemOf(line),
  url: line.url ?? '',
  pictures: picturesOf(line.images),
  rest: { ...line, isBuyForMeEdit: true },
})

/** Goods of an earlier order that couldn't be bought. */
export const startAgain = ({ pid = '', sn }: Query, earlier: EarlierPurchase): Start => ({
  item: itemOf({ ...earlier, title: earlier.name, quantity: earlier.count }),
  url: earlier.link ?? '',
  pictures: earlier.cover ? [earlier.cover] : [],
  rest: { ...startNew({ pid, siteId: String(earlier.siteId) }).rest, sn, isReAdd: true },
})

/** The first fault of the form. */
export function faultOf({ title, price }: Item, pictures: string[]) {
  if (!title.trim()) return i18n.pleProName
  if (!Number(price)) return i18n.enterPrice
  if (!pictures.length) return i18n.plzUploadGoodImg
}

/** Whether the cart has a line for what was sent. The server may have translated the texts, but not the pictures. */
export const isAmong = (lines: CartLine[], sent: AddCartRecord) =>
  lines.some(
    ({ url, price, quantity, images }) =>
      url === sent.url &&
      Number(price) === sent.price &&
      Number(quantity) === sent.quantity &&
      picturesOf(images).join() === picturesOf(sent.images).join(),
  )

export function recordOf({ url, rest }: Start, item: Item, pictures: string[]): AddCartRecord {
  const price = Number(item.price)
  return {
    productId: '',
    siteId: 0,
    categoryId: '',
    categoryName: '',
    ...rest,
    ...item,
    url,
    price,
    priceOld: price,
    image: pictures[0] ?? '',
    images: JSON.stringify(pictures),
    isBuyForMe: true,
  }
}
