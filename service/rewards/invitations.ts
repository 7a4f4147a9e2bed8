/*
 * Keeps track of who joined with whose code, rewards the inviter for a friend's first paid order,
 * and builds the replies that show this. Everything rests on `state.invitations`: `invite` appends
 * a record, `rewardInviter` later sets its two flags, and the page functions only read. So
 * `invite` must run before the friend's first payment is reported, or that payment finds no record
 * and earns nothing.
 */
import type { InvitationReply } from '../../src/api/legacy/member'
import type { InvitePage } from '../../src/api/point'
import type { LanguageCode } from '../../src/request/languages'
import { giveCoins } from '../members/coins'
import { photo } from '../pictures'
import type { State } from '../state'
import { beijingTime, days } from '../time'
import { type Words, wordsIn } from '../texts'
import { gainSpins, SpinSource } from './wheel'

/** A friend who joined with a member's code. */
export interface Invitation {
  inviter: number
  friend: number
  /**
   * Decides the month in which the friend counts, whenever the order is paid.
   */
  at: number
  hasOrdered: boolean
  /**
   * Stays false for a friend who has ordered when the month's limit was already reached.
   */
  isRewarded: boolean
}

/**
 * The amount isn't stored with an invitation, so a new value also changes what `olderInvitation`
 * shows for past rewards.
 */
const rewardCoins = 50
const rewardsAMonth = 15

/**
 * Year and month as text, in Beijing time. It is compared as a string, so the `month` given to
 * `invitePage` needs the same form.
 */
const monthOf = (moment: number) => beijingTime(moment).slice(0, 7)

/**
 * An unknown code records nothing and raises no error.
 */
export function invite(state: State, friend: number, code: string) {
  const inviter = state.accounts.find(({ inviteCode }) => inviteCode === code)?.member.id
  if (inviter !== undefined)
    state.invitations.push({ inviter, friend, at: Date.now(), hasOrdered: false, isRewarded: false })
}

/**
 * When a friend pays a first order, the member who invited them gets coins and a spin, for some friends each month.
 */
export function rewardInviter(state: State, friend: number) {
  // `hasOrdered` makes this work once for each record: a second order finds nothing open and
  // returns.
  const invitation = state.invitations.find(one => one.friend === friend && !one.hasOrdered)
  if (!invitation) return
  // Set before the limit is checked, so a friend over the limit is used up too and a later order
  // brings no reward.
  invitation.hasOrdered = true
  const { inviter, at } = invitation
  // Counts rewarded friends who joined in the same month as this one. With 14 this friend becomes
  // the 15th; with 15 it ends here. A friend who joins in one month and pays in the next uses up
  // the earlier month's limit.
  if (ofMonth(state, inviter, monthOf(at)).filter(({ isRewarded }) => isRewarded).length >= rewardsAMonth)
    return
  invitation.isRewarded = true
  giveCoins(state, inviter, rewardCoins, ['Invited friend', '邀请好友', '友だち招待'])
  gainSpins(state, inviter, SpinSource.friend)
}

/**
 * Keeps the order of `state.invitations`, which `invitePage` turns round to show the latest record
 * first.
 */
const ofMonth = (state: State, member: number, month: string) =>
  state.invitations.filter(({ inviter, at }) => inviter === member && monthOf(at) === month)

const activity: Words = [
  `<p>Your friend enters your code when joining. After the first paid order you get ${rewardCoins} coins and a spin of the lucky wheel.</p>`,
  `<p>好友注册时填写您的邀请码，完成首笔付款订单后，您将获得${rewardCoins}金币和一次转盘抽奖机会。</p>`,
  `<p>お友だちが登録時に招待コードを入力し、最初の注文を支払うと、${rewardCoins}コインとルーレット1回分がもらえます。</p>`,
]
const precautions: Words = [
  `<ul><li>Up to ${rewardsAMonth} rewards a month.</li><li>Each friend counts once.</li><li>Own second accounts don’t count.</li></ul>`,
  `<ul><li>每月最多获得${rewardsAMonth}次奖励。</li><li>每位好友仅计算一次。</li><li>本人注册的其他账号不计入。</li></ul>`,
  `<ul><li>特典は月${rewardsAMonth}回までです。</li><li>お友だち1人につき1回です。</li><li>ご自身の別アカウントは対象外です。</li></ul>`,
]
const faq: Words = [
  '<p><b>Where does my friend enter the code?</b><br>On the last page of the registration, or later under Settings.</p><p><b>When do I get my coins?</b><br>As soon as the first order is paid.</p><p><b>Do returned orders count?</b><br>Yes, a paid first order is enough.</p>',
  '<p><b>好友在哪里填写邀请码？</b><br>在注册的最后一步填写，或之后在“设置”中填写。</p><p><b>什么时候可以收到金币？</b><br>好友支付首笔订单后立即到账。</p><p><b>退款的订单算吗？</b><br>算，只要首笔订单已付款即可。</p>',
  '<p><b>招待コードはどこに入力しますか？</b><br>登録の最後のページ、または登録後に「設定」で入力できます。</p><p><b>コインはいつもらえますか？</b><br>お友だちが最初の注文を支払うとすぐに届きます。</p><p><b>返金された注文も対象ですか？</b><br>はい、最初の注文が支払われていれば対象です。</p>',
]

export function invitePage(state: State, member: number, month: string, language: LanguageCode): InvitePage {
  const friends = ofMonth(state, member, month)
  return {
    invitedCount: friends.length,
    rewardReceivedCount: friends.filter(({ isRewarded }) => isRewarded).length,
    activityContent: wordsIn(language, activity),
    precautions: wordsIn(language, precautions),
    faq: wordsIn(language, faq),
    backgroundPicture: `/pictures/rewards/poster.${language}.svg`,
    inviteRecords: {
      records: friends.toReversed().map(({ friend, hasOrdered, isRewarded }) => ({
        inviteeId: friend,
        firstOrderStatus: hasOrdered,
        rewardStatus: isRewarded,
      })),
    },
  }
}

/**
 * A friend's id modulo 4 picks the face, so it stays the same on each visit: 598114 leaves 2, the
 * otter.
 */
const faces = (['hedgehog', 'owl', 'otter', 'badger'] as const).map(art => photo(art, 'moss', 'round'))
const remark: Words = [
  'Coins arrive when a friend’s first order is paid.',
  '好友支付首笔订单后，金币自动到账。',
  'お友だちの最初のお支払い後にコインが届きます。',
]

/** All friends at once, the latest first, as the older pages list them. */
export const olderInvitation = (
  state: State,
  member: number,
  language: LanguageCode,
): Pick<InvitationReply, 'NamePictures' | 'Rules' | 'Interpretation'> => ({
  NamePictures: state.invitations
    .filter(({ inviter }) => inviter === member)
    .sort((one, other) => other.at - one.at)
    .map(({ friend, at, isRewarded }) => ({
      Name: `ID ${friend}`,
      Picture: faces[friend % faces.length],
      AddTime: beijingTime(at),
      BonusGold: isRewarded ? rewardCoins : 0,
    })),
  Rules: wordsIn(language, activity) + wordsIn(language, precautions),
  Interpretation: wordsIn(language, remark),
})

/** Friends of a sample member: some this month, some in the one before. */
export function addInvitations(state: State, inviter: number) {
  // The day of the month in Beijing. Going back `today` days or more always lands in an earlier
  // month, going back at most `today - 1` stays in this one.
  const today = Number(beijingTime(Date.now()).slice(8, 10))
  // Writes finished records directly, without `rewardInviter`, so no coins or spins are given for
  // them.
  const add = (friend: number, daysAgo: number, hasOrdered: boolean, isRewarded = hasOrdered) =>
    state.invitations.push({ inviter, friend, at: Date.now() - daysAgo * days, hasOrdered, isRewarded })
  add(598114, today + 9, true)
  add(599027, today + 5, true)
  add(600341, today + 2, false)
  // On the 11th this is 9 days ago, the 2nd. On the 1st the factor is 0, and these four friends
  // all join now.
  add(603872, 0.9 * (today - 1), true)
  add(605190, 0.6 * (today - 1), true)
  // Has ordered but got no reward, to show that case in the lists.
  add(606633, 0.4 * (today - 1), true, false)
  add(608217, 0.2 * (today - 1), false)
}
