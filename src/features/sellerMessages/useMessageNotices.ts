/*
 * Loads the notices ten at a time, marks them as read and opens them. A single notice is marked on
 * the server first and then changed in the loaded list, without a new request. Marking all loads
 * the list again instead.
 */
import { hasReadMessageApi, type MemberMessage, memberMessageApi } from '@/api/member'
import { batchOf } from '@/api/paged'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'

const icons: Record<string, string> = {
  SEND_TYPE_NEW_LEAVE_MESSAGE: 'new_icon',
  SEND_TYPE_LEAVE_MESSAGE_SUCCESS: 'success_icon',
  SEND_TYPE_LEAVE_MESSAGE_FAIL: 'failed_icon',
}

/**
 * A missing or unknown `extMessage` gets the picture for a new message.
 */
export const iconOf = ({ extMessage = '' }: MemberMessage) =>
  `/static/icon/leave-message/${icons[extMessage] ?? 'new_icon'}.png`

/**
 * Only the number 0 counts as unread, so a notice without `hasRead` counts as read.
 */
export const isUnread = ({ hasRead }: MemberMessage) => hasRead === 0

/** Notices about the member's messages to sellers: whether they were sent, and the answers. */
export function useMessageNotices() {
  const page = usePage()
  const paging = usePaging<MemberMessage>(async pageNum =>
    batchOf((await memberMessageApi({ pageNum, size: 10, messageType: 'LEAVE_MESSAGE' })).data, pageNum, 10),
  )

  return {
    paging,

    markAll: waiting(async () => {
      const { message } = await hasReadMessageApi({ ids: '', type: 1 })
      $toastUtils.tips(message || i18n.v2.allMarkedAsRead)
      await paging.refresh()
    }),

    /** If a notice can't be marked as read, it isn't opened, so that it stays visible as new. */
    open: waiting(async (notice: MemberMessage) => {
      if (isUnread(notice)) {
        await hasReadMessageApi({ ids: notice.id, type: 1 })
        paging.change(notices =>
          notices.map(other => (other.id === notice.id ? { ...other, hasRead: 1 } : other)),
        )
      }
      // The member may have gone to another page while the notice was being marked. Then nothing
      // is pushed on top of that page.
      if (pages.top !== page) return
      pages.push('/dedidi/pages/leave-message/message-detail', {}, { hand: notice })
    }),
  }
}
