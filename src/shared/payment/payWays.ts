import { PayType } from '@/api/codes'
import type { DictEntry } from '@/api/dictBiz'
import type { PayWay } from '@/api/pay'
import type { SmallPayConfig } from '@/api/wallet'
import { calculator } from '@/common/math'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

/** A way to pay, as the member sees it. */
export interface PayWayEntry {
  keyValue: PayWay
  value: string
  image: string
  remark: string
  /** Yen; only what costs more can be paid this way. */
  minimum: number
}

/** The ways that are open now, in the order of the dictionary. One that can't be read is left out, the others stay. */
export const describeWays = (dictionary: DictEntry[] | null, open: PayWay[]): PayWayEntry[] =>
  listOf(dictionary).flatMap(entry => {
    const keyValue = entry.keyValue as PayWay
    if (!open.includes(keyValue)) return []
    try {
      const { image = '', remark = '', minimum } = JSON.parse(entry.remark) as Partial<PayWayEntry>
      const value = appConfig.showResult(entry, 'value')
      return [{ keyValue, value, image, remark, minimum: Number(minimum) || 0 }]
    } catch {
      return []
    }
  })

export interface Bill {
  /** The number of the payment, where the page knows it beforehand; empty for a top-up. */
  sn?: string
  /** Yen. */
  price: number
  payType: PayType
  /** Whether the balance may pay a part. */
  canCombine?: boolean
  /** Ways that need a minimum price. */
  minimumFor?: 'all' | 'all but balance' | 'none'
}

/** What the member can pay with. Missing when the balance can't be used. */
export interface Purse {
  /** Yen. */
  balance: number
  /** The part of the balance that can be spent. */
  availableBalance: number
  smallPay: SmallPayConfig
}

export interface PayWayOffer {
  now: PayWayEntry[]
  /** What can pay the rest when the balance pays a part. */
  second: PayWayEntry[]
  /** Payment without a password, while the member has not switched it on. */
  notEnabled?: PayWayEntry
}

/** Yen; cards take no less. */
const LEAST_FOR_CARDS = 50

/** Which of the open ways suit what is paid for and what the member has. */
export function offerPayWays(
  open: PayWayEntry[],
  { price, payType, canCombine = true, minimumFor = 'all' }: Bill,
  purse?: Purse,
): PayWayOffer {
  const isTopUp = payType === PayType.recharge
  const isExempt = ({ keyValue }: PayWayEntry) =>
    minimumFor === 'none' || (minimumFor === 'all but balance' && keyValue === 'balance')
  const suiting = open.filter(way => isExempt(way) || price > way.minimum)

  const { availableBalance = 0, balance = 0, smallPay } = purse ?? {}
  const rest = calculator(price).subtract(availableBalance)
  const isSecond: Partial<Record<PayWay, boolean>> = {
    balance: false,
    combination: false,
    small_amount_no_pwd: false,
    credit_card: rest.greaterThan(LEAST_FOR_CARDS),
  }
  const second = purse && !isTopUp ? suiting.filter(({ keyValue }) => isSecond[keyValue] ?? true) : []

  const isOffered: Partial<Record<PayWay, boolean>> = {
    balance: !isTopUp && !(purse && payType === PayType.sellerMessage && price > availableBalance),
    combination: canCombine && second.length > 0 && availableBalance > 0 && availableBalance < price,
    small_amount_no_pwd:
      !smallPay || (smallPay.enabled && price <= Number(smallPay.singleLimit) && price <= balance),
  }
  return {
    now: suiting.filter(({ keyValue }) => isOffered[keyValue] ?? true),
    second,
    notEnabled: smallPay?.enabled
      ? undefined
      : purse && suiting.find(({ keyValue }) => keyValue === 'small_amount_no_pwd'),
  }
}
