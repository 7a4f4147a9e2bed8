/*
 * Lets the commands of the older mall work on the same cart as the app's. A choice of good and
 * combination is turned into a cart line, which is then either merged with a line of the same
 * goods or put in by itself; a pasted link takes its own way through addLinkedItem. The summary
 * changes nothing: it prices the ticked lines with the shared rules and writes the sums out as
 * texts.
 */
import type { OrderSummary } from '../../src/api/legacy/orders'
import type { LinkedItem } from '../../src/api/legacy/products'
import { type Caller, Refusal } from '../frame'
import { combinationOf, limitOf, olderGood } from '../goods/older'
import { attributesOf } from '../goods/own'
import { thumbnail } from '../pictures'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { type CartEntry, mostPieces, priceOf, putIn, tickedOf } from './rules'
import { addLinkedItem } from './linked'
import { entryFor } from './sample'

/** What the older mall's dialog sends; forms know only texts. */
export interface OlderChoice {
  id: string
  /** The combination. */
  attid: string
  num: string
}

const gone: Words = [
  'This specification is no longer in stock',
  '该规格已无库存',
  'この種類は在庫がなくなりました',
]

/** The line of a cart for what was chosen. */
export function lineFor(state: State, { id, attid, num }: OlderChoice, caller: Caller): CartEntry {
  const good = olderGood(state.goods, id)
  const combination = combinationOf(good, attid, caller)
  if (!combination) throw new Refusal(gone)
  // Text that is no number, or 0, counts as 1, and "2.9" as 2. A good without a limit falls back
  // to mostPieces: "7" gives 5 under a limit of 5, and 7 without one.
  const quantity = Math.min(Math.max(Math.trunc(Number(num)) || 1, 1), limitOf(good) || mostPieces)
  const ids = combination.classarr.split(',')
  // The ids in classarr stand in the order of the attributes, so the first id is looked up among
  // the values of the first attribute. That order also fixes the key order of the stored text,
  // which putIn compares as a whole.
  const attribute = Object.fromEntries(
    attributesOf(good).map(({ nameJp, valueDTOList }, level) => [
      nameJp,
      valueDTOList.find(({ valueId }) => String(valueId) === ids[level])?.valueJp,
    ]),
  )
  // An ActivePrice of 0 or none means the ordinary price.
  const price = combination.ActivePrice || combination.price
  // These values override what entryFor works out by itself, including its unticked state. Both
  // prices start equal, so a new line shows no price change.
  return entryFor(state, good.id, attribute, {
    skuId: combination.id,
    image: combination.picture,
    price,
    firstCartPrice: price,
    quantity,
    isCheck: true,
  })
}

/** The older commands write into the member's one cart. */
export function olderCart(state: State) {
  function add(choice: OlderChoice, caller: Caller) {
    const line = putIn(caller.account.cart, lineFor(state, choice, caller))
    // putIn caps the merged line at mostPieces but doesn't know the good's own limit. With a limit
    // of 5, adding 3 to a line of 4 gives 7, cut to 5 here. It answers the line that lies in the
    // cart, so this changes the cart itself.
    line.quantity = Math.min(line.quantity, limitOf(olderGood(state.goods, choice.id)) || mostPieces)
  }

  const CartPlus = (choice: OlderChoice | LinkedItem, caller: Caller) => {
    if ('sitelink' in choice) addLinkedItem(state, caller, choice)
    else add(choice, caller)
    return {
      msg: wordsIn(caller.language, ['Added to your cart', '已加入购物袋', 'カートに入れました']),
      key: { total: caller.account.cart.length },
    }
  }
  /** Has a line of its own, whatever lies in the cart already: other pieces of the same aren't ordered with it. */
  const FastAdd = (choice: OlderChoice | LinkedItem, caller: Caller) => {
    // Unticked, unlike what lineFor gives, so the line stays out of the sums of the ticked goods.
    if ('sitelink' in choice) addLinkedItem(state, caller, choice)
    else caller.account.cart.unshift({ ...lineFor(state, choice, caller), isCheck: false })
  }
  /** What the ticked goods cost, before anything is ordered. */
  const summary = (_: object, { account, area }: Caller): Partial<OrderSummary> => {
    // Help-buy lines are left out.
    const ticked = tickedOf(account.cart, false)
    const sums = priceOf(ticked, area)
    const show = (yen: number) => `JPY ${yen}`
    // Sums stay in yen; the area decides only the rate and currency in HuiLvTips. Services and
    // writing share one figure: 300 and 200 would show as "JPY 500".
    return {
      ProductItems: ticked.map(({ image, title, price, quantity }) => ({
        img: thumbnail(image),
        name: title,
        price,
        num: quantity,
      })),
      AddressModels: {
        TableRow: account.addresses.map(({ id, contactPhone, country, state, city, detail }) => ({
          ID: id,
          MobilePhone: contactPhone,
          AreaName: [country, state, city].filter(Boolean).join(' '),
          Address: detail,
        })),
      },
      HuiLvTips: `1 JPY = ${sums.rate} ${sums.priceCurrencyShow}`,
      ProductMoneyShow: show(sums.productSumPrice),
      JapanFreightMoneyShow: show(sums.logisticFeesSum),
      SureMoneyShow: show(sums.serviceFeesSum + sums.communicationFeesSum),
      HandingMoneyShow: show(sums.handlingFeesSum),
    }
  }
  return {
    'Purchasing/GetDownMsgMoreOrders': summary,
    CartPlus,
    AddFullGift: CartPlus,
    FastAdd,
    FastAddFullGift: FastAdd,
  }
}
