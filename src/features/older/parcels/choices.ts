import type { ExpressPreview } from '@/api/legacy/delivery'
import type { PayCouponEntry } from '@/api/legacy/payment'
import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'

/** For single packages, which the member ticks. */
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

/** At most one way is ticked. Packages can only be ticked for the way that is for single packages. */
export interface Reinforcement {
  option?: number
  packages: string[]
}

export const tickOption = ({ option }: Reinforcement, tapped: number): Reinforcement => ({
  option: option === tapped ? undefined : tapped,
  packages: [],
})

/** Ticking a package also ticks that way. Without any package it isn't ticked. */
export const tickPackages = (packages: string[]): Reinforcement => ({
  option: packages.length ? SINGLE : undefined,
  packages,
})

export const tickPackage = ({ packages }: Reinforcement, tapped: string) =>
  tickPackages(
    packages.includes(tapped) ? packages.filter(number => number !== tapped) : [...packages, tapped],
  )

/** Where several ways can be ticked, single packages too. */
export interface Reinforcements {
  options: number[]
  packages: string[]
}

const without = (options: number[], removed: number) => options.filter(option => option !== removed)

export function tickMore({ options, packages }: Reinforcements, tapped: number): Reinforcements {
  const ticked = options.includes(tapped) ? without(options, tapped) : [...options, tapped]
  return { options: ticked, packages: ticked.includes(SINGLE) ? packages : [] }
}

/** As with a single way, the packages decide whether theirs is ticked. The others stay. */
export const tickTheirPackages = ({ options }: Reinforcements, packages: string[]): Reinforcements => ({
  options: [...without(options, SINGLE), ...(packages.length ? [SINGLE] : [])],
  packages,
})

const AIR_SPECIAL = 6
const MANY = 99

/** What the member must agree to before using a line: the server's text, or the general one. */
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

/** One line there has limits for weight, value and number of goods. */
export const isTooMuch = (info: Partial<ExpressPreview>, area: unknown) =>
  Number(area) === MAINLAND &&
  Boolean(info.AddressID && districtOf(info.Address)) &&
  (Number(info.Weight) > 6 || Number(info.ProductCount) > 15 || Number(info.TotalCommodityMoney) > 30_000)

export const lacksDistrict = (info: Partial<ExpressPreview>, area: unknown) =>
  Number(area) === MAINLAND && !districtOf(info.Address)

/** The chosen coupon in its group. The server wants all groups, also the empty ones. */
export function couponText(coupons: PayCouponEntry[], chosen: Id | undefined): string {
  const groups: Record<string, string> = {}
  for (const { ToUse, ID } of coupons) groups[ToUse] = ID === chosen ? String(ID) : (groups[ToUse] ?? '')
  return JSON.stringify(Object.entries(groups).map(([Type, couponstr]) => ({ Type, couponstr })))
}
