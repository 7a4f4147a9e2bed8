import type { ExpressPreview } from '@/api/legacy/delivery'
import type { PayCouponEntry } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'

/** Made for single packages, which the member ticks. */
export const SINGLE = 3

/** A way to reinforce the parcel. */
export interface ReinforceOption {
  id: number
  title: string
  content: string[]
  tip: string[]
}

/** The ways that a preview offers. The second and third come together. */
export function reinforceOptions(info: Partial<ExpressPreview>): ReinforceOption[] {
  const of = (id: number, title?: string, content?: string[], tip?: string[]) => ({
    id,
    title: title ?? '',
    content: listOf(content),
    tip: listOf(tip),
  })
  return [
    of(1, info.InFeeTitle, info.InFeeTip2, info.InFeeTip1),
    ...(info.IsShowReinforcement === 1
      ? [
          of(2, info.OutFeeTitle, info.OutFeeTip2, info.OutFeeTip1),
          of(SINGLE, info.SingleFeeTitle, info.SingleFeeTip2, info.SingleFeeTip1),
        ]
      : []),
  ].filter(({ title }) => title)
}

/** At most one way is ticked, and packages only with the way that is made for them. */
export interface Reinforcement {
  option?: number
  packages: string[]
}

export const tickOption = ({ option }: Reinforcement, tapped: number): Reinforcement => ({
  option: option === tapped ? undefined : tapped,
  packages: [],
})

/** Ticked packages bring their way with them; without any it goes. */
export const tickPackages = (packages: string[]): Reinforcement => ({
  option: packages.length ? SINGLE : undefined,
  packages,
})

export const tickPackage = ({ packages }: Reinforcement, tapped: string) =>
  tickPackages(
    packages.includes(tapped) ? packages.filter(number => number !== tapped) : [...packages, tapped],
  )

const AIR_SPECIAL = 6
const MANY = 99

/** What the member has to agree to before he goes on with a line: what the server says of it, or the common words. */
export function lineNotice(
  line: number,
  lines: { ID: number }[],
  tips = '',
): 'tips' | 'disclaimer' | undefined {
  if (line === AIR_SPECIAL && tips) return 'tips'
  return line < (lines[3]?.ID ?? MANY) ? 'disclaimer' : undefined
}

const MAINLAND = 9

/** The fourth word of an address in mainland China. */
export const districtOf = (address = '') => {
  const words = address.split(' ')
  return words.length > 4 ? words[3]! : ''
}

/** One line there takes neither heavy nor dear parcels, nor many goods. */
export const isTooMuch = (info: Partial<ExpressPreview>, area: unknown) =>
  Number(area) === MAINLAND &&
  Boolean(info.AddressID && districtOf(info.Address)) &&
  (Number(info.Weight) > 6 || Number(info.ProductCount) > 15 || Number(info.TotalCommodityMoney) > 30_000)

export const lacksDistrict = (info: Partial<ExpressPreview>, area: unknown) =>
  Number(area) === MAINLAND && !districtOf(info.Address)

/** The chosen coupon in its group, as the server wants it: every group is named. */
export function couponText(coupons: PayCouponEntry[], chosen: Id | undefined): string {
  const groups: Record<string, string> = {}
  for (const { ToUse, ID } of coupons) groups[ToUse] = ID === chosen ? String(ID) : (groups[ToUse] ?? '')
  return JSON.stringify(Object.entries(groups).map(([Type, couponstr]) => ({ Type, couponstr })))
}
