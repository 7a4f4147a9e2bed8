/*
 * Turns typed codes into coupons and coins, and lists what a member has redeemed. `redeem` checks
 * the whole input before it changes the state, then records the codes and hands out the sum of
 * their rewards. `redemptions` reads those records back and looks up each reward in the same
 * table, so a record holds the code and not what it brought.
 */
import { giveCoupon } from '../coupons/rules'
import type { Caller } from '../frame'
import { giveCoins } from '../members/coins'
import { sum } from '../numbers'
import type { State } from '../state'
import { beijingTime } from '../time'
import { type Words, wordsIn } from '../texts'

/** A code that a member has redeemed. */
export interface Redeemed {
  owner: number
  code: string
  at: number
}

/** What each code brings; it works once for each member. */
const codes: Record<string, { coupons: number[]; coins: number }> = {
  SELVANE: { coupons: [1, 11], coins: 50 },
  SAKURA: { coupons: [8], coins: 0 },
  COINS: { coupons: [], coins: 30 },
}
const couponLasts = 30

const REDEEMED = 1
const FAILED = 0
const USED_UP = -1

const thanks: Words = [
  'Your rewards are in your account',
  '奖励已发放到您的账户',
  '特典をアカウントに追加しました',
]

/** Several codes may be typed with blanks between them. If one of them is wrong, none is redeemed. */
export function redeem(state: State, typed: string, { account, language }: Caller) {
  const owner = account.member.id
  // The set drops repeats, so "sakura SAKURA" counts once. Blank input leaves one empty text,
  // which is no key of the table and fails below.
  const wanted = [...new Set(typed.trim().toUpperCase().split(/\s+/))]
  const none = { Coupons: 0, Golds: 0 }
  if (wanted.some(code => !Object.hasOwn(codes, code))) return { code: FAILED, ...none }
  if (state.redeemed.some(one => one.owner === owner && wanted.includes(one.code)))
    return { code: USED_UP, ...none }

  // "SELVANE COINS" gives coupons 1 and 11 and 50 + 30 = 80 coins.
  const coupons = wanted.flatMap(code => codes[code].coupons)
  const coins = sum(wanted.map(code => codes[code].coins))
  for (const code of wanted) state.redeemed.push({ owner, code, at: Date.now() })
  for (const coupon of coupons) giveCoupon(state, owner, coupon, couponLasts)
  if (coins) giveCoins(state, owner, coins, ['Code redeemed', '兑换码兑换', 'コード引き換え'])
  return { code: REDEEMED, msg: wordsIn(language, thanks), Coupons: coupons.length, Golds: coins }
}

export const redemptions = (state: State, { account, language }: Caller) => ({
  Records: state.redeemed
    .filter(({ owner }) => owner === account.member.id)
    .toReversed()
    .map(({ code, at }) => {
      // A code removed from the table would make this throw for members who have redeemed it.
      const { coupons, coins } = codes[code]
      const parts: Words[] = []
      if (coupons.length)
        parts.push([
          `${coupons.length} ${coupons.length === 1 ? 'coupon' : 'coupons'}`,
          `${coupons.length}张优惠券`,
          `クーポン${coupons.length}枚`,
        ])
      if (coins) parts.push([`${coins} coins`, `${coins}金币`, `${coins}コイン`])
      return { AddTime: beijingTime(at), Bonus: parts.map(part => wordsIn(language, part)).join(' + ') }
    }),
})
