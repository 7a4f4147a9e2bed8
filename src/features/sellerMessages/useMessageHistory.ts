import {
  getLeaveMessageOrderListApi,
  type LeaveMessageOrder,
  updateReceiveMessageApi,
} from '@/api/leaveMessage'
import { SellerMessageStatus } from '@/api/codes'
import { batchOf } from '@/api/paged'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'

/** The status of a message. A sent one has no text. */
export function statusText(status: number): string {
  const { v2 } = i18n
  const texts: Record<number, string> = {
    [SellerMessageStatus.inReview]: v2.leaveMessageStatusPending,
    [SellerMessageStatus.rejected]: v2.leaveMessageStatusRejected,
    [SellerMessageStatus.toBeSent]: v2.leaveMessageStatusPendingExecution,
    [SellerMessageStatus.failed]: v2.leaveMessageStatusExecutionFailed,
  }
  return texts[status] ?? ''
}

/** The member's messages to sellers. */
export function useMessageHistory() {
  const paging = usePaging<LeaveMessageOrder>(async page =>
    batchOf((await getLeaveMessageOrderListApi({ pageNum: page, pageSize: 10 })).data, page, 10),
  )

  return {
    paging,

    /** Turns answers off or on again. The server switches the current value. */
    switchAnswers: waiting(async ({ id }: LeaveMessageOrder) => {
      await orLookAgain(updateReceiveMessageApi({ leaveMessageId: id }), paging.refresh)
      paging.change(orders =>
        orders.map(order => (order.id === id ? { ...order, receiveMessage: !order.receiveMessage } : order)),
      )
    }),
  }
}
