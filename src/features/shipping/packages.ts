import type { PackageRef } from '@/api/delivery'
import type { PackedOrder } from '@/api/order'
import type { Id } from '@/api/wrapper'
import { sumOf } from '@/common/math'

/** A package in the warehouse, with its orders. */
export interface PackageGroup {
  isCheck: boolean
  packSn: string
  packDate: string
  /** 1: holds goods that not every way of shipping takes. */
  specialProduct: Id
  list: PackedOrder[]
  /** Comes from the older list of packages, which the server numbers on its own. */
  isOld: boolean
  /** Kilograms. */
  weight: Id
  sizeWeight: Id
}

/** Every order repeats the data of its package. */
export function groupPackages(orders: PackedOrder[]): PackageGroup[] {
  const numbers = new Set(orders.map(({ packSn }) => packSn))
  return [...numbers].filter(Boolean).map(packSn => {
    const list = orders.filter(order => order.packSn === packSn)
    const { packDate, specialProduct, weight, sizeWeight } = list[0]!
    return {
      isCheck: false,
      packSn,
      packDate,
      specialProduct,
      list,
      isOld: false,
      weight: weight || 0,
      sizeWeight: sizeWeight || 0,
    }
  })
}

export const isSpecial = ({ specialProduct }: PackageGroup) => Number(specialProduct) === 1

export const packageRef = ({ packSn, isOld }: PackageGroup): PackageRef => ({
  detailNo: packSn,
  type: isOld ? 'OLD_PACKAGE_SN' : 'PACKAGE_SN',
})

/** Large light parcels are charged by their volume. */
const chargedWeight = ({ weight, sizeWeight }: PackageGroup) =>
  Number(weight) > Number(sizeWeight) ? weight : sizeWeight

/** The totals of the chosen packages, exact. Storage and weight belong to a package, so they count once. */
export function totalsOf(chosen: PackageGroup[]) {
  const orders = chosen.flatMap(({ list }) => list)
  const packages = chosen.map(({ list }) => list[0]!)
  return {
    orderNum: orders.length,
    orderProNum: sumOf(orders.map(({ count }) => count)),
    weightAll: sumOf(chosen.map(({ weight }) => weight)),
    weightAllSize: sumOf(chosen.map(chargedWeight)),
    payableAmount: sumOf(orders.map(order => order.payableAmount)),
    storageDay: sumOf(packages.map(({ storageDay }) => storageDay)),
    storageFee: sumOf(packages.map(({ storageFee }) => storageFee)),
    additionalFee: sumOf(packages.map(({ additionalFee }) => additionalFee)),
  }
}

/** Parcels up to this value are seldom held by the customs. */
const limits = { orders: 15, kilograms: 6, yen: 30_000 }

/** Whether the member must read a warning about such a parcel. */
export function needsNotice(chosen: PackageGroup[]): boolean {
  const { orderNum, weightAllSize, payableAmount } = totalsOf(chosen)
  return (
    chosen.some(isSpecial) ||
    orderNum > limits.orders ||
    Number(weightAllSize) > limits.kilograms ||
    Number(payableAmount) > limits.yen
  )
}
