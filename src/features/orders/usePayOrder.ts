/*
 * Shows the orders of one payment in a popup, then pays or cancels them when the member confirms.
 * `handleOpenPayProductPop` loads the payment and notes the order and the purpose. `confirm`
 * relies on these, so it may only be called while the popup is open.
 */
import { reactive, ref, shallowRef } from 'vue'
import { cancelOrderApi, type PayOrder, type SaleOrder } from '@/api/order'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { appConfig } from '@/request/config'
import { openCashier, pendingPayment } from '@/shared/payment/openCashier'
import type { OrderList } from '@/shared/orders/useOrderList'
import { openInstructions } from './openOrder'
import { fetchPayOrder } from './payOrder'

/** Pays or cancels all orders of one payment, after showing them. */
export function usePayOrder(list: OrderList) {
  const payOrder = shallowRef<PayOrder>()
  const isShow = ref(false)
  const isCancel = ref(false)
  // Not reactive, since only `handleToPayOrder` reads it. It is unset until a popup has been
  // opened.
  let currentOrderItem: SaleOrder

  function handleToPayOrder() {
    isShow.value = false
    // An order with a remark leads to its instructions, and no cashier is opened.
    if (currentOrderItem.adminRemark) return openInstructions(currentOrderItem)
    const payment = pendingPayment(payOrder.value!)
    // The older cashier, which old links still open, finds it here.
    if (openCashier(payment)) appConfig.buyFirstOrderInfo = payment
  }

  function lookAgain() {
    isShow.value = false
    return list.paging.refresh()
  }

  async function handleToCancelOrder() {
    // The number is that of the payment, so the orders paid with it are cancelled too, not just
    // the one whose button was pressed.
    await orLookAgain(cancelOrderApi({ sn: payOrder.value!.payOrderSn }), lookAgain)
    isShow.value = false
    $toastUtils.tips(i18n.v2.other21)
    list.reloadSoon()
  }

  return reactive({
    payOrder,
    isShow,
    isCancel,
    handleOpenPayProductPop: waiting(async (order: SaleOrder, isCancelling: boolean) => {
      const found = await fetchPayOrder(order.paySn, list.paging.refresh)
      // `fetchPayOrder` has already shown a message by now, so the popup just stays closed.
      if (!found) return
      payOrder.value = found
      isCancel.value = isCancelling
      currentOrderItem = order
      // Comes last, so that the popup never opens with the payment or purpose of an earlier order.
      isShow.value = true
    }),
    confirm: waiting(() => (isCancel.value ? handleToCancelOrder() : handleToPayOrder())),
  })
}
