/*
 * Runs the cart actions through the real store against a stubbed `fetch`. `answer` queues one
 * reply, and `fields` reads the form that the last request sent. The store is imported once, so
 * its cart model carries over between tests, while storage and queued replies start empty.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { GetTempCart } from '@/api/legacy/tempCartHelper'
import { pages } from '@/container/pages'
import { SettledFailure } from '@/request/failures'
import { $store } from '..'

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
const answer = (reply: object) => server.mockResolvedValueOnce(Response.json({ msg: '', ...reply }))
const fields = () => Object.fromEntries(new URLSearchParams(String(server.mock.lastCall![1].body)))
const choice = { id: 7, attid: 0, num: 2 }

beforeEach(() => {
  localStorage.clear()
  server.mockReset()
  vi.stubGlobal('fetch', server)
})

test('the phone keeps one anonymous cart', () => {
  localStorage.setItem('tempcart', '""')
  const id = GetTempCart()
  expect(id).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/)
  expect(GetTempCart()).toBe(id)
})

test('adding to the cart lays the model of each reply over the last', async () => {
  answer({ code: 1, key: { count: 1, total: 100 } })
  await $store.dispatch('CartAdd', choice)
  expect(server.mock.lastCall![0]).toContain('?t=CartPlus')
  expect(fields()).toMatchObject({ id: '7', attid: '0', num: '2', back: '1', tempcart: GetTempCart() })
  // This model has only `total`, so { count: 1, total: 100 } becomes { count: 1, total: 200 }.
  answer({ code: 5, key: { total: 200 } })
  await $store.dispatch('GiftCartAdd', choice)
  expect(server.mock.lastCall![0]).toContain('?t=AddFullGift')
  // Without `key` there is nothing to merge, so state and storage keep what they had.
  answer({ code: 5 })
  await $store.dispatch('CartAdd', choice)
  expect($store.state.cartModel).toEqual({ count: 1, total: 200 })
  // Storage has the last model as the server sent it, not the merged one, hence no `count`.
  expect(localStorage.getItem('cartModel')).toBe('{"total":200}')
})

test('an expired login opens the login page and leaves the cart alone', async () => {
  pages.register([{ path: '/member/user/login' }])
  const before = $store.state.cartModel
  answer({ code: 120, key: { total: 0 } })
  await expect($store.dispatch('CartAdd', choice)).rejects.toThrow(SettledFailure)
  expect(pages.top?.route.path).toBe('/member/user/login')
  // `toBe` compares identity, so even a merge that changed no value would fail here.
  expect($store.state.cartModel).toBe(before)
})
