/*
 * Finds the services of an order that can be cancelled, offers them in a popup and sends the
 * member's choice. `handleCancelServer` has to run first, since it fills `services` and opens the
 * popup from which `subCancelServiceTicket` gets its ids. Both work on the list passed in, which
 * is edited in place or refreshed.
 */
import { reactive, ref, shallowRef } from 'vue'
import { type CancellableService, type SaleOrder, serviceCancelListApi } from '@/api/order'
import { cancelServiceTicketApi } from '@/api/pay'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import type { OrderList } from '@/shared/orders/useOrderList'
import { isPackage, partsOf, sourceOf } from './orderRules'

/** The services of an order that can still be cancelled. */
export function useCancelServices(list: OrderList<SaleOrder>) {
  const services = shallowRef<CancellableService[]>([])
  const isShow = ref(false)

  function lookAgain() {
    isShow.value = false
    return list.paging.refresh()
  }

  return reactive({
    services,
    isShow,

    handleCancelServer: waiting(async (order: SaleOrder) => {
      // The server is asked about the numbers of a package's parts, not about the package's own
      // number.
      const orderSn = isPackage(order) ? partsOf(order).map(({ sn }) => sn) : [order.sn]
      const { data } = await serviceCancelListApi({ orderType: sourceOf(order), orderSn })
      services.value = listOf(data)
      isShow.value = services.value.length > 0
      if (isShow.value) return
      $toastUtils.tips(i18n.v2.orderList49)
      // With nothing left to cancel, only this card loses its `serviceSn`. It is replaced by a
      // copy, and the list is not loaded again.
      list.paging.change(orders =>
        orders.map(other => (other.sn === order.sn ? { ...other, serviceSn: '' } : other)),
      )
    }),

    subCancelServiceTicket: waiting(async (serviceTicketOrderId: number[]) => {
      await orLookAgain(cancelServiceTicketApi({ serviceTicketOrderId }), lookAgain)
      isShow.value = false
      $toastUtils.tips(i18n.v2.other21)
    }),
  })
}
