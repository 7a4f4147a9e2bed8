/*
 * Checks how `waiting` guards an action and its loading indicator, and how `newest` drops outdated
 * results. Promises are settled by hand, so the tests decide the order of events.
 */
import { expect, test, vi } from 'vitest'
import { loadingIndicator } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { newest, waiting } from './waiting'

/**
 * The executor runs at once, so `resolve` is already the real one when it is returned.
 */
const later = <Value>(value: Value) => {
  let resolve = () => {}
  const promise = new Promise<Value>(done => (resolve = () => done(value)))
  return { promise, resolve }
}

test('a second tap passes unheard, and the indicator goes after a failure too', async () => {
  const hide = vi.spyOn(loadingIndicator, 'hide')
  const action = vi.fn().mockRejectedValueOnce(new Error('refused'))
  const tap = waiting(action)
  const first = tap()
  // The first call is still pending, so this one ends without running the action or touching the
  // indicator.
  await tap()
  await expect(first).rejects.toThrow('refused')
  expect(action).toHaveBeenCalledTimes(1)
  expect(hide).toHaveBeenCalledTimes(1)
  // The failure must have released the guard, or this tap would be swallowed too.
  await tap()
  expect(action).toHaveBeenCalledTimes(2)
})

test('who leaves the page does not wait for what it began', async () => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/note/note')
  pages.push('/dedidi/pages/shipping_calculator')
  const hide = vi.spyOn(loadingIndicator, 'hide')
  const reply = later('late')
  const tap = waiting(() => reply.promise)()
  pages.back()
  // Going back hides the indicator at once; the late reply must not hide it a second time, when it
  // could belong to another page.
  expect(hide).toHaveBeenCalledTimes(1)
  reply.resolve()
  await tap
  expect(hide).toHaveBeenCalledTimes(1)
})

test('of several loads only the newest writes', async () => {
  const loads = [later('old'), later('new')]
  const written: string[] = []
  const load = newest(
    (index: number) => loads[index]!.promise,
    value => written.push(value),
  )
  const both = [load(0), load(1)]
  // The newer load ends first, so the older result arrives last and would overwrite it if it were
  // written.
  loads[1]!.resolve()
  loads[0]!.resolve()
  await Promise.all(both)
  expect(written).toEqual(['new'])
})
