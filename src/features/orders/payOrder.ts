import { type PayOrder, payOrderListApi } from '@/api/order'
import { $toastUtils } from '@/common/toastUtils'
import { words } from '@/shared/payment/words'

/** The orders that are paid together. Without their number nothing can be paid or cancelled, so there are none. */
export async function fetchPayOrder(payOrderSn: string | undefined): Promise<PayOrder | undefined> {
  const reply = payOrderSn && (await payOrderListApi({ pageNum: 1, pageSize: 200, payOrderSn }))
  if (reply && reply.data?.payOrderSn) return reply.data
  $toastUtils.tips(words.noPayment)
}
