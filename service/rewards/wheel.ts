import type { Prize, TurntableInfo, WheelPrize, Winner } from '../../src/api/marketing'
import type { LanguageCode } from '../../src/request/languages'
import { giveCoupon } from '../coupons/rules'
import { definitionOf } from '../coupons/definitions'
import { Refusal } from '../frame'
import { giveCoins } from '../members/coins'
import { inWords } from '../money'
import { sum } from '../numbers'
import type { State } from '../state'
import { beijingTime, days } from '../time'
import { type Words, wordsIn } from '../texts'

/** Where spins come from, by their keys in the dictionary. */
export const SpinSource = { visit: 1, order: 2, friend: 3 } as const
type SpinSource = (typeof SpinSource)[keyof typeof SpinSource]

/** Spins that a member was given. */
export interface Spins {
  owner: number
  source: SpinSource
  count: number
  at: number
}

/** A spin that was used, and what it won. */
export interface Draw {
  owner: number
  prize: number
  at: number
}

/** The sectors of the wheel, clockwise from the top: coins, or a coupon by its definition. The weight is its chance. */
export const prizes: { id: number; coins?: number; coupon?: number; weight: number }[] = [
  { id: 11, coins: 10, weight: 30 },
  { id: 12, coupon: 11, weight: 20 },
  { id: 13, coins: 50, weight: 10 },
  { id: 14, coupon: 1, weight: 10 },
  { id: 15, coins: 20, weight: 25 },
  { id: 16, coupon: 8, weight: 5 },
]

const COUPON = 2
const COINS = 3
const couponLasts = 30

export const yenOf = (coupon: number) => definitionOf(coupon).fixedDiscount ?? 0

/** A prize's name is an amount of money or coins. The app adds the words. */
const sectorOf = ({ id, coins, coupon }: (typeof prizes)[number]): WheelPrize =>
  coupon === undefined
    ? { id, awardType: COINS, awardName: String(coins) }
    : { id, awardType: COUPON, awardName: `JPY ${inWords(yenOf(coupon))}` }

const prizeOf = (id: number) => prizes.find(prize => prize.id === id)!

const spinsOf = (state: State, member: number) => state.spins.filter(({ owner }) => owner === member)
const drawsOf = (state: State, member: number) => state.draws.filter(({ owner }) => owner === member)

export const gainSpins = (state: State, owner: number, source: SpinSource, count = 1, at = Date.now()) =>
  state.spins.push({ owner, source, count, at })

export function wheelOf(state: State, member: number): TurntableInfo {
  const spins = spinsOf(state, member)
  const draws = drawsOf(state, member)
  const totalNum = sum(spins.map(({ count }) => count))
  return {
    totalNum,
    awardNum: draws.length,
    remainingNumber: totalNum - draws.length,
    details: spins.toReversed().map(({ source, count, at }) => ({
      sourceType: String(source),
      obtainTime: beijingTime(at),
      number: count,
    })),
    awardDetails: [
      ...prizes.map(sectorOf),
      ...draws
        .toReversed()
        .map(({ prize, at }) => ({ ...sectorOf(prizeOf(prize)), raffleTime: beijingTime(at) })),
    ],
  }
}

/** Uses up a spin, and gives what it wins at once. */
export function draw(state: State, owner: number, chance = Math.random()): Prize {
  if (wheelOf(state, owner).remainingNumber <= 0)
    throw new Refusal(['You have no spins left', '您的抽奖次数已用完', '抽選回数が残っていません'])
  let left = chance * sum(prizes.map(({ weight }) => weight))
  const { id, coins, coupon } = prizes.find(({ weight }) => (left -= weight) < 0) ?? prizes[0]
  state.draws.push({ owner, prize: id, at: Date.now() })
  if (coupon === undefined) {
    giveCoins(state, owner, coins!, ['Lucky wheel', '幸运转盘', 'ラッキールーレット'])
    return { id, type: COINS, points: coins }
  }
  giveCoupon(state, owner, coupon, couponLasts)
  return { id, type: COUPON, amountMoney: yenOf(coupon), currencyName: 'JPY' }
}

/** The latest winners: members, and some made-up ones. */
export const winners = (state: State): Winner[] =>
  [
    ...state.draws.toReversed(),
    { owner: 583204, prize: 14 },
    { owner: 604417, prize: 13 },
    { owner: 597730, prize: 12 },
  ]
    .slice(0, 10)
    .map(({ owner, prize }) => {
      const { awardType, awardName } = sectorOf(prizeOf(prize))
      return { customerId: owner, awardType, awardName }
    })

/** The event as its designer left it: the wheel, the button below it, and what was won. */
export function wheelEvent(language: LanguageCode) {
  const picture = (name: string) => `/pictures/rewards/${name}.${language}.svg`
  const parts = [
    { type: 'title', cont: { name: wordsIn(language, title), link: '', linktype: '' } },
    {
      type: 'turntable',
      margin1: 12,
      cont: { imglist: ['frame', 'face', 'pointer'].map(name => ({ url: picture(name) })) },
    },
    {
      type: 'iadvimg',
      margin1: 8,
      margin3: 16,
      defin7: '1',
      defin8: '1',
      cont: { image: picture('draw') },
    },
  ]
  const now = Date.now()
  return {
    content: JSON.stringify(parts),
    startTime: beijingTime(now - 10 * days),
    endTime: beijingTime(now + 20 * days),
  }
}
const title: Words = [
  'Spin and win coupons and coins',
  '转动转盘，赢取优惠券和金币',
  '回してクーポンとコインをゲット',
]

/** A sample member who has three spins left and has won twice. */
export function addSpins(state: State, member: number) {
  const ago = (count: number) => Date.now() - count * days
  gainSpins(state, member, SpinSource.friend, 1, ago(8))
  gainSpins(state, member, SpinSource.order, 3, ago(5))
  gainSpins(state, member, SpinSource.visit, 1, ago(1))
  state.draws.push({ owner: member, prize: 11, at: ago(5) }, { owner: member, prize: 12, at: ago(4) })
}
