import type { LegacyReply } from '@/request/legacy'
import { anyCode, get, post, record, type Value } from './wrapper'

/** Texts by their numbers, in the order that they were asked for. */
export interface Tips extends LegacyReply {
  IDTips?: { Name: string }[]
}

/** 1: the member has just got these coupons. */
export interface GrantedCoupons extends LegacyReply {
  Coupon?: { OffsetCash: number | string; Summary: string }[]
}

export const getTipsByID = get('?t=GetTipsByID', record({}, 'ids'), anyCode<Tips>)
export const receiveTypeCoupon = post('?t=ReceiveTypeCoupon', record({ Type: 11 }), anyCode<GrantedCoupons>)
/** 2: the game may begin. */
export const getLinkCoupon = get('?t=GetLinkCoupon', (cpid: Value) => ({ cpid }), anyCode<LegacyReply>)
