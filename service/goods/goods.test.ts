// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import type { AddCartRecord, CartContents, CartLine } from '../../src/api/memberCart'
import type { FoundProducts, ProductDetail, ProductSummary } from '../../src/api/product'
import { makeService } from '../app'
import { entryOf, priceOf, priceOfChoice } from '../cart/cart'
import { goodById, makeGoods } from './index'
import { ownDetailOf, ownSummaryOf } from './own'
import { detailOf, summaryOf } from './record'
import { makeState } from '../state'

let call: <Data>(path: string, sent?: object) => Promise<Data>

/** Signed in as the sample member, in New Zealand. */
beforeEach(() => {
  const state = makeState()
  const service = makeService(state)
  state.accounts[0].tokens.push('mei')
  call = async (path, sent) => {
    const answer = await service.request(`/app/${path}`, {
      method: sent ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json', authorization: 'mei', currency: '6', lang: '1' },
      body: sent && JSON.stringify(sent),
    })
    const { code, message, data } = await answer.json()
    if (code !== 200) throw new Error(message)
    return data
  }
})

const search = (query: object) =>
  call<FoundProducts<ProductSummary> & { totalPage: number }>('product/search', {
    page: 1,
    pageSize: 40,
    ...query,
  })

test.each([
  [{ siteId: 3, keywords: 'ガラス' }, 0],
  [{ siteId: 3, keywords: '昭和 映写機' }, 1], // every word counts
  [{ siteId: '', keywords: 'Rotary TELEPHONE' }, 1], // the translated title too
  [{ siteId: 2, minPrice: '20000', maxPrice: '30000' }, 3], // the limits themselves are in
  [{ siteId: 3, keywords: '水晶玉', status: 1 }, 0],
  [{ siteId: 3, keywords: '水晶玉', status: 2 }, 1],
])('a search for %j finds %i goods', async (query, count) => {
  expect((await search(query)).list).toHaveLength(count)
})

test('the cheapest come first, page after page', async () => {
  const query = { siteId: '', sortBy: 3, pageSize: 25 }
  const prices: number[] = []
  for (let page = 1, hasNext = true; hasNext; page++) {
    const found = await search({ ...query, page })
    prices.push(...found.list.map(({ minprice }) => minprice))
    hasNext = found.hasNext!
  }
  expect(prices.length).toBeGreaterThan(120)
  expect(prices).toEqual(prices.toSorted((one, other) => one - other))
})

test('recommendations go on after the last product, and each can be opened', async () => {
  const pages = await Promise.all([1, 2, 3, 4, 5, 6, 7, 8].map(page => search({ page, recommend: true })))
  const goods = pages.flatMap(({ list }) => list)
  expect(new Set(goods.map(({ id }) => id)).size).toBe(320)
  const { id, title } = goods[319]
  expect(await call<ProductDetail>('product/searchDetail', { id, siteId: 3 })).toMatchObject({ id, title })
})

test('a live price can turn out to be sold out', async () => {
  const ask = (...[colour, cable]: string[]) =>
    call<ProductDetail>('product/searchDetail', {
      id: 20201,
      isRefresh: true,
      attribute: JSON.stringify({ カラー: colour, ケーブル: cable }),
    })
  expect((await ask('グラファイト', '1.2m')).isdel).toBe(0)
  expect((await ask('グラファイト', '3m')).isdel).toBe(1)
})

test('card, page, options, tariff, other offers and cart tell the same price and fees of all goods', () => {
  const newZealand = 6
  const goods = makeGoods()
  const costsOf = (id: number | string, attribute = '') => {
    const good = goodById(goods, id)!
    const sent = { productId: id, siteId: good.site, attribute, isBuyForMe: false } as AddCartRecord
    return priceOf([entryOf(sent, priceOfChoice(good, sent))], newZealand)
  }

  for (const good of goods.filter(({ site }) => site === 153)) {
    const { discountedPrice, salePrice } = ownSummaryOf(good, newZealand)
    const page = ownDetailOf(good, newZealand, false)
    for (const shown of [page, page.queryProductSkuVOS?.[0]])
      expect(shown, good.title[0]).toMatchObject({ discountedPrice, salePrice })
    expect(costsOf(good.id).totalPrice, good.title[0]).toBe(discountedPrice)
  }

  for (const good of goods.filter(({ site }) => site !== 153)) {
    const { minprice, minpriceold } = summaryOf(good, newZealand)
    const page = detailOf(good, newZealand, false)
    const duty = (minprice * Number(page.rate) * parseFloat(page.postalTaxRate)) / 100
    expect(page, good.title[0]).toMatchObject({
      minprice,
      minpriceold,
      maxpriceshowold: `${minpriceold} JPY`,
      tariff: `NZD ${duty.toFixed(2)}`,
    })

    const cheapest = page.param.find(({ price }) => price === minprice)!
    expect(cheapest.priceOld, good.title[0]).toBe(minpriceold)
    const choice = Object.fromEntries(cheapest.info.map(({ name, value }) => [name, value]))
    expect(costsOf(good.id, JSON.stringify(choice)), good.title[0]).toMatchObject({
      productSumPrice: minprice,
      handlingFeesSum: page.handlingFees,
      logisticFeesSum: page.logisticFees,
      communicationFeesSum: page.communicationFees,
    })

    // Either there is a fee for the way to the warehouse, or the listing says who pays for it.
    expect(!page.logisticFees, good.title[0]).toBe(!!page.moreproductinfo?.shipping_payer)

    for (const { id, discountPrice, storeID } of page.surugayasalerOtherDetail ?? []) {
      const offer = detailOf(goodById(goods, id)!, newZealand, false, id)
      expect(offer, `${id}`).toMatchObject({ minprice: discountPrice, sellerid: storeID })
    }
  }
})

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
  expect(sums(cart)).toEqual([12_800 + 4980, 300, 17_780 + 300 + 400 + 440 + 240, 2])

  const fan = { cartProductId: lineOf(cart, 30304).id, siteId: '' }
  const ticked = await call<CartContents>('memberCart/updateCart', { ...fan, isCheck: true, quantity: 3 })
  expect(sums(ticked)).toEqual([17_780 + 3 * 2750, 300, 19_160 + 3 * 2750 + 300, 3])
  expect(ticked.totalPriceShow).toBe((ticked.totalPrice * 0.0112).toFixed(2))

  const serviceFeeDTOList = [{ serviceFeeId: 1 }, { serviceFeeId: 2 }]
  const photographed = await call<CartContents>('memberCart/updateProductServiceFee', {
    ...fan,
    serviceFeeDTOList,
  })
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
  expect(cart.siteProductVOS?.filter(({ isCheck }) => !isCheck).map(({ productId }) => productId)).toEqual([
    30309,
  ])
  expect(cart.buyForMeProductVOS?.some(({ isCheck }) => isCheck)).toBe(false)
})

test('a filtered cart stays filtered when it is refreshed', async () => {
  const { siteProductVOS } = await cartOf({ siteId: 2 })
  expect((await call<CartContents>('memberCart/refreshCartProductStatus')).siteProductVOS).toEqual(
    siteProductVOS,
  )
})

test('what is put into the cart costs what it costs today, whatever the phone says', async () => {
  const camera = { productId: 20101, siteId: 1, isBuyForMe: false, title: '', image: '', price: 1 }
  const choice = (カラー: string, レンズ: string) => ({
    ...camera,
    attribute: JSON.stringify({ カラー, レンズ }),
  })
  await call('memberCart/addCart', choice('シルバー', '28mm付き'))
  await call('memberCart/addCart', choice('シルバー', '28mm付き'))
  expect(lineOf(await cartOf(), 20101)).toMatchObject({ price: 37_000, quantity: 2 })

  const unbuyable = [choice('サンド', '28mm付き'), { ...camera, attribute: '', productId: 60207 }]
  for (const record of unbuyable)
    await expect(call('memberCart/addCart', record)).rejects.toThrow('can’t be bought')
})
