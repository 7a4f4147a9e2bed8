/*
 * Keeps the member's list of subscriptions and carries out what can be done with an entry. Closing
 * and removing ask the server and then read the list again, while a changed remark is written into
 * the loaded entries. Creating, renewing and reviving share one form page, which is told the mode
 * as `status`, and the list is reloaded on the way back.
 */
import { reactive, ref, shallowRef } from 'vue'
import { SubscriptionStatus } from '@/api/codes'
import { batchOf } from '@/api/paged'
import {
  closeSubscribeApi,
  modifyRemarkApi,
  removeSubscribeApi,
  subscribeInfoPageApi,
  type SubscriptionRecord,
} from '@/api/subscription'
import { $toastUtils } from '@/common/toastUtils'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { useReloadOnReturn } from '@/common/useReloadOnReturn'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { pages } from '@/container/pages'
import { useNames } from '@/shared/orders/useNames'
import { forgetCardPayment, leftCardPayment } from '@/shared/payment/cardQuestion'
import { useLateEntries } from '@/shared/payment/useLateEntries'
import { type Action, Mode } from './subscription'

/**
 * handleCreate also compares this path, followed by `?status=0`, with the page of an earlier card
 * payment, so both uses must stay the same text.
 */
const FORM = '/dedidi/pages/goods-subscribe/create-subscribe'

/** The member's subscriptions, and what can be done with each. Unpaid ones aren't in the list. */
export function useSubscriptions() {
  const kinds = useNames('subscribe_type')
  const list = usePaging(async pageNum => {
    if (!kinds.list.length) await kinds.load()
    // `hasMore` is settled before the unpaid ones are dropped, so a page that shrinks from 20
    // entries to 15 below doesn't end the paging.
    const { items, hasMore } = batchOf((await subscribeInfoPageApi({ pageNum, size: 20 })).data, pageNum, 20)
    return {
      items: listOf(items).filter(({ subscribeStatus }) => subscribeStatus !== SubscriptionStatus.unpaid),
      hasMore,
    }
  })
  useLateEntries(list)

  const close = waiting(async ({ subscribeNo }: SubscriptionRecord) => {
    await orLookAgain(closeSubscribeApi({ subscribeNo }), list.refresh)
    await list.refresh()
  })

  /** An order on that page changes the list. The old list would offer to order the same again. */
  const reloadOnReturn = useReloadOnReturn(list.refresh)
  function openForm(status: number, id?: number) {
    reloadOnReturn()
    pages.push(FORM, { id, status })
  }

  // The keys are the names that actionsFor gives, so a button can call its action by name. The
  // Record type makes the compiler ask for a handler when an Action is added.
  const act: Record<Action, (subscription: SubscriptionRecord) => unknown> = {
    async close(subscription) {
      // `close` is the function above here, not this method, since a method's name isn't in scope
      // in its own body. So the question comes first, then the request.
      if (await $toastUtils.questionAsync(i18n.subscribe.subScribe53, i18n.itips)) await close(subscription)
    },
    renew: ({ id }) => openForm(Mode.renew, id),
    revive: ({ id }) => openForm(Mode.revive, id),
    remove: waiting(async ({ id }) => {
      await orLookAgain(removeSubscribeApi({ id }), list.refresh)
      await list.refresh()
    }),
  }

  const edited = shallowRef<SubscriptionRecord>()
  const remarkText = ref('')

  return reactive({
    list,
    kinds,
    act,
    edited,
    remarkText,

    handleUpdateRemark: waiting(async () => {
      // Needs `edited` to be set. The number and the text are read before the request, so what is
      // typed while it runs doesn't get into the list.
      const { subscribeNo } = edited.value!
      const remark = remarkText.value
      await modifyRemarkApi({ subscribeNo, remark })
      list.change(all => all.map(one => (one.subscribeNo === subscribeNo ? { ...one, remark } : one)))
      // Reached only when the request went through. After a failure the entry and the text remain
      // for another try.
      edited.value = undefined
      remarkText.value = ''
    }),

    handleCreate() {
      // All new forms have the same address. What was paid on an earlier one is no question on the next.
      if (leftCardPayment()?.page === `${FORM}?status=${Mode.begin}`) forgetCardPayment()
      openForm(Mode.begin)
    },
    handleToDetail: ({ id }: SubscriptionRecord) =>
      pages.push('/dedidi/pages/goods-subscribe/subscribe-detail', { id }),
  })
}
