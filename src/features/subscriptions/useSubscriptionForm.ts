import { computed, reactive } from 'vue'
import { PayType } from '@/api/codes'
import type { PayWay } from '@/api/pay'
import { getAllSiteApi, type SiteInfo } from '@/api/site'
import {
  createSubscribeApi,
  getSubscribeConfigApi,
  subscribeDetailApi,
  type SubscriptionForm,
  type SubscriptionRecord,
  type SubscriptionRequest,
} from '@/api/subscription'
import { $constVars } from '@/common/constVars'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { UnreadableReply } from '@/request/httpClient'
import { findByLink } from '@/shared/helpBuy/foundProduct'
import { useNames } from '@/shared/orders/useNames'
import { openCashier } from '@/shared/payment/openCashier'
import { japaneseOf } from '@/shared/search/japaneseOf'
import { useKeyword } from '@/shared/search/useKeyword'
import { findFault } from './checks'
import { Kind, Mode } from './subscription'
import { words } from './words'

const emptyForm = (): SubscriptionForm => ({
  subscribeType: String(Kind.keyword),
  siteId: '',
  siteName: '',
  keywords: '',
  sellerName: '',
  sellerId: '',
  proUrl: '',
  remark: '',
  categoryId: '',
  categoryName: '',
  blockedWords: '',
  minPrice: '',
  maxPrice: '',
  proStatus: '',
  comboCode: '',
  currentPayMethod: '',
})

type PaidOrder = { sn: string; price: number }

/** A new subscription, or an existing one that is renewed. For an existing one only the plan can be changed. */
export function useSubscriptionForm() {
  const page = usePage()
  const { id, status } = page.query
  const mode = (Number(status) || Mode.begin) as SubscriptionRequest['subscribeMode']
  const isLocked = mode !== Mode.begin
  const form = reactive(emptyForm())
  const keyword = useKeyword(japaneseOf)
  const blocked = useKeyword(japaneseOf)
  const kinds = useNames('subscribe_type')
  let record: SubscriptionRecord | undefined

  function take(known: SubscriptionRecord) {
    record = known
    const { comboId, minPrice = '', maxPrice = '' } = known
    Object.assign(form, known, {
      remark: '',
      comboCode: String(comboId ?? ''),
      minPrice: String(minPrice ?? ''),
      maxPrice: String(maxPrice ?? ''),
    })
    keyword.text = known.keywords ?? ''
    blocked.text = known.blockedWords ?? ''
  }

  const loaded = useLoaded(async () => {
    const [config, sites, known] = await Promise.all([
      getSubscribeConfigApi(),
      getAllSiteApi(),
      id ? subscribeDetailApi({ id }) : undefined,
      kinds.load(),
    ])
    if (id && !known?.data) return
    if (known?.data) take(known.data)
    const { comboConfig, baseConfig, keywordFreeNum = 0, sellerFreeNum = 0 } = config.data ?? {}
    const isWatched = (site: SiteInfo) => listOf(baseConfig).some(other => Number(other) === Number(site.id))
    return {
      plans: listOf(comboConfig),
      free: { keywordFreeNum, sellerFreeNum },
      sites: listOf(sites.data).filter(isWatched),
    }
  })

  const kind = computed(() => Number(form.subscribeType))
  const isMercari = computed(() => Number(form.siteId) === $constVars.site_id_mercari)

  /** The request for the form. An existing subscription is sent back as it came. */
  function request(): SubscriptionRequest {
    const { comboCode, currentPayMethod } = form
    if (mode !== Mode.begin)
      return { ...record!, remark: '', comboCode, currentPayMethod, subscribeMode: mode }
    return {
      ...form,
      keywords: keyword.text.trim(),
      blockedWords: blocked.text.trim(),
      proUrl: form.proUrl.trim(),
      remark: form.remark.trim(),
      subscribeMode: mode,
    }
  }

  let ordered: { request: string; order: PaidOrder } | undefined

  /**
   * The order for the current form. While the form stays the same, no second order is made, also when the payment is
   * tried again.
   */
  async function orderFor(wanted: SubscriptionRequest): Promise<PaidOrder> {
    const key = JSON.stringify({ ...wanted, currentPayMethod: '' })
    if (ordered?.request !== key) {
      const { payOrderSn, orderSumPrice } = (await createSubscribeApi(wanted)).data ?? {}
      if (!payOrderSn) throw new UnreadableReply()
      ordered = { request: key, order: { sn: payOrderSn, price: orderSumPrice } }
    }
    return ordered.order
  }

  /**
   * Another phone may have ordered the same renewal meanwhile, and ours can't be paid any more. Unless it is renewed by
   * now, the next tap orders it again.
   */
  async function onRefused() {
    if (!id || !isLocked) return
    const { data } = await subscribeDetailApi({ id }, 'quiet')
    if (data && data.subExpirationTime === record?.subExpirationTime) ordered = undefined
  }

  const totalAmount = computed(
    () => loaded.value?.plans.find(({ comboCode }) => String(comboCode) === form.comboCode)?.comboPrice ?? 0,
  )

  return reactive({
    form,
    keyword,
    blocked,
    kinds,
    kind,
    isMercari,
    isLocked,
    loaded,
    totalAmount,
    /** Only one site can be watched for sellers and links too. */
    offeredKinds: computed(() =>
      kinds.list.filter((_, index) => isLocked || !form.siteId || isMercari.value || index === 0),
    ),

    onSiteChange(site: SiteInfo) {
      if (isLocked) return
      const { id: siteId, name: siteName } = site
      Object.assign(form, { siteId, siteName, subscribeType: String(Kind.keyword) })
    },

    onTypeChange(code: string) {
      if (isLocked) return
      if (form.siteId) form.subscribeType = code
      else $toastUtils.tips(i18n.subscribe.subScribe20)
    },

    onRefused,
    onPayWayChange: (way: PayWay | '') => (form.currentPayMethod = way),

    /** Finds the seller of the product behind the link. */
    handleSearch: waiting(async () => {
      if (!form.proUrl.trim()) return $toastUtils.tips(i18n.subscribe.subScribe30)
      const { sellerid, sellerinfo } = await findByLink(form.proUrl)
      if (!sellerid) return $toastUtils.notice(i18n.subscribe.subScribe31, words.noSeller)
      form.sellerName = sellerinfo?.name ?? ''
      form.sellerId = String(sellerid)
    }),

    /** Orders the subscription and has it paid. At another price than the form's, the member decides at the cashier. */
    handleSubmit: waiting(async (pay: (order: PaidOrder) => unknown) => {
      const wanted = request()
      const fault = findFault({ ...form, ...wanted } as SubscriptionForm)
      if (fault) return $toastUtils.tips(fault)
      const shownPrice = totalAmount.value
      const order = await orderFor(wanted)
      // What is free may come without a sum.
      if (Number(order.price ?? 0) === Number(shownPrice)) return pay(order)
      if (pages.top !== page) return
      openCashier({ ...order, priceShow: '', payType: PayType.subscription, shownPrice }, { replaces: true })
    }),
  })
}
