/*
 * Reads the purchase sites: the list, one site's details and its classes. Only the list is
 * unwrapped; the other two give the whole reply.
 */
import type { LegacyReply } from '@/request/legacy'
import { checked, get, nothing, orSilence, orToast, record, type Value } from './wrapper'

export interface LegacySite {
  Name: string
  /** Names the site in searches. */
  MarkStr: string
}

/**
 * `orSilence` throws on any code but 1, so `datas` is read from successful replies only.
 */
export const getSiteList = get(
  'Purchasing/GetAllPurchaseSite',
  nothing,
  checked(response => orSilence<LegacyReply & { datas: LegacySite[] }>(response).datas),
)
export const getSiteDetail = get(
  'Purchasing/GetPurchaseSiteDetails',
  (id: Value) => ({ id }),
  checked(orSilence<LegacyReply>),
)
export const getSiteClassList = get(
  'Purchasing/GetSiteClassList',
  record({ type: 'site' }),
  orToast<LegacyReply>,
)
