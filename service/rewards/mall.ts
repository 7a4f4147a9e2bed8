/*
 * Sells coupons for coins and shows a member's coin history. The offers are fixed in the code, and
 * what changes lies in the state: an exchange takes coins and gives a coupon, and the coin records
 * supply both the history and the number of exchanges that the product list shows. Offers refer to
 * coupons by number, and texts and values come from the coupon definitions.
 */
import type { MallProduct, PointRecord } from '../../src/api/point'
import type { LanguageCode } from '../../src/request/languages'
import { giveCoupon } from '../coupons/rules'
import { definitionOf, useOf } from '../coupons/definitions'
import { Refusal } from '../frame'
import { coinsOf, giveCoins } from '../members/coins'
import { inWords } from '../money'
import type { State } from '../state'
import { beijingTime, days } from '../time'
import { type Words, wordsIn } from '../texts'

/** A coupon that is paid with coins; it lasts for so many days. */
interface Offer {
  /**
   * The product's number, by which coin records are counted. It must be unique, while a coupon may
   * appear in several offers: coupon 11 costs 60 coins for 30 days or 45 coins for 3 days.
   */
  id: number
  coupon: number
  coins: number
  lasts: number
  /** Taken by others. */
  taken: number
  /** Offered only for these days from now on. */
  endsIn?: number
}

const offers: Offer[] = [
  { id: 1, coupon: 11, coins: 60, lasts: 30, taken: 1264 },
  { id: 2, coupon: 1, coins: 100, lasts: 30, taken: 873 },
  { id: 3, coupon: 8, coins: 200, lasts: 30, taken: 412 },
  { id: 4, coupon: 9, coins: 380, lasts: 30, taken: 96 },
  { id: 5, coupon: 3, coins: 50, lasts: 14, taken: 2051 },
  { id: 6, coupon: 4, coins: 80, lasts: 14, taken: 540 },
  { id: 7, coupon: 6, coins: 60, lasts: 60, taken: 718 },
  { id: 8, coupon: 5, coins: 150, lasts: 60, taken: 233 },
  { id: 9, coupon: 7, coins: 40, lasts: 60, taken: 187 },
  { id: 10, coupon: 10, coins: 240, lasts: 7, taken: 65, endsIn: 12 },
  { id: 11, coupon: 2, coins: 600, lasts: 30, taken: 31, endsIn: 12 },
  { id: 12, coupon: 11, coins: 45, lasts: 3, taken: 902, endsIn: 5 },
]

const exchanged: Words = ['Exchanged for a coupon', '兑换优惠券', 'クーポンと交換']

function leastOf(coupon: number): Words {
  // A coupon without a threshold counts as 0 and is described as good for any amount.
  const { thresholdAmount: yen = 0 } = definitionOf(coupon)
  return yen
    ? [`for ${inWords(yen)} yen and more`, `满${inWords(yen)}日元可用`, `${inWords(yen)}円以上で使えます`]
    : ['for any amount', '无金额门槛', '金額の条件なし']
}

export function mallProducts(state: State, language: LanguageCode): MallProduct[] {
  const words = (text: Words) => wordsIn(language, text)
  // The quantity adds the exchanges of all members to the fixed number. The dates of a limited
  // offer are reckoned from the moment of the call, so they move on from day to day; other offers
  // get null for both.
  return offers.map(({ id, coupon, coins, lasts, taken, endsIn }) => ({
    id,
    productImage: `/pictures/rewards/coupon-${coupon}.${language}.svg`,
    productName: words(definitionOf(coupon).words),
    exchangePoints: coins,
    exchangedQuantity: taken + state.coinRecords.filter(({ product }) => product === id).length,
    cycleExpireStart: endsIn ? beijingTime(Date.now()).slice(0, 10) : null,
    cycleExpireEnd: endsIn ? beijingTime(Date.now() + endsIn * days).slice(0, 10) : null,
    description: `<p>${words(useOf(coupon))}: ${words(leastOf(coupon))}</p><p>${words([
      `You find the coupon under “My Coupons” at once. It is valid for ${lasts} days.`,
      `兑换后优惠券会立即放入“我的优惠券”，有效期${lasts}天。`,
      `交換するとすぐに「マイクーポン」に入ります。有効期間は${lasts}日間です。`,
    ])}</p>`,
  }))
}

export function exchange(state: State, owner: number, product: number) {
  const offer = offers.find(({ id }) => id === product)
  if (!offer) throw new Refusal(['This product is gone', '该商品已下架', 'この商品は終了しました'])
  // Both checks come before any change, so a refused exchange costs nothing. Having exactly the
  // price is enough: 200 coins buy product 3, 199 don't.
  if (coinsOf(state, owner) < offer.coins)
    throw new Refusal(['You don’t have enough coins', '金币不足', 'コインが足りません'])
  // The product number goes along with the coins because the product list counts coin records by
  // it.
  giveCoins(state, owner, -offer.coins, exchanged, { product })
  giveCoupon(state, owner, offer.coupon, offer.lasts)
}

export const coinLog = (state: State, member: number, language: LanguageCode): PointRecord[] =>
  state.coinRecords
    .filter(({ owner }) => owner === member)
    .sort((a, b) => b.at - a.at)
    .map(({ id, title, coins, at }) => ({
      id,
      description: wordsIn(language, title),
      pointAmount: coins,
      createTime: beijingTime(at),
    }))
