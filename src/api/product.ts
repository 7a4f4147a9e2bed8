import { appConfig } from '@/request/config'
import { HttpClient } from '@/request/httpClient'
import type { Localised } from '@/request/languages'
import { call, fillPath, get, type Id, type Manner, post } from './wrapper'

/** One product of a search. */
export interface ProductSummary {
  id: Id
  /** The site that sells it. */
  storeId: number
  isEsProduct?: boolean
  /** Its page at the site. */
  url: string
  title: string
  image: string
  storelogo: string
  labels: string[]
  /** Yen; `minpriceold` before the discount. */
  minprice: number
  minpriceold: number
  /** The same in the member's currency. */
  minpriceshow: string
  minpriceshowold: string
  /** A discount applies. */
  iscan: boolean
  /** The share of the price that is paid: 85 is 15 % off. */
  discount: number
  /** 1: no longer on sale. Some lists spell it the other way. */
  isdel?: number
  isDel?: number
}

export interface VariantAxis {
  name: string
  values: string[]
}

export interface VariantEntry {
  image?: string
  /** One choice for each axis, in the order of the axes. */
  info: { name: string; value: string }[]
  price: number
  priceOld: number
  quantity: number
  /** The price is fetched anew when the variant is chosen. */
  syncprice?: boolean
}

/** A choice on one axis, and what can then be chosen on the next. */
export interface VariantNode {
  key: string
  value: string
  image: string
  childNodes?: VariantNode[] | null
}

export interface SellerInfo {
  id: string
  name: string
  ratings: { good: number; bad: number }
  num_sell_items: number
}

/** What the site says about a listing, in its own words. */
export type ListingInfo = Partial<
  Record<
    'item_condition' | 'shipping_from_area' | 'shipping_payer' | 'shipping_method' | 'shipping_duration',
    { name: string }
  >
>

/** The same goods in another shop. */
export interface SurugayaOffer {
  storeID: Id
  siteId: number
  id: Id
  isEsProduct: boolean
  productURL: string
  name: string
  storeLogo: string
  star: number
  /** It has no shop page. */
  isOfficial: boolean
  price: number
  discountPrice: number
  discountPriceShow: string
  iscan: boolean
  /** The condition, in the shop's words. */
  status: string
  shipDate: string
  logisticFees: number
}

/** The auction of a product. Amounts are yen, times Beijing time. */
export interface AuctionInfo {
  id: Id
  productTitle: string
  productDetails: string
  /** The translations are filled in by the auction page. */
  productTitle_cn?: string
  productDetails_cn?: string
  productTitle_uk?: string
  productDetails_uk?: string
  productImages: string[]
  currentPrice: number
  currentPriceShow: string
  /** 0 when the goods can't be bought at once. */
  buyNowPrice: number
  buyNowPriceShow: string
  bidCount: number
  rate?: number | string
  startTime: string
  endTime: string
  /** 1 not started, 2 running, 3 ended. */
  dpStatus: number
  /** "true" when the service may bid. */
  productCondition?: string
  stepPrice?: number
  beforeEndMinutes?: number[] | null
  productQuantity?: number
  handlingFees: number
  logisticFees: number
  /** The fees at the current price. */
  handlingFeesCurrent: number
  logisticFeesCurrent: number
  domesticShippingFee: number
  sellerInfo?: { sellerId: string; name: string; sellerAvatar: string }
  useStatus?: string
  originLocation?: string
  shippingMethod?: string
  shippingTime?: string
  auctionId?: string
  manufacturerOrBrand?: string
  autoExtension?: string
  earlyTermination?: string
  startingPrice?: string
  incrementPrice?: string
}

/** Everything about one product of a marketplace. Amounts are yen, times Beijing time. */
export interface ProductDetail {
  id: Id
  storeId: number
  isEsProduct: boolean
  url: string
  title: string
  /** HTML. */
  details: string
  /** The translations may be filled in by the page. */
  title_cn?: string
  details_cn?: string
  title_uk?: string
  details_uk?: string
  image: string
  images: string[]
  storelogo: string
  minprice: number
  maxprice: number
  /** Before the discount. */
  minpriceold: number
  maxpriceold: number
  maxpriceshowold: string
  /** The currency's code, a blank and the amount. */
  minpriceshow: string
  rate?: number | string
  /** A discount applies. */
  iscan: boolean
  discountStartTime?: string
  discountEndTime?: string
  /** Joined by "|". */
  labels: string
  num_likes: number
  /** The member likes it. */
  collection: boolean
  collectionCount: number
  /** 1: no longer on sale. */
  isdel: number
  /** 1: may not be sold. */
  isforbidden: number
  isBanned: boolean
  isCategoryOnline?: boolean
  isRiskSeller: boolean
  /** HTML that warns of the seller. */
  addCartHint: string
  /** Missing when there is nothing to choose. */
  axis?: VariantAxis[]
  param: VariantEntry[]
  originalParam: VariantEntry[]
  attrNodes?: VariantNode[]
  sellerinfo?: SellerInfo
  sellerid?: string
  /** Above 0 shows the seller. */
  isShowSeller: number
  moreproductinfo?: ListingInfo
  amazonShopStatus?: string
  amazonFreightShow?: string
  amazonShippedDateShow?: string
  saleDate?: string
  updatetime: string
  handlingFees?: number
  handlingFeesShow?: string
  logisticFees?: number
  logisticFeesShow?: string
  communicationFees?: number
  communicationFeesShow?: string
  tariff?: string
  attributeArr?: string[]
  classid: string
  classname: string
  postalTaxNumber: string
  postalTaxRate: string
  surugayasalerOtherDetail?: SurugayaOffer[]
  /** Of auctions only. */
  dpInfo?: AuctionInfo
}

/** What the server found behind a pasted link. Without title, address and site it found no product. */
export type HelpBuyDetail = Partial<ProductDetail>

/** Texts of the own catalogue, by language. */
export type CatalogueText = Partial<Record<'jp' | 'ja' | 'ja_JP' | 'cn' | 'en', string>>

/** One product of the own catalogue in a list. */
export interface SelfProductSummary {
  id?: Id
  productId?: Id
  storeId: number
  url: string
  isEsProduct?: boolean
  name: CatalogueText
  image: CatalogueText
  label: string | string[]
  discount: number
  /** Yen. */
  discountedPrice: number
  salePrice: number
  crossedPrice: number
  minpriceold: number
  minpriceshowold: string
  currency: string
  /** 1: on sale. */
  status: number
  /** Missing when it isn't counted. */
  stock: number | null
  storelogo: string
  /** Words on the corner of its card. */
  float?: string
}

export interface AttributeValue {
  valueId: Id
  valueJp: string
  valueCn: string
  valueEn: string
}

export interface ProductAttribute {
  attributeId: Id
  nameJp: string
  nameCn: string
  nameEn: string
  valueDTOList: AttributeValue[]
}

export interface ProductSku {
  skuId?: Id
  id?: Id
  skuImage?: string
  image?: string
  discountedPrice?: number
  salePrice?: number
  stock: number
  /** 1: on sale. */
  saleStatus: number
  janCode?: string
  jan_code?: string
  /** The choice on the only axis. */
  attributeValueId?: Id
}

/**
 * A product of the own catalogue. Only fields that staff have filled in are there. Lists of pictures are joined by
 * commas.
 */
export interface SelfProductDetail {
  productId?: Id
  id?: Id
  storeId?: number
  siteId?: number
  url?: string
  janCode?: string
  categoryId?: Id
  categoryName?: string | CatalogueText
  details?: string
  isCollect?: boolean | number
  collectionCount?: number
  name?: string | CatalogueText
  title?: string
  title_cn?: string
  title_uk?: string
  brandId?: Id
  brandName?: CatalogueText
  /** Joined by commas or "|" where it is a text. */
  label?: string | string[] | CatalogueText
  image?: string | CatalogueText
  imageUrl?: string
  pictures?: CatalogueText
  showInfo?: {
    /** JSON texts of lists of `name` and `value`. */
    specifications?: CatalogueText
    detailsImage?: CatalogueText
    detailPicturesKr?: string
    detailPicturesVn?: string
    detailPicturesFt?: string
    detailPicturesAe?: string
  }
  storelogo?: string
  /** Yen. */
  discountedPrice?: number
  salePrice?: number
  declaredPriceCny?: number
  minpriceshow?: string
  rate?: number | string
  price?: number
  minprice?: number
  /** 1: prices start at the one shown. */
  specsType?: number
  /** 0: sold out. */
  stock?: number
  logisticFees?: number
  sellerinfo?: SellerInfo
  attributeList?: ProductAttribute[]
  /** One for each combination of values; the last attribute changes fastest. */
  queryProductSkuVOS?: ProductSku[]
}

/** What is searched for. Sites offer further filters of their own. */
export interface ProductQuery {
  /** From 1. */
  page: number
  pageSize: number
  showSignMoney?: 1
  /** A category; empty for all. */
  classId?: Id
  siteId?: Id
  keywords?: string
  /** 1 recommended, 2 dearest first, 3 cheapest first, 4 best sold, 5 newest. */
  sortBy?: number
  recommend?: boolean
  /** 1: on sale only; 2: also what is sold out. */
  status?: number
  /** The numbers that describe a picture, for a search by picture. */
  queryVector?: number[]
  sellerId?: Id
  minPrice?: string
  maxPrice?: string
  saleStatus?: Id[]
  fineness?: Id[]
  color?: Id[]
  news?: string
  discounts?: boolean
  sales?: boolean
  genders?: string
  sizes?: string
  others?: string
}

/** What is searched for in the own catalogue. */
export interface SelfProductQuery extends Partial<ProductQuery> {
  areaId?: Id
  isCommend?: boolean
  searchSort?: number
  goodType?: number
  isNew?: number
  pageNum?: number
  categoryId?: Id
  /** Certain products, whatever else is asked. */
  saleIds?: Id[]
}

export interface FoundProducts<Product> {
  list: Product[]
  hasNext?: boolean
  totalPage?: number
}

export interface DetailQuery {
  id?: Id
  siteId?: Id
  isEsProduct?: boolean | string
  url?: string
  /** Empty at first. */
  attributejson?: ''
  /** JSON text of the chosen options, to learn their price. */
  attribute?: string
  isRefresh?: true
}

export interface SelfDetailQuery {
  attribute: ''
  id: Id
  isBuyForMe: boolean | string
  isEsProduct: boolean | string
  isRefresh: boolean | string
  siteId: Id
  url: string
}

export interface ProductCategory extends Localised<'name'> {
  id: number
  /** Its number for the customs. */
  hsCode: string
  imageUrl?: string
  children?: ProductCategory[]
}

/** Help-buy goods of an earlier order. */
export interface EarlierPurchase {
  name: string
  link: string
  /** Yen. */
  price: number
  count: number
  cover: string
  attribute: string
  remark: string
  siteId: number
}

/** A shop at a marketplace; the detail is HTML. */
export interface ShopInfo {
  id: Id
  name: string
  detail: string
  newData: ProductSummary[]
}

/** What people ask under a product at its marketplace. */
export interface ProductComment {
  photoUrl: string
  name: string
  created: string
  message: string
  isSeller: boolean
}

export const getProductListApi = post<FoundProducts<ProductSummary>, ProductQuery>('/app/product/search', {
  page: 1,
  pageSize: 40,
})
export const getSelfProductListApi = post<FoundProducts<SelfProductSummary>, SelfProductQuery>(
  '/app/product/queryProductList',
)
export const searchDetailApi = post<ProductDetail, DetailQuery>('/app/product/searchDetail')
export const getSelfProductDetailApi = post<SelfProductDetail, SelfDetailQuery>(
  '/app/product/queryProductDetail',
)
export const getBuyForMeDetailApi = post<HelpBuyDetail | null, { url: string; isBuyForMe: true }>(
  '/app/product/getBuyForMeDetail',
)
export const getDataBySnApi = get<EarlierPurchase, { sn: string }>('/app/product/getBuyForMeReAddToCart')

export const productCategoryTreeApi = get<ProductCategory[]>('/app/product/productCategoryTree')
export const declarationInfoProductCategoryListApi = get('/app/product/declarationInfo/productCategoryList')
export const hotWordsApi = get<Localised<'name'>[]>('/app/product/hotWords')
/** Finds the pictures behind placeholders. */
export const getParsePhotoApi = post<
  { productId: Id; parseUrl: string }[],
  { productId: Id; imageUrl: string }[]
>('/app/product/parsePhoto')

/** Answers numbers that describe a picture. Searches take them as `queryVector`. */
export const pictureLookApi = (picture: File) =>
  call<number[]>(
    path => HttpClient.uploadFileAsync(path, picture, { membertoken: appConfig.membertoken }),
    '/app/product/getUrlVectorByBase64',
  )

export const surugaSalerShopApi = (shop: { storeId: Id; siteId?: Id }, manner?: Manner) =>
  post<ShopInfo>(fillPath('/app/product/surugaSalerShop/{storeId}', shop))(shop, manner)
export const getProductMessageApi = post<ProductComment[], { url: string; siteId: Id }>(
  '/app/product/getMercariProductLeaveMessage',
)
