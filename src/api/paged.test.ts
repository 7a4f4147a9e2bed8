/*
 * Checks that `batchOf` finds the rows and whether more follow, whichever shape the page has.
 */
import { expect, test } from 'vitest'
import { batchOf } from './paged'

const full = Array.from({ length: 10 }, (_, index) => String(index))

// With a total of 25 and ten a page, page 2 reaches 20 and more follow; page 3 reaches 30 and
// ends.
test.each([
  [{ list: ['a'], totalPage: 3 }, 2, ['a'], true],
  [{ list: ['a'], totalPage: 3 }, 3, ['a'], false],
  [{ records: [], current: 1, pages: 2, total: 3 }, 1, [], true],
  [{ content: ['a'], pageNum: 1, totalPages: 1, total: 1 }, 1, ['a'], false],
  [{ content: ['a'], totalPages: 0 }, 1, ['a'], false],
  [{ list: ['a'] }, 1, ['a'], false],
  [{ content: full }, 1, full, true],
  [{ content: ['a'], totalPages: null, total: 25 }, 2, ['a'], true],
  [{ content: ['a'], total: 25 }, 3, ['a'], false],
  [null, 1, [], false],
])('%j as page %i', (reply, page, items, hasMore) => {
  expect(batchOf(reply as Parameters<typeof batchOf<string>>[0], page, 10)).toEqual({ items, hasMore })
})
