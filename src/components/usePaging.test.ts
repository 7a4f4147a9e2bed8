/*
 * Tests `usePaging` against two kinds of server. `slowServer` holds each reply back until the test
 * answers it, which makes the order of replies a matter of choice. `lists` answers at once from
 * rows that can change between calls, as when entries come or go on a real server. The tests
 * compare the items, the state and the pages asked for.
 */
import { expect, test, vi } from 'vitest'
import { usePaging } from './usePaging'

/** A server whose answers come when the test says so. */
function slowServer() {
  const asked: { page: number; answer: (items: string[], hasMore?: boolean) => void; fail: () => void }[] = []
  // `asked` is filled as soon as `load` is called, so a test can look at a request before it is
  // answered.
  const load = (page: number) =>
    new Promise<{ items: string[]; hasMore: boolean }>((resolve, reject) =>
      asked.push({
        page,
        answer: (items, hasMore = true) => resolve({ items, hasMore }),
        fail: () => reject(new Error('refused')),
      }),
    )
  return { asked, load }
}

test('pages follow one another until the end', async () => {
  const { asked, load } = slowServer()
  const list = usePaging(load)
  const first = list.more()
  // The first load still runs, so this call returns without asking for anything.
  await list.more()
  expect(asked).toHaveLength(1)
  asked[0]!.answer(['a', 'b'])
  await first
  const second = list.more()
  asked[1]!.answer(['c'], false)
  await second
  await list.more()
  expect(asked.map(({ page }) => page)).toEqual([1, 2])
  expect(list.items).toEqual(['a', 'b', 'c'])
  expect(list.state).toBe('ended')
})

test('a page with nothing to show ends no list, but a server that sends no others does', async () => {
  const load = vi.fn(async (page: number) => ({ items: page === 2 ? ['a'] : [], hasMore: true }))
  const list = usePaging(load)
  await list.more()
  await list.more()
  expect(list.items).toEqual(['a'])
  while (list.state === 'idle') await list.more()
  // Page 2 brings the only item. Pages 3 to 7 are the five empty ones in a row that end the list,
  // which makes seven calls.
  expect(load).toHaveBeenCalledTimes(7)
})

test('after a failure the same page can be asked for again', async () => {
  const { asked, load } = slowServer()
  const list = usePaging(load)
  const first = list.more()
  asked[0]!.fail()
  await expect(first).rejects.toThrow('refused')
  // The failed page was not counted as the last one, so page 1 is asked for a second time.
  const again = list.more()
  asked[1]!.answer([], false)
  await again
  expect(asked.map(({ page }) => page)).toEqual([1, 1])
  expect(list.isEmpty).toBe(true)
})

test('the reply of an earlier start does not fill a newer list', async () => {
  const { asked, load } = slowServer()
  const list = usePaging(load)
  const old = list.more()
  const fresh = list.restart()
  asked[1]!.answer(['new'])
  await fresh
  // This reply comes after the newer one. `restart` has raised the start number since, so the old
  // load returns without writing, and its promise still resolves.
  asked[0]!.answer(['old'])
  await old
  expect(list.items).toEqual(['new'])
})

/** Twelve entries, three a page, as they are at the moment of each call. */
function lists() {
  const rows = Array.from({ length: 12 }, (_, index) => ({ id: index + 1 }))
  const load = vi.fn(async (page: number) => ({
    items: rows.slice(page * 3 - 3, page * 3),
    hasMore: page * 3 < rows.length,
  }))
  const list = usePaging(load)
  const ids = () => list.items.map(({ id }) => id)
  // Deletes on the server and on the screen. The shorter screen makes the next `more` begin at
  // page 1 again.
  const remove = (id: number) => {
    rows.splice(
      rows.findIndex(row => row.id === id),
      1,
    )
    list.change(items => items.filter(item => item.id !== id))
  }
  return { rows, load, list, ids, remove }
}

// With 4 and 5 gone after two pages, the server's page 3 holds 9, 10 and 11. Asking just for that
// page would skip 7 and 8, which have moved up to page 2.
test.each([[[1]], [[4, 5]], [[1, 2, 3, 6]]])(
  'after %j were deleted the others all appear, once',
  async gone => {
    const { rows, list, ids, remove } = lists()
    await list.more()
    await list.more()
    gone.forEach(remove)
    while (list.state === 'idle') await list.more()
    expect(ids()).toEqual(rows.map(({ id }) => id))
  },
)

test('what is deleted while a page is on its way hides no other', async () => {
  const { rows, list, ids, remove } = lists()
  await list.more()
  const next = list.more()
  // Page 2 was read before this removal and still brings 4, 5 and 6. The removal must be
  // remembered past that reply: page 3 now begins with 8, and 7 would be lost.
  remove(1)
  await next
  while (list.state === 'idle') await list.more()
  expect(ids().sort((one, other) => one - other)).toEqual(rows.map(({ id }) => id))
})

test('a long list is fetched anew as far as it was read, with what has come since', async () => {
  const { rows, load, list, ids } = lists()
  await list.more()
  await list.more()
  // The new row pushes the others down, so page 3 brings 6, 7 and 8. As 6 is already shown, two
  // are added.
  rows.unshift({ id: 99 })
  await list.more()
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6, 7, 8])
  await list.refresh()
  expect(ids()).toEqual([99, 1, 2, 3, 4, 5, 6, 7, 8])
  // One page replaces all three, and counting goes on from there: the next `more` asks for page 2.
  await list.refresh(1)
  expect(ids()).toEqual([99, 1, 2])
  await list.more()
  expect(load).toHaveBeenLastCalledWith(2)
})

test('a server that heeds no page number shows everything once', async () => {
  const load = vi.fn(async () => ({ items: [{ id: 1 }, { id: 2 }], hasMore: true }))
  const list = usePaging(load)
  while (list.state !== 'ended') await list.more()
  expect(list.items).toHaveLength(2)
  // One call brings the two items. Five more bring nothing new and count as empty.
  expect(load).toHaveBeenCalledTimes(6)
})

test('new entries that push a whole page down end no list', async () => {
  const { rows, list, ids } = lists()
  await list.more()
  // Page 2 now repeats 1, 2 and 3 and adds nothing, but a single barren page doesn't end the list.
  // The three new rows lie on page 1, which isn't read again here.
  rows.unshift({ id: 97 }, { id: 98 }, { id: 99 })
  while (list.state !== 'ended') await list.more()
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12])
})

test('a long list is fetched anew by several pages at once, and may have become shorter', async () => {
  const { asked, load } = slowServer()
  const list = usePaging(load)
  const again = list.refresh(8)
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 3, 4, 5, 6])
  // Page 3 says that no more follows, so the replies of pages 4 to 6 are dropped, and pages 7 and
  // 8 are not asked for.
  asked.forEach(({ page, answer }) => answer([`page ${page}`], page < 3))
  await again
  expect(list.items).toEqual(['page 1', 'page 2', 'page 3'])
  expect(list.state).toBe('ended')
  expect(asked).toHaveLength(6)
})
