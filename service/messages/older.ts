/*
 * Answers notices and articles in the field names of the legacy interface. The read marks are the
 * ones in account.notices that the inbox uses too, so reading a notice in one shows in the other.
 */
import type { CategoryNotices, RuleContents } from '../../src/api/legacy/notices'
import type { Caller } from '../frame'
import { listPage } from '../pages'
import { articleIn } from '../system/articles'
import { wordsIn } from '../texts'
import { noticesIn } from './notices'

type Fields<Reply> = Omit<Reply, 'code' | 'msg' | 'key'>

/** The same notices and articles by the legacy interface. Every category has all of them. */
export const olderNotices = {
  GetNoticeList(
    { curr, limit }: { curr: string; limit: string },
    { account, language }: Caller,
  ): Fields<CategoryNotices> {
    // The page is cut from the full list, but the unread count further down covers all notices,
    // not just this page.
    const notices = noticesIn(language)
    const { list, totalPage } = listPage(notices, { pageNum: curr, size: limit })
    return {
      list: list.map(({ id, title, content, createTime }) => ({
        ID: id,
        Name: title,
        Summary: content.replace(/<[^>]*>/g, ''),
        AddTime: createTime,
        HadRead: account.notices[id] ? 1 : 0,
      })),
      endpage: totalPage,
      Name: wordsIn(language, ['Notices', '公告', 'お知らせ']),
      NoReadyCount: notices.filter(({ id }) => !account.notices[id]).length,
    }
  },

  SetNoticeRead(_: unknown, { account, language }: Caller) {
    // Only notices without a mark get one, so a notice that the member has deleted keeps its
    // 'deleted' mark.
    for (const { id } of noticesIn(language)) account.notices[id] ??= 'read'
    return { NoReadyCount: 0 }
  },

  'Purchasing/GetRuleContent'({ ids }: { ids: string }, { language }: Caller): Fields<RuleContents> {
    const { name, conts } = articleIn(language, ids)
    return { list: [{ Name: name, Conts: conts }] }
  },
}
