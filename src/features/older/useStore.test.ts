/*
 * Runs useStore inside a mounted component against a fake fetch that hands out prepared replies in
 * turn, then compares the types of the joined pages and the failure flag.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { useStore } from './useStore'

/**
 * Without TotalPage the count is read as 0, so loading ends after this page.
 */
const page = (type: string, TotalPage?: number) => ({ Name: '茶屋', TotalPage, list: [{ type }] })

test.each([
  ['in their order', [page('nav', 3), page('banner', 3), page('html', 3)], ['nav', 'banner', 'html'], false],
  ['without a count', [page('nav'), page('banner')], ['nav'], false],
  ['past an empty one', [page('nav', 3), { TotalPage: 3 }, page('html', 3)], ['nav', 'html'], false],
  ['until five in a row are empty', [...Array(5).fill({ TotalPage: 99 }), page('html', 99)], [], false],
  ['until one is lost', [page('nav', 3), undefined, page('html', 3)], ['nav'], false],
  ['and none comes', [undefined], undefined, true],
])('the pages of a store are put together %s', async (_, replies, types, hasFailed) => {
  const left = [...replies]
  vi.stubGlobal('fetch', async () => {
    const reply = left.shift()
    // An undefined reply plays a lost connection, and so does a request beyond the last reply.
    if (!reply) throw new TypeError('offline')
    return Response.json(reply)
  })
  let store!: ReturnType<typeof useStore>
  const errorHandler = () => {}
  mount({ setup: () => ((store = useStore('1')), () => null) }, { global: { config: { errorHandler } } })
  // load throws its error again even when earlier pages are kept, so it is caught here.
  await store.load().catch(errorHandler)
  await flushPromises()
  expect(store.model.value?.list.map(({ type }) => type)).toEqual(types)
  expect(store.hasFailed.value).toBe(hasFailed)
})
