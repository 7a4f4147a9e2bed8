/*
 * Loads one delivery and the names of the payment methods side by side when the page loads, and
 * derives two views from the result. Without an id in the query nothing is requested, and `record`
 * stays an empty object.
 */
import { computed } from 'vue'
import { deliveryOrderDetailApi } from '@/api/delivery'
import { serverMoment } from '@/common/time'
import { useLoaded } from '@/common/useLoaded'
import { onLoad, usePage } from '@/container/hooks'
import { useNames } from '@/shared/orders/useNames'
import type { DeliveryRecord } from './detail'

/** The delivery that the page's address names, and how it was paid. */
export function useDelivery() {
  const { id = '' } = usePage().query
  const payWays = useNames('pay_method')
  const loaded = useLoaded(
    async (): Promise<DeliveryRecord> => (await deliveryOrderDetailApi({ id })).data ?? {},
  )
  onLoad(() => id && Promise.all([payWays.load(), loaded.load()]))

  const record = computed(() => loaded.value ?? {})
  const paid = computed(() => {
    const { paidWay: way, paidTime } = record.value
    // `paidTime` comes after the spread so that the converted moment replaces the raw one.
    return { ...record.value, way, paidTime: serverMoment(paidTime) }
  })
  return { loaded, record, paid, payWays }
}
