/*
 * Loads the messages of one channel page by page and lets the member open, mark and delete them.
 * The channel's type picks the call that fetches, and the same paged list serves all actions: they
 * change it on the spot, and marking all or deleting then also reloads it from the server.
 */
import { deleteMessageApi, hasReadMessageApi, type MemberMessage, memberMessageApi } from '@/api/member'
import { batchOf } from '@/api/paged'
import { type SystemNotice, systemNoticeApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { pages } from '@/container/pages'
import type { PagePath } from '@/routes'
import { NOTICES } from './channels'

const PAGE = 20

type Message = MemberMessage | SystemNotice

/** The page of the order or the delivery that a message is about. */
export function subjectOf(message: Partial<MemberMessage>): [path: PagePath, id: Id] | undefined {
  if (Number(message.type) !== 2) return
  const details = '/dedidi/pages/order/orderDetails'
  if (message.sourceId) return [`${details}/orderDetails`, message.sourceId]
  if (message.sourceId2) return [`${details}/orderDetails2`, message.sourceId2]
}

/** The messages of one channel: read, marked and deleted. Notices are marked and deleted by the same calls. */
export function useMessages(type: string) {
  // The type comes as text, so the number of the notices is compared as '1'.
  const isNotices = type === String(NOTICES)
  const fetch = isNotices ? systemNoticeApi : memberMessageApi
  const messages = usePaging<Message>(async page => {
    const { data } = await fetch({ pageNum: page, size: PAGE, messageType: type })
    const { items, hasMore } = batchOf<Message>(data, page, PAGE)
    // A page that isn't full ends the list, whatever batchOf says: 12 messages of 20 mean that no
    // further page is asked for.
    return { items, hasMore: hasMore && items.length === PAGE }
  })

  const showRead = (isMeant: (message: Message) => boolean) =>
    messages.change(list => list.map(message => (isMeant(message) ? { ...message, hasRead: 1 } : message)))

  return {
    isNotices,
    messages,

    async open(message: Message) {
      // The message is shown as read before the server is told, and the page opens without waiting
      // for that answer.
      showRead(({ id }) => id === message.id)
      void hasReadMessageApi({ ids: message.id, type: 1 }, 'quiet')
      const subject = subjectOf(message)
      // Without an order or delivery to show, the message itself is handed to the detail page.
      if (subject) pages.push(subject[0], { id: subject[1] })
      else pages.push('/dedidi/member/message-center/detail', { id: message.id }, { hand: message })
    },

    markAll: waiting(async () => {
      const { message } = await hasReadMessageApi({ ids: '', type: 1 })
      $toastUtils.success(message || undefined)
      // This comes after the awaited call, so the messages keep their state if it fails.
      showRead(() => true)
      void messages.refresh()
    }),

    remove: waiting(async (id: number) => {
      const { message } = await orLookAgain(deleteMessageApi({ id }), messages.refresh)
      $toastUtils.success(message || undefined)
      messages.change(list => list.filter(message => message.id !== id))
      void messages.refresh()
    }),
  }
}
