import type { SignInMonth } from '../../src/api/member'
import { Refusal } from '../frame'
import { giveCoins } from '../members/coins'
import type { State } from '../state'
import { beijingTime, days, momentOf } from '../time'
import { gainSpins, SpinSource } from './wheel'

const coinsADay = 5
/** Every seventh day in a row brings more. */
const cycle = 7
const coinsAWeek = 30

const dayOf = (moment: number) => beijingTime(moment).slice(0, 10)

const signedDays = (state: State, member: number) =>
  state.coinRecords
    .filter(({ owner, isSignIn }) => owner === member && isSignIn)
    .map(({ at }) => dayOf(at))
    .sort()

/** Days in a row, up to today or to yesterday. */
function streakOf(signed: string[], now: number): number {
  let day = signed.includes(dayOf(now)) ? now : now - days
  let streak = 0
  for (; signed.includes(dayOf(day)); day -= days) streak++
  return streak
}

export function signInMonth(state: State, member: number, year: string, month: string): SignInMonth {
  const now = Date.now()
  const signed = signedDays(state, member)
  const isSignIn = signed.includes(dayOf(now))
  const signInCount = streakOf(signed, now)
  const done = signInCount % cycle
  const isRewardDay = isSignIn && done === 0
  const left = isRewardDay ? 0 : cycle - done - (isSignIn ? 0 : 1)
  return {
    dates: signed.filter(day => day.startsWith(`${year}-${month}-`)),
    markDate: dayOf(momentOf(dayOf(now)) + left * days),
    isSignIn,
    signInCount,
  }
}

/** Gives the coins for today, once, and a spin of the wheel. */
export function signIn(state: State, member: number): { goldAmount: number } {
  const now = Date.now()
  const signed = signedDays(state, member)
  if (signed.includes(dayOf(now)))
    throw new Refusal(['You have signed in today', '您今天已签到', '本日はチェックイン済みです'])
  const goldAmount = (streakOf(signed, now) + 1) % cycle === 0 ? coinsAWeek : coinsADay
  addSignIn(state, member, goldAmount, now)
  gainSpins(state, member, SpinSource.visit)
  return { goldAmount }
}

const addSignIn = (state: State, member: number, coins: number, at: number) =>
  giveCoins(state, member, coins, ['Daily sign-in', '每日签到', '毎日のチェックイン'], { at, isSignIn: true })

/** A sample member who has signed in on four days in a row, up to yesterday, and on some before. */
export function addSignIns(state: State, member: number) {
  for (const daysAgo of [16, 15, 13, 12, 11, 9, 4, 3, 2, 1])
    addSignIn(state, member, coinsADay, Date.now() - daysAgo * days)
}
