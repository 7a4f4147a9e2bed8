import { reactive, ref } from 'vue'
import { BalancePay, CheckBalancePay, checkInte, checkPaymentPassword } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { fill, i18n } from '@/common/i18n'
import { inYen } from '@/common/price'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { failureWords, isUnanswered } from '@/request/failures'
import type { LegacyReply } from '@/request/legacy'
import { onlyOnce } from '@/shared/payment/unfinished'
import { usePaying } from '@/shared/payment/usePaying'
import { words } from '../words'
import { lookAtOrder, orderPage } from './placeOrder'

export const openWallet = () => pages.push('/dedidi/member/wallet/index')

/** Whether the order can be paid now. If not, the member sees the reason. */
export async function canBePaid(id: Id): Promise<boolean> {
  const { code, msg } = await checkInte(id)
  if (code !== 1) void $toastUtils.notice(msg || failureWords().refused)
  return code === 1
}

interface Steps {
  /** Loads and shows what is due now, in yen. Answers nothing when the order can't be paid any more. */
  look: (id: Id) => Promise<{ PayMoney: number; MyBalance: number } | undefined>
  /** The balance wasn't enough, and another way must pay the rest. */
  onShort: (id: Id) => unknown
}

/** Pays an older order from the balance. */
export function useBalancePayment({ look, onShort }: Steps) {
  const isAskingPassword = ref(false)
  const isAskingTopUp = ref(false)
  const paying = usePaying()
  let id: Id
  /** Yen: what the page showed when the member tapped. */
  let shown: number | undefined

  /** The server takes whatever is due. If that has changed, the member sees the new sum and decides again. */
  async function lookAgain() {
    const due = await look(id)
    if (due && Number(due.PayMoney) === Number(shown)) return due
    isAskingPassword.value = false
    if (due)
      void $toastUtils.notice(fill(words.changedSum, { before: inYen(shown), now: inYen(due.PayMoney) }))
  }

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
    async start(order: Id, shownSum?: number) {
      id = order
      shown = shownSum
      // Its answer isn't used, and may be empty.
      await CheckBalancePay(order).catch(() => {})
      if (!(await canBePaid(order))) return
      const due = await lookAgain()
      if (!due) return
      if (Number(due.MyBalance) < Number(due.PayMoney)) isAskingTopUp.value = true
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
        if (!(await lookAgain())) return
        isAskingPassword.value = false
        await pay()
      },
      () => i18n.paying,
    ),
  })
}
