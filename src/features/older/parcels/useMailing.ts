import { computed, reactive, ref, shallowRef } from 'vue'
import {
  chooeseExpressMoreInit2,
  type ExpressPreview,
  QueryHscodeDatas2Api,
  submitExpressMore2,
} from '@/api/legacy/delivery'
import { getPayHandleLastMore2, getPurchasePayCoupon, type PayCouponEntry } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { ask } from '@/container/dialogs'
import { appConfig } from '@/request/config'
import { UntoldFailure } from '@/request/failures'
import { usePaying } from '@/shared/payment/usePaying'
import { payMethods } from '../cashier/payMethods'
import { placeOrder } from '../cashier/placeOrder'
import { useBalancePayment } from '../cashier/useBalancePayment'
import {
  couponText,
  isTooMuch,
  lacksDistrict,
  lineNotice,
  type Reinforcement,
  reinforceOptions,
  SINGLE,
} from './choices'
import { type DeclarationRow, takesOwn } from './declaration'
import { storedPackages } from './packages'
import { BALANCE, mailingWays, type MailingWay } from './mailingWays'

/**
 * The way of some packages from the warehouse to a paid parcel. Every choice is kept here while the steps come and go, and
 * each price is asked for with all of them: what is shown is what is ordered.
 */
export function useMailing(ids: string) {
  const paying = usePaying()
  const numbers = ids.split(',')
  const packages = storedPackages().filter(({ PackageNo }) => numbers.includes(PackageNo))

  const step = ref(0)
  const info = shallowRef<ExpressPreview>()
  const choice = reactive({
    lineId: 0,
    isSelfDeclared: false,
    rows: [] as DeclarationRow[],
    reinforcement: { packages: [] } as Reinforcement,
    points: 0,
    coupon: undefined as Id | undefined,
  })
  const coupons = shallowRef<PayCouponEntry[]>([])

  const lines = computed(() => listOf(info.value?.ExpressFees))
  const line = computed(() => lines.value.find(({ ID }) => ID === choice.lineId))
  const isOwn = computed(() => choice.isSelfDeclared && takesOwn(line.value))

  const fields = () => ({
    ids,
    expressid: choice.lineId,
    shenbaotype: isOwn.value ? 1 : 0,
    declarestr: isOwn.value ? JSON.stringify(choice.rows) : '',
    useinte: choice.points,
    adsid: info.value?.AddressID ?? 0,
    usecoupon: choice.coupon === undefined ? 0 : 1,
    couponstr: couponText(coupons.value, choice.coupon),
    optional: choice.reinforcement.option ?? '',
    opids: choice.reinforcement.packages.join(),
  })
  const price = async () => (info.value = await chooeseExpressMoreInit2(fields()))

  const start = useLoaded(async () => {
    const [{ data: guide }, preview] = await Promise.all([
      QueryHscodeDatas2Api(),
      chooeseExpressMoreInit2({ ids }),
    ])
    info.value = preview
    choice.reinforcement = { option: reinforceOptions(preview)[0]?.id, packages: [] }
    return { guide, isTooMuch: isTooMuch(preview, appConfig.currency) }
  })

  /** Nothing is ordered at a price that the member hasn't seen. */
  let isPricing = false
  /** A refused choice goes back to what it was. */
  const change = waiting(async (wanted: Partial<Pick<typeof choice, 'points' | 'coupon'>>) => {
    const { points, coupon } = choice
    isPricing = true
    Object.assign(choice, wanted)
    try {
      await price()
    } catch (error) {
      Object.assign(choice, { points, coupon })
      throw error
    } finally {
      isPricing = false
    }
  })

  /** What the member has to agree to before he goes on with his line. */
  async function isAgreed(): Promise<boolean> {
    const { ExpressTips = '', IsCanExpressContinue } = info.value ?? {}
    const notice = lineNotice(choice.lineId, lines.value, ExpressTips)
    if (!notice) return true
    if (notice === 'disclaimer')
      return ask({ title: i18n.v2.mailMethod5, text: i18n.v2.mailMethod6, confirm: i18n.iconfirm })
    const isGoingOn = await ask({
      title: i18n.itips,
      text: ExpressTips,
      confirm: i18n.iconfirm,
      cancel: i18n.icancel,
    })
    return isGoingOn && IsCanExpressContinue !== false
  }

  /** Without coupons the parcel can be paid as well. */
  async function loadCoupons() {
    try {
      const { Datas } = await getPurchasePayCoupon({ oids: ids, expressid: choice.lineId, count: 2 })
      coupons.value = listOf(Datas)
    } catch (error) {
      if (!(error instanceof UntoldFailure)) throw error
      coupons.value = []
      $toastUtils.tips(error.message)
    }
    if (!coupons.value.some(({ ID }) => ID === choice.coupon)) choice.coupon = undefined
  }

  const toPayment = waiting(async () => {
    await loadCoupons()
    await price()
    step.value = 2
  })

  const ways = computed(() => mailingWays(info.value ?? {}, isShort.value))
  const tapped = ref<MailingWay | ''>('')
  const payWay = computed({
    get: () => {
      const open = ways.value.filter(({ isDisabled }) => !isDisabled)
      return (open.find(({ keyValue }) => keyValue === tapped.value) ?? open[0])?.keyValue ?? ''
    },
    set: way => (tapped.value = way),
  })

  /** The balance has paid what it could. */
  const isShort = ref(false)
  const balance = useBalancePayment(() => {
    isShort.value = true
    void ask({ title: i18n.itips, text: i18n.v2.payTip, confirm: i18n.idetermine })
  })

  /** The order for the choice as it was then. */
  let placed: { for: string; key: Id } | undefined

  /** Orders the parcel. As long as nothing has changed, the order that there is counts. */
  async function place(): Promise<Id | undefined> {
    const wanted = fields()
    const text = JSON.stringify(wanted)
    if (placed && (isShort.value || placed.for === text)) return placed.key
    const reply = await placeOrder(submitExpressMore2(wanted))
    placed = reply && { for: text, key: reply.key }
    return placed?.key
  }

  return reactive({
    packages,
    start,
    step,
    info,
    choice,
    coupons,
    lines,
    line,
    ways,
    payWay,
    isShort,
    balance,
    change,

    toOptions: waiting(async () => {
      if (!info.value?.AddressID) return $toastUtils.tips(i18n.whoAddress)
      if (lacksDistrict(info.value, appConfig.currency)) return $toastUtils.tips(i18n.v2.invalidAddress)
      await price()
      step.value = 1
    }),

    async handleNext() {
      const { option, packages } = choice.reinforcement
      if (!line.value || !(await isAgreed())) return
      if (option === SINGLE && !packages.length) return $toastUtils.tips(i18n.v2.pleaseSelectPackge)
      if (isOwn.value && !choice.rows.length) return $toastUtils.tips(i18n.v2.report10)
      await toPayment()
    },

    handlePay: paying(async () => {
      if (isPricing) return
      if (!payWay.value) return $toastUtils.tips(i18n.choosePay)
      const key = await place()
      if (key === undefined) return
      const { ID } = await getPayHandleLastMore2(key)
      if (payWay.value !== BALANCE) return payMethods[payWay.value](ID)
      await balance.start(ID, Number(info.value?.MyBalance) < Number(info.value?.PayMoney))
    }),
  })
}
