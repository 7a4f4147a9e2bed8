import type { ConsolidationServiceOptions, DeliveryRequest } from '@/api/delivery'
import { type PackageGroup, packageRef } from './packages'

/** The services for a parcel. Either the whole parcel is reinforced, or some of its packages. */
export interface ServiceChoice {
  currentId?: number
  /** The chosen packages of an option for single packages. */
  chooseProList: Record<number, PackageGroup[]>
  KeepOutPackageId?: number
  RequestBoxId?: number
}

/** For packing there is no choice: the first way of each kind is taken. */
export const firstChoice = (offered: ConsolidationServiceOptions): ServiceChoice => ({
  chooseProList: {},
  KeepOutPackageId: offered.serviceFeeFirmSimilarKeepOutPackage[0]?.id,
  RequestBoxId: offered.serviceFeeFirmSimilarRequestBox[0]?.id,
})

/** A package is reinforced in one way only. */
export const candidatesFor = (id: number, { chooseProList }: ServiceChoice, packages: PackageGroup[]) => {
  const others = Object.entries(chooseProList).flatMap(([other, list]) => (Number(other) === id ? [] : list))
  return packages.filter(({ packSn }) => !others.some(taken => taken.packSn === packSn))
}

type ServiceInfos = DeliveryRequest['serviceFeeInfos']

/** The field for the server; nothing without any reinforcement. */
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
