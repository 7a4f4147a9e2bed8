/*
 * Declares the requests for articles, news, rule texts, notices and bulletins. A caller passes
 * plain values, the field builder turns them into the request's fields, and the handler at the end
 * of each declaration decides what becomes of the reply. Marking as read and deleting are separate
 * requests, so a list fetched earlier keeps its old contents until the caller updates or reloads
 * it.
 */
import type { LegacyReply } from '@/request/legacy'
import {
  anyCode,
  checked,
  get,
  nothing,
  orCodeless,
  orSilence,
  orToast,
  post,
  record,
  type Value,
} from './wrapper'

/** An article; its text is HTML. */
export interface Rich extends LegacyReply {
  Conts: string
}

export interface RuleContents extends LegacyReply {
  /** The texts are HTML. */
  list: { Name: string; Conts: string }[]
}

/** A notice of one category; 0 in `HadRead` is unread. */
export interface CategoryNotice {
  ID: number
  Name: string
  Summary: string
  AddTime: string
  HadRead: number
}

/**
 * Only the list is one page; Name describes the whole category.
 */
export interface CategoryNotices extends LegacyReply {
  list: CategoryNotice[]
  /** The last page. */
  endpage: number
  /** Of the category. */
  Name: string
  /** Unread ones. */
  NoReadyCount: number
}

/**
 * The entries are in datas and have a lowercase id, unlike the category notices with list and ID.
 */
export interface Bulletins extends LegacyReply {
  datas: { id: number; Name: string }[]
  endpage: number
}

/**
 * The parameter's name becomes the field's name, so renaming it changes the request.
 */
export const getRich = get('?t=GetSingle1', (id: Value) => ({ id }), orToast<Rich>)
/** One piece of news, under its name. */
export const getNewInfo = get(
  '?t=GetNewInfo',
  (id?: Value) => ({ id }),
  checked(anyCode<Partial<Rich> & { Name?: string }>),
)
export const GetRuleContentApi = get(
  'Purchasing/GetRuleContent',
  record({ ids: '' }),
  checked(orToast<RuleContents>),
)
export const getNoticeListApi = get(
  '?t=GetNoticeList',
  record({ cid: 0, curr: 1, limit: 10 }),
  checked(orCodeless(orSilence<CategoryNotices>)),
)
/** Marks all notices of a category. */
export const setNoticeReadApi = get(
  '?t=SetNoticeRead',
  record({ cid: 0 }),
  checked(orCodeless(orSilence<Pick<CategoryNotices, 'NoReadyCount'> & LegacyReply>)),
)
export const getNoteListApi = get(
  'Purchasing/QueryPurchaseBulletinList',
  record({ curr: 1, limit: 10 }),
  orToast<Bulletins>,
)

/**
 * Typed as a bare LegacyReply, so a caller must declare any further fields itself.
 */
export const getMessageList = get('Purchasing/GetNoticeTypeList', nothing, checked(orToast<LegacyReply>))
export const getMessageListByType = get(
  'Purchasing/GetNoticeList',
  record({ curr: 1, limit: 10, type: 0 }),
  checked(orToast<LegacyReply>),
)
/**
 * The id has no starting value here, unlike the cid of setNoticeReadApi.
 */
export const setReadNoticeByID = get('Purchasing/ReadNoticeByID', record({}, 'id'), orToast<LegacyReply>)
export const setReadNoticeByType = get(
  'Purchasing/ReadNoticeByType',
  record({}, 'type'),
  orToast<LegacyReply>,
)
export const deleteNoticeByIds = get(
  'Purchasing/DeleteNoticeByIds',
  record({}, 'ids'),
  checked(orToast<LegacyReply>),
)

export const getQueryAboutInfoApi = get('?t=QueryAboutInfo', nothing, checked(orSilence<LegacyReply>))
/**
 * The only request here sent with post.
 */
export const getLiveBroadcasts = post('?t=GetLiveBroadcasts', nothing, checked(orSilence<LegacyReply>))
