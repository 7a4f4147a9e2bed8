/*
 * Answers the requests with which members show their parcels in public posts and look up what
 * became of them. One helper picks the caller's deliveries that can still be shown, and both the
 * list and the saving of a post go through it, so a post is accepted just for what the list would
 * offer. Another turns a stored post into the record that the app reads.
 */
import { PostStatus } from '../../src/api/codes'
import type { ShowOrderForm, ShowOrderRecord } from '../../src/api/showOrder'
import { definitionOf } from '../coupons/definitions'
import { type Caller, type Family, Refusal } from '../frame'
import { since } from '../progress/thing'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { beijingTime } from '../time'
import { canBeShown, newPost, type Post } from './posts'

const platforms: Words[] = [
  ...['Instagram', 'YouTube', 'X'].map((name): Words => [name, name, name]),
  ['Xiaohongshu', '小红书', '小紅書'],
]

export function showOrder(state: State): Family {
  // The check on the owner keeps members from listing or showing the parcels of others.
  const deliveriesOf = ({ account }: Caller) =>
    state.deliveries.filter(delivery => delivery.owner === account.member.id && canBeShown(state, delivery))

  // While a post is in review it has no audit time. Without a reward, both the amount and the
  // coupons stay undefined.
  const recordOf = (post: Post, { language }: Caller): ShowOrderRecord => ({
    orderNumber: post.delivery,
    showOrderLink: post.form.showOrderLink,
    publishTime: post.form.publishTime,
    auditTime: post.status === PostStatus.inReview ? undefined : beijingTime(since(post)),
    auditStatus: post.status,
    balanceAmount: post.reward?.yen,
    couponRewards: post.reward && [
      {
        couponName: wordsIn(language, definitionOf(post.reward.coupon).words),
        couponNum: post.reward.count,
      },
    ],
  })

  // The platforms go out as one text joined by commas, so no name may contain a comma. In the
  // history, filter has already made a new array, so reverse leaves state.posts in its order.
  return {
    'GET /app/showOrder/config': (_, { language }) => ({
      platforms: platforms.map(words => wordsIn(language, words)).join(),
    }),

    'GET /app/showOrder/listOver60Days': (_, caller) => deliveriesOf(caller).map(({ sn }) => ({ sn })),

    'GET /app/showOrder/history': (_, caller) =>
      state.posts
        .filter(({ owner }) => owner === caller.account.member.id)
        .reverse()
        .map(post => recordOf(post, caller)),

    'POST /app/member/showOrderSave'(form: ShowOrderForm, caller) {
      const delivery = deliveriesOf(caller).find(({ sn }) => sn === form.orderNumber)
      if (!delivery)
        throw new Refusal([
          'This delivery has been shown already, or has not been shipped yet',
          '该合单已晒单或尚未发货',
          'このお荷物はシェア済みか、まだ発送されていません',
        ])
      // One picture is enough, but an empty link is refused even with pictures.
      if (!form.imgUrls.length || !form.showOrderLink)
        throw new Refusal(['Please fill in everything', '请填写完整', 'すべて入力してください'])
      newPost(state, delivery, form)
    },
  }
}
