import type { ProfileUpdate } from './auth'
import type { PageQuery, RecordPage } from './paged'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** A subject that a person may like. */
export interface InterestTagChoice {
  tagId: number
  tagName: string
  tagNameZh: string
  tagNameJa: string
  tagNameEn: string
}

/** What members get for a complete profile. */
export interface RewardConfig {
  /** 1: the reward is offered. */
  isEnabled: number
  hasReceived: boolean
  pointAmount: number
}

/** A product that is paid with coins. */
export interface MallProduct {
  id: number
  productImage: string
  productName: string
  exchangePoints: number
  exchangedQuantity: number
  /** Both are missing when the offer has no end. */
  cycleExpireStart?: string | null
  cycleExpireEnd?: string | null
  /** HTML. */
  description: string
}

/** A change of the balance of coins. Different sources fill different fields. */
export interface PointRecord {
  id?: Id
  description?: string
  title?: string
  remark?: string
  reason?: string
  pointAmount?: number
  amount?: number
  changeAmount?: number
  createTime?: Id
  createdAt?: Id
  createDate?: Id
  time?: Id
}

export interface InviteRecord {
  inviteeId: Id
  /** The friend has ordered. */
  firstOrderStatus: boolean
  /** The reward for the friend was granted. */
  rewardStatus: boolean
}

/** The page on which a member invites friends. Its texts are HTML. */
export interface InvitePage {
  invitedCount: number
  rewardReceivedCount: number
  activityContent: string
  precautions: string
  faq: string
  backgroundPicture: string
  inviteRecords?: Pick<RecordPage<InviteRecord>, 'records'>
}

export interface IdentityCard {
  idcardNo: string
  idcardFront: string
  idcardBack: string
}

export const getInterestTags = get('/app/point/interest-tags')
export const getInterestTagsNoLogin = get<InterestTagChoice[]>('/app/point/interest-tags/all')

export const getConfigByKeyApi = get<RewardConfig, { key: 'PROFILE' }>('/app/point/config/{key}')
export const complateInfos = post<{ pointsAwarded: boolean; pointAmount: number }, ProfileUpdate>(
  '/app/point/profile/update-and-award',
)
export const verifyLoginPasswordApi = post<{ isValid: boolean }, { password: string }>(
  '/app/point/verify-password',
)
export const realNameAuthApi = making(
  'settings',
  post<{ hasPoints: boolean; pointAmount: number; message: string }, IdentityCard>(
    '/app/point/real-name-auth',
  ),
)

export const getMyInviteCodeApi = get<{ inviteCode: string }>('/app/point/invite/my-code')
export const bindInviteCodeApi = making(
  'settings',
  post<unknown, { inviteCode: string }>('/app/point/invite/use-code'),
)
/** The month is written "2023-08". */
export const getShareInfoApi = post<InvitePage, PageQuery & { month: string }>('/app/point/invite/page-info')

export const getMyPointApi = get<{ availablePoints: number }>('/app/point/account')
export const getPointListsApi = post<
  { products: Pick<RecordPage<MallProduct>, 'records' | 'total'> },
  PageQuery
>('/app/point/mall/products')
export const exchangePointProductApi = making(
  'coins',
  post<unknown, { productId: Id; quantity: number }>('/app/point/exchange-product'),
)
export const getPointDetailListApi = post<
  PointRecord[] | { records?: PointRecord[]; list?: PointRecord[] },
  PageQuery
>('/app/point/records/detail')
