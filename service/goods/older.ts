/*
 * Puts together what a buyer has to know of one good of site 153: its attributes, the combinations
 * in stock, their prices, and terms such as a limit or a presale. The good is found first, or
 * refused; then its attribute values are crossed and joined with its SKUs by index. Single
 * combinations, limits and deposits can also be asked for alone, and they come from the same
 * tables as the whole answer.
 */
import type { Combination, ProductBuyInfo } from '../../src/api/legacy/purchase'
import { type Caller, Refusal } from '../frame'
import { thumbnail } from '../pictures'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { beijingTime, days } from '../time'
import { type Good, type Goods, pictureOf } from './index'
import { attributesOf, skusOf } from './own'

/**
 * The same number as in the lists of the mall; both send it as ParID for sake.
 */
const ADULTS = 1253
const PRESALE = 794

/**
 * A missing entry means that the good can be sent back, has no limit and is no presale.
 */
interface Terms {
  isFinal?: boolean
  /** The most pieces of one order. */
  limit?: number
  /** A presale whose deposit can be paid for so many days from now. */
  depositDays?: number
}

/** What holds for some goods alone. */
const terms: Record<number, Terms> = {
  70101: { isFinal: true },
  70104: { limit: 5 },
  10205: { depositDays: 9 },
  40304: { depositDays: -2 },
}

/**
 * Goes out with every good; what differs for final ones is IsCanReturn.
 */
const final: Words = [
  'Food can’t be sent back once it is bought. Do you want to go on?',
  '食品售出后不支持退换，是否继续购买？',
  '食品は購入後の返品ができません。購入を続けますか？',
]
const osaka: Words = ['Osaka', '大阪', '大阪']

/** The older mall sells the service's own goods. */
export function olderGood(goods: Goods, id: unknown): Good {
  // The id may be text or a number. A good of another site is refused like an unknown one.
  const good = goods.find(good => good.site === 153 && good.id === Number(id))
  if (!good)
    throw new Refusal(['This product is no longer sold', '该商品已下架', 'この商品の販売は終了しました'])
  return good
}

/**
 * Crosses the values of all attributes, the last one changing fastest: 1, 2 and 7, 8 give 1,7 then
 * 1,8 then 2,7 then 2,8. Without attributes one empty choice is left, so a plain good still has a
 * row for its SKU.
 */
const valueIds = (good: Good) =>
  attributesOf(good)
    .map(({ valueDTOList }) => valueDTOList.map(({ valueId }) => String(valueId)))
    .reduce<string[][]>((found, ids) => found.flatMap(chosen => ids.map(id => [...chosen, id])), [[]])

type Attribute = ReturnType<typeof attributesOf>[number]
type Value = Attribute['valueDTOList'][number]
const nameOf = ({ nameEn, nameCn, nameJp }: Attribute): Words => [nameEn, nameCn, nameJp]
const wordOf = ({ valueEn, valueCn, valueJp }: Value): Words => [valueEn, valueCn, valueJp]

/** What can be bought of a good. What has sold out isn't there any more. */
function combinationsOf(good: Good, { language }: Pick<Caller, 'language'>): Combination[] {
  // Values of all attributes lie in one list and the first match is taken, so a value id must not
  // occur in two attributes.
  const values = attributesOf(good).flatMap(({ valueDTOList }) => valueDTOList)
  const ids = valueIds(good)
  // Row and SKU belong together by index alone, so both must come in the same order. Sold-out SKUs
  // are dropped inside the loop; filtering them out beforehand would shift the indexes.
  return skusOf(good).flatMap(({ skuId = 0, skuImage = '', salePrice, discountedPrice, stock }, index) => {
    if (!stock) return []
    const now = Number(discountedPrice)
    // The higher price is the regular one. 1200 and 1000 give price 1200 and ActivePrice 1000; two
    // equal prices give ActivePrice 0. A missing salePrice counts as 0, so the discounted price
    // stands alone.
    const price = Math.max(now, Number(salePrice) || 0)
    const reduced = now < price ? now : 0
    return {
      id: skuId,
      classarr: ids[index].join(),
      attr: ids[index]
        .map(id => wordsIn(language, wordOf(values.find(({ valueId }) => String(valueId) === id)!)))
        .join(' '),
      number: stock,
      isHaveStock: index % 2 ? 0 : 1,
      picture: thumbnail(skuImage),
      price,
      priceshow: `JPY ${price}`,
      priceshowsign: 'JPY',
      priceshowprice: String(price),
      oldprice: 0,
      ActivePrice: reduced,
      ActivePriceShow: `JPY ${reduced}`,
      ActivePriceShowSign: 'JPY',
      ActivePriceShowPrice: String(reduced),
    }
  })
}

/**
 * Gives undefined for a combination that has sold out, as for an unknown id.
 */
export const combinationOf = (good: Good, id: unknown, caller: Caller) =>
  combinationsOf(good, caller).find(combination => combination.id === Number(id))

/** Yen that a presale takes for each piece now; the rest is due when it begins to be sent. Nothing once it is over. */
export const depositOf = ({ id, yen }: Good) =>
  (terms[id]?.depositDays ?? 0) > 0 ? Math.ceil(yen / 500) * 100 : undefined

/**
 * 0 where no limit is set.
 */
export const limitOf = ({ id }: Good) => terms[id]?.limit ?? 0

export const olderGoods = ({ goods }: State) => ({
  GetProductBuyTest({ id }: { id: string }, caller: Caller): Omit<ProductBuyInfo, 'code' | 'msg' | 'key'> {
    const { language } = caller
    const good = olderGood(goods, id)
    const combinations = combinationsOf(good, caller)
    // The first combination in stock is the one chosen at the start; its value ids fill "choose"
    // at each level.
    const [first] = combinations
    if (!first) throw new Refusal(['This product has sold out', '该商品已售罄', 'この商品は売り切れました'])
    const attributes = attributesOf(good)
    // A negative number still counts as a presale: at -2 the column and both dates are sent, but
    // the deposit is "JPY 0". The final payment starts 20 days after the deposit ends.
    const { isFinal, depositDays } = terms[good.id] ?? {}
    const { id: attid, ...facts } = first
    return {
      id: good.id,
      ColumnID: depositDays ? PRESALE : 1,
      parid: good.art === 'sake' ? ADULTS : good.category,
      picture: thumbnail(pictureOf(good)),
      HaveAttribute: attributes.length ? 1 : 0,
      attlist: attributes.map((attribute, level) => ({
        id: 10 + level,
        name: wordsIn(language, nameOf(attribute)),
        choose: first.classarr.split(',')[level],
        child: attribute.valueDTOList.map(value => ({
          id: value.valueId,
          name: wordsIn(language, wordOf(value)),
        })),
      })),
      attdatas: combinations,
      attsdatas: attributes[1]?.valueDTOList.map(({ valueId }) =>
        combinations.filter(({ classarr }) => classarr.endsWith(`,${valueId}`)),
      ),
      attbuying: { attid, ...facts },
      LimtOrderBuy: limitOf(good),
      IsCanReturn: isFinal ? 0 : 1,
      MeitongTips: wordsIn(language, final),
      Weight: 0.4,
      PlaceName: wordsIn(language, osaka),
      ...(depositDays && {
        DepositMoneyShow: `JPY ${depositOf(good) ?? 0}`,
        DepositEndTime: beijingTime(Date.now() + depositDays * days),
        FinalPayStartTime: beijingTime(Date.now() + (depositDays + 20) * days),
      }),
    }
  },
})
