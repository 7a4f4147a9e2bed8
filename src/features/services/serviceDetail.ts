/*
 * Derives what the detail page of a service order shows: its state, the package and the fee rows.
 * The sources of the order feed both packageOf and feeRows; feeRows picks a function by the type
 * of service, appends the total and formats all amounts in one currency. Amounts and weights are
 * added with the calculator and become text only at the end.
 */
import { ServiceFeeType, ServiceSourceKind } from '@/api/codes'
import type { ServiceOrderDetail, ServiceOrderSource } from '@/api/serviceFee'
import { calculator } from '@/common/math'
import { amountOf, inYen, YEN } from '@/common/price'
import { listOf } from '@/common/reading'
import { pictureList } from '@/components/pictureList'
import { appConfig } from '@/request/config'
import type { DetailRow } from '@/shared/orders/detailRows'
import { isDone } from './serviceCards'
import { words } from './words'

/**
 * Any field may be missing, and the functions below have to cope: an empty order reads as unpaid
 * and has a single row, a total of 0.
 */
export type Detail = Partial<ServiceOrderDetail>

export const sourcesOf = ({ serviceFeeOrdeSourceInfoList }: Detail): ServiceOrderSource[] =>
  listOf(serviceFeeOrdeSourceInfoList)

/**
 * Accepts a missing source, so an order without sources gives an empty list of goods.
 */
const goodsOf = (source: ServiceOrderSource | undefined) => listOf(source?.saleOrderProductList)

/**
 * Missing amounts count as 0. The start value is itself a result of add, so an empty list also
 * returns something that has div and toFixed.
 */
const sum = (amounts: (number | string | undefined)[]) =>
  amounts.reduce((total, amount) => calculator(total).add(amount || 0), calculator(0).add(0))

/**
 * The order of the checks matters: a completed service is shown as done even if payStatus is 0.
 * Without completion, any payStatus other than 1, or none, reads as unpaid.
 */
export function statusOf(order: Detail) {
  if (isDone(order)) return { title: words.done, text: words.doneHint }
  if (Number(order.payStatus) === 1) return { title: words.open, text: words.openHint }
  return { title: words.unpaid, text: words.unpaidHint }
}

/** The package, from the first entry of the order. Weights are in grams. */
export function packageOf(order: Detail) {
  const [source] = sourcesOf(order)
  const goods = goodsOf(source)
  // The number on the first goods goes before that of the source. Weight is divided by 1000, so
  // 500 and 1250 give "1.75"; sizeWeight is only rounded, so 120.4 and 80.3 give "201". A goods'
  // single picture takes precedence over its list.
  return {
    sn: goods[0]?.saleOrderSn || source?.sourceSn || '',
    weight: sum(goods.map(({ weight }) => weight))
      .div(1000)
      .toFixed(2),
    sizeWeight: sum(goods.map(({ sizeWeight }) => sizeWeight)).toFixed(0),
    pictures: goods.flatMap(({ pic, pictures }) => (pic ? [pic] : pictureList(pictures))),
  }
}

type Fee = [label: string, amount: ReturnType<typeof sum>]

/** One row for each ordered service, with all goods that got it. */
function photoFees(sources: ServiceOrderSource[]): Fee[] {
  const booked = sources.flatMap(goodsOf).flatMap(goods => listOf(goods.saleOrderProductServiceFees))
  const groups = new Map<string, typeof booked>()
  for (const service of booked) {
    // Services of one type but different wmsType get separate rows. The blank keeps the pairs "1
    // 12" and "11 2" apart.
    const key = `${service.serviceType} ${service.wmsType}`
    groups.set(key, [...(groups.get(key) ?? []), service])
  }
  // A group is created with its first service, so group[0] exists, and it names the whole row. The
  // Map keeps the order in which the groups first appeared.
  return [...groups.values()].map(group => [
    `${appConfig.showResult(group[0]!, 'serviceName')} x${group.length}`,
    sum(group.map(({ servicePrice }) => servicePrice)),
  ])
}

/**
 * The first source carries the base fee and the rest carry the extra fees. Prices of 500, 300 and
 * 300 give a base row of 500 and an extra row "x2" of 600.
 */
function splitFees([base, ...further]: ServiceOrderSource[]): Fee[] {
  const extra: Fee = [`${words.extraSplitFee} x${further.length}`, sum(further.map(({ price }) => price))]
  return [[`${words.baseSplitFee} x1`, sum([base?.price])], ...(further.length ? [extra] : [])]
}

/**
 * Only the first source is read. Its price is taken as it is, not multiplied by the count in the
 * label.
 */
function discardFees([source]: ServiceOrderSource[]): Fee[] {
  const isPackage = Number(source?.source) === ServiceSourceKind.package
  const label = isPackage ? words.packageDiscard : words.goodsDiscard
  return [[`${label} x${isPackage ? 1 : goodsOf(source).length}`, sum([source?.price])]]
}

export function feeRows(order: Detail): DetailRow[] {
  const sources = sourcesOf(order)
  // The cast only satisfies the index type. Other service types, or none, find no entry here and
  // fall through to photoFees.
  const feesOf = { [ServiceFeeType.split]: splitFees, [ServiceFeeType.discard]: discardFees }[
    order.serviceFeeType as 9 | 10
  ]
  // Without sources there is no row to build, and only the total remains.
  const fees = sources.length ? (feesOf ?? photoFees)(sources) : []
  // The currency of the third-party payment goes first, then that of the balance; yen applies when
  // neither is given.
  const currency = order.thirdPaidCurrency || order.balancePaidCurrency || YEN
  // The total is the order's own totalPrice, not the sum of the rows above it. It joins the list
  // before the mapping so that it gets the same currency format: two decimals, except for yen.
  return [...fees, [words.total, sum([order.totalPrice])] satisfies Fee].map(([label, amount]) => ({
    label,
    value: currency === YEN ? inYen(amount.toFixed()) : amountOf(`${currency} ${amount.toFixed(2)}`),
  }))
}

/** The name of a way to pay by its number. One without a name is shown as it came. */
export const payWayName = (way: number | undefined | null): string =>
  [words.unknownWay, words.weChat, words.aliPay, words.balance, words.otherWay][way ?? 0] ?? String(way)
