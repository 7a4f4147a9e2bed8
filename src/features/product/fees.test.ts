/*
 * Checks the rows and tags that a product page derives from a raw record: fees, facts of the
 * listing, the payer of the freight and the notices. Each case overrides a few fields of the
 * sample and passes through `readProduct` first, as the functions expect its result.
 */
import { expect, test } from 'vitest'
import type { ProductDetail } from '@/api/product'
import { i18n } from '@/common/i18n'
import { yenLast } from '@/common/price'
import { feeRows, freightPayer, propertyRows, tagsOf } from './fees'
import { readProduct } from './product'
import { sampleRecord } from './sampleRecord'

/**
 * Has to equal the text in the code under test character by character, since `feeRows` compares
 * the whole string.
 */
const SELLER_PAYS = '送料込み(出品者負担)'
/**
 * Gives undefined when there is no such row, which differs from a row whose value is empty or '0'.
 */
const valueOf = (rows: ReturnType<typeof feeRows>, key: string) =>
  rows.find(({ keyName }) => keyName === key)?.value

// A fee of 0 counts as not set although its text says '0 JPY'. A seller who pays hides the fee of
// 440. Only store 2 has a `salenumber` row, with '0' when there is no variant.
test.each<[Partial<ProductDetail>, string, string | undefined]>([
  [{ handlingFees: 300, handlingFeesShow: '300 JPY' }, 'handlingFeesShow', yenLast(300)],
  [{ handlingFees: 0, handlingFeesShow: '0 JPY' }, 'handlingFeesShow', i18n.v2.notSet],
  [{ logisticFees: 440, logisticFeesShow: '440 JPY' }, 'logisticFeesShow', yenLast(440)],
  [
    {
      logisticFees: 440,
      logisticFeesShow: '440 JPY',
      moreproductinfo: { shipping_payer: { name: SELLER_PAYS } },
    },
    'logisticFeesShow',
    SELLER_PAYS,
  ],
  [{ tariff: '' }, 'tariff', i18n.v2.notSet],
  [{ saleDate: '2026-03-01T00:00:00' }, 'saleDate', '2026-03-01 00:00:00'],
  [{ storeId: 2 }, 'salenumber', '0'],
  [{ storeId: 3 }, 'salenumber', undefined],
])('%o: %s is %s', (fields, key, value) => {
  expect(valueOf(feeRows(readProduct(sampleRecord(fields))), key)).toBe(value)
})

const amazon = {
  storeId: 1,
  amazonShopStatus: '在庫あり',
  amazonShippedDateShow: '1~2日',
  saleDate: '2026-01-02',
}

// Without a freight text the Amazon rows name the seller as payer, while '￥500' names nobody. A
// preorder swaps the delivery days for the release date. The last case has five rows although the
// listing fills only one of them.
test.each<[Partial<ProductDetail>, string[], ReturnType<typeof freightPayer>]>([
  [amazon, ['amazonShopStatus', 'amazonFreightShow', 'amazonShippedDateShow'], 'seller'],
  [{ ...amazon, amazonShopStatus: '予約' }, ['amazonShopStatus', 'amazonFreightShow', 'saleDate'], 'seller'],
  [
    { ...amazon, amazonFreightShow: '￥500' },
    ['amazonShopStatus', 'amazonFreightShow', 'amazonShippedDateShow'],
    undefined,
  ],
  [{ storeId: 1 }, [], undefined],
  [{}, [], undefined],
  [
    { moreproductinfo: { shipping_payer: { name: '着払い(購入者負担)' } } },
    ['item_condition', 'shipping_from_area', 'shipping_payer', 'shipping_method', 'shipping_duration'],
    'buyer',
  ],
])('what the listing tells, and who pays the freight, case %#', (fields, keys, payer) => {
  const rows = propertyRows(readProduct(sampleRecord(fields)))
  expect(rows.map(({ keyName }) => keyName)).toEqual(keys)
  expect(freightPayer(rows)).toBe(payer)
})

test('a release keeps its day west of Japan', () => {
  // JavaScript reads a date alone as midnight UTC, which is still 28 February on clocks west of
  // Greenwich. The row has to show 1 March there too.
  const preorder = { ...amazon, amazonShopStatus: '予約', saleDate: '2026-03-01' }
  expect(valueOf(propertyRows(readProduct(sampleRecord(preorder))), 'saleDate')).toBe('2026-03-01')
})

const { goodsDetails13: fewWays, goodsDetails15: noIslands, goodsDetails16: dear, riskySeller } = i18n.v2

// The first limit is inclusive, so 30,000 is tagged and 29,999 is not. The second is exclusive:
// 100,000 gets no further tag, but an old price of 100,001 does.
test.each<[Partial<ProductDetail>, string[]]>([
  [{ labels: '新品|限定', maxprice: 29_999 }, ['新品', '限定']],
  [{ maxprice: 30_000 }, [fewWays]],
  [{ maxprice: 100_000, maxpriceold: 100_000 }, [fewWays]],
  [{ maxprice: 100_000, maxpriceold: 100_001 }, [fewWays, dear]],
  [{ moreproductinfo: { shipping_method: { name: '未定' } }, isRiskSeller: true }, [noIslands, riskySeller]],
  [{ moreproductinfo: { shipping_method: { name: 'ゆうパック' } } }, []],
])('%o is tagged %o', (fields, tags) => {
  // Empties the sample's labels, which would otherwise add tags to each case. A case with its own
  // labels still wins, as its fields are spread later.
  const product = readProduct(sampleRecord({ labels: '', ...fields }))
  expect(tagsOf(product, 100_000).map(({ text }) => text)).toEqual(tags)
})
