import { reactive, ref } from 'vue'
import { BalancePay, CheckBalancePay, checkInte, checkPaymentPassword } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { failureWords, isUnanswered } from '@/request/failures'
import type { LegacyReply } from '@/request/legacy'
import { onlyOnce } from '@/shared/payment/unfinished'
import { usePaying } from '@/shared/payment/usePaying'
import { lookAtOrder, orderPage } from './placeOrder'

export const openWallet = () => pages.push('/dedidi/member/wallet/index')

/** Whether the order can be paid now. If not, the member sees the reason. */
export async function canBePaid(id: Id): Promise<boolean> {
  const { code, msg } = await checkInte(id)
  if (code !== 1) void $toastUtils.notice(msg || failureWords().refused)
  return code === 1
}

/**
 * Pays an older order from the balance. `onShort` is called when that wasn't enough and another way must pay the
 * rest.
 */
export function useBalancePayment(onShort: (id: Id) => unknown) {
  const isAskingPassword = ref(false)
  const isAskingTopUp = ref(false)
  const paying = usePaying()
  let id: Id

  async function pay() {
    let reply: LegacyReply
    try {
      reply = await onlyOnce(orderPage(id), 'unknownOutcome', () => BalancePay(id))
    } catch (error) {
      if (!isUnanswered(error)) throw error
      return lookAtOrder(id)
    }
    if (reply.code === 1) pages.relaunch('/member/pay/success', { id })
    else if (reply.code === 10) await onShort(id)
    else void $toastUtils.notice(reply.msg || failureWords().refused)
  }

  return reactive({
    isAskingPassword,
    isAskingTopUp,

    /** Asks for the password, or first for more money where the balance is too small. */
    async start(order: Id, isShort: boolean) {
      id = order
      await CheckBalancePay(order)
      if (!(await canBePaid(order))) return
      if (isShort) isAskingTopUp.value = true
      else isAskingPassword.value = true
    },

    /** Pays as much as the balance has. */
    payTogether() {
      isAskingTopUp.value = false
      isAskingPassword.value = true
    },

    confirm: paying(
      async (password: string) => {
        const { code } = await checkPaymentPassword(password)
        if (code !== 1) return void $toastUtils.notice(i18n.payPassWrong)
        isAskingPassword.value = false
        await pay()
      },
      () => i18n.paying,
    ),
  })
}
