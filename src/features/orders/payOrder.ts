import { type PayOrder, payOrderListApi } from '@/api/order'
import { $toastUtils } from '@/common/toastUtils'
import { RefusedCall } from '@/request/failures'
import { words } from '@/shared/payment/words'

/**
 * The orders that are paid together. Without a payment number there are none, since nothing could be paid or
 * cancelled. The server refuses orders that were paid or cancelled elsewhere. Then `lookAgain` loads their current
 * status.
 */
export async function fetchPayOrder(
  payOrderSn: string | undefined,
  lookAgain: () => unknown,
): Promise<PayOrder | undefined> {
  try {
    const reply = payOrderSn && (await payOrderListApi({ pageNum: 1, pageSize: 200, payOrderSn }))
    if (reply && reply.data?.payOrderSn) return reply.data
    $toastUtils.tips(words.noPayment)
  } catch (error) {
    if (error instanceof RefusedCall) void lookAgain()
    throw error
  }
}
