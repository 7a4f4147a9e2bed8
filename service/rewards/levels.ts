/*
 * Works out a member's experience and turns it into a level, the monthly coupons and the level
 * centre. Nothing stores the experience: it is added up from the payments and wallet refunds in
 * the state whenever it is asked for, so a refund can lower the level at once. A level is a
 * position in the list of levels, counted from 0, and the coupons, privileges and cards all go by
 * that position. The monthly coupons also keep the last month served in the state, so that they
 * are given once.
 */
import { PayType, WalletRecordType } from '../../src/api/codes'
import type { ExperienceRecord, LevelCard, LevelCentre, Privilege } from '../../src/api/levelExperience'
import { giveCoupon } from '../coupons/rules'
import { configOf } from '../coupons/definitions'
import { inWords } from '../money'
import { sum } from '../numbers'
import type { State } from '../state'
import { beijingTime } from '../time'
import { type Words, wordsIn } from '../texts'
import type { LanguageCode } from '../../src/request/languages'

/** The levels from the lowest up: the experience that one needs, and the coupons that it brings each month. */
export const levels: { name: Words; from: number; coupons: number[] }[] = [
  { name: ['Thread', '丝线', '糸'], from: 0, coupons: [] },
  { name: ['Cotton', '棉布', '木綿'], from: 1000, coupons: [11] },
  { name: ['Linen', '亚麻', '麻'], from: 5000, coupons: [11, 1] },
  { name: ['Silk', '丝绸', '絹'], from: 15_000, coupons: [1, 8] },
  { name: ['Brocade', '织锦', '錦'], from: 40_000, coupons: [1, 8, 9] },
]

/** What members get from a level on. */
const privileges: { group: Words; code: string; name: Words; value?: string; from: number }[] = [
  {
    group: ['Coupons and coins', '优惠券与金币', 'クーポンとコイン'],
    code: 'sign',
    name: ['Daily coins', '每日金币', '毎日のコイン'],
    from: 0,
  },
  {
    group: ['Coupons and coins', '优惠券与金币', 'クーポンとコイン'],
    code: 'coupon',
    name: ['Monthly coupons', '每月优惠券', '毎月のクーポン'],
    from: 1,
  },
  {
    group: ['Coupons and coins', '优惠券与金币', 'クーポンとコイン'],
    code: 'birthday',
    name: ['Birthday coins', '生日金币', 'お誕生日コイン'],
    from: 2,
  },
  {
    group: ['In the warehouse', '仓库服务', '倉庫サービス'],
    code: 'storage',
    name: ['Longer storage', '延长仓储', '保管期間の延長'],
    from: 1,
  },
  {
    group: ['In the warehouse', '仓库服务', '倉庫サービス'],
    code: 'photo',
    name: ['Free photos', '免费拍照', '無料写真'],
    value: '3',
    from: 2,
  },
  {
    group: ['In the warehouse', '仓库服务', '倉庫サービス'],
    code: 'priority',
    name: ['Packed first', '优先打包', '優先梱包'],
    from: 3,
  },
  {
    group: ['Help at hand', '专属服务', '専用サポート'],
    code: 'service',
    name: ['Own adviser', '专属客服', '専任担当'],
    from: 4,
  },
]

/** Members get a point for each 100 yen. */
const pointsFor = (yen: number) => Math.floor(yen / 100)

/**
 * Payment types without an entry here still bring points; they are shown under the general reason
 * below.
 */
const reasons: Partial<Record<PayType, Words>> = {
  [PayType.order]: ['Order paid', '支付订单', '注文の支払い'],
  [PayType.delivery]: ['Shipping paid', '支付物流费', '送料の支払い'],
  [PayType.bid]: ['Bid paid', '支付竞拍', '入札の支払い'],
}
const anyReason: Words = ['Service paid', '支付服务费', 'サービスの支払い']
const refund: Words = ['Refund', '退款', '返金']

/** Payments bring experience; refunds take it away again. */
function experienceOf(state: State, member: number) {
  // Points are rounded down for each payment, not for the total: two payments of 150 yen bring 1 +
  // 1 = 2 points, not 3. Payments not yet paid and recharges bring none.
  const paid = state.payments.flatMap(({ owner, type, paid }) =>
    owner === member && paid && type !== PayType.recharge
      ? [{ reason: reasons[type] ?? anyReason, at: paid.at, points: pointsFor(paid.yen) }]
      : [],
  )
  // The amount is rounded before the sign is turned, so a refund of 150 yen takes 1 point, as many
  // as its payment brought. Rounding -1.5 down would take 2.
  const refunded = state.walletRecords
    .filter(({ owner, type }) => owner === member && type === WalletRecordType.refunded)
    .map(({ yen, at }) => ({ reason: refund, at, points: -pointsFor(yen) }))
  // Amounts below 100 yen make 0 points and are dropped, so a record is either a gain or a loss.
  // The newest come first, which the level centre needs when it cuts the list.
  return [...paid, ...refunded].filter(({ points }) => points).sort((a, b) => b.at - a.at)
}

/**
 * Refunds may outweigh the points from payments, as recharges bring none. Without the floor of 0,
 * no level would match and levelWith would answer -1.
 */
const pointsOf = (state: State, member: number) =>
  Math.max(0, sum(experienceOf(state, member).map(({ points }) => points)))

/**
 * The levels must stay sorted from the lowest up, as the last one within reach wins: 6,200 points
 * pass 0, 1,000 and 5,000, which gives level 2.
 */
const levelWith = (points: number) => levels.findLastIndex(({ from }) => from <= points)

export const levelOf = (state: State, member: number) => levelWith(pointsOf(state, member))

/** On the first of a month every member gets the coupons of their level. */
export function giveMonthlyCoupons(state: State, now: number) {
  // The year and month at the front of the Beijing time compare correctly as text, so this can be
  // called at any time and acts just once a month.
  const month = beijingTime(now).slice(0, 7)
  if (month <= state.couponMonth) return
  // The month is noted before the coupons are given, so a failure halfway doesn't give the first
  // members their coupons twice at the next call.
  state.couponMonth = month
  for (const { member } of state.accounts)
    for (const coupon of levels[levelOf(state, member.id)].coupons) giveCoupon(state, member.id, coupon, 30)
}

export function levelCentreOf(state: State, member: number, language: LanguageCode): LevelCentre {
  const words = (text: Words) => wordsIn(language, text)
  const points = pointsOf(state, member)
  const own = levelWith(points)
  const told = ({ code, name, value = '' }: (typeof privileges)[number]): Privilege => ({
    privilegeCode: code,
    privilegeName: words(name),
    privilegeValue: value,
  })
  // Groups are told apart by their English name, since each privilege has its own array of words.
  // The set keeps the order in which they first appear.
  const groups = [...new Set(privileges.map(({ group }) => group[0]))]
  const cardOf = ({ name, coupons }: (typeof levels)[number], level: number): LevelCard => {
    // The highest level has no next one and gets 0, which also makes the experience still missing
    // 0. With 6,200 points, the card of level 2 shows 15,000 as next and 8,800 missing, while the
    // card of level 0 shows 0 missing.
    const next = levels[level + 1]?.from ?? 0
    return {
      currentLevel: level,
      levelName: words(name),
      levelImage: `/pictures/rewards/level-${level}.svg`,
      isCurrent: level === own,
      isMaxLevel: level === levels.length - 1,
      currentExperience: points,
      nextLevelRequiredExp: next,
      experienceToNextLevel: Math.max(0, next - points),
      newPrivileges: privileges.filter(({ from }) => from === level).map(told),
      nextMonthCoupons: coupons.map(configOf).map(config => ({
        couponName: words(['Order coupon', '订单优惠券', '注文クーポン']),
        amountDesc: `${inWords(config.fixedDiscount)} JPY`,
        thresholdDesc: words([
          `From ${inWords(config.thresholdAmount)} JPY`,
          `满${inWords(config.thresholdAmount)}日元可用`,
          `${inWords(config.thresholdAmount)}円以上`,
        ]),
        useRangeDesc: words(['On all sites', '全站通用', 'すべてのサイト']),
      })),
      privilegeGroups: groups.map(group => {
        // Every card lists the privileges of all levels and enables those up to its own, whereas
        // the new privileges are just those that begin at that very level.
        const members = privileges.filter(privilege => privilege.group[0] === group)
        return {
          groupName: words(members[0].group),
          privileges: members.map(privilege => ({ ...told(privilege), enabled: privilege.from <= level })),
        }
      }),
    }
  }
  return {
    levelCards: levels.map(cardOf),
    experienceRecords: experienceOf(state, member)
      .slice(0, 50)
      .map(({ reason, at, points }): ExperienceRecord => ({
        behaviorDesc: words(reason),
        createTime: beijingTime(at),
        changeType: points > 0 ? 'GAIN' : 'LOSS',
        experienceChange: Math.abs(points),
      })),
  }
}
