/*
 * Decides which buttons an older order gets and carries out what they do. The server's flags
 * choose the actions, and each action takes the order's id. Deleting, cancelling and receiving
 * send a request, show the reply's message and then call back; tracking and paying only open
 * another page.
 */
import { cancelOrder, deleteCancelOrder, type LegacyOrder, receiveOrder } from '@/api/legacy/orders'
import type { LegacyReply } from '@/request/legacy'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'

export type LegacyAction = 'delete' | 'cancel' | 'track' | 'pay' | 'receive'

type Flags = Pick<
  LegacyOrder,
  'CanDeleteOrder' | 'CanCancel' | 'CanShowTrack' | 'CanFirstPay' | 'CanCompleteOrder'
>

/** What the server allows to be done with an order, in the order of its buttons. */
export function legacyActions(order: Flags): { action: LegacyAction; name: string }[] {
  const rows: [isOpen: unknown, action: LegacyAction, name: string][] = [
    [order.CanDeleteOrder, 'delete', i18n.deleteOrder],
    [order.CanCancel, 'cancel', i18n.cleanOrder],
    [order.CanShowTrack, 'track', i18n.ckanWuliu],
    [order.CanFirstPay, 'pay', i18n.orderPayment],
    [order.CanCompleteOrder, 'receive', i18n.confirmReceipt],
  ]
  // The flags come as numbers or booleans, and a missing one becomes NaN, which closes the action.
  return rows.filter(([isOpen]) => Number(isOpen)).map(([, action, name]) => ({ action, name }))
}

/** `changed` is called when the member has read the server's message, `deleted` when the order has been deleted. */
export function useLegacyActions(changed: () => unknown, deleted = changed) {
  const { after } = useTimers()
  // Builds an action from a request and the callback that follows its success.
  const telling = (send: (id: Id) => Promise<LegacyReply>, then: () => unknown) =>
    waiting(async (id: Id) => {
      const { code, msg } = await orLookAgain(send(id), changed)
      if (msg) $toastUtils.tips(msg)
      // Only code 1 counts as success. The second's delay leaves the message on screen before the
      // callback runs; with another code the message is all that happens.
      if (code === 1) after(1000, then)
    })
  const receive = telling(receiveOrder, changed)

  const act: Record<LegacyAction, (id: Id) => unknown> = {
    delete: telling(deleteCancelOrder, deleted),
    cancel: telling(cancelOrder, changed),
    track: id => pages.push('/member/home/logi_detail', { is_dedidi: 1, id }),
    pay: id => pages.push('/member/pay/handle', { isDedidi: 1, id }),
    // Receipt is confirmed by the member first. If they decline, nothing is sent.
    receive: async id =>
      (await $toastUtils.questionAsync(`${i18n.qdshm}？`, i18n.itips)) ? receive(id) : undefined,
  }
  return act
}
