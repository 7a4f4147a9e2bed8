/*
 * Serves a member's inbox: the categories, pages of messages and notices, and marking or deleting
 * one of them. A message belongs to one owner and lives in state.messages, where reading sets
 * isRead and deleting removes the object. Notices are shared, so nothing here changes them; what a
 * member did with one is kept as a mark, 'read' or 'deleted', in that account's notices under the
 * notice id. The routes that mark and delete take both kinds, and test an id against the notices
 * first.
 */
import type { MemberMessage, MessageChannel } from '../../src/api/member'
import type { PageQuery } from '../../src/api/paged'
import type { SystemNotice } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { Answer, type Caller, type Family, Refusal } from '../frame'
import type { Account } from '../members/accounts'
import { listPage } from '../pages'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { beijingTime } from '../time'
import type { Message, MessageType } from './rules'
import { noticesIn } from './notices'

/**
 * The order here is the order in which the categories are answered, also those without a message.
 */
const channels: MessageType[] = [
  'ANNOUNCEMENT',
  'ORDER_PROGRESS',
  'PACKAGE_TRACKING',
  'SUBSCRIPTION_REMINDER',
  'AUCTION_NOTIFICATION',
  'LEAVE_MESSAGE',
]

const noNotice: Words = ['This notice is gone', '该公告已下线', 'このお知らせは終了しました']
const noMessage: Words = ['This message is gone', '该消息已删除', 'このメッセージは削除されています']
const allRead: Words = ['Marked as read', '已标记为已读', '既読にしました']
const deleted: Words = ['Deleted', '删除成功', '削除しました']

/**
 * The type is 2 when the message names an order or a delivery as its source, and 1 when it has
 * neither.
 */
const recordOf = (message: Message, language: LanguageCode): MemberMessage => ({
  id: message.id,
  title: wordsIn(language, message.title),
  content: `<p>${wordsIn(language, message.text)}</p>`,
  createTime: beijingTime(message.at),
  hasRead: message.isRead ? 1 : 0,
  type: message.sourceId || message.sourceId2 ? 2 : 1,
  sourceId: message.sourceId,
  sourceId2: message.sourceId2,
  extMessage: message.extMessage,
})

/**
 * What members are told: messages of their own, and notices to everybody, which each member reads and deletes on
 * their own.
 */
export function inbox(state: State): Family {
  /** The newest first. */
  const messagesOf = ({ member }: Account) =>
    state.messages.filter(({ owner }) => owner === member.id).sort((a, b) => b.at - a.at || b.id - a.id)

  function noticesFor({ token, language }: Caller): SystemNotice[] {
    // The account is looked up by token here. If no account holds the token, there are no marks,
    // and all notices are answered as unread.
    const marks = state.accounts.find(({ tokens }) => tokens.includes(token))?.notices ?? {}
    return noticesIn(language)
      .filter(({ id }) => marks[id] !== 'deleted')
      .map(notice => ({ ...notice, hasRead: marks[notice.id] ? 1 : 0 }))
  }
  // Ids arrive as text, so the notice's number is turned into text before comparing.
  const isNotice = (id: string, { language }: Caller) =>
    noticesIn(language).some(notice => String(notice.id) === id)

  return {
    'GET /app/member/messageTypeStatus': (_, { account, language }): MessageChannel[] =>
      channels.map(messageType => {
        // Filtering keeps the order of messagesOf, so the first entry is the latest and gives the
        // title.
        const messages = messagesOf(account).filter(message => message.messageType === messageType)
        return {
          messageType,
          hasUnread: messages.some(({ isRead }) => !isRead),
          latestTitle: messages[0] ? wordsIn(language, messages[0].title) : '',
        }
      }),

    'GET /app/member/message'(sent: PageQuery & { messageType: string }, { account, language }) {
      const messages = messagesOf(account).filter(({ messageType }) => messageType === sent.messageType)
      return listPage(
        messages.map(message => recordOf(message, language)),
        sent,
      )
    },

    /** Without an id, all messages. */
    'PUT /app/member/message/hasRead'({ ids }: { ids: string }, caller) {
      const { account } = caller
      // A message that is read stays read, whatever the id. An id that fits nothing changes
      // nothing and gets the same answer.
      if (isNotice(ids, caller)) account.notices[ids] = 'read'
      else for (const message of messagesOf(account)) message.isRead ||= !ids || String(message.id) === ids
      return new Answer(allRead)
    },

    'DELETE /app/member/message/:id'({ id }: { id: string }, caller) {
      const { account } = caller
      if (isNotice(id, caller)) account.notices[id] = 'deleted'
      else {
        // The search covers the caller's own messages only, so the id of another member's message
        // is refused like one that doesn't exist.
        const gone = messagesOf(account).find(message => String(message.id) === id)
        if (!gone) throw new Refusal(noMessage)
        state.messages = state.messages.filter(message => message !== gone)
      }
      return new Answer(deleted)
    },

    'GET /app/system/notice': (sent: PageQuery, caller) => listPage(noticesFor(caller), sent),

    'GET /app/system/notice/:id'({ id }: { id: string }, { language }) {
      const notice = noticesIn(language).find(notice => String(notice.id) === id)
      if (!notice) throw new Refusal(noNotice)
      const { title, content } = notice
      return { title, content }
    },
  }
}
