/*
 * Runs the storage against a browser that refuses to write, then against one that refuses any
 * access. Both tests use the one `storage` object, whose memory outlives a test, so the first ends
 * with a write that empties it.
 */
import { expect, test, vi } from 'vitest'
import { storage } from './storage'

const refuse = () => {
  throw new DOMException('', 'QuotaExceededError')
}

test('on a full phone the app reads what it wrote, and the next start finds no older record', () => {
  storage.write('order', 1)
  // Only `setItem` fails. The other methods are bound to the real storage, because they don't work
  // on a proxy.
  const place = new Proxy(localStorage, {
    get: (place, name) => (name === 'setItem' ? refuse : Reflect.get(place, name).bind(place)),
  })
  const full = vi.spyOn(window, 'localStorage', 'get').mockReturnValue(place)
  storage.write('order', 2)
  expect(storage.read('order')).toBe(2)
  expect(storage.keys()).toEqual(['order'])
  full.mockRestore()
  expect(localStorage.getItem('order')).toBeNull()
  // The phone takes this write, so the copy in memory must go: `read` looks there first and would
  // still answer 2.
  storage.write('order', 3)
  expect([storage.read('order'), localStorage.getItem('order')]).toEqual([3, '3'])
})

test('where storage is forbidden, memory serves', () => {
  vi.spyOn(window, 'localStorage', 'get').mockImplementation(refuse)
  expect(storage.read('word')).toBe('')
  storage.write('word', 'tea')
  storage.write('token', 't0k')
  storage.keepOnly(key => key === 'word')
  expect([storage.read('word'), storage.read('token')]).toEqual(['tea', ''])
  storage.clear()
  expect(storage.keys()).toEqual([])
})
