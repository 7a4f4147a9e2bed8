import type { PayWay } from '@/api/pay'
import { i18n } from '@/common/i18n'
import { amountOf } from '@/common/price'
import type { Names } from './useNames'

/** One fact of an order. */
export interface DetailRow {
  label: string
  value: string | number
  /** Of a value that isn't in the member's language. */
  lang?: string
  unit?: string
  /** The value is a sum in yen. */
  isYen?: boolean
  /** Explains the label. */
  note?: string
  /** The value in another currency. */
  about?: string
  /** A line under the row. */
  below?: string
  /** What a tap on the value does with it. */
  copy?: () => unknown
}

/** What the server leaves out counts as nothing. */
export const orZero = (value: number | string | undefined | null) => value || '0'

/** A sum in yen, or something else that is counted. */
export const amountRow = (label: string, value?: number | string | null, unit?: string): DetailRow => ({
  label,
  value: orZero(value),
  ...(unit ? { unit } : { isYen: true }),
})

/** How an order or a delivery was paid. */
export interface PaidRecord {
  way?: PayWay
  secondPaidWay?: PayWay
  /** Yen paid from the balance, and by the second way. */
  combinationBalance?: number | string
  combinationThirdPaidAmountJPY?: number | string
  /** What the second way took, in its currency. */
  settlementAmount?: string
  paymentSerialNumber?: string
  paidTime?: string
}

export function paymentRows(paid: PaidRecord, { nameOf }: Pick<Names, 'nameOf'>): DetailRow[] {
  const { v2 } = i18n
  const parts: DetailRow[] = [
    { label: v2.orderDetails53, value: paid.combinationBalance ?? '', isYen: true },
    {
      label: nameOf(paid.secondPaidWay) || '-',
      value: paid.combinationThirdPaidAmountJPY ?? '',
      isYen: true,
      about: paid.settlementAmount && `${i18n.iabout} ${amountOf(paid.settlementAmount)}`,
    },
  ]
  return [
    { label: v2.orderDetails16, value: nameOf(paid.way) || '-' },
    ...(paid.way === 'combination' ? parts : []),
    { label: v2.orderDetails17, value: paid.paymentSerialNumber || '-' },
    { label: v2.orderDetails18, value: paid.paidTime || '-' },
  ]
}

/** What was paid from outside, in its currency. The balance is in yen, so it needs no other currency. */
export function paidAbroad(
  paid: Pick<PaidRecord, 'way' | 'paymentSerialNumber'> & {
    thirdPaidCurrency?: string
    thirdPaidAmount?: number | string
  },
): string {
  const { way, paymentSerialNumber, thirdPaidCurrency, thirdPaidAmount } = paid
  const isTold = paymentSerialNumber && thirdPaidCurrency && thirdPaidAmount
  return isTold && way !== 'balance' && way !== 'combination' ? `${thirdPaidCurrency} ${thirdPaidAmount}` : ''
}
