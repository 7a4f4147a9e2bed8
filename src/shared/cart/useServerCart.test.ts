/*
 * Checks in which order changes are sent and what the cart shows meanwhile. `updateCartApi` is a
 * mock whose promises each test settles by hand. A test opens a cart of two unticked lines, makes
 * its changes and waits until a call appears in `calls`; only then can it answer. That wait is
 * needed because `send` starts a call in a later microtask, after the call before it has ended.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type CartContents, type CartLine, updateCartApi } from '@/api/memberCart'
import type { ApiResult } from '@/api/wrapper'
import { useServerCart } from './useServerCart'

vi.mock('@/api/memberCart', () => ({ updateCartApi: vi.fn() }))

const line = (id: number, isCheck = false, quantity = 1) =>
  ({ id, isCheck, quantity, status: true }) as CartLine
const answer = (...siteProductVOS: CartLine[]) =>
  ({ data: { siteProductVOS } as unknown as CartContents }) as ApiResult<CartContents>

/** Calls that the test answers by hand, in the order in which they were sent. */
const calls: { resolve(answer: ApiResult<CartContents>): void; reject(error: Error): void }[] = []
beforeEach(() => {
  // Emptied in place, because the mock pushes into this same array. Calls left from an earlier
  // test would spoil the counts.
  calls.length = 0
  vi.mocked(updateCartApi).mockImplementation(
    () => new Promise((resolve, reject) => calls.push({ resolve, reject })),
  )
})

async function open() {
  const cart = useServerCart(() => 'siteProductVOS')
  // The first cart comes from a function of its own, so it leaves no entry in `calls`.
  await cart.send(async () => answer(line(1), line(2)))
  // A ticked line with quantity 1 reads "✓1", an unticked one with 9 reads "·9".
  const shown = () =>
    cart.lines.value.map(({ isCheck, quantity }) => `${isCheck ? '✓' : '·'}${quantity}`).join()
  return { cart, shown }
}

test('changes show at once; the second call waits for the first, and its answer stays', async () => {
  const { cart, shown } = await open()
  const first = cart.change({ cartProductId: 1, isCheck: true })
  const second = cart.change({ cartProductId: 2, isCheck: true })
  expect(shown()).toBe('✓1,✓1')
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  calls[0]!.resolve(answer(line(1, true), line(2)))
  await first
  expect(shown()).toBe('✓1,✓1')
  expect(cart.isChanging.value).toBe(true)
  await vi.waitFor(() => expect(calls).toHaveLength(2))
  calls[1]!.resolve(answer(line(1, true), line(2, true)))
  await second
  expect(shown()).toBe('✓1,✓1')
  expect(cart.isChanging.value).toBe(false)
})

test('after a refusal the last cart of the server shows, and what waited for the change stops', async () => {
  const { cart, shown } = await open()
  const refused = cart.change({ cartProductId: 1, isCheck: false, quantity: 9 })
  // Must be asked before the refusal: `settled` takes the changes pending at this moment, and a
  // refused one is removed.
  const order = cart.settled()
  expect(shown()).toBe('·9,·1')
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  calls[0]!.reject(new Error('sold out'))
  // Both promises reject, so both are awaited together and neither rejection stays unhandled.
  await Promise.all([refused, order].map(ends => expect(ends).rejects.toThrow('sold out')))
  expect(shown()).toBe('·1,·1')
})

test('of quick taps on one line only the last number is sent', async () => {
  const { cart } = await open()
  // All four changes are known before the first one's turn comes. So 2, 3 and 4 find a later
  // number, send nothing and still resolve; only 5 is sent.
  const taps = [2, 3, 4, 5].map(quantity => cart.change({ cartProductId: 1, isCheck: false, quantity }))
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  calls[0]!.resolve(answer(line(1, false, 5), line(2)))
  await Promise.all(taps)
  expect(vi.mocked(updateCartApi).mock.lastCall).toMatchObject([{ quantity: 5 }])
  expect(calls).toHaveLength(1)
})

test('an answer for the view before is not shown', async () => {
  const { cart, shown } = await open()
  const late = cart.change({ cartProductId: 1, isCheck: true })
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  cart.clear()
  calls[0]!.resolve(answer(line(1, true)))
  // The change itself still resolves. Its answer is dropped because `clear` has raised the view
  // number since it was sent.
  await late
  expect(shown()).toBe('')
})
