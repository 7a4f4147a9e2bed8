/*
 * Saves pictures and looks them up again with the network and the browser's cache replaced by
 * stubs. Each test starts with empty storage, a new shelf and a fetch that succeeds.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { files } from '@/container/files'
import { savedPicture, savePicture } from './pictureCache'

const address = 'https://a.example/1.png?size=2'

beforeEach(() => {
  localStorage.clear()
  const shelf = new Map<string, Response>()
  vi.stubGlobal('caches', {
    open: async () => ({
      put: async (path: string, content: Response) => shelf.set(path, content),
      // The body of a `Response` can be read only once, so each match gives out a clone.
      match: async (path: string) => shelf.get(path)?.clone(),
    }),
  })
  vi.stubGlobal('fetch', async () => new Response('picture', { status: 200 }))
})

test('a picture is found again by its address, and only by its own', async () => {
  await savePicture(address)
  expect(await (await savedPicture(address))?.text()).toBe('picture')
  // The longer address begins with the saved one, so a lookup by prefix would wrongly find it.
  expect(await savedPicture(`${address}0`)).toBeUndefined()
})

test.each([
  [
    'an answer that is no success',
    async () => vi.stubGlobal('fetch', async () => new Response('no', { status: 404 })),
  ],
  ['an empty file', async () => vi.stubGlobal('fetch', async () => new Response(''))],
  ['a phone without room', async () => vi.spyOn(files, 'save').mockResolvedValue(undefined)],
])('%s leaves no picture to show', async (_, spoil) => {
  await spoil()
  await savePicture(address)
  expect(await savedPicture(address)).toBeUndefined()
})

// Without the address check, the path of the saved file would be written over this entry.
test('a "picture" that names another entry of storage leaves it alone', async () => {
  localStorage.setItem('membertoken', '"t0k"')
  await savePicture('membertoken')
  expect(localStorage.getItem('membertoken')).toBe('"t0k"')
})
