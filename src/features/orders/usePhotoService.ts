/*
 * Keeps the state of the popup for requesting photos: the catalogue, the chosen order and whether
 * it is open. `open` sets the order before showing the popup, and `submit` gets entries that are
 * ready to send.
 */
import { reactive, ref, shallowRef } from 'vue'
import type { SaleOrder } from '@/api/order'
import type { ServiceFee, ServiceRequestEntry } from '@/api/serviceFee'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onLoad } from '@/container/hooks'
import { orderServices } from '@/shared/services/orderServices'
import { getServiceFee } from '@/shared/services/serviceCatalogue'

/** Photos that the warehouse takes of an order or a package. */
export function usePhotoService() {
  const catalogue = shallowRef<ServiceFee[]>([])
  const order = shallowRef<SaleOrder>()
  const isShow = ref(false)
  // Until the catalogue arrives it is an empty list, so there is no service to choose.
  onLoad(async () => (catalogue.value = await getServiceFee()))

  return reactive({
    catalogue,
    order,
    isShow,
    open(chosen: SaleOrder) {
      order.value = chosen
      isShow.value = true
    },
    submit: waiting(async (entries: ServiceRequestEntry[]) => {
      if (!entries.length) return $toastUtils.tips(i18n.v2.other11)
      // Without success the popup stays open, and the choice can be sent again.
      if (await orderServices(entries, i18n.v2.other2)) isShow.value = false
    }),
  })
}
