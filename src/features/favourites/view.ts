import type { Id } from '@/api/wrapper'

export type Tab = 'products' | 'sellers' | 'footprints'

/** What the page shows of a member's favourites. */
export interface View {
  tab: Tab
  /** By time, the oldest first. */
  isAsc: boolean
  /** Empty for all sites. */
  siteId: Id
  isEditing: boolean
  /** The ids of the rows that are ticked to be deleted. */
  ticked: readonly number[]
}

export const firstView: View = { tab: 'products', isAsc: false, siteId: '', isEditing: false, ticked: [] }

type Change = Partial<Pick<View, 'tab' | 'isAsc' | 'siteId' | 'isEditing'>>

/**
 * Every change removes the ticks and ends editing, unless it starts editing. Another tab also resets site and order.
 */
export function changed(view: View, change: Change): View {
  const isOtherTab = change.tab !== undefined && change.tab !== view.tab
  const { isAsc, siteId } = isOtherTab ? firstView : view
  return { ...view, isAsc, siteId, isEditing: false, ticked: [], ...change }
}

/** Whether the rows must be loaded again. */
export const needsNewRows = (view: View, change: Change) =>
  change.isAsc !== undefined ||
  change.siteId !== undefined ||
  (change.tab !== undefined && change.tab !== view.tab)
