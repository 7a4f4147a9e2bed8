import type { ShippingEstimate } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { areaNamed } from '../system/areas'
import { newNumber } from '../numbers'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import type { Delivery } from './rules'

/** A way to ship a parcel. */
interface Line {
  id: number
  name: Words
  carrier: Words
  /** How the carrier's numbers begin. */
  code: string
  time: Words
  note: Words
  articleId: number
  /** Yen for the first half kilogram, and for each one that follows. */
  first: number
  next: number
  /** Yen for handling the parcel. */
  handling: number
  /** The member may declare the goods themselves. */
  takesDeclaration: boolean
  mostKilograms: number
  /** Per cent off, for a while. */
  off?: number
  /** Is shown, and can't be chosen yet. */
  isPlanned?: boolean
}

const tracked: Words = ['With tracking', '全程可追踪', '追跡あり']

const lines: Line[] = [
  {
    id: 1,
    name: ['Selvane-Air Express', 'selvane空运专线', 'Selvane 航空エクスプレス'],
    carrier: ['Air courier', '国际空运快递', '国際航空宅配便'],
    code: 'AC',
    time: ['5 to 9 days', '5-9天', '5〜9日'],
    note: tracked,
    articleId: 4538,
    first: 1450,
    next: 620,
    handling: 300,
    takesDeclaration: true,
    mostKilograms: 30,
    off: 10,
  },
  {
    id: 2,
    name: ['EMS', 'EMS', 'EMS'],
    carrier: ['Japan Post EMS', '日本邮政 EMS', '日本郵便 EMS'],
    code: 'EM',
    time: ['3 to 6 days', '3-6天', '3〜6日'],
    note: tracked,
    articleId: 4540,
    first: 1900,
    next: 850,
    handling: 300,
    takesDeclaration: false,
    mostKilograms: 30,
  },
  {
    id: 3,
    name: ['Sea mail', '海运', '船便'],
    carrier: ['Japan Post sea mail', '日本邮政海运', '日本郵便 船便'],
    code: 'CD',
    time: ['2 to 3 months', '2-3个月', '2〜3か月'],
    note: ['Without tracking once it has left Japan', '离开日本后无法追踪', '日本を出た後は追跡できません'],
    articleId: 4539,
    first: 1100,
    next: 210,
    handling: 300,
    takesDeclaration: false,
    mostKilograms: 20,
  },
  {
    id: 4,
    name: ['Sea freight (large parcels)', '海运专线（大件）', '船便貨物（大型）'],
    carrier: ['Shipping company', '海运公司', '海運会社'],
    code: 'SF',
    time: ['5 to 8 weeks', '5-8周', '5〜8週間'],
    note: ['For furniture and instruments', '适合家具、乐器等大件', '家具や楽器などの大型荷物に'],
    articleId: 4542,
    first: 3000,
    next: 120,
    handling: 300,
    takesDeclaration: false,
    mostKilograms: 100,
    isPlanned: true,
  },
]

/** No line reaches Cyprus at present. */
const closedAreas = [4337]

/** Prices suit Australia, Europe and North America; Asia is nearer, South America farther. */
const nearAreas = [9, 4278, 4279, 4280, 4295, 4296, 4297, 4311, 4313, 4314, 4357, 4358, 4359, 4360]
const farAreas = [4294, 4316, 4353, 4354, 4355, 4356]
const distanceTo = (area: number) => (nearAreas.includes(area) ? 0.8 : farAreas.includes(area) ? 1.25 : 1)

/** The area of an address, which names its country in some language. */
export const areaOf = ({ address }: Pick<Delivery, 'address'>) => areaNamed(address.country) ?? 0

/** The lines that take a parcel of so many kilograms there. */
export const linesFor = (kilograms: number, area: number) =>
  closedAreas.includes(area)
    ? []
    : lines.filter(({ mostKilograms, isPlanned }) => kilograms <= mostKilograms && !isPlanned)

/** Weights are rounded up to half a kilogram. */
const halves = (kilograms: number) => Math.max(1, Math.ceil(Math.round(kilograms * 200) / 100))

const tens = (yen: number) => Math.round(yen / 10) * 10

export const lineOf = ({ lineId }: Pick<Delivery, 'lineId'>) => lines.find(({ id }) => id === lineId)!

/** The carrier of the line takes the parcel. */
export function handOver(state: State, delivery: Delivery) {
  const { carrier: company, code } = lineOf(delivery)
  const number = `${code}${newNumber(state).slice(-9)}JP`
  delivery.carrier = { company, number, seen: [] }
}

/** Yen for so many kilograms, before and after what is taken off now. */
export function shippingFees(lineId: number, kilograms: number, area: number) {
  const { first, next, off = 0 } = lines.find(({ id }) => id === lineId) ?? lines[0]
  const price = tens((first + (halves(kilograms) - 1) * next) * distanceTo(area))
  return { price, discountPrice: tens((price * (100 - off)) / 100) }
}

export const shippingFeeOf = (lineId: number, kilograms: number, area: number) =>
  shippingFees(lineId, kilograms, area).discountPrice

/** What every line would charge, without the handling fee. */
export const estimates = (kilograms: number, area: number, language: LanguageCode): ShippingEstimate[] =>
  (closedAreas.includes(area) ? [] : lines).map(line => ({
    name: wordsIn(language, line.name),
    ...shippingFees(line.id, kilograms, area),
    maxWeightText: kilograms > line.mostKilograms ? `≤ ${line.mostKilograms}kg` : '',
    weight: halves(kilograms) / 2,
    timeStr: wordsIn(language, line.time),
    introduce: wordsIn(language, line.note),
    enabled: !line.isPlanned && kilograms <= line.mostKilograms ? 1 : 0,
    maxServiceCharge: line.handling,
  }))
