/*
 * Checks that a large deletion is split into batches and that a failure halfway leaves list and
 * ticks in agreement. The two API calls are mocked: one serves the rows, the other records the ids
 * of each batch until it fails.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { batchCancelCollectionApi, mmemberProductCollectListApi } from '@/api/memberList'
import { ApiResult } from '@/api/wrapper'
import { useFavourites } from './useFavourites'

vi.mock(import('@/api/memberList'), async original => ({
  ...(await original()),
  batchCancelCollectionApi: vi.fn(),
  mmemberProductCollectListApi: vi.fn(),
}))

const answer = (data: unknown) => new ApiResult({ code: 200, data }) as ApiResult<never>

test('however many favourites are deleted, their ids fit into addresses', async () => {
  const records = Array.from({ length: 450 }, (_, id) => ({ id: id + 1 }))
  // Only the first request brings the 450 rows; later ones find an empty list.
  vi.mocked(mmemberProductCollectListApi)
    .mockResolvedValueOnce(answer({ records, pages: 1 }))
    .mockResolvedValue(answer({ records: [], pages: 1 }))
  const gone: number[][] = []
  vi.mocked(batchCancelCollectionApi).mockImplementation(async ({ ids } = { ids: [], type: 1 }) => {
    // Two batches succeed and the third fails, so 450 - 200 - 200 = 50 rows stay listed and
    // ticked.
    if (gone.length === 2) throw new Error('no network')
    gone.push([...ids])
    return answer(undefined)
  })
  const { lists, view, toggleAll, removeTicked } = useFavourites()
  await lists.products.more()
  toggleAll()
  await expect(removeTicked()).rejects.toThrow('no network')
  expect(gone.map(({ length }) => length)).toEqual([200, 200])
  // What is left can be deleted by another tap.
  expect(lists.products.items.map(({ id }) => id)).toEqual(view.value.ticked)
  expect(view.value.ticked).toHaveLength(50)
  await flushPromises()
})
