import { deliveryGroups, PayType } from '@/api/codes'
import { deliveryOrderListApi } from '@/api/delivery'
import { orderListApi } from '@/api/order'
import { listOf } from '@/common/reading'

async function isOrderPaid(payOrderSn: string) {
  const { data } = await orderListApi({ pageNum: 1, pageSize: 1, payOrderSn }, 'quiet')
  return listOf(data?.records).some(
    ({ paySn, payStatus }) => String(paySn) === String(payOrderSn) && Number(payStatus) > 0,
  )
}

async function isDeliveryPaid(deliverySn: string) {
  const all = { status: '', startTime: '', endTime: '', isReplenished: false } as const
  const { data } = await deliveryOrderListApi({ pageNum: 1, size: 1, deliverySn, ...all }, 'quiet')
  const { unpaid, closed } = deliveryGroups
  return listOf(data?.list).some(
    ({ sn, status }) =>
      String(sn) === String(deliverySn) && ![...unpaid, ...closed].some(other => other === Number(status)),
  )
}

const askers: Partial<Record<PayType, (sn: string) => Promise<boolean>>> = {
  [PayType.order]: isOrderPaid,
  [PayType.delivery]: isDeliveryPaid,
}

/**
 * Whether the server says that it is paid. It says so only for orders and deliveries. We compare the number too, since
 * a server that can't search for it answers just any record.
 */
export async function hasBeenPaid({ sn, payType }: { sn: string; payType: PayType }): Promise<boolean> {
  return Boolean(sn) && (await askers[payType]?.(sn).catch(() => false)) === true
}
