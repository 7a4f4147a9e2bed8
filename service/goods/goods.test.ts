// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import type { AddCartRecord } from '../../src/api/memberCart'
import type { FoundProducts, ProductDetail, ProductSummary } from '../../src/api/product'
import { startService } from '../client'
import { entryOf, priceOf, priceOfChoice } from '../cart/rules'
import { goodById, makeGoods } from './index'
import { photoLook } from './looks'
import { ownDetailOf, ownSummaryOf } from './own'
import { detailOf, summaryOf } from './record'
import { pictures } from '../pictures'

let call: ReturnType<typeof startService>['call']
// `void` keeps the hook from returning anything, because Vitest takes a returned function for a
// cleanup.
beforeEach(() => void ({ call } = startService()))

/** Read in Japanese, as the sellers write. */
const search = (query: object) =>
  call<FoundProducts<ProductSummary> & { totalPage: number }>(
    'product/search',
    { page: 1, pageSize: 40, ...query },
    'ja_JP',
  )

type Found = ProductSummary
const named = (word: string) => (good: Found) => good.title.split(' ').includes(word)
const labelled = (label: string) => (good: Found) => good.labels.includes(label)

// Each row pairs a query with a check on what the client receives, made from titles, labels and
// prices instead of the filter code. Sizes 4, for instance, must give titles with the word XLサイズ,
// the fourth size.
test.each<[query: object, fits: (good: Found) => boolean]>([
  [{ siteId: 3, keywords: '昭和 映写機' }, ({ title }) => title.includes('昭和') && title.includes('映写機')],
  [{ siteId: '', keywords: 'Rotary TELEPHONE' }, ({ title }) => title.includes('電話')], // the translated title too
  [
    { siteId: 2, minPrice: '20000', maxPrice: '30000' },
    good => good.minprice >= 20000 && good.minprice <= 30000,
  ],
  [{ siteId: 3, status: 1 }, ({ isdel }) => isdel === 0],
  [{ siteId: 3, fineness: ['1', '2'] }, ({ labels }) => labels[0] !== '中古'],
  [{ siteId: 3, classId: 3, color: ['4', '11'] }, good => named('レッド')(good) || named('ブルー')(good)],
  [{ siteId: 5, news: '2' }, labelled('中古')],
  [{ siteId: 5, discounts: true }, ({ iscan }) => iscan],
  [{ siteId: 5, sales: false }, good => !labelled('予約')(good)],
  [{ siteId: 5, genders: '2', sizes: '4' }, good => named('メンズ')(good) && named('XLサイズ')(good)],
  [{ siteId: 6, others: '2' }, named('特典付き')],
  [{ siteId: 7, others: '1,2' }, good => named('シングル')(good) || named('鑑定済み')(good)],
  [{ siteId: 8, others: '1' }, named('ベビー')],
  [{ siteId: 2, others: '1' }, labelled('新品')],
  [{ siteId: 3, keywords: 'used film camera' }, labelled('中古')],
  [{ siteId: '', keywords: 'vintage kimono' }, named('着物')],
  [{ siteId: 3, keywords: 'フィルムカメラ' }, ({ title }) => title.startsWith('フィルム カメラ')],
])('a search for %j finds only what fits', async (query, fits) => {
  const { list } = await search(query)
  // Ids below 100000 belong to the goods written by hand, which are left out of the check.
  const goods = list.filter(({ id }) => Number(id) > 99999)
  // An empty result would pass the next check without proving anything.
  expect(goods.length).toBeGreaterThan(0)
  expect(goods.filter(good => !fits(good))).toEqual([])
})

// The first two rows differ only in `status`, so the second shows that the item exists and the
// first that `status` 1 leaves it out.
test.each([
  [{ siteId: 3, keywords: '水晶玉', status: 1 }, 0],
  [{ siteId: 3, keywords: '水晶玉', status: 2 }, 1],
  [{ siteId: 3, keywords: '昭和 ガラス' }, 0], // every word counts
])('a search for %j finds %i goods', async (query, count) => {
  expect((await search(query)).list).toHaveLength(count)
})

test('every popular word finds goods in each language', async () => {
  const popular = await call<Record<string, string>[]>('product/hotWords')
  // A popular word is a record with one value per language; each value is searched for on its own.
  const words = popular.flatMap(word => Object.values(word))
  expect(words).toContain('相機')
  for (const keywords of words) expect((await search({ siteId: 3, keywords })).list, keywords).not.toEqual([])
})

test('a photo finds what looks like it', async () => {
  // The picture is fetched from the picture routes directly, and `photoLook` turns its bytes into
  // the look to search by. Only the first two results are checked; others may follow them.
  const photo = await pictures.request('/goods/kimono.straw.side.own.webp')
  const look = await photoLook(await photo.arrayBuffer())
  const { list } = await search({ siteId: 3, queryVector: look })
  expect(list.slice(0, 2).map(({ title }) => title.split(' ')[0])).toEqual(['着物', '着物'])
})

test('the cheapest come first, page after page', async () => {
  const query = { siteId: 3, sortBy: 3, pageSize: 200 }
  const prices: number[] = []
  for (let page = 1, hasNext = true; hasNext; page++) {
    const found = await search({ ...query, page })
    prices.push(...found.list.map(({ minprice }) => minprice))
    hasNext = found.hasNext!
  }
  // More than 1000 prices at 200 a page take at least six pages, so the order is also checked
  // where one page meets the next.
  expect(prices.length).toBeGreaterThan(1000)
  // `toSorted` returns a copy; sorting in place would compare the list with itself.
  expect(prices).toEqual(prices.toSorted((one, other) => one - other))
})

test('a live price can turn out to be sold out', async () => {
  const ask = (...[colour, cable]: string[]) =>
    call<ProductDetail>('product/searchDetail', {
      id: 20201,
      isRefresh: true,
      attribute: JSON.stringify({ カラー: colour, ケーブル: cable }),
    })
  expect((await ask('グラファイト', '1.2m')).isdel).toBe(0)
  // Only the cable differs from the line before, so it is the combination that is sold out, not
  // the whole product.
  expect((await ask('グラファイト', '3m')).isdel).toBe(1)
})

test('card, page, options, tariff, other offers and cart tell the same price and fees', () => {
  const newZealand = 6
  const numbers = { lastNumber: 0 }
  // Those that were written by hand, and some of the others.
  const goods = makeGoods().filter(({ id }) => id < 100_000 || id % 20 === 0)
  // Puts one good with the given options into a cart entry and returns its costs, the cart's side
  // of the comparisons below.
  const costsOf = (id: number | string, attribute = '') => {
    const good = goodById(goods, id)!
    const sent = { productId: id, siteId: good.site, attribute, isBuyForMe: false } as AddCartRecord
    return priceOf([entryOf(numbers, sent, priceOfChoice(good, sent))], newZealand)
  }

  const reader = { area: newZealand, language: 'en' } as const
  // Goods of site 153 have card and page functions of their own, with other price fields, so they
  // are compared apart from the rest.
  for (const good of goods.filter(({ site }) => site === 153)) {
    const { discountedPrice, salePrice } = ownSummaryOf(good, reader)
    const page = ownDetailOf(good, reader, false)
    // Without a first SKU the second value is undefined and fails the match, so the page must have
    // one.
    for (const shown of [page, page.queryProductSkuVOS?.[0]])
      expect(shown, good.title[0]).toMatchObject({ discountedPrice, salePrice })
    expect(costsOf(good.id).totalPrice, good.title[0]).toBe(discountedPrice)
  }

  for (const good of goods.filter(({ site }) => site !== 153)) {
    const { minprice, minpriceold } = summaryOf(good, newZealand)
    const page = detailOf(good, newZealand, false)
    // Works the duty out again from the page's own figures: 10000 yen at a rate of 0.01 are 100
    // dollars, and a tax of 10% makes 10.00. `parseFloat` reads the number and ignores a percent
    // sign after it.
    const duty = (minprice * Number(page.rate) * parseFloat(page.postalTaxRate)) / 100
    expect(page, good.title[0]).toMatchObject({
      minprice,
      minpriceold,
      maxpriceshowold: `${minpriceold} JPY`,
      tariff: `NZD ${duty.toFixed(2)}`,
    })

    // Some option must cost exactly the price on the card; if none does, the next line throws.
    const cheapest = page.param.find(({ price }) => price === minprice)!
    expect(cheapest.priceOld, good.title[0]).toBe(minpriceold)
    // Rebuilds the options as JSON from names to values, so that the cart prices this very choice.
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
      // The offer's id both finds the good and, as the last argument, selects the offer; its page
      // must then give the price and seller that the list promised.
      const offer = detailOf(goodById(goods, id)!, newZealand, false, id)
      expect(offer, `${id}`).toMatchObject({ minprice: discountPrice, sellerid: storeID })
    }
  }
})
