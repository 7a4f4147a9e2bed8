import type { MemberAddress } from '../../src/api/address'
import type { Words } from '../texts'

/** A way to ship a parcel. */
export interface Line {
  id: number
  name: Words
  /** How long it takes. */
  tip: Words
  articleId: number
  /** Yen for the first half kilogram, and for each one that follows. */
  first: number
  next: number
  /** Yen for handling the parcel. */
  handling: number
  /** The member may declare the goods himself. */
  takesDeclaration: boolean
  mostKilograms: number
}

export const lines: Line[] = [
  {
    id: 1,
    name: ['Selvane-Air Express', 'selvane空运专线', 'Selvane 航空エクスプレス'],
    tip: ['5 to 9 days, with tracking', '5-9天送达，全程可追踪', '5〜9日でお届け、追跡あり'],
    articleId: 4540,
    first: 1450,
    next: 620,
    handling: 300,
    takesDeclaration: true,
    mostKilograms: 30,
  },
  {
    id: 2,
    name: ['EMS', 'EMS', 'EMS'],
    tip: ['3 to 6 days, with tracking', '3-6天送达，全程可追踪', '3〜6日でお届け、追跡あり'],
    articleId: 4541,
    first: 1900,
    next: 850,
    handling: 300,
    takesDeclaration: false,
    mostKilograms: 30,
  },
  {
    id: 3,
    name: ['Sea mail', '海运', '船便'],
    tip: ['2 to 3 months', '2-3个月送达', '2〜3か月でお届け'],
    articleId: 4540,
    first: 1100,
    next: 210,
    handling: 300,
    takesDeclaration: false,
    mostKilograms: 20,
  },
]

/** Countries that no line reaches at present. */
const closedCountries = ['Cyprus', '塞浦路斯', 'キプロス']

/** The lines that take a parcel of so many kilograms there. */
export const linesFor = (kilograms: number, { country }: Pick<MemberAddress, 'country'>) =>
  closedCountries.includes(country) ? [] : lines.filter(({ mostKilograms }) => kilograms <= mostKilograms)

/** Yen for so many kilograms. Every half kilogram that is begun counts. */
export function shippingFeeOf(lineId: number, kilograms: number): number {
  const { first, next } = lines.find(({ id }) => id === lineId) ?? lines[0]
  return first + Math.max(0, Math.ceil(kilograms * 2) - 1) * next
}
