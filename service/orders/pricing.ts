/*
 * Works out what a purchase would cost before it is ordered. The lines are either the ticked ones
 * of the cart or a single one laid aside for buying at once; their prices are then refreshed, and
 * the answer is built from the refreshed lines. Asking for a price therefore changes state: it can
 * add a hidden line, store new prices, and mark lines invalid or goods as gone.
 */
import type { ChangedProduct, OrderPricing, OrderProduct, PricingRequest } from '../../src/api/order'
import { type CartEntry, entryOf, feesOf, layAside, priceOf, tickedOf } from '../cart/rules'
import { priceToday } from '../cart/prices'
import { type Caller, Refusal } from '../frame'
import { logoOf } from '../goods/sites'
import { thumbnail } from '../pictures'
import { nameOfService } from '../services/catalogue'
import type { State } from '../state'

/** A product that is bought at once has a line of its own. Asking again gives the same line. */
function lineAtOnce(state: State, { account }: Caller, { addCartDTO, cartProductId4Fee }: PricingRequest) {
  // With product data only hidden lines are compared, so a line the member put in the cart is
  // never taken over. Without it the id decides. Product ids are compared as text because the two
  // sides may differ in type.
  const known = account.cart.find(entry =>
    addCartDTO
      ? entry.isHidden &&
        String(entry.productId) === String(addCartDTO.productId) &&
        entry.attribute === addCartDTO.attribute
      : entry.id === Number(cartProductId4Fee),
  )
  if (known) return known
  if (!addCartDTO) throw new Refusal(['These goods are gone', '该商品已失效', 'この商品は購入できません'])
  // The new line is kept with the account, where placing the order later looks it up by id.
  return layAside(account, entryOf(state, addCartDTO))
}

const changedProductOf = (entry: CartEntry, cartPrice?: number): ChangedProduct => ({
  siteIcon: logoOf(entry.siteId),
  image: thumbnail(entry.image),
  name: entry.title,
  price: entry.price,
  cartPrice,
  num: entry.quantity,
})

/** Checks prices and stock anew. A new price is reported once; what is sold out stays so. */
function findChanges(state: State, entries: CartEntry[]) {
  const invalid: ChangedProduct[] = []
  const repriced: ChangedProduct[] = []
  // Help-buy lines are skipped: their price and validity stay as they are.
  for (const entry of entries.filter(({ isBuyForMe }) => !isBuyForMe)) {
    const good = state.goods.find(({ id }) => id === entry.productId)
    // The mark is set on the good in the shared state and not on the line, so it outlasts this
    // request.
    if (good && entry.sellsOut) good.isGone = true
    const price = priceToday(state, entry)
    // No price means that the goods can't be bought. The line stays in the cart, but creating an
    // order refuses it.
    if (price === undefined) {
      entry.isValid = false
      invalid.push(changedProductOf(entry))
      continue
    }
    // The price last told counts before the one the line started with. A line that began at 5860
    // yen is reported once with that as its old price; after that the stored price equals today's.
    const told = entry.toldPrice ?? entry.firstCartPrice
    entry.price = entry.toldPrice = price
    if (told !== price) repriced.push(changedProductOf(entry, told))
  }
  return { invalid, repriced }
}

const attributesOf = (attribute: string): string[] => {
  // Attributes are a JSON object or plain text. {"サイズ":"M"} gives ['M'], while '8mm' can't be
  // parsed and gives ['8mm']; empty text can't be parsed either and gives no attributes.
  try {
    return Object.values(JSON.parse(attribute) as Record<string, string>)
  } catch {
    return attribute ? [attribute] : []
  }
}

const orderProductOf = (entry: CartEntry, { language }: Caller): OrderProduct => {
  const attributes = attributesOf(entry.attribute)
  return {
    cartProductId: entry.id,
    id: entry.id,
    siteUrl: logoOf(entry.siteId),
    image: thumbnail(entry.image),
    name: entry.title,
    title: entry.title,
    quantity: entry.quantity,
    labels: attributes.join(),
    attributeArr: attributes,
    price: entry.price,
    serviceFee: feesOf([entry])[0].services,
    productServiceFeeVOS: entry.productServiceFeeVOS,
    preProductServiceName: entry.productServiceFeeVOS.map(({ serviceFeeId }) =>
      JSON.stringify({ serviceFeeId, serviceFeeName: nameOfService(serviceFeeId, language) }),
    ),
  }
}

/** What the ticked lines of a tab cost, or a product that is bought at once. */
export function priceOrder(state: State, request: PricingRequest, caller: Caller): OrderPricing {
  const isAtOnce = request.isBuyNow || request.cartProductId4Fee
  const entries = isAtOnce
    ? [lineAtOnce(state, caller, request)]
    : tickedOf(caller.account.cart, request.isBuyForMe)
  // Only the ticked lines can be empty; a purchase at once has its line by now or was refused.
  if (!entries.length) throw new Refusal(['Nothing is chosen', '请先选择商品', '商品が選択されていません'])
  // Must run before the answer is built, since the products and the totals below read the prices
  // it writes to the lines.
  const { invalid, repriced } = findChanges(state, entries)
  // The two flags are never both true: if a line can't be bought, the invalid lines are the ones
  // listed.
  return {
    isInvalidProduct: invalid.length > 0,
    isPriceUpdateProduct: !invalid.length && repriced.length > 0,
    preInvalidProducts: invalid.length ? invalid : repriced,
    orderProducts: entries.map(entry => orderProductOf(entry, caller)),
    continueWhenOutOfStock: 1,
    orderFeeSum: 0,
    ...priceOf(entries, caller.area),
  }
}
