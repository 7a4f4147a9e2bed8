import type { RechargeCampaign, RechargeTier, WalletInfo } from '@/api/wallet'
import { i18n, joined } from '@/common/i18n'
import { amountOf, YEN } from '@/common/price'
import { listOf } from '@/common/reading'

/** Yen. */
export const LEAST_TOP_UP = 50

export const isEnough = (amount: number | string) => Number(amount) >= LEAST_TOP_UP

export interface TopUp {
  /** Yen. */
  amount: number
  /** The text about the bonus; empty when there is none. */
  bonus: string
}

interface PlainOption {
  money: number
  gifts?: number
  /** 0: no bonus. */
  less?: number
}

const units: Record<number, () => string> = { 1: () => YEN, 2: () => i18n.midou }

const bonusOf = (gift: number | undefined, unit: string, share = '') =>
  Number(gift) > 0 ? amountOf(joined(i18n.igive, `+${gift}${share}`, unit)) : ''

function plainTopUps(options: string): TopUp[] {
  try {
    return listOf(JSON.parse(options) as PlainOption[]).map(({ money, gifts, less }) => ({
      amount: money,
      bonus: less === 0 ? '' : bonusOf(gifts, YEN),
    }))
  } catch {
    return []
  }
}

/** The bonus is a sum, or a share of the top-up. */
function campaignTopUps({ ruleType, type, priceRule }: RechargeCampaign): TopUp[] {
  const unit = units[type]?.() ?? ''
  const gifts: Record<number, (tier: RechargeTier) => string> = {
    1: ({ fixed }) => bonusOf(fixed, unit),
    2: ({ prortion }) => bonusOf(prortion, unit, '%'),
  }
  return listOf(priceRule?.rangeDetail).map(tier => ({
    amount: tier.minValue,
    bonus: gifts[ruleType]?.(tier) ?? '',
  }))
}

/** The amounts to choose from: those of a running campaign, or the usual ones. */
export function topUpsOf({ rechargeConfigResp, rechargeAmountOptionalList }: Partial<WalletInfo>): TopUp[] {
  const offered = rechargeConfigResp?.id
    ? campaignTopUps(rechargeConfigResp)
    : plainTopUps(rechargeAmountOptionalList ?? '')
  return offered.filter(({ amount }) => Number(amount))
}
