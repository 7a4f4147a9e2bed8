/*
 * Settles two overlapping loads by hand, in reverse order.
 */
import { expect, test } from 'vitest'
import { useLoaded } from './useLoaded'

test('when a renewal overtakes the first load and fails, the page offers to try again', async () => {
  const failures: (() => void)[] = []
  const loaded = useLoaded(
    () => new Promise<string>((_, reject) => failures.push(() => reject(new Error('no network')))),
  )
  const first = loaded.load()
  const renewal = loaded.renew()
  // The renewal fails while `value` is still undefined, so `renew` itself has to set `hasFailed`.
  failures[1]!()
  await renewal
  failures[0]!()
  await first
  expect(loaded.hasFailed).toBe(true)
})
