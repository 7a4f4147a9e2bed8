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
import { commonDialogs } from '@/common/commonDialogs'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/orLookAgain'
import { listOf } from '@/common/reading'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { pages } from '@/container/pages'
import { useNames } from '@/shared/orders/useNames'
import { type Action, Mode } from './subscription'

const FORM = '/dedidi/pages/goods-subscribe/create-subscribe'

/** The member's subscriptions, and what can be done with each. Those that were never paid are no subscriptions yet. */
export function useSubscriptions() {
  const kinds = useNames('subscribe_type')
  const list = usePaging(async pageNum => {
    if (!kinds.list.length) await kinds.load()
    const { items, hasMore } = batchOf((await subscribeInfoPageApi({ pageNum, size: 20 })).data, pageNum)
    return {
      items: listOf(items).filter(({ subscribeStatus }) => subscribeStatus !== SubscriptionStatus.unpaid),
      hasMore,
    }
  })

  const close = waiting(async ({ subscribeNo }: SubscriptionRecord) => {
    await orLookAgain(closeSubscribeApi({ subscribeNo }), list.refresh)
    await list.refresh()
  })
  const open = (subscription: SubscriptionRecord, status: number) =>
    pages.push(FORM, { id: subscription.id, status })

  const act: Record<Action, (subscription: SubscriptionRecord) => unknown> = {
    close: subscription => commonDialogs.alertmethod(i18n.subscribe.subScribe53, () => close(subscription)),
    renew: subscription => open(subscription, Mode.renew),
    revive: subscription => open(subscription, Mode.revive),
    remove: waiting(async ({ id }) => {
      await orLookAgain(removeSubscribeApi({ id }), list.refresh)
      await list.refresh()
    }),
  }

  const edited = shallowRef<SubscriptionRecord>()
  const remarkText = ref('')
  /** What was saved since the list came. */
  const remarks = reactive(new Map<string, string>())

  return reactive({
    list,
    kinds,
    act,
    edited,
    remarkText,
    remarkOf: ({ subscribeNo, remark }: SubscriptionRecord) => remarks.get(subscribeNo) ?? remark ?? '',

    handleUpdateRemark: waiting(async () => {
      const { subscribeNo } = edited.value!
      await modifyRemarkApi({ subscribeNo, remark: remarkText.value })
      remarks.set(subscribeNo, remarkText.value)
      edited.value = undefined
      remarkText.value = ''
    }),

    handleCreate: () => pages.push(FORM, { status: Mode.begin }),
    handleToDetail: ({ id }: SubscriptionRecord) =>
      pages.push('/dedidi/pages/goods-subscribe/subscribe-detail', { id }),
  })
}
