import { expect, test, vi } from 'vitest'
import { usePaging } from './usePaging'

/** A server whose answers come when the test says so. */
function slowServer() {
  const asked: { page: number; answer: (items: string[], hasMore?: boolean) => void; fail: () => void }[] = []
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
  expect(load).toHaveBeenCalledTimes(7)
})

test('after a failure the same page can be asked for again', async () => {
  const { asked, load } = slowServer()
  const list = usePaging(load)
  const first = list.more()
  asked[0]!.fail()
  await expect(first).rejects.toThrow('refused')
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
  asked[0]!.answer(['old'])
  await old
  expect(list.items).toEqual(['new'])
})
