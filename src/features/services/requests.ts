/*
 * Turns the fees of the server and the member's choices into two parallel results: rows that show
 * the cost, and entries that order the service. Fees should pass through offeredFees first,
 * because the later functions compare numeric codes and take discountPrice as the price to charge.
 * Photos, splits and discards each have a pair of functions for rows and request, built on the
 * shared helpers feeRow, forPackage and byId.
 */
import { ServiceSourceKind } from '@/api/codes'
import type { ServiceFee, ServiceRequestEntry } from '@/api/serviceFee'
import { joined } from '@/common/i18n'
import { withCodes } from '@/common/reading'
import type { DetailRow } from '@/shared/orders/detailRows'
import { chosenServices, type FilledService, type ServedProduct } from '@/shared/services/services'
import type { ServiceGoods } from './serviceCards'
import { words } from './words'

/**
 * These codes are compared strictly, so a text such as "1" matches only after withCodes has run in
 * offeredFees.
 */
const OFFERED = 1
/**
 * Belongs to the field mode, whereas the equal number below belongs to wmsType; the two can't
 * stand in for each other.
 */
const WHOLE_PACKAGE = 2
const UNPACKED = 2
const PACKED = 1

/** The services that can be ordered now, with the price that is charged. */
export const offeredFees = (fees: ServiceFee[]): ServiceFee[] =>
  fees
    .map(fee => withCodes(fee, 'mode', 'wmsType', 'enabled'))
    .filter(({ enabled }) => enabled === OFFERED)
    .map(fee => ({ ...fee, discountPrice: fee.discountPrice || fee.price || 0 }))

export const servedGoods = (goods: ServiceGoods[]): ServedProduct[] =>
  goods.map(({ id, title, price, count, img }) => ({
    id,
    image: img,
    name: title,
    price: price ?? 0,
    quantity: count,
  }))

/**
 * The number is left empty for photos of single goods, while a split passes the number of the
 * package being divided.
 */
const byId = (goods: ServedProduct[], sourceSn = '') => goods.map(({ id }) => ({ sourceId: id, sourceSn }))

const forPackage = ({ id }: ServiceFee, sourceSn: string): ServiceRequestEntry => ({
  serviceFeeId: id,
  source: ServiceSourceKind.package,
  sources: [{ sourceId: '', sourceSn }],
})

/**
 * Reads only discountPrice, where offeredFees has put the regular price if there is no discount. A
 * price of 100 for 2 goods gives 200; a fee without the field counts as 0.
 */
const feeRow = (label: string, count: number, { discountPrice = 0 }: ServiceFee): DetailRow => ({
  label: joined(label, `x${count}`),
  value: discountPrice * count,
  isYen: true,
})

// ── Photos

/** Three services: for the whole package, and for single goods packed or unpacked. */
export function photoFees(fees: ServiceFee[]) {
  // When several fees fit, the last one wins. A fee with any mode other than the whole package
  // counts as one for single goods.
  const single = (wmsType: number) =>
    fees.findLast(fee => fee.mode !== WHOLE_PACKAGE && fee.wmsType === wmsType)
  // Unpacked comes first, and a missing fee is dropped rather than left as a gap. The position
  // therefore doesn't tell the type: with only a packed fee, that one is at index 0.
  return {
    whole: fees.findLast(({ mode }) => mode === WHOLE_PACKAGE),
    singles: [single(UNPACKED), single(PACKED)].filter(fee => fee !== undefined),
  }
}

/**
 * Keeps the same order as photoRequest: the whole package first, then the chosen services, each
 * multiplied by the number of its goods.
 */
export const photoRows = (whole: ServiceFee | undefined, singles: FilledService[]): DetailRow[] => [
  ...(whole ? [feeRow(whole.name, 1, whole)] : []),
  ...chosenServices(singles).map(service => feeRow(service.name, service.proList.length, service)),
]

/**
 * The entry for the whole package also carries an empty splitServiceFeeSources, which the entries
 * for single goods do without.
 */
export const photoRequest = (
  sn: string,
  whole: ServiceFee | undefined,
  singles: FilledService[],
): ServiceRequestEntry[] => [
  ...(whole ? [{ ...forPackage(whole, sn), splitServiceFeeSources: [] }] : []),
  ...chosenServices(singles).map(({ id, proList }) => ({
    serviceFeeId: id,
    source: ServiceSourceKind.order,
    sources: byId(proList),
  })),
]

// ── Split

/** Every new package has the same price, also the first. Empty ones cost nothing. */
export function splitRows(fee: ServiceFee, packages: ServedProduct[][]): DetailRow[] {
  // Counts packages that hold goods: [[a], [], [b, c]] gives 2, hence one base fee and one extra
  // fee.
  const filled = packages.filter(goods => goods.length).length
  return [
    ...(filled ? [feeRow(words.baseSplitFee, 1, fee)] : []),
    ...(filled > 1 ? [feeRow(words.extraSplitFee, filled - 1, fee)] : []),
  ]
}

/**
 * Compares ids, not objects, so copies of the goods are recognised too. Goods that share an id all
 * count as assigned once one of them is packed.
 */
export const unassigned = (goods: ServedProduct[], packages: ServedProduct[][]): ServedProduct[] =>
  goods.filter(({ id }) => !packages.flat().some(packed => packed.id === id))

/**
 * One entry covers the whole split. Its sources stay empty because the goods are listed per new
 * package, in the order of the packages, each with the number of the old package.
 */
export const splitRequest = (
  { id }: ServiceFee,
  sn: string,
  packages: ServedProduct[][],
): ServiceRequestEntry[] => [
  {
    serviceFeeId: id,
    source: ServiceSourceKind.package,
    sources: [],
    splitServiceFeeSources: packages.map(goods => ({ splitPackage: byId(goods, sn) })),
  },
]

// ── Discard

export const discardRows = (fee: ServiceFee): DetailRow[] => [feeRow(words.packageDiscard, 1, fee)]
export const discardRequest = (fee: ServiceFee, sn: string): ServiceRequestEntry[] => [forPackage(fee, sn)]
