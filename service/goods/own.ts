/*
 * Shapes goods for the shop's own product pages: a short summary for lists and a full detail with
 * attributes and SKUs. The reader's language decides the wording of the cn texts, and the area
 * decides the currency of the prices to show. Attributes and SKUs are both derived from the axes
 * table, so the position of a value there links its id, picture, price and stock. The list of
 * sold-out ids is shared by summary, detail and SKUs. Nothing here checks which site a good
 * belongs to; callers do that first.
 */
import type {
  ProductAttribute,
  ProductSku,
  SelfProductDetail,
  SelfProductSummary,
} from '../../src/api/product'
import type { LanguageCode } from '../../src/request/languages'
import { photo } from '../pictures'
import type { Caller } from '../frame'
import { chineseFor, type Words } from '../texts'
import { categoryName } from './categories'
import { describe } from './descriptions'
import { type Good, pictureOf, picturesOf, smallPictureOf } from './index'
import { moneyOf } from '../money'
import { logoOf } from './sites'

type Reader = Pick<Caller, 'area' | 'language'>

/**
 * Words are ordered English, Chinese, Japanese. Only the Chinese text depends on the reader,
 * through chineseFor.
 */
const texts = (words: Words, { language }: Reader) => ({
  jp: words[2],
  cn: chineseFor(language, words),
  en: words[0],
})
const inAll = (text: string) => ({ jp: text, cn: text, en: text })

/**
 * The discount is the percentage still to be paid, not the part taken off: 1500 yen after 2000
 * gives 75, and 0 means no discount. Stock is null unless the good is sold out, so a null must not
 * be read as zero. The constants declared further down are ready because this body runs only once
 * the module has loaded.
 */
export const ownSummaryOf = (good: Good, reader: Reader): SelfProductSummary => ({
  id: good.id,
  productId: good.id,
  storeId: good.site,
  url: good.url,
  isEsProduct: false,
  name: texts(good.title, reader),
  image: inAll(smallPictureOf(good)),
  label: good.condition,
  discount: good.was > good.yen ? Math.round((good.yen / good.was) * 100) : 0,
  discountedPrice: good.yen,
  salePrice: formerPrice(good),
  crossedPrice: good.was,
  minpriceold: good.was,
  minpriceshowold: moneyOf(reader.area).show(good.was),
  currency: 'JPY',
  status: 1,
  stock: soldOut.includes(good.id) ? 0 : null,
  storelogo: logoOf(good.site),
})

/** Yen before a discount; 0 without one. */
const formerPrice = ({ yen, was }: Good, more = 0) => (was > yen ? was + more : 0)

/**
 * An id listed here gets stock 0 in the summary, in the detail and in each of its SKUs, so the
 * three agree.
 */
const soldOut = [50306]

const CHINA = 9

interface Axis {
  name: Words
  values: Words[]
}

/**
 * The order matters: skusOf takes the picture's tint from the same position, and isSoldOut treats
 * the third colour as sold out.
 */
const colours: Axis = {
  name: ['Colour', '颜色', 'カラー'],
  values: [
    ['Wisteria', '藤紫', '藤'],
    ['Ink', '墨黑', '墨'],
    ['Pine', '松绿', '松葉'],
  ],
}
const lengths: Axis = {
  name: ['Length', '长度', '長さ'],
  values: [
    ['55 cm', '55厘米', '55cm'],
    ['65 cm', '65厘米', '65cm'],
  ],
}

/**
 * Keyed by the id of the good. skusOf reads at most two axes, so a third would appear among the
 * attributes but in no SKU.
 */
const axes: Record<number, Axis[]> = { 30308: [colours, lengths], 30109: [colours] }

/**
 * The first axis starts at 100 and the second at 200, so the third colour is 102 and the second
 * length 201. Ids stay distinct while an axis has at most 100 values.
 */
const valueId = (axis: number, value: number) => (axis + 1) * 100 + value

export const attributesOf = (good: Good, language: LanguageCode = 'zh_CN'): ProductAttribute[] =>
  (axes[good.id] ?? []).map(({ name, values }, axis) => ({
    attributeId: axis + 1,
    nameJp: name[2],
    nameCn: chineseFor(language, name),
    nameEn: name[0],
    valueDTOList: values.map((words, value) => ({
      valueId: valueId(axis, value),
      valueJp: words[2],
      valueCn: chineseFor(language, words),
      valueEn: words[0],
    })),
  }))

const facts: [name: Words, value: Words][] = [
  [
    ['Made in', '产地', '原産国'],
    ['Japan', '日本', '日本'],
  ],
  [
    ['Sent from', '发货地', '発送元'],
    ['Osaka warehouse', '大阪仓库', '大阪倉庫'],
  ],
]

/** The facts about a good: for each language the JSON text of a list. */
function specificationsFor(reader: Reader) {
  // Each fact is translated once into all three languages; listIn then picks one language from
  // every row.
  const rows = facts.map(([name, value]) => ({ name: texts(name, reader), value: texts(value, reader) }))
  const listIn = (language: keyof ReturnType<typeof texts>) =>
    JSON.stringify(rows.map(({ name, value }) => ({ name: name[language], value: value[language] })))
  return { jp: listIn('jp'), cn: listIn('cn'), en: listIn('en') }
}

/** One colour is sold out in every length, another only in one. */
const isSoldOut = ({ id }: Good, row: number, column: number) =>
  soldOut.includes(id) || row === 2 || (row === 1 && column === 1)

/** One for each combination; the last axis changes fastest. */
export function skusOf(good: Good): ProductSku[] {
  const tints = ['own', 'grey', 'cool'] as const
  const [first, second] = axes[good.id] ?? []
  // A missing axis counts as one value: colours with lengths make 3 * 2 = 6 SKUs, colours alone 3,
  // and a good without axes still gets 1.
  const count = (first?.values.length ?? 1) * (second?.values.length ?? 1)
  return Array.from({ length: count }, (_, index) => {
    // With two lengths, index 5 becomes row 2, column 1. Without a second axis the index itself is
    // the row.
    const [row, column] = second
      ? [Math.floor(index / second.values.length), index % second.values.length]
      : [index, 0]
    // The index is part of skuId, so index 5 of good 30308 gives 3030805; more than 100
    // combinations would run into the ids of the next good. The second length adds 550 yen to both
    // the present and the former price, which keeps the saved amount equal. Only goods with
    // exactly one axis get an attributeValueId, because a single id can't name a combination.
    return {
      skuId: good.id * 100 + index,
      skuImage: photo(good.art, good.ground, 'front', first ? tints[row] : good.tint),
      discountedPrice: good.yen + column * 550,
      salePrice: formerPrice(good, column * 550),
      stock: isSoldOut(good, row, column) ? 0 : 8,
      saleStatus: 1,
      janCode: `49${good.id}${String(index).padStart(6, '0')}`,
      attributeValueId: first && !second ? valueId(0, index) : undefined,
    }
  })
}

export function ownDetailOf(good: Good, reader: Reader, isLiked: boolean): SelfProductDetail {
  const { area } = reader
  const money = moneyOf(area)
  // Picture lists are sent as one comma-joined string, not as arrays. The slices leave out the
  // first picture and simply come out shorter when a good has few pictures. The declared price is
  // filled in for area 9 only.
  return {
    productId: good.id,
    storeId: good.site,
    siteId: good.site,
    url: good.url,
    janCode: `49${good.id}000000`,
    categoryId: good.category,
    categoryName: texts(categoryName(good.category), reader),
    details: describe(good.category, good.condition, pictureOf(good)),
    isCollect: isLiked,
    collectionCount: (good.id * 7) % 90,
    name: texts(good.title, reader),
    brandId: 1,
    brandName: inAll('Selvane'),
    label: good.condition,
    image: inAll(pictureOf(good)),
    pictures: inAll(picturesOf(good).join()),
    showInfo: {
      specifications: specificationsFor(reader),
      detailsImage: inAll(picturesOf(good).slice(1, 4).join()),
      detailPicturesKr: picturesOf(good).slice(1, 3).join(),
      detailPicturesVn: picturesOf(good).slice(2, 4).join(),
      detailPicturesFt: picturesOf(good).slice(1, 4).join(),
    },
    storelogo: logoOf(good.site),
    discountedPrice: good.yen,
    salePrice: formerPrice(good),
    declaredPriceCny: area === CHINA ? Number(money.amount(good.yen)) : undefined,
    minpriceshow: money.show(good.yen),
    rate: money.rate,
    specsType: axes[good.id] ? 1 : 0,
    stock: soldOut.includes(good.id) ? 0 : 24,
    logisticFees: 0,
    attributeList: attributesOf(good, reader.language),
    queryProductSkuVOS: skusOf(good),
  }
}
