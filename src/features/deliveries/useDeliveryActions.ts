/*
 * Maps each delivery action to a handler that takes the delivery. The two payment actions fetch
 * the amount due first and then open the cashier. Cancelling, confirming receipt and deleting
 * share one path: question, request, message, list reload. Showing an order just opens another
 * page.
 */
import { PayType } from '@/api/codes'
import {
  cancelDeliveryApi,
  deleteDeliveryApi,
  type DeliveryOrder,
  finishDeliveryApi,
  getDeliverRepaymentOrderApi,
  getDeliveryPayInfoApi,
} from '@/api/delivery'
import type { PendingPayment } from '@/api/pay'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { inYen } from '@/common/price'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import type { OrderList } from '@/shared/orders/useOrderList'
import { type CashierOptions, openCashier } from '@/shared/payment/openCashier'
import type { DeliveryAction } from './deliveryRules'

/** What the buttons of a delivery's card do. */
export function useDeliveryActions(list: OrderList<DeliveryOrder>) {
  const page = usePage()

  /** A member who has left the page while the price was loading isn't taken to the cashier. */
  const pay = (payment: PendingPayment, options?: CashierOptions) =>
    pages.top === page && openCashier(payment, options)

  const handleToPayOrder = waiting(async ({ id }: DeliveryOrder) => {
    const due = (await getDeliveryPayInfoApi({ id })).data?.paymentDeliveryDetail
    pay({
      sn: due?.deliverySn,
      price: due?.deliverySumPrice,
      priceShow: due?.deliverySumPriceShow,
      payType: PayType.delivery,
    })
  })

  // A supplement is looked up by `sn`, not by `id`. Its price text is made here with `inYen`,
  // while the ordinary payment gets that text from the server.
  const handleToPaySuppleOrder = waiting(async ({ sn }: DeliveryOrder) => {
    const { data: due } = await getDeliverRepaymentOrderApi({ deliverySn: sn })
    const price = due?.payableAmount
    pay({ sn: due?.sn, price, priceShow: inYen(price), payType: PayType.supplement }, { canCombine: false })
  })

  const change = waiting(async (request: () => Promise<unknown>, told: string) => {
    // `request` is a function so that the call starts in here, under `waiting`. If this await
    // throws, neither the message nor the reload follows.
    await orLookAgain(request(), list.paging.refresh)
    $toastUtils.tips(told)
    list.reloadSoon()
  })

  // Builds a handler from texts and a request. `words` is a function because the handlers are made
  // once, while the texts have to be read at the tap, in the language set by then.
  const afterQuestion =
    (
      words: () => [question: string, told: string, title?: string],
      request: (of: DeliveryOrder) => Promise<unknown>,
    ) =>
    async (delivery: DeliveryOrder) => {
      const [question, told, title] = words()
      const { idetermine, icancel } = i18n
      // A refusal ends here without a request. `title` is undefined except when receipt is
      // confirmed.
      if (await $toastUtils.questionAsync(question, title, idetermine, icancel))
        await change(() => request(delivery), told)
    }

  // The `Record` type turns an action without a handler into a type error.
  const act: Record<DeliveryAction, (delivery: DeliveryOrder) => unknown> = {
    paySupplement: handleToPaySuppleOrder,
    pay: handleToPayOrder,
    cancel: afterQuestion(
      () => [i18n.v2.other28, i18n.v2.other2],
      ({ id }) => cancelDeliveryApi({ id }),
    ),
    confirmReceipt: afterQuestion(
      () => [i18n.ifYouReceipt, i18n.v2.other2, i18n.itips],
      ({ id }) => finishDeliveryApi({ ids: [id] }),
    ),
    delete: afterQuestion(
      () => [i18n.conDel, i18n.delSucc],
      ({ id }) => deleteDeliveryApi({ id }),
    ),
    show: ({ sn: orderSn }) => pages.push('/dedidi/pages/order/share', { orderSn }),
  }
  return act
}
