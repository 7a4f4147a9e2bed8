/*
 * Pages through the member's bids by status and lets them be cancelled or paid. The chosen tab
 * sets `status`, a plain variable that the loader reads at each request, so it has to change
 * before the paging restarts. Cancelling and coming back to the page refresh the list, while
 * paying leads on to the cashier.
 */
import { ref } from 'vue'
import { PayType } from '@/api/codes'
import { type BidOrder, dpCancelOrderApi, dpOrderListApi, dpPayOrderApi } from '@/api/dp'
import { batchOf } from '@/api/paged'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useReloadOnReturn } from '@/common/useReloadOnReturn'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { onHide, usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { UnreadableReply } from '@/request/httpClient'
import { useNames } from '@/shared/orders/useNames'
import { openCashier, pendingPayment } from '@/shared/payment/openCashier'
import { useLateEntries } from '@/shared/payment/useLateEntries'
import { BUY_NOW } from './auction'
import { bidTabs, readBid, statusesOf } from './bidList'

/** The member's bids in tabs, and what can be done about each. */
export function useMyBids() {
  const page = usePage()
  const tabs = bidTabs()
  let status = statusesOf(page.query.id)
  // The codes are compared as joined text, so their order counts. Without a match `findIndex`
  // gives -1, which `Math.max` turns into the first tab.
  const tab = ref(
    Math.max(
      0,
      tabs.findIndex(({ statuses }) => statuses.join() === status.join()),
    ),
  )
  const names = useNames('dp_order_status_dict')
  void names.load()

  const paging = usePaging<BidOrder>(async pageNum => {
    const { data } = await dpOrderListApi({ status, pageNum, size: 20 })
    // The page size of 20 goes both to the server and to `batchOf`; change the two together.
    const { items, hasMore } = batchOf<BidOrder>(data, pageNum, 20)
    return { items: listOf(items).map(readBid), hasMore }
  })

  const { after } = useTimers()
  useLateEntries(paging)
  // A bid may change while the member looks at its auction, or pays.
  onHide(useReloadOnReturn(paging.refresh))

  const cancel = waiting(async (bid: BidOrder, key?: string) => {
    await orLookAgain(dpCancelOrderApi({ id: bid.id, key }), paging.refresh)
    $toastUtils.tips(i18n.v2.other21)
    after(1500, paging.refresh)
  })

  return {
    tabs,
    tab,
    names,
    paging,

    changeTab(index: number) {
      if (index === tab.value) return
      tab.value = index
      status = tabs[index]!.statuses
      return paging.restart()
    },

    handleToPayOrder: waiting(async ({ id, products }: BidOrder) => {
      const { data } = await dpPayOrderApi(id)
      if (!data) throw new UnreadableReply()
      // The member may have moved to another page during the request, and the cashier must not
      // open on top of that one.
      if (pages.top !== page) return
      const isBoughtNow = products[0]?.priceType === BUY_NOW
      openCashier({ ...pendingPayment(data, PayType.bid), isBoughtNow })
    }),

    /** Taking back a paid bid needs its key. The money comes back. */
    async handleCancelOrder(bid: BidOrder, isRefund = false) {
      // Nothing is sent unless the member confirms. The key is made from the bid's id: bid 12
      // gives `dp_cancel_refund_12`.
      if (await $toastUtils.questionAsync(i18n.v2.other28))
        await cancel(bid, isRefund ? `dp_cancel_refund_${bid.id}` : undefined)
    },
  }
}
