import { computed, reactive, ref, shallowRef } from 'vue'
import { chooeseExpressMoreInit2, type ExpressPreview, QueryHscodeDatas2Api } from '@/api/legacy/delivery'
import { getPurchasePayCoupon, type PayCouponEntry } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { appConfig } from '@/request/config'
import { UntoldFailure } from '@/request/failures'
import { NetworkFailure } from '@/request/httpClient'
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
import { useMailingPayment } from './useMailingPayment'

/**
 * Orders a delivery of some packages, in several steps. All choices are kept here, and each price request contains
 * all of them. So the price on the screen is the one that is ordered.
 */
export function useMailing(ids: string) {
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
    /** An address other than the default one. */
    addressId: undefined as Id | undefined,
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

  /** Nothing is ordered at a price that the member hasn't seen. */
  let isPricing = false
  /** The order may use less gold than the member typed. The used amount is shown. */
  async function price() {
    isPricing = true
    try {
      const [preview, whole] = await Promise.all([
        chooeseExpressMoreInit2(fields()),
        choice.points ? chooeseExpressMoreInit2({ ...fields(), useinte: 0 }) : undefined,
      ])
      const isTaken = whole && Number(preview.IsCanUseInte) === 1
      choice.points = isTaken ? Math.max(0, Number(whole.PayMoney) - Number(preview.PayMoney)) || 0 : 0
      info.value = choice.points ? preview : (whole ?? preview)
    } finally {
      isPricing = false
    }
  }

  async function readAddress() {
    try {
      return await chooeseExpressMoreInit2({ ids, adsid: choice.addressId })
    } catch (error) {
      // The chosen address may have been deleted. The next try uses the default one.
      if (!(error instanceof NetworkFailure)) choice.addressId = undefined
      throw error
    }
  }
  const start = useLoaded(async () => {
    const [{ data: guide }, preview] = await Promise.all([QueryHscodeDatas2Api(), readAddress()])
    info.value = preview
    choice.reinforcement = { option: reinforceOptions(preview)[0]?.id, packages: [] }
    return { guide, isTooMuch: isTooMuch(preview, appConfig.currency) }
  })

  /** A refused choice goes back to what it was. */
  const change = waiting(async (wanted: Partial<Pick<typeof choice, 'points' | 'coupon'>>) => {
    const { points, coupon } = choice
    Object.assign(choice, wanted)
    try {
      await price()
    } catch (error) {
      Object.assign(choice, { points, coupon })
      throw error
    }
  })

  /** What the member must agree to before using the line. */
  async function isAgreed(): Promise<boolean> {
    const { ExpressTips = '', IsCanExpressContinue } = info.value ?? {}
    const notice = lineNotice(choice.lineId, lines.value, ExpressTips)
    if (!notice) return true
    if (notice === 'disclaimer') return $toastUtils.notice(i18n.v2.mailMethod6, i18n.v2.mailMethod5)
    const isGoingOn = await $toastUtils.questionAsync(ExpressTips, i18n.itips, i18n.iconfirm)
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

  const payment = useMailingPayment({ info, isPricing: () => isPricing, price, fields })

  return reactive({
    packages,
    start,
    step,
    info,
    choice,
    coupons,
    lines,
    line,
    payment,
    change,

    /**
     * Runs each time the member comes to the page: at first, back from the address book or the wallet, or after a
     * restart.
     */
    async look() {
      if (step.value === 2) await payment.look()
      else if (step.value === 0 && !(await payment.leaveIfPaid())) await start.load()
    },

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
  })
}
