/*
 * Turns what a member asks for into a service order with a payment of its own. Each entry is first
 * resolved to sources, which checks the owner and the state of packages; sources already covered
 * by an unpaid goods order are dropped, and the rest are checked against paid services. Only after
 * these checks are older unpaid requests closed, a payment opened and the order added, so a
 * refused request leaves the existing ones as they were.
 */
import { OrderStatus, PayType, ServiceFeeType, ServiceSourceKind } from '../../src/api/codes'
import type { ServiceFee, ServiceRequestEntry, ServiceSource } from '../../src/api/serviceFee'
import { Refusal } from '../frame'
import { newNumber } from '../numbers'
import { canBeServed, type Order, ordersInPackage } from '../orders/rules'
import { isPaid, openPayment } from '../payments/rules'
import type { State } from '../state'
import { services } from './catalogue'
import {
  addServices,
  closeUnpaidServices,
  isAboutToGo,
  isPending,
  type ServedSource,
  type ServiceOrder,
} from './rules'

/**
 * Also the answer for an unknown service, for goods of another member and for a split that doesn't
 * match its package.
 */
const unknownGoods = new Refusal(['We can’t find these goods', '未找到该商品', 'この商品が見つかりません'])
const tooLate = new Refusal([
  'Nothing more can be done for these goods',
  '该商品已无法申请服务',
  'この商品にはサービスを申し込めません',
])
const undivided = new Refusal([
  'Please split the goods into at least two packages',
  '请至少分成两个包裹',
  '2つ以上の荷物に分けてください',
])
const alreadyOrdered = new Refusal([
  'This service is ordered already',
  '该服务已申请，请勿重复提交',
  'このサービスは申し込み済みです',
])

/** Ordered goods are named by their id, orders by their number. */
function findOrder(state: State, owner: number, { sourceId, sourceSn }: ServiceSource): Order {
  // An empty sourceId means that the order is looked up by number. Ids may arrive as text, hence
  // the conversion.
  const order = state.orders.find(
    ({ goodId, sn, owner: member }) =>
      member === owner && (sourceId ? goodId === Number(sourceId) : sn === sourceSn),
  )
  if (!order) throw unknownGoods
  return order
}

/** The orders in a package that a member has in the warehouse, or that is being bought. */
function contentsOf(state: State, owner: number, number: string, isBuying: boolean): number[] {
  const status = isBuying ? OrderStatus.buying : OrderStatus.warehoused
  const pack = state.packages.find(({ sn }) => sn === number)
  // A missing package fails here too, since its owner is undefined. This comes before the next
  // check, so another member's package is never reported as too late.
  if (pack?.owner !== owner || pack.status !== status) throw unknownGoods
  if (isAboutToGo(state, number)) throw tooLate
  return ordersInPackage(state, number).map(({ goodId }) => goodId)
}

function splitSource(state: State, owner: number, fee: ServiceFee, entry: ServiceRequestEntry): ServedSource {
  // New packages that were left empty are ignored and not charged: one item, nothing, and two
  // items make two packages.
  const packages = (entry.splitServiceFeeSources ?? [])
    .map(({ splitPackage }) => splitPackage)
    .filter(goods => goods.length)
  // The old package is named only on the goods themselves, so its number is read from the first of
  // them.
  const sn = packages[0]?.[0]?.sourceSn ?? ''
  const contents = contentsOf(state, owner, sn, false)
  const split = packages.map(goods => goods.map(({ sourceId }) => Number(sourceId)))
  // Every item must appear exactly once; a missing, repeated or foreign id makes the texts differ.
  // Both sides sort as text, so 9 and 10 give "10,9" on each. The sort works on copies, which
  // leaves the order within split and contents alone.
  if (split.flat().sort().join() !== contents.toSorted().join()) throw unknownGoods
  if (split.length < 2) throw undivided
  // Two new packages at 500 yen cost 1000. The record of the service divides this again by the
  // number of packages.
  const yen = fee.discountPrice! * split.length
  return { kind: ServiceSourceKind.package, sn, serviceFeeId: fee.id, yen, goods: [], contents, split }
}

/** What one entry of a request means: a service for each order, or one for the package. */
function sourcesOf(state: State, owner: number, entry: ServiceRequestEntry): ServedSource[] {
  const fee = services.find(({ id }) => id === Number(entry.serviceFeeId))
  if (!fee) throw unknownGoods
  // A split names its goods in splitServiceFeeSources instead of sources, so it leaves before
  // sources is read.
  if (fee.type === ServiceFeeType.split) return [splitSource(state, owner, fee, entry)]
  const kind = Number(entry.source) as ServiceSourceKind
  const base = { kind, serviceFeeId: fee.id, yen: fee.discountPrice! }
  // A whole package is charged once, whatever it holds. Its goods stay empty, which is how other
  // code tells it from a service for single orders; contents keeps the ids as they are now.
  if (kind !== ServiceSourceKind.order)
    return entry.sources.map(({ sourceSn: sn }) => {
      const contents = contentsOf(state, owner, sn, kind === ServiceSourceKind.purchaseOrder)
      return { ...base, sn, goods: [], contents }
    })
  return entry.sources.map(source => {
    const { sn, goodId } = findOrder(state, owner, source)
    return { ...base, sn, goods: [goodId] }
  })
}

/**
 * The same service for the same order or package number. The price and the goods aren't compared.
 */
const isSame = (one: ServedSource) => (other: ServedSource) =>
  other.serviceFeeId === one.serviceFeeId && other.sn === one.sn

/** Services that were ordered with the goods are part of their order, and will be paid with it. */
const isIncluded = (state: State, source: ServedSource) =>
  state.serviceOrders.some(
    ({ payment, sources }) =>
      sources.some(isSame(source)) &&
      !isPaid(state, payment) &&
      state.orders.some(order => order.payment === payment && order.sn === source.sn),
  )

/** An order for services, to be paid at once. No page leads to an unpaid one later, so a new request replaces it. */
export function requestServices(
  state: State,
  owner: number,
  entries: ServiceRequestEntry[],
): ServiceOrder | undefined {
  const asked = entries.flatMap(entry => sourcesOf(state, owner, entry))
  const sources = asked.filter(source => !isIncluded(state, source))
  // Everything asked for will be paid with the goods, so there is nothing to order and no payment
  // is opened.
  if (!sources.length) return
  // Only single orders are found here, as package sources have no goods. For those, contentsOf has
  // already checked the package.
  const served = state.orders.filter(({ goodId }) => sources.some(({ goods }) => goods.includes(goodId)))
  if (!served.every(order => canBeServed(state, order))) throw tooLate

  const isRelated = ({ sources: others }: ServiceOrder) => others.some(other => sources.some(isSame(other)))
  // This must come before the closing below, or a refused request would still cancel the member's
  // other unpaid ones.
  if (state.serviceOrders.some(service => isRelated(service) && isPending(state, service)))
    throw alreadyOrdered
  closeUnpaidServices(state, isRelated)

  // The order takes the type of its first source. That source exists, and sourcesOf has already
  // found its fee in the catalogue.
  const { type } = services.find(({ id }) => id === sources[0]!.serviceFeeId)!
  // One number serves as both the order's own and its payment's. Passing it on overrides the
  // number that addServices would draw.
  const sn = newNumber(state)
  openPayment(state, { sn, type: PayType.service, owner })
  return addServices(state, { sn, payment: sn, owner, type: type as ServiceFeeType, sources })
}
