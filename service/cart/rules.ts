import type { Id } from '../../src/api/wrapper'
import type { AddCartRecord, CartContents, CartLine } from '../../src/api/memberCart'
import type { Good } from '../goods/index'
import { newId, sum } from '../numbers'
import type { Order } from '../orders/rules'
import type { State } from '../state'
import { thumbnail } from '../pictures'
import { moneyOf } from '../money'
import { skusOf } from '../goods/own'
import { priceOfService } from '../services/catalogue'
import { logoOf, siteById } from '../goods/sites'
import { chosenVariant } from '../goods/variants'

/** A line of a member's cart. What can be worked out from it is added when it is shown. */
export interface CartEntry extends Omit<CartLine, 'siteLogo' | 'serviceFee' | 'status'> {
  isBuyForMe: boolean
  /** Of the own catalogue only. */
  skuId?: Id
  /** Can still be bought. */
  isValid: boolean
  /** Somebody else buys it while it is in the cart. Only order confirmation finds out. */
  sellsOut?: boolean
  /** Bought at once: priced and ordered like the others, but in no cart. */
  isHidden?: boolean
  /** The new price that the member has already seen. */
  toldPrice?: number
}

/** Services are charged once for a line, however many pieces it has. */
const feeOf = ({ productServiceFeeVOS }: Pick<CartEntry, 'productServiceFeeVOS'>) =>
  sum(productServiceFeeVOS.map(({ serviceFeeId }) => priceOfService(serviceFeeId)))

const lineOf = (entry: CartEntry): CartLine => ({
  id: entry.id,
  productId: entry.productId,
  siteId: entry.siteId,
  siteLogo: logoOf(entry.siteId),
  sellersId: entry.sellersId,
  sellersName: entry.sellersName,
  title: entry.title,
  image: thumbnail(entry.image),
  url: entry.url,
  isEsProduct: entry.isEsProduct,
  attribute: entry.attribute,
  price: entry.price,
  firstCartPrice: entry.firstCartPrice,
  quantity: entry.quantity,
  isCheck: entry.isCheck,
  status: entry.isValid,
  productServiceFeeVOS: entry.productServiceFeeVOS,
  serviceFee: feeOf(entry),
  sn: entry.sn,
  ...(entry.isBuyForMe && { remark: entry.remark, images: entry.images }),
})

/** What each entry costs beside its price. Sites charge handling for a line, shipping and writing once for a seller. */
export function feesOf(entries: CartEntry[]): Order['fees'][] {
  const sellers = new Set<string>()
  return entries.map(entry => {
    const [handling, shipping, writing] = siteById(entry.siteId)?.fees ?? [0, 0, 0]
    const seller = `${entry.siteId} ${entry.sellersId}`
    const isFirst = !sellers.has(seller)
    sellers.add(seller)
    return {
      handling,
      shipping: isFirst ? shipping : 0,
      writing: isFirst ? writing : 0,
      services: feeOf(entry),
    }
  })
}

/** What the entries cost together. */
export function priceOf(
  entries: CartEntry[],
  area: number,
): Omit<CartContents, 'siteProductVOS' | 'buyForMeProductVOS' | 'productCartCount'> {
  const fees = feesOf(entries)
  const productSumPrice = sum(entries.map(({ price, quantity }) => price * quantity))
  const handlingFeesSum = sum(fees.map(({ handling }) => handling))
  const logisticFeesSum = sum(fees.map(({ shipping }) => shipping))
  const communicationFeesSum = sum(fees.map(({ writing }) => writing))
  const serviceFeesSum = sum(fees.map(({ services }) => services))
  const totalPrice = sum([
    productSumPrice,
    handlingFeesSum,
    logisticFeesSum,
    communicationFeesSum,
    serviceFeesSum,
  ])
  const { currency, rate, amount } = moneyOf(area)
  return {
    productSumPrice,
    logisticFeesSum,
    communicationFeesSum,
    serviceFeesSum,
    handlingFeesSum,
    totalPrice,
    totalPriceShow: amount(totalPrice),
    priceCurrencyShow: currency,
    rate,
  }
}

/** What the member is about to order: the ticked lines of one tab. */
export const tickedOf = (cart: CartEntry[], isBuyForMe: boolean) =>
  cart.filter(entry => !entry.isHidden && entry.isBuyForMe === isBuyForMe && entry.isCheck && entry.isValid)

/** The lines of a site, or all of them, and what the ticked ones among them cost. */
export function contentsOf(cart: CartEntry[], site: number, isBuyForMe: boolean, area: number): CartContents {
  const shown = cart.filter(({ siteId, isHidden }) => !isHidden && (!site || siteId === site))
  const ticked = tickedOf(shown, isBuyForMe)
  return {
    siteProductVOS: shown.filter(entry => !entry.isBuyForMe).map(lineOf),
    buyForMeProductVOS: shown.filter(entry => entry.isBuyForMe).map(lineOf),
    ...priceOf(ticked, area),
    productCartCount: ticked.length,
  }
}

/** Today's price of what was chosen; missing when there is no such thing. */
export const priceOfChoice = (
  good: Good,
  { attribute, skuId }: Pick<AddCartRecord, 'attribute' | 'skuId'>,
) =>
  good.site === 153
    ? skusOf(good).find(sku => !skuId || (sku.skuId === Number(skuId) && sku.stock > 0))?.discountedPrice
    : chosenVariant(good, attribute)?.price

/** A new line for what a product page or the help-buy form sends. */
export function entryOf(
  state: Pick<State, 'lastNumber'>,
  record: AddCartRecord,
  price = Number(record.price),
): CartEntry {
  const id = newId(state)
  return {
    id,
    sn: record.sn ?? '',
    productId: record.productId,
    siteId: Number(record.siteId),
    sellersId: record.sellersId ?? null,
    sellersName: record.sellersName ?? null,
    title: record.title,
    image: record.image,
    images: record.images,
    url: record.url,
    isEsProduct: record.isEsProduct ?? false,
    attribute: record.attribute,
    skuId: record.skuId,
    price,
    firstCartPrice: price,
    quantity: Number(record.quantity) || 1,
    remark: record.remark,
    isCheck: true,
    productServiceFeeVOS: [],
    isBuyForMe: record.isBuyForMe,
    isValid: true,
  }
}

/** What is bought at once is kept beside the cart, and changes nothing in it. Answers its line. */
export function layAside(account: { cart: CartEntry[] }, entry: CartEntry): CartEntry {
  const line = { ...entry, isHidden: true }
  account.cart.push(line)
  return line
}

/** Pieces of one thing. The app's stepper has the same limit. */
export const mostPieces = 100

/**
 * Adds to the line of the same goods, if there is one. Of single pieces there is never more than one. Answers the
 * line.
 */
export function putIn(cart: CartEntry[], entry: CartEntry): CartEntry {
  const same = cart.find(
    ({ productId, siteId, attribute, isBuyForMe, isHidden }) =>
      !isBuyForMe &&
      !isHidden &&
      String(productId) === String(entry.productId) &&
      siteId === entry.siteId &&
      attribute === entry.attribute,
  )
  if (!same) {
    cart.unshift(entry)
    return entry
  }
  if (!siteById(entry.siteId)?.singlePieces)
    same.quantity = Math.min(same.quantity + entry.quantity, mostPieces)
  return same
}
