// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import type { CartContents, CartLine } from '../../src/api/memberCart'
import { startService } from '../client'

/**
 * Set anew before each test on fresh state, so lines added or ticked in one test don't reach the
 * next.
 */
let call: ReturnType<typeof startService>['call']
beforeEach(() => void ({ call } = startService()))

/**
 * An empty siteId becomes 0 in the service, which means no site filter, so the default asks for
 * the whole cart.
 */
const cartOf = (sent: object = { siteId: '' }) => call<CartContents>('memberCart/cartList', sent)
const lineOf = ({ siteProductVOS = [] }: CartContents, productId: number) =>
  siteProductVOS.find(line => line.productId === productId) as CartLine

test('the sums follow every change', async () => {
  const sums = (cart: CartContents) => [
    cart.productSumPrice,
    cart.serviceFeesSum,
    cart.totalPrice,
    cart.productCartCount,
  ]
  const cart = await cartOf()
  // Two sample lines are ticked. Goods come to 17780, services to 300 and the sites' own fees to
  // 400 + 440 + 240 = 1080, which makes 19160, the base of the next sum.
  expect(sums(cart)).toEqual([12_800 + 4980, 300, 17_780 + 300 + 400 + 440 + 240, 2])

  const fan = { cartProductId: lineOf(cart, 30304).id, siteId: '' }
  const ticked = await call<CartContents>('memberCart/updateCart', { ...fan, isCheck: true, quantity: 3 })
  // Three pieces add 8250 for goods and 300 in site fees: 19160 + 8250 + 300 = 27710. The count
  // goes from 2 to 3 because it counts lines, not pieces.
  expect(sums(ticked)).toEqual([17_780 + 3 * 2750, 300, 19_160 + 3 * 2750 + 300, 3])
  expect(ticked.totalPriceShow).toBe((ticked.totalPrice * 0.0112).toFixed(2))

  const serviceFeeDTOList = [{ serviceFeeId: 1 }, { serviceFeeId: 2 }]
  const photographed = await call<CartContents>('memberCart/updateProductServiceFee', {
    ...fan,
    serviceFeeDTOList,
  })
  // The line has three pieces but pays its two services once: 800, beside the 300 already in the
  // cart.
  expect(photographed.serviceFeesSum).toBe(300 + 800)

  const deleted = await call<CartContents>('memberCart/deleteCart', {
    deleteProductId: String(fan.cartProductId),
  })
  expect(sums(deleted)).toEqual(sums(cart))
})

test('checking all leaves out what is sold, and goods of the other tab', async () => {
  const cart = await call<CartContents>('memberCart/updateCart', {
    cartProductId: '',
    isCheck: true,
    isCheckAll: true,
    siteId: '',
  })
  // 30309 starts with isValid false, and checking all skips such lines.
  expect(cart.siteProductVOS?.filter(({ isCheck }) => !isCheck).map(({ productId }) => productId)).toEqual([
    30309,
  ])
  expect(cart.buyForMeProductVOS?.some(({ isCheck }) => isCheck)).toBe(false)
})

test('with a site asked for, the sums are those of its goods', async () => {
  const { siteProductVOS, productSumPrice, productCartCount } = await cartOf({ siteId: 2 })
  expect(siteProductVOS?.every(({ siteId }) => siteId === 2)).toBe(true)
  expect([productSumPrice, productCartCount]).toEqual([4980, 1])
})

test('what is put into the cart costs what it costs today, whatever the phone says', async () => {
  const camera = { productId: 20101, siteId: 1, isBuyForMe: false, title: '', image: '', price: 1 }
  const choice = (カラー: string, レンズ: string) => ({
    ...camera,
    attribute: JSON.stringify({ カラー, レンズ }),
  })
  await call('memberCart/addCart', choice('シルバー', '28mm付き'))
  await call('memberCart/addCart', choice('シルバー', '28mm付き'))
  // Equal attribute texts make putIn raise the first line to 2 pieces. The sent price of 1 gives
  // way to priceToday's.
  expect(lineOf(await cartOf(), 20101)).toMatchObject({ price: 37_000, quantity: 2 })

  const unbuyable = [choice('サンド', '28mm付き'), { ...camera, attribute: '', productId: 60207 }]
  for (const record of unbuyable)
    await expect(call('memberCart/addCart', record)).rejects.toThrow('can’t be bought')
})

test('what is put into the cart after a purchase at once was given up is found there', async () => {
  const record = { productId: 20101, siteId: 1, isBuyForMe: false, title: '', image: '', price: 1 }
  const attribute = JSON.stringify({ カラー: 'シルバー', レンズ: '28mm付き' })
  const addCartDTO = { ...record, attribute }
  await call('order/preCreate', { isBuyNow: true, addCartDTO })
  await call('memberCart/addCart', addCartDTO)
  // putIn passes over hidden lines, so addCart makes a visible one. Had it merged into a hidden
  // line, cartList would not show the camera, because contentsOf leaves those out.
  expect(lineOf(await cartOf(), 20101)).toMatchObject({ quantity: 1 })
})
