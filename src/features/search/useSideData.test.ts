/*
 * Checks with a fetch that fails once that the starting value stays, and that the three later
 * calls share one request.
 */
import { expect, test, vi } from 'vitest'
import { useSideData } from './useSideData'

test('side data is fetched once, and again only after a failure, of which nobody hears', async () => {
  const fetch = vi.fn(async () => 'all sites').mockRejectedValueOnce(new Error('offline'))
  const { data, load } = useSideData(fetch, 'none')
  await load()
  expect(data.value).toBe('none')
  await Promise.all([load(), load()])
  await load()
  expect(data.value).toBe('all sites')
  expect(fetch).toHaveBeenCalledTimes(2)
})
