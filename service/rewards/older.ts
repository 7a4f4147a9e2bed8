/*
 * Answers the legacy interface's commands for rewards by calling the current modules and renaming
 * their results to the older fields. Each command gets its parameters and the caller, who supplies
 * the member and the language. Levels and experience come from the level centre, while the
 * questionnaire and lottery commands are built elsewhere and spread into the same object, so their
 * names must not clash with those here. Two presents share one helper, which recognises an earlier
 * gift by the occasion noted on the coupon.
 */
import { giveCoupon } from '../coupons/rules'
import { definitionOf } from '../coupons/definitions'
import type { MemberCentre, PointLog } from '../../src/api/legacy/member'
import type { Caller } from '../frame'
import { listPage } from '../pages'
import type { State } from '../state'
import { articleIn } from '../system/articles'
import { type Words, wordsIn } from '../texts'
import { olderInvitation } from './invitations'
import { levelCentreOf, levels } from './levels'
import { olderLottery } from './olderLottery'
import { questionnaireCommands } from './questionnaire'
import { redeem, redemptions } from './redeemCodes'
import { yenOf } from './wheel'

/** The words of the popup that invites members to post: title, cancel, confirm, text, button. */
const tips: Record<string, Words> = {
  421: ['Show what you found', '晒出您的好物', 'お買い物を見せてください'],
  422: ['Not now', '暂不参加', '今はしない'],
  423: ['My coupons', '我的优惠券', 'マイクーポン'],
  424: [
    'Post pictures of your parcel and get coins and coupons for your next order.',
    '发布包裹晒单，即可获得金币和优惠券，下次购物更优惠。',
    '届いた荷物の写真を投稿すると、次のお買い物に使えるコインとクーポンがもらえます。',
  ],
  425: ['See how it works', '了解活动详情', '詳しく見る'],
}

/** The legacy interface's commands for codes, presents and the questionnaire. */
export const rewardCommands = (state: State) => {
  /** Answers whether the member has got it now. Each occasion gives a member one coupon. */
  function giveOnce({ account }: Caller, occasion: string, coupon: number) {
    const { id } = account.member
    // The coupon itself is the proof that the present was given, so it has to stay in the state
    // for the rule to hold. A coupon for another occasion doesn't count, even with the same
    // number.
    if (state.coupons.some(one => one.owner === id && one.occasion === occasion)) return false
    giveCoupon(state, id, coupon, 30, occasion)
    return true
  }

  return {
    GetSingle1: ({ id }: { id: string }, { language }: Caller) => ({ Conts: articleIn(language, id).conts }),
    'Purchasing/GetRedemption': ({ code = '' }: { code?: string }, caller: Caller) =>
      redeem(state, code, caller),
    'Purchasing/GetRedemptionRecord': (_: object, caller: Caller) => redemptions(state, caller),

    // The ids come as one text with commas. An unknown id still gets an entry with blank words, so
    // that the answers stay in step with the ids: 421,999,423 gives three entries, the second one
    // blank.
    GetTipsByID: ({ ids }: { ids: string }, { language }: Caller) => ({
      IDTips: ids.split(',').map(id => ({ Name: wordsIn(language, tips[id] ?? ['', '', '']) })),
    }),

    /** Any code but 1 says that there is nothing new. */
    ReceiveTypeCoupon(_: object, caller: Caller) {
      // The coupon is given within this check. The number 11 must be the same here and in the
      // lines below, or the popup would announce another coupon than the member received.
      if (!giveOnce(caller, 'present', 11)) return { code: 5, Coupon: [] }
      const words = wordsIn(caller.language, definitionOf(11).words)
      return { Coupon: [{ OffsetCash: yenOf(11), Summary: words }] }
    },

    /** Code 2 opens the game. The member already has the coupon before picking a card. */
    GetLinkCoupon: (_: object, caller: Caller) => ({ code: giveOnce(caller, 'cards', 1) ? 2 : 5 }),

    ...questionnaireCommands(state),
    ...olderLottery(state),

    /** The older scheme gives coins and takes a share off the handling fee. */
    'Purchasing/PurchaseMemberCenterInfo'(
      _: object,
      { account, language }: Caller,
    ): Pick<MemberCentre, 'IndexExp' | 'Datas'> {
      // The cards follow the order of the levels, so a card's position also finds its threshold.
      // The member's experience is the same on each card, and the first will do. Coins rise by 50
      // a level; the discount starts at level 2 with 0.05 and reaches 0.15 at level 4.
      const { levelCards } = levelCentreOf(state, account.member.id, language)
      return {
        IndexExp: levelCards[0].currentExperience,
        Datas: levelCards.map(({ levelName, isCurrent }, level) => ({
          Level: levelName,
          Exp: levels[level].from,
          IsIndex: isCurrent ? 1 : 0,
          GivePoint: level * 50,
          HandingDiscount: Math.max(0, level - 1) * 0.05,
        })),
      }
    },

    'Purchasing/GetPurchasePointLog'(
      { curr, limit }: { curr: string; limit: string },
      { account, language }: Caller,
    ): Pick<PointLog, 'Datas' | 'TotalCount' | 'EndPage'> {
      // The level centre hands out at most the 50 newest records, so the total and the number of
      // pages cover no more than these. Amounts have no sign of their own; it stands in the field
      // beside them.
      const { experienceRecords } = levelCentreOf(state, account.member.id, language)
      const { list, totalPage } = listPage(experienceRecords, { pageNum: curr, size: limit })
      return {
        Datas: list.map(({ behaviorDesc, createTime, changeType, experienceChange }) => ({
          Name: behaviorDesc,
          AddTime: createTime,
          Plus: changeType === 'GAIN' ? '+' : '-',
          Amounts: experienceChange,
        })),
        TotalCount: experienceRecords.length,
        EndPage: totalPage,
      }
    },

    'Purchasing/GetInvitation': (_: object, { account, language, origin }: Caller) => ({
      ...olderInvitation(state, account.member.id, language),
      Link: `${origin}/#/member/user/regone?code=${account.inviteCode}`,
    }),
  }
}
