import type { ListPage, PageQuery } from './paged'
import type { NewPayment, PayWay } from './pay'
import { making } from './making'
import { get, type Id, post } from './wrapper'

export interface SubscriptionPlan {
  comboCode: string
  /** 1 free, 2 paid. */
  comboType: number
  comboDay: number
  /** Yen. */
  comboPrice: number
}

export interface SubscriptionConfig {
  comboConfig: SubscriptionPlan[]
  /** How many free ones are left. */
  keywordFreeNum: number
  sellerFreeNum: number
  /** The sites that can be watched. */
  baseConfig: number[]
}

/** A search that the server runs for the member every day. */
export interface SubscriptionRecord {
  id: number
  subscribeNo: string
  /** 1 pending, 2 active, 3 expired. */
  subscribeStatus: number
  siteId: number
  siteName: string
  siteIcon: string
  /** 1 by keyword, 2 by seller, 3 by link. */
  subscribeType: number
  /** The keyword; or the seller or the link, where their own field is left out. */
  keywords?: string
  sellerName?: string
  proUrl?: string
  remark?: string
  blockedWords?: string
  /** Yen. */
  minPrice?: Id
  maxPrice?: Id
  comboId: Id
  comboDay: number
  comboPrice: number
  /** Goods found so far. */
  pushCount: number
  subEffectiveTime: string
  subExpirationTime: string
}

export interface SubscriptionForm {
  subscribeType: Id
  siteId: Id
  siteName: string
  keywords: string
  sellerName: string
  sellerId: string
  proUrl: string
  remark: string
  categoryId: string
  categoryName: string
  blockedWords: string
  minPrice: string
  maxPrice: string
  proStatus: string
  comboCode: string
  currentPayMethod: PayWay | ''
}

/** 0 a new one, 1 one that had ended, 2 one that is renewed. The last two send their whole record. */
export type SubscriptionRequest =
  | (SubscriptionForm & { subscribeMode: 0 })
  | (SubscriptionRecord & Pick<SubscriptionForm, 'comboCode' | 'currentPayMethod'> & { subscribeMode: 1 | 2 })

/** Goods that a subscription found. */
export interface SubscriptionMatch {
  proUrl: string
  proImage: string
  proName: string
  keywords?: string
  sellerName?: string
  /** Yen. */
  proPrice: number
  createTime: string
  siteIcon: string
}

/** What a subscription looks for, by its type. */
export interface SubscribedTerm {
  keyword?: string
  sellerName?: string
  proUrl?: string
}

export const getSubscribeConfigApi = get<SubscriptionConfig>('/app/member/subscribe/getComboInfo')
export const getSiteByCategoryApi = get('/app/member/subscribe/getSiteCategory')
export const createSubscribeApi = making(
  'subscriptions',
  post<Omit<NewPayment, 'orderSumPriceShow'>, SubscriptionRequest>('/app/member/subscribe/submit'),
)
export const subscribeInfoPageApi = post<ListPage<SubscriptionRecord>, PageQuery>(
  '/app/member/subscribe/subscribeInfoPage',
)
export const subscribeDetailApi = get<SubscriptionRecord, { id: Id }>('/app/member/subscribe/detail')
export const modifyRemarkApi = post<unknown, { subscribeNo: string; remark: string }>(
  '/app/member/subscribe/modifyRemark',
)
export const closeSubscribeApi = making(
  'subscriptions',
  get<unknown, { subscribeNo: string }>('/app/member/subscribe/closeSubscribe'),
)
export const removeSubscribeApi = making(
  'subscriptions',
  get<unknown, { id: number }>('/app/member/subscribe/remove'),
)
export const subscribeListApi = post<
  ListPage<SubscriptionMatch>,
  PageQuery & { keyword?: string; subscribeType: Id }
>('/app/member/subscribe/list')
export const getSubscribeSearchApi = get<SubscribedTerm[], { subscribeType: Id }>(
  '/app/member/subscribe/getSubscribeSearch',
)
