import { OrderStatus } from '../../src/api/codes'
import { sum } from '../numbers'
import type { Moving } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import { type Order, ordersInPackage } from './rules'

/** Orders that were bought together, and later lie in the warehouse as one parcel. */
export interface Package extends Moving<
  'package',
  typeof OrderStatus.buying | typeof OrderStatus.warehoused | typeof OrderStatus.sent
> {
  id: number
  /** Known once it was weighed: kilograms and centimetres. */
  size?: { weight: number; sizeWeight: number; length: number; width: number; height: number }
  /** Holds goods that not every way of shipping takes. */
  isSpecial: boolean
  /** Yen that the warehouse paid to a carrier on arrival. */
  additionalFee: number
  photos: string[]
}

/**
 * Goods that are being bought keep one status as a package. What is shown is the status of the slowest order in it.
 */
export const stageOf = (state: State, { sn, status }: Package): OrderStatus =>
  status === OrderStatus.buying
    ? (Math.min(...ordersInPackage(state, sn).map(order => order.status)) as OrderStatus)
    : status

const freeDays = 30
const yenPerDay = 50

/** The free days that are left in the warehouse, the days beyond them, and yen for those. */
export function storageOf(pack: Package) {
  const stored = pack.log.find(({ status }) => status === OrderStatus.warehoused)?.at ?? Date.now()
  const left = freeDays - Math.floor((Date.now() - stored) / days)
  const storageDay = Math.max(0, -left)
  return { freeStorageDays: Math.max(0, left), storageDay, storageFee: storageDay * yenPerDay }
}

/** Grams of one order; goods of a kind weigh the same. */
export const gramsOf = ({ product, count }: Pick<Order, 'product' | 'count'>) =>
  (250 + ((parseInt(String(product.id)) || 0) % 7) * 150) * count

const round = (number: number) => Math.round(number * 100) / 100

/** Kilograms that a parcel of this size counts as, whatever it weighs; its sides are in centimetres. */
export const sizeWeightOf = (length: number, width: number, height: number) =>
  round((length * width * height) / 5000)

/** Weight and size of these orders, packed together. */
export function weigh(orders: Order[]): Package['size'] {
  const weight = round(sum(orders.map(gramsOf)) / 1000 + 0.1)
  const [length, width, height] = [30, 20, Math.ceil(weight * 6) + 4]
  return { weight, sizeWeight: sizeWeightOf(length, width, height), length, width, height }
}
