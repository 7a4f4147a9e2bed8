/*
 * Declares the requests about a member's account: signing in, levels, points, coupons, redemption
 * codes and invitations. Each constant is a function built once, when the module loads, from a
 * command, a builder for the request's fields and a handler that turns the response into the
 * reply. The interfaces describe replies for the compiler only, so a declared field is no proof
 * that the server sent it.
 */
import { failureWords, UntoldFailure } from '@/request/failures'
import type { LegacyReply } from '@/request/legacy'
import type { MemberRecord } from '../member'
import {
  allFields,
  anyCode,
  checked,
  get,
  nothing,
  orReject,
  orSilence,
  orToast,
  post,
  record,
  type Value,
} from './wrapper'

export interface LegacyMember extends LegacyReply {
  PurchasingCartCount?: number
  /** 1 for a frozen account. */
  IsFrozen?: number
}

export interface MemberLevel {
  Level: string
  /** The experience that reaches the level. */
  Exp: number
  /** Whether it is the member's own level. */
  IsIndex: boolean | number
  /** Gold coins. */
  GivePoint: number
  /** A fraction of the handling fee. */
  HandingDiscount: number
}

export interface MemberCentre extends LegacyReply {
  IndexExp: number
  /**
   * IsIndex can be a boolean or a number, so find the member's own level by truthiness; a test for
   * === true would miss a 1.
   */
  Datas: MemberLevel[]
}

export interface PointLog extends LegacyReply {
  /**
   * Amounts may be text; convert it before adding, since "5" + 5 gives "55".
   */
  Datas: { Name: string; AddTime: string; Plus: string; Amounts: number | string }[]
  TotalCount: number
  EndPage: number
}

/** 1 redeemed, 0 failed, -1 redeemed before. */
export interface Redemption extends LegacyReply {
  Coupons: number
  Golds: number
}

export interface RedemptionRecords extends LegacyReply {
  /** The times are Beijing's. */
  Records: { AddTime: string; Bonus: string }[]
}

export interface Invitee {
  Name: string
  Picture?: string | null
  AddTime?: string | number | null
  BonusGold: number
}

export interface InvitationReply extends LegacyReply {
  /** The member's own link. */
  Link: string
  NamePictures: Invitee[]
  /** HTML. */
  Rules: string
  Interpretation: string
}

/** Whoever gets a token, the `key`, is signed in, whatever the code. */
export const signInByLine = post(
  '?t=WxReg',
  allFields,
  checked(({ data }) => {
    const reply = data as LegacyReply<string> & { memberInfo?: MemberRecord }
    if (reply.key) return reply
    // An empty key ends here just like a missing one. An empty msg is replaced too, because ||
    // skips it where ?? would keep it.
    throw new UntoldFailure(reply.msg || failureWords().refused)
  }),
)

export const getMemberApi = get('Purchasing/GetMember', nothing, checked(orSilence<LegacyMember>))
export const getMemberCenterInfo = get(
  'Purchasing/PurchaseMemberCenterInfo',
  nothing,
  checked(orReject<MemberCentre>),
)
export const getPurchasePointLog = get(
  'Purchasing/GetPurchasePointLog',
  record({ curr: 1, limit: 10, type: 1 }),
  checked(orReject<PointLog>),
)

export const purchaseSignIn = get('Purchasing/PurchaseSignIn', nothing, checked(orReject<LegacyReply>))
export const getPurchaseMemberSignInRecord = get(
  'Purchasing/GetPurchaseMemberSignInRecord',
  record({}, 'month'),
  checked(orReject<LegacyReply>),
)

/**
 * Unlike the point log, this names its paging fields without starting values.
 */
export const getPurchaseCouponList = get(
  'Purchasing/GetPurchaseCouponList',
  record({}, 'curr', 'limit', 'type'),
  checked(orReject<LegacyReply>),
)
export const getPurchaseCouponStateCount = get(
  'Purchasing/GetPurchaseCouponStateCount',
  nothing,
  checked(orReject<LegacyReply>),
)

/**
 * Uses anyCode because 0 and -1 are answers too; read the code before relying on Coupons or Golds.
 */
export const getRedemption = get('Purchasing/GetRedemption', (code: Value) => ({ code }), anyCode<Redemption>)
export const getRedemptionRecord = get(
  'Purchasing/GetRedemptionRecord',
  nothing,
  checked(orToast<RedemptionRecords>),
)
export const getInvitation = get('Purchasing/GetInvitation', nothing, checked(orToast<InvitationReply>))
