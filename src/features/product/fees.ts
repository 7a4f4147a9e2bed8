/*
 * Derives what a product page says about costs, the listing and its risks, all from a product that
 * `readProduct` has prepared. `feeRows` and `propertyRows` build labelled rows, and `freightPayer`
 * reads the payer back out of the latter. `shippingKind` judges the way of shipping for the tags
 * here and for the cart record. Nothing is stored between calls.
 */
import { $constVars } from '@/common/constVars'
import { i18n } from '@/common/i18n'
import { amountOf } from '@/common/price'
import { convertTToTimestamp, getFormattedDate, timeToString } from '@/common/time'
import type { InfoRow } from '@/shared/product/InfoRows.vue'
import type { Tag } from '@/shared/product/ProductTags.vue'
import type { Product } from './product'

/**
 * Null and undefined become an empty text, but 0 stays '0', so a stock of zero remains visible.
 */
const row = (keyName: string, label: string, value: string | number | undefined): InfoRow => ({
  keyName,
  label,
  value: String(value ?? ''),
})

/**
 * Compared with the listing's payer in `feeRows` and used as the default freight in `amazonRows`.
 * There `freightPayer` has to find 出品者負担 in it, so a change of wording affects all three.
 */
const SELLER_PAYS = '送料込み(出品者負担)'

/** A release date is a day at the shop. No time zone changes it. */
const releaseOf = (time: string | undefined, pattern: string) => time && timeToString(time, pattern)

/** What the purchase will cost besides the price, as far as it is known. */
export function feeRows(product: Product): InfoRow[] {
  const { v2 } = i18n
  // The amount decides and the text is only displayed. 300 with '300 JPY' gives the formatted
  // price, while 0 or a missing amount gives the words for not set, whatever the text says.
  const fee = (amount: number | undefined, shown: string | undefined) =>
    (amount && amountOf(shown)) || v2.notSet
  const shippingPayer = product.moreproductinfo?.shipping_payer?.name
  const logistics =
    shippingPayer === SELLER_PAYS ? SELLER_PAYS : fee(product.logisticFees, product.logisticFeesShow)
  // Built for each product but added below only for one shop. `param` may be empty, but it has to
  // be an array.
  const ofSurugaya = [
    row(
      'communicationFeesShow',
      v2.goodsDetails25,
      fee(product.communicationFees, product.communicationFeesShow),
    ),
    row('salenumber', v2.goodsDetails35, product.param[0]?.quantity ?? 0),
  ]
  return [
    row('handlingFeesShow', v2.goodsDetails33, fee(product.handlingFees, product.handlingFeesShow)),
    row('tariff', v2.goodsDetails34, product.tariff || v2.notSet),
    row('logisticFeesShow', v2.goodsDetails24, logistics),
    ...(product.storeId === $constVars.site_id_surugaya ? ofSurugaya : []),
    row('saleDate', v2.goodsDetails32, releaseOf(product.saleDate, 'y-m-d h:i:s') || v2.notSet),
    row(
      'updatetime',
      v2.updateTime,
      getFormattedDate(convertTToTimestamp(product.updatetime), true) || v2.notSet,
    ),
  ]
}

/** The facts of the listing, in the words of the marketplace; none where it gives none. */
export const propertyRows = (product: Product): InfoRow[] =>
  product.storeId === $constVars.site_id_amazon ? amazonRows(product) : listingRows(product)

/**
 * Without a shop status there are no rows at all. A preorder can show its release date and other
 * goods their delivery days, never both, and a missing date leaves its row out.
 */
function amazonRows(product: Product): InfoRow[] {
  const { amazonShopStatus, amazonFreightShow, amazonShippedDateShow, saleDate } = product
  if (amazonShopStatus === undefined || amazonShopStatus === null) return []
  const isPreorder = amazonShopStatus === '予約'
  return [
    row('amazonShopStatus', i18n.v2.goodsStatus, amazonShopStatus),
    row('amazonFreightShow', i18n.JapanShipping, amazonFreightShow || SELLER_PAYS),
    ...(isPreorder && saleDate
      ? [row('saleDate', i18n.v2.goodsDetails17, releaseOf(saleDate, 'y-m-d'))]
      : []),
    ...(!isPreorder && amazonShippedDateShow
      ? [row('amazonShippedDateShow', i18n.v2.sendPeriod, amazonShippedDateShow)]
      : []),
  ]
}

/**
 * Once the listing has details, all five rows appear, with an empty value for each fact that is
 * missing.
 */
function listingRows({ moreproductinfo }: Product): InfoRow[] {
  if (!moreproductinfo) return []
  return [
    row('item_condition', i18n.v2.goodsStatus, moreproductinfo.item_condition?.name),
    row('shipping_from_area', i18n.v2.place, moreproductinfo.shipping_from_area?.name),
    row('shipping_payer', i18n.JapanShipping, moreproductinfo.shipping_payer?.name),
    row('shipping_method', i18n.v2.goodsDetails11, moreproductinfo.shipping_method?.name),
    row('shipping_duration', i18n.v2.sendPeriod, moreproductinfo.shipping_duration?.name),
  ]
}

/** Who pays the shipping to our warehouse, if the listing says so. */
export function freightPayer(properties: InfoRow[]): 'seller' | 'buyer' | undefined {
  // Each kind of listing has only one of these two keys, so the first match is the only one.
  const freight = properties.find(({ keyName }) => ['amazonFreightShow', 'shipping_payer'].includes(keyName))
  // Looks for a part of the text, since the payer stands in brackets after other words:
  // '着払い(購入者負担)' gives the buyer. A bare price such as '￥500' matches neither test.
  if (freight?.value.includes('購入者負担')) return 'buyer'
  if (freight?.value.includes('出品者負担')) return 'seller'
}

/**
 * Names are compared whole with both lists. One that differs in a single character belongs to
 * neither and gets no notice.
 */
const handledMethods = [
  'らくらくメルカリ便',
  'ゆうゆうメルカリ便',
  'ゆうパック',
  'レターパック',
  'クロネコヤマト',
  'おてがる配送（ヤマト運輸）',
  'おてがる配送（日本郵便）',
  'おまかせ配送',
]
const riskyMethods = ['クリックポスト', '普通郵便(定形、定形外)', '未定']

/** Whether our warehouse accepts the listing's way of shipping. Unknown ways have no notice. */
export function shippingKind({ storeId, moreproductinfo }: Product): 'handled' | 'risky' | undefined {
  const method = moreproductinfo?.shipping_method?.name
  // Amazon goods are never judged, even if a method is given.
  if (!method || storeId === $constVars.site_id_amazon) return
  if (handledMethods.includes(method)) return 'handled'
  if (riskyMethods.includes(method)) return 'risky'
}

const FEW_WAYS_FROM = 30_000

/**
 * The tags keep this order, with the shop's own labels first. `bigMoney` itself is not yet too
 * much, whereas the limit for few ways already counts. The higher of the current and old price is
 * compared; a missing old price becomes 0, because `Math.max` would turn undefined into NaN and
 * the tag would never appear.
 */
export function tagsOf(product: Product, bigMoney: number): Tag[] {
  const { labels, maxprice, maxpriceold, isRiskSeller } = product
  const { v2 } = i18n
  return [
    ...labels.map((text): Tag => ({ text, article: 4552, kind: 'label', language: 'ja' })),
    ...(maxprice >= FEW_WAYS_FROM ? [{ text: v2.goodsDetails13, article: 4551 }] : []),
    ...(Math.max(maxprice, maxpriceold || 0) > bigMoney ? [{ text: v2.goodsDetails16, article: 4576 }] : []),
    ...(shippingKind(product) === 'risky' ? [{ text: v2.goodsDetails15, article: 4575 }] : []),
    ...(isRiskSeller ? [{ text: v2.riskySeller, kind: 'warning' as const }] : []),
  ]
}
