/*
 * Loads the order named in the page's query together with the names of the statuses, and offers
 * both as one reactive object. `reactive` unwraps the computed values, so users read `record`
 * without `.value`.
 */
import { computed, reactive } from 'vue'
import { orderDetailApi, type PackageDetail } from '@/api/order'
import { useLoaded } from '@/common/useLoaded'
import { onLoad, usePage } from '@/container/hooks'
import { useNames } from '@/shared/orders/useNames'
import type { OrderRecord } from './detail'

/** The order or package that the page's address names. */
export function useOrderDetail() {
  // A missing number becomes an empty string. It is falsy, so nothing is requested and `record` is
  // an empty object.
  const { id: orderSn = '', status = '' } = usePage().query
  const statuses = useNames('search_order_status')
  // A reply without data also becomes an empty order instead of undefined.
  const loaded = useLoaded(async () => (await orderDetailApi({ orderSn, status })).data ?? {})
  onLoad(() => orderSn && Promise.all([statuses.load(), loaded.load()]))

  return reactive({
    orderSn,
    statuses,
    /** Without a number, the page shows an empty order. */
    record: computed<OrderRecord | PackageDetail | undefined>(() => (orderSn ? loaded.value : {})),
    hasFailed: computed(() => loaded.hasFailed),
    retry: loaded.retry,
    renew: loaded.renew,
  })
}

export type OrderDetails = ReturnType<typeof useOrderDetail>
