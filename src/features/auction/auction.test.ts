/*
 * Checks how an auction is read, timed and bid on, and what can be done about a bid afterwards.
 * Every moment is passed in as a number, so the results don't depend on when the tests run. One
 * auction serves as the base, and the cases replace single fields of it.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { BidOrder } from '@/api/dp'
import type { AuctionInfo, ProductDetail } from '@/api/product'
import { i18n, text } from '@/common/i18n'
import {
  BID,
  bidRequestOf,
  BUY_NOW,
  isBiddable,
  momentsOf,
  readAuction,
  refusalOf,
  statusAt,
  timeUntil,
} from './auction'
import { bidActions, statusesOf } from './bidList'

// Without this the last stubbed time zone would stay in force for the tests that follow.
afterEach(() => vi.unstubAllEnvs())

/**
 * These times name no zone. The first test fixes their meaning: 12:03:04 here is 04:03:04 in UTC,
 * eight hours behind.
 */
const info = {
  dpStatus: 2,
  startTime: '2026-03-01 09:00:00',
  endTime: '2026-03-02 12:03:04',
  productCondition: 'true',
  currentPrice: 500,
  buyNowPrice: 900,
} as AuctionInfo
const auctionWith = (fields: Partial<AuctionInfo> = {}) =>
  readAuction({ storeId: 125, url: '/x', storelogo: '/l', dpInfo: { ...info, ...fields } } as ProductDetail)!

test.each(['Asia/Shanghai', 'America/Los_Angeles', 'Pacific/Auckland'])(
  'an auction ends at the same moment in %s',
  zone => {
    vi.stubEnv('TZ', zone)
    const end = Date.parse('2026-03-02T04:03:04Z')
    const day = 86_400_000
    // 7,384,000 ms are 2 hours, 3 minutes and 4 seconds, which come on top of the one day.
    expect(timeUntil(info.endTime, end - day - 7_384_000)).toEqual({
      day: '01',
      hour: '02',
      min: '03',
      second: '04',
    })
    // Two days before the end is earlier than the start on 1 March, one millisecond before it the
    // auction still runs, and the end itself already counts as over.
    expect([end - 2 * day, end - 1, end].map(now => statusAt(info, now))).toEqual([1, 2, 3])
  },
)

test('what the server says of an auction that doesn’t run holds, and a time that can’t be read changes nothing', () => {
  // Only status 2 looks at the times at all. Comparisons with unreadable ones must come out false,
  // so that it stays 2.
  expect([1, 2, 3].map(dpStatus => statusAt({ ...info, dpStatus, startTime: '', endTime: '-' }, 0))).toEqual([
    1, 2, 3,
  ])
  // The text '3' is read as a number. Null and an empty text count as running, and then moment 0,
  // long before the start, makes them 1.
  expect(
    ['3', null, ''].map(dpStatus => statusAt({ ...info, dpStatus: dpStatus as unknown as number }, 0)),
  ).toEqual([3, 1, 1])
})

test('only the word "true" opens an auction to the service', () => {
  expect(
    ['true', 'TRUE', 'false', undefined].filter(productCondition =>
      isBiddable({ ...info, productCondition }),
    ),
  ).toEqual(['true'])
})

test('bids are placed now or so many minutes before the end', () => {
  const moments = (beforeEndMinutes?: number[] | null) => momentsOf(auctionWith({ beforeEndMinutes }).info)
  expect(moments([30, 10]).map(({ value }) => value)).toEqual([0, 30, 10])
  // A null list leaves just the choice to bid at once.
  expect(moments(null)).toHaveLength(1)
})

const offer = { myPrice: '800', beforeEndMinute: 10 }

test('both kinds of bids', () => {
  const seller = { sellerId: 's1', name: '', sellerAvatar: '' }
  // The typed '800' is sent as a number, and the seller's empty name as null.
  expect(bidRequestOf(auctionWith({ sellerInfo: seller }), BID, offer)).toEqual({
    siteId: 125,
    attribute: null,
    priceType: 2,
    beforeEndMinute: 10,
    count: 1,
    link: '/x',
    myPrice: 800,
    price: 500,
    siteLogo: '/l',
    sellersId: 's1',
    sellersName: null,
  })
  // Buying now ignores the offer: both prices are the 900 of the auction, and no minute is sent.
  expect(bidRequestOf(auctionWith(), BUY_NOW, offer)).toMatchObject({
    priceType: 1,
    beforeEndMinute: '',
    myPrice: 900,
    price: 900,
    sellersId: null,
  })
})

// The empty text becomes 0 and counts as no amount. A bid equal to the current 500 is refused too,
// so 501 is the lowest that passes.
test.each([
  ['', i18n.v2.bidding35],
  ['500', text('v2.bidding34', { num: 500 })],
  ['501', undefined],
])('a bid of "%s" on 500 yen is refused with %s', (myPrice, refusal) => {
  expect(refusalOf(bidRequestOf(auctionWith(), BID, { ...offer, myPrice }))).toBe(refusal)
})

test.each([
  [undefined, '1,2'],
  ['0', '1,2'],
  ['3,5,6', '3,5,6'],
  ['4', '4'],
])('the page for bids %s asks for %s', (id, statuses) => {
  expect(statusesOf(id).join()).toBe(statuses)
})

/**
 * The base auction ends about four hours after this moment, the one from 1 March ended 22 hours
 * before it.
 */
const now = Date.parse('2026-03-02T00:00:00Z')
const bid = (fields: Partial<BidOrder>, endTime = info.endTime) =>
  ({ status: 1, paymentExpireTime: 'soon', products: [{ dpStatus: 2, endTime }], ...fields }) as BidOrder

test.each<[string, BidOrder, object]>([
  ['unpaid', bid({}), { canPay: true, canTakeBack: false, deadline: 'soon' }],
  [
    'unpaid, and the auction has ended meanwhile',
    bid({}, '2026-03-01 10:00:00'),
    { canPay: false, deadline: 'soon' },
  ],
  [
    'placed later',
    bid({ status: 2, paidStatus: 1, synStatus: 1, beforeEndMinute: 5 }),
    { canPay: false, canTakeBack: true, deadline: undefined },
  ],
  [
    'placed at once',
    bid({ status: 2, paidStatus: 1, synStatus: 1, beforeEndMinute: 0 }),
    { canTakeBack: false },
  ],
])('what can be done about a bid: %s', (_, order, expected) => {
  expect(bidActions(order, now)).toMatchObject(expected)
})
