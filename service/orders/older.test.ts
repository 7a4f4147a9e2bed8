// @vitest-environment node
import { expect, test } from 'vitest'
import type { ProductBuyInfo } from '../../src/api/legacy/purchase'
import { startService } from '../client'

test('the older commands write into the one cart', async () => {
  const { state, command } = startService()
  // The cart is taken before the command and read after it, so CartPlus has to change this same
  // array and not put a new one in its place.
  const { cart } = state.accounts[0]!
  const { attdatas } = await command<ProductBuyInfo>('GetProductBuyTest', { id: 30308 })
  // The second variant is picked, so that the price and the id checked below belong to a chosen
  // variant and not to the first one.
  const { id: attid, classarr } = attdatas![1]!
  expect(classarr).toBe('100,201')
  await command('CartPlus', { id: 30308, attid, num: 2 })
  expect(cart[0]).toMatchObject({ productId: 30308, skuId: attid, quantity: 2, price: 6930, isCheck: true })
})

test('what is bought at once has a cart line of its own, and the others stay as they are', async () => {
  const { state, command } = startService()
  const umbrella = { id: 70104, attid: 7010400 }
  await command('CartPlus', { ...umbrella, num: 3 })
  // A deep copy, since the cart's lines are live objects: without it, a change to one of them
  // would show on both sides of the comparison.
  const before = structuredClone(state.accounts[0]!.cart)
  await command('FastAdd', { ...umbrella, num: 9 })
  const [bought, ...others] = state.accounts[0]!.cart
  expect(bought).toMatchObject({ productId: 70104, quantity: 5 }) // no order has more
  expect(others).toEqual(before)
})

test('a presale is ordered once: asking again leads to the order that waits', async () => {
  const { state, command } = startService()
  const before = state.orders.length
  const choice = { id: 10205, attid: 1020500, num: 1 }
  const first = await command('DepositDown', choice)
  // Code 2 marks the repeated request, and its key is that of the first answer.
  expect(await command('DepositDown', choice)).toMatchObject({ code: 2, key: (first as { key: number }).key })
  expect(state.orders).toHaveLength(before + 1)
  // Another product doesn't match the waiting order, so it gets an order of its own.
  expect(await command('DepositDown', { ...choice, id: 40304, attid: 4030400 })).toMatchObject({ code: 0 })
})
