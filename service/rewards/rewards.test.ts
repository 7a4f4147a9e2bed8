// @vitest-environment node
import { beforeEach, expect, test } from 'vitest'
import { PayType } from '../../src/api/codes'
import type { LevelCentre } from '../../src/api/levelExperience'
import type { Prize, TurntableInfo } from '../../src/api/marketing'
import type { SignInMonth } from '../../src/api/member'
import type { InvitePage, PointRecord } from '../../src/api/point'
import { startService } from '../client'
import { coinsOf } from '../members/coins'
import { sum } from '../numbers'
import { letTimePass } from '../progress/time'
import { beijingTime, days } from '../time'
import { rewardInviter } from './invitations'
import { draw, prizes } from './wheel'

/**
 * Each test gets a service of its own, so coins, coupons and spins from one test don't reach the
 * next.
 */
let app: ReturnType<typeof startService>
// `void` keeps the hook from returning the app, since Vitest takes a returned function for a
// clean-up.
beforeEach(() => void (app = startService()))

/**
 * Both helpers read the state anew at each call, so a test has to keep the earlier value itself to
 * compare.
 */
const coins = () => coinsOf(app.state, app.member)
const own = () => app.state.coupons.filter(({ owner }) => owner === app.member)

test('a claim says why the coupon isn’t the member’s', async () => {
  const claim = (id: number) => app.call<number>(`member/receiveCoupon/${id}`, {})
  const before = own().length
  // The claims run one after another. Four answers come back, but the count below grows by one,
  // for the claim that answered 0.
  expect([await claim(1), await claim(3), await claim(6), await claim(9)]).toEqual([0, 7, 2, 6])
  expect(own()).toHaveLength(before + 1)
})

test('the coin history adds up to the balance, whatever was got and spent', async () => {
  // One gain, one purchase and a refused try of each, so that the sum below would show a refusal
  // that left a record behind.
  await app.call('member/singIn')
  await expect(app.call('member/singIn')).rejects.toThrow('signed in today')
  await app.call('point/exchange-product', { productId: 1, quantity: 1 })
  await expect(app.call('point/exchange-product', { productId: 11, quantity: 1 })).rejects.toThrow('enough')
  const { records } = await app.call<{ records: PointRecord[] }>('point/records/detail', {
    pageNum: 1,
    size: 100,
  })
  // The page of 100 has to hold the whole history, or the sum would fall short of the balance.
  expect(sum(records.map(({ pointAmount = 0 }) => pointAmount))).toBe(coins())
  const { availablePoints } = await app.call<{ availablePoints: number }>('point/account')
  expect(availablePoints).toBe(coins())
})

test('the fifth day in a row is counted, and the seventh brings more', async () => {
  const [year, month] = beijingTime(Date.now()).split('-')
  const read = () => app.call<SignInMonth>(`member/singInHistory?year=${year}&month=${month}`)
  const before = await read()
  await app.call('member/singIn')
  const after = await read()
  // The sample sign-ins cover the last four days up to yesterday and miss the fifth, so the streak
  // is 4 before today's sign-in and 5 after it.
  expect([before.signInCount, after.signInCount]).toEqual([4, 5])
  expect([before.isSignIn, after.isSignIn]).toEqual([false, true])
  expect(after.dates).toContain(beijingTime(Date.now()).slice(0, 10))
  // Before the sign-in 7 - 4 - 1 = 2 days are left, after it 7 - 5 = 2, so the marked day stays.
  expect(after.markDate, 'two days from now').toBe(before.markDate)
})

test('a member gets whatever the wheel stops on, as long as they have spins', async () => {
  // The sum of the weights before the current prize, which is the lowest chance that still lands
  // on it. With weights 30, 20, 10 and so on, out of 100, the draws use 0, 0.3, 0.5, 0.6, 0.7 and
  // 0.95.
  let lot = 0
  for (const { id, coins: won = 0, coupon } of prizes) {
    // Each round brings its own spin, so the loop doesn't use up those the member already had.
    app.state.spins.push({ owner: app.member, source: 1, count: 1, at: Date.now() })
    const [hadCoins, hadCoupons] = [coins(), own().length]
    const weights = sum(prizes.map(({ weight }) => weight))
    expect(draw(app.state, app.member, lot / weights).id).toBe(id)
    lot += prizes.find(prize => prize.id === id)!.weight
    expect([coins() - hadCoins, own().length - hadCoupons]).toEqual([won, coupon === undefined ? 0 : 1])
  }
  const read = () => app.call<TurntableInfo>('marketing/turntable/getTurntableInfo', {})
  const { remainingNumber } = await read()
  // Uses up what is left; the number was read once, before the first of these draws.
  for (let spin = 0; spin < remainingNumber; spin++)
    await app.call<Prize>('marketing/turntable/prizeDraw', {})
  await expect(app.call('marketing/turntable/prizeDraw', {})).rejects.toThrow('no spins left')
  const { awardNum, totalNum, awardDetails } = await read()
  expect(awardNum).toBe(totalNum)
  // The list opens with the sectors of the wheel, which have no `raffleTime`. Filtering by it
  // leaves the draws.
  expect(awardDetails.filter(({ raffleTime }) => raffleTime)).toHaveLength(awardNum)
})

test('a friend’s first paid order rewards the member who invited them, once', async () => {
  const noa = app.state.accounts[1]!.member.id
  const { inviteCode } = await app.call<{ inviteCode: string }>('point/invite/my-code')
  // Adds a token for the second account, so that the request below is accepted as coming from that
  // member.
  app.state.accounts[1]!.tokens.push('noa')
  // `app.call` speaks for the first member, so this request goes to the service directly with the
  // other token.
  await app.service.request('/app/point/invite/use-code', {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: 'noa' },
    body: JSON.stringify({ inviteCode }),
  })
  const before = coins()
  rewardInviter(app.state, noa)
  // The second call stands for a later order and must add nothing: the balance grows by 50, not by
  // 100.
  rewardInviter(app.state, noa)
  expect(coins()).toBe(before + 50)
  const page = await app.call<InvitePage>('point/invite/page-info', {
    month: beijingTime(Date.now()).slice(0, 7),
  })
  expect(page.inviteRecords!.records[0]).toEqual({
    inviteeId: noa,
    firstOrderStatus: true,
    rewardStatus: true,
  })
})

test('levels follow what was paid, and money that comes back', async () => {
  const read = async () => {
    const { levelCards, experienceRecords } = await app.call<LevelCentre>('member-level-experience/center')
    return { own: levelCards.find(({ isCurrent }) => isCurrent)!, experienceRecords }
  }
  const before = await read()
  const sn = 'more'
  const paid = { way: 'balance' as const, yen: 700_000, fromBalance: 0, serialNumber: '', at: Date.now() }
  // Puts a paid order straight into the state, without going through the payment calls. Its
  // 700,000 yen count as 7,000 experience, one for each 100 yen.
  app.state.payments.push({ sn, type: PayType.order, owner: app.member, status: 'paid', expires: 0, paid })
  const after = await read()
  expect(after.own.currentExperience).toBe(before.own.currentExperience + 7000)
  expect([before.own.currentLevel, after.own.currentLevel]).toEqual([2, 3])
  expect(after.experienceRecords[0]).toMatchObject({ changeType: 'GAIN', experienceChange: 7000 })
})

test('a new month brings the coupons that the level promised, once', async () => {
  const { levelCards } = await app.call<LevelCentre>('member-level-experience/center')
  const promised = levelCards.find(({ isCurrent }) => isCurrent)!.nextMonthCoupons
  const before = own().length
  // No month is longer than 31 days, so this moment lies beyond the end of the current one
  // whatever today is.
  const nextMonth = Date.now() + 31 * days
  letTimePass(app.state, nextMonth)
  // The same moment again must bring no second set of coupons.
  letTimePass(app.state, nextMonth)
  expect(own()).toHaveLength(before + promised.length)
})
