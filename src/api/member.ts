import type { ListPage, PageQuery } from './paged'
import type { PasswordChange, PasswordReset } from './wallet'
import { making } from './making'
import { deleteForm, fillPath, get, type Id, post, postForm, putForm } from './wrapper'

export interface InterestTag {
  tagId: number
  tagName: string
  isSelected: boolean
}

/** The signed-in member. */
export interface MemberRecord {
  id: number
  /** The member's number in invitations. */
  ID?: number
  nickName: string
  avatar: string
  birthdate: string
  /** 1 male, 2 female. */
  sex: number
  mobile: string
  /** "+" and the calling code. */
  mobilePrefix: string
  email: string
  wechatName: string
  wechatOpenId: string
  interestTagVOList: InterestTag[]
  areaId: number
  /** 1 for a test account. */
  IsTest: number
  /** The member has ordered before. */
  isGeneratedOrder?: boolean
  invitedByCode: string
  idcardNo: string
  idcardFront: string
  idcardBack: string
  level: number
  messageUnreadNum: number
  customerUnReadNum: number
  cartNum: number
  /** Yen. */
  balance: number
  /** Yen that can be spent now. */
  availableBalance: number
  /** 1 when the balance may be paid with. */
  balancePayEnabled: number
  systemType: string
  deviceName: string
  deviceAccess: string
  /** 0 while the reward for new members hasn't been taken. */
  registerAward: number
  registerReceiveId: number | null
  oldMemberId: number
  /** The notice switches: 1 is on. */
  noticeEmailEnabled: number
  noticeSystemEnabled: number
  noticeLogisticsEnabled: number
  noticeOrderEnabled: number
}

type NoticeSwitches = Pick<
  MemberRecord,
  'noticeEmailEnabled' | 'noticeSystemEnabled' | 'noticeLogisticsEnabled' | 'noticeOrderEnabled'
>
export type DeviceReport = Pick<MemberRecord, 'systemType' | 'deviceName' | 'deviceAccess'>

/** The number of entries in each list that need attention. */
export interface OrderCounts {
  pendingPayment: number
  pendingLogisticsFee: number
  bidingCount: number
}

/** Where a code goes, and what it proves. */
export interface MessageRequest {
  messageType: string
  sendTarget: string
  sendTargetPrefix?: string
  /** The solved puzzle; an SMS needs one. */
  captchaKey?: string
}

export interface MemberMessage {
  id: number
  title: string
  /** HTML. */
  content: string
  createTime: string
  /** 0: unread. */
  hasRead: number
  /** 2: about an order, whose number is `sourceId`. */
  type: number
  sourceId?: Id
  sourceId2?: Id
  extMessage?: string
}

export interface MessageChannel {
  messageType: string
  hasUnread: boolean
  latestTitle: string
}

export interface ProductFavourite {
  conts: string
  picture: string
  price: number
  productId: Id
  productLink: string
  productName: string
  siteId: number
}

/** The days on which the member has signed in, written "2023-08-20". */
export interface SignInMonth {
  dates: string[]
  /** The day that brings a reward. */
  markDate: string
  /** Today is done. */
  isSignIn: boolean
  /** Days in a row. */
  signInCount?: number
}

export const getMemberDetailApi = get<MemberRecord>('/app/member/getMemberDetail')
export const updateMemberApi = post<unknown, DeviceReport | NoticeSwitches>('/app/member/updateMember')
export const updateMemberLangAndAreaApi = postForm<unknown, { areaId: number; lang: number }>(
  '/app/member/updateMemberLangAndArea',
)
export const accountCancellationApi = making('login', post('/app/member/accountCancellation'))
export const updatePasswordApi = making('login', post<unknown, PasswordChange>('/app/member/updatePassword'))
export const forgetUpdatePasswordApi = making(
  'login',
  post<unknown, PasswordReset & Required<MessageRequest>>('/app/member/forgetUpdatePassword'),
)
export const sendEmailOrSMSApi = making('inbox', post<unknown, MessageRequest>('/app/member/sendEmailOrSMS'))
export const bindPhoneNumberApi = making(
  'profile',
  post<unknown, { verificationCode: string; sendTarget: string; sendTargetPrefix: string }>(
    '/app/member/bindPhoneNumber',
  ),
)
export const getMemberOrderNumApi = get<OrderCounts>('/app/member/getMemberOrderNum')
export const receiveRegisterRewardApi = making('coins', get('/app/member/receiveRegisterReward'))
/** Marks the chat's messages as read. */
export const updateMemberCustomerMessageApi = get('/app/member/updateMemberCustomerMessage')

export const memberMessageApi = get<ListPage<MemberMessage>, PageQuery & { messageType: Id }>(
  '/app/member/message',
)
export const messageListApi = memberMessageApi
/** Without an id, all messages. */
export const hasReadMessageApi = putForm<unknown, { ids: Id; type: 1 }>('/app/member/message/hasRead')
export const deleteMessageApi = making(
  'messages',
  deleteForm<unknown, { id: number }>('/app/member/message/{id}'),
)
export const messageTypeStatusApi = get<MessageChannel[]>('/app/member/messageTypeStatus')

/** 1 likes a product, 0 no longer does. */
export const productCollectionApi = (product: ProductFavourite, status: Id = '1') =>
  post(fillPath('/app/member/productCollection/{status}', { status }))(product)
/** 1 follows a seller, 0 no longer does. */
export const merchantCollectionApi = (choice: { merchantId: Id; siteId: Id; status: 0 | 1 }) =>
  post(fillPath('/app/member/merchantCollection/{status}', choice))({
    merchantId: choice.merchantId,
    siteId: choice.siteId,
  })
export const productBrowseHistoryApi = post<unknown, Omit<ProductFavourite, 'conts'>>(
  '/app/member/add/productBrowseHistory',
)
/** Saves the product as the member saw it: its whole record, as JSON text. */
export const pageBrowseHistoryApi = post<unknown, { page: string; productId: Id }>(
  '/app/member/add/pageBrowseHistory',
)

export const singInApi = () => get<{ goldAmount: number }>('/app/member/singIn')()
/** The month has two digits. */
export const singInHistoryApi = get<SignInMonth, { year: string; month: string }>('/app/member/singInHistory')
export const goldListApi = get('/app/member/goldList')
