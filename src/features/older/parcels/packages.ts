import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

/** Goods in a package that the member has chosen to send home. */
export interface WrapProduct {
  /** Of the ordered product. */
  OrderProductID: Id
  ID: Id
  Picture: string
  Name: string
  PriceShow: string
}

export interface WrapPackage {
  PackageNo: string
  SiteLogo?: string
  /** Kilograms. */
  Weight?: number | string
  VolumeWeight?: number | string
  OrderProducts?: WrapProduct[] | null
  Picture?: string
  Name?: string
}

/** The packages that were chosen. Newer pages save another kind of record under the same name, which is ignored. */
export function storedPackages(): WrapPackage[] {
  const stored = appConfig.mineWrapPro
  return Array.isArray(stored) ? listOf(stored as WrapPackage[]).filter(({ PackageNo }) => PackageNo) : []
}

export const productsOf = (packages: WrapPackage[]) =>
  packages.flatMap(({ OrderProducts }) => listOf(OrderProducts))

export const numbersOf = (packages: WrapPackage[]) => packages.map(({ PackageNo }) => PackageNo).join()
