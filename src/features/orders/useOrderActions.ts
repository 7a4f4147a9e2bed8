/*
 * Ties each action of an order's card to the code that carries it out. Paying, cancelling and
 * photos are left to three helpers, which are returned beside `act` because the state of their
 * popups lives in them. Those that change orders get the same `list`, so that their results show
 * on the same cards.
 */
import { hiddenProOrderApi, type SaleOrder } from '@/api/order'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import type { OrderList } from '@/shared/orders/useOrderList'
import { openConsolidation, openOrder } from './openOrder'
import type { OrderAction } from './orderRules'
import { useCancelServices } from './useCancelServices'
import { usePayOrder } from './usePayOrder'
import { usePhotoService } from './usePhotoService'

/** What the buttons of an order's card do. */
export function useOrderActions(list: OrderList<SaleOrder>) {
  const payOrder = usePayOrder(list)
  const photoService = usePhotoService()
  const cancelService = useCancelServices(list)

  const hide = waiting(async ({ sn }: SaleOrder) => {
    // The card leaves the list only after this call has gone through. Filtering by number then
    // spares a reload and keeps the other cards as they are.
    await orLookAgain(hiddenProOrderApi({ orderSns: [sn] }), list.paging.refresh)
    $toastUtils.tips(i18n.delSucc)
    list.paging.change(orders => orders.filter(order => order.sn !== sn))
  })

  // The `Record` type demands a handler for each `OrderAction`, so a new action does not compile
  // until it has one here.
  const act: Record<OrderAction, (order: SaleOrder) => unknown> = {
    async delete(order) {
      const { conDel, idetermine, icancel } = i18n
      if (await $toastUtils.questionAsync(conDel, '', idetermine, icancel)) await hide(order)
    },
    requestPhotos: photoService.open,
    viewPhotos: openOrder,
    merge: openConsolidation,
    // Cancelling and paying open the same popup. The flag decides what its confirmation does.
    cancel: order => payOrder.handleOpenPayProductPop(order, true),
    pay: order => payOrder.handleOpenPayProductPop(order, false),
    buyAgain: ({ productId, sn }) =>
      pages.push('/dedidi/member/help-buy/goodsDetail', { pid: productId, sn }),
    cancelServices: cancelService.handleCancelServer,
  }
  return { payOrder, photoService, cancelService, act }
}
