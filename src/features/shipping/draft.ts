import type { PackageRef } from '@/api/delivery'
import type { Id } from '@/api/wrapper'
import { appConfig } from '@/request/config'
import { type PackageGroup, packageRef } from './packages'

/** The packages that are to leave together, and the address they go to. */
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

/** The draft that waits in storage. Older pages keep lists of another kind under the same name. */
export function readDraft(): ConsolidationDraft | undefined {
  const draft = appConfig.mineWrapPro as Partial<ConsolidationDraft> | ''
  return draft && draft.saleOrderSns?.length && draft.list ? (draft as ConsolidationDraft) : undefined
}
