import type { ConsolidationServiceOptions, DeliveryRequest } from '@/api/delivery'
import { type PackageGroup, packageRef } from './packages'

/** What is done to a parcel. It is made stronger as a whole, or some of its packages are. */
export interface ServiceChoice {
  currentId?: number
  /** The packages that an option for single ones is for. */
  chooseProList: Record<number, PackageGroup[]>
  KeepOutPackageId?: number
  RequestBoxId?: number
}

/** Packing needs no decision: the first way of each kind is taken. */
export const firstChoice = (offered: ConsolidationServiceOptions): ServiceChoice => ({
  chooseProList: {},
  KeepOutPackageId: offered.serviceFeeFirmSimilarKeepOutPackage[0]?.id,
  RequestBoxId: offered.serviceFeeFirmSimilarRequestBox[0]?.id,
})

/** A package is made stronger in one way only. */
export const candidatesFor = (id: number, { chooseProList }: ServiceChoice, packages: PackageGroup[]) => {
  const others = Object.entries(chooseProList).flatMap(([other, list]) => (Number(other) === id ? [] : list))
  return packages.filter(({ packSn }) => !others.some(taken => taken.packSn === packSn))
}

type ServiceInfos = DeliveryRequest['serviceFeeInfos']

/** What the server is told, or nothing as long as the parcel isn't made stronger in any way. */
export function serviceFeeInfos(
  { serviceFeeFirmSimilar }: ConsolidationServiceOptions,
  { currentId, chooseProList, KeepOutPackageId, RequestBoxId }: ServiceChoice,
): ServiceInfos | undefined {
  const whole = (ids: (number | undefined)[]): ServiceInfos =>
    ids.flatMap(id => (id === undefined ? [] : { serviceFeeId: id, detailIds: [] }))
  const single = serviceFeeFirmSimilar.map(({ id }) => ({
    serviceFeeId: id,
    detailIds: (chooseProList[id] ?? []).map(packageRef),
  }))
  const isSingle = single.some(({ detailIds }) => detailIds.length)
  if (currentId === undefined && !isSingle) return
  return [...(isSingle ? single : whole([currentId])), ...whole([KeepOutPackageId, RequestBoxId])]
}
