/*
 * Keeps the table that says what each kind of coupon is worth, and looks entries up by number.
 * Coupons in the state hold just that number, so changing an entry changes coupons that members
 * already have, and removing one makes every lookup of them throw. The pricing code reads entries
 * through definitionOf, while configOf turns them into the form that clients get.
 */
import type { CouponConfig, CouponType } from '../../src/api/coupon'
import { type Words, wordsInAll } from '../texts'

/**
 * The four name fields are left out because configOf makes them from words.
 */
interface Definition extends Omit<CouponConfig, 'name' | 'nameEn' | 'nameJp' | 'nameFt'> {
  id: number
  words: Words
}

/**
 * Several entries share this one object and configOf copies only the top level, so it must not be
 * changed through any of them.
 */
const allSites = { type: 0, rangeIds: [] }
/**
 * Limits a coupon to these sites. Its threshold is then compared with the sum of the lines from
 * those sites alone.
 */
const some = (...ids: number[]) => ({ type: 1, rangeIds: ids.map(id => ({ id })) })

/**
 * With type 1, discount is the percentage still to pay: 85 on 10,000 yen takes off 10,000 * 15 /
 * 100 = 1,500, and on 9,999 nothing, as that is below the threshold. With type 0 fixedDiscount is
 * in yen, and with type 2 weightReduction is in grams.
 */
export const definitions: Definition[] = [
  {
    id: 1,
    words: ['500 yen off your order', '满减券 500日元', '500円引き クーポン'],
    couponType: 1,
    type: 0,
    fixedDiscount: 500,
    thresholdAmount: 5000,
    useRange: allSites,
  },
  {
    id: 2,
    words: ['15% off at Amazon and Surugaya', '亚马逊·骏河屋 85折券', 'Amazon・駿河屋 15%引き'],
    couponType: 1,
    type: 1,
    discount: 85,
    thresholdAmount: 10_000,
    useRange: some(1, 2),
  },
  {
    id: 3,
    words: ['Free handling', '手续费减免券', '手数料無料 クーポン'],
    couponType: 2,
    type: 0,
    fixedDiscount: 300,
    thresholdAmount: 0,
    useRange: allSites,
  },
  {
    id: 4,
    words: ['Photos at half the price', '拍照服务半价券', '写真サービス半額'],
    couponType: 3,
    type: 1,
    discount: 50,
    thresholdAmount: 0,
    applicableServices: [1, 2],
  },
  {
    id: 5,
    words: ['500 g of shipping for free', '国际运费减重券 500克', '国際送料 500g分無料'],
    couponType: 2,
    type: 2,
    weightReduction: 500,
    thresholdAmount: 0,
  },
  {
    id: 6,
    words: ['300 yen off shipping', '国际运费券 300日元', '国際送料300円引き'],
    couponType: 1,
    type: 0,
    fixedDiscount: 300,
    thresholdAmount: 1000,
  },
  {
    id: 7,
    words: ['Reinforcement at half the price', '加固服务半价券', '補強サービス半額'],
    couponType: 3,
    type: 1,
    discount: 50,
    thresholdAmount: 0,
    applicableServices: [2],
  },
  {
    id: 8,
    words: ['1,000 yen off your order', '满减券 1,000日元', '1,000円引き クーポン'],
    couponType: 1,
    type: 0,
    fixedDiscount: 1000,
    thresholdAmount: 12_000,
    useRange: allSites,
  },
  {
    id: 9,
    words: ['2,000 yen off your order', '满减券 2,000日元', '2,000円引き クーポン'],
    couponType: 1,
    type: 0,
    fixedDiscount: 2000,
    thresholdAmount: 20_000,
    useRange: allSites,
  },
  {
    id: 10,
    words: ['10% off at Mercari', '煤炉 9折券', 'メルカリ 10%引き'],
    couponType: 1,
    type: 1,
    discount: 90,
    thresholdAmount: 5000,
    useRange: some(3),
  },
  {
    id: 11,
    words: ['300 yen off your order', '满减券 300日元', '300円引き クーポン'],
    couponType: 1,
    type: 0,
    fixedDiscount: 300,
    thresholdAmount: 2000,
    useRange: allSites,
  },
]

/** These pay for the way home, all others for an order. */
export const shippingCoupons = [5, 6, 7]

export function definitionOf(number: number): Definition {
  const definition = definitions.find(({ id }) => id === number)
  if (!definition) throw new Error(`There is no coupon ${number}`)
  return definition
}

const uses: Record<CouponType, Words> = {
  1: ['Goods', '商品', '商品'],
  2: ['Fees', '费用', '手数料'],
  3: ['Services', '服务', 'サービス'],
}
const shipping: Words = ['Shipping', '国际运费', '国際送料']

/** What a coupon pays for. */
export const useOf = (id: number): Words => {
  const { couponType } = definitionOf(id)
  // Services are told apart first, so 7 stays a service although it is in shippingCoupons. For 5
  // and 6 the couponType alone would say fees and goods.
  return couponType !== 3 && shippingCoupons.includes(id) ? shipping : uses[couponType]
}

export function configOf(number: number): CouponConfig {
  const { words, ...definition } = definitionOf(number)
  // The spread makes a new object, so the id is deleted from the copy and stays in the table. It
  // is typed as optional because delete demands that.
  const config: CouponConfig & { id?: number } = { ...definition, ...wordsInAll('name', words) }
  delete config.id // Only coupons on offer come with it.
  return config
}
