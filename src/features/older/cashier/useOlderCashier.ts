/*
 * Loads what is due for one order and pays it in the way that the member picks. The query decides
 * which request is sent, and the reply's code decides whether the member stays or is taken to the
 * order's page. From handlePay the path goes through start either straight to pay or, for some
 * cards, to askForCard, where confirmCard finishes it. The ref isPaying is shared with usePaying
 * and stops onShow from loading during a payment.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import {
  GetPayHandleContinueApi,
  getPayHandleFirst,
  getPayHandleLast,
  getPayHandleMoreOrders,
  getStripePay,
  type PayHandleData,
} from '@/api/legacy/payment'
import { i18n } from '@/common/i18n'
import { isSum } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { onShow, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { paymentApps } from '@/container/payment'
import { failureWords, SettledFailure } from '@/request/failures'
import { hasPaidByCard } from '@/shared/payment/cardQuestion'
import { usePaying } from '@/shared/payment/usePaying'
import { type CardType, cardTypesOf } from './cardTypes'
import { olderBill, payMethods } from './payMethods'
import { orderPage } from './placeOrder'
import { canBePaid, useBalancePayment } from './useBalancePayment'
import { isCard, offeredWays, Way } from './ways'

/** Members in this area pay an extra tax. */
const TAXED_COUNTRY = 3361

/** Pays one order of the legacy interface, in a way that the server allows for it. */
export function useOlderCashier() {
  const page = usePage()
  const { query } = page
  const isPaying = ref(false)
  const paying = usePaying(isPaying)
  // A missing or unreadable id becomes 0, since parseInt gives NaN for it.
  const id = parseInt(query.id ?? '') || 0
  const isTaxed = parseInt(query.countryID ?? '') === TAXED_COUNTRY

  const fetch = async (): Promise<PayHandleData> => {
    // isDedidi wins over isAddPurchase, and isDedidiLastPay counts only together with it.
    if (query.isDedidi) return (query.isDedidiLastPay ? getPayHandleLast : getPayHandleFirst)(id)
    if (query.isAddPurchase) return (await GetPayHandleContinueApi({ orderid: id })).data
    return getPayHandleMoreOrders(id)
  }
  /** The order's page shows why it can't be paid. Perhaps it is paid already. */
  async function leaveFor(reason: string) {
    // The member may have gone on while the reply was under way. Without this check, replace would
    // act on another page.
    if (pages.top !== page) return
    await $toastUtils.notice(reason || failureWords().refused)
    pages.replace(orderPage(id))
  }
  const loaded = useLoaded(async () => {
    const reply = await fetch()
    const isOpen = reply.code === 1 || reply.code === 2
    // Code 2 can still be paid: its message is only a tip, and the reply is kept as the amount
    // due.
    if (reply.code === 2) $toastUtils.tips(reply.msg)
    // Not awaited, so loading ends while the notice is still open. Until then due is undefined,
    // and offeredWays gets an empty record, which opens no way.
    if (!isOpen) void leaveFor(reply.msg)
    else if (!isSum(reply.PayMoney)) throw new SettledFailure('The order has no price')
    return { due: isOpen ? reply : undefined }
  })
  const due = computed(() => (loaded.hasFailed ? undefined : loaded.value?.due))

  // After a card page or the wallet, the amount due is loaded again. A payment app reports the outcome itself.
  onShow(async () => {
    if (isPaying.value) return
    await loaded.load()
    // An order that was refused has no due, so the card question isn't asked while leaveFor is at
    // work.
    if (due.value && (await hasPaidByCard(olderBill, page))) pages.replace(orderPage(id))
  })

  const way = ref<Way | ''>('')
  const hasBalance = ref(query.isBalance !== '1')
  /** What the balance has paid already. */
  const paidAhead = ref('')
  const balance = useBalancePayment({
    async look() {
      await loaded.load()
      return due.value
    },
    async onShort() {
      hasBalance.value = false
      // The chosen way needs hasBalance and has just left the list, so the member has to choose
      // again.
      way.value = ''
      paidAhead.value = due.value?.MyBalanceShow ?? ''
      // Must follow the line above: loading replaces due, and with it the MyBalanceShow that was
      // kept.
      await loaded.load()
      $toastUtils.tips(i18n.v2.payTip)
    },
  })

  const cardTypes = shallowRef<CardType[]>([])
  const cardType = ref<CardType['value']>('')
  const isChoosingCard = ref(false)

  /** For every way the server is first asked whether the order can be paid. */
  async function pay() {
    if (way.value === Way.alipay) return payMethods.alipay(id)
    if (way.value === Way.balance) return balance.start(id, due.value?.PayMoney)
    // Shared by the ways below; a false answer ends here, before a payment is started.
    if (!(await canBePaid(id))) return
    // Card type 2 is sent as 1. Anything else is sent as 0, also the empty text of a member who
    // was never asked.
    const type = Number(cardType.value) === 2 ? 1 : 0
    if (way.value === Way.weChat) await payMethods.wxPay(id)
    else if (way.value === Way.card) payMethods.cardPay(id, type)
    else if (way.value === Way.newCard) payMethods.cardPay(id, type, '/member/pay/cardpay2')
    else if (way.value === Way.payPal) payMethods.paypal(id)
    else payMethods.UnionPay()
  }

  /** If the server sends no types of cards, all cards are accepted. */
  async function askForCard() {
    const reply = await getStripePay(id)
    cardTypes.value = cardTypesOf(reply)
    // Paying stops here until confirmCard goes on with it.
    if (cardTypes.value.length) isChoosingCard.value = true
    else if (reply.code === 1) await pay()
    else void $toastUtils.notice(reply.msg || failureWords().refused)
  }

  const notice = computed(() => {
    const { PayChargeTips = '', Taxation = '' } = due.value ?? {}
    return isTaxed ? `1.${Taxation}2.${PayChargeTips}` : PayChargeTips
  })
  const start = paying(() =>
    isCard(way.value) && Number(due.value?.IsStripeType) === 1 ? askForCard() : pay(),
  )
  // Goes to pay directly, because start would ask for the card types again.
  const payByChosenCard = paying(pay)

  return reactive({
    loaded,
    due,
    way,
    hasBalance,
    paidAhead,
    balance,
    cardTypes,
    cardType,
    isChoosingCard,
    ways: computed(() =>
      offeredWays(due.value ?? {}, {
        hasBalance: hasBalance.value,
        isFirst: query.isFirst === '1',
        hasApps: paymentApps.areThere,
      }),
    ),

    async handlePay() {
      if (!way.value) return $toastUtils.notice(i18n.choosePay)
      // PayPal shows the notice wherever there is one, cards only for the taxed country. It is
      // awaited, so the payment begins after it.
      const isDearer = way.value === Way.payPal || (isCard(way.value) && isTaxed)
      if (isDearer && notice.value) await $toastUtils.notice(notice.value)
      await start()
    },

    async confirmCard() {
      if (cardType.value === '') return $toastUtils.tips(i18n.qxzzflx)
      isChoosingCard.value = false
      await payByChosenCard()
    },
  })
}
