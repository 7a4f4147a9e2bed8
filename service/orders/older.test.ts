// @vitest-environment node
import { expect, test } from 'vitest'
import type { ProductBuyInfo } from '../../src/api/legacy/purchase'
import { startService } from '../client'

test('the older commands write into the one cart: what is bought at once is ticked alone', async () => {
  const { state, command } = startService()
  const { cart } = state.accounts[0]!
  const { attdatas } = await command<ProductBuyInfo>('GetProductBuyTest', { id: 30308 })
  const { id: attid, classarr } = attdatas![1]!
  expect(classarr).toBe('100,201')
  await command('CartPlus', { id: 30308, attid, num: 2 })
  expect(cart[0]).toMatchObject({ productId: 30308, skuId: attid, quantity: 2, price: 6930, isCheck: true })
  await command('FastAdd', { id: 70104, attid: 7010400, num: 9 })
  expect(cart.filter(({ isCheck, isBuyForMe }) => isCheck && !isBuyForMe)).toEqual([cart[0]])
  expect(cart[0]).toMatchObject({ productId: 70104, quantity: 5 }) // no order has more
})

test('a presale is ordered once: asking again leads to the order that waits', async () => {
  const { state, command } = startService()
  const before = state.orders.length
  const choice = { id: 10205, attid: 1020500, num: 1 }
  const first = await command('DepositDown', choice)
  expect(await command('DepositDown', choice)).toMatchObject({ code: 2, key: (first as { key: number }).key })
  expect(state.orders).toHaveLength(before + 1)
  expect(await command('DepositDown', { ...choice, id: 40304, attid: 4030400 })).toMatchObject({ code: 0 })
})
