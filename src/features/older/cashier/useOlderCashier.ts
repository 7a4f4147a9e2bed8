import { computed, reactive, ref, shallowRef } from 'vue'
import {
  GetPayHandleContinueApi,
  getPayHandleFirst,
  getPayHandleLast,
  getPayHandleMoreOrders,
  getStripePay,
  type PayHandleData,
} from '@/api/legacy/payment'
import { commonDialogs } from '@/common/commonDialogs'
import { i18n } from '@/common/i18n'
import { useLoaded } from '@/common/useLoaded'
import { onShow, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { paymentApps } from '@/container/payment'
import { failureWords } from '@/request/failures'
import { type CardType, cardTypesOf } from './cardTypes'
import { payMethods } from './payMethods'
import { canBePaid, useBalancePayment } from './useBalancePayment'
import { usePaying } from './usePaying'
import { isCard, offeredWays, Way } from './ways'

/** Its members pay a tax of their own. */
const TAXED_COUNTRY = 3361

/** Pays one order of the older interface, in a way that the server allows for it. */
export function useOlderCashier() {
  const page = usePage()
  const { query } = page
  const paying = usePaying()
  const id = parseInt(query.id ?? '') || 0
  const isTaxed = parseInt(query.countryID ?? '') === TAXED_COUNTRY

  const fetch = async (): Promise<PayHandleData> => {
    if (query.isDedidi) return (query.isDedidiLastPay ? getPayHandleLast : getPayHandleFirst)(id)
    if (query.isAddPurchase) return (await GetPayHandleContinueApi({ orderid: id })).data
    return getPayHandleMoreOrders(id)
  }
  const data = useLoaded(async () => {
    const reply = await fetch()
    if (reply.code === 2) commonDialogs.tips(reply.msg)
    if (reply.code === 1 || reply.code === 2) return reply
    if (pages.top !== page) return
    // The order itself shows how things stand.
    await commonDialogs.alert(reply.msg || failureWords().refused)
    pages.replace('/dedidi/pages/orderinfo', { id })
  })

  // Whoever comes back from a card page or the wallet finds what is due now.
  onShow(data.load)

  const way = ref<Way | ''>('')
  const hasBalance = ref(query.isBalance !== '1')
  /** What the balance has paid already. */
  const paidAhead = ref('')
  const balance = useBalancePayment(async () => {
    hasBalance.value = false
    way.value = ''
    paidAhead.value = data.value?.MyBalanceShow ?? ''
    await data.load()
    commonDialogs.tips(i18n.v2.payTip)
  })

  const cardTypes = shallowRef<CardType[]>([])
  const cardType = ref<CardType['value']>('')
  const isChoosingCard = ref(false)

  /** The same of every way: first the server says whether the order can be paid at all. */
  const pay = paying(async () => {
    if (way.value === Way.alipay) return payMethods.alipay(id)
    const { MyBalance = 0, PayMoney = 0 } = data.value ?? {}
    if (way.value === Way.balance) return balance.start(id, Number(MyBalance) < Number(PayMoney))
    if (!(await canBePaid(id))) return
    const type = Number(cardType.value) === 2 ? 1 : 0
    if (way.value === Way.weChat) await payMethods.wxPay(id)
    else if (way.value === Way.card) payMethods.cardPay(id, type)
    else if (way.value === Way.newCard) pages.push('/member/pay/cardpay2', { id, type })
    else if (way.value === Way.payPal) payMethods.paypal(id)
    else payMethods.UnionPay()
  })

  const askForCard = paying(async () => {
    cardTypes.value = cardTypesOf(await getStripePay(id))
    isChoosingCard.value = true
  })

  const notice = computed(() => {
    const { PayChargeTips = '', Taxation = '' } = data.value ?? {}
    return isTaxed ? `1.${Taxation}2.${PayChargeTips}` : PayChargeTips
  })

  return reactive({
    data,
    way,
    hasBalance,
    paidAhead,
    balance,
    cardTypes,
    cardType,
    isChoosingCard,
    ways: computed(() =>
      offeredWays(data.value ?? {}, {
        hasBalance: hasBalance.value,
        isFirst: query.isFirst === '1',
        hasApps: paymentApps.areThere,
      }),
    ),

    async handlePay() {
      if (!way.value) return commonDialogs.alert(i18n.choosePay)
      if (way.value === Way.payPal || (isCard(way.value) && isTaxed)) await commonDialogs.alert(notice.value)
      await (isCard(way.value) && data.value?.IsStripeType === 1 ? askForCard() : pay())
    },

    async confirmCard() {
      if (cardType.value === '') return commonDialogs.tips(i18n.qxzzflx)
      isChoosingCard.value = false
      await pay()
    },
  })
}
