import { expect, test } from 'vitest'
import { changed, firstView, needsNewRows, type View } from './view'

/** A member who sorts Mercari products by time and is about to delete two. */
const view: View = { tab: 'products', isAsc: true, siteId: 3, isEditing: true, ticked: [7, 8] }

/** Sort, site and editing after each change, and whether the list is loaded again. The ticks are always removed. */
test.each([
  [{ tab: 'products' }, true, 3, false, false],
  [{ tab: 'sellers' }, false, '', false, true],
  [{ isAsc: true }, true, 3, false, true],
  [{ isAsc: false }, false, 3, false, true],
  [{ siteId: '' }, true, '', false, true],
  [{ isEditing: false }, true, 3, false, false],
  [{ isEditing: true }, true, 3, true, false],
] as const)('%o', (change, isAsc, siteId, isEditing, isLoading) => {
  const next = changed(view, change)
  expect(next).toEqual({ tab: view.tab, ...change, isAsc, siteId, isEditing, ticked: [] })
  expect(needsNewRows(view, change)).toBe(isLoading)
  expect(firstView.ticked).toEqual([])
})
