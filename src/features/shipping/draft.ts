import type { PackageRef } from '@/api/delivery'
import type { Id } from '@/api/wrapper'
import { appConfig } from '@/request/config'
import { type PackageGroup, packageRef } from './packages'

/** The packages that will be sent together, and their address. */
export interface ConsolidationDraft {
  saleOrderSns: PackageRef[]
  list: PackageGroup[]
  aId: Id
}

export const draftOf = (list: PackageGroup[], aId: Id): ConsolidationDraft => ({
  saleOrderSns: list.map(packageRef),
  list,
  aId,
})

/** The draft in storage. Older pages save another kind of list under the same name, which is ignored. */
export function readDraft(): ConsolidationDraft | undefined {
  const draft = appConfig.mineWrapPro as Partial<ConsolidationDraft> | ''
  return draft && draft.saleOrderSns?.length && draft.list ? (draft as ConsolidationDraft) : undefined
}
