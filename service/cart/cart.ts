import type { AddCartRecord, CartContents, CartLine } from '../../src/api/memberCart'
import { type Good, type Goods, goodById, makeGoods, pictureOf, picturesOf } from '../goods/index'
import { thumbnail } from '../pictures'
import { moneyOf } from '../money'
import { skusOf } from '../goods/own'
import { services } from '../services/catalogue'
import { logoOf, siteById } from '../goods/sites'
import { chosenVariant } from '../goods/variants'

/** A line of a member's cart; what follows from it is added when it is shown. */
export interface CartEntry extends Omit<CartLine, 'siteLogo' | 'serviceFee' | 'status'> {
  isBuyForMe: boolean
  /** Can still be bought. */
  isValid: boolean
}

/** Services are charged once for a line, however many pieces it has. */
const feeOf = ({ productServiceFeeVOS }: Pick<CartEntry, 'productServiceFeeVOS'>) =>
  productServiceFeeVOS.reduce((sum, { serviceFeeId }) => {
    const { discountPrice = 0 } = services.find(({ id }) => id === serviceFeeId) ?? {}
    return sum + discountPrice
  }, 0)

const lineOf = ({ isValid, ...entry }: CartEntry): CartLine => ({
  ...entry,
  image: thumbnail(entry.image),
  siteLogo: logoOf(entry.siteId),
  serviceFee: feeOf(entry),
  status: isValid,
})

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** What the entries cost. Sites charge handling for each line, shipping and writing once for each seller. */
export function priceOf(
  entries: CartEntry[],
  area: number,
): Omit<CartContents, 'siteProductVOS' | 'buyForMeProductVOS'> {
  const feesOf = ({ siteId }: CartEntry) => siteById(siteId)?.fees ?? [0, 0, 0]
  const sellers = [...new Map(entries.map(entry => [`${entry.siteId} ${entry.sellersId}`, entry])).values()]
  const productSumPrice = sum(entries.map(({ price, quantity }) => price * quantity))
  const handlingFeesSum = sum(entries.map(entry => feesOf(entry)[0]))
  const logisticFeesSum = sum(sellers.map(entry => feesOf(entry)[1]))
  const communicationFeesSum = sum(sellers.map(entry => feesOf(entry)[2]))
  const serviceFeesSum = sum(entries.map(feeOf))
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
    productCartCount: entries.length,
  }
}

/** The lines of a site, or all of them, and what the ticked ones of the tab cost. */
export function contentsOf(cart: CartEntry[], site: number, isBuyForMe: boolean, area: number): CartContents {
  const ticked = cart.filter(entry => entry.isBuyForMe === isBuyForMe && entry.isCheck && entry.isValid)
  const shown = cart.filter(({ siteId }) => !site || siteId === site)
  return {
    siteProductVOS: shown.filter(entry => !entry.isBuyForMe).map(lineOf),
    buyForMeProductVOS: shown.filter(entry => entry.isBuyForMe).map(lineOf),
    ...priceOf(ticked, area),
  }
}

let lastId = 5000

const serialNumber = (id: number) => `C${String(id).padStart(8, '0')}`

/** Today's price of what was chosen; missing when there is no such thing. */
export const priceOfChoice = (
  good: Good,
  { attribute, skuId }: Pick<AddCartRecord, 'attribute' | 'skuId'>,
) =>
  good.site === 153
    ? skusOf(good).find(sku => !skuId || sku.skuId === Number(skuId))?.discountedPrice
    : chosenVariant(good, attribute)?.price

/** A new line for what a product page or the help-buy form sends. */
export function entryOf(record: AddCartRecord, price = Number(record.price)): CartEntry {
  const id = ++lastId
  return {
    id,
    sn: serialNumber(id),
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

/** A line for a good of the sample data. */
function entryFor(goods: Goods, id: number, attribute = {}, changes: Partial<CartEntry> = {}): CartEntry {
  const good = goodById(goods, id)
  if (!good) throw new Error(`There is no good ${id}`)
  const record: AddCartRecord = {
    attribute: Object.keys(attribute).length ? JSON.stringify(attribute) : '',
    image: pictureOf(good),
    images: JSON.stringify(picturesOf(good)),
    isBuyForMe: false,
    price: good.yen,
    priceOld: good.was,
    productId: good.id,
    siteId: good.site,
    title: good.title[2],
    url: good.url,
    categoryId: good.category,
    categoryName: '',
    isEsProduct: true,
    sellersId: good.seller?.id,
    sellersName: good.seller?.name,
  }
  return { ...entryOf(record, priceOfChoice(good, record)), isCheck: false, ...changes }
}

/** A cart in which something of everything lies. */
export function sampleCart(): CartEntry[] {
  const goods = makeGoods()
  return [
    entryFor(goods, 20102, {}, { isCheck: true, productServiceFeeVOS: [{ serviceFeeId: 1 }] }),
    entryFor(goods, 50203),
    entryFor(goods, 50101, { 状態: '中古' }, { isCheck: true, firstCartPrice: 5860 }),
    entryFor(goods, 20206, {}, { firstCartPrice: 1000 }),
    entryFor(goods, 30304, {}, { quantity: 2 }),
    entryFor(goods, 30309, {}, { isValid: false }),
    entryFor(goods, 50107),
    entryFor(goods, 40103),
    {
      ...entryFor(goods, 40304, {}, { isBuyForMe: true, siteId: 98, sellersId: null, sellersName: null }),
      title: '手ぬぐい 注染 金魚',
      url: 'https://tenugui.example/kingyo',
      attribute: '青',
      price: 1430,
      firstCartPrice: 1430,
      remark: 'Please choose the blue one.',
    },
  ]
}
