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

/** What a member can ask for an order under way: to hurry, or the money back. */
export function useOperations(
  order: Readonly<Ref<OrderRecord>>,
  { retry: lookAgain, renew }: Pick<OrderDetails, 'retry' | 'renew'>,
) {
  const { refundStatus } = usePage().query
  /** What the member has asked since the order was loaded. */
  const asked = ref<Operation>()

  const nameOf = (operation: Operation) =>
    operation === UserOperation.urge ? i18n.v2.orderList31 : i18n.v2.orderList35

  const send = waiting(async (userOperation: Operation) => {
    await orLookAgain(userOperationApi({ orderSn: order.value.orderSn!, userOperation }), lookAgain)
    asked.value = userOperation
    $toastUtils.tips(i18n.v2.orderList34)
    void renew() // loads the new entry of the order's log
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
