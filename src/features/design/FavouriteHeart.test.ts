/*
 * Clicks one mounted heart three times with different server codes: 1 fills it, 0 leaves it as it
 * was, 2 empties it. The 0 must follow the 1 to show that nothing changed.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import FavouriteHeart from './FavouriteHeart.vue'

test('the heart shows what the server last said', async () => {
  const heart = mount(FavouriteHeart, { props: { id: 7 }, global: { config: { errorHandler: () => {} } } })
  for (const [code, isFull] of [
    [1, true],
    [0, true], // a dialog has said why; nothing changed
    [2, false],
  ] as const) {
    vi.stubGlobal('fetch', async () => Response.json({ code, msg: 'Done' }))
    await heart.trigger('click')
    await flushPromises()
    expect(heart.attributes('aria-pressed')).toBe(String(isFull))
  }
})
