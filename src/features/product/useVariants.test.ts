/*
 * Runs useVariants and usePurchase on one shared product ref, from the tap on a value to the
 * record that buying leaves in window storage. A choice sets variant, handleBuy reads it, and
 * bought() shows the result, where '' means that nothing was written since the storage was
 * cleared. fetch is a mock, so the tests decide what is answered and when.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { nextTick, shallowRef } from 'vue'
import type { ProductDetail } from '@/api/product'
import { pages } from '@/container/pages'
import { windowStorage } from '@/container/storage'
import { type Product, readProduct } from './product'
import { sampleRecord, variantOf } from './sampleRecord'
import { usePurchase } from './usePurchase'
import { useVariants } from './useVariants'

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
const bought = () => windowStorage.read<{ price: number }>('buyNowProInfo')

// A stored purchase or a queued answer would otherwise reach the next test.
beforeEach(() => {
  sessionStorage.clear()
  server.mockReset()
  vi.stubGlobal('fetch', server)
  pages.register([{ path: '/dedidi/member/pay/ddown' }])
})

/**
 * With syncprice false on both, a choice is looked up in param and no request goes out.
 */
const red = variantOf({ 色: '赤' }, 100, { syncprice: false })
const blue = variantOf({ 色: '青' }, 200, { syncprice: false })

function open(fields: Partial<ProductDetail> = {}) {
  // 緑 is on the axis, but neither variant has it.
  const axis = [{ name: '色', values: ['赤', '青', '緑'] }]
  const goodsDetail = shallowRef<Product | undefined>(
    readProduct(sampleRecord({ axis, param: [red, blue], originalParam: [red, blue], ...fields })),
  )
  const variants = useVariants(goodsDetail)
  return { goodsDetail, ...variants, ...usePurchase(goodsDetail, variants.axes, variants.variant) }
}

test('after a choice that no variant has, the former variant is not bought', async () => {
  const { chooseAtt, handleBuy } = open()
  await chooseAtt(0, '緑')
  handleBuy()
  expect(bought()).toBe('')
  await chooseAtt(0, '赤')
  handleBuy()
  expect(bought()).toMatchObject({ price: 100, attribute: '{"色":"赤"}' })
  // Removes the purchase of 赤, so that '' below proves that the second 緑 wrote nothing.
  sessionStorage.clear()
  await chooseAtt(0, '緑')
  handleBuy()
  expect(bought()).toBe('')
})

// Without variants the price comes from minprice.
test.each([null, 0, '', '900'])('goods without variants at the price %j', minprice => {
  const { handleBuy } = open({ axis: [], param: [], minprice: minprice as number })
  handleBuy()
  expect(bought()).toEqual(minprice ? expect.objectContaining({ price: '900' }) : '')
})

test('live prices: the newest choice counts, whatever the order of the answers', async () => {
  const live = [red, blue].map(variant => ({ ...variant, syncprice: true }))
  const answers: ((data: object) => void)[] = []
  // Each request stays open until the test calls its function in answers.
  server.mockImplementation(
    () => new Promise(resolve => answers.push(data => resolve(Response.json({ code: 200, data })))),
  )
  const { goodsDetail, variant, chooseAtt, handleBuy } = open({ originalParam: live, isdel: 1 })
  const both = [chooseAtt(0, '赤'), chooseAtt(0, '青')]
  await nextTick()
  expect(JSON.parse(String(server.mock.lastCall![1].body))).toEqual({
    attribute: '{"色":"青"}',
    id: 7,
    siteId: 3,
    isEsProduct: true,
    url: 'https://mercari.example/item/7?a=b&c=d',
    isRefresh: true,
  })
  // The later choice is answered first. The late answer for 赤, with price 130 and isdel 1, must
  // change nothing.
  answers[1]!(sampleRecord({ title: 'other', param: [{ ...blue, price: 230 }] }))
  answers[0]!(sampleRecord({ param: [{ ...red, price: 130 }], isdel: 1 }))
  await Promise.all(both)
  expect(variant.value?.price).toBe(230)
  // isdel was 1 at the start and is now the 0 of the newest answer, without which handleBuy would
  // do nothing. The title stays, since renew passes on only param and isdel.
  expect(goodsDetail.value).toMatchObject({ isdel: 0, title: '急須' })
  handleBuy()
  expect(bought()).toMatchObject({ price: 230 })
})

test('when the price can’t be fetched, nothing is chosen, and the same tap asks again', async () => {
  const live = [red, blue].map(variant => ({ ...variant, syncprice: true }))
  server.mockResolvedValueOnce(Response.json({ code: 200, data: sampleRecord({ param: [red] }) }))
  const { variant, chooseAtt } = open({ originalParam: live })
  await chooseAtt(0, '赤')
  expect(variant.value?.price).toBe(100)
  server.mockResolvedValueOnce(Response.json({ code: 500, message: 'busy' }))
  await expect(chooseAtt(0, '青')).rejects.toThrow('busy')
  // The variant is cleared before the request, so after a failure 赤 at 100 can't be bought in
  // place of 青.
  expect(variant.value).toBeUndefined()
  server.mockResolvedValueOnce(Response.json({ code: 200, data: sampleRecord({ param: [blue] }) }))
  // This works only because the failure also removed the choice. Otherwise chooseAtt would see 青
  // as unchanged and return early.
  await chooseAtt(0, '青')
  expect(variant.value?.price).toBe(200)
})
