/*
 * Shapes a good the way the marketplace answers it: a summary for lists and a full detail for one
 * product. The detail joins the good with its variants, the fees of its site and the caller's
 * currency, and then lets the entries in peculiar override the result. For site 2 it adds the
 * shops' offers, of which the first keeps the good's own id. Likes, counts and seller pictures are
 * computed from ids, so they stay the same between requests, while times are counted from now.
 */
import type { ProductDetail, ProductSummary, SurugayaOffer } from '../../src/api/product'
import type { LanguageCode } from '../../src/request/languages'
import { photo } from '../pictures'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import { categoryName } from './categories'
import { describe } from './descriptions'
import { type Good, offerId, pictureOf, picturesOf, smallPictureOf, supplement } from './index'
import { moneyOf } from '../money'
import { isPrivate, listingOf, sellerPays } from './listing'
import { feesOf, logoOf, siteById } from './sites'
import { firstGoods } from './table'
import { axesOf, nodesOf, variantsOf } from './variants'

/**
 * In milliseconds, as Date.now counts. timeIn also takes negative and broken hours: -0.2 is twelve
 * minutes ago.
 */
const hour = 3_600_000

/** A time so many hours from now, as the server writes it. */
export const timeIn = (hours: number) => beijingTime(Date.now() + hours * hour)

/**
 * The percentage still to be paid: 800 yen after 1000 gives 80. Equal prices give 100, unlike the
 * own summary, which answers 0.
 */
const discountOf = ({ yen, was }: Good) => Math.round((yen / was) * 100)

/** Some pictures of site 2 come as placeholders, whose real address must be asked for. */
const hasPlaceholder = ({ id, site }: Good) => site === 2 && !firstGoods.includes(id)

/**
 * Prices come from the good itself, not from its variants, so they can differ from the range in
 * the detail. The title is always the Japanese one.
 */
export function summaryOf(good: Good, area: number): ProductSummary {
  const money = moneyOf(area)
  return {
    id: good.id,
    storeId: good.site,
    isEsProduct: true,
    url: good.url,
    title: good.title[2],
    image: hasPlaceholder(good) ? `/pictures/photo.php?item=${good.id}` : smallPictureOf(good),
    storelogo: logoOf(good.site),
    labels: [good.condition],
    minprice: good.yen,
    minpriceold: good.was,
    minpriceshow: money.show(good.yen),
    minpriceshowold: money.show(good.was),
    iscan: good.was > good.yen,
    discount: discountOf(good),
    isdel: good.isGone ? 1 : 0,
  }
}

/** What is special about some products. Most of it prevents a purchase. */
const peculiar: Record<number, Partial<ProductDetail>> = {
  [supplement.id]: { details: '<p>ご案内した金額をお選びください。</p>', tariff: '', postalTaxRate: '' },
  10309: { isforbidden: 1 },
  60207: { isBanned: true },
  20305: { isCategoryOnline: false },
  30310: { title: '' },
  20306: {
    isRiskSeller: true,
    addCartHint:
      '<p>Several members got goods from this seller that differed from the description. We buy them for you, but can’t take them back.</p><p>多位会员反映该卖家的商品与描述不符。我们可以代为购买，但无法退货。</p>',
  },
}

/** What the shops of the site ask for the good. */
const shopOffersOf = (good: Good, area: number): SurugayaOffer[] =>
  good.offers.map((offer, index) => ({
    storeID: offer.seller.id,
    siteId: good.site,
    id: index ? offerId(good, offer) : good.id,
    isEsProduct: true,
    productURL: good.url,
    name: offer.seller.name,
    storeLogo: logoOf(good.site),
    star: 5 - index / 2,
    isOfficial: offer.seller.id === 'honten',
    price: offer.was,
    discountPrice: offer.yen,
    discountPriceShow: moneyOf(area).show(offer.yen),
    iscan: offer.yen < offer.was,
    status: good.condition,
    shipDate: `${2 + index * 2}日以内に発送`,
    logisticFees: feesOf(good.site)[1],
  }))

/**
 * sellerPicture adds up the character codes of an id and takes the remainder by the number of
 * faces: "ab" gives 195, and 195 % 4 = 3, the last face. Adding or reordering faces therefore
 * changes the pictures of existing sellers.
 */
const faces = [
  photo('hedgehog', 'moss', 'round'),
  photo('owl', 'lilac', 'round'),
  photo('otter', 'sea', 'round'),
  photo('badger', 'straw', 'round'),
]

/** A seller always shows the same face. */
export const sellerPicture = (id: string) =>
  faces[[...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % faces.length]

/** A few products have thousands of likes, most have only some. */
export const likesOf = ({ id }: Good) => Math.round(9 / (((id * 7919) % 10007) / 10007 + 0.004))

/** What customs ask of the price. */
const dutyPercent = 13

/** Everything about a good, for a caller of an area. */
export function detailOf(
  good: Good,
  area: number,
  isLiked: boolean,
  id: string | number = good.id,
  language: LanguageCode = 'en',
): ProductDetail {
  const money = moneyOf(area)
  // The order is fixed by the fees tuple in sites: handling, shipping within Japan, writing to the
  // shop. Site 2 gives 200, 440 and 240.
  const [handling, shipping, writing] = feesOf(good.site)
  // There must be at least one variant: Math.min of nothing is Infinity, which would end up in the
  // prices and the tariff.
  const variants = variantsOf(good)
  const prices = variants.map(({ price }) => price)
  const formerPrices = variants.map(({ priceOld }) => priceOld)
  const lowest = Math.min(...prices)
  // Found separately from the lowest price, so the two may belong to different variants.
  const lowestFormer = Math.min(...formerPrices)
  // Site 1 gets attribute nodes and delivery texts, and its seller is kept from being shown
  // although sellerinfo is still filled in.
  const isAmazon = good.site === 1
  // Decided by the good's own prices, not by its variants. It also opens the discount period,
  // which began 24 hours ago and ends 40 to 89 hours from now: good 10309 has 10309 % 50 = 9, so
  // 49 hours.
  const isDiscounted = good.was > good.yen
  // The plain values for flags such as isforbidden stand for an ordinary product. The spread of
  // peculiar has to stay last, or these values would overwrite the special ones; for most ids it
  // spreads undefined, which adds nothing. The tariff is 13 percent of the lowest price, so 5000
  // yen gives 650, shown in the caller's currency.
  return {
    id,
    storeId: good.site,
    isEsProduct: true,
    url: good.url,
    title: good.title[2],
    details: describe(good.category, good.condition, pictureOf(good)),
    image: pictureOf(good),
    images: picturesOf(good),
    storelogo: siteById(good.site) ? logoOf(good.site) : '',
    minprice: lowest,
    maxprice: Math.max(...prices),
    minpriceold: lowestFormer,
    maxpriceold: Math.max(...formerPrices),
    // Shown crossed out beside the lowest price.
    maxpriceshowold: `${lowestFormer} JPY`,
    minpriceshow: money.show(lowest),
    rate: money.rate,
    iscan: isDiscounted,
    discountStartTime: isDiscounted ? timeIn(-24) : undefined,
    discountEndTime: isDiscounted ? timeIn(40 + (good.id % 50)) : undefined,
    labels: good.condition,
    num_likes: likesOf(good),
    collection: isLiked,
    collectionCount: ((good.id * 7) % 260) + (isLiked ? 1 : 0),
    isdel: good.isGone ? 1 : 0,
    isforbidden: 0,
    isBanned: false,
    isCategoryOnline: true,
    isRiskSeller: false,
    addCartHint: '',
    axis: axesOf(good),
    param: variants,
    originalParam: variants,
    attrNodes: isAmazon ? nodesOf(variants) : undefined,
    sellerinfo: good.seller && {
      id: good.seller.id,
      name: good.seller.name,
      ratings: { good: good.seller.good, bad: good.seller.bad },
      num_sell_items: 12 + (good.id % 80),
    },
    sellerid: good.seller?.id,
    isShowSeller: good.seller && !isAmazon ? 1 : 0,
    moreproductinfo: isAmazon
      ? { shipping_payer: sellerPays }
      : isPrivate(good)
        ? listingOf(good)
        : undefined,
    amazonShopStatus: isAmazon ? '在庫あり' : undefined,
    amazonFreightShow: isAmazon ? '' : undefined,
    amazonShippedDateShow: isAmazon ? '1~2日以内に発送' : undefined,
    saleDate: good.condition === '予約' ? timeIn(24 * 40) : undefined,
    updatetime: timeIn(-0.2),
    handlingFees: handling,
    handlingFeesShow: `${handling} JPY`,
    logisticFees: shipping,
    logisticFeesShow: `${shipping} JPY`,
    communicationFees: writing,
    communicationFeesShow: `${writing} JPY`,
    tariff: money.show((lowest * dutyPercent) / 100),
    attributeArr: [good.condition],
    classid: String(good.category),
    classname: wordsIn(language, categoryName(good.category)),
    postalTaxNumber: `${good.category}0000`,
    postalTaxRate: `${dutyPercent}%`,
    surugayasalerOtherDetail: good.site === 2 ? shopOffersOf(good, area) : undefined,
    ...peculiar[good.id],
  }
}
