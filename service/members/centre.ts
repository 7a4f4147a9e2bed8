/*
 * Answers the requests behind a member's own page by counting what waits for the caller in the
 * shared state. The counts are worked out anew on each request. The present is the one part that
 * writes: it marks the member's record and adds a coin record through giveCoins.
 */
import { bidGroups, BidStatus, DeliveryStatus, OrderStatus } from '../../src/api/codes'
import type { OrderCounts } from '../../src/api/member'
import type { RewardPicture } from '../../src/api/system'
import { languages } from '../../src/request/languages'
import { type Family, Refusal } from '../frame'
import type { State } from '../state'
import { giveCoins } from './coins'

/** What new members find on their page. */
export const rewardCoins = 100

/** The numbers on a member's own page, and the present for new members. */
export const centre = (state: State): Family => ({
  'GET /app/member/getMemberOrderNum'(_, { account }): OrderCounts {
    // A thing counts when the caller owns it and its status is in the list, so two unpaid orders
    // and one of another status give 2.
    const count = <Status>(things: { owner: number; status: Status }[], statuses: readonly Status[]) =>
      things.filter(({ owner, status }) => owner === account.member.id && statuses.includes(status)).length
    return {
      pendingPayment: count(state.orders, [OrderStatus.unpaid]),
      pendingLogisticsFee: count(state.deliveries, [DeliveryStatus.unpaid]),
      bidingCount: count<BidStatus>(state.bids, bidGroups.bidding),
    }
  },

  'GET /app/system/baseDataConfig': (): { content: { details: RewardPicture[] } } => ({
    content: {
      details: Object.entries(languages).map(([code, { number }]) => ({
        lang: number,
        popPicture: '/static/images/questionnaire_gift_bg.png',
        receivePicture: `/pictures/rewards/claim.${code}.svg`,
      })),
    },
  }),

  'GET /app/member/receiveRegisterReward'(_, { account }) {
    const { member } = account
    // A member without a receive id is refused with the same words as one who already had the
    // present.
    if (member.registerAward || !member.registerReceiveId)
      throw new Refusal(['You have had this reward', '您已领取过该奖励', 'この特典は受け取り済みです'])
    // This mark makes the next request fail the test above; without it each call would add another
    // 100 coins.
    member.registerAward = 1
    giveCoins(state, member.id, rewardCoins, ['Welcome to Selvane', '新会员奖励', '新規会員特典'])
  },
})
