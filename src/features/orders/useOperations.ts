import { computed, type Ref, ref } from 'vue'
import { UserOperation } from '@/api/codes'
import { userOperationApi } from '@/api/order'
import { i18n, joined } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { type Operation, operationsOf, type OrderRecord } from './detail'
import type { OrderDetails } from './useOrderDetail'

/** What a member asks of an order that is under way: to hurry, or to give his money back. */
export function useOperations(
  order: Readonly<Ref<OrderRecord>>,
  { retry: lookAgain, renew }: Pick<OrderDetails, 'retry' | 'renew'>,
) {
  const { refundStatus } = usePage().query
  /** What he has asked since the order was fetched. */
  const asked = ref<Operation>()

  const nameOf = (operation: Operation) =>
    operation === UserOperation.urge ? i18n.v2.orderList31 : i18n.v2.orderList35

  const send = waiting(async (userOperation: Operation) => {
    await orLookAgain(userOperationApi({ orderSn: order.value.orderSn!, userOperation }), lookAgain)
    asked.value = userOperation
    $toastUtils.tips(i18n.v2.orderList34)
    void renew() // for what the order's log says now
  })

  return {
    operations: computed(() => operationsOf(order.value, refundStatus, asked.value)),
    nameOf,
    async handleUserOperation(operation: Operation) {
      const question = `${joined(i18n.v2.orderList33, nameOf(operation))}？`
      const { itips, idetermine, icancel } = i18n
      if (await $toastUtils.questionAsync(question, itips, idetermine, icancel)) await send(operation)
    },
  }
}
