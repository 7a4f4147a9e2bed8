import { HttpClient } from '@/request/httpClient'
import type { ListPage, PageQuery } from './paged'
import { call, get, type Id, type Manner, post } from './wrapper'

/** What the server says about the app's versions. A switch of 0 turns the update off. */
export interface VersionInfo {
  isOpenDomestic: number | string
  domesticVersion: number | string
  isOpenAbroad: number | string
  abroadVersion: number | string
  isOpenIOS: number | string
  iosversion: number | string
  /** The version for which auctions and the sites of `closeSite` are hidden. */
  closeVersion?: number | string
  /** Site ids joined by commas. */
  closeSite?: string
  isPhoto: number
  VersionContent: string
  /** 1: the update can't be put off. */
  IsUpdateForce: number
  /** 1: the update is a full installer at `AllUpdateUrl`, otherwise the package at `wgtUrl`. */
  IsAllUpdate: number
  AllUpdateUrl: string
  wgtUrl: string
  caseNumber: string
  copyright: string
  validityPeriod: string
}

/** An area to which the service ships. */
export interface AreaEntry {
  id: number
  Name: string
  UKName: string
  UKShortName: string
  /** Address of the flag. */
  Picture: string
  /** Address of the round flag. */
  img: string
}

export interface Areas {
  list: AreaEntry[]
  ChinaTips: string
  /** The area from which the person calls; 27 reads traditional Chinese. */
  countryid: number
}

/** An article; the text is HTML. */
export interface Article {
  name: string
  conts: string
}

/** The names of single settings on the server. */
export type ParamKey =
  'big.money' | 'leave.message.order.amount' | 'cart.num.upper.limit' | 'refresh.cart.method'

export interface TranslationRequest {
  scene: 'general'
  targetLanguage: 'zh' | 'en' | 'ja'
  formatType: 'text' | 'html'
  sourceText: string
  productId?: Id
}

/** The translated text, when `code` is 200. */
export interface Translation {
  code: number
  message: string
}

/** A page laid out by the service's staff. */
export interface ActivityDesign {
  name: string
  /** JSON text of the list of its parts. */
  content: string
  BackGroundImage?: string
  BackGroundColor?: string
  TextRolling?: boolean | number | string
}

/** A lottery; the times are Beijing time. */
export interface MarketingActivity {
  /** JSON text of the list of parts that show it. */
  content: string
  startTime?: string
  endTime?: string
}

/** The pictures of the reward for new members, by the number of a language. */
export interface RewardPicture {
  lang: number
  popPicture: string
  receivePicture: string
}

export interface SystemNotice {
  id: number
  title: string
  /** HTML. */
  content: string
  createTime: string
  /** 0: unread. */
  hasRead: number
  type: number
}

type NoticeQuery = PageQuery & { messageType?: Id }

/** A country, with its parts down to the district. */
export interface RegionNode {
  id: number
  name: string
  children?: RegionNode[]
}

export interface PostalArea {
  stateName: string
  citys: { id: number; cityName: string }[]
}

/** What one way of shipping costs. Prices are yen. */
export interface ShippingEstimate {
  name: string
  price: number
  discountPrice: number
  maxWeightText: string
  /** Kilograms that are charged. */
  weight: number
  timeStr: string
  introduce: string
  enabled: boolean | number
  maxServiceCharge?: number
}

export const getVersionApi = get<VersionInfo>('/app/system/getVersion')

/** Answers the areas themselves. */
export const getLoadCurrencyApi = async (query = {}, manner?: Manner) =>
  (await get<Areas>('/app/system/loadCurrency')(query, manner)).data

export const systemNoticeApi = get<ListPage<SystemNotice>, NoticeQuery>('/app/system/notice')
export const noticeApi = systemNoticeApi
export const noticeDetailsApi = get<Pick<SystemNotice, 'title' | 'content'>, { id: Id }>(
  '/app/system/notice/{id}',
)
export const getArticleByIdApi = get<Article, { id: Id }>('/app/system/getArticleById')
export const getParamKeyApi = get<string, { key: ParamKey }>('/app/system/getParamKey')
export const activityDesignApi = get<ActivityDesign, { id?: Id }>('/app/system/activityDesign')
export const marketingActivity = get<MarketingActivity | null, { activityType: number }>(
  '/app/system/getMarketingActivity',
  { activityType: 4 },
)
export const baseDataConfigApi = get<{ content: { details: RewardPicture[] } }>('/app/system/baseDataConfig')

export const translateApi = post<Translation, TranslationRequest>('/app/system/translate')
/** Translates into Japanese. The text is the whole body, as JSON. */
export const chatGptTranslateApi = (text = '') =>
  call<{ jp: string }>(HttpClient.postAsync, '/app/system/chatGptTranslate', text || {})

export const cityTreeApi = get<RegionNode[]>('/app/system/cityTree')
export const postalCodeCityApi = get<PostalArea, { postalCode: string }>('/app/system/city/{postalCode}')
/** Reads an identity card from its uploaded picture. */
export const IDCardOCRApi = get<{ name: string; idNum: string }, { imageUrl: string; type: number }>(
  '/app/system/tencent/IDCardOCR',
)
export const calculatorApi = get<ShippingEstimate[], { weight: Id; cry: Id }>(
  '/app/system/shipping/calculator',
)
export const getTransshipmentOrderFeeConfigApi = get<{ id: number; feeAmount: number }[]>(
  '/app/system/getTransshipmentOrderFeeConfig',
)
