import type { WalletInfo } from '@/api/wallet'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'

/** Yen. */
export const LEAST_TOP_UP = 50

export const isEnough = (amount: number | string) => Number(amount) >= LEAST_TOP_UP

export interface TopUp {
  /** Yen. */
  amount: number
  /** What the service gives on top, in words; empty when it gives nothing. */
  bonus: string
}

interface PlainOption {
  money: number
  gifts?: number
  /** 0: nothing is given. */
  less?: number
}

const yen = 'JPY'
const units: Record<number, () => string> = { 1: () => yen, 2: () => i18n.midou }

const bonusOf = (gift: number | undefined, unit: string) =>
  Number(gift) > 0 ? `${i18n.igive}+${gift}${unit}` : ''

function plainOptions(text: string): PlainOption[] {
  try {
    return listOf(JSON.parse(text) as PlainOption[])
  } catch {
    return []
  }
}

/** The amounts on offer: the tiers of a campaign while one runs, else the plain ones. */
export function topUpsOf({ rechargeConfigResp, rechargeAmountOptionalList }: Partial<WalletInfo>): TopUp[] {
  if (!rechargeConfigResp?.id)
    return plainOptions(rechargeAmountOptionalList ?? '').map(({ money, gifts, less }) => ({
      amount: money,
      bonus: less === 0 ? '' : bonusOf(gifts, yen),
    }))
  const { ruleType, type, priceRule } = rechargeConfigResp
  const unit = units[Number(type)]?.() ?? ''
  return listOf(priceRule?.rangeDetail).map(({ minValue, fixed, prortion }) => ({
    amount: minValue,
    bonus:
      Number(ruleType) === 1
        ? bonusOf(fixed, unit)
        : Number(ruleType) === 2
          ? bonusOf(prortion, `%${unit}`)
          : '',
  }))
}
