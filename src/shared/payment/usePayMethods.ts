import { computed, reactive, ref } from 'vue'
import { PayType } from '@/api/codes'
import { getDictBizByNameApi } from '@/api/dictBiz'
import { getPayMethodApi, type PayWay } from '@/api/pay'
import { smallPayConfigApi } from '@/api/wallet'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { calculator } from '@/common/math'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { onShow, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { RefusedCall } from '@/request/failures'
import { refreshMember } from '@/shared/member/session'
import { useCardQuestion } from './cardQuestion'
import { hasBeenPaid } from './hasBeenPaid'
import { canBePaidHere, followPayment, type Payment, requestPayment } from './payment'
import { type Bill, describeWays, offerPayWays, type Purse } from './payWays'
import { outcomeOf, showPlace } from './places'
import { onlyOnce } from './unfinished'
import { usePaying } from './usePaying'

/** Whether a way asks for the password of the balance. */
const asksPassword: Record<PayWay, boolean> = {
  balance: true,
  combination: true,
  small_amount_no_pwd: false,
  aliPay: false,
  weChat: false,
  union_pay: false,
  credit_card: false,
}

/**
 * The ways to pay a bill, and the payment itself. When members come back from other pages, everything is loaded
 * again.
 */
export function usePayMethods(bill: () => Bill, onRefused: () => unknown) {
  const page = usePage()
  const isTopUp = () => bill().payType === PayType.recharge
  let smallPay: Purse['smallPay'] = { enabled: false, singleLimit: 0 }

  async function readSmallPay() {
    if (!isTopUp()) smallPay = (await smallPayConfigApi()).data ?? smallPay
  }

  async function readPurse(): Promise<(Purse & { isEnabled: boolean }) | undefined> {
    const member = await refreshMember()
    return {
      balance: Number(member?.balance) || 0,
      availableBalance: Number(member?.availableBalance) || 0,
      smallPay,
      isEnabled: Number(member?.balancePayEnabled) === 1,
    }
  }

  const loaded = useLoaded(async () => {
    const [dictionary, open] = await Promise.all([
      getDictBizByNameApi({ name: 'pay_method' }),
      getPayMethodApi({ isBalance: isTopUp() }),
      // Without an answer the old setting counts.
      readSmallPay().catch(() => {}),
    ])
    const keys = listOf(open.data)
    return {
      ways: describeWays(dictionary.data, keys),
      purse: keys.includes('balance') ? await readPurse() : undefined,
    }
  })
  onShow(loaded.load)
  useCardQuestion(bill)

  const offer = computed(() => offerPayWays(loaded.value?.ways ?? [], bill(), loaded.value?.purse))
  const chosen = ref<PayWay | ''>('')
  /** Empty if the chosen way is no longer offered, for instance because the balance has changed. */
  const payWay = computed({
    get: () => (offer.value.now.some(({ keyValue }) => keyValue === chosen.value) ? chosen.value : ''),
    set: way => (chosen.value = way),
  })

  const payWay2 = ref<PayWay | ''>('')
  const isChoosingSecond = ref(false)
  const isAskingPassword = ref(false)
  const paying = usePaying()

  let order: Pick<Payment, 'sn' | 'price' | 'payWay'>
  /** Yen: what the balance doesn't cover. */
  const restOf = ({ price }: Payment) =>
    Number(calculator(price).subtract(loaded.value?.purse?.availableBalance ?? 0))

  const pay = paying(async (payPassword?: string) => {
    const payment: Payment = {
      ...order,
      payType: bill().payType,
      ...(payPassword !== undefined && { payPassword }),
      ...(order.payWay === 'combination' && payWay2.value && { twoPayWay: payWay2.value }),
    }
    if (!canBePaidHere(payment)) return
    await onlyOnce(outcomeOf(payment.payType), 'unknownOutcome', async () => {
      try {
        const message = await requestPayment(payment, page)
        isAskingPassword.value = false
        // Where the balance pays a part, only the rest is paid by card, for instance.
        const price = payment.payWay === 'combination' ? restOf(payment) : payment.price
        if (message !== undefined) await followPayment({ ...payment, price }, message, page)
      } catch (error) {
        if (error instanceof RefusedCall) {
          // It may be paid already: on another phone, or by card.
          if (await hasBeenPaid(payment)) showPlace(payment.payType, page)
          else await onRefused()
        }
        throw error
      }
    })
  })

  async function offerBalance() {
    const { other10 } = i18n.v2
    if (await $toastUtils.questionAsync(other10, i18n.itips, i18n.idetermine, i18n.icancel))
      pages.push('/dedidi/member/wallet/index')
  }

  /** Pages show the indicator until this ends, so it doesn't wait for the member. */
  function payFromBalance() {
    if (loaded.value?.purse?.isEnabled) isAskingPassword.value = true
    else void offerBalance()
  }

  return reactive({
    loaded,
    offer,
    availableBalance: computed(() => loaded.value?.purse?.availableBalance ?? 0),
    payWay,
    payWay2,
    isChoosingSecond,
    isAskingPassword,

    /** Pays by the chosen way, once the order exists. The next page opens by itself. */
    async checkPay(payment: { sn: string; price: Id }) {
      if (!payWay.value) return $toastUtils.tips(i18n.choosePay)
      order = { ...payment, payWay: payWay.value }
      if (asksPassword[payWay.value] === false) return pay()
      if (payWay.value === 'combination') {
        payWay2.value = ''
        isChoosingSecond.value = true
        return
      }
      // A way that the app doesn't know counts as the balance.
      order.payWay = 'balance'
      payFromBalance()
    },

    /** Pays, once the way for what the balance lacks has been chosen. */
    checkPay2() {
      if (!payWay2.value) return $toastUtils.tips(i18n.choosePay)
      isChoosingSecond.value = false
      payFromBalance()
    },

    handlePayBalance: (password: string) => pay(password),

    handleToPaySetting() {
      isAskingPassword.value = false
      pages.push('/dedidi/member/wallet/pay-setting')
    },
  })
}
