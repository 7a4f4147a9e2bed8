import type { RechargeCampaign } from '../../src/api/wallet'

/** A large top-up brings a bonus. */
export const campaign: RechargeCampaign & { id: number } = {
  id: 1,
  ruleType: 1,
  type: 1,
  priceRule: {
    rangeDetail: [
      { minValue: 5000, fixed: 0 },
      { minValue: 10_000, fixed: 100 },
      { minValue: 30_000, fixed: 450 },
      { minValue: 50_000, fixed: 1000 },
      { minValue: 100_000, fixed: 2500 },
    ],
  },
}

/** Yen on top of a payment into the balance. */
export const bonusFor = (yen: number) =>
  campaign.priceRule?.rangeDetail?.findLast(({ minValue }) => yen >= minValue)?.fixed ?? 0
