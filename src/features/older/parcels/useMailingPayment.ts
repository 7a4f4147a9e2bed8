import { computed, reactive, ref, type ShallowRef } from 'vue'
import { PayType } from '@/api/codes'
import { type ExpressPreview, submitExpressMore2 } from '@/api/legacy/delivery'
import { getPayHandleLastMore2, getPayHandleMoreOrders } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { inYen } from '@/common/price'
import { isSum } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { whileWaiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { hasPaidByCard } from '@/shared/payment/cardQuestion'
import { placeOf } from '@/shared/payment/places'
import { usePaying } from '@/shared/payment/usePaying'
import { olderBill, payMethods } from '../cashier/payMethods'
import { orderPage, placeOrder } from '../cashier/placeOrder'
import { useBalancePayment } from '../cashier/useBalancePayment'
import { BALANCE, mailingWays, type MailingWay } from './mailingWays'

interface Mailing {
  /** The price on the screen. */
  info: ShallowRef<ExpressPreview | undefined>
  isPricing: () => boolean
  price: () => Promise<void>
  /** All choices, as the order takes them. */
  fields: () => Parameters<typeof submitExpressMore2>[0]
}

/** Orders the parcel, once for each choice, and pays it. */
export function useMailingPayment({ info, isPricing, price, fields }: Mailing) {
  const page = usePage()
  const isPaying = ref(false)
  const paying = usePaying(isPaying)

  /** What the balance has paid already. Another way pays the rest. */
  const paidAhead = ref('')
  const balance = useBalancePayment({
    look: async order => ((await showDue(order)) ? info.value : undefined),
    async onShort(order) {
      paidAhead.value = info.value?.MyBalanceShow || inYen(0)
      if (await showDue(order)) void $toastUtils.notice(i18n.v2.payTip)
    },
  })

  const ways = computed(() => mailingWays(info.value ?? {}, paidAhead.value !== ''))
  const tapped = ref<MailingWay | ''>('')
  const payWay = computed({
    get: () => {
      const open = ways.value.filter(({ isDisabled }) => !isDisabled)
      return (open.find(({ keyValue }) => keyValue === tapped.value) ?? open[0])?.keyValue ?? ''
    },
    set: way => (tapped.value = way),
  })

  /** The order for the choice as it was then. */
  let placed: { for: string; key: Id } | undefined
  /** The order that a tap would pay. While the choices are the same, no other is made. */
  const orderThere = () =>
    placed && (paidAhead.value || placed.for === JSON.stringify(fields())) ? placed.key : undefined

  async function place(): Promise<Id | undefined> {
    const wanted = fields()
    const reply = await placeOrder(() => submitExpressMore2(wanted))
    placed = reply && { for: JSON.stringify(wanted), key: reply.key }
    return placed?.key
  }

  /**
   * Loads what is still due for an order, since a preview has only the price of a new one. If the order can't be paid
   * any more, its page opens and shows why.
   */
  async function showDue(order: Id): Promise<boolean> {
    const { msg, PayMoney, PayMoneySignShow, MyBalance, MyBalanceShow } = await getPayHandleMoreOrders(order)
    if (!isSum(PayMoney)) {
      if (msg) $toastUtils.tips(msg)
      pages.replace(orderPage(order))
      return false
    }
    const sums = { PayMoney, PayMoneyShow: inYen(PayMoney), PaySignMoney: PayMoneySignShow }
    info.value = { ...info.value!, ...sums, MyBalance, MyBalanceShow }
    return true
  }

  /** Answers whether there is an order that isn't paid yet. */
  async function lookAgain(): Promise<boolean> {
    const key = orderThere()
    if (key !== undefined) return showDue((await getPayHandleLastMore2(key)).ID)
    await price()
    return false
  }

  /** Answers whether the member has paid on the page for cards. */
  async function leaveIfPaid() {
    const hasPaid = await hasPaidByCard(olderBill, page)
    if (hasPaid) pages.replace(placeOf[PayType.delivery])
    return hasPaid
  }

  return reactive({
    ways,
    payWay,
    paidAhead,
    balance,
    leaveIfPaid,

    /** After the wallet or a page for cards, shows what is due now, or that it is paid. */
    async look() {
      if (!isPaying.value && (await whileWaiting(lookAgain))) await leaveIfPaid()
    },

    handlePay: paying(async () => {
      const shown = info.value?.PayMoney
      if (isPricing() || !isSum(shown)) return
      if (!payWay.value) return $toastUtils.tips(i18n.choosePay)
      const key = orderThere() ?? (await place())
      if (key === undefined) return
      const { ID } = await getPayHandleLastMore2(key)
      if (payWay.value !== BALANCE) return payMethods[payWay.value](ID)
      await balance.start(ID, shown)
    }),
  })
}
