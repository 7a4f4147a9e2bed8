/*
 * Handles what earns or spends coins, along with the profile, the identity card and invitation
 * codes. Most requests pass the caller's account to functions elsewhere and shape their result for
 * the app. No balance is stored: coinsOf adds up the member's coin records whenever it is asked.
 */
import type { ProfileUpdate } from '../../src/api/auth'
import type { PageQuery } from '../../src/api/paged'
import type { IdentityCard } from '../../src/api/point'
import { fillProfile, profileReward, refuseUnknownInvite, rewardProfile } from './accounts'
import { Answer, type Family, Refusal } from '../frame'
import { coinsOf } from './coins'
import { interestTags } from './interests'
import { recordPage } from '../pages'
import { invite, invitePage } from '../rewards/invitations'
import { coinLog, exchange, mallProducts } from '../rewards/mall'
import type { State } from '../state'
import { wordsIn } from '../texts'

export const point = (state: State): Family => ({
  'GET /app/point/interest-tags': (_, { language }) => interestTags(language),
  'GET /app/point/interest-tags/all': (_, { language }) => interestTags(language),

  /** Who registers has no account yet. */
  'GET /app/point/config/PROFILE': (_, { token }) => ({
    isEnabled: 1,
    hasReceived: state.accounts.some(account => account.tokens.includes(token) && account.hasProfileReward),
    pointAmount: profileReward,
  }),

  'POST /app/point/profile/update-and-award'(profile: ProfileUpdate, { account }) {
    // The profile is filled in before the reward is settled. In the answer, pointsAwarded is what
    // this call gave, while pointAmount is the fixed size of the reward.
    fillProfile(state, account, profile)
    return { pointsAwarded: rewardProfile(state, account), pointAmount: profileReward }
  },

  'POST /app/point/verify-password': ({ password }: { password: string }, { account }) => ({
    isValid: account.password === password,
  }),

  'POST /app/point/real-name-auth'(
    { idcardNo, idcardFront, idcardBack }: IdentityCard,
    { account, language },
  ) {
    // The number has 18 characters: 17 digits, then a digit or an X in either case. Both pictures
    // must be there as well, and nothing is stored when one of the three fails.
    if (!/^\d{17}[\dX]$/i.test(idcardNo) || !idcardFront || !idcardBack)
      throw new Refusal([
        'Please enter the number and add both photos',
        '请填写正确的证件号码并上传正反面照片',
        '番号を入力し、表裏の写真を追加してください',
      ])
    Object.assign(account.member, { idcardNo, idcardFront, idcardBack })
    return {
      hasPoints: false,
      pointAmount: 0,
      message: wordsIn(language, ['Your name is verified', '实名认证成功', '本人確認が完了しました']),
    }
  },

  'GET /app/point/invite/my-code': (_, { account }) => ({ inviteCode: account.inviteCode }),

  'POST /app/point/invite/use-code'({ inviteCode }: { inviteCode: string }, { account }) {
    // Blanks around a pasted code are dropped before it is compared or stored.
    const code = inviteCode.trim()
    refuseUnknownInvite(state, code)
    // A member can be invited once only, and not by their own code.
    if (account.member.invitedByCode || code === account.inviteCode)
      throw new Refusal(['You cannot use this code', '无法绑定该邀请码', 'この招待コードは使用できません'])
    // Storing the code is what makes a second attempt fail the test above.
    account.member.invitedByCode = code
    invite(state, account.member.id, code)
    return new Answer(['Invitation code added', '邀请码绑定成功', '招待コードを登録しました'])
  },

  'POST /app/point/invite/page-info': ({ month }: { month: string }, { account, language }) =>
    invitePage(state, account.member.id, month, language),

  'GET /app/point/account': (_, { account }) => ({ availablePoints: coinsOf(state, account.member.id) }),
  'POST /app/point/mall/products'(query: PageQuery, { language }) {
    // The app calls the page length size, but recordPage is given it as pageSize, so a size of 20
    // is passed on under both names.
    const { records, total } = recordPage(mallProducts(state, language), { ...query, pageSize: query.size })
    return { products: { records, total } }
  },
  'POST /app/point/exchange-product': ({ productId }: { productId: number }, { account }) =>
    exchange(state, account.member.id, Number(productId)),
  'POST /app/point/records/detail'(query: PageQuery, { account, language }) {
    // The whole log is built first and then cut; unlike the mall, this answer leaves out the
    // total.
    const log = coinLog(state, account.member.id, language)
    return { records: recordPage(log, { ...query, pageSize: query.size }).records }
  },
})
