// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import type { AddCartRecord } from '../../src/api/memberCart'
import type { FoundProducts, ProductDetail, ProductSummary } from '../../src/api/product'
import { startService } from '../client'
import { entryOf, priceOf, priceOfChoice } from '../cart/cart'
import { goodById, makeGoods } from './index'
import { ownDetailOf, ownSummaryOf } from './own'
import { detailOf, summaryOf } from './record'

let call: ReturnType<typeof startService>['call']
beforeEach(() => void ({ call } = startService()))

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
  const numbers = { lastNumber: 0 }
  const goods = makeGoods()
  const costsOf = (id: number | string, attribute = '') => {
    const good = goodById(goods, id)!
    const sent = { productId: id, siteId: good.site, attribute, isBuyForMe: false } as AddCartRecord
    return priceOf([entryOf(numbers, sent, priceOfChoice(good, sent))], newZealand)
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
